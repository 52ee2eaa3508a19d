import { Image, type ImageURISource } from "react-native";
import { files, type PictureKey } from "./files";

export type { PictureKey } from "./files";

/**
 * The app's own pictures, by key: "module_", the feature's folder, "_" and the picture's name.
 * They come without their file's size, which would win over a style's edges and proportions.
 */
export const image = (key: PictureKey): ImageURISource => ({
  ...Image.resolveAssetSource(files[key]()),
  width: undefined,
  height: undefined,
});
