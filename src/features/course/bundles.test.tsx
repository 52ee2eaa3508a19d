/*
 * Drives whole screens against a test school and checks where a press leads and what the school is
 * asked. Most tests open a page, press a button by its text, and compare the current route or the
 * toast. What a test changes in the school's data is set before the page opens, except where the
 * page has to notice a change that happens later.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { overlays } from "../../core/dialogs/overlays";
import { sendEvent } from "../../core/events/EventListenerHelper";
import { globalRouter } from "../../core/router/RouterManager";
import type { RouteName } from "../../core/router/routes";
import { LoginEvent } from "../../school/login/loginVocabulary";
import { openStores, signIn } from "../../school/testStores";
import { openAsLearner, openScreen, press, shown, wait } from "../../shell/testApp";

/** Packages of courses and of lesson hours, joint enrolments and short links. */

const lines = (...courses: [id: number, type: number][]) =>
  JSON.stringify(courses.map(([shop_id, shop_type]) => ({ shop_id, coupon_id: 0, shop_type })));

// Columns: page, id, the text pressed, then the route and parameters expected afterwards. Where a
// purchase isn't possible, as for 305, 306 and 404, the press must stay on the same page.
// `shop_infos` is compared as a string, so the order of the courses and of the keys in `lines`
// counts.
test.each<[RouteName, number, string, RouteName, object]>([
  [
    "packageCourseDetail",
    302,
    "立即报名",
    "payConfirm",
    { id: 302, order_type: 8, shop_infos: lines([104, 2], [117, 1], [118, 1]) },
  ],
  ["packageCourseDetail", 305, "已报名", "packageCourseDetail", { id: 305 }],
  ["packageCourseDetail", 306, "已售罄", "packageCourseDetail", { id: 306 }],
  ["packageCourseDetail", 307, "看看其他课程包", "coursePackage", {}],
  ["classPackageDetail", 401, "立即购买", "packageTre", { id: 401 }],
  ["classPackageDetail", 404, "已售罄", "classPackageDetail", { id: 404 }],
  ["classPackageDetail", 406, "看看其他课时包", "periods", {}],
])("on %s of %d, %s leads to %s", async (page, id, text, name, params) => {
  await openAsLearner(page, { id });
  await press(text);
  const route = globalRouter.getCurrentRoute();
  // `objectContaining` lets the route carry further parameters; a route without parameters is
  // compared as an empty object.
  expect([route?.name, route?.params ?? {}]).toEqual([name, expect.objectContaining(params)]);
});

// An answer without data must lead to the error view, not to an offer without a price.
test.each([
  ["packageCourseDetail", 302, "api/app/packageCourse/302", "立即报名"],
  ["classPackageDetail", 401, "api/app/classpack/packdetail/401", "立即购买"],
  ["lessonDetail", 507, "api/app/smallCourse/info/507", "立即报名"],
  ["practisePaperDetail", 1103, "api/app/practice/package/1103", "19.9元 立即解锁"],
] as const)("%s sells nothing when the answer is empty", async (page, id, path, button) => {
  const { school } = openStores();
  await school.answer({ path, data: {} });
  await openScreen(page, { id });
  // A missing price must not be taken for zero and shown as free.
  expect(screen.queryByText("免费")).toBeNull();
  // The retry gets the real answer, so the button with its usual text proves that the page
  // recovers.
  await press("重试");
  expect(screen.getByText(button)).toBeTruthy();
});

test("without an agreement lesson hours lead straight to the checkout", async () => {
  const { school } = openStores();
  await signIn(school);
  // With this setting at "0" the agreement page is skipped. The table above has the other way: the
  // same package 401 leads to `packageTre` first.
  await school.change({ config: { class_pack_open: "0" } });
  await openScreen("classPackageDetail", { id: 401 });
  await press("立即购买");
  expect(globalRouter.getCurrentRoute()).toMatchObject({
    name: "payConfirm",
    params: { id: 401, type: 17 },
  });
});

test("courses are chosen for a joint enrolment; after a sign-in the choice stays, and what was bought isn't sold again", async () => {
  const school = await openAsLearner("discountDetail", { course_id: 102, discount_id: 1 });
  // Reads the ids of the ordered courses, in their order, from the JSON text in the route's
  // parameters.
  const ordered = () => {
    const text = globalRouter.getCurrentRoute()?.params?.shop_infos;
    return JSON.parse(String(text)).map(({ shop_id }: { shop_id: number }) => shop_id);
  };
  // This press leaves fewer than the two courses required, so the page stays and says so.
  await press("出纳岗位实操：从凭证到报表");
  await press("立即报名");
  expect([shown(), overlays.toast?.text]).toEqual(["discountDetail", "报名满2门课程才能参与活动~"]);

  // Pressing the same course again makes the choice sufficient. The sign-in event that follows may
  // load the page anew but must not reset the choice.
  await press("出纳岗位实操：从凭证到报表");
  await act(async () => sendEvent(LoginEvent.LoginSuccess));
  await wait(100);
  await press("立即报名");
  // Course 102, which the page was opened for, comes after the added 103.
  expect([shown(), ordered()]).toEqual(["payConfirm", [103, 102]]);

  const purchase = { learner_id: 1, kind: "course", item_id: 102 };
  // The purchase is recorded while the checkout is open, as if it had been paid there. After going
  // back, the page has to find out by itself and lead to studying instead of a second order.
  await school.change({ purchases: { 999: purchase } });
  await act(async () => globalRouter.goBack());
  await wait(1000);
  await press("立即报名");
  expect(shown()).toBe("studyDetail");
});

test("of two joint enrolments with a course, the page has that of its address", async () => {
  const { school } = openStores();
  await signIn(school);
  const { jointDiscounts } = await school.data();
  // Enrolment 3 copies enrolment 1 but asks for three courses instead of two, so the number in the
  // toast tells which of them the page has used.
  await school.change({
    jointDiscounts: { 3: { ...jointDiscounts[1], id: 3, min_course_count: 3 } },
  });
  await openScreen("discountDetail", { course_id: 102, discount_id: 3 });
  await press("立即报名");
  expect([shown(), overlays.toast?.text]).toEqual(["discountDetail", "报名满3门课程才能参与活动~"]);
});

test.each([
  [102, "报名课程满999.9才能参与活动~"],
  [112, "报名满2门才能参与活动~"],
])("course %d with others costs too little for the joint enrolment", async (course_id, toast) => {
  const { school } = openStores();
  await signIn(school);
  // A count of 0 takes the number of courses out of play, leaving the price as the obstacle. The
  // limit is in hundredths: 99990 reads as 999.9 in the first toast.
  const limits = { min_course_count: 0, min_course_price: 99990 };
  await school.change({ jointDiscounts: { 1: limits, 2: limits } });
  const discount_id = course_id === 102 ? 1 : 2;
  await openScreen("discountDetail", { course_id, discount_id });
  await press("立即报名");
  expect([shown(), overlays.toast?.text]).toEqual(["discountDetail", toast]);
});

test.each([
  ["coursePackage", "准教师成长包：笔试、普通话与硬笔字", "财务新人上岗包"],
  ["courseList", "普通话冲刺二甲·跟读训练", "经济法基础·考点串讲"],
] as const)(
  "%s stays filtered after a sign-in, and can be filtered anew",
  async (name, first, second) => {
    const { school } = openStores();
    await openScreen(name);
    await press("教师资格");
    // Forgets the requests made while opening and filtering, so that the count below covers only
    // what the sign-in causes.
    await school.forgetRequests();
    await act(async () => signIn(school));
    await act(async () => sendEvent(LoginEvent.LoginSuccess));
    await wait(100);
    const path = name === "courseList" ? "/api/app/courseBasis" : "/api/app/packageCourse";
    // Exactly one request: the rows are fetched again with the filter kept. None would leave the
    // rows of a signed-out visitor, and two would mean that an unfiltered first page was loaded as
    // well.
    expect(await school.requests("GET", path)).toHaveLength(1);
    // The first title belongs to the chosen category and the second doesn't, so its absence shows
    // that the filter still applies.
    expect([screen.queryByText(first), screen.queryByText(second)]).toEqual([
      expect.anything(),
      null,
    ]);
    // Choosing another category swaps the two, which proves that the filter still works after the
    // reload.
    await press("财会");
    expect([screen.queryByText(first), screen.queryByText(second)]).toEqual([
      null,
      expect.anything(),
    ]);
  },
);

// The presses are five seconds apart, so this isn't about a quick double tap: the second press
// must do with what the first one fetched.
test("two presses on the share button ask the school once", async () => {
  const school = await openAsLearner("classPackageDetail", { id: 401 });
  const share = screen.getByLabelText("分享");
  await fireEvent.press(share);
  await wait(5000);
  await fireEvent.press(share);
  await wait(100);
  expect(await school.requests("GET", "/api/app/share/content/401")).toHaveLength(1);
});

// Only a web address is followed. A script address and an empty one are both refused, and the page
// stays with its notice.
test.each([
  ["https://school.test/h5/classes", "web"],
  ["javascript:alert(1)", "shortDistributionChain"],
  ["", "shortDistributionChain"],
])("a short link to %j ends on %s, and a dead one says so", async (origin_url, name) => {
  const { school } = openStores();
  // The slash in the code "a/b" has to be sent as %2F; unescaped, it would split the path into
  // another segment and this answer wouldn't match.
  await school.answer({ path: "api/app/short/a%2Fb", data: { origin_url } });
  await openScreen("shortDistributionChain", { n: "a/b" });
  expect(shown()).toBe(name);
  // The notice must appear exactly when the page stays, so a working link is also checked for not
  // showing it.
  expect(screen.queryByText("该链接已失效") !== null).toBe(name === "shortDistributionChain");
});
