import { act } from "@testing-library/react-native";
import { sendEvent } from "../core/events/EventListenerHelper";
import type { RouteName, RouteParams } from "../core/router/routes";
import { DistributeWithdrawalSuccess } from "../school/distribute/distributeVocabulary";
import { LoginEvent } from "../school/login/loginVocabulary";
import { has, openAsLearner, wait } from "./testApp";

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
