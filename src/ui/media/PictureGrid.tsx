import { type ImageStyle, View } from "react-native";
import { UrlHelper } from "../../core/host/UrlHelper";
import { image } from "../../core/pictures/images";
import { globalRouter } from "../../core/router/RouterManager";
import { adapterSize, ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { ImageExt } from "../kit/ImageExt";
import { Touchable } from "../kit/Touchable";
import { usePictureSize } from "./usePictureSize";

interface Props {
  /** Whole, or as paths of the server. */
  paths: readonly string[];
}

/** Of the squares in which several pictures stand, and what lies between them. */
const SIDE = 96;
const GAP = 9;

/** The pictures of a text: one in its own proportions, four in two rows, others in rows of three. A tap opens them. */
export function PictureGrid({ paths }: Props) {
  const images = paths.map((path) => ({ url: UrlHelper.getImageSourceUrl(path) }));
  const columns = paths.length === 4 ? 2 : 3;
  const size = adapterSize(SIDE);
  const square = { width: size, height: size };
  return (
    <View style={[styles.grid, { columnGap: GAP, maxWidth: columns * (size + GAP) }]}>
      {images.map(({ url }, index) => (
        <Touchable
          // biome-ignore lint/suspicious/noArrayIndexKey: the same picture may stand there twice
          key={index}
          label={`图片${index + 1}`}
          onPress={() => globalRouter.push("bigImage", { fullScreenShow: true, images, index })}
        >
          {images.length === 1 ? <Single url={url} /> : <Picture url={url} style={square} />}
        </Touchable>
      ))}
    </View>
  );
}

function Single({ url }: { url: string }) {
  const { size } = usePictureSize(url);
  if (!size) return null;
  const { width, height } = size;
  const scale = Math.min(1, width >= height ? 216 / width : 288 / height);
  return <Picture url={url} style={{ width: width * scale, height: height * scale }} />;
}

const Picture = ({ url, style }: { url: string; style: ImageStyle }) => (
  <ImageExt
    source={{ uri: url }}
    errorSource={image("module_common_new_empty")}
    style={[styles.picture, style]}
    resizeMode="cover"
  />
);

const styles = ScaledStyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap", rowGap: 6 },
  picture: { borderRadius: 4 },
});
