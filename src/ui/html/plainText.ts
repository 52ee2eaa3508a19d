const ENTITIES: Record<string, string> = {
  nbsp: "\u00a0",
  lt: "<",
  gt: ">",
  amp: "&",
  quot: '"',
  "#39": "'",
};

/** The text of a fragment that is one paragraph without any markup in it; null for all others. */
export function plainText(html: string): string | null {
  const paragraph = html.trim().replace(/^<p>([\s\S]*)<\/p>$/i, "$1");
  const lines = paragraph.split(/<br ?\/?>/i);
  // Not in one pattern: a long row of spaces would keep it busy for seconds.
  const text = lines
    .map((line, index) => (index > 0 ? line.trimStart() : line))
    .map((line, index) => (index < lines.length - 1 ? line.trimEnd() : line))
    .join("\n");
  const isMarkedUp = /[<>]/.test(text) || /&(?!(?:nbsp|lt|gt|amp|quot|#39);)/.test(text);
  return isMarkedUp ? null : withoutEntities(text);
}

const withoutEntities = (text: string) =>
  text.replace(/&(#?\w+);/g, (_, name: string) => ENTITIES[name] ?? name);

/** What a screen reader says for a fragment in a control: there a phone's reader doesn't come to the web view. */
export const spokenText = (html: string): string =>
  withoutEntities(html.replace(/<img[^<>]*>/gi, " 图片 ").replace(/<[^<>]*>/g, " "))
    .replace(/\s+/g, " ")
    .trim();
