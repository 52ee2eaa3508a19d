/** Pictures made of words: tags, ribbons, stamps and the sheets that stand for files. */
import { canvas, type Size, sides } from "./canvas.ts";
import { orange, red, white } from "./colours.ts";
import { glyph, type Icon } from "./icons.ts";

/** The family of the font that script/pictures.ts loads. */
const font = 'font-family="Noto Sans S Chinese" font-weight="700"';

/** Text in the middle of a canvas. */
export function word(text: string, size: Size, height: number, colour = white): string {
  const [w, h] = sides(size);
  return `<text x="${w / 2}" y="${h / 2 + height * 0.36}" ${font} font-size="${height}" text-anchor="middle" fill="${colour}">${text}</text>`;
}

/** A small label before a title. */
export function tag(text: string, size: Size, ground = red, colour = white): string {
  const [w, h] = sides(size);
  return canvas(
    size,
    `<rect width="${w}" height="${h}" rx="${h * 0.22}" fill="${ground}"/>`,
    word(text, size, Math.min(h * 0.66, (w - 4) / text.length), colour),
  );
}

/** A band across the upper corner of a cover. */
export function ribbon(text: string, size: Size, corner: "left" | "right", ground = red): string {
  const [w, h] = sides(size);
  const inner = 0.4;
  const [x, turn] = corner === "left" ? [(x: number) => x, -1] : [(x: number) => w - x, 1];
  const middle = (1 + inner) / 4;
  const height = Math.hypot(w, h) * 0.165;
  return canvas(
    size,
    `<path d="M${x(0)} ${h * inner}L${x(w * inner)} 0H${x(w)}L${x(0)} ${h}Z" fill="${ground}"/>`,
    `<g transform="translate(${x(w * middle)} ${h * middle}) rotate(${(turn * Math.atan(h / w) * 180) / Math.PI})">
      <text y="${height * 0.36}" ${font} font-size="${height}" text-anchor="middle" fill="${white}">${text}</text>
    </g>`,
  );
}

/** A round rubber stamp. */
export const stamp = (text: string, size: number, colour: string): string =>
  canvas(
    size,
    `<svg viewBox="0 0 96 96"><g transform="rotate(-18 48 48)" fill="none" stroke="${colour}" opacity="0.75">
      <circle cx="48" cy="48" r="44" stroke-width="3"/>
      <circle cx="48" cy="48" r="38" stroke-width="1.2"/>
      <path d="M30 28h36M30 68h36" stroke-width="2" stroke-dasharray="6 4"/>
      <g stroke="none">${word(text, 96, 66 / text.length, colour)}</g>
    </g></svg>`,
  );

/** The frame of a small verdict: right, wrong, awaiting review. */
export function verdict(text: string, size: Size, colour: string): string {
  const [w, h] = sides(size);
  return canvas(
    size,
    `<g transform="rotate(-8 ${w / 2} ${h / 2})">
      <rect x="${w * 0.06}" y="${h * 0.16}" width="${w * 0.88}" height="${h * 0.68}" rx="${h * 0.12}" fill="none" stroke="${colour}" stroke-width="1.5"/>
      ${word(text, size, Math.min(h * 0.46, (w * 0.76) / text.length), colour)}
    </g>`,
  );
}

/** A dashed box that asks for something. */
export function invite(text: string, size: Size): string {
  const [w, h] = sides(size);
  return canvas(
    size,
    `<rect x="0.5" y="0.5" width="${w - 1}" height="${h - 1}" rx="${h / 2 - 0.5}" fill="#FFF8F0" stroke="${orange}" stroke-dasharray="4 3"/>`,
    word(`+ ${text}`, size, h * 0.4, orange),
  );
}

/** A sheet of paper in the colour of its kind, with letters or an icon on it. */
export const sheet = (sign: Icon | { text: string }, colour: string, size = 32): string =>
  canvas(
    size,
    `<svg viewBox="0 0 32 32">
      <path d="M8 2h11.5L27 9.5V27a3 3 0 0 1-3 3H8a3 3 0 0 1-3-3V5a3 3 0 0 1 3-3Z" fill="${colour}"/>
      <path d="M19.5 2 27 9.5h-5a2.5 2.5 0 0 1-2.5-2.5Z" fill="#fff" fill-opacity="0.55"/>
      ${typeof sign === "string" ? glyph(sign, [32, 38], 14, [white, white, colour, colour]) : word(sign.text, [32, 38], sign.text.length > 1 ? 8.5 : 14)}
    </svg>`,
  );

export const files = {
  word: sheet({ text: "W" }, "#3E7BE8"),
  excel: sheet({ text: "X" }, "#33A867"),
  slides: sheet({ text: "P" }, "#F2793A"),
  pdf: sheet({ text: "PDF" }, "#E9524A"),
  text: sheet({ text: "TXT" }, "#7F8CA6"),
  zip: sheet({ text: "ZIP" }, "#D9A441"),
  sound: sheet("MusicOne", "#8A6BE0"),
  video: sheet("PlayOne", "#29A9C4"),
  picture: sheet("Pic", "#5BB974"),
  unknown: sheet({ text: "?" }, "#B4B8C2"),
};
