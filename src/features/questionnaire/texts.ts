/**
 * Holds the feature's wording and adds its keys to the dictionary's type.
 */
export const texts = {
  QuestionnaireSuccess: "提交成功",
} as const;

/**
 * An interface can't extend a `typeof` expression directly, so the type needs a name first.
 */
type Own = typeof texts;

declare module "../../core/text/dictionary" {
  interface Texts extends Own {}
}
