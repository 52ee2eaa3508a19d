import { settings } from "../platform/settings";

/** Texts that every feature may use, by key. */
export const commonTexts = {
  playMiddle: settings.classroomAppName,
  reload: "重试",
  checkNet: "请检查网络设置，或稍微再试",
  mobileNetError: "你的手机网络出问题啦~",
  confirm: "确定",
  cancel: "取消",
  filter: "筛选",
  watchImage: "查看图片",
  getVerifyCode: "获取验证码",
  commentToReport: "评论举报",
  free: "免费",
} as const;
