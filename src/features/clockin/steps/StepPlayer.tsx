/*
 * Mounts the host's player, then gives it the film's id and token through the ref. Its states come
 * back by two ways, a native event and the view's own callback. Both end in `hear`, which turns
 * them into `onPlay` and `onPause`.
 */
import { useEffect, useRef } from "react";
import { StyleSheet } from "react-native";
import { toRecord } from "../../../core/beans";
import { addNativeEventListener } from "../../../core/events/EventListenerHelper";
import { AndroidVideoUtil } from "../../../core/host/hostVocabulary";
import { SVLVideoPlayStatusEnum as Status } from "../../../school/common/constants";
import { globalStore } from "../../../school/globalStore";
import {
  type HostVideoHandle,
  HostVideoView,
  SVLPlayTypeEnum,
} from "../../../ui/media/HostVideoView";
import type { ClockinFilmBean } from "../clockinBeans";

/**
 * The browser's player takes the same props, but plays `film.url` where this one needs
 * `film.token`.
 */
export interface StepPlayerProps {
  videoId: string;
  film: ClockinFilmBean;
  onPlay: () => void;
  /** The film stands still, or has come to its end. */
  onPause: () => void;
  /** The film can't be played; `reason` tells why, where that is known. */
  onFail: (reason?: string) => void;
}

/** Plays the film of a step in the host's player. */
export function StepPlayer({ videoId, film, onPlay, onPause }: StepPlayerProps) {
  const player = useRef<HostVideoHandle>(null);
  // The end counts as a pause, and other states are ignored. A state that comes by both ways is
  // passed on twice, so the callbacks must bear repetition.
  const hear = (playStatus: unknown) => {
    if (playStatus === Status.SVLVideoPlayStatusPlaying) onPlay();
    if (playStatus === Status.SVLVideoPlayStatusPaused) onPause();
    if (playStatus === Status.SVLVideoPlayStatusReachEnd) onPause();
  };
  // Runs once after mounting, when the ref is filled. Listening starts before the setup, so that
  // no early state is missed.
  useEffect(() => {
    const { userInfo } = globalStore.learner;
    const states = addNativeEventListener(AndroidVideoUtil.KEY_PLAYER_STATUS_CHANGE, (data) =>
      hear(toRecord(data).playStatus),
    );
    player.current?.setupOnlineVideoWithId({
      id: videoId,
      token: film.token,
      nickname: userInfo.nickname,
      userId: userInfo.id,
      extra: 0,
    });
    return () => states.remove();
  }, []);
  return (
    <HostVideoView
      ref={player}
      style={StyleSheet.absoluteFill}
      playType={SVLPlayTypeEnum.SVLPlayNoFullSimpleType}
      onVideoStatusCallback={({ nativeEvent }) => hear(nativeEvent.playStatus)}
    />
  );
}
