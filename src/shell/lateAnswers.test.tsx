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
  await wait(100);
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
