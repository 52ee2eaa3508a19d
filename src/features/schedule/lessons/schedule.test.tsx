/*
 * Runs the screens for the schedule, the evaluation and the conversation against a test school
 * whose answers can be delayed or refused. The tests press what a learner would see, by text or
 * label, then check what is shown and which requests were sent. Prepared answers must be in place
 * before the step that asks for them. Where delays matter, the lengths of the waits decide which
 * answers have come by the time of a check.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { globalRouter } from "../../../core/router/RouterManager";
import { openStores, signIn } from "../../../school/testStores";
import { openAsLearner, openScreen, press, shown, wait } from "../../../shell/testApp";

const LIST = "/api/app/arrange/list";

/**
 * Picks the button by its place among those on screen, as the label is the same for each lesson.
 * The empty `nativeEvent` has no position, so the menu is placed from the middle of the window.
 */
const pressMore = async (index = 0) => {
  const buttons = screen.getAllByLabelText("更多");
  await fireEvent.press(buttons[index] as (typeof buttons)[0], { nativeEvent: {} });
  await wait(0);
};

test("lessons are found by kind and filter, and every tab begins without a filter", async () => {
  const school = await openAsLearner("schedule");
  // Takes the newest request for page 1, so further pages that the list may load don't count.
  const lastQuery = async () =>
    (await school.requests("GET", LIST)).findLast(({ query }) => query.page === "1")?.query;
  expect(screen.getByText("第二课时 试讲")).toBeTruthy();
  expect(await lastQuery()).toEqual({ page: "1", type: "1", arrange_type: "1" });

  await press("班课", "班课名称", "教资答辩冲刺班");
  expect(screen.getByText("答辩")).toBeTruthy();
  expect(screen.queryByText("板书")).toBeNull();
  await press("上课方式", "线下面授");
  expect(screen.getByText("当前没有排课数据~")).toBeTruthy();
  const filter = { class_name: "2", class_type: "2" };
  // Lessons of classes are asked for with `type` 2 and `arrange_type` 3; for the other kinds
  // `type` is 1.
  expect(await lastQuery()).toEqual({ page: "1", type: "2", arrange_type: "3", ...filter });

  await press("一对多");
  expect(screen.getByText("小组互评 说课")).toBeTruthy();
  // Neither `class_name` nor `class_type` has followed from the tab before.
  expect(await lastQuery()).toEqual({ page: "1", type: "1", arrange_type: "2" });
});

test("a learner with lessons of only one kind sees neither tabs nor filters", async () => {
  const { school } = openStores();
  await signIn(school);
  // No packages are held here. Otherwise their tab would join the one kind of lessons, and two
  // kinds are enough to show tabs.
  await school.answer({ path: "api/app/arrange/contract/type", data: {} });
  await school.answer({
    path: "api/app/arrange/contract/tab/show",
    data: { has_one_contracts: 1 },
  });
  await openScreen("schedule");
  expect(screen.getByText("第二课时 试讲")).toBeTruthy();
  expect(screen.queryByText("课次状态")).toBeNull();
  // Without tabs the store asks for kind 0, so a lesson of another kind stands in the same list.
  expect(screen.getByText("小组互评 说课")).toBeTruthy();
});

test("a learner with lessons of classes only finds them", async () => {
  const { school } = openStores();
  await signIn(school);
  await school.answer({ path: "api/app/arrange/contract/type", data: {} });
  await school.answer({
    path: "api/app/arrange/contract/tab/show",
    data: { has_team_contracts: 1 },
  });
  // The list for kind 0 leaves out lessons of classes. With those as the only kind the store asks
  // for 3 instead, and its two early requests, for 0 and 1, go unused.
  await openScreen("schedule");
  expect(screen.getByText("答辩")).toBeTruthy();
});

test("where the kinds of lessons can't be loaded, the next try asks for them again", async () => {
  const { school } = openStores();
  await signIn(school);
  await school.answer({ path: "api/app/arrange/contract/type", status: 502 });
  // Two failures, because the store requests two lists before it knows the kinds. The retry then
  // meets ordinary answers for both the kinds and the lessons.
  await school.answer({ path: LIST.slice(1), status: 502, times: 2 });
  await openScreen("schedule");
  expect(screen.queryByText("班课")).toBeNull();
  await press("重试");
  expect(screen.getByText("班课")).toBeTruthy();
});

test("the lessons don't wait for their kinds", async () => {
  const { school } = openStores();
  await signIn(school);
  // The store waits for three answers together, so this slow one holds back the tabs. The list
  // goes on after one second with kind 0, which mixes the kinds.
  await school.answer({ path: "api/app/arrange/class", delay: 5000 });
  await openScreen("schedule");
  expect(screen.getByText("第二课时 试讲")).toBeTruthy();
  expect(screen.getByText("小组互评 说课")).toBeTruthy();
  // Now the kinds arrive and the first tab stands for kind 1 rather than 0. `visits` grows, and a
  // new list without the lesson for several learners takes the place of the mixed one.
  await wait(5000);
  expect(screen.getByText("班课")).toBeTruthy();
  expect(screen.queryByText("小组互评 说课")).toBeNull();
});

test.each([
  ["for one learner", [], { type: 1, student_times_id: 4_000_002 }],
  ["of a class", ["班课"], { type: 2, student_times_id: 4_000_004 }],
])("leave from a lesson %s is asked for once, and shows", async (_, tabs, leave) => {
  const school = await openAsLearner("schedule");
  await press(...tabs);
  const cancelled = () => screen.queryAllByText("已取消").length;
  // The list may hold cancelled lessons from the start, so only the difference counts.
  const before = cancelled();
  await pressMore();
  await press("请假", "确定");
  expect(cancelled()).toBe(before + 1);
  const [asked] = await school.requests("POST", "/api/app/arrange/leave");
  // `toEqual` on the whole body also proves that nothing but the type and the learner's own id for
  // the lesson is sent.
  expect(asked?.body).toEqual(leave);
});

test("leave that is granted after the kinds of lessons have come shows, too", async () => {
  const { school } = openStores();
  await signIn(school);
  // The kinds take eight seconds and the leave ten, so the list is replaced while the leave is
  // still on its way. The first wait below ends between the two answers, the second after both.
  await school.answer({ path: "api/app/arrange/class", delay: 8000 });
  await openScreen("schedule");
  await school.answer({ path: "api/app/arrange/leave", delay: 10_000 });
  await pressMore();
  await press("请假", "确定");
  await wait(7000);
  expect(screen.getByText("班课")).toBeTruthy();
  expect(screen.getAllByText("已取消")).toHaveLength(1);
  await wait(5000);
  // The second label shows that `onLeave` reached the new list through the ref that the screen
  // holds, not the list in which the leave was asked for.
  expect(screen.getAllByText("已取消")).toHaveLength(2);
});

test("a lesson is evaluated once; a refusal leaves the text", async () => {
  const school = await openAsLearner("schedule");
  // The third button belongs to a lesson that was attended and has no evaluation yet, or the entry
  // pressed next would be missing.
  await pressMore(2);
  await press("评价课次");
  expect(shown()).toBe("scheduleComment");
  await fireEvent.changeText(screen.getByPlaceholderText("请输入对本次课的评价"), "讲得细");
  expect(screen.getByText("3/200")).toBeTruthy();
  // The refusal lies in the `code` of the answer. It is given once, so the second press on the
  // same button succeeds and leads back to the schedule.
  await school.answer({ path: "api/app/arrange/evaluate", method: "POST", code: 201, msg: "稍后" });
  await press("提交评价");
  expect(screen.getByDisplayValue("讲得细")).toBeTruthy();
  await press("提交评价");
  expect(shown()).toBe("schedule");

  await openScreen("scheduleComment", { id: 4_000_001, type: 1, role: "student" });
  expect(screen.getByText("讲得细")).toBeTruthy();
  await press("提交评价");
  // The two are the refused request and the accepted one; the press on the page of a lesson
  // already evaluated has added none.
  expect(await school.requests("POST", "/api/app/arrange/evaluate")).toHaveLength(2);
});

test("a message that is written while another one is on its way is kept, and sent next", async () => {
  const school = await openAsLearner("scheduleCommunicate", { id: 2 });
  const field = () => screen.getByPlaceholderText(/请输入要与老师沟通/);
  const path = "api/app/arrange/chatList/save/2";
  await press("发起沟通");
  await fireEvent.changeText(field(), "第一条");
  await school.answer({ path, delay: 3000 });
  await fireEvent.press(screen.getByText("发布"));
  await fireEvent.press(screen.getByLabelText("关闭"));
  // One second is shorter than the delay of three, so the second text is written while the first
  // is still being sent.
  await wait(1000);
  await press("发起沟通");
  await fireEvent.changeText(field(), "第二条");
  // By now the first message has arrived, and its success mustn't have cleared the newer draft,
  // which the next press sends.
  await wait(3000);
  await press("发布");
  const sent = await school.requests("POST", `/${path}`);
  expect(sent.map(({ body }) => body)).toMatchObject([
    { chat_content: "第一条" },
    { chat_content: "第二条" },
  ]);
});

test("messages about a lesson are read, written and taken back", async () => {
  const school = await openAsLearner("schedule");
  await fireEvent.press(screen.getByLabelText("沟通记录，有未读消息"));
  await wait(1000);
  expect(screen.getByText("板书设计的五个原则.pdf")).toBeTruthy();
  await press("发起沟通");
  await fireEvent.changeText(screen.getByPlaceholderText(/请输入要与老师沟通/), "谢谢老师");
  await fireEvent.press(screen.getByLabelText("关闭"));
  await wait(1000);
  // Nothing is typed again: the draft has to outlive the closing of its window.
  await press("发起沟通", "发布");
  expect(screen.getByText("谢谢老师")).toBeTruthy();
  const [sent] = await school.requests("POST", "/api/app/arrange/chatList/save/2");
  // The pictures travel as JSON text, so a message without one carries "[]" and not an empty list.
  expect(sent?.body).toEqual({ id: 2, user_id: 1, chat_content: "谢谢老师", img_url: "[]" });

  // The teacher's messages have no such button, so the second one found belongs to the learner's
  // newest message.
  const [, own] = screen.getAllByText("删除");
  await fireEvent.press(own as NonNullable<typeof own>);
  await wait(0);
  await press("确定");
  expect(screen.queryByText("谢谢老师")).toBeNull();

  await act(async () => globalRouter.goBack());
  await wait(1000);
  expect(shown()).toBe("schedule");
  // The label depends on `is_read`, so its absence shows that the opened lesson no longer counts
  // as unread.
  expect(screen.queryByLabelText("沟通记录，有未读消息")).toBeNull();
});
