/*
 * Checks when a fetched questionnaire is refused with an error and when it is handed on.
 */
import { openStores } from "../../school/testStores";
import { QuestionnaireApi } from "./QuestionnaireApi";

test("a questionnaire whose id isn't known can't be answered, but one that is over tells so", async () => {
  const { school } = openStores();
  const path = "api/app/investigate/7";
  const ask = () => QuestionnaireApi.getQuestionnaireDetail({ code_num: "7" });
  await school.answer({ path, data: { title: "问卷", component: [] } });
  await expect(ask()).rejects.toThrow();
  // There is no id here either, but `error_status` is set, so the reply passes.
  await school.answer({ path, data: { error_status: 3, msg: "已结束" } });
  expect(await ask()).toMatchObject({ msg: "已结束" });
});
