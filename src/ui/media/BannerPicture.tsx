import { Image, View } from "react-native";
import { UrlHelper } from "../../core/host/UrlHelper";
import { isPad } from "../../core/platform/platform";
import { globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { useSlidePicture } from "../kit/slidePicture";

/** A picture across the page. On a wide window it stands in the middle, before a blurred copy. */
export function BannerPicture({ url }: { url: string }) {
  const source = { uri: UrlHelper.getImageSourceUrl(url) };
  const isWide = isPad();
  return (
    <View style={styles.frame}>
      {isWide ? (
        <Image
          source={source}
          style={styles.backdrop}
          resizeMode="stretch"
          blurRadius={80}
          alt=""
        />
      ) : null}
      <Image
        {...useSlidePicture()}
        source={source}
        style={globalStyles.flex}
        resizeMode={isWide ? "contain" : "cover"}
        alt=""
      />
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  frame: { flex: 1, overflow: "hidden", backgroundColor: "#ececec" },
  // Beyond its frame, since a blurred picture fades at its edges.
  backdrop: {
    position: "absolute",
    top: -160,
    bottom: -160,
    left: -160,
    right: -160,
    opacity: 0.7,
  },
});
