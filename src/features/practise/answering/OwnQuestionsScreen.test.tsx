/*
 * Runs the question screen on a learner's mistakes and favourites against a test school, and
 * checks what is shown and which requests went out. `open` fills both lists, signs in, clears the
 * request log and opens the route. The tests then press through the same two questions and read
 * the log, so a request counted there comes from the screen.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { overlays } from "../../../core/dialogs/overlays";
import type { RouteParams } from "../../../core/router/routes";
import { openStores, signIn } from "../../../school/testStores";
import { openScreen, press, wait } from "../../../shell/testApp";

async function open(
  name: "practiseMistakeQuestion" | "practiseCollectionQuestion",
  params: RouteParams,
  auto_remove_qb_wrong: number,
) {
  const { school } = openStores();
  await signIn(school);
  // The picture question, and the fill-in about the equation.
  const records = { 1: { ques_id: 12008 }, 2: { ques_id: 12006 } };
  const mine = Object.fromEntries(
    Object.entries(records).map(([id, record]) => [
      id,
      { id: Number(id), learner_id: 1, type: 3, exam_id: 0, created_at: 0, ...record },
    ]),
  );
  // Ids 3 to 42 are set to null, which leaves the two records above as the whole list: a second
  // 下一题 is already told that there is no further question.
  const others = Object.fromEntries(Array.from({ length: 40 }, (_, index) => [index + 3, null]));
  const mistakeSettings = { 1: { auto_remove_qb_wrong } };
  const lists = { mistakes: { ...others, ...mine }, favourites: { ...others, ...mine } };
  await school.change({ ...lists, mistakeSettings });
  // This has to come before the screen opens, because the tests read the first `errorCard` request
  // by its index.
  await school.forgetRequests();
  await openScreen(name, params);
  return school;
}

test("a mistake is graded at once; answered right, it leaves the list if the learner has set that", async () => {
  const school = await open("practiseMistakeQuestion", { is_all: "1", data_type: "0" }, 2);
  const count = async (path: string) => (await school.requests("POST", `/api/app/${path}`)).length;
  // The string "0" of the route goes out as the number 0. With `is_all` there is no `point_id`;
  // the test that opens with an id expects one.
  expect((await school.requests("POST", "/api/app/myExam/errorCard"))[0]?.body).toEqual({
    type: 0,
  });
  await press("42 000");
  expect(screen.getByText("正确答案：C")).toBeTruthy();
  // A second choice doesn't count: the first one was graded.
  await press("74 000");
  expect([await count("question/error/setErrorCount"), await count("myExam/quesRemove")]).toEqual([
    1, 0,
  ]);

  await press("下一题");
  await fireEvent.changeText(screen.getByPlaceholderText("请输入填空1答案"), "股东权益");
  await press("确认");
  const [removed] = await school.requests("POST", "/api/app/myExam/quesRemove");
  expect(removed?.body).toEqual({ ques_id: 12006 });
  // A removal that follows from a right answer is silent, unlike one by the button, which shows
  // 移除成功.
  expect(overlays.toast).toBeNull();
  await press("上一题");
  expect(screen.getByText("我的答案：A")).toBeTruthy();
});

test("a free answer whose count gets no reply is graded, and counted once", async () => {
  const school = await open("practiseMistakeQuestion", { is_all: 1 }, 1);
  const path = "/api/app/question/error/setErrorCount";
  // The school acts on this request but replies with 502. Sending it again would count the same
  // answer twice, so the log must still hold one request at the end.
  await school.answer({ path, acts: true, status: 502, text: "" });
  await press("42 000");
  expect([screen.queryByText("正确答案：C"), overlays.toast]).toEqual([expect.anything(), null]);
  await press("74 000");
  expect(await school.requests("POST", path)).toHaveLength(1);
});

test("an answer can't be changed while it is checked", async () => {
  const school = await open("practiseMistakeQuestion", { is_all: 1 }, 1);
  await school.answer({ path: "api/app/question/error/setErrorCount", delay: 3000 });
  await fireEvent.press(screen.getByText("42 000"));
  await wait(0);
  for (const choice of screen.getAllByRole("radio")) expect(choice).toBeDisabled();
  await wait(3000);
  expect(screen.getByText("正确答案：C")).toBeTruthy();
});

test("a mistake stays until the learner removes it", async () => {
  const school = await open("practiseMistakeQuestion", { id: 13007, data_type: 1 }, 1);
  expect((await school.requests("POST", "/api/app/myExam/errorCard"))[0]?.body).toEqual({
    type: 1,
    point_id: 13007,
  });
  await press("74 000");
  expect(await school.requests("POST", "/api/app/myExam/quesRemove")).toEqual([]);
  await fireEvent.press(screen.getByLabelText("移出错题集"));
  await wait(0);
  expect(overlays.toast?.text).toBe("移除成功");
});

test("favourites are graded in the same way, without using up free answers", async () => {
  const school = await open("practiseCollectionQuestion", { is_all: 1 }, 1);
  await press("下一题");
  await press("下一题");
  expect(overlays.toast?.text).toBe("当前已是最后一题！");
  // The notice left the learner on the second question, the fill-in. It is confirmed without any
  // text and graded all the same.
  await press("确认");
  expect(screen.getByText(/我的答案/)).toBeTruthy();
  await press("下一题");
  // Before the answer, 下一题 gave a notice here; once the last question is graded, it offers the way
  // back.
  expect(screen.getByText("返回")).toBeTruthy();
  expect(await school.requests("POST", "/api/app/question/error/setErrorCount")).toEqual([]);
});
