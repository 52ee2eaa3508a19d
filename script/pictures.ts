/**
 * Draws the app's pictures. To add one, give it a line in pictures/<feature>.ts and run `npm run pictures`;
 * it is then `module_<feature>_<name>` in the app.
 */
import { createHash } from "node:crypto";
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { basename, join } from "node:path";
import { Resvg } from "@resvg/resvg-js";
import sharp from "sharp";
import type { Picture } from "../pictures/family/canvas.ts";

const ROOT = join(import.meta.dirname, "..");
const PIXELS_PER_POINT = 3;
const FONT = join(ROOT, "node_modules/@embedpdf/fonts-sc/fonts/NotoSansHans-Bold.otf");

/** The web build serves this folder as it is, so that a page needs no list of its pictures. */
const FOLDER = join(ROOT, "public/pictures");

const files = new Map<string, Buffer>();
for (const list of readdirSync(join(ROOT, "pictures")).filter((name) => name.endsWith(".ts"))) {
  const { default: pictures }: { default: Record<string, Picture> } = await import(
    `../pictures/${list}`
  );
  const key = (name: string) => `module_${basename(list, ".ts")}_${name}`;
  await Promise.all(
    Object.entries(pictures).map(async ([name, picture]) => {
      if (typeof picture === "string") files.set(`${key(name)}.png`, await still(picture));
      else files.set(`${key(name)}.gif`, await moving(picture));
    }),
  );
}

const names = [...files.keys()].sort();
const version = createHash("sha256");
for (const name of names) version.update(name).update(files.get(name) ?? "");

mkdirSync(FOLDER, { recursive: true });
for (const name of readdirSync(FOLDER)) if (!files.has(name)) rmSync(join(FOLDER, name));
for (const [name, content] of files) write(join(FOLDER, name), content);
write(join(ROOT, "src/core/pictures/version.ts"), versionModule());
write(join(ROOT, "src/core/pictures/files.ts"), filesModule());

/** What a browser has to know of the pictures, which it asks for by name. */
function versionModule(): string {
  const moving = names
    .filter((name) => name.endsWith(".gif"))
    .map((name) => basename(name, ".gif"));
  return `// Written by \`npm run pictures\`.
export const version = "${version.digest("hex").slice(0, 8)}";

/** The pictures that move. */
export const moving: readonly string[] = ${JSON.stringify(moving, null, 2).replace(/"\n]/, '",\n]')};
`;
}

function write(path: string, content: Buffer | string): void {
  if (existsSync(path) && readFileSync(path).equals(Buffer.from(content))) return;
  writeFileSync(path, content);
  console.log(path.slice(ROOT.length + 1));
}

function render(svg: string): Buffer {
  return new Resvg(svg, {
    fitTo: { mode: "zoom", value: PIXELS_PER_POINT },
    font: { loadSystemFonts: false, fontFiles: svg.includes("<text") ? [FONT] : [] },
  })
    .render()
    .asPng();
}

function still(svg: string): Promise<Buffer> {
  return sharp(render(svg)).png({ palette: true, effort: 10, compressionLevel: 9 }).toBuffer();
}

function moving({ frames, delay }: Exclude<Picture, string>): Promise<Buffer> {
  return sharp(frames.map(render), { join: { animated: true } })
    .gif({ delay: frames.map(() => delay), loop: 0, colours: 32, effort: 10 })
    .toBuffer();
}

/** Phones carry the pictures in their bundle; each is looked up when it is first drawn. */
function filesModule(): string {
  const lines = names.map(
    (name) =>
      `  ${name.slice(0, name.lastIndexOf("."))}: () => require("../../../public/pictures/${name}"),`,
  );
  return [
    "// Written by `npm run pictures`.",
    'import type { ImageSourcePropType } from "react-native";',
    "",
    "// biome-ignore format: one line for each picture",
    "export const files = {",
    ...lines,
    "} satisfies Record<string, () => ImageSourcePropType>;",
    "",
    "export type PictureKey = keyof typeof files;",
    "",
  ].join("\n");
}
