import { existsSync } from "node:fs";
import { delimiter, join } from "node:path";

const NAMES = ["chromium", "chromium-browser", "google-chrome", "google-chrome-stable"];

/** The browser on this machine, or the one that CHROMIUM names. */
export function browserPath(): string {
  const folders = String(process.env.PATH).split(delimiter);
  const found = NAMES.flatMap((name) => folders.map((folder) => join(folder, name)));
  const path = process.env.CHROMIUM ?? found.find(existsSync);
  if (!path) throw new Error("Chromium is missing: install it, or set CHROMIUM to its path");
  return path;
}
