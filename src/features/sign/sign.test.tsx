/*
 * Tests the sign-in page against a test school whose answers can be delayed, replaced or made to
 * fail. The page tests let time pass with `wait`, then look at the marks on the calendar, the
 * dialog with the points or the requests that the school has received. The last two tests check
 * the month arithmetic alone.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { whenFree } from "../../core/dialogs/dialogs";
import { globalRouter } from "../../core/router/RouterManager";
import { globalStore } from "../../school/globalStore";
import { openStores, signIn } from "../../school/testStores";
import { comeBack, has, openAsLearner, openScreen, press, shown, wait } from "../../shell/testApp";
import { daysIn, firstWeekday, shift } from "./Month";

const SIGN = "/api/app/user/integral/sign";
const RECORD = "/api/app/user/integral/signRecord";
/**
 * Only signed days have such a label, so plain day numbers aren't counted.
 */
const marks = () => screen.queryAllByLabelText(/^\d+日已签到/).length;
/** Closes the dialog with the points, which covers the page. */
async function close() {
  await fireEvent.press(screen.getByLabelText("关闭"));
  await wait(1000);
}
/**
 * Without the `^`, the label of the 15th would also match on the 5th.
 */
const today = () =>
  screen.queryAllByLabelText(new RegExp(`^${new Date().getDate()}日已签到，获得5积分`)).length;

test("opening the page signs in once a day, and a late answer doesn't remove the day's mark", async () => {
  const { school } = openStores();
  await signIn(school);
  // An answer from before the sign-in that comes after it.
  await school.answer({ path: RECORD, data: [], delay: 300 });
  await openScreen("sign");
  await wait(1000);
  expect(has("恭喜获得5积分")).toBe(true);
  const showCoupons = jest.fn();
  // Stands for another dialog that waits its turn: it mustn't run while the points are on show,
  // and must run once they are closed.
  whenFree(showCoupons);
  expect(showCoupons).not.toHaveBeenCalled();
  await close();
  expect(showCoupons).toHaveBeenCalled();
  expect([today(), globalStore.learner.points]).toEqual([1, 1285]);

  await openScreen("sign");
  expect(has("恭喜获得5积分")).toBe(false);
  // The second visit may find the day signed, but must not post again.
  expect([today(), (await school.requests("POST", SIGN)).length]).toEqual([1, 1]);
});

test("a sign-in that is answered after midnight doesn't stand for the next day's", async () => {
  // Hour 47 rolls over to 23:59:50 tomorrow. That leaves ten seconds of the day, so an answer
  // after 15 seconds comes five seconds past midnight.
  jest.useFakeTimers({ now: new Date().setHours(47, 59, 50) });
  const { school } = openStores();
  await signIn(school);
  await school.answer({ path: SIGN, acts: true, delay: 15_000 });
  await openScreen("sign");
  await wait(15_000);
  await close();
  await comeBack();
  // The store notes the day on which it asked and not the one on which the answer came. Coming
  // back therefore finds a new day and posts a second time.
  expect(await school.requests("POST", SIGN)).toHaveLength(2);
});

test("the marks of one month don't show in another one", async () => {
  const school = await openAsLearner("sign");
  await close();
  const here = marks();
  // Slow enough that both arrows are pressed before the answer arrives. Marks are looked up by
  // year, month and day, so the next month shows none, and this month's are still there on return.
  await school.answer({ path: RECORD, data: [], delay: 800 });
  await fireEvent.press(screen.getByLabelText("下个月"));
  expect(marks()).toBe(0);
  await fireEvent.press(screen.getByLabelText("上个月"));
  await wait(1500);
  expect(marks()).toBe(here);
});

test("a visitor who logs in on the page is signed in for the day, and so is the next learner", async () => {
  const { school } = openStores();
  await openScreen("sign");
  // SignPage isn't mounted for a visitor, so not even the state of the sign-in is asked for.
  expect(await school.requests("GET", "/api/app/user/integral/isSign")).toEqual([]);
  await act(() => signIn(school));
  await wait(1000);
  expect(has("恭喜获得5积分")).toBe(true);
  await close();
  // The new token changes the key of SignPage, which gives the second learner a SignStore of their
  // own, without the first one's marks or signed day.
  await act(() => signIn(school, 2));
  await wait(1000);
  await close();
  expect([marks(), globalStore.learner.points]).toEqual([1, 5]);
});

test("a sign-in whose answer is lost still shows its points, and isn't sent again", async () => {
  const school = await openAsLearner("integral");
  // The sign-in takes effect, but its answer is a 502. The points in the dialog then have to come
  // from the month's records, where findToday looks for today.
  await school.answer({ path: SIGN, acts: true, text: "", status: 502 });
  await act(async () => globalRouter.redirect("sign"));
  await wait(1000);
  expect(has("恭喜获得5积分")).toBe(true);
  await close();
  expect([today(), globalStore.learner.points]).toEqual([1, 1285]);
  await fireEvent.press(screen.getByLabelText("更多热门好课"));
  await wait(1000);
  await act(async () => globalRouter.goBack());
  await wait(1000);
  // The record that was found counts like an answer: it sets the signed day, so the return posts
  // nothing.
  expect(await school.requests("POST", SIGN)).toHaveLength(1);
});

test("a learner who goes on before the school has answered sees the points when they come back", async () => {
  const { school } = openStores();
  await signIn(school);
  // The answer takes 2.5 seconds and the test waits 3, so it arrives while the other screen is on
  // top. The points must stay in the store until the page has the focus again.
  await school.answer({ path: SIGN, delay: 2500 });
  await openScreen("sign");
  await fireEvent.press(screen.getByLabelText("更多热门好课"));
  await wait(3000);
  expect([shown(), has("恭喜获得5积分")]).toEqual(["integralMall", false]);
  await act(async () => globalRouter.goBack());
  await wait(1000);
  expect(has("恭喜获得5积分")).toBe(true);
});

test("a sign-in that the school refuses marks no day, and isn't sent again at every visit", async () => {
  const { school } = openStores();
  await signIn(school);
  await school.answer({ path: SIGN, code: 201, msg: "签到活动未开始" });
  await openScreen("sign");
  await fireEvent.press(screen.getByLabelText("更多热门好课"));
  await wait(1000);
  await act(async () => globalRouter.goBack());
  await wait(1000);
  expect([has(/^恭喜获得/), today()]).toEqual([false, 0]);
  // signInToday notes the day before it throws the refusal, which is what keeps the second visit
  // from posting.
  expect(await school.requests("POST", SIGN)).toHaveLength(1);
  await press("签到规则");
  expect(has(/我知道了/)).toBe(true);
});

// The Februaries cover the leap year rule: 2028 divides by 4 and has 29 days, 2100 divides by 100
// but not by 400 and has 28, and 2000 divides by 400 and has 29.
test.each([
  [2026, 12, 31, 2],
  [2027, 2, 28, 1],
  [2028, 2, 29, 2],
  [2100, 2, 28, 1],
  [2000, 2, 29, 2],
])("%d-%d has %d days, and begins on weekday %d", (year, month, days, weekday) => {
  expect([daysIn({ year, month }), firstWeekday({ year, month })]).toEqual([days, weekday]);
});

// Date carries the month over by itself: `new Date(2026, 12)` is January 2027, as its months count
// from 0, and `new Date(2027, -1)` is December 2026.
test("the year ends with December", () => {
  expect(shift({ year: 2026, month: 12 }, 1)).toEqual({ year: 2027, month: 1 });
  expect(shift({ year: 2027, month: 1 }, -1)).toEqual({ year: 2026, month: 12 });
});
