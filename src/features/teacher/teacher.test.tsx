/*
 * Runs the teacher screens in the test app against a simulated school. Tests change the school's
 * data or set its next answers, open a screen, press texts as a learner would, and check what is
 * shown or which route was opened. They cover booking, questions, votes and reviews.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { overlays } from "../../core/dialogs/overlays";
import { globalRouter } from "../../core/router/RouterManager";
import { openStores, signIn } from "../../school/testStores";
import {
  openAsLearner,
  opened,
  openScreen,
  press,
  pressBack,
  shown,
  wait,
} from "../../shell/testApp";

/** Not exact, since titles have a tag before them. */
const has = (text: string) => screen.queryAllByText(text, { exact: false }).length > 0;

// Columns: the case, the teacher's id, whether the reviews tab shows, the buttons, and the route
// that the first button opens.
test.each([
  ["who takes no bookings", 7, false, [], undefined],
  ["with lesson hours", 8, true, ["立即预约"], ["PeriodsTeacherDetail", { teacher_id: 8 }]],
  ["with paid lessons", 2, true, ["立即预约"], ["appointment_plan", { id: 2 }]],
  ["with both", 1, true, ["计费约课", "课时约课"], ["appointment_plan", { id: 1 }]],
] as const)("a teacher %s", async (_, id, isRated, buttons, target) => {
  await openAsLearner("teacherDetail", { id });
  await wait(300);
  expect(has("学员评价")).toBe(isRated);
  // With both ways of booking, the buttons have names of their own, so 立即预约 must be missing.
  expect(has("立即预约")).toBe([...buttons].some((text) => text === "立即预约"));
  expect(has("课时约课")).toBe(buttons.length === 2);
  const [first] = buttons;
  // The teacher without bookings has no button to press, so that case ends here.
  if (!first) return;
  await press(first);
  expect(opened()).toEqual([target?.[0], expect.objectContaining(target?.[1])]);
});

// Three ids are in play: 1 for the teacher, 41 for the inviteTeacher record and 42 for its
// teacher_id. Questions and lesson hours must go to 42, paid lessons to 1, and nothing to 41.
test("a teacher who takes bookings under another id is reached by the right one everywhere", async () => {
  const { school } = openStores();
  await signIn(school);
  const known = { teacher_name: "沈知秋", level_name: "金牌讲师", age: 38, teach_age: 12 };
  const teacher = { id: 1, ...known, is_consult: 1, tag_content: "幽默,耐心" };
  // Has no name, age or tags, yet the page must show them, so they have to come from teacher. Its
  // 9 years of teaching must win over the 12 there.
  const inviteTeacher = { id: 41, teacher_id: 42, teach_age: 9 };
  await school.answer({ path: "api/app/teacher/1", times: 9, data: { teacher, inviteTeacher } });
  await openScreen("teacherDetail", { id: 1 });
  for (const text of ["沈知秋", "38岁  |  9年教龄", "幽默", "耐心"]) expect(has(text)).toBe(true);
  for (const [text, ...target] of [
    ["咨询中心", "consultingCenter", { id: 42 }],
    ["课时约课", "PeriodsTeacherDetail", { teacher_id: 42 }],
    ["计费约课", "appointment_plan", { id: 1 }],
  ] as const) {
    await press(text);
    expect(opened()).toEqual(target);
    // Goes back so that the next button is pressed on the teacher's page again.
    await pressBack();
    await wait(1000);
  }
});

// Teacher 2 gets a booking button in the table above. With this setting the button goes, but the
// reviews stay, since the tabs don't depend on the switch.
test("a school without paid lessons offers none", async () => {
  const { school } = openStores();
  await signIn(school);
  await school.change({ config: { project_common_setting: { switch_oto_module: 2 } } });
  await openScreen("teacherDetail", { id: 2 });
  await wait(300);
  expect([has("学员评价"), has("立即预约")]).toEqual([true, false]);
});

// Follows one question from the empty form to its deletion, with the counts of the list as proof:
// 0 waiting at first, 1 after publishing, 0 again at the end.
test("a learner asks a teacher, and takes the question back", async () => {
  const school = await openAsLearner("consultingCenter", { id: 3 });
  await wait(300);
  expect([has("已回复(1)"), has("待回复(0)")]).toEqual([true, true]);
  await press("我要咨询");
  // The form is empty here, so the missing subject is reported first; the missing content is
  // reported once the subject is there.
  await press("发布");
  expect(overlays.toast?.text).toBe("请填写咨询的主题");
  await fireEvent.changeText(screen.getByLabelText("咨询主题"), "面试穿什么");
  await press("发布");
  expect(overlays.toast?.text).toBe("请输入咨询的内容");
  await fireEvent.changeText(screen.getByLabelText("咨询内容"), "需要穿正装吗？");
  // A refusal by the school, and then a failed request, must both leave the learner on the form.
  await school.answer({ path: "api/app/teacher/consult/addConsult", code: 201, msg: "请稍后再试" });
  await press("发布");
  expect(shown()).toBe("consultation");
  await school.answer({ path: "api/app/teacher/consult/addConsult", status: 502 });
  await press("发布");
  expect([overlays.toast?.text, shown()]).toEqual(["请检查网络设置，或稍微再试", "consultation"]);
  await school.answer({ path: "api/app/teacher/consult/addConsult", delay: 500 });
  // Pressed twice while the answer is held back for 500 ms. A count of 1 afterwards shows that
  // just one question was published.
  await fireEvent.press(screen.getByText("发布"));
  await press("发布");
  expect([shown(), has("面试穿什么"), has("待回复(1)")]).toEqual(["consultingCenter", true, true]);
  // A form that is opened after publishing must start empty, without the texts of the last
  // question.
  await press("我要咨询");
  for (const field of ["咨询主题", "咨询内容"])
    expect(screen.getByLabelText(field).props.value).toBe("");
  await pressBack();
  await wait(1000);

  await press(/面试穿什么/);
  expect(shown()).toBe("consultationDetail");
  await fireEvent.press(screen.getByText("删除"));
  await press("确认");
  expect([shown(), has("面试穿什么"), has("待回复(0)")]).toEqual(["consultingCenter", false, true]);
});

// The first vote is refused, so the count stays at 0. The second takes it to 1, and the third
// takes the vote back to 0.
test("a vote counts once the school has taken it", async () => {
  const school = await openAsLearner("consultingCenter", { id: 2 });
  await wait(300);
  // Finding the button by its count checks the count as well: the lookup throws if the label has
  // another number.
  const vote = async (before: number) => {
    await fireEvent.press(screen.getByLabelText(`点赞 ${before}`));
    await wait(100);
  };
  await school.answer({ path: "api/app/teacher/consult/upvoteStatus", code: 201, msg: "太快了" });
  await vote(0);
  await vote(0);
  await vote(1);
  expect(screen.getByLabelText("点赞 0")).toBeTruthy();
});

test("a vote whose answer is lost counts on the question's own page, too", async () => {
  const school = await openAsLearner("consultationDetail", { data: { id: 7, teacher_id: 2 } });
  const path = "api/app/teacher/consult/upvoteStatus";
  // The school carries out the vote, but its answer is a 502 with no text. The page can't read the
  // outcome from that answer and must still arrive at 1.
  await school.answer({ path, acts: true, status: 502, text: "" });
  await fireEvent.press(screen.getByLabelText("点赞 0"));
  await wait(300);
  expect(screen.getByLabelText("点赞 1")).toBeTruthy();
});

test("a vote whose answer is lost is found on a later page of the questions", async () => {
  const school = await openAsLearner("home");
  const { consultations } = await school.data();
  const question = { ...consultations[7], teacher_id: 2, created_at: 1 };
  // Makes 25 questions with the ids 100 to 124. The test opens the last id, so looking through a
  // first page alone must not be enough to find it.
  const many = Array.from({ length: 25 }, (_, index) => [
    100 + index,
    { ...question, id: 100 + index },
  ]);
  await school.change({ consultations: Object.fromEntries(many) });
  await act(async () =>
    globalRouter.redirect("consultationDetail", { data: { id: 124, teacher_id: 2 } }),
  );
  await wait(1000);
  const path = "api/app/teacher/consult/upvoteStatus";
  await school.answer({ path, acts: true, status: 502, text: "" });
  await fireEvent.press(screen.getByLabelText("点赞 0"));
  await wait(300);
  expect(screen.getByLabelText("点赞 1")).toBeTruthy();
});

// The lists are told apart by the state on the questions: both states under all, then only 未回答,
// then only 已回答.
test("the learner's own questions stand below whether they are answered", async () => {
  await openAsLearner("consultingCenter", { myConsult: 1 });
  await wait(300);
  const states = () => [has("未回答"), has("已回答")];
  expect(states()).toEqual([true, true]);
  await press("待回复(1)");
  expect(states()).toEqual([true, false]);
  await press("已回复(2)");
  expect(states()).toEqual([false, true]);
});

test("the learner's own questions show even if the school can't count them", async () => {
  const { school } = openStores();
  await signIn(school);
  // Only the request for the totals fails. The count falls back to 0, while the list, which has a
  // request of its own, still shows its questions.
  await school.answer({ path: "api/app/user/myConsultTotal", code: 500, times: 9 });
  await openScreen("consultingCenter", { myConsult: 1 });
  await wait(300);
  expect(has("全部(0)")).toBe(true);
  expect(has("课后练习第三题没看懂")).toBe(true);
});

test("the reviews of a teacher go on after the first ten", async () => {
  const { school } = openStores();
  const { teacherReviews } = await school.data();
  const [first] = Object.values(teacherReviews);
  // Copies one review 12 times for teacher 2, numbered 第1条 to 第12条, which is two more than the
  // first ten.
  const more = Array.from({ length: 12 }, (_, index) => {
    const id = 100 + index;
    return [id, { ...first, id, teacher_id: 2, content: `第${index + 1}条` }];
  });
  await school.change({ teacherReviews: Object.fromEntries(more) });
  await openScreen("teacherDetail", { id: 2 });
  // Teacher 2 has paid lessons only, so the tab opens straight on the list that loads by pages.
  await press("学员评价", "点击加载更多");
  // The loose match is no problem here: 第1条 isn't contained in 第11条 or 第12条.
  expect([has("第1条"), has("第12条")]).toEqual([true, true]);
});
