/**
 * Holds the campus wording and merges its key into the `Texts` type.
 */
export const texts = {
  campus: "选择校区",
} as const;

/**
 * An interface can't extend `typeof texts` directly, hence the alias.
 */
type Own = typeof texts;

declare module "../../core/text/dictionary" {
  interface Texts extends Own {}
}
