import type { ViewNode } from "../native/tree.ts";

/** Breaks texts into lines without a phone's fonts: a Chinese glyph is as wide as its font size, others by rule. */

export interface Letters {
  fontSize: number;
  lineHeight?: number;
  color?: number;
  fontWeight?: string;
  letterSpacing?: number;
  textDecorationLine?: string;
}

const LETTERS = [
  "fontSize",
  "lineHeight",
  "color",
  "fontWeight",
  "letterSpacing",
  "textDecorationLine",
] as const satisfies (keyof Letters)[];

export type TextNode = Pick<ViewNode, "name" | "props" | "children">;

interface Glyph {
  sign: string;
  letters: Letters;
  /** A view that stands in the text. */
  view?: ViewNode;
}

interface Sized extends Glyph {
  width: number;
  ascent: number;
  descent: number;
}

export interface Line {
  glyphs: Sized[];
  width: number;
  height: number;
  /** From the line's top. */
  baseline: number;
  /** How far the letters reach from there, up and down. */
  ascent: number;
  descent: number;
}

export interface Paragraph {
  lines: Line[];
  width: number;
  height: number;
  /** Whether `numberOfLines` has left something out. */
  isCut: boolean;
}

const FULL = /[\u2e80-\uffff，。、“”‘’—…★☆●■▲▼◆\u{10000}-\u{10ffff}]/u;
const NARROW = /[iljI.,:;'!|()[\]{}\s·]/;
const WIDE = /[A-Z%@&mw+<>=~]/;
const UNSEEN = /\p{Cf}|\p{Mn}/u;
const CLOSING = /[，。、；：？！）】》」』”’%.,:;?!)\]}>…]/;
const SPACE = /\s/;

const shares = new Map<string, number>();
/** A glyph's width as a share of its font size. */
function shareOf(sign: string): number {
  let share = shares.get(sign);
  if (share === undefined) {
    if (UNSEEN.test(sign)) share = 0;
    else if (FULL.test(sign)) share = 1;
    else share = NARROW.test(sign) ? 0.29 : WIDE.test(sign) ? 0.66 : 0.55;
    shares.set(sign, share);
  }
  return share;
}
const isFull = (sign: string) => shareOf(sign) === 1;

function glyphsOf({ name, props, children }: TextNode, inherited: Letters): Glyph[] {
  if (name === "RCTRawText")
    return [...String(props.text ?? "")].map((sign) => ({ sign, letters: inherited }));
  const letters = { ...inherited };
  for (const key of LETTERS) if (props[key] ?? false) Object.assign(letters, { [key]: props[key] });
  return children.flatMap((child) =>
    /Text$/.test(child.name)
      ? glyphsOf(child, letters)
      : [{ sign: "\ufffc", letters, view: child }],
  );
}

function sizeOf(glyph: Glyph, sizeOfView: SizeOfView): Sized {
  const { sign, letters, view } = glyph;
  if (view) {
    // It stands on the line that the letters stand on.
    const { width, height } = sizeOfView(view);
    return { ...glyph, width, ascent: height, descent: 0 };
  }
  const { fontSize, letterSpacing = 0 } = letters;
  const share = shareOf(sign);
  const [ascent, descent] = share === 1 ? [1.08, 0.32] : [0.95, 0.25];
  return {
    ...glyph,
    width: share && share * fontSize + letterSpacing,
    ascent: ascent * fontSize,
    descent: descent * fontSize,
  };
}

type SizeOfView = (view: ViewNode) => { width: number; height: number };

/** A text that can be asked again and again how it stands in some width. */
export class Text {
  private readonly glyphs: Sized[];
  private readonly most: number;
  private readonly paragraphs = new Map<number, Paragraph>();

  constructor(view: TextNode, sizeOfView: SizeOfView) {
    this.glyphs = glyphsOf(view, { fontSize: 14 }).map((glyph) => sizeOf(glyph, sizeOfView));
    this.most = Number(view.props.numberOfLines) || Number.POSITIVE_INFINITY;
  }

  within(room: number): Paragraph {
    let paragraph = this.paragraphs.get(room);
    if (!paragraph) {
      const lines = breakLines(this.glyphs, room + 0.01);
      const isCut = lines.length > this.most;
      if (isCut) shorten(lines, this.most, room);
      paragraph = {
        lines,
        width: Math.max(...lines.map(({ width }) => width)),
        height: lines.reduce((sum, { height }) => sum + height, 0),
        isCut,
      };
      this.paragraphs.set(room, paragraph);
    }
    return paragraph;
  }
}

function breakLines(glyphs: Sized[], room: number): Line[] {
  const lines: Line[] = [];
  let line: Sized[] = [];
  let width = 0;
  const end = () => {
    lines.push(lineOf(line));
    line = [];
    width = 0;
  };
  const add = (glyph: Sized) => {
    line.push(glyph);
    width += glyph.width;
  };
  for (let at = 0; at < glyphs.length; ) {
    const word = wordAt(glyphs, at);
    at += word.length;
    const [first] = word as [Sized];
    if (first.sign === "\n") {
      add({ ...first, width: 0 });
      end();
      continue;
    }
    const size = widthOf(word);
    if (line.length && width + size > room) {
      end();
      // A line doesn't begin with the blank that it was broken at.
      if (SPACE.test(first.sign)) continue;
    }
    for (const glyph of word) {
      // A word that is longer than a line is broken.
      if (line.length && width + glyph.width > room && size > room) end();
      add(glyph);
    }
  }
  if (line.length || !lines.length) end();
  return lines;
}

/** What stays in one line: a Latin word, and the marks that close it. */
function wordAt(glyphs: Sized[], from: number): Sized[] {
  const sign = (at: number) => glyphs[at]?.sign ?? "\n";
  const isLatin = (at: number) => !SPACE.test(sign(at)) && !isFull(sign(at));
  let to = from + 1;
  if (isLatin(from)) while (isLatin(to)) to++;
  if (!SPACE.test(sign(from))) while (CLOSING.test(sign(to))) to++;
  return glyphs.slice(from, to);
}

const widthOf = (glyphs: Sized[]) => glyphs.reduce((sum, { width }) => sum + width, 0);

function lineOf(glyphs: Sized[]): Line {
  const most = (size: (glyph: Sized) => number) => Math.max(0, ...glyphs.map(size));
  const descent = most((glyph) => glyph.descent);
  const highest = most((glyph) => glyph.ascent);
  const natural = highest + descent;
  // A line height is kept whatever stands in the line, and what's missing or left over is shared by both its sides.
  const height = most(({ letters }) => letters.lineHeight ?? 0) || natural;
  const baseline = highest + (height - natural) / 2;
  const ascent = most(({ view, ascent }) => (view ? 0 : ascent));
  return { glyphs, width: widthOf(glyphs), height, baseline, ascent, descent };
}

function shorten(lines: Line[], most: number, room: number): void {
  lines.length = most;
  const { glyphs } = lines[most - 1] as Line;
  const [first] = glyphs as [Sized];
  if (glyphs.at(-1)?.sign === "\n") glyphs.pop();
  const dots = { ...first, sign: "…", width: first.letters.fontSize, view: undefined };
  while (glyphs.length && widthOf(glyphs) + dots.width > room) glyphs.pop();
  lines[most - 1] = lineOf([...glyphs, dots]);
}
