/*
 * Drives the homework pages through the app against a test school, from the list to the report,
 * including refused hand-ins, slow replies and homework that was taken back. A test usually
 * changes the school's data or prepares a reply, presses texts on the screen, and then checks the
 * route, the screen or what the school has stored. In several tests the delays and waits decide
 * whether a reply comes before or after a press, so they have to be changed together.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { overlays } from "../../core/dialogs/overlays";
import { globalRouter } from "../../core/router/RouterManager";
import { globalStore } from "../../school/globalStore";
import { openStores, signIn } from "../../school/testStores";
import { has, openAsLearner, openScreen, press, shown, wait } from "../../shell/testApp";
import { MediaPickerHelper } from "../../ui/upload/MediaPickerHelper";
import { isUrgent } from "./HomeworkItemView";

test("homework is answered, handed in and gone from the list", async () => {
  const school = await openAsLearner("homework");
  // Puts the deadline 9999 seconds ahead, in Unix seconds, so that it can't pass during the test.
  await school.change({ homeworks: { 3: { end_time: Date.now() / 1000 + 9999 } } });
  // Two questions are answered and one is left open. This fits the prompt about one open question
  // and the 67% for two right out of three.
  await press("试讲前的自查", "立即答题", "《学记》", "正确");
  await press("交卷");
  expect(screen.getByText("还有1道题未做，确认交卷吗？")).toBeTruthy();
  await press("确定");
  expect(shown()).toBe("homeworkReport");
  expect(screen.getByText("正确率：67%")).toBeTruthy();
  const [report] = await school.requests("POST", "/api/app/user/homework/storeReport");
  expect(report?.body).toEqual({ report_id: 3, answer_time: expect.any(Number) });

  await press("查看详情");
  expect(screen.getByText(/平均正确率/)).toBeTruthy();
  // Holds back the detail for 9 seconds, longer than the three steps of a second each below. What
  // the page shows meanwhile has to come from the event of the hand-in.
  await school.answer({ path: "/api/app/user/homework/detail", delay: 9000, times: 2 });
  // The three steps back lead from the analysis to the report, the detail page and the list. The
  // page where the answers were given isn't among them, as the report has replaced it.
  for (let step = 0; step < 3; step++) {
    await act(async () => globalRouter.goBack());
    await wait(1000);
    // The homework's page has nothing to answer any more, even before the school says so.
    expect(screen.queryByText("立即答题")).toBeNull();
  }
  expect(shown()).toBe("homework");
  expect(screen.getByText("待提交(2)")).toBeTruthy();
  expect(screen.queryByText("试讲前的自查")).toBeNull();
});

const BUSY = { code: 201, msg: "系统繁忙" };
// Each row has a title, the prepared replies, the page expected at the end and whether handing in
// again is offered. A school that is busy once still ends at the report, and a passed deadline
// ends at the detail page. A code of 0 or a 502 leaves the learner on the answering page with a
// button to try again.
test.each([
  ["once, since it is busy", [BUSY], "homeworkReport", false],
  ["for good", [{ code: 201, msg: "作业截止日期已过", times: 9 }], "homeworkDetail", false],
  ["by a broken server", [{ code: 0, msg: "服务器错误", times: 9 }], "answer", true],
  ["without an answer", [{ status: 502, text: "", times: 9 }], "answer", true],
])("homework that is due goes in; refused %s", async (_, answers, route, isOfferedAgain) => {
  const school = await openAsLearner("homework");
  // The deadline is at most 20 seconds away, so it passes during the first wait below. Nobody
  // presses the hand-in button in this test: the work has to go in by itself.
  await school.change({ homeworks: { 3: { end_time: Math.floor(Date.now() / 1000) + 20 } } });
  await press("试讲前的自查", "立即答题");
  for (const answer of answers)
    await school.answer({ path: "/api/app/user/homework/storeReport", ...answer });
  await wait(20_000);
  // Another 12 seconds in steps of 3, which give further attempts and the change of page time to
  // happen before the result is read.
  for (let step = 0; step < 4; step++) await wait(3000);
  expect([shown(), has("重新交卷")]).toEqual([route, isOfferedAgain]);
});

test("the explanation of a short answer waits until a teacher has marked it", async () => {
  await openAsLearner("answer", { id: 4, is_analysis: 1, status: 2 });
  expect(screen.getByText("解析")).toBeTruthy();
  // Goes four questions on, to one that has a reference answer. The explanation seen at the start
  // must be missing there.
  await press("下一题", "下一题", "下一题", "下一题");
  expect(screen.getByText("参考答案")).toBeTruthy();
  expect(screen.queryByText("解析")).toBeNull();
});

// Each row names what hangs, the last part of its endpoint, and the presses that follow the second
// answer. The steps for a hand-in include the confirmation.
test.each([
  ["a hand-in", "storeReport", ["交卷", "确定"]],
  ["an answer", "storeQuestion", ["交卷"]],
])("a learner who logs out while %s hangs isn't led to the sign-in", async (_, name, steps) => {
  const school = await openAsLearner("homework");
  await school.change({ homeworks: { 3: { end_time: Date.now() / 1000 + 9999 } } });
  await press("试讲前的自查", "立即答题", "《学记》");
  const path = `/api/app/user/homework/${name}`;
  // Each of the three failures takes 5 seconds, so the learner is logged out before the first one
  // arrives. The two waits at the end add up to 18 seconds and outlast all three, 15 seconds in a
  // row.
  await school.answer({ path, status: 502, delay: 5000, times: 3 });
  await press("正确", ...steps);
  await act(async () => {
    globalStore.accountStore.loginOut();
    globalRouter.popToRoot("home");
  });
  await wait(9000);
  await wait(9000);
  expect(shown()).toBe("index");
});

// `before` is pressed while the first answer is still being saved, `after` when that reply is due.
// `text` is what the field then holds: in the first case the page has moved on to the second
// question, whose text is empty, and in the other it still shows the first.
test.each([
  ["the album is open", ["从手机相册选择"], [], ""],
  ["the learner is about to open the album", [], ["从手机相册选择"], "见图"],
])(
  "a picture belongs to the question where it was asked for, also when the next one comes while %s",
  async (_, before, after, text) => {
    const school = await openAsLearner("homework");
    // Takes two questions of the same type, so that both have a text field and pictures and a
    // picture could end up with the wrong one.
    const [first, second] = Object.values((await school.data()).questions)
      .filter(({ ques_type }) => ques_type === 5)
      .map(({ id }) => id) as [number, number];
    // The second question already has a picture, so a mix-up would show as a change to this
    // answer.
    const own = JSON.stringify({ content: "", images: ["http://school.test/own.png"] });
    await school.change({
      homeworks: {
        3: {
          end_time: Date.now() / 1000 + 9999,
          sections: [{ name: "", introduce: "", score: 0, question_ids: [first, second] }],
          answers: { [second]: { user_answer: own } },
        },
      },
    });
    // Replaces the picker once with one that hands over a file after 5 seconds. The save is held
    // back for only 3, so with the album already open the next question is on show when the
    // picture arrives.
    jest
      .spyOn(MediaPickerHelper, "showOpenImagePicker")
      .mockImplementationOnce(async (onPicked) => {
        await new Promise((resolve) => setTimeout(resolve, 5000));
        await onPicked([new File(["picture"], "a.png", { type: "image/png" })]);
      });
    await press("试讲前的自查", "立即答题");
    const answer = () => screen.getByLabelText("请输入答案");
    await fireEvent.changeText(answer(), "见图");
    await school.answer({ path: "/api/app/user/homework/storeQuestion", delay: 3000 });
    await fireEvent.press(screen.getByText("下一题"));
    await wait(200);
    await fireEvent.press(screen.getByLabelText(/^添加图片/));
    await press(...before);
    await wait(4000);
    await press(...after);
    await wait(6000);
    expect(answer().props.value).toBe(text);
    await press("下一题");
    const answers = (await school.data()).homeworks[3]?.answers;
    // The uploaded picture has to be stored with the first answer, next to its text, and the
    // second answer has to be exactly what it was.
    expect([answers?.[first]?.user_answer, answers?.[second]?.user_answer]).toEqual([
      '{"content":"见图","images":["http://school.test/demo/uploads/1"]}',
      own,
    ]);
  },
);

test.each([
  ["answers at once", 0],
  ["is slow", 3000],
])(
  "what is written here leaves a picture of another device, where the school %s",
  async (_, delay) => {
    const school = await openAsLearner("answer", { id: 2 });
    await press("下一题", "下一题");
    const answer = () => screen.getByLabelText("请输入答案");
    await fireEvent.changeText(answer(), "一");
    await press("下一题", "上一题");
    const stored = (content: string) => JSON.stringify({ content, images: ["/photo.png"] });
    // Plays the other device by writing to the school's data directly: the text stays the same,
    // but a picture is added that wasn't entered on this page.
    await school.change({
      homeworks: { 2: { answers: { 12115: { user_answer: stored("一") } } } },
    });
    await wait(3000);
    // The delay applies to reading the question as well as to storing the answer, so the result
    // mustn't depend on how fast either reply comes.
    for (const name of ["question", "storeQuestion"])
      await school.answer({ path: `/api/app/user/homework/${name}`, acts: true, delay });
    await fireEvent.changeText(answer(), "一二");
    await press("下一题");
    await wait(7000);
    // Both changes have to survive: the longer text from this page and the picture from the other
    // device.
    expect((await school.data()).homeworks[2]?.answers[12115]?.user_answer).toBe(stored("一二"));
  },
);

// Each row has a title, the homework's state, the page expected after a press and parameters of
// its route. The report gets `status: 1` although the homework's state is 2, because it is passed
// the state of the tab, here the first one. The homework taken back stays on the list.
test.each([
  ["to be handed in", 1, "homeworkDetail", {}],
  ["waiting for the teacher", 2, "homeworkReport", { status: 1 }],
  ["expired", 4, "homeworkDetail", {}],
  ["taken back", 5, "homework", {}],
])("a row leads on by its state: %s", async (_, status, route, params) => {
  const { school } = openStores();
  await signIn(school);
  // `arrange_detail` comes as an empty array instead of an object, and the card still has to be
  // drawn.
  const row = { id: 9, hw_name: "作业", status, hw_type: 2, arrange_detail: [], hw_class_type: 3 };
  await school.answer({ path: "/api/app/user/homework/list", data: { list: [row] } });
  await openScreen("homework");
  expect(screen.getByText("课次类型：班课")).toBeTruthy();
  await press("作业");
  expect(globalRouter.getCurrentRoute()).toMatchObject({ name: route, params });
});

test("a homework is answered by the id of its page", async () => {
  const { school } = openStores();
  await signIn(school);
  // The reply carries the id 99 although the page was opened for 3. The button has to go by the
  // route's id, or the learner would answer another homework.
  await school.answer({ path: "/api/app/user/homework/detail", data: { id: 99, status: 1 } });
  await openScreen("homeworkDetail", { id: 3 });
  await press("立即答题");
  expect(globalRouter.getCurrentRoute()).toMatchObject({ name: "answer", params: { id: 3 } });
  // The card is requested once, although the question side and the hand-in side can both ask for
  // it: `cardOf` gives them the same promise while it loads.
  expect(await school.requests("POST", "/api/app/user/homework/scantron")).toHaveLength(1);
});

test("whoever goes back while overdue homework still loads stays on the page below", async () => {
  const school = await openAsLearner("homework");
  await press("试讲前的自查");
  // The deadline passes only after the detail page has opened, so it is the answering page that
  // meets the overdue homework.
  await school.change({ homeworks: { 3: { end_time: Date.now() / 1000 - 9 } } });
  // The card takes 3 seconds, so the learner has gone back before it arrives. The six seconds of
  // waiting below cover the reply and whatever it might still set off.
  await school.answer({ path: "/api/app/user/homework/scantron", delay: 3000 });
  await press("立即答题");
  await act(async () => globalRouter.goBack());
  for (let second = 0; second < 6; second++) await wait(1000);
  // Leaving the answering page must cancel its own way back: a second step would end on the list,
  // and a toast would speak of a page that is gone.
  expect([shown(), overlays.toast]).toEqual(["homeworkDetail", null]);
});

test("a homework that was taken back shows no report", async () => {
  await openAsLearner("homeworkReport", { id: 8 });
  expect(overlays.toast?.text).toBe("该作业已被撤回");
  // As long as `READING_TIME` on the report page, after which the page is left. The toast is
  // checked before that.
  await wait(1000);
  expect(shown()).not.toBe("homeworkReport");
});

test("ranks that need a teacher wait for their day", async () => {
  await openAsLearner("homeworkReport", { id: 4 });
  expect(screen.getByText(/公布排名$/)).toBeTruthy();
  expect(screen.getAllByText("打败了??的人")).toHaveLength(2);
  // This ranking can't be opened yet, so the press must leave the report on show. The ranking of
  // the objective questions is open already and leads on.
  await press("总分排名");
  expect(shown()).toBe("homeworkReport");
  await press("客观题排名");
  expect(globalRouter.getCurrentRoute()).toMatchObject({
    name: "practiseRank",
    params: { report_id: 4, type: 3, isFromHomework: 1 },
  });
});

test("once it is marked, a homework tells whom the learner has left behind in each ranking", async () => {
  await openAsLearner("homeworkReport", { id: 5 });
  const beaten = screen.getAllByText(/^打败了/).map(({ props }) => props.children);
  // A share of 0% is a result as well: after marking it has to appear as a number, not as the
  // question marks of a ranking still to come.
  expect(beaten).toEqual(["打败了60%的人", "打败了70%的人", "打败了0%的人"]);
});

// Tests the borders: a full day left isn't urgent, one second less is, and at the deadline itself
// it no longer is. The fixed `now` of 1000 keeps the clock out of it.
test.each([
  [86400, false],
  [86399, true],
  [0, false],
])("%i seconds before its end a homework is urgent: %s", (left, expected) => {
  expect(isUrgent(1000 + left, 1000)).toBe(expected);
});
