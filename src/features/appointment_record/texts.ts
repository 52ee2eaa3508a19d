/**
 * Holds the feature's title text and merges its key into the dictionary's Texts type.
 */
export const texts = {
  appointmentRecord: "约课记录",
} as const;

/**
 * An interface can't extend a `typeof` expression directly, hence this alias.
 */
type Own = typeof texts;

declare module "../../core/text/dictionary" {
  interface Texts extends Own {}
}
