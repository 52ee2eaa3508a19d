import type { ImageStyle, StyleProp } from "react-native";
import { Image } from "../../../ui/kit/Image";

/** A dashed rule across the page. */
export const Dashed = ({ style }: { style?: StyleProp<ImageStyle> }) => (
  <Image
    picture="module_common_dashed"
    style={[{ width: "100%", height: 3 }, style]}
    resizeMode="cover"
  />
);
