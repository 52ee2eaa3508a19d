import { join } from "node:path";
import { defineConfig, type Plugin } from "vite";
import { rnw } from "vite-plugin-rnw";
import { startServer } from "./demo-school/server.ts";
import { frontPage } from "./script/frontPage.ts";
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

/** Files that a patch waits for. */
const unseen = new Set<RegExp>();

/** Changes a library's file. The build fails when a new version has nothing more to change. */
function patch(file: RegExp, pattern: RegExp | string, text: string): Plugin {
  unseen.add(file);
  return {
    name: `patch ${file.source}`,
    enforce: "pre",
    transform: {
      filter: { id: file },
      handler(code) {
        unseen.delete(file);
        const patched = code.replace(pattern, text);
        if (patched === code) throw new Error(`Nothing in ${file.source} fits ${pattern}`);
        return patched;
      },
    },
  };
}

const allPatched: Plugin = {
  name: "all-patched",
  // The empty app of `npm run measure` has a root of its own, and not every library.
  apply: ({ root }, { command }) => command === "build" && !root,
  buildEnd(error) {
    if (!error && unseen.size) throw new Error(`No file fits ${[...unseen].join(", ")}`);
  },
};

const patches = [
  // The navigator asks for the phones' native screens with a `require`, which would keep all of React Native.
  patch(
    /@react-navigation\/stack\/.*\/Screens\.js/,
    /require\(.react-native-screens.\)/,
    "undefined",
  ),
  // Every page has a title bar of its own, and none lets the page below show through.
  patch(
    /@react-navigation\/stack\/.*\/StackView\.js/,
    /import \{ HeaderContainer \} from .*;/,
    "const HeaderContainer = () => null;",
  ),
  patch(/@react-navigation\/stack\/.*\/Card\.js/, "Color(backgroundColor).alpha() === 0", "false"),
  patch(
    /@react-navigation\/stack\/.*\/getShadowStyle\.js/,
    "Color(color).alpha(opacity).toString()",
    '"rgb(0 0 0 / " + opacity + ")"',
  ),
  // Covered pages are inert already. To take their `pointer-events`, too, would draw them anew in mid-slide.
  patch(
    /@react-navigation\/stack\/.*\/CardContainer\.js/,
    "wrapperRef.current?.setInert(value > EPSILON)",
    "",
  ),
  // React Native's animations bring lists, of which the app has its own.
  patch(
    /\/Animated\/Animated\.js/,
    /import (\w+) from .\.\/components\/Animated(?:Flat|Section)List.;/g,
    "let $1;",
  ),
  // Pictures are described by their `alt`, as on phones.
  patch(
    /react-native-web\/dist\/exports\/Image\/index\.js/,
    "alt: ariaLabel ||",
    "alt: ariaLabel || props.alt ||",
  ),
  // A picture that the browser has is there from the first frame on.
  patch(/react-native-web\/dist\/exports\/Image\/index\.js/, "return IDLE;", "return LOADING;"),
];

export default defineConfig({
  publicDir: join(import.meta.dirname, "public"),
  server: { port: Number(process.env.PORT ?? 5173) },
  plugins: [rnw(), ...patches, allPatched, demoSchool, frontPage],
  // The development server bundles the libraries beforehand, without the plugins above.
  optimizeDeps: { rolldownOptions: { plugins: patches } },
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
    target: ["chrome92", "edge92", "firefox105", "safari16"],
    // A picture inside the script would weigh on the first load, shown or not.
    assetsInlineLimit: 0,
    rolldownOptions: {
      // As on phones. A call for each field would take long where a school sends thousands of records.
      transform: { assumptions: { setPublicClassFields: true } },
      output: {
        // A slow network loads a few files much sooner than dozens of tiny ones.
        codeSplitting: {
          groups: [
            { name: "app", tags: ["$initial"], priority: 3 },
            // What the home page draws, and nothing that only other screens share.
            {
              name: "home",
              test: /\/src\/(features\/main\/home|ui\/(cards|coupon))\//,
              priority: 2,
            },
            // Only pages with texts of the school need it.
            {
              name: "html",
              test: /\/ui\/html\/(CommonWebComponent|RichText|HtmlText)/,
              priority: 2,
            },
            { name: "common", test: /\/src\/(ui|school|core)\//, minShareCount: 8, priority: 1 },
            // The pages that learners open first, by a link from somebody else.
            {
              name: "details",
              test: /\/src\/(ui\/(page|offers|share|catalogue|comment|price|group)|features\/certificate)\//,
              minShareCount: 2,
            },
          ],
        },
      },
    },
  },
});
