const ENTITIES: Record<string, string> = {
  nbsp: "\u00a0",
  lt: "<",
  gt: ">",
  amp: "&",
  quot: '"',
  "#39": "'",
};

/**
 * The text of a fragment that is one paragraph without any markup in it; null for all others. As in a browser, the lines
 * and spaces between tags mean nothing, unless a learner has typed them.
 */
export function plainText(html: string, isTyped = false): string | null {
  const source = isTyped ? html.replace(/(<br ?\/?>)\r?\n/gi, "$1") : withoutSourceLines(html);
  const text = source
    .trim()
    .replace(/^<p>([\s\S]*)<\/p>$/i, "$1")
    .replace(/<br ?\/?>/gi, "\n");
  const isMarkedUp = /[<>]/.test(text) || /&(?!(?:nbsp|lt|gt|amp|quot|#39);)/.test(text);
  return isMarkedUp ? null : withoutEntities(text);
}

/** Keeps the full-width spaces with which Chinese paragraphs begin. */
function withoutSourceLines(html: string): string {
  // Without any tag it is no HTML, and its lines were meant.
  if (!html.includes("<")) return html;
  return html
    .replace(/[ \t\r\n\f]+/g, " ")
    .replace(/ ?(<(?:\/?p|br ?\/?)>) ?/gi, "$1")
    .replace(/<br ?\/?>(<\/p>)?$/i, "$1");
}

const withoutEntities = (text: string) =>
  text.replace(/&(#?\w+);/g, (_, name: string) => ENTITIES[name] ?? name);

/** What a screen reader says for a fragment in a control: there a phone's reader doesn't come to the web view. */
export const spokenText = (html: string): string =>
  withoutEntities(html.replace(/<img[^<>]*>/gi, " 图片 ").replace(/<[^<>]*>/g, " "))
    .replace(/\s+/g, " ")
    .trim();
