/*
 * Places the host's video player in a draggable box, with a status bar above and a text below that
 * starts the sample video. Dragging writes to an animated value that moves the box, while the
 * player is driven through its ref.
 */
import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useRef, useState } from "react";
import { Animated, BackHandler, PanResponder, View } from "react-native";
import { lockToPortrait } from "../../core/platform/orientation";
import { isAndroid } from "../../core/platform/platform";
import { globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Text } from "../../ui/kit/Text";
import { type HostVideoHandle, HostVideoView } from "../../ui/media/HostVideoView";
import { samples } from "../samples";
import { PlayerStatusBar, useIsLandscape } from "./PlayerStatusBar";

/** The host's player in a box that can be dragged about. */
export default function DemoPlayerScreen() {
  const player = useRef<HostVideoHandle>(null);
  const isLandscape = useIsLandscape();
  // Kept in state so that it is created once; `setValue` moves the box without rendering the
  // screen again.
  const [place] = useState(() => new Animated.ValueXY());
  const [drag] = useState(() =>
    PanResponder.create({
      // Claims the gesture only once the finger moves, so a plain tap can still reach the player.
      onMoveShouldSetPanResponder: () => true,
      onPanResponderMove: (_, { dx, dy }) => place.setValue({ x: dx, y: dy }),
    }),
  );
  // The handler is there only while this screen has focus, and is registered again when the window
  // turns, so that it sees the current `isLandscape`.
  useFocusEffect(
    useCallback(() => {
      if (!isAndroid()) return undefined;
      const back = BackHandler.addEventListener("hardwareBackPress", () => {
        if (isLandscape) lockToPortrait();
        // True uses up the press: in landscape Back only turns the screen. False passes it on to
        // the next handler, such as the navigator's.
        return isLandscape;
      });
      return () => back.remove();
    }, [isLandscape]),
  );
  const play = () =>
    player.current?.setupOnlineVideoWithId({ id: samples.videoId, token: samples.videoToken });
  return (
    <View style={globalStyles.flex}>
      <PlayerStatusBar />
      <Animated.View
        {...drag.panHandlers}
        style={{ transform: [{ translateX: place.x }, { translateY: place.y }] }}
      >
        <HostVideoView
          ref={player}
          style={styles.video}
          needDefaultUi={false}
          videoAspectRatio="AspectRatio_4_3"
          hideBackIcon
          onToggleScreen={() => {}}
        />
      </Animated.View>
      <Text style={styles.play} onPress={play}>
        666
      </Text>
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  video: { width: 250, height: 150 },
  play: { marginTop: 100 },
});
