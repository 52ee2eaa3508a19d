import { join } from "node:path";
import { defineConfig, type Plugin } from "vite";
import { rnw } from "vite-plugin-rnw";
import { startServer } from "./demo-school/server.ts";
import { settings } from "./script/settings.ts";

/** Puts a school of its own behind the development server. */
const demoSchool: Plugin = {
  name: "demo-school",
  apply: "serve",
  async config() {
    const { url } = await startServer({ port: 0, webRoot: "dist/web" });
    return { server: { proxy: { "^/+(api|demo)/": url } } };
  },
};

/**
 * Leaves out what a browser would load for nothing. The navigator asks for the phones' native screens with a
 * `require`, which would keep all of React Native; its animations bring lists, of which the app has its own.
 */
const withoutDeadWeight: Plugin = {
  name: "without-dead-weight",
  enforce: "pre",
  transform: {
    filter: { id: /@react-navigation\/stack\/.*\/Screens\.js|\/Animated\/Animated\.js/ },
    handler: (code) =>
      code
        .replace(/require\(.react-native-screens.\)/, "undefined")
        .replace(/import (\w+) from .\.\/components\/Animated(?:Flat|Section)List.;/g, "let $1;"),
  },
};

/** Pictures are described by their `alt`, as on phones. */
const describedPictures: Plugin = {
  name: "described-pictures",
  enforce: "pre",
  transform: {
    filter: { id: /react-native-web\/dist\/exports\/Image\/index\.js/ },
    handler: (code) => code.replace("alt: ariaLabel ||", "alt: ariaLabel || props.alt ||"),
  },
};

export default defineConfig({
  publicDir: join(import.meta.dirname, "public"),
  plugins: [rnw(), withoutDeadWeight, describedPictures, demoSchool],
  define: Object.fromEntries(
    Object.entries(settings).map(([name, value]) => [`process.env.${name}`, JSON.stringify(value)]),
  ),
  resolve: {
    alias: {
      "@react-native/assets-registry/registry": "react-native-web/dist/modules/AssetRegistry",
    },
  },
  build: {
    outDir: "dist/web",
    target: ["chrome105", "edge105", "firefox105", "safari16"],
    // A picture inside the script would weigh on the first load, shown or not.
    assetsInlineLimit: 0,
  },
});
