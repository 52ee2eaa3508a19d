import { getDefaultConfig } from "expo/metro-config";
import { settings } from "./script/settings.ts";

// Expo's own fetch refuses the file parts of a form.
process.env.EXPO_PUBLIC_USE_RN_FETCH = "1";

export default {
  ...getDefaultConfig(import.meta.dirname),
  // Metro keeps what it has transformed, and would go on using old settings.
  cacheVersion: JSON.stringify(settings),
};
