/**
 * Holds the feature's titles and adds their keys to `Texts`.
 */
export const texts = {
  classes: "班级",
  classesDetail: "班级详情",
} as const;

type Own = typeof texts;

declare module "../../core/text/dictionary" {
  interface Texts extends Own {}
}
