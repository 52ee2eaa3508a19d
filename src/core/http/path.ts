/** An API path. Its values may come from links, and each stays one part of the path: path`api/app/share/${id}`. */
export const path = (texts: TemplateStringsArray, ...values: (number | string)[]): string =>
  String.raw(texts, ...values.map(encodeURIComponent));
