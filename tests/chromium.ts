import { existsSync } from "node:fs";
import { delimiter, join } from "node:path";
import { chromium } from "@playwright/test";

const NAMES = ["chromium", "chromium-browser", "google-chrome", "google-chrome-stable"];

/** The browser that CHROMIUM names, the machine's own, or the one that Playwright has brought. */
export function browserPath(): string {
  const folders = String(process.env.PATH).split(delimiter);
  const found = NAMES.flatMap((name) => folders.map((folder) => join(folder, name)));
  const path = process.env.CHROMIUM ?? [...found, chromium.executablePath()].find(existsSync);
  if (!path) throw new Error("Chromium is missing: install it, or set CHROMIUM to its path");
  return path;
}
