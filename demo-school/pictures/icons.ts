/** Glyphs on a field of 48 × 48 points; `c` is the colour, `s` the colour of what is cut out of it. */
type Glyph = (c: string, s: string) => string;

/**
 * Without fill="none" SVG would fill the path in black. The default width suits the thick strokes;
 * details inside a shape pass a thinner one.
 */
const stroke = (d: string, c: string, width = 4) =>
  `<path d="${d}" fill="none" stroke="${c}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

/**
 * These are bare fragments: the caller wraps them in an svg with the viewBox 0 0 48 48. Later
 * shapes lie over earlier ones, and what looks cut out is really painted in `s`, so that colour
 * should match the background. satisfies checks every entry and still keeps the exact names for
 * GlyphName.
 */
export const glyphs = {
  // Tiles on one diagonal are full, those on the other at .6. The tick comes last, to lie on the
  // lower right tile.
  course: (c, s) =>
    `<rect x="7" y="8" width="15" height="15" rx="4" fill="${c}"/><rect x="26" y="8" width="15" height="15" rx="4" fill="${c}" opacity=".6"/>
     <rect x="7" y="27" width="15" height="14" rx="4" fill="${c}" opacity=".6"/><rect x="26" y="27" width="15" height="14" rx="4" fill="${c}"/>
     ${stroke("M30 34l3 3 5-6", s, 2.6)}`,
  // A single jigsaw piece. The sweep flag of each arc decides its direction: 1 makes the knobs at
  // the top and the right bulge outwards, 0 makes the one on the left bite inwards.
  group: (c) =>
    `<path d="M6 16a3 3 0 0 1 3-3h7a6 6 0 1 1 11 0h7a3 3 0 0 1 3 3v6a6 6 0 1 1 0 11v6a3 3 0 0 1-3 3H9a3 3 0 0 1-3-3v-6a6 6 0 1 0 0-11z" fill="${c}"/>`,
  // One full figure between two paler ones. Nothing is cut out, so `s` is not taken.
  class: (c) =>
    `<circle cx="24" cy="15" r="7" fill="${c}"/><path d="M11 39q0-14 13-14t13 14z" fill="${c}"/>
     <circle cx="9" cy="20" r="4.5" fill="${c}" opacity=".6"/><circle cx="39" cy="20" r="4.5" fill="${c}" opacity=".6"/>
     <path d="M2 36q0-9 8-9l2 0q-4 5-4 9zM46 36q0-9-8-9l-2 0q4 5 4 9z" fill="${c}" opacity=".6"/>`,
  teacher: (c, s) =>
    `<path d="M24 7L3 16l21 9 21-9z" fill="${c}"/><path d="M12 23v9q12 9 24 0v-9l-12 5z" fill="${c}" opacity=".65"/>
     ${stroke("M41 18v13", c, 3)}<circle cx="41" cy="33" r="3" fill="${c}"/><circle cx="24" cy="16" r="2.4" fill="${s}"/>`,
  // The paler bubble is drawn first, so that the front one covers its corner; the three dots sit
  // on the front one at even steps of 7.
  circle: (c, s) =>
    `<path d="M28 18h10a6 6 0 0 1 6 6v8a6 6 0 0 1-5 6v5l-6-5h-5a6 6 0 0 1-6-6v-8a6 6 0 0 1 6-6z" fill="${c}" opacity=".6"/>
     <path d="M10 6h18a6 6 0 0 1 6 6v9a6 6 0 0 1-6 6H17l-8 7v-7a6 6 0 0 1-5-6v-9a6 6 0 0 1 6-6z" fill="${c}"/>
     ${[12, 19, 26].map((x) => `<circle cx="${x}" cy="17" r="2" fill="${s}"/>`).join("")}`,
  micro: (c, s) =>
    `<rect x="12" y="5" width="24" height="38" rx="6" fill="${c}"/><path d="M20 17v14l11-7z" fill="${s}"/>`,
  // Sheet and clock share a colour, so a disc of radius 10 in `s` lies beneath the clock of radius
  // 8 and leaves a rim of 2 points between them.
  exam: (c, s) =>
    `<rect x="9" y="6" width="26" height="36" rx="5" fill="${c}"/>${stroke("M15 15h14M15 22h9", s, 3)}
     <circle cx="33" cy="34" r="10" fill="${s}"/><circle cx="33" cy="34" r="8" fill="${c}"/>${stroke("M33 30v4l3 2", s, 2.4)}`,
  ebook: (c, s) =>
    `<path d="M24 13q-9-6-19-4v27q10-2 19 4 9-6 19-4V9q-10-2-19 4z" fill="${c}"/>${stroke("M24 14v25", s, 2.6)}
     ${stroke("M11 17q4 0 8 2M11 24q4 0 8 2M37 17q-4 0-8 2", s, 2.4)}`,
  library: (c, s) =>
    `<path d="M5 12a4 4 0 0 1 4-4h10l5 5h15a4 4 0 0 1 4 4v20a4 4 0 0 1-4 4H9a4 4 0 0 1-4-4z" fill="${c}"/>${stroke("M14 23h20M14 31h12", s, 3)}`,
  goods: (c, s) =>
    `<path d="M8 17h32l-3 23a3 3 0 0 1-3 3H14a3 3 0 0 1-3-3z" fill="${c}"/>${stroke("M17 21v-6a7 7 0 0 1 14 0v6", c, 3.6)}
     ${stroke("M18 29q6 6 12 0", s, 3)}`,
  // The band under the rings lets a little of the sheet through at .8, while the tick is solid.
  sign: (c, s) =>
    `<rect x="6" y="10" width="36" height="32" rx="6" fill="${c}"/>${stroke("M15 5v9M33 5v9", c)}
     <rect x="6" y="17" width="36" height="3" fill="${s}" opacity=".8"/>${stroke("M16 30l6 6 11-11", s, 3.6)}`,
  vip: (c, s) =>
    `<path d="M5 15l10 8 9-14 9 14 10-8-4 24H9z" fill="${c}"/>${stroke("M18 28l6 6 6-6", s, 3.4)}`,
  // The door reaches down to y 43, the same as the walls, so no strip of colour is left beneath
  // it.
  home: (c, s) =>
    `<path d="M6 22L24 7l18 15v17a4 4 0 0 1-4 4H10a4 4 0 0 1-4-4z" fill="${c}"/><path d="M19 43V31a5 5 0 0 1 10 0v12z" fill="${s}"/>`,
  study: (c, s) =>
    `<rect x="8" y="6" width="32" height="37" rx="6" fill="${c}"/><path d="M26 6h8v15l-4-4-4 4z" fill="${s}"/>${stroke("M15 28h18M15 35h11", s, 3)}`,
  // The sheet's lower right corner is cut off slantwise to leave room for the pencil, which is a
  // path of its own.
  practice: (c, s) =>
    `<path d="M10 6h20a5 5 0 0 1 5 5v8L20 34l-3 9H10a5 5 0 0 1-5-5V11a5 5 0 0 1 5-5z" fill="${c}"/>
     <path d="M38 20l6 6-15 15-8 2 2-8z" fill="${c}"/>${stroke("M12 16h14M12 24h8", s, 3)}`,
  me: (c, s) =>
    `<circle cx="24" cy="24" r="19" fill="${c}"/><circle cx="18" cy="21" r="2.4" fill="${s}"/><circle cx="30" cy="21" r="2.4" fill="${s}"/>
     ${stroke("M16 29q8 8 16 0", s, 3.2)}`,
} satisfies Record<string, Glyph>;

/**
 * Follows the keys above, so a new glyph is accepted by name without a change here.
 */
export type GlyphName = keyof typeof glyphs;

/** An ear of rice on an island: the school's mark. */
export const mark = (ground: string, grain: string, sea: string) => `
  <svg viewBox="0 0 96 96" width="100%" height="100%">
    <rect width="96" height="96" rx="22" fill="${ground}"/>
    <path d="M14 70q34-26 68 0z" fill="${grain}"/>
    <path d="M10 74q10-7 19 0t19 0 19 0 19 0" fill="none" stroke="${sea}" stroke-width="5" stroke-linecap="round"/>
    <path d="M48 60V20" stroke="${grain}" stroke-width="4.5" stroke-linecap="round"/>
    ${[
      [48, 18, 0],
      [39, 27, -32],
      [57, 27, 32],
      [38, 39, -32],
      [58, 39, 32],
      [39, 51, -32],
      [57, 51, 32],
    ]
      .map(
        ([x, y, turn]) =>
          `<ellipse cx="${x}" cy="${y}" rx="5" ry="8.4" fill="${grain}" transform="rotate(${turn} ${x} ${y})"/>`,
      )
      .join("")}
  </svg>`;
