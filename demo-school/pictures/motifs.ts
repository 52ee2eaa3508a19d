/*
 * Builds flat SVG drawings as strings, coloured by a palette. Small helpers each return the markup
 * of one shape or a group, and a motif joins their results with +, so the order of the sum is the
 * order of painting: what comes later covers what came before. The fragments have no svg element
 * around them; the caller supplies one with a viewBox of 320 by 320, as filmOf does. Nothing is
 * shared or kept between calls, so the same palette gives the same drawing.
 */
import type { Palette } from "./palettes.ts";

/** A flat drawing on a field of 320 × 320 points. */
export type Motif = (p: Palette) => string;

/**
 * White and cream are fixed while ink, accent and light come from the palette, so paper looks the
 * same in all subjects.
 */
const W = "#ffffff";
const CREAM = "#fff6e6";

/**
 * `more` is pasted into the tag as it stands, here and in the helpers below, so it has to be
 * complete attributes with their quotes. Only rx is given; SVG uses it for ry too.
 */
const rect = (x: number, y: number, w: number, h: number, r: number, fill: string, more = "") =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${r}" fill="${fill}" ${more}/>`;
/**
 * With "none" as the fill and a stroke in `more` this draws a ring, as in the coin.
 */
const circle = (x: number, y: number, r: number, fill: string, more = "") =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}" ${more}/>`;
const path = (d: string, fill: string, more = "") => `<path d="${d}" fill="${fill}" ${more}/>`;
/**
 * The round caps matter for dashes: a dash of 1 or 2 points turns into a dot as wide as the line,
 * which is how the dotted rows are made.
 */
const line = (d: string, stroke: string, width: number, more = "") =>
  `<path d="${d}" fill="none" stroke="${stroke}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;
/**
 * `x` is the middle of the text but `y` its baseline, so a label centred in a circle has to go
 * down by about a third of its size, as with 11 points for size 30 in the timeline.
 */
const text = (x: number, y: number, size: number, fill: string, content: string, more = "") =>
  `<text x="${x}" y="${y}" font-size="${size}" font-weight="900" fill="${fill}" text-anchor="middle" ${more}>${content}</text>`;
/**
 * Turns clockwise for positive angles, about the point given. Things are drawn upright inside it,
 * which keeps their parts aligned and the numbers simple; the coordinates are those before the
 * turn.
 */
const turned = (angle: number, x: number, y: number, content: string) =>
  `<g transform="rotate(${angle} ${x} ${y})">${content}</g>`;
/** Lines of writing, as on a page seen from afar. */
const writing = (x: number, y: number, widths: number[], gap: number, fill: string, height = 8) =>
  widths.map((width, index) => rect(x, y + index * gap, width, height, height / 2, fill)).join("");
/**
 * Everything scales with the radius: for 25 the inner ring lies at 18.5 and the sign, 25 high, has
 * its baseline 9 below the centre. The ring's stroke alone stays at 4 points.
 */
const coin = (x: number, y: number, r: number, p: Palette) =>
  circle(x, y, r, p.accent) +
  circle(x, y, r * 0.74, "none", `stroke="${CREAM}" stroke-width="4"`) +
  text(x, y + r * 0.36, r, CREAM, "¥");

/** Two eyes and a smile. */
const face = (x: number, y: number, size: number) =>
  circle(x - size, y, size * 0.24, "#33231d") +
  circle(x + size, y, size * 0.24, "#33231d") +
  line(
    `M${x - size * 0.6} ${y + size}q${size * 0.6} ${size * 0.7} ${size * 1.2} 0`,
    "#b3523f",
    size * 0.3,
  );

/**
 * satisfies checks that each entry is a Motif and keeps the names, from which MotifName is taken.
 */
export const motifs = {
  /** A tea shop's first day: the cup, the bill, the till. */
  milkTea: (p) =>
    turned(
      -7,
      210,
      160,
      rect(160, 60, 118, 200, 8, W) +
        path("M160 252l12 14 12-14 12 14 12-14 12 14 12-14 12 14 12-14 11 14 11-14v16H160z", W) +
        text(219, 96, 24, p.ink, "第 1 天") +
        writing(178, 112, [82, 58, 70], 20, "#ead9c0") +
        line("M178 178h82", p.ink, 3, 'stroke-dasharray="2 9"') +
        text(198, 214, 22, p.ink, "收") +
        text(242, 214, 24, p.accent, "¥168"),
    ) +
    line("M106 22l-12 78", p.accent, 13) +
    path("M40 92h124l-17 172a18 18 0 0 1-18 16H75a18 18 0 0 1-18-16z", CREAM) +
    path("M47 150h110l-11 112a14 14 0 0 1-14 13H72a14 14 0 0 1-14-13z", "#c98d54") +
    path("M47 150q27 16 55 0t55 0l-3 26q-26 12-52 0t-52 2z", "#e0ad77") +
    [
      [72, 250],
      [96, 258],
      [122, 252],
      [84, 230],
      [110, 234],
      [132, 230],
    ]
      .map(([x = 0, y = 0]) => circle(x, y, 9, p.ink))
      .join("") +
    rect(32, 78, 140, 22, 11, p.ink) +
    coin(176, 272, 25, p),

  /** Scales between two pages of law. */
  scales: (p) =>
    rect(92, 38, 150, 206, 10, W) +
    writing(114, 66, [106, 86, 100], 20, "#ead9c0") +
    rect(154, 80, 12, 176, 6, p.ink) +
    circle(160, 76, 16, p.accent) +
    line("M52 112q54-26 108-8t108-8", p.ink, 10) +
    line("M58 112l-30 72h60zM262 96l-30 72h60z", p.ink, 4) +
    path("M20 184h76a38 30 0 0 1-76 0z", p.accent) +
    path("M224 168h76a38 30 0 0 1-76 0z", p.accent) +
    rect(104, 252, 112, 20, 10, p.ink),

  // The banknote comes first, so that the calculator hides its left edge. The keys start at x 70,
  // 109 and 148 and are 30 wide, ending at 178 like the display above them. The test for the last
  // key has to stand before the one for its column, or that key would be light instead of
  // accented.
  calculator: (p) =>
    turned(
      8,
      220,
      180,
      rect(146, 96, 150, 88, 10, "#7fbf8e") +
        circle(221, 140, 24, "#5f9f72") +
        text(221, 150, 30, W, "¥"),
    ) +
    rect(52, 44, 144, 224, 18, p.ink) +
    rect(70, 62, 108, 46, 8, "#d9efdf") +
    text(140, 96, 30, p.ink, "1280") +
    [0, 1, 2, 3]
      .flatMap((row) =>
        [0, 1, 2].map((column) =>
          rect(
            70 + column * 39,
            124 + row * 34,
            30,
            25,
            7,
            row === 3 && column === 2 ? p.accent : column === 2 ? p.light : CREAM,
          ),
        ),
      )
      .join("") +
    coin(226, 240, 30, p) +
    coin(262, 212, 22, p),

  // The board lies 12 points inside its frame on all sides. The dotted line is made of dashes 1
  // long with gaps of 13. The apple comes after the legs, so that it covers the one it touches.
  blackboard: (p) =>
    rect(36, 54, 248, 158, 12, "#8a5a34") +
    rect(48, 66, 224, 134, 6, "#1f5a49") +
    text(104, 130, 50, W, "a") +
    text(160, 130, 50, W, "o") +
    text(216, 130, 50, W, "e") +
    line("M80 160h160", p.accent, 5, 'stroke-dasharray="1 13"') +
    line("M84 212l-26 64M236 212l26 64", "#8a5a34", 10) +
    rect(150, 190, 60, 12, 4, CREAM) +
    path(
      "M128 238c-22-16-50 0-44 30 4 22 22 32 44 22 22 10 40 0 44-22 6-30-22-46-44-30z",
      "#e4572e",
    ) +
    line("M128 238q0-16 12-22", "#5a3413", 6) +
    path("M134 224q18-14 30 0-16 12-30 0z", "#8ccf6f"),

  // Drawn from back to front: head, hair and face, then the body, and the desk last, to hide the
  // body's lower edge. The face of size 14 puts the eyes 14 points to either side of the middle,
  // at x 98 and 126.
  interview: (p) =>
    path(
      "M176 44h92a20 20 0 0 1 20 20v50a20 20 0 0 1-20 20h-46l-24 24v-24h-22a20 20 0 0 1-20-20V64a20 20 0 0 1 20-20z",
      W,
    ) +
    text(222, 102, 34, p.ink, "请讲") +
    circle(112, 112, 40, "#f6c9a0") +
    path("M70 112a42 42 0 0 1 84-6q-20 4-34-12-16 20-50 18z", p.ink) +
    face(112, 116, 14) +
    path("M46 236q4-76 66-76t66 76z", p.accent) +
    path("M98 160h28l-14 22z", CREAM) +
    path("M30 204h168l-14 76H44z", "#8a5a34") +
    rect(22, 196, 184, 16, 8, "#a87044") +
    circle(114, 244, 15, p.accent) +
    line("M232 280V214", p.ink, 6) +
    rect(220, 184, 24, 40, 12, p.ink) +
    line("M214 280h36", p.ink, 7),

  // SVG counts y downwards, so a bar starts at 278 minus its height to stand on a common ground:
  // heights of 70, 112 and 164 begin at 208, 166 and 114. The arrow sits on the third bar and must
  // move with it. The watch is drawn in full size and then shrunk and shifted by a group, which
  // the "</g>" at the end closes; its centre 160, 164 lands near 112, 167. Twelve marks at steps
  // of 30 degrees make the dial.
  stopwatch: (p) =>
    [
      [196, 70],
      [232, 112],
      [268, 164],
    ]
      .map(([x = 0, height = 0], index) =>
        rect(x, 278 - height, 28, height, 7, index === 2 ? p.accent : p.light),
      )
      .join("") +
    path("M258 116l24-32 24 32z", p.accent) +
    `<g transform="translate(-26 26) scale(.86)">` +
    rect(142, 28, 36, 22, 7, p.ink) +
    rect(152, 44, 16, 22, 4, p.ink) +
    turned(40, 160, 160, rect(150, 46, 20, 18, 5, p.ink)) +
    circle(160, 164, 100, p.ink) +
    circle(160, 164, 82, CREAM) +
    path("M160 164V96a68 68 0 0 1 59 102z", p.accent) +
    Array.from({ length: 12 }, (_, index) =>
      turned(index * 30, 160, 164, rect(157, 90, 6, 14, 3, p.ink)),
    ).join("") +
    line("M160 164l38 22", p.ink, 9) +
    circle(160, 164, 12, p.ink) +
    "</g>",

  // The grid has 7 by 6 squares, 21 apart across and 30 down, so the wider gap between rows looks
  // like that of essay paper. It ends at x 219 and y 253, inside the sheet. The red marks follow,
  // to lie over the squares. The mark "82" carries a turn of its own in `more`, apart from the
  // sheet's.
  essay: (p) =>
    turned(
      -6,
      150,
      160,
      rect(56, 36, 184, 244, 10, W) +
        Array.from({ length: 6 }, (_, row) =>
          Array.from({ length: 7 }, (_, column) =>
            rect(
              74 + column * 21,
              84 + row * 30,
              19,
              19,
              2,
              "none",
              'stroke="#e2b9a6" stroke-width="2"',
            ),
          ).join(""),
        ).join("") +
        text(148, 70, 24, p.ink, "申论") +
        line("M78 134q24 12 62 0M118 194q30 12 80 0", "#e4572e", 6) +
        circle(202, 104, 22, "none", 'stroke="#e4572e" stroke-width="6"'),
    ) +
    text(268, 92, 50, p.accent, "82", 'transform="rotate(10 268 92)"') +
    turned(
      38,
      236,
      210,
      rect(224, 120, 26, 130, 4, p.accent) +
        rect(224, 110, 26, 20, 6, "#f08a8a") +
        path("M224 250h26l-13 34z", "#f6d9b0") +
        path("M231 268h12l-6 16z", p.ink),
    ),

  // The pages repeat the shape of the cover 8 points further in, which leaves the cover as a
  // border. The highlighter at .7 lets the second line of writing show through: it covers y 150 to
  // 168, and the line lies at 154 to 162.
  book: (p) =>
    path("M160 108q-56-34-128-18v166q72-16 128 18 56-34 128-18V90q-72-16-128 18z", p.ink) +
    path("M152 116q-48-28-110-16v146q62-12 110 14zM168 116q48-28 110-16v146q-62-12-110 14z", W) +
    writing(60, 130, [70, 56, 66, 48], 24, "#d8cbe8") +
    writing(188, 130, [66, 70, 52, 62], 24, "#d8cbe8") +
    rect(184, 150, 76, 18, 4, p.accent, 'opacity=".7"') +
    path(
      "M174 26h74a18 18 0 0 1 18 18v36a18 18 0 0 1-18 18h-30l-18 20v-20h-26a18 18 0 0 1-18-18V44a18 18 0 0 1 18-18z",
      p.accent,
    ) +
    text(211, 76, 38, p.ink, "Aa"),

  // The same curve is drawn twice, broad and then as thin white dashes, so both copies must change
  // together. Its pieces end at 124, 198 and 194, 138, exactly where the numbered stops stand, and
  // at 276, 68, by the flagpole. The entries mix numbers with a label, so TypeScript sees either
  // type in each place; hence Number() and String().
  timeline: (p) =>
    line("M44 258q60 0 80-60t70-60 82-70", p.light, 22) +
    line("M44 258q60 0 80-60t70-60 82-70", W, 5, 'stroke-dasharray="2 14"') +
    [
      [44, 258, "1"],
      [124, 198, "2"],
      [194, 138, "3"],
    ]
      .map(
        ([x, y, label]) =>
          circle(Number(x), Number(y), 25, W) +
          text(Number(x), Number(y) + 11, 30, p.ink, String(label)),
      )
      .join("") +
    line("M276 74V18", p.ink, 8) +
    path("M276 16h-78l18 22-18 22h78z", p.accent) +
    circle(276, 78, 14, p.ink) +
    rect(192, 202, 94, 66, 10, W) +
    writing(206, 218, [64, 48], 20, "#d8cbe8"),

  // The colour "#ffffff22" is white with little opacity, which lightens the title bar whatever the
  // ink is. The snake comes after the window and its writing, to lie over them, and the cream bar
  // comes last, to hide the round ends of the snake's lines at y 244.
  terminal: (p) =>
    rect(26, 52, 268, 194, 18, p.ink) +
    rect(26, 52, 268, 36, 18, "#ffffff22") +
    circle(50, 70, 7, "#ff7b6b") +
    circle(72, 70, 7, "#ffcf5c") +
    circle(94, 70, 7, "#7fd48a") +
    line("M50 116l14 12-14 12", p.accent, 7) +
    writing(78, 122, [96], 24, "#8fd3e6", 11) +
    writing(78, 148, [62, 118], 26, "#ffffff", 11) +
    writing(150, 148, [50], 26, p.accent, 11) +
    // A friendly snake looks over the window's edge.
    line("M196 244q-6-46 34-46t38-40q0-34-34-34", "#7fd48a", 30) +
    line("M200 240q-2-34 30-34", "#5fb56d", 6, 'stroke-dasharray="1 15"') +
    circle(228, 122, 23, "#7fd48a") +
    circle(220, 116, 5, p.ink) +
    circle(236, 116, 5, p.ink) +
    line("M220 130q8 7 16 0", p.ink, 4) +
    rect(18, 244, 284, 20, 10, CREAM),

  // Lines run at every 28 points down and 54 across, so the selected cell at 92, 114 with 54 by 28
  // fits the grid exactly; change the steps and it has to follow. The chart is laid over the
  // sheet, and its four bars all end at y 256, for example 220 + 36 and 176 + 80.
  spreadsheet: (p) =>
    rect(38, 46, 216, 208, 14, W) +
    path("M38 60a14 14 0 0 1 14-14h188a14 14 0 0 1 14 14v26H38z", "#3d9a5f") +
    Array.from({ length: 5 }, (_, row) => line(`M38 ${114 + row * 28}h216`, "#dfe9e2", 3)).join(
      "",
    ) +
    Array.from({ length: 3 }, (_, column) =>
      line(`M${92 + column * 54} 86v168`, "#dfe9e2", 3),
    ).join("") +
    writing(50, 96, [30, 24, 32, 26, 30], 28, "#b9d8c4") +
    rect(92, 114, 54, 28, 0, "none", 'stroke="#3d9a5f" stroke-width="5"') +
    rect(150, 150, 140, 124, 14, p.ink) +
    rect(172, 220, 20, 36, 4, p.light) +
    rect(200, 196, 20, 60, 4, p.light) +
    rect(228, 206, 20, 50, 4, p.light) +
    rect(256, 176, 20, 80, 4, p.accent),

  // Phone and clapperboard are turned each about its own centre, in opposite directions. The
  // clapperboard comes second and so lies in front. Its writing is half transparent white, which
  // takes on the tone of the ink.
  film: (p) =>
    turned(
      -10,
      120,
      160,
      rect(56, 34, 136, 246, 24, p.ink) +
        rect(66, 50, 116, 214, 14, "#ffd9df") +
        path("M66 190q30-44 58-12t58-18v90a14 14 0 0 1-14 14H80a14 14 0 0 1-14-14z", p.accent) +
        circle(148, 92, 15, W) +
        circle(124, 152, 30, W) +
        path("M115 136l26 16-26 16z", p.ink),
    ) +
    turned(
      8,
      226,
      190,
      rect(164, 168, 130, 92, 10, p.ink) +
        path("M164 168l124-26 5 24-124 26z", CREAM) +
        path("M180 165l20 19 20-4-20-19zM222 156l20 19 20-4-20-19z", p.ink) +
        writing(182, 208, [90, 62], 22, "#ffffff66"),
    ),

  // The square at 166, 82 is 20 wide, so its centre is 176, 92, where the curve and its handle
  // meet; these numbers belong together. The pen is built upright and then turned by 30 degrees to
  // the left.
  pen: (p) =>
    rect(40, 52, 116, 84, 12, W) +
    rect(52, 64, 92, 36, 6, p.accent) +
    writing(52, 110, [60], 20, "#f0cdd4") +
    rect(40, 152, 116, 116, 12, W) +
    circle(98, 196, 24, p.light) +
    writing(62, 234, [72, 48], 16, "#f0cdd4") +
    line("M176 92q92-30 112 52", p.ink, 6) +
    line("M176 92h-2M232 60l-56 32", p.ink, 4) +
    rect(166, 82, 20, 20, 3, W, `stroke="${p.ink}" stroke-width="5"`) +
    rect(278, 136, 20, 20, 3, W, `stroke="${p.ink}" stroke-width="5"`) +
    circle(234, 58, 9, p.ink) +
    turned(
      -30,
      226,
      216,
      path("M226 150l34 62-18 60h-32l-18-60z", p.ink) +
        line("M226 156v52", CREAM, 5) +
        circle(226, 214, 9, CREAM) +
        rect(206, 276, 40, 22, 6, p.accent),
    ),

  // A window is accented where row plus column divides by 3: of the twelve these are four, at row
  // and column 0 0, 1 2, 2 1 and 3 0. It scatters them without chance, so the drawing is the same
  // each time. The half transparent block beside the house lets the ground show through its frame.
  crane: (p) =>
    rect(48, 130, 100, 144, 4, CREAM) +
    [0, 1, 2, 3]
      .flatMap((row) =>
        [0, 1, 2].map((column) =>
          rect(
            62 + column * 28,
            146 + row * 32,
            16,
            18,
            2,
            (row + column) % 3 ? p.light : p.accent,
          ),
        ),
      )
      .join("") +
    rect(148, 186, 64, 88, 0, "#ffffff55") +
    line("M148 186h64v88M148 230h64M180 186v88", p.ink, 5) +
    line("M240 274V46", p.ink, 14) +
    line("M240 84l-20-38h40z", p.ink, 5) +
    line("M52 74h236", p.ink, 11) +
    line("M240 46L96 72M240 46l40 26", p.ink, 4) +
    line("M110 76v34", p.ink, 4) +
    rect(84, 108, 52, 14, 3, p.accent) +
    rect(270, 76, 26, 32, 4, p.accent) +
    rect(26, 272, 268, 12, 6, p.ink) +
    path("M196 262a32 32 0 0 1 64 0z", p.accent) +
    rect(188, 260, 80, 10, 5, p.accent),

  // The red is fixed and not the accent, so the extinguisher stays red in every palette; the label
  // repeats it. The flame comes first and passes behind the cylinder.
  extinguisher: (p) =>
    path("M228 60q50 56 40 112a52 52 0 0 1-104 4q-2-34 22-58 4 22 18 26 18-34 24-84z", p.accent) +
    path("M222 150q26 26 18 52a26 26 0 0 1-50-8q0-18 12-28 4 12 10 12 10-10 10-28z", CREAM) +
    rect(70, 110, 92, 166, 26, "#cf3a2b") +
    rect(84, 160, 64, 62, 8, CREAM) +
    text(116, 204, 36, "#cf3a2b", "119") +
    rect(102, 82, 28, 34, 6, p.ink) +
    line("M92 84h60M96 66l52-8", p.ink, 11) +
    line("M102 96q-52 0-48 60v52", p.ink, 9) +
    path("M44 206h20l8 40H36z", p.ink) +
    circle(134, 98, 12, CREAM, `stroke="${p.ink}" stroke-width="4"`),

  // The white pulse line leaves y 178 and comes back to it: up 40, down 78, up 56 and down 18 add
  // up to nothing. A change to one of the peaks needs a change to another, or the end would lie at
  // a different height.
  health: (p) =>
    path(
      "M160 268C70 206 40 160 52 112c12-46 76-54 108-10 32-44 96-36 108 10 12 48-18 94-108 156z",
      p.accent,
    ) +
    path(
      "M84 104q14-22 40-14",
      "none",
      `stroke="${CREAM}" stroke-width="9" stroke-linecap="round" opacity=".8"`,
    ) +
    line("M24 178h76l18-40 28 78 22-56 14 18h114", W, 11) +
    path("M204 62q6-44 56-40 2 44-42 48z", "#bfe59a") +
    line("M206 70q18-18 36-30", p.ink, 4),

  // The discs take turns by their index, white for even and accent for odd. As in the timeline,
  // the entries mix numbers and text and are converted for the type checker.
  voice: (p) =>
    rect(116, 42, 88, 148, 44, p.ink) +
    [0, 1, 2, 3].map((row) => line(`M136 ${84 + row * 22}h48`, p.light, 6)).join("") +
    line("M86 146a74 74 0 0 0 148 0M160 222v44M120 270h80", p.ink, 11) +
    [
      [44, 96, "b"],
      [270, 84, "sh"],
      [50, 212, "ang"],
      [276, 214, "er"],
    ]
      .map(
        ([x, y, label], index) =>
          circle(Number(x), Number(y), 32, index % 2 ? p.accent : W) +
          text(Number(x), Number(y) + 10, 28, p.ink, String(label)),
      )
      .join(""),

  // The guide lines cross the square from 40, 62 to 234, 256 and meet in its middle at 137, 159.
  // The border is drawn after them, to cover their ends. The character is written out as its own
  // text element because it needs the serif font, which must be installed, or another would take
  // its place. The brush comes last, over the paper.
  brush: (p) =>
    rect(40, 62, 194, 194, 8, CREAM) +
    line(
      "M40 62l194 194M234 62L40 256M137 62v194M40 159h194",
      "#e9a79b",
      2,
      'stroke-dasharray="7 7"',
    ) +
    rect(40, 62, 194, 194, 8, "none", 'stroke="#d9695b" stroke-width="5"') +
    `<text x="137" y="222" font-size="170" font-family="Noto Serif CJK SC" font-weight="900" fill="${p.ink}" text-anchor="middle">永</text>` +
    turned(
      28,
      262,
      150,
      rect(250, 20, 24, 146, 10, p.ink) +
        rect(250, 160, 24, 22, 3, p.accent) +
        path("M252 182h20l-10 50z", "#aeb6c0") +
        line("M262 192v34", p.ink, 2),
    ),

  // The speaker's shoulders end at y 216, just where the screen does, so the figure seems cut off
  // by the frame. The keyboard follows below it, and the two arcs outside the laptop stand for the
  // signal.
  onAir: (p) =>
    rect(36, 66, 248, 164, 16, p.ink) +
    rect(50, 80, 220, 136, 8, CREAM) +
    circle(112, 138, 24, "#f6c9a0") +
    path("M88 136a24 24 0 0 1 48 0q-14 2-22-10-8 12-26 10z", p.ink) +
    face(112, 142, 9) +
    path("M70 216q2-50 42-50t42 50z", p.accent) +
    rect(174, 100, 78, 26, 13, "#e4572e") +
    circle(189, 113, 5, W) +
    text(219, 121, 18, W, "LIVE") +
    writing(174, 142, [78, 60, 70], 20, "#dccfb8") +
    path("M14 230h292l-16 24a14 14 0 0 1-12 6H42a14 14 0 0 1-12-6z", p.light) +
    line("M258 46a34 34 0 0 1 30 30M262 20a62 62 0 0 1 52 52", p.accent, 8),

  // The shoulders end at y 110, the lower edge of the photograph, which starts at 50 and is 60
  // high. The seal with the tick is outside the turned group and therefore stays upright.
  resume: (p) =>
    turned(
      6,
      160,
      160,
      rect(70, 30, 180, 250, 12, W) +
        rect(88, 50, 50, 60, 8, p.light) +
        circle(113, 74, 13, CREAM) +
        path("M92 110q2-22 21-22t21 22z", CREAM) +
        rect(152, 54, 78, 16, 8, p.ink) +
        writing(152, 80, [60, 70], 18, "#cfdde2") +
        rect(88, 128, 44, 12, 6, p.accent) +
        writing(88, 150, [142, 128, 136], 18, "#cfdde2") +
        rect(88, 212, 44, 12, 6, p.accent) +
        writing(88, 234, [134, 100], 18, "#cfdde2"),
    ) +
    circle(248, 244, 40, p.accent) +
    line("M230 244l14 14 24-28", p.ink, 10),

  // The accented day, row 1 and column 3, starts at 161, 162 and is 21 by 18, so its middle is
  // about 172, 171, where the ring is centred. To mark another day, both the test and the ring
  // have to move.
  calendar: (p) =>
    rect(50, 62, 212, 200, 18, W) +
    path("M50 80a18 18 0 0 1 18-18h176a18 18 0 0 1 18 18v36H50z", "#e4572e") +
    line("M100 44v34M212 44v34", p.ink, 11) +
    Array.from({ length: 4 }, (_, row) =>
      Array.from({ length: 6 }, (_, column) =>
        rect(
          68 + column * 31,
          132 + row * 30,
          21,
          18,
          5,
          row === 1 && column === 3 ? p.accent : "#efe4d4",
        ),
      ).join(""),
    ).join("") +
    circle(172, 171, 27, "none", `stroke="${p.ink}" stroke-width="6"`) +
    turned(
      35,
      256,
      228,
      rect(244, 160, 24, 108, 4, p.accent) +
        rect(244, 150, 24, 18, 6, "#f08a8a") +
        path("M244 268h24l-12 30z", "#f6d9b0") +
        path("M251 284h10l-5 14z", p.ink),
    ),

  /** A desk late in the evening. */
  desk: (p) =>
    rect(44, 40, 128, 138, 10, "#2c3560") +
    line("M108 40v138M44 108h128", "#fff6e6", 6) +
    circle(142, 72, 13, "#ffe9a8") +
    circle(70, 66, 3, W) +
    circle(84, 136, 3, W) +
    path("M210 96l70 26-78 130H96z", "#ffe9a8", 'opacity=".45"') +
    line("M268 250v-74l-40-56", p.ink, 9) +
    path("M204 92l52 34-46 18z", p.accent) +
    circle(268, 176, 8, p.ink) +
    rect(240, 242, 56, 12, 6, p.ink) +
    path("M92 238q34-16 66 0 32-16 66 0v16q-34-14-66 0-32-14-66 0z", W) +
    rect(34, 214, 40, 40, 6, "#e4572e") +
    line("M34 224h-8q-8 12 8 20", "#e4572e", 6) +
    rect(16, 252, 292, 16, 8, "#8a5a34"),

  // The horn is built level and turned about the centre of the field; the three lines of sound
  // stay outside the group and are placed by eye around its mouth.
  megaphone: (p) =>
    turned(
      -14,
      160,
      160,
      path("M78 130h58l112-60v176l-112-60H78a28 28 0 0 1 0-56z", W) +
        path("M78 130h40v56H78a28 28 0 0 1 0-56z", "#e4572e") +
        rect(240, 62, 20, 192, 10, p.ink) +
        path("M94 186h40l12 66a10 10 0 0 1-10 12h-18a10 10 0 0 1-10-8z", p.ink),
    ) + line("M284 110l24-14M290 150h26M284 190l24 14", p.accent, 10),

  // Translucent black shades the spine of the top book, and translucent white draws its rule, so
  // both suit any accent colour. The two lower books lie flat and only the top one is turned.
  textbooks: (p) =>
    rect(44, 216, 232, 50, 8, p.ink) +
    rect(62, 224, 206, 34, 4, CREAM) +
    rect(60, 168, 206, 46, 8, "#3e9c7f") +
    rect(60, 176, 190, 30, 4, CREAM) +
    turned(
      -8,
      160,
      110,
      rect(88, 26, 142, 142, 8, p.accent) +
        rect(88, 26, 20, 142, 6, "#00000022") +
        text(170, 84, 26, W, "初级会计") +
        text(170, 116, 26, W, "实务") +
        rect(140, 130, 60, 8, 4, "#ffffff99"),
    ),

  // Seven rings at steps of 32 start at x 56 and are 32 wide, so they straddle the cover's left
  // edge at 70. They come last in the group, to lie over cover and paper alike. The pen has a turn
  // of its own.
  notebook: (p) =>
    turned(
      5,
      160,
      160,
      rect(70, 34, 188, 246, 14, p.accent) +
        rect(78, 42, 172, 230, 10, CREAM) +
        line("M164 60v194", "#e2cfae", 3) +
        writing(98, 78, [52, 44, 50, 38, 48], 26, "#e2cfae") +
        line("M182 82l14 14 24-26", "#3e9c7f", 8) +
        line("M184 146l30 30M214 146l-30 30", "#e4572e", 8) +
        writing(180, 206, [54, 40], 24, p.light) +
        Array.from({ length: 7 }, (_, index) => rect(56, 54 + index * 32, 32, 11, 6, p.ink)).join(
          "",
        ),
    ) +
    turned(24, 270, 190, rect(262, 110, 16, 150, 8, p.ink) + path("M262 260h16l-8 22z", "#e4572e")),

  // The light comes first and is partly transparent, so that lamp, shade and books lie over it
  // undimmed. The foot and the lower book both end at y 266, as if on one table.
  lamp: (p) =>
    path("M84 118h124l62 140H40z", "#ffe9a8", 'opacity=".65"') +
    line("M226 254v-84L178 74", p.ink, 12) +
    circle(226, 170, 13, p.accent) +
    path("M104 70q46-44 92-8l18 56H78z", W) +
    path("M78 118h136a68 20 0 0 1-136 0z", p.accent) +
    rect(182, 246, 92, 20, 10, p.ink) +
    rect(50, 240, 106, 12, 5, "#3e9c7f") +
    rect(58, 252, 98, 14, 5, "#e4572e"),

  // The handle goes down to y 120 and the bag begins at 112, so the bag, drawn after it, hides its
  // ends. The upright thing on the right ends at 114, just under the rim, and so seems to stick
  // out of the bag.
  tote: (p) =>
    line("M116 120V86a44 44 0 0 1 88 0v34", p.ink, 12) +
    path("M62 112h196l14 160a12 12 0 0 1-12 12H60a12 12 0 0 1-12-12z", CREAM) +
    path("M62 112h196l2 20H60z", "#ead9c0") +
    text(160, 190, 46, p.ink, "慢慢来") +
    line("M110 216q50 18 100 0", p.accent, 7) +
    turned(-8, 130, 80, rect(112, 50, 34, 64, 4, "#3e9c7f")) +
    rect(176, 62, 26, 52, 8, p.accent),
} satisfies Record<string, Motif>;

/**
 * Lessons name their drawing by this type, so a misspelt or removed motif shows up in the type
 * check.
 */
export type MotifName = keyof typeof motifs;
