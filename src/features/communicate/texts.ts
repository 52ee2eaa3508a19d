/**
 * Holds this feature's text and adds its key to the shared `Texts` type.
 */
export const texts = {
  communicateRecord: "沟通记录",
} as const;

type Own = typeof texts;

declare module "../../core/text/dictionary" {
  interface Texts extends Own {}
}
