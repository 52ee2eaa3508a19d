/*
 * Tests the group page with its two tabs, the mall of offers and the learner's own page. The tests
 * change the school's answers between presses and then look for numbers and texts, or count
 * requests, to tell a fresh load from a kept one. They also follow the ways out: to the order
 * list, a course and the login screen.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { sendEvent } from "../../core/events/EventListenerHelper";
import { globalRouter } from "../../core/router/RouterManager";
import { CAMPUS_CHANGED } from "../../school/campus/CampusStore";
import { openStores } from "../../school/testStores";
import { has, openAsLearner, openScreen, press, shown, wait } from "../../shell/testApp";

const offersAsked = async (school: Awaited<ReturnType<typeof openAsLearner>>) =>
  (await school.requests("GET", "/api/app/spell/group")).length;

test("the learner's page loads anew each time that it opens, the mall once", async () => {
  const school = await openAsLearner("group");
  const count = (text: string) => screen.queryAllByText(text).length;
  await press("我的拼团");
  // Neither text is there yet, so finding them later proves that the page was loaded again.
  expect([count("5"), count("99+")]).toEqual([0, 0]);

  await press("拼团商城");
  const data = { wait_for_pay: 0, spelling: 5, finished: 120 };
  await school.answer({ path: "api/app/my/spell/group", data });
  await press("我的拼团");
  // A count of 0 gets no badge, 5 is shown as it is, and 120 is cut to 99+.
  expect([count("0"), count("5"), count("99+")]).toEqual([0, 1, 1]);
  // Leaving the mall and coming back has sent no second request for the offers.
  expect(await offersAsked(school)).toBe(1);
});

test("the mall follows a change of campus", async () => {
  const school = await openAsLearner("group");
  await act(async () => sendEvent(CAMPUS_CHANGED));
  await wait(500);
  // One request from opening the page and one from the event.
  expect(await offersAsked(school)).toBe(2);
});

test("an order that was cancelled meanwhile no longer counts", async () => {
  const school = await openAsLearner("group");
  // With these two orders gone, one unpaid order is left, which is the "1" looked for below.
  await school.change({ orders: { 15: null, 19: null } });
  await press("我的拼团");
  expect(has("1")).toBe(true);
  await press("待支付");
  // The change happens while the order list covers the group page, so the badge can only go if the
  // page asks again on return.
  await school.change({ orders: { 20: { order_status: 3 } } });
  await act(async () => globalRouter.goBack());
  await wait(1000);
  expect(has("1")).toBe(false);
});

// The number is the page of the order list that opens, which doesn't follow the order of the
// entries: the one for all orders is 0.
test.each([
  ["待支付", 1],
  ["拼团中", 2],
  ["交易完成", 5],
  ["全部订单", 0],
])("%s leads to the learner's group orders in that state", async (entry, page) => {
  await openAsLearner("group");
  await press("我的拼团", entry);
  expect(globalRouter.getCurrentRoute()).toMatchObject({
    name: "orderList",
    params: { from: "group", page },
  });
});

test("each part of the learner's page fails on its own", async () => {
  const school = await openAsLearner("group");
  await school.answer({ path: "api/app/my/spell/group", status: 502, text: "Bad gateway" });
  await school.answer({ path: "api/app/mysqlSpell/also/like", status: 502, text: "Bad gateway" });
  await press("我的拼团");
  // The name and the order entries stay although both requests fail, and the failed part offers a
  // retry.
  expect([has("林小满"), has("全部订单"), has("重试")]).toEqual([true, true, true]);
  await press("重试");
  expect(has("护眼学习台灯")).toBe(true);
});

test("an offer tells what a group pays, and leads to the thing itself", async () => {
  const { school } = openStores();
  // Months count from zero, so 4 is May, and the division turns milliseconds into seconds.
  // Starting at local noon, an offer of 3600 seconds ends on the same day in whatever time zone
  // the test runs.
  const noon = new Date(2026, 4, 1, 12).getTime() / 1000;
  const offer = { spell_id: 3, user_num: 5, start_time: noon, end_time: noon + 3600 };
  // Prices are in hundredths: 99000 reads 990 and 128000 reads 1280.
  const prices = { spell_price: 99000, price: 128000 };
  // Where the learner has bought the course, the offer stays an offer.
  const course = { course_id: 116, course: "健康管理师", has_buy: 1, is_join_spell: 1 };
  await school.answer({
    path: "api/app/spell/group",
    data: { list: [{ ...offer, ...prices, ...course }] },
  });
  await openScreen("group");
  for (const text of ["5人团", "2026/05/01-2026/05/01", "990", "1280", "去拼团"])
    expect(has(text)).toBe(true);
  await fireEvent.press(screen.getByText(/健康管理师/));
  await wait(1200);
  expect(globalRouter.getCurrentRoute()).toMatchObject({
    name: "courseDetail",
    params: { id: 116 },
  });
});

test("a visitor signs in first, and stays in the mall", async () => {
  openStores();
  await openScreen("group");
  await press("我的拼团");
  expect(shown()).toBe("login");
  await wait(1000);
  // Going back from the login screen without signing in must leave the mall selected, not the tab
  // that was pressed.
  await act(async () => globalRouter.goBack());
  await wait(1000);
  expect(screen.getByRole("tab", { name: "拼团商城" })).toBeSelected();
  expect(has("你可能还喜欢")).toBe(false);
});
