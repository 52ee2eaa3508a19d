/** What a reader takes for one letter: an emoji is several characters long, a family or a flag even several emoji. */
const LETTER =
  /(?:[\u{1f1e6}-\u{1f1ff}]{2}|.)(?:[\u0300-\u036f\ufe0f\u20e3\u{1f3fb}-\u{1f3ff}]|\u200d.)*/gsu;

/** The beginning of a text, without half an emoji at its end. */
export const firstLetters = (text: string, count: number): string =>
  text.match(LETTER)?.slice(0, count).join("") ?? "";
