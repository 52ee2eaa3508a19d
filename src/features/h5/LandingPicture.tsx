import { View } from "react-native";
import { Image } from "../../ui/kit/Image";
import { usePictureSize } from "../../ui/media/usePictureSize";

/** At its own size, or as wide as its place where that is narrower. */
export function LandingPicture({ url }: { url: string }) {
  const { size, resizeMethod } = usePictureSize(url);
  if (!size) return null;
  const { width, height } = size;
  return (
    // On phones a picture's height doesn't follow a limit to its own width.
    <View style={{ width: "100%", maxWidth: width, alignSelf: "center" }}>
      <Image
        url={url}
        resizeMethod={resizeMethod}
        style={{ width: "100%", aspectRatio: width / height }}
      />
    </View>
  );
}
