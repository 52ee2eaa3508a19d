import { StyleSheet, View, type ViewProps } from "react-native";
import type { PictureKey } from "../../core/pictures/images";
import { Image } from "./Image";

/** Draws its children on a picture that is stretched to them. */
export const Backdrop = ({ picture, children, ...view }: ViewProps & { picture: PictureKey }) => (
  <View {...view}>
    <Image picture={picture} style={StyleSheet.absoluteFill} resizeMode="stretch" />
    {children}
  </View>
);
