import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { Image, ScrollView, View } from "react-native";
import { image } from "../../../core/pictures/images";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { Button } from "../../../ui/kit/Button";
import { Text } from "../../../ui/kit/Text";
import { FilmPlayer } from "../../../ui/media/FilmPlayer.web";
import { BackView } from "../../../ui/page/BackView";
import { wrapWithSafe } from "../../../ui/page/wrapWithSafe";
import { LoadingStateView } from "../../../ui/states/LoadingStateView";
import { FilmStore } from "./FilmStore";

/** A recorded lesson in a browser. */
export default function VideoScreen(props: ScreenProps<"video">) {
  const {
    chapter_id = 0,
    course_id = 0,
    isSmallCourse,
    title,
    share_source,
  } = globalRouter.getParams(props);
  const [store] = useState(() => new FilmStore(chapter_id, course_id, isSmallCourse === "1"));
  useEffect(() => {
    void store.load();
    return () => void store.dispose();
  }, [store]);

  return wrapWithSafe(
    <>
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <View style={styles.stage}>
          <Film store={store} title={title} />
        </View>
        {title ? (
          <Text style={styles.title} role="heading">
            {title}
          </Text>
        ) : null}
      </ScrollView>
      {share_source ? <BackView /> : null}
    </>,
  );
}

const Film = observer(function Film({ store, title }: { store: FilmStore; title?: string }) {
  // A lesson to listen to brings no picture of its own.
  const [isSound, setSound] = useState(false);
  if (store.failure) {
    return (
      <View style={styles.notice} role="alert">
        <Text style={styles.reason}>{store.failure}</Text>
        <Button type="primary" size="middle" onPress={store.load}>
          重试
        </Button>
      </View>
    );
  }
  if (!store.url) return <LoadingStateView />;
  return (
    <>
      {isSound ? (
        <Image
          source={image("module_study_lesson_sound")}
          style={styles.sound}
          resizeMode="contain"
          alt=""
        />
      ) : null}
      <FilmPlayer
        src={store.url}
        title={title}
        onLoadedMetadata={({ currentTarget: film }) => {
          film.currentTime = store.onReady(film.duration);
          setSound(film.videoWidth === 0);
        }}
        onTimeUpdate={({ currentTarget: { currentTime, duration } }) =>
          store.onProgress(currentTime, duration)
        }
        onPlaying={store.onPlay}
        onPause={store.onPause}
        onEnded={store.onEnd}
        onError={() => store.fail()}
      />
    </>
  );
});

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
  title: {
    margin: 16,
    fontSize: 18,
    lineHeight: 26,
    fontWeight: "bold",
    color: globalColors.titleColor,
  },
});
