import { type ImageProps, Image as NativeImage } from "react-native";
import { image, type PictureKey } from "../../core/pictures/images";
import { isAndroid } from "../../core/platform/platform";

interface Props extends Omit<ImageProps, "src"> {
  /** The address of a picture that the school has. */
  url?: string;
  /** One of the app's own; it also stands where there is no address. */
  picture?: PictureKey;
}

/** The pictures of the app. One without `alt` adds nothing to what is written beside it. */
export const Image = ({ url, picture, source, alt, ...props }: Props) => (
  <NativeImage
    source={source ?? (url ? { uri: url } : picture && image(picture))}
    {...named(alt || undefined)}
    {...props}
  />
);

/**
 * React Native makes each picture with an `alt` a stop for screen readers: also one that says nothing, and on Android one
 * in a button, which has no name then. There a label names a picture without that.
 */
const named = (alt: string | undefined) => (isAndroid() ? { "aria-label": alt } : { alt });
