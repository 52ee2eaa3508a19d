export const texts = {
  studyCard: "学习卡",
  studyCardExchange: "学习卡兑换",
};
