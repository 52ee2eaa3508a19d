import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Image } from "../kit/Image";
import { Label } from "./Label";

interface CoverProps {
  url: string | undefined;
  /** The size of books. */
  isUpright?: boolean;
  /** Another size and other corners. */
  style?: StyleProp<ViewStyle>;
  /** Labels and marks on the picture. */
  children?: ReactNode;
}

/** The picture of a card. Its place stays, pale, while there is none. */
export const Cover = ({ url, isUpright = false, style, children }: CoverProps) => (
  <View style={[styles.cover, isUpright && styles.upright, style]}>
    {url ? <Image url={url} style={globalStyles.flex} resizeMode="cover" /> : null}
    {children}
  </View>
);

/** Across the corner of what is in a flash sale. */
export const FlashSaleMark = () => (
  <Image picture="module_course_icon_limit_time" style={styles.flashSale} alt="限时购" />
);

/** A word in the lower right corner. */
export const CoverLabel = ({ text, fontSize = 11 }: { text?: string; fontSize?: number }) =>
  text ? <Label text={text} fontSize={fontSize} style={styles.label} /> : null;

const styles = ScaledStyleSheet.create({
  cover: {
    width: 125,
    height: 84,
    overflow: "hidden",
    borderRadius: 4,
    backgroundColor: "#f0f0f0",
  },
  upright: { width: 85, height: 119 },
  flashSale: { position: "absolute", top: 0, left: 0, width: 49.5, height: 49 },
  label: {
    position: "absolute",
    right: 0,
    bottom: 0,
    height: 19,
    borderTopLeftRadius: 4,
    borderBottomRightRadius: 4,
    backgroundColor: "rgba(0, 0, 0, 0.5)",
  },
});
