/** Arrows, ticks, crosses, dots and stars: drawn here, since they must fill small frames exactly. */
import { canvas, type Size, sides } from "./canvas.ts";
import { grey, orange, white } from "./colours.ts";

const stroke = (path: string, colour: string, width: number): string =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

const turns = { right: 0, down: 90, left: 180, up: 270 } as const;

/** An open arrow. */
export function chevron(to: keyof typeof turns, size: Size, colour: string, width = 1.6): string {
  const [across, along] = sides(size);
  const [w, h] = to === "left" || to === "right" ? [across, along] : [along, across];
  const edge = width / 2 + 0.2;
  const path = `M${edge - w / 2} ${edge - h / 2} ${w / 2 - edge} 0 ${edge - w / 2} ${h / 2 - edge}`;
  return canvas(
    size,
    `<g transform="translate(${across / 2} ${along / 2}) rotate(${turns[to]})">${stroke(path, colour, width)}</g>`,
  );
}

/** The arrow at the end of a row. */
export const forward = (colour = grey): string => chevron("right", [6.5, 11], colour, 1.4);

/** A full arrowhead: folded and unfolded filters. */
export function triangle(to: "up" | "down", size: Size, colour: string): string {
  const [w, h] = sides(size);
  const [base, tip] = to === "up" ? [h - 1, 1] : [1, h - 1];
  return canvas(
    size,
    `<path d="M1 ${base}H${w - 1}L${w / 2} ${tip}Z" fill="${colour}" stroke="${colour}" stroke-width="1.4" stroke-linejoin="round"/>`,
  );
}

/** The two arrowheads of a column that can be sorted. */
export const sorter = (up: string, down: string): string =>
  canvas(
    [8, 11],
    `<path d="M1 4H7L4 1Z" fill="${up}" stroke="${up}" stroke-width="1.2" stroke-linejoin="round"/>`,
    `<path d="M1 7H7L4 10Z" fill="${down}" stroke="${down}" stroke-width="1.2" stroke-linejoin="round"/>`,
  );

/** A close mark. */
export function cross(size: number, colour: string, width = 1.6): string {
  const from = size * 0.12 + width / 2;
  const to = size - from;
  return canvas(
    size,
    stroke(`M${from} ${from} ${to} ${to}M${to} ${from} ${from} ${to}`, colour, width),
  );
}

/** A check mark, as large as its canvas allows. */
export function tick(size: Size, colour: string, width = 2): string {
  const [w, h] = sides(size);
  const reach = Math.min(w - width, (h - width) / 0.68) / 2;
  const at = (x: number, y: number) => `${w / 2 + x * reach} ${h / 2 + y * reach * 0.68}`;
  return canvas(size, stroke(`M${at(-1, 0.05)}L${at(-0.25, 1)} ${at(1, -1)}`, colour, width));
}

/** A disc from which the tick is cut out, so that the app can tint it. */
export const tickedDisc = (size: number, colour: string): string =>
  canvas(
    size,
    `<svg viewBox="0 0 16 16">
      <mask id="cut"><path d="M0 0H16V16H0Z" fill="#fff"/>${stroke("M4.6 8.2 7.1 10.7 11.5 5.8", "#000", 1.6)}</mask>
      <circle cx="8" cy="8" r="8" fill="${colour}" mask="url(#cut)"/>
    </svg>`,
  );

export const ring = (size: number, colour: string, inside = "none", width = 1.4): string =>
  canvas(
    size,
    `<circle cx="${size / 2}" cy="${size / 2}" r="${(size - width) / 2}" fill="${inside}" stroke="${colour}" stroke-width="${width}"/>`,
  );

export const dot = (size: number, colour: string): string => ring(size, colour, colour, 0);

/** A star of a rating. Of a half one, `rest` colours the right side. */
export const star = (colour: string, rest = colour, size = 24): string =>
  canvas(
    size,
    `<svg viewBox="0 0 24 24">
      <linearGradient id="half"><stop offset="0.5" stop-color="${colour}"/><stop offset="0.5" stop-color="${rest}"/></linearGradient>
      <path d="M12.00 3.30 14.88 8.74 20.94 9.80 16.66 14.21 17.53 20.30 12.00 17.60 6.47 20.30 7.34 14.21 3.06 9.80 9.12 8.74Z" fill="url(#half)" stroke="url(#half)" stroke-width="1.8" stroke-linejoin="round"/>
    </svg>`,
  );

/** A node of a folding tree: what it will do, paler with each level. */
export function node(sign: "open" | "close" | "none", level: 0 | 1 | 2 | 3): string {
  const colour = [orange, "#F7A93B", "#FBC478", "#FBD6A3"][level] ?? orange;
  const lines = { open: "M5 8H11", close: "M5 8H11M8 5V11", none: "" }[sign];
  return canvas(
    16,
    `<circle cx="8" cy="8" r="7" fill="${sign === "none" ? white : colour}" stroke="${colour}" stroke-width="1.4"/>`,
    sign === "none"
      ? `<circle cx="8" cy="8" r="2.6" fill="${colour}"/>`
      : stroke(lines, white, 1.6),
  );
}

/** Free strokes, on a canvas of their own size. */
export const strokes = (path: string, size: Size, colour: string, width = 1.6): string =>
  canvas(size, stroke(path, colour, width));

/** A box to tick; filled, it is ticked. */
export const box = (size: number, colour: string, inside?: string): string =>
  canvas(
    size,
    `<rect x="0.7" y="0.7" width="${size - 1.4}" height="${size - 1.4}" rx="${size * 0.2}" fill="${inside ?? "none"}" stroke="${colour}" stroke-width="1.4"/>`,
    inside
      ? `<svg viewBox="0 0 16 16">${stroke("M4.4 8.2 7 10.8 11.7 5.6", white, 1.7)}</svg>`
      : "",
  );

/** A large ring around a number. */
export const dial = (size: number, colour: string): string =>
  canvas(
    size,
    `<svg viewBox="0 0 200 200" fill="none" stroke="${colour}" stroke-linecap="round">
      <circle cx="100" cy="100" r="74" fill="${colour}" fill-opacity="0.05" stroke="none"/>
      <circle cx="100" cy="100" r="84" stroke-width="9" stroke-opacity="0.14"/>
      <path d="M100 16A84 84 0 1 1 27.3 142" stroke-width="9"/>
    </svg>`,
  );

/** The handle of a panel that can be drawn up and down. */
export const handle = (colour: string): string =>
  canvas(
    [59, 22],
    `<path d="M0 22C10 22 10 0.7 20 0.7H39C49 0.7 49 22 59 22Z" fill="#fff" stroke="#EDEDED"/>`,
    stroke("M22 9H37M22 14H37", colour, 1.8),
  );
