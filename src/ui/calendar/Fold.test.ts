/*
 * Checks where a `Fold` comes to rest after drags, presses and leaving the screen, using fake
 * timers in place of real springs.
 */
import { Fold, type FoldInputs, type Position } from "./Fold";

const onCalendarToggled = jest.fn();

function start(position: Position, inputs?: Partial<FoldInputs>) {
  // With these heights the line between closed and open is 329 / 1.75 = 188. Dragged by -140 an
  // open calendar stands at 189 and opens again; by -150, at 179, it closes. A closed one needs
  // more than 60, which gives 180.
  return new Fold(position, {
    openHeight: 329,
    closedHeight: 120,
    horizontal: true,
    disablePan: false,
    onCalendarToggled,
    ...inputs,
  });
}

beforeEach(() => {
  jest.useFakeTimers();
  onCalendarToggled.mockReset();
});
afterEach(() => jest.useRealTimers());

test.each<[Position, number, Position, number]>([
  ["open", -140, "open", 329],
  ["open", -150, "closed", 120],
  ["open", -400, "closed", 120],
  ["open", 80, "open", 329],
  ["closed", 60, "closed", 120],
  ["closed", 80, "open", 329],
])("%s and dragged by %i it comes to rest %s", (from, distance, to, height) => {
  const fold = start(from);
  fold.startDrag();
  // Two moves show that distances aren't added up: -70 and -140 as a sum would end at 119 and
  // close.
  fold.drag(distance / 2);
  fold.drag(distance);
  fold.endDrag();
  expect(fold.position).toBe(to);
  expect(fold.restingHeight).toBe(height);
  expect(onCalendarToggled.mock.calls).toEqual([[to === "open"]]);
});

test.each<[Position, boolean, number, boolean]>([
  ["open", true, 4, false],
  ["open", true, -5, true],
  ["closed", true, 5, true],
  ["closed", true, -5, false],
  ["open", false, -50, false],
  ["closed", false, 50, true],
])(
  "%s, with months side by side: %s, a move by %i is a drag: %s",
  (position, horizontal, distance, isDrag) => {
    expect(start(position, { horizontal }).takesDrag(distance)).toBe(isDrag);
  },
);

test("a calendar caught on its way follows the finger from there", () => {
  const fold = start("closed");
  fold.toggle();
  fold.height.stopAnimation();
  fold.height.setValue(200);
  // Must take up the 200 at which it was caught. The toggle had already set the resting height to
  // 329, from where a downward drag is ignored.
  fold.startDrag();
  fold.drag(30);
  fold.height.stopAnimation((height) => expect(height).toBe(230));
  fold.endDrag();
  expect(fold.position).toBe("open");
});

test("without dragging it stays open", () => {
  const fold = start("open", { disablePan: true });
  fold.startDrag();
  fold.drag(-300);
  fold.endDrag();
  expect(fold.restingHeight).toBe(329);
});

test("a gesture is over soon after the last move, and nothing runs on once the screen has left", () => {
  const onCalendarGesture = jest.fn();
  const fold = start("open", { onCalendarGesture });
  fold.takesDrag(-10);
  fold.startDrag();
  fold.endDrag();
  jest.advanceTimersByTime(500);
  expect(onCalendarGesture.mock.calls).toEqual([[true], [false]]);
  fold.toggle();
  fold.rest();
  // Lets a frame that was already asked for run out before timers are counted.
  jest.advanceTimersByTime(20);
  expect(jest.getTimerCount()).toBe(0);
  fold.height.stopAnimation((height) => expect(height).toBe(120));
});
