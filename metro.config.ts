import { getDefaultConfig } from "expo/metro-config";
import { settings } from "./script/settings.ts";

export default {
  ...getDefaultConfig(import.meta.dirname),
  // Metro keeps what it has transformed, and would go on using old settings.
  cacheVersion: JSON.stringify(settings),
};
