export const texts = {
  certificate: "我的证书",
  certificateShow: "查看证书",
};
