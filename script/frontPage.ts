import { createHash } from "node:crypto";
import type { Plugin } from "vite";
import { ADDED_PARAMS } from "../src/school/share/addedParams.ts";
import { homeQuestions, startQuestions } from "../src/school/startQuestions.ts";
import { beginPage } from "../src/shell/pageHead.ts";
import { sharedPages } from "../src/shell/sharedPages.ts";
import { settings } from "./settings.ts";

/**
 * Adds to `index.html` a first script, which starts the app and meanwhile sends its first requests, and the policy that
 * lets no other script in.
 */
export const frontPage: Plugin = {
  name: "front-page",
  // The empty app of `npm run measure` has a root of its own.
  apply: ({ root }, { command }) => command === "build" && !root,
  transformIndexHtml: {
    order: "post",
    handler(html, { bundle = {} }) {
      const chunks = Object.values(bundle).filter((file) => file.type === "chunk");
      const main = chunks.find(({ isEntry }) => isEntry)?.fileName ?? "";
      /** The script that a file went into, and all that it imports. */
      const scriptsOf = (file: string) => {
        const own = chunks.find(({ moduleIds }) => moduleIds.some((id) => id.endsWith(file)));
        if (!own) throw new Error(`${file} has no script`);
        const names = new Set([own.fileName]);
        // The loop also reaches the names that it adds.
        for (const name of names)
          for (const imported of chunks.find(({ fileName }) => fileName === name)?.imports ?? [])
            if (imported !== main) names.add(imported);
        return [...names];
      };
      const pages = Object.entries(sharedPages).map(([address, { screens, ...page }]) => [
        address,
        {
          scripts: [...new Set(screens.flatMap((name) => scriptsOf(`/src/features/${name}.tsx`)))],
          ...page,
        },
      ]);
      const build = {
        baseUrl: settings.BASE_URL,
        main,
        pages: {
          "": { scripts: scriptsOf("/src/features/main/home/IndexHomeScreen.tsx"), asks: [] },
          ...Object.fromEntries(pages),
        },
        common: chunks
          .filter(({ name }) => ["common", "home"].includes(name))
          .map(({ fileName }) => fileName),
        startQuestions,
        homeQuestions,
        addedParams: ADDED_PARAMS,
      };

      const script = `(${beginPage})(${JSON.stringify(build)})`;
      const own = createHash("sha256").update(script).digest("base64");
      const policy = `script-src 'self' 'sha256-${own}' ${settings.WECHAT_SCRIPT_URL}; object-src 'none'; base-uri 'self'`;
      return {
        html: html.replace(/<script type="module"[^>]*><\/script>|<meta charset[^>]*>/g, ""),
        tags: [
          // A browser looks for it in the first kilobyte alone.
          { tag: "meta", attrs: { charset: "utf-8" }, injectTo: "head-prepend" },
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
