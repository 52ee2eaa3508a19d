/*
 * Drives the whole app as a signed-in learner on the page of teacher 2, with a school whose
 * answers can be replaced. The tests cover a refused day, a booking whose answer is lost, and a
 * choice that has gone stale.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { overlays } from "../../../core/dialogs/overlays";
import { openAsLearner, press, setAppState, wait } from "../../../shell/testApp";

/**
 * Answers are prepared under this path as it is, while recorded requests are looked up with a
 * slash before it.
 */
const SLOTS = "api/app/teacher/invite";

test("a day that the school refuses shows no other day's slots, and can be asked for again", async () => {
  const school = await openAsLearner("appointment_plan", { id: 2 });
  // A function, so that each call reads the screen as it is then.
  const slots = () => screen.queryAllByRole("radio");
  expect(slots()).not.toHaveLength(0);
  await school.answer({ path: SLOTS, code: 203, msg: "老师当天休息" });
  // The last tab is the Sunday of next week, which can be pressed on whatever day the test runs.
  const lastDay = screen.getAllByRole("tab").at(-1);
  await fireEvent.press(lastDay as NonNullable<typeof lastDay>);
  // Checked before any waiting: the former day's slots have to go with the press, not with the
  // answer.
  expect(slots()).toHaveLength(0);
  await wait(0);
  expect(screen.getByText("老师当天休息")).toBeTruthy();
  expect(screen.queryByText("立即预约")).toBeNull();
  await press("重试");
  expect(slots()).toHaveLength(5);
  expect(screen.getByText("立即预约")).toBeTruthy();

  // The day is already chosen, so its date doesn't change; the press must still send exactly one
  // request.
  await school.forgetRequests();
  await fireEvent.press(lastDay as NonNullable<typeof lastDay>);
  await wait(0);
  expect(await school.requests("POST", `/${SLOTS}`)).toHaveLength(1);
});

test("a free slot that was booked without an answer counts as booked at the next press", async () => {
  const school = await openAsLearner("appointment_plan", { id: 2 });
  const lastDay = screen.getAllByRole("tab").at(-1);
  await fireEvent.press(lastDay as NonNullable<typeof lastDay>);
  await wait(0);
  await fireEvent.press(screen.getAllByRole("radio")[0] as never);
  // The price is text; "0.00" counts as 0 and leads to the order without a checkout.
  const free = { teacher_name: "林", section_price: "0.00" };
  await school.answer({ path: "api/app/oto/inviteConfirm", data: free });
  const lost = { status: 502, text: "" };
  await school.answer({ path: "api/app/order/downOrder", acts: true, ...lost });
  // The app can't find out either whether the slot is booked.
  await school.answer({ path: "api/app/myOrder", ...lost });
  await press("立即预约", "确认");
  expect(overlays.toast?.text).not.toBe("成功");
  // No 确认 this time: the school refuses the slot before the dialog, and the store then finds it
  // among the learner's own.
  await press("立即预约");
  expect(overlays.toast?.text).toBe("成功");
});

test("a slot that was chosen the evening before isn't offered to be booked any more", async () => {
  await openAsLearner("appointment_plan", { id: 2 });
  const lastDay = screen.getAllByRole("tab").at(-1);
  await fireEvent.press(lastDay as NonNullable<typeof lastDay>);
  await wait(0);
  await fireEvent.press(screen.getAllByRole("radio")[0] as never);
  expect(screen.getByText(/^您已选择/)).toBeTruthy();
  await setAppState("background");
  // The last day is at most 13 days ahead, from a Monday, so 14 days put any slot of it in the
  // past.
  jest.setSystemTime(Date.now() + 14 * 86_400_000);
  await setAppState("active");
  // The store drops an overdue slot while loading, so the return to the app has to bring about a
  // new load.
  await wait(1000);
  expect(screen.queryByText(/^您已选择/)).toBeNull();
});
