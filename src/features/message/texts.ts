export const texts = {
  messageCenter: "消息中心",
  messageNotice: "消息通知",
  message: "消息",
};
