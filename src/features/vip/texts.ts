export const texts = {
  vip: "会员",
  vipTreaty: "会员协议",
};
