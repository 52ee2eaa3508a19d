import { createHash } from "node:crypto";
import type { Plugin } from "vite";
import { askEarly } from "../src/shell/askEarly.ts";
import { settings } from "./settings.ts";

const HOME = "/features/main/home/IndexHomeScreen.tsx";

/**
 * What `index.html` needs of the build: a first script that starts the front page's requests beside the app's own
 * script, and the policy that lets no other script in.
 */
export const frontPage: Plugin = {
  name: "front-page",
  // The empty app of `npm run measure` has a root of its own.
  apply: ({ root }, { command }) => command === "build" && !root,
  transformIndexHtml: {
    order: "post",
    handler(html, { bundle = {} }) {
      const chunks = Object.values(bundle).filter((file) => file.type === "chunk");
      const home = chunks.find(({ moduleIds }) => moduleIds.some((id) => id.endsWith(HOME)));
      if (!home) throw new Error("The home page has no script of its own");
      const [main = ""] = chunks.filter(({ isEntry }) => isEntry).map(({ fileName }) => fileName);
      const scripts = [main, home.fileName, ...home.imports.filter((name) => name !== main)];

      const script = `(${askEarly})(${JSON.stringify(settings.BASE_URL)},${JSON.stringify(scripts)})`;
      const own = createHash("sha256").update(script).digest("base64");
      const policy = `script-src 'self' 'sha256-${own}' ${settings.WECHAT_SCRIPT_URL}; object-src 'none'; base-uri 'self'`;
      return {
        html,
        tags: [
          {
            tag: "meta",
            attrs: { "http-equiv": "Content-Security-Policy", content: policy },
            injectTo: "head-prepend",
          },
          { tag: "script", children: script, injectTo: "head-prepend" },
        ],
      };
    },
  },
};
