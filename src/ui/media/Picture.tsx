import { Image, View } from "react-native";
import { image } from "../../core/pictures/images";
import { globalStyles } from "../../core/style/colors";
import { Spinner } from "../kit/Spinner";
import { usePictureSize } from "./usePictureSize";

/** As large as its place allows, and at most three times its own size, on a dark page. */
export function Picture({ url }: { url: string }) {
  const { size, resizeMethod, hasFailed } = usePictureSize(url);
  return (
    // Were it touched, a swipe would end with what stands here until the picture has come.
    <View style={[globalStyles.flex, globalStyles.center]} pointerEvents="none">
      {size ? (
        <Image
          source={{ uri: url }}
          style={{
            width: "100%",
            height: "100%",
            maxWidth: 3 * size.width,
            maxHeight: 3 * size.height,
          }}
          resizeMethod={resizeMethod}
          resizeMode="contain"
          alt=""
        />
      ) : hasFailed || !url ? (
        <Image source={image("module_common_empty")} style={EMPTY} alt="图片加载失败" />
      ) : (
        <Spinner size="large" color="#fff" />
      )}
    </View>
  );
}

const EMPTY = { width: 97, height: 57 };
