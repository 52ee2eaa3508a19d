export const texts = {
  sign: "签到",
};
