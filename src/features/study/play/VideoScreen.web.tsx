/*
 * Plays a recorded lesson and keeps its place. The screen holds one FilmStore for as long as it is
 * open; LoadedView asks it for an address, and Film passes the player's events back to it. A
 * broken film is replaced by a notice, whose button raises a counter that mounts the loader anew,
 * so a fresh load runs on the same store. An empty address leads to the app instead.
 */
import { useEffect, useState } from "react";
import { ScrollView, useWindowDimensions, View } from "react-native";
import { Refusal } from "../../../core/http/Refusal";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { Button } from "../../../ui/kit/Button";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { FilmPlayer } from "../../../ui/media/FilmPlayer.web";
import { BackFromLink } from "../../../ui/page/BackView";
import { wrapWithSafe } from "../../../ui/page/wrapWithSafe";
import { LoadedView } from "../../../ui/states/LoadedView";
import { FilmStore } from "./FilmStore";
import { openInApp } from "./openInApp.web";

/** A recorded lesson in a browser. */
export default function VideoScreen(props: ScreenProps<"video">) {
  const { chapter_id = 0, course_id = 0, isSmallCourse, title } = globalRouter.getParams(props);
  // Made once and kept over retries, so that the position and a micro-lesson's address outlive a
  // broken player. Later changes of the parameters don't reach it.
  const [store] = useState(() => new FilmStore(chapter_id, course_id, isSmallCourse === "1"));
  // Runs when the screen goes away: the last place is reported before the lists hear that a lesson
  // was watched.
  useEffect(() => () => void store.leave(), [store]);
  const [tries, setTries] = useState(0);
  // The stage is 16:9, so at its full width of 1040 it would be 585 high; a lower window limits
  // it.
  const { height } = useWindowDimensions();

  return wrapWithSafe(
    <>
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <View style={[styles.stage, { maxHeight: height }]}>
          <LoadedView
            key={tries}
            staysOnReturn
            load={store.load}
            failedView={(failure, retry) => (
              <Notice
                text={(failure instanceof Refusal && failure.msg) || itn("checkNet")}
                action="重试"
                onPress={retry}
              />
            )}
          >
            {({ url, key }) =>
              url ? (
                <Film key={key} {...{ store, url, title }} onRetry={() => setTries(tries + 1)} />
              ) : (
                <Notice text="这节课请在手机 App 里观看" action="打开 App" onPress={openInApp} />
              )
            }
          </LoadedView>
        </View>
        {title ? (
          <Text style={styles.title} role="heading">
            {title}
          </Text>
        ) : null}
      </ScrollView>
      <BackFromLink />
    </>,
  );
}

interface NoticeProps {
  text: string;
  action: string;
  onPress: () => void;
}

/** Stands in the place of the film. */
const Notice = ({ text, action, onPress }: NoticeProps) => (
  <View style={styles.notice} role="alert">
    <Text style={styles.reason}>{text}</Text>
    <Button type="primary" size="middle" onPress={onPress}>
      {action}
    </Button>
  </View>
);

interface FilmProps {
  store: FilmStore;
  url: string;
  title: string | undefined;
  onRetry: () => void;
}

/**
 * The handlers go to the player without their store. onPlay is an arrow function because it needs
 * `this`; onPause and onEnd do without it, and would have to become arrow functions too if they
 * came to use it.
 */
function Film({ store, url, title, onRetry }: FilmProps) {
  // An audio lesson has no picture, so the page shows one in its place.
  const [isSound, setSound] = useState(false);
  // Never set back: a retry loads under a new key, which mounts a new Film with both states fresh.
  const [isBroken, setBroken] = useState(false);
  if (isBroken) return <Notice text="视频加载失败，请重试" action="重试" onPress={onRetry} />;
  return (
    <>
      {isSound ? (
        <Image picture="module_study_lesson_sound" style={styles.sound} resizeMode="contain" />
      ) : null}
      <FilmPlayer
        src={url}
        title={title}
        onLoadedMetadata={({ currentTarget: film }) => {
          // The length is known only from here on, and the store needs it to choose the start: of
          // 100 seconds, a place at 12 is resumed, one at 96 begins at 0.
          film.currentTime = store.onReady(film.duration);
          setSound(film.videoWidth === 0);
        }}
        onTimeUpdate={({ currentTarget: { currentTime, duration } }) =>
          store.onProgress(currentTime, duration)
        }
        onPlaying={store.onPlay}
        onPause={store.onPause}
        onEnded={store.onEnd}
        onError={() => {
          // The store has to know of the failure before the next load, since a micro-lesson's
          // address is dropped after a second failure without playing in between.
          store.onBroken();
          setBroken(true);
        }}
      />
    </>
  );
}

const styles = ScaledStyleSheet.create({
  page: { flex: 1, backgroundColor: "#fff" },
  content: { width: "100%", maxWidth: 1040, alignSelf: "center" },
  stage: { aspectRatio: 16 / 9, backgroundColor: "#F2F2F2" },
  // Above the player's own controls.
  sound: { position: "absolute", top: 0, right: 0, bottom: 56, left: 0 },
  notice: { ...globalStyles.center, flex: 1, padding: 24 },
  reason: {
    marginBottom: 16,
    textAlign: "center",
    fontSize: 15,
    lineHeight: 22,
    color: globalColors.contentColor,
  },
  title: { ...globalStyles.pageName, margin: 16 },
});
