/*
 * Runs the screens for distributors against a test school. A test signs a learner in, sets answers
 * for certain paths where the usual ones won't do, opens a screen and acts on it, then looks at
 * the texts shown, the requests sent or the shared store. An answer has to be set before the step
 * that asks for it, so tests about what a screen loads on opening sign in and open it in separate
 * steps.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { globalRouter } from "../../core/router/RouterManager";
import type { RouteName, RouteParams } from "../../core/router/routes";
import { globalStore } from "../../school/globalStore";
import { openStores, signIn } from "../../school/testStores";
import { has, openAsLearner, openScreen, press, shown, wait } from "../../shell/testApp";

// An answer that comes late must not replace that of a later choice.
test("the income belongs to the marked period, also after quick choices and a failed one", async () => {
  const school = await openAsLearner("distributeIncome");
  const marked = () => screen.getByRole("tab", { selected: true });
  const answer = (current_income: number, more: object) =>
    school.answer({ path: "api/app/distribute/myIncome", data: { current_income }, ...more });
  // The first press gets 111 after two seconds, the second 222 after half a second. So 2.22 is
  // there after one second and has to remain when the slower answer arrives.
  await answer(111, { delay: 2000 });
  await answer(222, { delay: 500 });
  await fireEvent.press(screen.getByText("昨日"));
  await fireEvent.press(screen.getByText("本月"));
  await wait(1000);
  expect(marked()).toHaveTextContent("本月");
  expect(has("2.22")).toBe(true);
  await wait(2000);
  expect(has("2.22")).toBe(true);

  // A failed choice still moves the mark, and the old sum gives way to the message instead of
  // standing under the wrong period. The tabs have to go on working after it.
  await answer(0, { code: 500, msg: "系统繁忙" });
  await press("上月");
  expect(marked()).toHaveTextContent("上月");
  expect([has("2.22"), has("系统繁忙")]).toEqual([false, true]);
  await press("昨日");
  expect(marked()).toHaveTextContent("昨日");
});

// Each row gives a screen, its parameters and the texts it must show. The check collects the texts
// that are missing, so a failure names them.
test.each<[RouteName, RouteParams, string[]]>([
  ["distributeGoods", {}, ["23.88", "80"]],
  ["distributeGoodsList", { type: 0 }, ["佣金比例：12%"]],
  // With the postage.
  ["distributeOrder", {}, ["35.90"]],
  ["distributeInvitePost", { id: 110, dis_type: 0, source: 1 }, ["12%"]],
  ["distributeInvitePost", { id: 401, dis_type: 3, source: 1 }, ["80"]],
  [
    "distributeLevel",
    {},
    [
      "分销佣金比例12%",
      "邀请佣金比例3%",
      "合计佣金累计达3000.00元",
      "消费金额累计达30000.00元",
      "分销佣金比例：15%",
      "邀请佣金比例：5%",
    ],
  ],
])("%s %j tells a distributor the amounts of the school", async (name, params, amounts) => {
  await openAsLearner(name, params);
  expect(amounts.filter((text) => !has(text))).toEqual([]);
});

// The fields come in different forms: `spell_id` as a number, as the text "0" or not at all, and
// `group_status` or `items` as null. With a group buy its own status decides what is shown,
// otherwise the shipping does.
test.each([
  ["a group buy", { spell_id: 3, group_status: 2 }, "拼团中"],
  ["no group buy", { spell_id: "0", group_status: null, ship_status: 1 }, "待发货"],
  ["a school that lists no items", { items: null, ship_status: 3 }, "已发货"],
])("a distributor sees the state of an order of %s", async (_, fields, state) => {
  const { school } = openStores();
  await signIn(school);
  const order = { order_id: 1, order_status: 1, pay_status: 2, product_name: "台灯", ...fields };
  await school.answer({ path: "/api/distribute/order", data: { list: [order] } });
  await openScreen("distributeOrder");
  expect(has(state)).toBe(true);
});

// Courses have a path of their own, while the other kinds share one and are told apart by `type`.
// For a course the empty object asks for nothing beyond the source.
test.each<[RouteName, number, string, object]>([
  ["courseDetail", 114, "/api/app/share/114", {}],
  ["goodsDetail", 608, "/api/app/share/content/608", { type: "1" }],
  ["classesDetail", 201, "/api/app/share/content/201", { type: "9" }],
  ["classPackageDetail", 401, "/api/app/share/content/401", { type: "6" }],
  ["packageCourseDetail", 303, "/api/app/share/content/303", { type: "7" }],
])("%s %i is shared as what it is, and earns a commission", async (page, id, path, kind) => {
  const school = await openAsLearner(page, { id, fromDistribute: 1 });
  await fireEvent.press(screen.getByLabelText(/^分享赚/));
  await wait(500);
  const [share] = await school.requests("GET", path);
  expect(share?.query).toMatchObject({ source: "1", ...kind });
});

// The text is submitted as "138" and then changed to "1390" without being submitted, so neither
// page may ask for the latter.
test("further pages of customers keep to the search, whatever is being typed", async () => {
  const school = await openAsLearner("distributeCustom");
  const path = "api/app/distribute/customers";
  // Too few rows to fill the screen.
  const data = { list: [{ nickname: "木易" }], current_page: 1, last_page: 2 };
  // A single row with a second page to come makes the list fetch page 2 by itself. The delay
  // leaves time to type on before that happens.
  await school.answer({ path, data, delay: 1000 });
  const field = screen.getByLabelText("请输入昵称或手机号");
  await fireEvent.changeText(field, "138");
  await fireEvent(field, "submitEditing");
  await fireEvent.changeText(field, "1390");
  await wait(2000);
  // Opening the screen has already sent requests, so only the last two belong to the search.
  const asked = await school.requests("GET", `/${path}`);
  expect(asked.slice(-2).map(({ query }) => query)).toEqual([
    { page: "1", nickname: "138", status: "" },
    { page: "2", nickname: "138", status: "" },
  ]);
});

test.each([
  [2, "申请成为分销员"],
  [8, "审核中"],
  [9, "审核失败"],
  [10, "邀请好友加入"],
])("learner %i sees %s", async (learner, text) => {
  const { school } = openStores();
  await signIn(school, learner);
  await openScreen("distributeRecruit");
  expect(has(text)).toBe(true);
});

// The first attempt fails and must leave `parentUid` in the store, or the second would go out
// without the inviter. It is cleared only once the school has taken the application.
test("an application names who has invited the learner, until it has arrived", async () => {
  const { school } = openStores();
  await signIn(school, 2);
  await openScreen("distributeRecruit", { distribute_uid: "1" });
  await school.answer({ path: "api/app/distribute/apply", method: "POST", code: 500 });
  await press("申请成为分销员");
  expect(globalStore.distributeStore.parentUid).toBe("1");
  await press("申请成为分销员");
  expect(has("审核中")).toBe(true);
  expect(globalStore.distributeStore.parentUid).toBe("");
  expect((await school.data()).distributors[2]).toMatchObject({ status: 1, parent_uid: 1 });
});

// The invitation is set either while learner 2 is signed in or before the sign-in. Both ways it
// stays with learner 2, and it is gone when learner 3 signs in after the sign-out.
test.each([
  [2, undefined],
  [undefined, 2],
])("the invitation of learner %p, %p after the sign-in, isn't the next one's", async (...ids) => {
  const { school } = openStores();
  const [before, after] = ids;
  if (before) await signIn(school, before);
  globalStore.distributeStore.parentUid = "1";
  if (after) await signIn(school, after);
  expect(globalStore.distributeStore.parentUid).toBe("1");

  globalStore.accountStore.loginOut();
  await signIn(school, 3);
  expect(globalStore.distributeStore.parentUid).toBe("");
  globalStore.accountStore.loginOut();
});

// A 502 doesn't tell whether the application got through. The screen has to go by the result that
// the school gives on the other path, here a status of 1.
test("an application whose answer was lost shows if the school has it", async () => {
  const { school } = openStores();
  await signIn(school, 2);
  await openScreen("distributeRecruit");
  await school.answer({ path: "api/app/distribute/apply", method: "POST", status: 502, text: "" });
  await school.answer({ path: "api/app/distribute/apply/result", data: { status: 1 } });
  await press("申请成为分销员");
  expect(has("审核中")).toBe(true);
});

// The school is changed before the press, so the learner is already approved when the application
// is answered. Going back from the centre must then not lead to the application, which therefore
// can't stay beneath it in the history.
test("a learner who is approved at once is in the centre, and doesn't come back to the application", async () => {
  const { school } = openStores();
  await signIn(school, 2);
  await openScreen("distributeRecruit");
  await school.answer({ path: "api/app/distribute/apply", method: "POST", data: null });
  await school.change({ distributors: { 2: { learner_id: 2, status: 2, level: 1, group_id: 2 } } });
  await press("申请成为分销员");
  expect(shown()).toBe("distribute");
  expect(has("已清退")).toBe(false);
  await act(async () => globalRouter.goBack());
  expect(shown()).not.toBe("distributeRecruit");
});
