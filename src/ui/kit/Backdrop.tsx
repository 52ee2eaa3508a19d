import { Image, StyleSheet, View, type ViewProps } from "react-native";
import { image, type PictureKey } from "../../core/pictures/images";

/** Draws its children on a picture that is stretched to them. */
export const Backdrop = ({ picture, children, ...view }: ViewProps & { picture: PictureKey }) => (
  <View {...view}>
    <Image source={image(picture)} style={styles.picture} resizeMode="stretch" alt="" />
    {children}
  </View>
);

const styles = StyleSheet.create({
  // The picture's own size would win over the edges.
  picture: { ...StyleSheet.absoluteFill, width: "100%", height: "100%" },
});
