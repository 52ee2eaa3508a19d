import { join } from "node:path";
import { defineConfig } from "vite";
import app from "../vite.config.ts";

/** The gallery: every component on a page of its own, drawn from the app's source with a demo school behind it. */
export default defineConfig({
  ...app,
  root: import.meta.dirname,
  // Without the app's grouping: the gallery's first script waits for the others, and they must not wait for it.
  build: { ...app.build, rolldownOptions: {} },
  cacheDir: join(import.meta.dirname, "../node_modules/.vite-gallery"),
  server: {
    port: Number(process.env.PORT ?? 8081),
    strictPort: true,
    fs: { allow: [".."] },
  },
});
