/**
 * Draws the school's pictures into demo-school/media:
 *
 *   npx node demo-school/pictures/draw.ts [part of a file name]
 *
 * Needs Chromium and the Noto CJK fonts (Debian: chromium, fonts-noto-cjk, fonts-noto-cjk-extra).
 */
import { mkdir } from "node:fs/promises";
import { chromium } from "@playwright/test";
import { browserPath } from "../../tests/chromium.ts";
import { pictures } from "./sheets.ts";

const wanted = process.argv[2] ?? "";
const browser = await chromium.launch({ executablePath: browserPath() });
const page = await browser.newPage();
await mkdir("demo-school/media", { recursive: true });

for (const { file, width, height, body, quality = 82 } of pictures) {
  if (!file.includes(wanted)) continue;
  await page.setViewportSize({ width, height });
  await page.setContent(`<!doctype html><meta charset="utf-8">
    <style>
      * { box-sizing: border-box; margin: 0 }
      body { font-family: "Noto Sans CJK SC"; width: ${width}px; height: ${height}px; overflow: hidden; position: relative }
      svg { display: block; font-family: "Noto Sans CJK SC" }
    </style>${body}`);
  const path = `demo-school/media/${file}`;
  await page.screenshot(
    file.endsWith(".png") ? { path, omitBackground: true } : { path, type: "jpeg", quality },
  );
}
await browser.close();
