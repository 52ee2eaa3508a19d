import type { ImageSourcePropType } from "react-native";
import { files, type PictureKey } from "./files";

export type { PictureKey } from "./files";

/** The app's own pictures, by key: "module_", the feature's folder, "_" and the picture's name. */
export const image = (key: PictureKey): ImageSourcePropType => files[key]();
