import { act, fireEvent, screen } from "@testing-library/react-native";
import { sendEvent } from "../core/events/EventListenerHelper";
import type { RouteName, RouteParams } from "../core/router/routes";
import { CommonApi } from "../school/common/CommonApi";
import { DistributeWithdrawalSuccess } from "../school/distribute/distributeVocabulary";
import { LoginEvent } from "../school/login/loginVocabulary";
import { openStores, signIn } from "../school/testStores";
import { comeBack, has, openAsLearner, openScreen, press, wait } from "./testApp";

/** Every page loads again after a sign-in, and a list on an event of its own. */
async function renew(): Promise<void> {
  await act(async () => {
    sendEvent(LoginEvent.LoginSuccess);
    sendEvent(DistributeWithdrawalSuccess, true);
  });
  await wait(600);
}

test.each<
  [RouteName, RouteParams, path: string, news: Record<string, unknown>, text: string | RegExp]
>([
  [
    "orderDetail",
    { order_id: 1 },
    "api/app/myOrder/detail",
    { orders: { 1: { order_number: "N0001" } } },
    /N0001/,
  ],
  [
    "studyDetail",
    { course_id: 101 },
    "api/app/myStudy/course/101",
    { lessons: { 10103: { title: "新的一课" } } },
    "新的一课",
  ],
  [
    "PeriodsTeacherDetail",
    { teacher_id: 5 },
    "api/app/teacher/5",
    { teachers: { 5: { real_name: "新老师" } } },
    "新老师",
  ],
  [
    "distributeRecruit",
    {},
    "api/app/distribute/apply/result",
    { distributors: { 1: { status: 3 } } },
    "审核失败",
  ],
  [
    "discountDetail",
    { course_id: 101, discount_id: 1 },
    "api/app/courseInfo/basis_id=101",
    { courses: { 101: { title: "新的课程" } } },
    "新的课程",
  ],
  ["vip", {}, "api/app/vip/all_vip_info", { vipLevels: { 1: { name: "新会员" } } }, "新会员"],
  [
    "practiseExamReport",
    { id: 15104 },
    "api/app/testDetail/getTestReport",
    { exams: { 909: { test_title: "新的考试" } } },
    "新的考试",
  ],
  [
    "practiseReport",
    { id: 15001 },
    "api/app/practice/detail/15001",
    { practiceReports: { 15001: { title: "新的练习" } } },
    "新的练习",
  ],
  ["study", {}, "api/app/myStudy/1", { courses: { 101: { title: "新的课程" } } }, "新的课程"],
  ["distributeWithdraw", {}, "api/app/distribute/myIncarnated", { withdrawals: null }, "0"],
])("%s keeps the newest answer when an older one comes later", async (...page) => {
  const [name, params, path, news, text] = page;
  const school = await openAsLearner(name, params);
  await school.answer({ path, acts: true, delay: 3000 });
  await renew();
  await school.change(news);
  await renew();
  expect(has(text)).toBe(true);
  await wait(4000);
  expect(has(text)).toBe(true);
});

test.each<[button: string, RouteName, RouteParams, path: string, delay?: number]>([
  ["立即领取", "homeCouponList", { type: 19, recommend: 4 }, "recommend/appIndex"],
  ["立即领取", "homeCouponList", { type: 19, recommend: 4 }, "recommend/appIndex", 4000],
  ["已加入", "communityGroup", {}, "community/group/myGroup"],
  ["申请成为分销员", "distributeRecruit", {}, "distribute/apply/result"],
])("%s on %s stays done, though an older answer comes after it", async (...row) => {
  const [button, name, params, path, delay = 0] = row;
  const { school } = openStores();
  await school.change({ distributors: { 1: null } });
  await signIn(school);
  await openScreen(name, params);
  if (name === "communityGroup") await press("我的圈子");
  const buttons = () => screen.queryAllByText(button);
  const { length } = buttons();
  await school.answer({ path: `api/app/${path}`, acts: true, delay: 5000 });
  await comeBack();
  await school.answer({ path: "api/app/batchUserGetCoupon", acts: true, delay });
  await fireEvent.press(buttons()[0] as ReturnType<typeof screen.getByText>);
  for (const ms of [delay + 500, 5000]) {
    await wait(ms);
    expect(buttons()).toHaveLength(length - 1);
  }
});

test("news come also while a film goes on to tell the school how far it is", async () => {
  const school = await openAsLearner("orderDetail", { order_id: 1 });
  await school.answer({ path: "api/app/remember/video/time", delay: 20_000 });
  void CommonApi.rememberVedioTime({ chapter_id: 1, time: 5, current_time: 5 });
  await comeBack(() => school.change({ orders: { 1: { order_number: "N0001" } } }));
  expect(has(/N0001/)).toBe(true);
});
