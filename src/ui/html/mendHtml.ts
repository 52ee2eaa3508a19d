type Mend = (tag: string, ownHost: string | null) => string;
/** By the name of the tag. */
type Mends = Record<string, Mend | undefined> & { other: Mend };

/**
 * What rich-text editors, Word and WeChat write, made fit for a page narrower than theirs. It works on the text, so that
 * a browser and a phone's web view show the same. Films of other sites play in it unless `ownHost` is null, as it is for
 * what a learner has written.
 */
export const mendHtml = (html: string, ownHost: string | null, mends = MENDS): string =>
  mendTags(
    html
      .replace(/<style\b[\s\S]*?(<\/style>|$)/gi, "")
      // The box around a film holds its place by sizes of its own. Here the film has a size.
      .replace(/(padding|height)(?=[^<>]*>\s*<iframe\b)/gi, "-"),
    ownHost,
    () => mends,
  );

/**
 * A page of the school's own may bring a design. What that names by a class or an id stays as it is. The rest may be
 * pasted, and reads like any text.
 */
export function mendPage(html: string, ownHost: string): string {
  const designs = designsOf(html);
  if (!designs.length) return mendHtml(html, ownHost, PAGE_MENDS);
  const names = new Set(designs.join().match(/[.#][-\w\u0080-\uffff]+/g));
  // Only a design measures by the window, or makes a strip wider than its place.
  const measure = /\d[dls]?v(h|w|min|max)\b|[2-9]\d\d%/i;
  return mendTags(html.replace(STYLE, mendDesign), ownHost, (tag) => {
    const own = `#${read(tag, "id")} ${read(tag, "class")}`.replace(/\s+/g, " .").split(" ");
    return measure.test(tag) || own.some((name) => names.has(name)) ? DESIGN_MENDS : BESIDE_DESIGN;
  });
}

const STYLE = /(<style\b[^>]*>)([\s\S]*?)(?=<\/style\b|$)/gi;

/** The style that Word and WPS write beside each text that is copied is no design. */
const designsOf = (html: string): string[] =>
  (html.match(STYLE) ?? []).filter((style) => !style.includes("MsoNormal"));

export const isDesigned = (html: string): boolean => designsOf(html).length > 0;

/** What cleans the page drops a style in which a tag seems to stand: a comment, or a picture written as SVG. */
const mendDesign = (_: string, tag: string, css: string) =>
  tag + css.replace(/<!--|-->/g, "").replace(/<(?=[/\w!])/g, "\\3c ");

function mendTags(html: string, ownHost: string | null, mendsOf: (tag: string) => Mends): string {
  /** How each open table was mended, since its end must fit. */
  const tables: Mends[] = [];
  const text = html
    // WeChat's articles are hidden until a script of theirs shows them.
    .replace(/(\sstyle=["'][^"'<>]*)visibility:\s*hidden;\s*opacity:\s*0/gi, "$1")
    // A picture as wide as the page has no room for a paragraph's indent.
    .replace(/text-indent(?=[^<>]*>(\s|&nbsp;|<span[^<>]*>)*<img\b)/gi, "-");
  return text.replace(/<(\/?[a-z][a-z\d]*)\b[^<>]*>?/gi, (tag, written: string) => {
    const name = written.toLowerCase();
    // A picture that is written out in its tag has nothing to mend, and megabytes to search.
    if (name === "img" && tag.length > 10_000) return tag;
    const mends = name === "/table" ? tables.pop() : mendsOf(tag);
    if (!mends) return tag;
    if (name === "table") tables.push(mends);
    return (mends[name] ?? mends.other)(tag, ownHost);
  });
}

// A space, not nothing: what stands before and after could otherwise join to a forbidden tag.
const leaveOut = () => " ";

type Changes = readonly (readonly [RegExp, string])[];

const mendStyle = (tag: string, changes: Changes): string =>
  tag.replace(/\sstyle\s*=\s*("[^"]*"|'[^']*')/i, (style) =>
    changes.reduce((changed, [pattern, value]) => changed.replace(pattern, value), style),
  );

const TEXT: Changes = [
  [/\bnowrap\b/gi, "normal"],
  [/\b(word-wrap|word-break|overflow-wrap)(?=\s*:\s*(normal|keep-all))/gi, "-"],
  [/(white-space\s*:\s*pre)(?![-\w])/gi, "$1-wrap"],
  // A phone's web view is made as high as its text. A text as high as its view would grow for ever.
  [/[\d.]+[dls]?v(h|b|min|max)\b/gi, "auto"],
];

const HEIGHT = /([^-\w])height(\s*:\s*[1-9][\d.]*p[xt])/gi;

const BOX: Changes = [
  ...TEXT,
  // A small box fits as it is. With its padding inside of its width, its text would break.
  [
    /([^-\w])((?:m(?:in|ax)-)?width)\s*:\s*(?!\d\d?(?:\.\d+)?p|\d(?:\.\d+)?e)([\d.]+(?:%|[a-z]+))/gi,
    "$1box-sizing: border-box !important; $2: min(100%, $3)",
  ],
  // A narrower text has more lines, which would run into what follows. A row doesn't stretch it.
  [HEIGHT, "$1height: fit-content; min-height$2"],
];

// A picture that is narrowed to fit the page would look stretched at a fixed height.
const PICTURE: Changes = [...TEXT, [HEIGHT, "$1max-height$2"]];
const WIDE_PICTURE: Changes = [...TEXT, [HEIGHT, "$1-$2"]];

const mendText = (tag: string): string => mendStyle(tag, TEXT);
const mendBox = (tag: string): string => mendStyle(tag, BOX);

const attribute = (name: string) =>
  new RegExp(`\\s${name}\\s*=\\s*(?:"([^"]*)"|'([^']*)'|([^\\s"'>]+))`, "i");

/** What an attribute says, or "". */
const read = (tag: string, name: string): string =>
  (attribute(name).exec(tag)?.slice(1).find(Boolean) ?? "").trim();

/** Stands first in the tag: of two attributes with one name the first counts. */
const write = (tag: string, name: string, value: string): string =>
  tag.replace(/^<\w+/, (start) => `${start} ${name}="${value.replaceAll('"', "&quot;")}"`);

/** WeChat's articles have the address in `data-src`, for a script, and in `src` nothing or a blank picture. */
function sourceOf(tag: string): string {
  const source = read(tag, "src");
  return (/^(data:|$)/i.test(source) && read(tag, "data-src")) || source;
}

/** WeChat refuses its pictures to pages of other sites, so the request for one mustn't name the page. */
export const isWeChatPicture = (address: string): boolean =>
  /^(https?:)?\/\/[^/]*\bqpic\.cn\//i.test(address);

const mendSource = (tag: string): string => {
  const source = sourceOf(tag);
  const mended = source === read(tag, "src") ? tag : write(tag, "src", source);
  return isWeChatPicture(source) ? write(mended, "referrerpolicy", "no-referrer") : mended;
};

const mendPicture = (tag: string): string => {
  const hasWidth = /[\s"';]width\s*[:=]\s*["']?\d/i.test(tag);
  const isWide = /[^-]width\s*:\s*\d{3}[\d.]*p/i.test(tag);
  let mended = mendSource(mendStyle(tag, isWide ? WIDE_PICTURE : hasWidth ? TEXT : PICTURE));
  const height = /^[1-9]\d*(?![\d%])/.exec(read(tag, "height"))?.[0];
  if (height && !hasWidth)
    mended = write(
      mended,
      "style",
      `height: auto; max-height: ${height}px; ${read(mended, "style")}`,
    );
  return mended;
};

const HOST = /^(www\.|([\w-]+\.)+(com|cn|net|org|edu|top|vip)(?![\w.-]))/i;

const mendAddress = (sent: string): string => {
  // In a drawing (SVG) older editors write links so.
  const tag = sent.replace(/\sxlink:href(?=\s*=)/i, " href");
  const address = read(tag, "href");
  if (/^(javascript:|$)/i.test(address)) return tag.replace(attribute("href"), "");
  return HOST.test(address) ? write(tag, "href", `https://${address}`) : tag;
};

const mendFrame: Mend = (tag, ownHost) => {
  const address = sourceOf(tag).replace(/^(http:)?\/\//i, "https://");
  const host = /^https:\/\/([\w.-]+(:\d+)?)(?=[/?#]|$)/i.exec(address)?.[1]?.toLowerCase();
  if (!host || ownHost === null) return leaveOut();
  // With both rights a page of the school's own site could lift its sandbox.
  const rights = host.startsWith(ownHost) ? "allow-scripts" : "allow-scripts allow-same-origin";
  return write(`<iframe title="视频" sandbox="${rights}" allowfullscreen>`, "src", address);
};

/** What others write asks for nothing: a false sign-in would seem to be the school's. */
export const FIELDS = ["form", "textarea", "select", "dialog"];

/** Two kinds of fields ask for nothing. A page that runs no script opens its tabs and answers with them (`:checked`). */
const mendField = (tag: string): string => {
  const [type] = /^(radio|checkbox)$/i.exec(read(tag, "type")) ?? [];
  return type ? write(tag, "type", type) : leaveOut();
};

const SAFE = {
  ...Object.fromEntries(FIELDS.map((name) => [name, leaveOut])),
  input: mendField,
  a: mendAddress,
  area: mendAddress,
  // These would change the page around the text.
  base: leaveOut,
  link: leaveOut,
  meta: leaveOut,
  // Flash, for the most part.
  embed: leaveOut,
  object: leaveOut,
  iframe: mendFrame,
  // Otherwise an iPhone plays the film on the whole screen.
  video: (tag: string) => write(tag, "playsinline", ""),
};

const DESIGN_MENDS: Mends = {
  ...SAFE,
  img: mendSource,
  iframe: (tag, ownHost) =>
    ["class", "style"].reduce(
      (frame, name) => write(frame, name, read(tag, name)),
      mendFrame(tag, ownHost),
    ),
  other: (tag) => tag,
};

const PAGE_MENDS: Mends = {
  ...SAFE,
  // From texts that were copied as a whole page.
  html: leaveOut,
  body: leaveOut,
  a: (tag) => mendText(mendAddress(tag)),
  img: mendPicture,
  // A table wider than the page scrolls by itself, and the text around it stays.
  table: (tag) => `<div style="overflow-x: auto;">${mendBox(tag)}`,
  "/table": (tag) => `${tag}</div>`,
  // Their widths stay as they are: limited to 100 %, columns would lose them.
  td: mendText,
  th: mendText,
  col: mendText,
  other: mendBox,
};

/** A link to a place in the same text can't work: what scrolls is the page around the text. */
const mendLink = (sent: string): string => {
  const tag = mendAddress(sent);
  return read(tag, "href").startsWith("#") ? tag.replace(attribute("href"), "") : tag;
};

const MENDS: Mends = {
  ...PAGE_MENDS,
  a: (tag) => mendText(mendLink(tag)),
  area: mendLink,
  button: leaveOut,
  input: leaveOut,
};

/** For what stands beside a design. */
const BESIDE_DESIGN: Mends = {
  ...PAGE_MENDS,
  html: undefined,
  body: undefined,
  iframe: DESIGN_MENDS.iframe,
};
