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
 * The navigator asks for the phones' native screens with a `require`. In a browser there are none, and one `require`
 * of a module that imports React Native keeps all of it in the script.
 */
const noNativeScreens: Plugin = {
  name: "no-native-screens",
  enforce: "pre",
  transform: {
    filter: { id: /@react-navigation\/stack\/.*\/Screens\.js/ },
    handler: (code) => code.replace(/require\(.react-native-screens.\)/, "undefined"),
  },
};

export default defineConfig({
  publicDir: join(import.meta.dirname, "public"),
  plugins: [rnw(), noNativeScreens, demoSchool],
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
