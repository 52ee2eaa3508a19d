/** An API path. Its values may come from links, and each stays one part of the path: path`api/app/share/${id}`. */
export const path = (texts: TemplateStringsArray, ...values: (number | string)[]): string =>
  String.raw(texts, ...values.map(part));

/** Dots alone would lead to the path above, even encoded; encoded twice they are a name that no record has. */
const part = (value: number | string): string =>
  /^\.\.?$/.test(String(value))
    ? String(value).replaceAll(".", "%252E")
    : encodeURIComponent(value);
