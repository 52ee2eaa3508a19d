export const texts = {
  QuestionnaireDetail: "问卷详情",
  QuestionnaireSuccess: "提交成功",
};
