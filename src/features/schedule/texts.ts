export const texts = {
  schedule: "我的排课",
  scheduleComment: "课次评价",
  contractOutline: "合同",
};
