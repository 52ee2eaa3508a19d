/** What any page may ask of the phone: a call, a message, a mail, WeChat, Alipay and QQ. They ask the learner first. */
const APP_LINK = /^(tel|sms|mailto|weixin|alipays?|mqq\w*):/i;

export const isAppLink = (url: string): boolean => APP_LINK.test(url);
