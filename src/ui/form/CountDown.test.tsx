/*
 * Drives CountDown with fake timers, so that a minute passes at once and the shown number can be
 * checked at chosen moments. The first two tests go through the start function that the component
 * hands over: true begins the count, false ends it early. The last hides the page in an Activity,
 * which cleans up effects but keeps state and refs.
 */
import { act, render, screen, userEvent } from "@testing-library/react-native";
import { Activity } from "react";
import { CountDown, type StartCountDown } from "./CountDown";

beforeEach(() => {
  jest.useFakeTimers();
});

const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

test("a code can be asked for once a minute", async () => {
  const onClick = jest.fn((start: StartCountDown) => start(true));
  await render(<CountDown duration={60} onClick={onClick} />);
  await userEvent.press(screen.getByText("获取验证码"));
  await wait(100);
  await userEvent.press(screen.getByText("60秒后可重新获取"));
  await wait(59_800);
  // The remainder is rounded, so 0 is shown while less than half a second is left. The button is
  // still locked then, and this press must not reach onClick.
  await userEvent.press(screen.getByText("0秒后可重新获取"));
  expect(onClick).toHaveBeenCalledTimes(1);
  await wait(200);
  await userEvent.press(screen.getByText("获取验证码"));
  expect(onClick).toHaveBeenCalledTimes(2);
});

test("a refused code resets the button", async () => {
  let start: StartCountDown = () => {};
  const keep = (given: StartCountDown) => {
    start = given;
    start(true);
  };
  await render(<CountDown onCallBackStartCountDown={keep} />);
  await wait(1000);
  expect(screen.getByText("4秒后可重新获取")).toBeTruthy();
  await act(() => start(false));
  expect(screen.getByText("获取验证码")).toBeTruthy();
});

test("a countdown whose page was hidden has gone on, and asks for no second code", async () => {
  const sendCode = jest.fn((start: StartCountDown) => start(true));
  const page = (mode: "visible" | "hidden") => (
    <Activity mode={mode}>
      <CountDown duration={60} onCallBackStartCountDown={sendCode} />
    </Activity>
  );
  const { rerender } = await render(page("visible"));
  await wait(10_000);
  await rerender(page("hidden"));
  await wait(20_000);
  // The device finds out that its clock was fast.
  jest.setSystemTime(Date.now() - 660_000);
  await rerender(page("visible"));
  // The interval is new after the page returns, so one tick has to pass before the text is brought
  // up to date: 60 + (100 - 30100) / 1000 = 30.
  await wait(100);
  expect(screen.getByText("30秒后可重新获取")).toBeVisible();
  expect(sendCode).toHaveBeenCalledTimes(1);
});
