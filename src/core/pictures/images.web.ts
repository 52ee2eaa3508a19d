import type { ImageSourcePropType } from "react-native";
import { version } from "./version";

const MOVING = new Set(["module_common_play_middle"]);

/** In a browser each picture is a file of its own, named by its key. */
export const image = (key: string): ImageSourcePropType => ({
  uri: `/pictures/${key}.${MOVING.has(key) ? "gif" : "png"}?v=${version}`,
});
