import type { ComponentProps } from "react";
import { type ImageStyle, View } from "react-native";
import { isPad } from "../../core/platform/platform";
import { globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Image } from "../kit/Image";
import { useSlidePicture } from "../kit/slidePicture";

/** A picture across the page. In a wide window the colours of its edges fill the room beside it. */
export function BannerPicture(picture: Pick<ComponentProps<typeof Image>, "url" | "picture">) {
  const isWide = isPad();
  const edge = (side: ImageStyle) => (
    <View style={[styles.half, side]}>
      <Image {...picture} style={[styles.edge, side]} resizeMode="stretch" />
    </View>
  );
  return (
    <View style={styles.frame}>
      {isWide ? edge({ left: 0 }) : null}
      {isWide ? edge({ right: 0 }) : null}
      <Image
        {...useSlidePicture()}
        {...picture}
        style={globalStyles.flex}
        resizeMode={isWide ? "contain" : "cover"}
      />
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  frame: { flex: 1, overflow: "hidden", backgroundColor: "#ececec" },
  half: { position: "absolute", top: 0, bottom: 0, width: "50%", overflow: "hidden" },
  // Stretched so far that only the outermost points of the picture are seen.
  edge: { position: "absolute", top: 0, height: "100%", width: "24000%" },
});
