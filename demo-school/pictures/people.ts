/** A friendly flat portrait on a field of 300 × 446 points, head and shoulders. */
export interface Person {
  ground: string;
  /**
   * Left out, portrait uses "#f8cfa9" for face, ears and neck.
   */
  skin?: string;
  hair: string;
  /**
   * Picks a pair of shapes from HAIR, one drawn behind the head and one over the forehead.
   */
  style: keyof typeof HAIR;
  clothes: string;
  collar: keyof typeof COLLARS;
  /**
   * Colours the collar only, and is white when left out.
   */
  trim?: string;
  glasses?: boolean;
  /**
   * Drawn in the hair colour, over the face but under the mouth, so the smile stays visible.
   */
  beard?: boolean;
  /** Older faces get lines beside the mouth. */
  older?: boolean;
}

/**
 * The last argument is put into the tag as it stands, so it must be complete attributes, such as
 * the mouth's stroke settings.
 */
const path = (d: string, fill: string, more = "") => `<path d="${d}" fill="${fill}" ${more}/>`;
/**
 * Without fill "none", SVG would fill the area under an open curve with black.
 */
const line = (d: string, stroke: string, width: number) =>
  `<path d="${d}" fill="none" stroke="${stroke}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

/** What lies behind the head, and what falls over the forehead. */
const HAIR = {
  bob: {
    back: "M76 176c-12-80 22-118 74-118s86 38 74 118c-2 26 2 40-8 56-14 14-36 12-46 4h-40c-10 8-32 10-46-4-10-16-6-30-8-56z",
    front:
      "M92 150c-6-58 18-86 58-86s66 30 58 88c-8-24-20-38-36-48-22 24-52 34-74 32-4 4-5 8-6 14z",
  },
  long: {
    back: "M74 170c-8-78 26-112 76-112s84 34 76 112c4 60 14 96 22 136-30 16-60 8-70-10h-56c-10 18-40 26-70 10 8-40 18-76 22-136z",
    front:
      "M92 156c-8-62 18-92 58-92s66 30 58 92c-6-34-22-54-52-66-12 30-38 44-58 48-4 6-5 10-6 18z",
  },
  bun: {
    back: "M150 26a30 30 0 1 1 0 60 30 30 0 0 1 0-60zM86 160c-6-66 20-96 64-96s70 30 64 96z",
    front:
      "M91 156c-8-62 20-92 59-92s67 30 59 92c-6-30-16-48-38-58-20 6-52 8-70 30-6 8-8 16-10 28z",
  },
  ponytail: {
    back: "M198 96c50 0 56 50 46 92-4 24 2 40 10 54-30 8-52-12-52-46 0-30-2-56-4-100zM86 160c-6-66 20-98 64-98s70 32 64 98z",
    front:
      "M91 150c-7-58 20-86 59-86s66 28 59 86c-8-20-18-30-30-36-30 8-58 2-74-8-8 12-12 26-14 44z",
  },
  short: {
    back: "M88 150c-8-60 18-92 62-92s70 32 62 92z",
    front:
      "M88 154c-12-60 20-98 64-98 42 0 72 34 62 98-4-18-8-30-16-40-30 6-64-2-82-16-10 12-20 30-28 56z",
  },
  parted: {
    back: "M86 150c-8-62 20-94 64-94s72 32 64 94z",
    front:
      "M87 152c-14-66 24-100 74-96 40 2 62 40 52 96-4-22-10-36-24-46-30-4-58-8-70-18-12 18-26 34-32 64z",
  },
  crop: {
    back: "M90 140c-6-52 18-80 60-80s66 28 60 80z",
    front:
      "M90 142c-8-54 20-82 60-82s68 28 60 82c-4-16-8-24-14-32-30-10-62-10-92 0-6 8-10 16-14 32z",
  },
  curly: {
    back: "M80 176c-18-10-20-34-6-46-8-24 8-44 26-46 10-24 38-30 52-20 20-10 44 0 50 20 20 4 32 26 24 46 14 14 10 36-6 46-6 12-20 16-30 10H110c-10 6-24 2-30-10z",
    front:
      "M90 144c-6-24 0-48 16-58 8-18 28-24 44-16 16-8 38-2 46 16 14 12 20 36 14 58-8-12-14-18-26-20-14 8-28 6-34-2-10 8-24 8-32 2-12 2-18 8-24 20z",
  },
  quiff: {
    back: "M88 146c-6-58 18-88 62-88s68 30 62 88z",
    front:
      "M89 148c-10-44 0-74 20-86 30-24 82-20 98 10 10 18 8 46 3 76-4-18-8-28-16-36-40 6-72-4-86-6-8 10-14 22-19 42z",
  },
};

/**
 * Left open at the bottom right, at 282 446, so that portrait can append its own ending. The curve
 * mirrors around x = 150, the middle of the field.
 */
const SHOULDERS = "M18 446c0-98 26-132 82-146l50-10 50 10c56 14 82 48 82 146";

/** Drawn over the shoulders, below the chin. */
const COLLARS = {
  // A crescent around the neck: the upper curve runs from x = 112 to 188 and the lower one from
  // 198 back to 102. Like every collar, it is drawn inside the group that portrait moves up by 34,
  // so y = 292 shows at 258.
  round: (trim: string) => path("M112 292q38 34 76 0l10 4q-48 50-96 0z", trim),
  // Two mirrored flaps, then a line down the front from 326 to 446. Its colour ends in the opacity
  // 22, about 13 percent black, so it darkens any clothes colour.
  shirt: (trim: string) =>
    path("M116 286l34 38-32 30-20-58zM184 286l-34 38 32 30 20-58z", trim) +
    line("M150 326v120", "#00000022", 4),
  // The trim fills the V at the neck, and the second path lays lapels over it in about 12 percent
  // black. They appear as a darker tone of the clothes, so no further colour is needed.
  blazer: (trim: string) =>
    path("M114 288l36 60 36-60 8 4-44 112-44-112z", trim) +
    path(
      "M100 298l44 110-18 38H96l14-52-26-18zM200 298l-44 110 18 38h30l-14-52 26-18z",
      "#0000001f",
    ),
  // Starts at 262, higher than the other collars, to cover the lower part of the neck, which ends
  // at 274.
  turtle: (trim: string) => path("M118 262q32 14 64 0l12 40q-44 36-88 0z", trim),
  // The cords start at 356, on the lower part of the hood, and hang to 396 over the clothes. They
  // are translucent white so that both show through.
  hoodie: (trim: string) =>
    path("M98 300q52 56 104 0l12 6q-20 62-64 62t-64-62z", trim) +
    line("M132 356v40M168 356v40", "#ffffffaa", 5),
};

/**
 * Returns the SVG as a string, painted from back to front: ground, halo, back hair, body, ears,
 * face, front hair and glasses. The viewBox chooses the crop, and "0 0 300 446" shows the whole
 * field. Pass false for halo to leave out the pale disc behind the head.
 */
export function portrait(person: Person, viewBox: string, halo = true): string {
  // The defaults apply only to fields that are undefined; the optional features are read from
  // person further down and draw nothing when absent.
  const { ground, skin = "#f8cfa9", hair, style, clothes, collar, trim = "#ffffff" } = person;
  // Black at about 8 percent, so the shadow under the chin suits any skin colour.
  const shade = "#00000014";
  // "slice" fills the frame and cuts off what sticks out. The ground reaches from -100 to 400
  // across and from -100 to 600 down, so a viewBox may go past the field without bare edges. The
  // body moves up by 34, which would lift its lower edge from 446 to 412; the added "v40" brings
  // it to 452, just below the field. Ears sit on the face's edges at 91 and 209 and come before
  // it, so their inner halves are hidden.
  return `<svg viewBox="${viewBox}" preserveAspectRatio="xMidYMid slice" width="100%" height="100%">
    <rect x="-100" y="-100" width="500" height="700" fill="${ground}"/>
    ${halo ? `<circle cx="150" cy="170" r="138" fill="#ffffff" opacity=".28"/>` : ""}
    ${path(HAIR[style].back, hair)}
    <g transform="translate(0 -34)">
      ${path(`${SHOULDERS}v40H18z`, clothes)}
      ${path("M124 200h52v74q4 18 14 22-40 34-80 0 10-4 14-22z", skin)}
      ${path("M124 256q26 22 52 0v18q-26 20-52 0z", shade)}
      ${COLLARS[collar](trim)}
    </g>
    <circle cx="91" cy="160" r="13" fill="${skin}"/><circle cx="209" cy="160" r="13" fill="${skin}"/>
    ${path("M91 142c0-50 24-70 59-70s59 20 59 70c0 58-24 94-59 94s-59-36-59-94z", skin)}
    <ellipse cx="112" cy="184" rx="13" ry="8" fill="#f0826a" opacity=".28"/>
    <ellipse cx="188" cy="184" rx="13" ry="8" fill="#f0826a" opacity=".28"/>
    ${person.beard ? path("M92 168c4 50 28 72 58 72s54-22 58-72c-8 22-20 28-34 26-12-8-36-8-48 0-14 2-26-4-34-26z", hair) : ""}
    ${line("M116 140q10-7 22-2M162 138q12-5 22 2", hair, 5)}
    <ellipse cx="128" cy="158" rx="5.5" ry="7" fill="#33231d"/><ellipse cx="172" cy="158" rx="5.5" ry="7" fill="#33231d"/>
    <circle cx="130" cy="155" r="2" fill="#fff"/><circle cx="174" cy="155" r="2" fill="#fff"/>
    ${line("M150 166q-5 12 3 14", "#d99a72", 4)}
    ${path("M132 198q18 8 36 0-4 18-18 18t-18-18z", "#ffffff", 'stroke="#b3523f" stroke-width="4" stroke-linejoin="round"')}
    ${person.older ? line("M120 192q-6 8-2 18M180 192q6 8 2 18", "#d99a72", 3) : ""}
    ${path(HAIR[style].front, hair)}
    ${
      person.glasses
        ? `<g fill="#ffffff22" stroke="#3b2f2a" stroke-width="5"><circle cx="127" cy="160" r="20"/><circle cx="173" cy="160" r="20"/></g>
           ${line("M147 158q3-3 6 0M107 156l-14-4M193 156l14-4", "#3b2f2a", 5)}`
        : ""
    }
  </svg>`;
}

/**
 * The type makes the compiler check each style and collar against the keys of HAIR and COLLARS, so
 * a misspelt name fails there and not inside portrait. No two entries share a hair style, which
 * keeps the faces distinct even where skin is left to the default.
 */
export const teachers: Person[] = [
  { ground: "#f8c766", hair: "#3a2418", style: "bob", clothes: "#7a3b2e", collar: "blazer" },
  {
    ground: "#8fa8ea",
    hair: "#22212b",
    style: "parted",
    clothes: "#2c3f7d",
    collar: "shirt",
    glasses: true,
  },
  {
    ground: "#8ecbb3",
    hair: "#4d2f1e",
    style: "long",
    clothes: "#f5e6cf",
    collar: "round",
    trim: "#e9a27c",
  },
  {
    ground: "#86bfd2",
    hair: "#2b2523",
    style: "quiff",
    clothes: "#1f6479",
    collar: "hoodie",
    trim: "#2d7f98",
  },
  {
    ground: "#c5a6e6",
    hair: "#2a1b20",
    style: "bun",
    clothes: "#5f3b8a",
    collar: "turtle",
    trim: "#7a52aa",
    glasses: true,
  },
  {
    ground: "#f2ab84",
    skin: "#eab98d",
    hair: "#4a4543",
    style: "crop",
    clothes: "#3d5a66",
    collar: "shirt",
    older: true,
  },
  {
    ground: "#a3d19f",
    hair: "#5a3522",
    style: "curly",
    clothes: "#ffffff",
    collar: "blazer",
    trim: "#7fb98a",
  },
  {
    ground: "#f5a3b2",
    hair: "#1f1c22",
    style: "short",
    clothes: "#2b2a33",
    collar: "turtle",
    trim: "#3b3a46",
    beard: false,
  },
];

/**
 * Skin and trim are left out, so the face takes the default tone and the shirt collar is white.
 */
export const headTeacher: Person = {
  ground: "#f3cdb4",
  hair: "#33211b",
  style: "bob",
  clothes: "#4f7f8a",
  collar: "shirt",
  glasses: true,
};

/**
 * Each hair style in HAIR appears at least once, with the ponytail at both ends of the list. The
 * entries with a shirt collar give no trim, so those collars come out white.
 */
export const learners: Person[] = [
  {
    ground: "#ffd9a0",
    hair: "#3b2419",
    style: "ponytail",
    clothes: "#f18d00",
    collar: "round",
    trim: "#ffe3ba",
  },
  {
    ground: "#b7d3e8",
    hair: "#2a2a30",
    style: "crop",
    clothes: "#456b8c",
    collar: "hoodie",
    trim: "#5a84a8",
  },
  { ground: "#d9c7ee", hair: "#5b3a29", style: "long", clothes: "#8c6bb1", collar: "round" },
  {
    ground: "#bfe0cf",
    hair: "#201d1f",
    style: "parted",
    clothes: "#3d8c72",
    collar: "shirt",
    glasses: true,
  },
  {
    ground: "#ffd0c7",
    hair: "#2e1d18",
    style: "bun",
    clothes: "#e0705c",
    collar: "round",
    trim: "#ffe0d8",
  },
  {
    ground: "#f7e0a3",
    hair: "#4a2f20",
    style: "bob",
    clothes: "#b5842a",
    collar: "turtle",
    trim: "#c99a3c",
    glasses: true,
  },
  {
    ground: "#c4d0d6",
    skin: "#edbd92",
    hair: "#37322f",
    style: "short",
    clothes: "#546a75",
    collar: "shirt",
    older: true,
  },
  {
    ground: "#f9c6d6",
    hair: "#3a2320",
    style: "curly",
    clothes: "#d66a8c",
    collar: "hoodie",
    trim: "#e58aa6",
  },
  { ground: "#c9dcb1", hair: "#26211d", style: "quiff", clothes: "#6c8b3f", collar: "round" },
  {
    ground: "#bfe3ea",
    hair: "#241a1c",
    style: "ponytail",
    clothes: "#2f8fa3",
    collar: "turtle",
    trim: "#48a9bd",
  },
];
