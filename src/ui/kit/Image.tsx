import { type ImageProps, Image as NativeImage } from "react-native";
import { image, type PictureKey } from "../../core/pictures/images";

interface Props extends Omit<ImageProps, "src"> {
  /** The address of a picture that the school has. */
  url?: string;
  /** One of the app's own; it also stands where there is no address. */
  picture?: PictureKey;
}

/** The pictures of the app. One without `alt` adds nothing to what is written beside it. */
export const Image = ({ url, picture, source, ...props }: Props) => (
  <NativeImage
    alt=""
    source={source ?? (url ? { uri: url } : picture && image(picture))}
    {...props}
  />
);
