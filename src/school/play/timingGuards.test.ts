/**
 * Sets a fake clock to chosen moments and compares the guards' answers, in order, with the
 * expected ones. `load` requires the module afresh in each test, because its last times live at
 * module level and would carry over.
 */
const load = () => {
  jest.resetModules();
  return require("./timingGuards") as typeof import("./timingGuards");
};

/** The answers at those milliseconds after the start. */
function at(times: number[], ask: () => boolean): boolean[] {
  return times.map((time) => {
    jest.setSystemTime(1_800_000_000_000 + time);
    return ask();
  });
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// In the second row each gap is 1500 ms, so 3000 still counts: the window restarts with every tap.
test.each([
  [undefined, [0, 1500, 3600], [false, true, false]],
  [undefined, [0, 1500, 3000, 4500], [false, true, true, true]],
  [1500, [0, 1600], [false, false]],
])("a tap within %p ms of any other one is a double tap", (window, times, answers) => {
  const { isFastDoubleClick } = load();
  expect(at(times, () => isFastDoubleClick(window))).toEqual(answers);
});

test("progress is reported once in a window, which all callers share", () => {
  const { uploadProgressServerManager: manager } = load();
  expect(at([0, 10000, 10001, 20001], () => manager.uploadProgressClick())).toEqual([
    false,
    false,
    true,
    false,
  ]);
  // 20002 is 10001 ms after the last true, beyond 5000, and restarts the window.
  expect(at([20002], () => manager.uploadProgressClick(5000))).toEqual([true]);
  expect(at([30002, 30003], () => manager.uploadProgressClick())).toEqual([false, true]);
});

test("a clock that is set back doesn't stop the reports", () => {
  const { uploadProgressServerManager: manager } = load();
  expect(at([0, -3_600_000], () => manager.uploadProgressClick())).toEqual([false, true]);
});
