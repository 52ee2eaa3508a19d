/**
 * Holds the titles of the certificate pages and merges their keys into the `Texts` type.
 */
export const texts = {
  certificate: "我的证书",
  certificateShow: "查看证书",
} as const;

type Own = typeof texts;

declare module "../../core/text/dictionary" {
  interface Texts extends Own {}
}
