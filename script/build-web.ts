// Makes the web build, unless the last one had the same sources and settings.
import { execFileSync } from "node:child_process";
import { globSync, readFileSync, statSync, writeFileSync } from "node:fs";
import { settings } from "./settings.ts";

const BUILT_FROM = "dist/web.json";

const changedAt = (file: string) => [file, statSync(file, { throwIfNoEntry: false })?.mtimeMs];

const sources = globSync(["src/**/*.*", "script/frontPage.ts", "*.{ts,tsx,json,html}"])
  .sort()
  .map(changedAt);
/** What the build was made from and when, for it may have been made again by other means. */
const state = () => JSON.stringify([changedAt("dist/web/index.html"), settings, sources]);

function lastState(): string | undefined {
  try {
    return readFileSync(BUILT_FROM, "utf8");
  } catch {
    return undefined;
  }
}

if (state() !== lastState()) {
  console.log("Building the app …");
  execFileSync("vite", ["build", "--logLevel", "error"], { stdio: "inherit" });
  writeFileSync(BUILT_FROM, state());
}
