import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { routeTo } from "../../core/router/RouterManager";
import { adapterSize, ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Image } from "../kit/Image";
import { Touchable } from "../kit/Touchable";
import { singleSize } from "./singleSize";
import { usePictureSize } from "./usePictureSize";

interface PictureProps {
  urls: readonly string[];
  index: number;
  label?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** One of several pictures: a press opens it, and the others beside it. */
export const PictureLink = ({
  urls,
  index,
  label = `图片${index + 1}`,
  style,
  children,
}: PictureProps) => (
  <Touchable
    label={label}
    style={style}
    onPress={() => {
      const images = urls.map((url) => ({ url }));
      routeTo("bigImage", { fullScreenShow: true, images, index });
    }}
  >
    {children}
  </Touchable>
);

interface Props {
  urls: readonly string[];
  /** The length of a square's side. */
  side: number;
  gap?: number;
  columns?: number;
  /** A single picture keeps its own proportions. */
  isAloneWhole?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The pictures of a text, in squares: four in two rows, others in rows of three. */
export function PictureGrid({
  urls,
  side,
  gap = 6,
  columns = urls.length === 4 ? 2 : 3,
  isAloneWhole = false,
  style,
}: Props) {
  const size = adapterSize(side);
  const square = { width: size, height: size };
  return (
    <View style={[styles.grid, { gap, maxWidth: columns * (size + gap) }, style]}>
      {urls.map((url, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the same picture may stand there twice
        <PictureLink key={index} urls={urls} index={index}>
          {isAloneWhole && urls.length === 1 ? (
            <Alone url={url} />
          ) : (
            <Image url={url} style={[styles.picture, square]} />
          )}
        </PictureLink>
      ))}
    </View>
  );
}

function Alone({ url }: { url: string }) {
  const { size } = usePictureSize(url);
  return <Image url={url} style={[styles.picture, singleSize(size)]} />;
}

const styles = ScaledStyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap", alignSelf: "flex-start" },
  picture: { borderRadius: 4, backgroundColor: "#f0f0f0" },
});
