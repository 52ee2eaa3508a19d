import { settings } from "./script/settings.ts";
import { workers } from "./script/workers.ts";

// Expo's own fetch refuses the file parts of a form.
process.env.EXPO_PUBLIC_USE_RN_FETCH = "1";

/** All else is as Expo has it. */
export default {
  maxWorkers: workers,
  // Metro keeps what it has transformed, and would go on using old settings.
  cacheVersion: JSON.stringify(settings),
  transformer: {
    // A module runs when it is first needed, so that the first screen doesn't wait for those of all others.
    getTransformOptions: async () => ({
      transform: { experimentalImportSupport: true, inlineRequires: true },
    }),
  },
};
