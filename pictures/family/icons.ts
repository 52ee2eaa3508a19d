/** Icons of the set, in the few manners that the app uses. */
import * as set from "@icon-park/svg";
import { canvas, type Size, sides } from "./canvas.ts";
import { bark, bronze, cream, gold, orange, peach, veil, white } from "./colours.ts";

export type Icon = Exclude<keyof typeof set, "setConfig" | "DEFAULT_ICON_CONFIGS">;
type Paint = readonly [line: string, fill: string, detail: string, detailFill: string];

/** Lines grow more slowly than pictures, so that small ones stay readable and large ones light. */
const lineWidth = (side: number): number => 1 + side / 32;

/** An icon in the middle of a canvas. */
export function glyph(
  name: Icon,
  size: Size,
  side: number,
  paint: Paint,
  weight = lineWidth(side),
): string {
  const [width, height] = sides(size);
  const margin = 2;
  const grid = 48 - 2 * margin;
  // biome-ignore lint/performance/noDynamicNamespaceImportAccess: none of this reaches the app
  const drawing = set[name]({
    theme: "multi-color",
    size: side,
    fill: [...paint],
    strokeWidth: (weight * grid) / side,
  });
  return drawing
    .replace(/<\?xml.*?\?>/, "")
    .replace("<svg ", `<svg x="${(width - side) / 2}" y="${(height - side) / 2}" `)
    .replace('viewBox="0 0 48 48"', `viewBox="${margin} ${margin} ${grid} ${grid}"`);
}

/** Lines of one colour. */
export const line = (name: Icon, size: Size, colour: string): string =>
  canvas(size, glyph(name, size, Math.min(...sides(size)), [colour, "none", colour, "none"]));

/** One flat colour, with the details in another. */
export const solid = (name: Icon, size: Size, colour: string, detail = white): string =>
  canvas(size, glyph(name, size, Math.min(...sides(size)), [colour, colour, detail, detail]));

export const warm: Paint = [bark, peach, orange, white];

/** Dark lines over soft orange: menus, entrances, headings. */
export const twoTone = (name: Icon, size: Size): string =>
  canvas(size, glyph(name, size, Math.min(...sides(size)), warm));

export const disc = (size: number, colour: string): string =>
  `<circle cx="${size / 2}" cy="${size / 2}" r="${size / 2}" fill="${colour}"/>`;

/** White on a coloured disc: share targets, ways to sign in or to pay. */
export const onDisc = (name: Icon, colour: string, size = 44): string =>
  canvas(size, disc(size, colour), glyph(name, size, size * 0.56, [white, white, colour, colour]));

/** Gold on a pale disc: what members get. */
export const golden = (name: Icon, size = 48): string =>
  canvas(size, disc(size, cream), glyph(name, size, size * 0.58, [bronze, "#FBF1DC", gold, white]));

/** White on a dark veil: buttons that float over photographs and videos. */
export const onVeil = (name: Icon, size: number, weight?: number): string =>
  canvas(
    size,
    disc(size, veil),
    glyph(name, size, size * 0.6, [white, white, white, white], weight),
  );
