/**
 * Holds the feature's title and adds its key to the dictionary's type, so that both come from one
 * object.
 */
export const texts = {
  sign: "签到",
} as const;

type Own = typeof texts;

declare module "../../core/text/dictionary" {
  interface Texts extends Own {}
}
