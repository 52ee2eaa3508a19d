import { mkdtemp, rm } from "node:fs/promises";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { build } from "vite";

/** Builds the app into a folder of this run's own, so that runs side by side don't disturb each other. */
export default async function buildApp() {
  if (process.env.WEB_ROOT) return;
  const folder = await mkdtemp(join(tmpdir(), "school-web-"));
  await build({ build: { outDir: folder, emptyOutDir: true }, logLevel: "error" });
  process.env.WEB_ROOT = folder;
  return () => rm(folder, { recursive: true });
}
