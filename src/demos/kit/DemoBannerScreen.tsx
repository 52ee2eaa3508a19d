/*
 * Puts a square with a wider child, a badge, a text and two looping banners on one screen, all
 * inside the element that wrapWithSafe gets. The first banner draws its children as slides and
 * moves on by itself. The second is given a list of picture sources instead, and answers a press
 * with an alert that names the index it was handed.
 */
import { View } from "react-native";
import { showAlert } from "../../core/dialogs/dialogs";
import { globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Badge } from "../../ui/kit/Badge";
import { Banner } from "../../ui/kit/Banner";
import { Text } from "../../ui/kit/Text";
import { wrapWithSafe } from "../../ui/page/wrapWithSafe";
import { samplePicture } from "../samples";

/**
 * Each colour is both the key and the background of its slide, so a colour may stand here only
 * once.
 */
const COLOURS = ["red", "blue", "yellow", "aqua", "fuchsia"];

/** Banners of views and of pictures. */
export default function DemoBannerScreen() {
  return wrapWithSafe(
    <>
      <View style={styles.square}>
        <View style={styles.wide} />
      </View>
      <Badge text="3" />
      <Text>6666</Text>
      <Banner
        infinite
        autoplay
        autoplayInterval={3000}
        style={styles.banner}
        dotActiveStyle={styles.dot}
      >
        {COLOURS.map((backgroundColor, index) => (
          <View key={backgroundColor} style={[styles.slide, { backgroundColor }]}>
            <Text>Carousel {index + 1}</Text>
          </View>
        ))}
      </Banner>
      <Banner
        infinite
        autoplayInterval={5000}
        style={styles.banner}
        dotActiveStyle={styles.dot}
        bannerImages={[samplePicture(), samplePicture(), samplePicture()]}
        onPress={(index) => showAlert(`you pressed index is : ${index}`)}
      />
    </>,
  );
}

/**
 * The square is 100 wide and its child 200, which shows whether a child is cut off at its parent's
 * edge.
 */
const styles = ScaledStyleSheet.create({
  square: { width: 100, height: 100, backgroundColor: "red" },
  wide: { width: 200, height: 100, backgroundColor: "blue" },
  banner: { height: 200 },
  dot: { width: 20, height: 6, borderRadius: 6, backgroundColor: "red" },
  slide: {
    ...globalStyles.center,
    flex: 1,
    marginVertical: 10,
    marginHorizontal: "5%",
    borderRadius: 20,
  },
});
