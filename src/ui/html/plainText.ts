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
  const text = html
    .trim()
    .replace(/^<p>([\s\S]*)<\/p>$/i, "$1")
    .replace(/\s*<br ?\/?>\s*/gi, "\n");
  const isMarkedUp = /[<>]/.test(text) || /&(?!(?:nbsp|lt|gt|amp|quot|#39);)/.test(text);
  return isMarkedUp ? null : text.replace(/&(.+?);/g, (_, name: string) => ENTITIES[name] ?? "");
}
