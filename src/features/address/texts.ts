/**
 * Titles of the address pages, whose keys also extend the shared `Texts` type.
 */
export const texts = {
  address: "收货地址",
  addressEdit: "编辑收货地址",
} as const;

type Own = typeof texts;

declare module "../../core/text/dictionary" {
  interface Texts extends Own {}
}
