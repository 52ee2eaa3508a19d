/*
 * Opens the whole home screen against a school held in memory and checks what a learner sees. A
 * test first prepares the school's data or answers, then opens the page, and lets time pass with
 * wait so that delayed or failing answers arrive. Later steps change the campus, the login or the
 * purchases while the page is open, to see which parts stay and which go.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { sendEvent } from "../../../core/events/EventListenerHelper";
import { globalStore } from "../../../school/globalStore";
import { PAY_END_EVENT } from "../../../school/pay/payEvents";
import { openStores, signIn } from "../../../school/testStores";
import { openScreen, press, shown, wait } from "../../../shell/testApp";

test("phones show the way to the mini programs", async () => {
  // The indexes 0 to 12 become the keys 2 to 14, so these floors are set to null and floor 1 is
  // left as it is.
  const others = Array.from({ length: 13 }, (_, index) => [index + 2, null]);
  await openStores().school.change({ floors: Object.fromEntries(others) });
  await openScreen("home");
  const entry = await screen.findByRole("button", { name: "小程序" });
  expect(screen.getByText("两小时看懂新版初级会计大纲")).toBeVisible();
  await fireEvent.press(entry);
  expect(shown()).toBe("miniProgram");
});

test("another campus never shows the banner and the entrances of the former one", async () => {
  const { school } = openStores();
  await openScreen("home");
  // The queries give null for what is missing instead of throwing, so one pair of booleans can
  // tell of presence and absence alike.
  const areShown = () =>
    [screen.queryByText("全部课程"), screen.queryByLabelText(/^第1张/)].map(Boolean);
  expect(areShown()).toEqual([true, true]);
  // Set after the first load, so that the delay strikes the requests of the new campus. At 1500 ms
  // the page has stopped waiting, but both answers are still out; at 3500 ms they have come.
  for (const path of ["api/app/nav", "api/app/banner"]) await school.answer({ path, delay: 3000 });
  await press("杭州滨江校区", "杭州文三校区");
  await wait(1500);
  expect(screen.getByText("两小时看懂新版初级会计大纲")).toBeVisible();
  expect(areShown()).toEqual([false, false]);
  await wait(2000);
  expect(areShown()).toEqual([true, true]);
});

test("a list of campuses that failed at the start is asked for again, and names the campus", async () => {
  const { school } = openStores();
  // Two failures in a row, so the list can come only from a third request or a later one.
  await school.answer({ path: "api/app/getSchool", status: 502, text: "", times: 2 });
  await openScreen("home");
  expect(screen.getByText("杭州滨江校区")).toBeVisible();
  // The last request counts, since earlier ones may have gone out before the campus was known.
  const [asked] = (await school.requests("GET", "/api/app/recommend/appIndex")).slice(-1);
  expect(asked?.headers.schoolid).toBe("1");
});

test("a learner who signs in again finds the page as it was", async () => {
  const { school } = openStores();
  await signIn(school);
  await openScreen("home");
  await wait(1000);
  const course = () => screen.queryByText("两小时看懂新版初级会计大纲");
  expect(course()).toBeVisible();
  await act(async () => globalStore.accountStore.loginOut(false));
  await wait(1000);
  // The course is looked for twice: at once, while the new request is still under way, and after
  // 2000 ms, when the failure that takes 1000 ms has come in.
  const silence = { status: 502, text: "Bad gateway", delay: 1000 };
  await school.answer({ path: "api/app/recommend/appIndex", ...silence });
  const token = await school.openSession(1);
  await act(async () => globalStore.accountStore.loginSuccess(token, 1, false));
  expect(course()).toBeVisible();
  await wait(2000);
  expect(course()).toBeVisible();
  // Asked for once, at the start. After a new sign-in the sign-in asks.
  expect(await school.requests("GET", "/api/app/newUserCoupon")).toHaveLength(1);
});

test("a course that was bought has no price any more", async () => {
  const { school } = openStores();
  await signIn(school);
  await openScreen("home");
  // Makes sure that the price was there at all; otherwise the last check would also pass on a page
  // that never showed it.
  await screen.findAllByText("269");
  const purchase = { id: 999, learner_id: 1, kind: "course", item_id: 106 };
  await school.change({ purchases: { 999: purchase } });
  // The changed purchase reaches the page only through a new request, and this event is what makes
  // the page ask.
  await act(async () => sendEvent(PAY_END_EVENT));
  await wait(1000);
  expect(screen.queryAllByText("269")).toEqual([]);
});
