import type { ImageURISource } from "react-native";
import type { PictureKey } from "./files";
import { moving, version } from "./version";

export type { PictureKey } from "./files";

/** In a browser each picture is a file of its own, named by its key. */
export const image = (key: PictureKey): ImageURISource => ({
  uri: `/pictures/${key}.${moving.includes(key) ? "gif" : "png"}?v=${version}`,
});
