/*
 * Plays one film on a black page, with controls that come and go. VideoPlayStore holds the state:
 * the player reports loading, progress, end and errors to it, and the buttons and the seek bar
 * call its methods. Film hands the player to the store and takes paused and volume from it. Film
 * and the controls are observers that redraw by themselves, while the screen only makes the store,
 * starts the hiding of the controls and disposes of the store at the end.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { letTurn } from "../../core/platform/orientation";
import { getStatusBarHeight } from "../../core/platform/platform";
import { globalRouter } from "../../core/router/RouterManager";
import type { ScreenProps } from "../../core/router/routeTable";
import { globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Image } from "../../ui/kit/Image";
import { Text } from "../../ui/kit/Text";
import { Touchable } from "../../ui/kit/Touchable";
import { SeekBar } from "../../ui/media/SeekBar";
import { usePictureSize } from "../../ui/media/usePictureSize";
import { VideoView } from "../../ui/media/VideoView";
import { POSTER_IMAGE_SUFFIX } from "../../ui/media/videoPoster";
import { LightStatusBar } from "../../ui/page/LightStatusBar";
import { wrapWithBottomSafe } from "../../ui/page/wrapWithSafe";
import { clockText, VideoPlayStore } from "./VideoPlayStore";

interface Controls {
  store: VideoPlayStore;
}

/** A film on the whole screen. */
export default function VideoPlayScreen(props: ScreenProps<"videoPlay">) {
  const [url] = useState(() => String(globalRouter.getParamsByKey(props, "url")));
  const [store] = useState(() => new VideoPlayStore());
  // The controls are there at first, so their hiding must be started without a tap. React calls
  // the returned dispose when the screen goes.
  useEffect(() => {
    store.hideLater();
    return store.dispose;
  }, [store]);
  useEffect(letTurn, []);

  // The order is the stacking: the touch layer lies over the film and takes its taps, and the
  // controls lie over that layer, so a press on a button isn't also a tap on the film.
  return wrapWithBottomSafe(
    <View style={styles.page}>
      <LightStatusBar />
      <Film url={url} store={store} />
      <Touchable
        style={StyleSheet.absoluteFill}
        activeOpacity={1}
        onPress={store.tap}
        label="显示或隐藏控制栏"
      />
      <PlayControls store={store} />
      <TopButtons store={store} />
    </View>,
    { style: styles.end },
    false,
  );
}

const Film = observer(function Film({ url, store }: Controls & { url: string }) {
  const { width } = useWindowDimensions();
  const poster = url + POSTER_IMAGE_SUFFIX;
  // Until the poster's size is known the film is given a square. With a poster of 1920 × 1080 and
  // a window 400 wide, the height becomes 400 × 1080 / 1920 = 225.
  const { size = { width: 1, height: 1 } } = usePictureSize(poster);

  // Taking the player away on failure means that a new one is mounted once hasFailed is cleared.
  if (store.hasFailed) return null;
  return (
    <VideoView
      ref={(player) => {
        // React passes null on unmounting, so the store doesn't keep a player that is gone.
        store.player = player;
      }}
      url={url}
      poster={poster}
      paused={store.paused}
      muted={store.volume === 0}
      style={{ width, height: (width * size.height) / size.width, maxHeight: "100%" }}
      onLoad={store.onLoad}
      onProgress={store.onProgress}
      onEnd={store.onEnd}
      onPausedChange={store.setPaused}
      onError={store.onError}
    />
  );
});

const PlayControls = observer(function PlayControls({ store }: Controls) {
  // This comes before the test of visible, so the offer to try again shows even while the controls
  // are hidden.
  if (store.hasFailed) {
    return (
      <Touchable style={styles.center} onPress={store.retry}>
        <Text style={styles.text}>视频加载失败，点击重试</Text>
      </Touchable>
    );
  }
  // When they do show, the bar's box-none lets touches beside its children through to the layer
  // below, where they count as taps.
  if (!store.visible) return null;
  return (
    <>
      <Touchable
        style={styles.center}
        onPress={store.togglePlay}
        label={store.paused ? "播放" : "暂停"}
      >
        <Image
          picture={store.paused ? "module_common_ic_player_play" : "module_common_ic_player_pause"}
          style={styles.play}
        />
      </Touchable>
      <View style={styles.bar} pointerEvents="box-none">
        <Text style={styles.text}>{clockText(store.currentTime)}</Text>
        <SeekBar
          style={styles.seekBar}
          value={store.currentTime}
          duration={store.duration}
          onSlide={store.slide}
          onRelease={store.release}
        />
        <Text style={styles.text}>{clockText(store.duration)}</Text>
      </View>
    </>
  );
});

/**
 * These buttons depend on neither visible nor hasFailed, so the screen can be closed while the
 * controls are hidden or the film has failed.
 */
const TopButtons = observer(function TopButtons({ store }: Controls) {
  const isLoud = store.volume === 1;
  return (
    <>
      <Touchable
        style={[styles.corner, styles.left]}
        onPress={() => globalRouter.goBack()}
        label="关闭"
      >
        <Image picture="module_common_ic_player_close" style={styles.close} />
      </Touchable>
      <Touchable
        style={[styles.corner, styles.right]}
        onPress={store.toggleVolume}
        label={isLoud ? "静音" : "打开声音"}
      >
        <Image
          picture={
            isLoud ? "module_common_ic_player_volume_open" : "module_common_ic_player_volume_close"
          }
          style={styles.volume}
        />
      </Touchable>
    </>
  );
});

/** How far a corner's button reaches beyond its picture. */
const REACH = 10;

/**
 * REACH is taken off the position and added as padding, so the picture stays put while the area to
 * press grows: before scaling, 16 - 10 + 10 = 16 from the left.
 */
const styles = {
  corner: {
    position: "absolute",
    top: getStatusBarHeight() + 15 - REACH,
    padding: REACH,
  } as const,
  ...ScaledStyleSheet.create({
    page: { ...globalStyles.center, flex: 1, backgroundColor: "#000" },
    end: { backgroundColor: "#000" },
    center: { position: "absolute", alignSelf: "center" },
    play: { width: 50, height: 50 },
    bar: {
      ...globalStyles.rowItemCenter,
      position: "absolute",
      left: 16,
      right: 16,
      bottom: 20,
      height: 40,
      paddingHorizontal: 16,
      borderRadius: 20,
      // Grey, because the part of the film that is still to come is black, like the page.
      backgroundColor: "rgba(120, 120, 120, 0.5)",
    },
    seekBar: { flex: 1, marginHorizontal: 12 },
    text: { fontSize: 13, fontVariant: ["tabular-nums"], color: "#fff" },
    left: { left: 16 - REACH },
    right: { right: 16 - REACH },
    close: { width: 15, height: 15 },
    volume: { width: 20, height: 17 },
  }),
};
