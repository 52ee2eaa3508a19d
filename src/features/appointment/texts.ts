/**
 * Holds two titles and merges their keys into the dictionary's type.
 */
export const texts = {
  appointment: "一对一约课",
  appointment_detail: "预约详情",
} as const;

type Own = typeof texts;

declare module "../../core/text/dictionary" {
  interface Texts extends Own {}
}
