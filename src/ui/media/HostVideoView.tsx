/*
 * Wraps the native video view and gives screens an object of commands in place of the view itself.
 * A command goes from that object through a check that the view stands, and then to the native
 * side. The same object remembers whether the player floats, and the cleanup on leaving reads this
 * to decide whether to stop and destroy the player. On Android the view also listens for the back
 * key and for changes of orientation.
 */
import { type Ref, useImperativeHandle, useLayoutEffect, useRef } from "react";
import {
  BackHandler,
  codegenNativeCommands,
  type NativeSyntheticEvent,
  requireNativeComponent,
  type ViewInstance,
  type ViewProps,
} from "react-native";
import { type Id, toRecord } from "../../core/beans";
import { addNativeEventListener } from "../../core/events/EventListenerHelper";
import { AndroidVideoUtil } from "../../core/host/hostVocabulary";
import { isAndroid, isIOS } from "../../core/platform/platform";
import { WatchProgressReporter } from "../../school/play/WatchProgressReporter";

export const SVLLayoutTypeEnum = {
  SVLLayoutType_Vertical: 1,
  SVLLayoutType_FullHorizon: 2,
} as const;

export const SVLPlayTypeEnum = {
  SVLPlayScreenNormalType: 1,
  SVLPlayScreenFullScreenType: 2,
  SVLPlayScreenSimpleType: 3,
  SVLPlayNoFullSimpleType: 4,
} as const;

/** All of it is the host's to read. */
interface HostProps extends ViewProps {
  isFullscreen?: boolean;
  manualRotation?: boolean;
  layoutType?: number;
  playType?: number;
  needDefaultUi?: boolean;
  videoAspectRatio?: string;
  hideBackIcon?: boolean;
  onToggleScreen?: () => void;
  /** Gives `SVLVideoPlayStatusEnum` values. */
  onVideoStatusCallback?: (event: NativeSyntheticEvent<{ playStatus: number }>) => void;
}

export interface OnlineVideo {
  id: Id;
  token: string;
  nickname?: string;
  userId?: Id;
  /** Known to the host alone. */
  extra?: number;
  canDragOrSpeed?: boolean;
}

type Command = (typeof COMMANDS)[number];
const COMMANDS = [
  "startPlay",
  "pausePlay",
  "stopPlay",
  "continuePlay",
  "reloadPlay",
  "restartPlay",
  "seekTo",
  "onScreenChange",
  "setupManualRotation",
  "setupFullHorizonPlayScreen",
  "setupHalfVerticalPlayScreen",
  "setupSimpleFloatPlayScreen",
  "setupOnlineVideoWithId",
  "setupLocalVideoWithDownloadModel",
  "sliderDragOrSpeedPlayEnabled",
  "removeAndPauseVideoPlayerView",
  "resetVideoPlayerView",
  "destroyVideoPlayerView",
] as const;

type Send = (view: ViewInstance, ...args: unknown[]) => void;

/**
 * The command names come from one list, which also makes the Command type, so a name that isn't in
 * it can't be sent without a type error.
 */
const host = codegenNativeCommands<Record<Command, Send>>({ supportedCommands: [...COMMANDS] });

/**
 * Null and undefined become "", while 0 and false keep their text, "0" and "false".
 */
const text = (value: unknown) => String(value ?? "");

/** What a screen may ask of the host's player. Before the view stands and after it has gone, nothing is sent. */
function commandsOf(send: (command: Command, ...args: unknown[]) => void) {
  // The object has a name so that the layout methods can set isFloating on the very object that
  // the cleanup reads later.
  const commands = {
    /** The player goes on in a window of its own when the screen leaves. */
    isFloating: false,

    startPlay: () => send("startPlay"),
    pausePlay: () => send("pausePlay"),
    stopPlay: () => send("stopPlay"),
    continuePlay: () => send("continuePlay"),
    reloadPlay: () => send("reloadPlay"),
    restartPlay: () => send("restartPlay"),
    seekTo: (seconds = 0) => send("seekTo", text(seconds)),
    androidScreenChange: (isLandscape: boolean) => send("onScreenChange", isLandscape),
    setupManualRotation: (isManual: boolean) => send("setupManualRotation", isManual),
    removeAndPauseVideoPlayerView: () => send("removeAndPauseVideoPlayerView"),
    resetVideoPlayerView: () => send("resetVideoPlayerView"),
    destroyPlay: () => send("destroyVideoPlayerView"),

    setupFullHorizonPlayScreen() {
      commands.isFloating = false;
      send("setupFullHorizonPlayScreen");
    },
    setupHalfVerticalPlayScreen() {
      commands.isFloating = false;
      send("setupHalfVerticalPlayScreen");
    },
    setupSimpleFloatPlayScreen() {
      commands.isFloating = true;
      send("setupSimpleFloatPlayScreen");
    },

    // iOS gets five values and Android two: id 7 with token "abc" goes to Android as "7", "abc".
    setupOnlineVideoWithId({ id, token, nickname, userId, extra, canDragOrSpeed }: OnlineVideo) {
      const learner = isIOS() ? [nickname, text(userId), extra] : [];
      send("setupOnlineVideoWithId", text(id), token, ...learner);
      // A canDragOrSpeed that was left out goes as "", not as "false".
      if (isIOS()) send("sliderDragOrSpeedPlayEnabled", text(canDragOrSpeed));
    },
    /** Android takes the first two values alone. */
    setupLocalVideoWithDownloadModel(
      values: readonly [unknown, unknown, unknown, unknown],
      canDragOrSpeed?: boolean,
    ) {
      send("setupLocalVideoWithDownloadModel", ...(isIOS() ? values : values.slice(0, 2)));
      if (isIOS()) send("sliderDragOrSpeedPlayEnabled", text(canDragOrSpeed));
    },
  };
  return commands;
}

export type HostVideoHandle = ReturnType<typeof commandsOf>;

const Player = requireNativeComponent<HostProps>("SvlVideoView");

/** The host's own video player inside a screen. */
export function HostVideoView({ ref, ...props }: HostProps & { ref?: Ref<HostVideoHandle> }) {
  const view = useRef<ViewInstance>(null);
  const player = useRef<HostVideoHandle>(undefined);
  // Made once and kept over renders; a new object would lose isFloating and leave screens with an
  // old handle.
  player.current ??= commandsOf((command, ...args) => {
    // The view is looked up at each call, so one object serves before, during and after its life.
    // A command that comes too early is dropped and isn't sent later.
    if (view.current) host[command](view.current, ...args);
  });
  const commands = player.current;
  useImperativeHandle(ref, () => commands, [commands]);

  // Runs before the view itself is taken away.
  useLayoutEffect(() => {
    // Android's events don't tell this film from a lesson in the small window.
    WatchProgressReporter.stopUploadClearAccumulateTimer();
    const listeners = isAndroid() ? turnBackFirst(commands) : [];
    return () => {
      // Read on leaving, so the layout chosen last decides: a film that floated and was then set
      // to half or full layout is stopped after all.
      if (commands.isFloating) return;
      for (const listener of listeners) listener.remove();
      WatchProgressReporter.stopUploadClearAccumulateTimer();
      // Both commands still reach the player because a layout effect's cleanup runs while the ref
      // is set. In a plain effect the ref would already be empty on unmount, and they would be
      // dropped.
      commands.stopPlay();
      commands.destroyPlay();
    };
  }, [commands]);

  // The props come after the three defaults, so a screen can override those, but the ref comes
  // last and stays this component's own.
  return (
    <Player
      isFullscreen={false}
      manualRotation
      layoutType={SVLLayoutTypeEnum.SVLLayoutType_Vertical}
      {...props}
      ref={view}
    />
  );
}

/** In landscape the back key turns the player upright, and doesn't leave the page. */
function turnBackFirst(commands: HostVideoHandle) {
  let isLandscape = false;
  return [
    BackHandler.addEventListener("hardwareBackPress", () => {
      // This only asks the player to turn. The flag changes when the host reports the new
      // orientation, so a second press before that is held back too.
      if (isLandscape) commands.androidScreenChange(false);
      // True ends the key press here; false passes it on to the listeners registered earlier.
      return isLandscape;
    }),
    addNativeEventListener(AndroidVideoUtil.KEY_LANDSCAPE_SCREEN, (data) => {
      isLandscape = toRecord(data).isLandScape === true;
    }),
  ];
}
