/*
 * Checks the way from a teacher's week to a booked period, with lost answers, refusals and changed
 * addresses, and the hours sent when teachers are searched. The tests sign in to a test school,
 * press visible texts, and then look at the shown route, the toast or the requests that arrived.
 * An answer set with `school.answer` has to be in place before the step that sends the request.
 * The waits let requests and timers finish before anything is expected.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { overlays } from "../../core/dialogs/overlays";
import { pathOf, resolvePath } from "../../core/router/linkPaths";
import { globalRouter } from "../../core/router/RouterManager";
import { openStores, signIn } from "../../school/testStores";
import { openAsLearner, openScreen, shown, wait } from "../../shell/testApp";
import { PeriodTeacherListStore } from "./search/PeriodTeacherListStore";

/**
 * Price, type and both times are numbers, so the store takes them as they are and doesn't ask the
 * school for the period. The times are 3600 seconds apart: a lesson of one hour.
 */
const PERIOD = {
  ...{ invite_course_id: 1, teacher_id: 5, section_price: 1, type: 1 },
  ...{ start_play: 1767236400, end_play: 1767240000 },
};

const press = async (...texts: string[]) => {
  for (const text of texts) {
    // With several matches the first one is pressed. A text that isn't there makes getAllByText
    // throw, which fails the test at that point.
    const [first] = screen.getAllByText(text);
    if (first) await fireEvent.press(first);
    // Long enough for the event that the store sends 500 ms after a booking was answered.
    await wait(1000);
  }
};

test("a period is paid with the hours of a package, and is the learner's from then on", async () => {
  const { school } = openStores();
  await signIn(school);
  await openScreen("PeriodsTeacherDetail", { teacher_id: 5 });
  await fireEvent.press(screen.getByLabelText("下一周"));
  await wait(0);
  // Counted before the booking, to be compared with the count afterwards.
  const free = screen.getAllByText("立即预约").length;
  await press("立即预约", "科目");
  expect(overlays.toast?.text).toBe("请先选择课时包");
  // The package has to come first: confirming it clears the category and the subject.
  for (const field of ["课时包", "年级", "教学分类", "科目"]) await press(field, "确认");
  await press("确定");
  expect(shown()).toBe("appointSuccess");
  const [booking] = await school.requests("POST", "/api/app/inviteTeacher/inviteTeacherCourse");
  expect(booking?.body).toMatchObject({ teacher_id: 5, chapter_id: "" });

  // The success page took the form's place, so one step back leads to the teacher's page, which
  // has to show the new state of the period.
  await act(async () => globalRouter.goBack());
  await wait(1000);
  expect(screen.getAllByText("立即预约")).toHaveLength(free - 1);
  expect(screen.getByText("已预约")).toBeTruthy();
});

test("a booking that went through without an answer is found at the next press", async () => {
  const school = await openAsLearner("PeriodsTeacherDetail", { teacher_id: 5 });
  await fireEvent.press(screen.getByLabelText("下一周"));
  await wait(0);
  await press("立即预约");
  for (const field of ["课时包", "年级", "教学分类", "科目"]) await press(field, "确认");
  const lost = { status: 502, text: "" };
  const path = "api/app/inviteTeacher/inviteTeacherCourse";
  // The school carries out the booking, but its answer is lost.
  await school.answer({ path, acts: true, ...lost });
  // The look into the teacher's week fails too, so the first press can't find out that the booking
  // went through, and the form stays.
  await school.answer({ path: "api/app/inviteTeacher/getInviteCourseList", ...lost });
  await press("确定");
  expect(shown()).toBe("periodsClassAction");
  // By now the school answers again, and its week shows the period as the learner's.
  await press("确定");
  expect(shown()).toBe("appointSuccess");
});

test("a period that the learner has booked already isn't called taken", async () => {
  const school = await openAsLearner("PeriodsTeacherDetail", { teacher_id: 5 });
  await fireEvent.press(screen.getByLabelText("下一周"));
  await wait(0);
  await press("立即预约");
  for (const field of ["课时包", "年级", "教学分类", "科目"]) await press(field, "确认");
  const path = "api/app/inviteTeacher/inviteTeacherCourse";
  // The school books and still answers with a refusal. The store then finds the learner's own id
  // on the period and goes on to the success page instead of showing the warning.
  await school.answer({ path, acts: true, data: { error: "该时段刚被约走了" } });
  await press("确定");
  expect(shown()).toBe("appointSuccess");
});

test("a link can't change what a period costs, nor when it is", async () => {
  await openAsLearner("PeriodsTeacherDetail", { teacher_id: 5 });
  await fireEvent.press(screen.getByLabelText("下一周"));
  await wait(0);
  await press("立即预约");
  const { params } = globalRouter.getCurrentRoute() ?? {};
  const time = screen.getByText(/^\d{4}\/\d\d\/\d\d /).props.children;
  // Going through an address turns the numbers into texts. The store's typeof checks then fail,
  // and it asks the school for the price and the times.
  const follow = async (changes: object) => {
    const link = resolvePath(pathOf("periodsClassAction", { ...params, ...changes }));
    await act(async () => globalRouter.follow("periodsClassAction", link?.params, "replace"));
    await wait(1000);
  };
  // Neither zero counts: the price comes from the teacher, the end from the period found by its
  // id.
  await follow({ section_price: 0, end_play: 0 });
  expect(screen.getByText("1课时")).toBeVisible();
  expect(screen.getByText(time)).toBeVisible();
  // 7 * 24 * 3600 is 604800 seconds, so the store looks one week further on, where no period has
  // this id.
  await follow({ start_play: Number(params?.start_play) + 7 * 24 * 3600 });
  expect(screen.getByText("该时段不存在")).toBeVisible();
});

test("the week moves only when its periods have come", async () => {
  const school = await openAsLearner("PeriodsTeacherDetail", { teacher_id: 5 });
  // Spoils the first press alone: today stays in view, and the second press moves on.
  await school.answer({ path: "api/app/inviteTeacher/getInviteCourseList", status: 502 });
  await fireEvent.press(screen.getByLabelText("下一周"));
  await wait(0);
  expect(screen.getByText("今")).toBeTruthy();
  await fireEvent.press(screen.getByLabelText("下一周"));
  await wait(0);
  expect(screen.queryByText("今")).toBeNull();
  expect(screen.getByRole("radio", { checked: true })).toBeTruthy();
});

test("packages without a grade and a category are booked without them", async () => {
  const { school } = openStores();
  await signIn(school);
  // Only a value of 1 for is_set_chapters loads an outline, so no lesson row appears here.
  const item = { contracts_item_id: 40, subject_id: 3, sub_name: "物理", is_set_chapters: 2 };
  const nothing = { grade_id: 0, grade_name: "", classify_id: 0, classify_name: null };
  await school.answer({
    path: "api/app/inviteTeacher/optionalContracts/5",
    data: [{ contracts_id: 7, contracts_title: "春季包", ...nothing, contracts_item: [item] }],
  });
  await openScreen("periodsClassAction", PERIOD);
  // The grade isn't asked for, as no package names one. The category is, because without a chosen
  // package the store can't tell yet that there is none.
  await press("确定");
  expect(overlays.toast?.text).toBe("请选择分类");
  for (const field of ["课时包", "科目"]) await press(field, "确认");
  expect(screen.queryByText("请选择")).toBeNull();
  const path = "api/app/inviteTeacher/inviteTeacherCourse";
  await school.answer({ path, data: {} });
  await press("确定");
  expect(shown()).toBe("appointSuccess");
});

test("a learner who goes back while a period is booked stays on the page that they have gone back to", async () => {
  const school = await openAsLearner("periodAppointment");
  await act(async () => globalRouter.redirect("periodsClassAction", PERIOD));
  await wait(1000);
  for (const field of ["课时包", "年级", "教学分类", "科目"]) await press(field, "确认");
  const path = "api/app/inviteTeacher/inviteTeacherCourse";
  await school.answer({ path, data: {}, delay: 500 });
  // Pressed directly, since `press` would wait until after the delayed answer, and the learner has
  // to leave before it comes.
  await fireEvent.press(screen.getByText("确定"));
  await act(async () => globalRouter.goBack());
  await wait(3000);
  expect(shown()).toBe("periodAppointment");
  // Leaving doesn't take the booking back: it was sent, once.
  expect(await school.requests("POST", `/${path}`)).toHaveLength(1);
});

test("with another package the subject has to be chosen again, and a refusal keeps what was chosen", async () => {
  const { school } = openStores();
  await signIn(school);
  // Both items have the same subject, and the store takes the last match. That is why the outline
  // is set for item 41 and the booking is expected to carry 41.
  const pack = (contracts_id: number, contracts_title: string, subject_id: number) => ({
    contracts_id,
    contracts_title,
    grade_id: 1,
    grade_name: "高一",
    classify_id: 2,
    classify_name: "理科",
    contracts_item: [
      { contracts_item_id: 40, subject_id, sub_name: "物理", is_set_chapters: 1 },
      { contracts_item_id: 41, subject_id, sub_name: "物理", is_set_chapters: 1 },
    ],
  });
  await school.answer({
    path: "api/app/inviteTeacher/optionalContracts/5",
    data: [pack(7, "春季包", 3), pack(8, "秋季包", 4)],
  });
  // The chapter without children adds no lessons. Two answers are needed because the subject is
  // confirmed twice, and the outline is loaded both times.
  await school.answer({
    path: "api/app/inviteTeacher/optionalChapter/41",
    data: [{}, { children: [{ id: 9, title: "第一课" }] }],
    times: 2,
  });
  await openScreen("periodsClassAction", PERIOD);
  for (const field of ["课时包", "年级", "教学分类", "科目", "预约课时"])
    await press(field, "确认");
  expect(screen.getByText("第一课")).toBeTruthy();

  await press("课时包", "确认");
  // Category and subject are empty again. The grade is kept, and so is the lesson, until a subject
  // is confirmed.
  expect(screen.getAllByText("请选择")).toHaveLength(2);
  await press("预约课时");
  expect(overlays.toast?.text).toBe("请先选择科目");
  await press("确定");
  expect(overlays.toast?.text).toBe("请选择分类");

  for (const field of ["教学分类", "科目"]) await press(field, "确认");
  const path = "api/app/inviteTeacher/inviteTeacherCourse";
  await school.answer({ path, data: { error: "课时不足" } });
  await press("确定");
  // The one empty row is the lesson, which confirming the subject has cleared; the refusal itself
  // clears nothing. The booking therefore goes out with an empty chapter_id.
  expect([shown(), screen.getAllByText("请选择").length]).toEqual(["periodsClassAction", 1]);
  expect(screen.getByText("课时不足")).toBeTruthy();
  const [sent] = await school.requests("POST", `/${path}`);
  expect(sent?.body).toMatchObject({ contracts_item_id: 41, chapter_id: "" });
});

/**
 * The fixed offset makes the result independent of the time zone in which the tests run. The
 * division turns milliseconds into seconds.
 */
const seconds = (time: string) => String(new Date(`2031-03-08T${time}+08:00`).getTime() / 1000);

// After the name come the date and hours that are set, then the two bounds expected in the query.
// A missing hour becomes the first or last second of the day, so a day alone spans 86399 seconds.
// Without a date both bounds stay empty.
test.each([
  ["any time", "", "", "", "", ""],
  ["a day", "2031-03-08", "", "", seconds("00:00:00"), seconds("23:59:59")],
  ["from an hour on", "2031-03-08", "18:30", "", seconds("18:30"), seconds("23:59:59")],
  ["until an hour", "2031-03-08", "", "09:00", seconds("00:00:00"), seconds("09:00")],
])("teachers are looked for at %s", async (_, date, startTime, endTime, start_time, end_time) => {
  const { school } = openStores();
  const store = new PeriodTeacherListStore();
  store.setDate(date);
  store.setTimes({ startTime, endTime });
  await store.fetch(1);
  const [asked] = await school.requests("GET", "/api/app/inviteTeacher");
  expect(asked?.query).toMatchObject({ start_time, end_time, teacher_name: "", page: "1" });
});
