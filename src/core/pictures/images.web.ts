import type { ImageSourcePropType } from "react-native";
import type { PictureKey } from "./files";
import { version } from "./version";

export type { PictureKey } from "./files";

const MOVING = new Set<PictureKey>(["module_common_play_middle", "module_group_loading"]);

/** In a browser each picture is a file of its own, named by its key. */
export const image = (key: PictureKey): ImageSourcePropType => ({
  uri: `/pictures/${key}.${MOVING.has(key) ? "gif" : "png"}?v=${version}`,
});
