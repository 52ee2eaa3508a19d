import { useWindowDimensions, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { globalStyles } from "../../core/style/colors";
import { Image } from "../kit/Image";
import { Spinner } from "../kit/Spinner";
import { usePictureSize } from "./usePictureSize";

/** As large as the window allows, and at most three times its own size, on a dark page. */
export function Picture({ url }: { url: string }) {
  const { size, resizeMethod, hasFailed } = usePictureSize(url);
  const { width, height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const scale = size && Math.min(3, width / size.width, (height - bottom) / size.height);
  return (
    // A swipe that begins on the spinner would break off when the picture takes its place.
    <View style={[globalStyles.flex, globalStyles.center]} pointerEvents="none">
      {size && scale ? (
        <Image
          url={url}
          style={{
            width: scale * size.width,
            height: scale * size.height,
            // Formulas are black and transparent: on the dark page they couldn't be read.
            backgroundColor: "#fff",
          }}
          resizeMethod={resizeMethod}
          resizeMode="stretch"
        />
      ) : hasFailed || !url ? (
        <Image picture="module_common_empty" style={EMPTY} alt="图片加载失败" />
      ) : (
        <Spinner size="large" color="#fff" />
      )}
    </View>
  );
}

const EMPTY = { width: 97, height: 57 };
