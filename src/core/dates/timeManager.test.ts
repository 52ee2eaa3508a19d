/*
 * Checks how the clock tells passed time, a sleeping device and a reset clock apart, using two
 * fake clocks. Moving both by `pass` is time spent awake; moving `device` alone is a sleep or
 * somebody setting the clock. `device` needs a value before a `TimeManager` is built, since the
 * constructor notes the distance between the clocks.
 */
import { deviceLead, TimeManager } from "./timeManager";

const NOON = Date.UTC(2026, 2, 9, 12);
const SECOND = 1000;
const MINUTE = 60_000;

/** The device's own clock and the monotonic one, which a test moves apart. */
let device: number;
let steady: number;
beforeEach(() => {
  steady = 0;
  jest.spyOn(Date, "now").mockImplementation(() => device);
  jest.spyOn(performance, "now").mockImplementation(() => steady);
});
afterEach(() => jest.restoreAllMocks());

const pass = (time: number) => {
  device += time;
  steady += time;
};

const DAY = 24 * 60;
describe.each([-DAY, -15, 0, 11, DAY])("on a device that is %d minutes fast", (minutes) => {
  const fast = minutes * MINUTE;
  let clock: TimeManager;
  beforeEach(() => {
    device = NOON + fast;
    clock = new TimeManager();
    clock.calculateDiff(NOON);
  });

  // The device's jump of 480 minutes counts as sleep, which makes 481 with the minute before it.
  it("shows the school's time, also after the device has slept", () => {
    pass(MINUTE);
    expect(clock.getServerTime()).toBe(NOON + MINUTE);
    device += 8 * 60 * MINUTE;
    expect(clock.getServerTime()).toBe(NOON + 481 * MINUTE);
  });

  // The old answer puts the school three minutes back, but one vote against one doesn't replace
  // the estimate.
  it("isn't moved by an answer out of a cache, or by one without a date", () => {
    pass(3 * MINUTE);
    clock.calculateDiff(NOON);
    clock.calculateDiff(Number.NaN);
    expect(clock.getServerTime()).toBe(NOON + 3 * MINUTE);
  });

  // `now` is the true time at the school, and `answer` sends what a server would tell that is so
  // many minutes off.
  it("goes by most of the school's servers, whatever single ones and old answers tell", () => {
    let now = NOON;
    const answer = (...minutesAhead: number[]) => {
      for (const ahead of minutesAhead) {
        pass(4 * SECOND);
        now += 4 * SECOND;
        clock.calculateDiff(now + ahead * MINUTE);
      }
    };
    const isRight = () => expect(clock.getServerTime()).toBe(now);
    for (let turn = 0; turn < 20; turn++) {
      for (const ahead of [5, 0, -5, 0, 0, -60, 0]) {
        answer(ahead);
        isRight();
      }
      // The phone sleeps, and wakes to a server that is wrong.
      device += 7 * MINUTE;
      // Moves along with the device, as this was a real sleep. An answer 5 minutes off isn't taken
      // for a reset clock, which would show as 7 minutes back.
      now += 7 * MINUTE;
      answer(turn % 2 ? 5 : -5);
      isRight();
      // The clock is set, and one answer tells by how much.
      device += (turn % 3) * 4 * MINUTE;
      answer(0, 5);
      isRight();
    }
    // Asleep, and set as well.
    device += 90 * MINUTE;
    now += 60 * MINUTE;
    // The guess of 90 minutes is 30 too long and no answer explains it, so five copies of the old
    // estimate stay. Only the sixth right answer, the last one here, outvotes them.
    answer(0, 5, 0, 0, -5, 0, 0, 0);
    isRight();
  });

  it("counts the time that passes, whatever the device does and the school's servers tell", () => {
    const begun = clock.getPassed();
    const lead = deviceLead();
    device += 5 * MINUTE;
    // It was on its way when the device fell asleep.
    clock.calculateDiff(NOON, lead);
    expect(clock.getPassed() - begun).toBe(5 * MINUTE);
    expect(clock.getServerTime()).toBe(NOON + 5 * MINUTE);
    // Four answers that agree move the estimate five minutes ahead, yet the passed time must not
    // follow.
    for (const ahead of [5, 5, 5, 5, 0]) clock.calculateDiff(NOON + (5 + ahead) * MINUTE);
    device -= 20 * MINUTE;
    pass(MINUTE);
    expect(clock.getPassed() - begun).toBe(6 * MINUTE);
    device += 70 * MINUTE;
    clock.getPassed();
    // Passed time of 6 minutes plus the estimate's 5. This matches the known time less the 70
    // guessed minutes, so they are taken back.
    clock.calculateDiff(NOON + 11 * MINUTE);
    expect(clock.getPassed() - begun).toBe(6 * MINUTE);
  });

  // On a slow device this is a jump ahead, which would count as sleep if it didn't land on the
  // school's time.
  it("stays when the device's clock is set right", () => {
    pass(MINUTE);
    device -= fast;
    expect(clock.getServerTime()).toBe(NOON + MINUTE);
  });
});

it.each([5, -5])("forgets a first answer that is %d minutes ahead", (minutes) => {
  device = NOON;
  const clock = new TimeManager();
  clock.calculateDiff(NOON + minutes * MINUTE);
  clock.calculateDiff(NOON);
  clock.calculateDiff(NOON);
  expect(clock.getServerTime()).toBe(NOON);
});

it("follows the next answer when the device's clock was set to anything", () => {
  device = NOON;
  const clock = new TimeManager();
  clock.calculateDiff(NOON);
  device += 20 * MINUTE;
  clock.calculateDiff(NOON);
  expect(clock.getServerTime()).toBe(NOON);
});

it("takes the device's clock where no answer tells the time", () => {
  device = NOON;
  expect(new TimeManager().getServerTime()).toBe(NOON);
});
