import { act, render, screen, userEvent } from "@testing-library/react-native";
import { Activity, type ComponentProps } from "react";
import { Text } from "../kit/Text";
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
  await userEvent.press(screen.getByText("0秒后可重新获取"));
  expect(onClick).toHaveBeenCalledTimes(1);
  await wait(200);
  await userEvent.press(screen.getByText("获取验证码"));
  expect(onClick).toHaveBeenCalledTimes(2);
});

test("a refused code resets the button", async () => {
  let start: StartCountDown = () => {};
  const onEnd = jest.fn();
  const keep = (given: StartCountDown) => {
    start = given;
  };
  await render(<CountDown autoStart onCallBackStartCountDown={keep} onEnd={onEnd} />);
  await wait(1000);
  await act(() => start(false));
  expect(screen.getByText("获取验证码")).toBeTruthy();
  await wait(10_000);
  expect(onEnd).not.toHaveBeenCalled();
});

test.each<[string, ComponentProps<typeof CountDown>["duration"], number]>([
  ["ends at once", 0, 1],
  ["without a length ends at once", null, 1],
  ["to a moment that has passed has no end", -5, 0],
])("a countdown that starts by itself and %s", async (_, duration, ends) => {
  const onEnd = jest.fn();
  const startTwice = (start: StartCountDown) => start(true);
  const timer = (
    <CountDown
      duration={duration}
      initTitle={0}
      countDownFmt={null}
      autoStart
      onCallBackStartCountDown={startTwice}
      onEnd={onEnd}
      renderView={(title, isRunning) => `${isRunning ? "running" : "over"} ${title}`}
    />
  );
  await render(<Text>{timer}</Text>);
  expect(screen.getByText("running 0")).toBeTruthy();
  await wait(100);
  expect(screen.getByText("over")).toBeTruthy();
  await wait(10_000);
  expect(onEnd).toHaveBeenCalledTimes(ends);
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
  await rerender(page("visible"));
  await wait(100);
  expect(screen.getByText("30秒后可重新获取")).toBeVisible();
  expect(sendCode).toHaveBeenCalledTimes(1);
});

test("a countdown that has left the screen is silent, and can't be started any more", async () => {
  const onEnd = jest.fn();
  let start: StartCountDown = () => {};
  const keep = (given: StartCountDown) => {
    start = given;
  };
  const timer = <CountDown autoStart onCallBackStartCountDown={keep} onEnd={onEnd} />;
  const { unmount } = await render(timer);
  await unmount();
  start(true);
  await wait(10_000);
  expect(onEnd).not.toHaveBeenCalled();
});
