import { Image, type ImageStyle, type StyleProp } from "react-native";
import { image } from "../../../core/pictures/images";

/** A dashed rule across the page. */
export const Dashed = ({ style }: { style?: StyleProp<ImageStyle> }) => (
  <Image
    source={image("module_common_dashed")}
    style={[{ width: "100%", height: 3 }, style]}
    resizeMode="cover"
    alt=""
  />
);
