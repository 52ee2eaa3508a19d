/*
 * Runs the report page inside the app and checks which practice its buttons ask for and which page
 * they lead to. A shared helper opens a report and gives back a reader for the bodies sent to the
 * report endpoint. The tests cover several kinds of practice, the subject carried along, a paper's
 * own view and cases where no practice begins.
 */
import { screen } from "@testing-library/react-native";
import { overlays } from "../../../core/dialogs/overlays";
import { globalRouter } from "../../../core/router/RouterManager";
import { openAsLearner, press, shown } from "../../../shell/testApp";

async function openReport(id: number) {
  const school = await openAsLearner("practiseReport", { id });
  // Drops the requests made while the page opened, so that asked sees only what a press causes.
  await school.forgetRequests();
  const asked = async () =>
    (await school.requests("POST", "/api/app/practice/report")).map(({ body }) => body);
  return { school, asked };
}

// Each row holds a report id, the button, the expected body and the page reached. The first body
// has an empty attr_val_id because openReport passes none and the screen falls back to an empty
// string.
test.each([
  [15001, "继续练习", { type: 1, attr_val_id: "" }, "practiseRandom"],
  [15003, "继续练习", { type: 3, practise_id: 13024 }, "practiseSpecial"],
  [15004, "继续练习", { type: 8, point_id: 13028 }, "practisePoint"],
  [15004, "重新练习", { type: 5, report_id: 15004, point_id: 13028 }, "practisePoint"],
  [15002, "重新练习", { type: 5, report_id: 15002, point_id: 0 }, "practisePaperQuestion"],
])("report %i: %s asks for %j", async (id, text, body, route) => {
  const { asked } = await openReport(id);
  await press(text);
  expect([await asked(), shown()]).toEqual([[body], route]);
});

test("random practice stays with its subject, however often it goes on", async () => {
  await openAsLearner("practiseReport", { id: 15001, attr_val_id: 11 });
  await press("继续练习");
  expect(globalRouter.getCurrentRoute()).toMatchObject({
    name: "practiseRandom",
    params: { attr_val_id: 11 },
  });
});

test("a paper shows its score and its parts, and can't be continued", async () => {
  await openReport(15002);
  expect(screen.getByText("客观题得分：17分")).toBeTruthy();
  expect(screen.getByText("多项选择题")).toBeTruthy();
  expect(screen.queryByText("继续练习")).toBeNull();
  await press("错题解析");
  expect(globalRouter.getCurrentRoute()).toMatchObject({
    name: "practisePaperQuestion",
    params: { report_id: 15002, is_analysis: 1, report_type: 2 },
  });
  expect(screen.queryByText("交卷")).toBeNull();
});

test("without free answers nothing begins, and without questions the learner is told", async () => {
  const { school, asked } = await openReport(15003);
  await school.answer({ path: "/api/app/question/checkUserAnswerCount", code: 203 });
  await press("继续练习");
  // The count check comes before the report request, so a refusal there must leave this list
  // empty.
  expect(await asked()).toEqual([]);
  await press("取消");
  await school.answer({ path: "/api/app/practice/report", data: [] });
  await press("继续练习");
  expect([overlays.toast?.text, shown()]).toEqual(["当前没有题目可以练习", "practiseReport"]);
});
