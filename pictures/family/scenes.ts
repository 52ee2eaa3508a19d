/** Illustrations. */
import { readFileSync } from "node:fs";
import { join } from "node:path";
import { canvas, type Size, sides } from "./canvas.ts";
import { fire, ink, orange, red, sun } from "./colours.ts";
import { glyph, type Icon, warm } from "./icons.ts";
import { word } from "./labels.ts";

/** A drawing of its own, from pictures/drawn. */
export const drawn = (name: string): string =>
  readFileSync(join(import.meta.dirname, `../drawn/${name}.svg`), "utf8");

/** What all illustrations stand on, in a box of 168 by 140. */
const ground = `
  <path d="M8 78c-7-30 14-64 46-68 16-2 26 6 42 3 24-5 52 8 62 34 9 24-4 50-26 61H28c-10-6-17-17-20-30Z" fill="#FFF5EA"/>
  <ellipse cx="84" cy="123" rx="72" ry="7" fill="#F8E6D2"/>
  <g fill="none" stroke="#F18D00" stroke-width="2" stroke-linecap="round"><path d="M30 29v8m-4-4h8"/><circle cx="136" cy="26" r="2.5"/></g>
  <circle cx="152" cy="70" r="3" fill="#FFC27D"/>`;

/** A large icon: empty lists and finished steps. */
export const scene = (size: Size, icon: Icon): string =>
  canvas(
    size,
    `<svg viewBox="0 0 168 140">${ground}${glyph(icon, [168, 154], 92, warm, 2.8)}</svg>`,
  );

/** The same for a step that has worked. */
export const success = (size: Size): string =>
  canvas(
    size,
    `<svg viewBox="0 0 168 140">${ground}
      <circle cx="84" cy="80" r="40" fill="${orange}"/>
      <path d="M66 81l13 13 24-26" fill="none" stroke="#fff" stroke-width="7" stroke-linecap="round" stroke-linejoin="round"/>
    </svg>`,
  );

/** A ground that runs from one colour to the other, with soft lights on it. */
export function backdrop(size: Size, from: string, to: string, ...shapes: string[]): string {
  const [w, h] = sides(size);
  const light = (x: number, y: number, radius: number, opacity: number) =>
    `<circle cx="${w * x}" cy="${h * y}" r="${w * radius}" fill="#fff" fill-opacity="${opacity}"/>`;
  return canvas(
    size,
    `<linearGradient id="sky" x2="0" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`,
    `<path d="M0 0H${w}V${h}H0Z" fill="url(#sky)"/>`,
    light(0.9, 0.08, 0.24, 0.14),
    light(1, 0.7, 0.15, 0.16),
    light(0.05, 0.96, 0.18, 0.14),
    ...shapes,
  );
}

/** Cut to a card with round corners. */
export const card = (picture: string, size: Size, radius = 12): string => {
  const [w, h] = sides(size);
  return canvas(
    size,
    `<clipPath id="card"><rect width="${w}" height="${h}" rx="${radius}"/></clipPath>`,
    `<g clip-path="url(#card)">${picture}</g>`,
  );
};

type Banner = [
  title: string,
  text: string,
  icon: Icon,
  size: readonly [number, number],
  from?: string,
  to?: string,
];

/** A picture button: a title and a line under it, with an icon at the right. */
export const banner = (...parts: Banner): string => card(squareBanner(...parts), parts[3], 10);

/** The same with square corners, for wide ones: the renderer can't cut them. */
export function squareBanner(...[title, text, icon, size, from = sun, to = fire]: Banner): string {
  const [w, h] = size;
  const line = (y: number, height: number, content: string, opacity: number) =>
    `<svg x="${h * 0.18}" y="${y}" width="${content.length * height}" height="${height}" opacity="${opacity}">${word(content, [content.length * height, height], height)}</svg>`;
  const side = h * 0.4;
  return backdrop(
    size,
    from,
    to,
    line(h * 0.24, Math.min(20, h * 0.22), title, 1),
    line(h * 0.56, Math.min(12, h * 0.14), text, 0.9),
    `<svg x="${w - side * 1.35}" y="${h * 0.5}" width="${side}" height="${side}">${glyph(icon, side, side, ["#fff", "none", "#fff", "none"])}</svg>`,
  );
}

/** A coupon: an upper part for the amount, and a strip that begins at `split` of the height. */
export function ticket(size: readonly [number, number], split: number, bright = true): string {
  const [w, h] = size;
  const [paper, light, from, to] = bright
    ? ["#FFF3E6", "#FFDDBB", "#FFB47E", "#FF7F24"]
    : ["#F3F3F3", "#E2E2E2", "#C9C9C9", "#B0B0B0"];
  const y = h * split;
  return canvas(
    size,
    `<mask id="ticket"><rect width="${w}" height="${h}" rx="8" fill="#fff"/><circle cy="${y}" r="6"/><circle cx="${w}" cy="${y}" r="6"/></mask>`,
    `<linearGradient id="strip"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`,
    `<g mask="url(#ticket)"><path d="M0 0H${w}V${h}H0Z" fill="${paper}"/><circle cx="${w * 0.94}" cy="${h * 0.08}" r="${h * 0.38}" fill="${light}" fill-opacity="0.4"/><path d="M0 ${y}H${w}V${h}H0Z" fill="url(#strip)"/></g>`,
  );
}

/** The medal of the first three ranks. */
export function medal(rank: 1 | 2 | 3, size: number): string {
  const [rim, face] = {
    1: ["#F0A020", "#FFD25E"],
    2: ["#9AA7B8", "#D5DDE6"],
    3: ["#C47F4A", "#EDBB93"],
  }[rank];
  return canvas(
    size,
    `<svg viewBox="0 0 48 48">
      <path d="M13 3H23L28 20H19ZM35 3H25L20 20H29Z" fill="${red}"/><path d="M25 3H35L29 20H20Z" fill="#FF8A7F"/>
      <circle cx="24" cy="30" r="15" fill="${rim}"/><circle cx="24" cy="30" r="11.5" fill="${face}"/>
      ${word(String(rank), [48, 60], 16, rim)}
    </svg>`,
  );
}

/** The book of the app's mark, on a grid of 48. */
export const book = (pages: string, fold: string): string =>
  `<path d="M24 17.5C20.8 14.7 16.5 13.5 11.5 13.5A1.5 1.5 0 0 0 10 15v16.5A1.5 1.5 0 0 0 11.5 33C16.5 33 20.8 34 24 36.5 27.2 34 31.5 33 36.5 33A1.5 1.5 0 0 0 38 31.5V15A1.5 1.5 0 0 0 36.5 13.5C31.5 13.5 27.2 14.7 24 17.5Z" fill="${pages}"/><path d="M24 18v18" stroke="${fold}" stroke-width="2"/>`;

const markAt = (x: number, y: number, size: number): string =>
  `<svg x="${x}" y="${y}" width="${size}" height="${size}" viewBox="0 0 48 48">
    <linearGradient id="mark" x2="0" y2="1"><stop stop-color="#FFB45C"/><stop offset="1" stop-color="#FF7F24"/></linearGradient>
    <rect width="48" height="48" rx="11" fill="url(#mark)"/>
    ${book("#fff", "#FF9A3D")}
  </svg>`;

/** The app's own mark: an open book on an orange ground. */
export const mark = (size: number): string => canvas(size, markAt(0, 0, size));

/** The mark with a name after it. */
export const signature = (name: string, size: readonly [number, number]): string =>
  canvas(
    size,
    markAt(0, 0, size[1]),
    `<svg x="${size[1]}" width="${size[0] - size[1]}">${word(name, [size[0] - size[1], size[1]], size[1] * 0.6, ink)}</svg>`,
  );

/** The first screen that the app shows. */
export const splash = (size: readonly [number, number]): string =>
  canvas(
    size,
    `<path d="M0 0H${size[0]}V${size[1]}H0Z" fill="#fff"/>`,
    `<svg x="${size[0] / 2 - 126}" y="${size[1] * 0.24}" width="252" height="210" viewBox="0 0 168 140">${ground}</svg>`,
    markAt(size[0] / 2 - 48, size[1] * 0.24 + 82, 96),
  );
