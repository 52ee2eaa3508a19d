/*
 * Sets the opacity of a text from the scroll offset. The offset goes from onScroll to follow,
 * which rounds it and writes it to an Animated.Value; that updates the text without a change of
 * React state.
 */
import { useState } from "react";
import { Animated, Dimensions, ScrollView, View } from "react-native";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Image } from "../../ui/kit/Image";
import { RefreshListView } from "../../ui/list/RefreshListView";
import { wrapWithSafe } from "../../ui/page/wrapWithSafe";
import { samplePicture } from "../samples";

/** A text that fades in, in ten steps, while the page scrolls; nothing is drawn anew for it. */
export default function RefreshFrequentlyDemoScreen() {
  // Kept in state to have one value for the life of the screen; it is written to but not replaced.
  const [opacity] = useState(() => new Animated.Value(1));
  // With a window 800 high, an offset of 200 gives round(2.5) / 10 = 0.3, and one of 800 gives 1.
  // Further down the result exceeds 1.
  const follow = (y: number) =>
    opacity.setValue(Math.round((10 * y) / Dimensions.get("window").height) / 10);
  return wrapWithSafe(
    <ScrollView
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.y)}
    >
      <RefreshListView
        onFetch={() => Promise.resolve([])}
        renderItem={() => null}
        placeHolderProps={{ emptyImage: samplePicture() }}
      />
      <Animated.Text style={[styles.text, { opacity }]}>000000</Animated.Text>
      <Image source={samplePicture()} style={styles.picture} />
      <View style={styles.end} />
    </ScrollView>,
  );
}

const styles = ScaledStyleSheet.create({
  text: { fontSize: 20, color: "black" },
  picture: { width: "100%", height: 300 },
  end: { height: 500, backgroundColor: "#fff" },
});
