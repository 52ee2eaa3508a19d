/*
 * Checks what pages do when the learner turns away and comes back, either because the app was in
 * the background or because another page lay on top. The whole app runs against a school held in
 * memory: a test opens its stores, then a screen, and then moves the fake clock. Many tests count
 * the requests before and after the return; others look at the text or the fields that are left on
 * the screen.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { formatInBeijing } from "../core/dates/format";
import { schoolNow } from "../core/dates/timeManager";
import { sendEvent } from "../core/events/EventListenerHelper";
import { routeTo } from "../core/router/RouterManager";
import type { RouteName, RouteParams } from "../core/router/routes";
import { LESSON_WATCHED } from "../school/play/playVocabulary";
import { openStores, signIn } from "../school/testStores";
import { WAKING } from "../ui/states/askPatiently";
import {
  comeBack,
  has,
  openAsLearner,
  openScreen,
  press,
  pressBack,
  setAppState,
  wait,
} from "./testApp";

/**
 * In milliseconds, as the fake clock counts.
 */
const DAY = 86_400_000;

/** The learner leaves the app, and comes back later. */
async function leaveFor(time: number): Promise<void> {
  // The time has to pass between the two states, since the pages judge a return by how long it
  // took. The last second lets the answers to the return arrive before a test looks.
  await setAppState("background");
  await wait(time);
  await setAppState("active");
  await wait(1000);
}

// The first column only names the test, the second is the tab's label to press, and the third the
// request by which a renewal is counted.
test.each([
  ["home", "首页", "/api/app/recommend/appIndex"],
  ["study", "学习", "/api/app/myStudy/1"],
])(
  "the %s tab renews when the learner comes back to it after a while, and not at each step back",
  async (_, tab, path) => {
    const { school } = openStores();
    await signIn(school);
    await openScreen("home");
    await press(tab);
    const asked = async () => (await school.requests("GET", path)).length;
    const before = await asked();

    // Two short absences in a row, half a minute in the background and a second under another
    // page, must not add a request.
    await leaveFor(30_000);
    await act(async () => routeTo("setting"));
    await wait(1000);
    await pressBack();
    await wait(1000);
    expect(await asked()).toBe(before);

    // Just over a minute is long enough. One request more, not two, shows that the tab renews once
    // for each return.
    await leaveFor(61_000);
    expect(await asked()).toBe(before + 1);
    // The same wait under another page counts like one in the background, though the app stays
    // active throughout.
    await act(async () => routeTo("setting"));
    await wait(61_000);
    await pressBack();
    await wait(1000);
    expect(await asked()).toBe(before + 2);
  },
);

test.each([
  ["appointmentRecordList", undefined, "/api/app/oto/myInviteCourse/index"],
  ["myClassMeeting", { classId: 7_000_205 }, "/api/app/user/classMeeting/"],
  ["myClassDetail", { id: 7_000_205 }, "/api/app/user/classCalendar/"],
  ["myClassesCourse", { classId: 7_000_205 }, "/api/app/user/classCourse/"],
  ["study", undefined, "/api/app/myStudy/"],
] as const)(
  "%s shows what has become of a lesson whose room has closed",
  async (name, params, path) => {
    const { school } = openStores();
    await signIn(school);
    await openScreen(name, params);
    const asked = async () =>
      (await school.requests()).filter((request) => request.path.startsWith(path)).length;
    // Taken after the page has loaded, so that only requests caused by the event can raise the
    // number. Paths are compared by their beginning, because an id or a tab's number may follow.
    const before = await asked();
    expect(before).toBeGreaterThan(0);
    await act(async () => sendEvent(LESSON_WATCHED));
    await wait(1000);
    expect(await asked()).toBeGreaterThan(before);
  },
);

test("a post of today is one of yesterday when the learner comes back on the next day", async () => {
  const { school } = openStores();
  // The post's time is in seconds, while `Date.now()` gives milliseconds. It is set before the
  // page opens, so the first load already has it.
  await school.change({ posts: { 2: { created_at: Math.floor(Date.now() / 1000) } } });
  await openScreen("community");
  expect(has(/^今天 \d\d:/)).toBe(true);
  await leaveFor(DAY);
  expect(has(/^今天 \d\d:/)).toBe(false);
});

test("a home page that finds no network when the phone wakes is asked for once more", async () => {
  const { school } = openStores();
  await openScreen("home");
  const floors = await school.requests("GET", "/api/app/recommend/appIndex");
  // The answer is laid down after the page has opened well, so that the failure meets the request
  // made on waking.
  await school.answer({ path: "api/app/recommend/appIndex", status: 502, text: "" });
  await leaveFor(DAY);
  await wait(WAKING);
  const all = await school.requests("GET", "/api/app/recommend/appIndex");
  // The requests of the opening are subtracted. Of the two that remain, one comes with the return
  // and fails, and the other is the second try, for which the test waits `WAKING`.
  expect(all.length - floors.length).toBe(2);
});

test("a learner who comes back to the check-in page on the next day is checked in for that day, too", async () => {
  const { school } = openStores();
  await signIn(school);
  await openScreen("sign");
  await wait(1000);
  await leaveFor(DAY);
  // One check-in for the day the page was opened, and one for the day of the return.
  expect(await school.requests("POST", "/api/app/user/integral/sign")).toHaveLength(2);
  expect(has("恭喜获得5积分")).toBe(true);
});

test("a learner who comes back to the study calendar on the next day sees that day, unless they had chosen another one", async () => {
  const { school } = openStores();
  await signIn(school);
  await openScreen("studyCalendar");
  expect(has(/^当日课程/)).toBe(true);
  await leaveFor(DAY);
  expect(has(/^当日课程/)).toBe(true);
  // The day now changes while another page lies on top, and the calendar must move on just as it
  // does after the background.
  await act(async () => routeTo("setting"));
  await wait(DAY);
  await pressBack();
  await wait(1000);
  expect(has(/^当日课程/)).toBe(true);
  // `schoolNow` counts in seconds, so the day is divided by 1000 and 86,400 is taken off.
  const yesterday = formatInBeijing(schoolNow() - DAY / 1000, "yyyy年M月d日");
  // The label may be found more than once, and the first will do. `getAllByLabelText` throws if
  // there is none, so the cast hides no missing element.
  await fireEvent.press(screen.getAllByLabelText(yesterday)[0] as never);
  await leaveFor(DAY);
  // The heading for the current day must be gone: the chosen day has stayed, though the date has
  // moved on.
  expect(has(/^当日课程/)).toBe(false);
});

test.each([
  ["schedule", "/api/app/arrange/list"],
  ["practiseExamMine", "/api/app/test/userTest"],
  ["homework", "/api/app/user/homework/list"],
  ["myClockin", "/api/app/clockIn/myTake/detail"],
  ["couponList", "/api/app/coupon"],
  ["my_ebook", "/api/app/myEbook"],
  ["distributeIncome", "/api/app/distribute/myIncome"],
  ["community", "/api/app/community/post"],
] as const)("%s shows the states of the new day", async (name, path) => {
  const { school } = openStores();
  await signIn(school);
  await openScreen(name);
  const asked = async () => (await school.requests("GET", path)).length;
  // Must be above zero, or the path would not be one that the page asks for when it opens.
  const before = await asked();
  expect(before).toBeGreaterThan(0);
  await leaveFor(DAY);
  expect(await asked()).toBeGreaterThan(before);
});

/**
 * A function, so that each call finds the field as it is drawn at that moment and not as it was
 * before the absence.
 */
const nameField = () => screen.getByLabelText("姓名");

// Each row has a page, its parameters, what the learner does there, and what must still hold a day
// later. The last two are functions because no screen exists yet when the table is built.
test.each<[RouteName, RouteParams, () => Promise<unknown>, () => void]>([
  [
    "addressEdit",
    { id: 1 },
    () => fireEvent.changeText(nameField(), "林妈妈"),
    () => expect(nameField().props.value).toBe("林妈妈"),
  ],
  [
    "orderRefund",
    { order_id: 6, order_type: 2 },
    () => fireEvent.press(screen.getByRole("checkbox")),
    () => expect(screen.getByRole("checkbox")).toBeChecked(),
  ],
])("%s keeps what was written while the learner is away", async (name, params, write, check) => {
  await openAsLearner(name, params);
  await write();
  await leaveFor(DAY);
  check();
});

test("the details that a sign-in waits for stay as they were typed", async () => {
  openStores();
  await openScreen("login");
  await press("密码登录");
  await fireEvent.press(screen.getByRole("checkbox"));
  await fireEvent.changeText(screen.getByPlaceholderText("请输入手机号"), "13800000003");
  await fireEvent.changeText(screen.getByPlaceholderText("请输入密码"), "Abc-1234");
  await press("登录");
  // The nickname is asked for after the sign-in button was pressed, so the sign-in is still under
  // way when the learner leaves.
  await fireEvent.changeText(screen.getByLabelText("昵称"), "小雨");
  await leaveFor(DAY);
  expect(screen.getByLabelText("昵称").props.value).toBe("小雨");
});

test("a piece that is added right after the learner comes back to the checkout counts", async () => {
  const school = await openAsLearner("payConfirm", { id: 602, type: 12 });
  // The answers are slow so that the press below falls while the one for the return is still on
  // its way.
  await school.answer({ path: "api/app/order/shopInfo", delay: 3000, times: 2 });
  // `leaveFor` isn't used here, as its closing second would pass before the press.
  await setAppState("background");
  await wait(DAY);
  await setAppState("active");
  await fireEvent.press(screen.getByLabelText("增加"));
  // Longer than two answers of 3 seconds one after the other, so a late answer with the old number
  // would show by now.
  await wait(7000);
  expect(screen.getByText("x2")).toBeVisible();
});

test("what stands behind a tab is asked for anew only when the learner turns to it", async () => {
  const school = await openAsLearner("practiseRecord");
  // Both tabs are opened once, so both have a list that can grow old. The page ends on AI刷题, whose
  // requests have type 1.
  await press("真题套卷", "AI刷题");
  const asked = async () => {
    const lists = await school.requests("POST", "/api/app/practice/record");
    return lists.map(({ body }) => (body as { type: number }).type);
  };
  await school.forgetRequests();
  await comeBack();
  // Only the tab in view asks on the return. The other follows at its first press, and going back
  // to AI刷题 adds nothing, since it is already fresh.
  expect(await asked()).toEqual([1]);
  await press("真题套卷");
  expect(await asked()).toEqual([1, 2]);
  await press("AI刷题");
  expect(await asked()).toEqual([1, 2]);
});

test.each([
  ["communityPostDetail", { postId: 2, groupId: 1 }, "/api/app/community/post/2"],
  ["newsDetail", { id: 801 }, "/api/app/information/detail"],
] as const)("%s counts its reader once", async (name, params, path) => {
  const school = await openAsLearner(name, params);
  await leaveFor(DAY);
  // The opening makes the one request. Another after the day away would count the same reader
  // twice.
  expect(await school.requests(undefined, path)).toHaveLength(1);
});

test("a look at a picture is no return to the page, unless it takes a while", async () => {
  const school = await openAsLearner("myClassDetail", { id: 7_000_205 });
  const lookFor = async (time: number) => {
    // Forgets the opening and the look before, so that each number belongs to one look alone.
    await school.forgetRequests();
    await act(async () => routeTo("bigImage", { images: [] }));
    await wait(time);
    await pressBack();
    await wait(1000);
    return (await school.requests()).length;
  };
  // Nothing at all may be asked after five seconds, whatever the path; after 61 the page renews.
  expect(await lookFor(5000)).toBe(0);
  expect(await lookFor(61_000)).toBeGreaterThan(0);
});
