import { Image, StyleSheet, View, type ViewProps } from "react-native";
import { image, type PictureKey } from "../../core/pictures/images";

/** Draws its children on a picture that is stretched to them. */
export const Backdrop = ({ picture, children, ...view }: ViewProps & { picture: PictureKey }) => (
  <View {...view}>
    <Image source={image(picture)} style={StyleSheet.absoluteFill} resizeMode="stretch" alt="" />
    {children}
  </View>
);
