import { act, fireEvent, screen } from "@testing-library/react-native";
import { overlays } from "../../../core/dialogs/overlays";
import { sendEvent } from "../../../core/events/EventListenerHelper";
import { globalRouter } from "../../../core/router/RouterManager";
import { CalendarSyncHelper } from "../../../school/calendar/CalendarSyncHelper";
import { COURSEDETAILKEY } from "../../../school/course/courseVocabulary";
import { openStores, signIn } from "../../../school/testStores";
import {
  comeBack,
  openAsLearner,
  opened,
  openScreen,
  press,
  shown,
  wait,
} from "../../../shell/testApp";

/**
 * Opens the course for a signed-in learner and then drops the requests of that first load, so that
 * a test counts only what its own steps cause.
 */
async function openCourse(id: number, params: object = {}) {
  const school = await openAsLearner("courseDetail", { id, ...params });
  await school.forgetRequests();
  return school;
}

// Each row has the course, the button, the route and the params that must be among those passed
// on. Course 108 has two buttons, one for a group and one for buying alone.
test.each([
  [102, "单独购买", "payConfirm", { id: 102, type: 1 }],
  [106, "立即报名", "payConfirm", { id: 106, type: 1, is_limit_time: 1, time_discount_id: 1 }],
  [108, "我要开团", "payConfirm", { id: 108, type: 1, spell_id: 16002, group_id: 0 }],
  [108, "单独购买", "payConfirm", { id: 108, type: 1 }],
  [131, "立即续报", "payConfirm", { id: 131, type: 1 }],
  [101, "立即学习", "studyDetail", { course_id: 101 }],
  [104, "立即学习", "studyDetail", { course_id: 104, isCourseDetail: "1" }],
])("the button of course %d, %s, leads to %s", async (id, text, name, params) => {
  await openCourse(id);
  // The learner is told of the joint enrolment first.
  if (id === 102) await press("立即报名");
  await press(text);
  expect(opened()).toEqual([name, expect.objectContaining(params)]);
});

// Pressing must leave the learner on the page in each case. For course 127 no toast may appear
// either, hence the `undefined`.
test.each([
  [126, "已售罄", "课程已售罄", "已售罄，你来晚了哦~"],
  [128, "立即报名", "报名时间已结束", "报名时间已结束哦"],
  [127, "已售罄", "本课程参与课程包活动", undefined],
])("course %d can't be bought: %s", async (id, text, reason, toast) => {
  await openCourse(id);
  expect(screen.getByText(reason, { exact: false })).toBeTruthy();
  await press(text);
  expect([shown(), overlays.toast?.text]).toEqual(["courseDetail", toast]);
});

/**
 * Without `has_buy` it counts as a class the learner has joined, so its differing id must not turn
 * the button into an offer to enrol.
 */
const OWN = { id: 7_000_202, class_name: "考证班" };

test.each([
  ["one of the learner's classes that goes on", OWN, 1, "立即学习"],
  ["one of the learner's classes that is over", OWN, -1, "课程已过期"],
  ["another class than the one whose page led here", { id: 201, has_buy: 1 }, 1, "报名班级"],
  ["a class that the learner hasn't bought", { id: 202, has_buy: 0 }, 1, "报名班级"],
])("a course of %s reads so", async (_, known, days, text) => {
  // One day is 86400 seconds: 1 gives a class that ends tomorrow, -1 one that ended yesterday.
  const valid_end_time = Math.round(Date.now() / 1000) + days * 86400;
  const classInfo = { name: "考证班", valid_type: 2, valid_end_time, ...known };
  await openCourse(104, { classInfo });
  expect(screen.getByText(text)).toBeTruthy();
  await press(/考证班 >/);
  // The remainder turns the learner's own id into that of the class on sale, 7000202 into 202, and
  // leaves 201 and 202 as they are.
  expect(opened()).toEqual(["classesDetail", expect.objectContaining({ id: known.id % 1000 })]);
});

test("a learner who doesn't want to wait for a course can go back", async () => {
  const { school } = openStores();
  // The long delay keeps the page loading while the back button is pressed.
  await school.answer({ path: "api/app/courseInfo/basis_id=114", delay: 9000 });
  await openScreen("courseDetail", { id: 114 });
  await fireEvent.press(screen.getByLabelText("返回"));
  await wait(1000);
  expect(shown()).toBe("index");
});

// The store ignores the failed answer and keeps its empty sale, so the price has to come from the
// course itself.
test("a flash sale whose details don't come has the price that the course names", async () => {
  const { school } = openStores();
  await school.answer({ path: "api/app/discountActivity/getShopDisCount", status: 500 });
  await openScreen("courseDetail", { id: 106 });
  expect(screen.getByText("269")).toBeVisible();
});

test.each([
  ["courseDetail", 106, 1, "399"],
  ["classesDetail", 202, 2, "1880"],
] as const)("a sale that ends while %s is open ends there, too", async (route, id, sale, price) => {
  const school = await openAsLearner("home");
  // The sale has 60 seconds left when it is set. The waits of 1000 and 60,000 ms add up to 61
  // seconds, so the end falls while the page is open.
  const end_time = Date.now() / 1000 + 60;
  await school.change({ timeDiscounts: { [sale]: { end_time } } });
  await act(async () => globalRouter.redirect(route, { id }));
  await wait(1000);
  expect(screen.getByText(/限时折扣名额剩余/)).toBeVisible();
  await wait(60_000);
  expect(screen.queryByText(/限时折扣名额剩余|距结束/)).toBeNull();
  expect(screen.getByText(price)).toBeVisible();
  await press("立即报名");
  // The checkout must be told that the sale no longer applies, or the learner would see one price
  // and order at another.
  expect(opened()).toEqual(["payConfirm", expect.objectContaining({ id, is_limit_time: 0 })]);
});

test("a member isn't offered a membership before the school has told of theirs", async () => {
  const { school } = openStores();
  await school.answer({ path: "api/app/vip/user_info", delay: 3000, times: 9 });
  await signIn(school);
  await openScreen("courseDetail", { id: 103 });
  // Until the answer comes, the membership is unknown, which must not be taken for having none.
  expect(screen.queryByText("立即开通")).toBeNull();
  await wait(3000);
  expect(screen.getByText(/^您已是.*，可以免费学习该课程/)).toBeVisible();
});

test("a free course is the learner's at once, even if the school doesn't answer any more", async () => {
  const school = await openCourse(134);
  // With this failure the store can't read the course again after the order. It then marks its own
  // copy as bought and joined.
  await school.answer({ path: "api/app/courseInfo/basis_id=134", status: 502 });
  await school.answer({ path: "api/app/order/downOrder", delay: 500 });
  // The order takes 500 ms, so the second press comes while the first is under way. Only one order
  // may reach the school.
  await fireEvent.press(screen.getByText("立即报名"));
  await press("立即报名");
  expect(await school.requests("POST", "/api/app/order/downOrder")).toHaveLength(1);
  // The page lies behind the sheet with the coupons that the order has earned.
  expect(screen.getByText("立即学习", { includeHiddenElements: true })).toBeTruthy();
  // Hidden elements are included because the page lies behind the sheet; otherwise finding nothing
  // would prove nothing.
  expect(screen.queryByText("免费", { includeHiddenElements: true })).toBeNull();
  expect(Object.values((await school.data()).purchases)).toContainEqual(
    expect.objectContaining({ learner_id: 1, item_id: 134 }),
  );
});

// In both cases the order takes effect although the reply doesn't say so. In the second, the list
// of orders can't be read either, so the page has to learn it from the course.
test.each([
  ["refuses, since they have it by now", { code: 203, msg: "已经报名" }, {}],
  ["doesn't tell of", { status: 502, text: "" }, { status: 502, text: "" }],
])(
  "a free course shows as the learner's after an order that the school %s",
  async (_, reply, look) => {
    const school = await openCourse(134);
    await school.answer({ path: "api/app/order/downOrder", acts: true, ...reply });
    await school.answer({ path: "api/app/myOrder", ...look });
    await press("立即报名");
    expect(screen.getByText("立即学习", { includeHiddenElements: true })).toBeTruthy();
  },
);

test("an answer from before the enrolment doesn't take the course away again", async () => {
  const school = await openCourse(134);
  // Fetched before the order, this copy still describes the course as not enrolled in.
  const { info } = (await school.ask("GET", "api/app/courseInfo/basis_id=134")).data;
  await school.answer({ path: "api/app/courseInfo/basis_id=134", data: { info }, delay: 3000 });
  // The event makes the page load again and so ask for the old copy, which arrives 3000 ms later.
  // The enrolment asks after that, and the store drops an answer to an earlier question.
  await act(async () => sendEvent(COURSEDETAILKEY));
  await press("立即报名");
  await wait(3000);
  expect(screen.getByText("立即学习", { includeHiddenElements: true })).toBeTruthy();
});

test("a free enrolment that fails late doesn't take a learner to the checkout who has gone elsewhere", async () => {
  const school = await openCourse(134);
  const refusal = { code: 201, msg: "请到收银台下单" };
  await school.answer({ path: "api/app/order/downOrder", ...refusal, delay: 3000 });
  await fireEvent.press(screen.getByText("立即报名"));
  await act(async () => globalRouter.goBack());
  // Longer than the 3000 ms of the refusal, so that it has arrived before the route is checked.
  await wait(4000);
  expect(shown()).toBe("index");
});

// The first reply would take 60 seconds, but after 30 the app has given up on it. The second fails
// at once, so nothing needs to be waited for.
test.each([
  [{ delay: 60_000 }, 30_000],
  [{ status: 502, text: "Bad gateway" }, 0],
])(
  "a free enrolment without an answer may have gone through: the page looks",
  async (answer, after) => {
    const school = await openCourse(134);
    await school.answer({ path: "api/app/order/downOrder", ...answer });
    await school.forgetRequests();
    await press("立即报名");
    await wait(after);
    expect(shown()).toBe("courseDetail");
    expect(overlays.toast?.text).toBe("暂时没有收到回复，操作可能已经成功，请先查看结果再重试");
    // The page asks for the course once more instead of taking the order for either done or
    // failed.
    expect(await school.requests("GET", "/api/app/courseInfo/basis_id=134")).toHaveLength(1);
  },
);

test("a membership opens its courses, and a refusal is no enrolment", async () => {
  const school = await openCourse(103);
  // The message is itself JSON with another `msg` inside, and the toast must show the inner text.
  const msg = JSON.stringify({ msg: "您有未支付的订单" });
  // The same code 203 came with an order that did take effect in an earlier test, so the code
  // alone must not count as an enrolment.
  await school.answer({ path: "api/app/order/downOrder", code: 203, msg });
  await press("会员免费");
  expect([overlays.alerts, overlays.toast?.text]).toEqual([[], "您有未支付的订单"]);

  // The prepared refusal is used up by now, and this order goes through.
  await press("会员免费");
  expect(overlays.alerts[0]?.message).toBe(
    "您当前是青禾会员已免费报名当前课程，会员有效期内可以持续学习～",
  );
  await press("确定");
  expect(screen.getByText("立即学习")).toBeTruthy();
});

test("a course that the membership has opened stands in the study centre at once", async () => {
  // Replaced so that opening the study centre doesn't write to a calendar.
  jest.spyOn(CalendarSyncHelper, "saveCalendarDatas").mockResolvedValue();
  await openAsLearner("study");
  await wait(300);
  // Shows that the course is missing at first, so that finding it at the end means something. The
  // study page stays below the course and is returned to, not opened anew.
  expect(screen.queryByText("出纳岗位实操：从凭证到报表")).toBeNull();
  await act(async () => globalRouter.redirect("courseDetail", { id: 103 }));
  await wait(1000);
  await press("会员免费");
  await press("确定");
  await act(async () => globalRouter.goBack());
  await wait(1000);
  expect(screen.getByText("出纳岗位实操：从凭证到报表")).toBeVisible();
});

test("a learner who studies a course without having ordered it goes on studying", async () => {
  const { school } = openStores();
  await signIn(school);
  const { data } = await school.ask("GET", "api/app/courseInfo/basis_id=103");
  // The course isn't bought but joined, and could still be bought: having joined must outweigh the
  // offer.
  Object.assign(data.info, { is_buy: 0, is_join_study: 1, is_allow_sold: 1 });
  await school.answer({ path: "api/app/courseInfo/basis_id=103", data });
  await openScreen("courseDetail", { id: 103 });
  await press("立即学习");
  expect(shown()).toBe("studyDetail");
});

test("a visitor signs in first", async () => {
  openStores();
  await openScreen("courseDetail", { id: 108 });
  await press("我要参团");
  expect(shown()).toBe("login");
});

test("what was opened stays open, and what was loaded stays, when the page loads again", async () => {
  const school = await openCourse(110);
  await press("第二周 处理数据");
  // With the new answer held back, the checks below see the page in the middle of its second load.
  await school.answer({ path: "api/app/courseInfo/basis_id=110", delay: 5000 });
  await comeBack();
  expect(await school.requests("GET", "/api/app/courseInfo/basis_id=110")).toHaveLength(1);
  expect(screen.getByText("列表和字典")).toBeTruthy();
});

test("a distributor whose link the school didn't hear of is told again on the way back", async () => {
  const path = "/api/distribute/item/bind/12";
  const school = await openAsLearner("home");
  await school.answer({ path, status: 502 });
  await act(async () => globalRouter.redirect("courseDetail", { id: 110, distribute_uid: "12" }));
  await wait(1000);
  await comeBack();
  await comeBack();
  // The first request fails and the first return repeats it. The second return must not ask a
  // third time, since the school has heard by then.
  expect(await school.requests("GET", path)).toHaveLength(2);
});

test("a public course is on air when its countdown has ended", async () => {
  const { school } = openStores();
  await openScreen("home");
  // In whole seconds, rounded up, so the start is 10 to 11 seconds away. The waits of 1 and 12
  // seconds pass it.
  const start_play = Math.ceil(Date.now() / 1000) + 10;
  await school.change({ lessons: { 12001: { start_play, end_play: start_play + 3600 } } });
  await act(async () => globalRouter.redirect("courseDetail", { id: 120 }));
  await wait(1000);
  expect(screen.getByText(/^还有.*开始$/)).toBeTruthy();
  expect(screen.getByText("未开始")).toBeTruthy();
  await wait(12_000);
  expect(screen.queryByText(/^还有.*开始$/)).toBeNull();
  expect(screen.getByText("进行中")).toBeTruthy();
});

test("an outline that didn't come can be asked for again", async () => {
  const { school } = openStores();
  // Only the first request fails, so the one that the reload button sends brings the chapters and
  // clears the button.
  await school.answer({ path: "api/app/courseChapter", status: 502 });
  await openScreen("courseDetail", { id: 101 });
  await press("点击重新加载");
  expect(screen.getByText("第一章 会计的基本逻辑")).toBeTruthy();
  expect(screen.queryByText("点击重新加载")).toBeNull();
});

test("a course that is off sale leads to the others", async () => {
  await openCourse(124);
  await press("看看其他课程");
  expect(shown()).toBe("courseList");
});

test("a course that the school doesn't know can be asked for again", async () => {
  const school = await openCourse(999);
  expect(screen.getAllByText("课程不存在或已下架")).toHaveLength(2);
  // Copies course 110 under the id 999, so that the next request finds it.
  await school.change({ courses: { 999: { ...(await school.data()).courses[110], id: 999 } } });
  await press("重试");
  expect(screen.getByText("Python 零基础入门")).toBeTruthy();
});

test("the title bar fades in over a page that isn't drawn anew", async () => {
  await openCourse(114);
  // React makes a new props object for an element that is drawn again, while one left alone keeps
  // its old one. Comparing the objects by identity therefore counts what was redrawn.
  const drawn = () => new Set(screen.container.queryAll(() => true).map(({ props }) => props));
  const before = drawn();
  // The last one: the home page below has one, too.
  const page = screen.container
    .queryAll(({ type, props }) => type === "RCTScrollView" && props.scrollEventThrottle === 16)
    .at(-1);
  if (!page) throw new Error("Nothing scrolls");
  await fireEvent.scroll(page, { nativeEvent: { contentOffset: { x: 0, y: 600 } } });
  expect(screen.getByText("课程详情")).toBeTruthy();
  // Some elements have to change for the bar to fade in; the bound keeps the rest of the page out
  // of it.
  expect([...drawn()].filter((props) => !before.has(props)).length).toBeLessThan(40);
});
