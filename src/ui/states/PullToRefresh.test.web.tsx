/*
 * Renders the browser's pull to refresh into a detached element and sends it touch events by hand.
 * They are plain events with `touches` attached, which is all that the listeners read of a
 * finger's position.
 */
import { act } from "react";
import { createRoot } from "react-dom/client";
import { PullToRefresh } from "./PullToRefresh";

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

const onRefresh = jest.fn();
let page: Element;

beforeEach(async () => {
  onRefresh.mockClear();
  const root = document.createElement("div");
  await act(async () =>
    createRoot(root).render(<PullToRefresh refreshing={false} onRefresh={onRefresh} />),
  );
  page = root.children[0] as Element;
});

const touch = (type: string, ...fingers: [x: number, y: number][]) =>
  act(async () => {
    const touches = fingers.map(([clientX, clientY]) => ({ clientX, clientY }));
    page.dispatchEvent(Object.assign(new Event(type), { touches }));
  });

// Each pull starts at (10, 100), and the indicator moves half as far as the finger: 140 down gives
// 70, which reaches the 64 needed, while 90 gives 45. Aside, 140 down is less than 290 across.
test.each<[string, { to: [number, number]; scrolled?: number; end?: string; times: number }]>([
  ["far enough", { to: [10, 240], times: 1 }],
  ["too little", { to: [10, 190], times: 0 }],
  ["upwards", { to: [10, 0], times: 0 }],
  ["aside", { to: [300, 240], times: 0 }],
  ["within the rows", { to: [10, 240], scrolled: 5, times: 0 }],
  ["until the system takes over", { to: [10, 240], end: "touchcancel", times: 0 }],
])("a finger pulls %s", async (_, { to, scrolled = 0, end = "touchend", times }) => {
  page.scrollTop = scrolled;
  await touch("touchstart", [10, 100]);
  await touch("touchmove", to);
  await touch(end);
  expect(onRefresh).toHaveBeenCalledTimes(times);
});
