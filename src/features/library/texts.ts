/**
 * Holds the library's titles and adds them to the dictionary's types.
 */
export const texts = {
  library: "文库",
  library_detail: "文档详情",
} as const;

type Own = typeof texts;

declare module "../../core/text/dictionary" {
  interface Texts extends Own {}
}
