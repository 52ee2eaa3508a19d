type Mend = (tag: string, ownHost: string | null) => string;

/**
 * What rich-text editors, Word and WeChat write, made fit for a page narrower than theirs. It works on the text, so that
 * a browser and a phone's web view show the same. Films of other sites play in it unless `ownHost` is null, as it is for
 * what a learner has written.
 */
export const mendHtml = (html: string, ownHost: string | null): string =>
  html
    .replace(/<style\b[\s\S]*?(<\/style>|$)/gi, "")
    // A picture as wide as the page has no room for a paragraph's indent.
    .replace(/text-indent(?=[^<>]*>(\s|&nbsp;|<span[^<>]*>)*<img\b)/gi, "-")
    .replace(/<(\/?[a-z][a-z\d]*)\b[^<>]*>?/gi, (tag, name: string) =>
      (MENDS[name.toLowerCase()] ?? mendBox)(tag, ownHost),
    );

// Not nothing: what stands before and after could become a tag.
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
  // A phone's web view is made as high as its text. One that is as high as the view would grow for ever.
  [/[\d.]+[dls]?v(h|b|min|max)\b/gi, "auto"],
];

const HEIGHT = /([^-\w])height(\s*:\s*[1-9][\d.]*p[xt])/gi;

const BOX: Changes = [
  ...TEXT,
  // WeChat shows its articles by a script.
  [/visibility:\s*hidden;\s*opacity:\s*0/i, ""],
  [
    /([^-\w])((?:m(?:in|ax)-)?width)\s*:\s*([\d.]+(?:%|[a-z]+))/gi,
    "$1box-sizing: border-box !important; $2: min(100%, $3)",
  ],
  // A narrower text has more lines, which would run into what follows.
  [HEIGHT, "$1min-height$2"],
];

// A picture too wide for the page would be stretched by a height alone.
const PICTURE: Changes = [...TEXT, [HEIGHT, "$1max-height$2"]];

const mendText = (tag: string): string => mendStyle(tag, TEXT);
const mendBox = (tag: string): string => mendStyle(tag, BOX);

const attribute = (name: string) =>
  new RegExp(`\\s${name}\\s*=\\s*(?:"([^"]*)"|'([^']*)'|([^\\s"'>]+))`, "i");

/** What an attribute says, or "". */
const read = (tag: string, name: string): string =>
  (attribute(name).exec(tag)?.slice(1).find(Boolean) ?? "").trim();

/** It counts before one of the same name that the tag has already. */
const write = (tag: string, name: string, value: string): string =>
  tag.replace(/^<\w+/, (start) => `${start} ${name}="${value.replaceAll('"', "&quot;")}"`);

/** WeChat's articles fetch pictures and films by a script, and have nothing or a blank picture in their place. */
function sourceOf(tag: string): string {
  const source = read(tag, "src");
  return (/^(data:|$)/i.test(source) && read(tag, "data-src")) || source;
}

/** WeChat refuses its pictures to the pages of others, and must not hear where they stand. */
export const isWeChatPicture = (address: string): boolean =>
  /^(https?:)?\/\/[^/]*\bqpic\.cn\//i.test(address);

const mendPicture: Mend = (tag) => {
  // One that stands in the text itself has nothing to mend, and megabytes to look through.
  if (tag.length > 10_000) return tag;
  const source = sourceOf(tag);
  const hasWidth = /[\s"';]width\s*[:=]\s*["']?\d/i.test(tag);
  let mended = mendStyle(tag, hasWidth ? TEXT : PICTURE);
  if (source !== read(tag, "src")) mended = write(mended, "src", source);
  if (isWeChatPicture(source)) mended = write(mended, "referrerpolicy", "no-referrer");
  const height = Number.parseInt(read(tag, "height"), 10);
  if (height && !hasWidth)
    mended = write(
      mended,
      "style",
      `height: auto; max-height: ${height}px; ${read(mended, "style")}`,
    );
  return mended;
};

const HOST = /^(www\.|([\w-]+\.)+(com|cn|net|org|edu|top|vip)(?![\w.-]))/i;

const mendLink: Mend = (tag) => {
  const address = read(tag, "href");
  // The text is moved by the page around it, which knows none of its places.
  if (/^(#|javascript:|$)/i.test(address)) return mendText(tag.replace(attribute("href"), ""));
  return mendText(HOST.test(address) ? write(tag, "href", `https://${address}`) : tag);
};

const mendFrame: Mend = (tag, ownHost) => {
  const address = sourceOf(tag).replace(/^(http:)?\/\//i, "https://");
  const host = /^https:\/\/([\w.-]+(:\d+)?)(?=[/?#]|$)/i.exec(address)?.[1]?.toLowerCase();
  if (!host || ownHost === null) return leaveOut();
  // With both, a page of the school's own could free itself.
  const rights = host.startsWith(ownHost) ? "allow-scripts" : "allow-scripts allow-same-origin";
  return write(`<iframe title="视频" sandbox="${rights}" allowfullscreen>`, "src", address);
};

const MENDS: Record<string, Mend | undefined> = {
  // The page that the text was copied from would change the one that it stands in.
  html: leaveOut,
  body: leaveOut,
  base: leaveOut,
  link: leaveOut,
  meta: leaveOut,
  // Flash, for the most part.
  embed: leaveOut,
  object: leaveOut,
  a: mendLink,
  img: mendPicture,
  iframe: mendFrame,
  // Else an iPhone plays it on the whole screen.
  video: (tag) => write(tag, "playsinline", ""),
  // Wider than the page, it is moved by itself, and the text around it stays.
  table: (tag) => `<div style="overflow-x: auto;">${mendBox(tag)}`,
  "/table": (tag) => `${tag}</div>`,
  // A part of 100 % would leave the columns no width of their own.
  td: mendText,
  th: mendText,
  col: mendText,
};
