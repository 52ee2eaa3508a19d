export const texts = {
  messageCenter: "消息中心",
  messageNotice: "消息通知",
  message: "消息",
} as const;

type Own = typeof texts;

declare module "../../core/text/dictionary" {
  interface Texts extends Own {}
}
