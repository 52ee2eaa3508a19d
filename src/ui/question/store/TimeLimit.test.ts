/*
 * Checks how a `TimeLimit` and its clock count an exam or homework down, and when they report that
 * time is up. `begin` builds a limit around a mocked `onOver`, and the tests then move fake time
 * and read `time` and `used` from the clock. Running the timers stands for seconds that pass with
 * the app awake, while `setSystemTime` alone stands for a sleeping device or a clock that was set.
 * The `timeManager` and `overlays` singletons are shared by the tests, so they are put back before
 * each one.
 */
import { TimeManager, timeManager } from "../../../core/dates/timeManager";
import { overlays } from "../../../core/dialogs/overlays";
import { PracticeType } from "../../../school/practise/practiseVocabulary";
import { OneDialog } from "./OneDialog";
import type { QuestionClock } from "./QuestionClock";
import { TimeLimit } from "./TimeLimit";

// The fresh state is copied into the existing `timeManager`, because modules that imported it hold
// on to that object. Replacing it would leave them with the school time told in an earlier test.
beforeEach(() => {
  jest.useFakeTimers();
  Object.assign(timeManager, new TimeManager());
  overlays.alerts = [];
});
afterEach(() => jest.useRealTimers());

/**
 * Runs the timers synchronously, so promise callbacks get no turn between two ticks. Tests that
 * wait for `askSchool` use `advanceTimersByTimeAsync` instead.
 */
const pass = (seconds: number) => jest.advanceTimersByTime(seconds * 1000);
function awayFor(clock: QuestionClock, seconds: number): void {
  clock.pause();
  pass(seconds);
  clock.resume();
}
/**
 * Whole Unix seconds by the device's clock, rounded down. A negative argument gives a moment that
 * has passed.
 */
const soon = (seconds: number) => Math.floor(Date.now() / 1000) + seconds;

function begin(
  type: PracticeType,
  { limit = 0, used = 0, closesIn = 0, dueIn = 0 },
  askSchool = async () => {},
) {
  const onOver = jest.fn();
  // Zero stands for no closing time, so it must not go through `soon`, which would turn it into
  // the present moment.
  const accessEndTime = closesIn ? soon(closesIn) : 0;
  const page = {
    options: { type, accessEndTime },
    dialog: new OneDialog(),
    isExercise: () => false,
    askSchool,
    save: () => {},
  };
  const time = new TimeLimit({ ...page, onOver });
  time.begin(limit, used, dueIn ? soon(dueIn) : 0);
  return { onOver, clock: time.clock };
}

// In the third row 3500 s of the limit are left, but the exam closes in 600 s, so the clock starts
// at 600. In the second there is nothing to count down to, and it counts up from the 20 s already
// used.
test.each([
  ["the paper's limit", { limit: 3600, used: 600 }, 3000, 2990, 610],
  ["no limit", { used: 20 }, 20, 30, 30],
  ["an exam that closes sooner", { limit: 3600, used: 100, closesIn: 600 }, 600, 590, 110],
  ["an exam without a limit that closes", { closesIn: 600 }, 600, 590, 10],
])("%s: what the clock shows, and what counts as used", (_, paper, first, later, used) => {
  const { clock } = begin(PracticeType.TEST, paper);
  expect(clock.time).toBe(first);
  pass(10);
  expect([clock.time, clock.used]).toEqual([later, used]);
});

test("while another page is in front the clock stands still, but an exam closes all the same", () => {
  const { clock } = begin(PracticeType.TEST, { limit: 3600, closesIn: 3605 });
  clock.setFocus(false);
  pass(10);
  // The limit alone would still show 3600, but closing is now 3605 - 10 = 3595 s away, and the
  // smaller number wins.
  expect([clock.time, clock.used]).toEqual([3595, 0]);
  clock.setFocus(true);
  pass(5);
  expect([clock.time, clock.used]).toEqual([3590, 5]);
});

test.each([
  ["the paper's time", { limit: 3600 }, 3600],
  ["the time until the exam closes", { limit: 9000, closesIn: 3600 }, 3600],
])(
  "an app that leaves the foreground in two steps counts both, and no more than %s",
  (_, paper, most) => {
    // The second pause must not restart the absence: 60 + 40 s leave 3500 of 3600. The 9000 s
    // after that exceed what is left, so `used` stops at the maximum and `onOver` fires once.
    const { clock, onOver } = begin(PracticeType.TEST, paper);
    clock.pause();
    pass(60);
    clock.pause();
    pass(40);
    clock.resume();
    expect(clock.time).toBe(3500);
    clock.pause();
    pass(9000);
    clock.resume();
    pass(3);
    expect([onOver.mock.calls.length, clock.used]).toEqual([1, most]);
  },
);

test("homework warns once, and goes in by itself when it is due", () => {
  const { clock, onOver } = begin(PracticeType.HOMEWORK, { dueIn: 1200 });
  pass(1);
  // After one second 1199 s remain, which are 19 whole minutes.
  expect(overlays.alerts).toMatchObject([
    { message: "距离作业提交截止时间只剩19分钟，请注意答题时间" },
  ]);
  pass(3);
  expect(overlays.alerts).toEqual([]);
  pass(1196);
  expect(overlays.toast?.text).toBe("作业截止提交时间已到，系统已为您自动提交作业");
  pass(2);
  expect(onOver).toHaveBeenCalledTimes(1);
  expect(clock.used).toBeGreaterThan(1198);
});

// Homework found overdue on return isn't handed in, unlike homework that falls due while the page
// is running. The last row moves the date without running any timer, as sleep does.
test.each([
  ["before", -5, () => {}],
  ["while the learner was in another app", 60, awayFor],
  ["while the device slept", 60, () => jest.setSystemTime(Date.now() + 90_000)],
])("homework that was due %s stays as it is", async (_, dueIn, goAway) => {
  const { onOver, clock } = begin(PracticeType.HOMEWORK, { dueIn });
  goAway(clock, 90);
  await jest.advanceTimersByTimeAsync(5000);
  expect(overlays.toast?.text).toBe("作业截止日期已过，即将返回");
  expect(onOver).not.toHaveBeenCalled();
});

test("a device may sleep over the end of an exam without a word", async () => {
  const { clock, onOver } = begin(PracticeType.TEST, { limit: 3600 });
  pass(10);
  jest.setSystemTime(Date.now() + 600_000);
  pass(1);
  // 10 s awake, 600 asleep and 1 awake again. The next sleep would bring it to over 4200, so
  // `used` is capped at the limit of 3600.
  expect(clock.used).toBe(611);
  jest.setSystemTime(Date.now() + 3_600_000);
  await jest.advanceTimersByTimeAsync(5000);
  expect([onOver.mock.calls.length, clock.used]).toEqual([1, 3600]);
});

test.each([-60, 0, 60])(
  "an exam goes on when the device's clock is set by %d minutes, and whatever time the school's servers tell",
  async (minutes) => {
    // `setSystemTime` shifts `Date` but not `performance.now()`, so this sum keeps telling the
    // real time after the device's clock has been set.
    const lead = Date.now() - performance.now();
    const answer = (ahead = 0) =>
      timeManager.calculateDiff(lead + performance.now() + ahead * 60_000);
    const askSchool = jest.fn(async () => answer());
    const { clock, onOver } = begin(PracticeType.TEST, { limit: 1200 }, askSchool);
    jest.setSystemTime(Date.now() + minutes * 60_000);
    await jest.advanceTimersByTimeAsync(10_000);
    // Answers that are five minutes ahead, then right again, must not move the countdown: 1200 -
    // 10 - 10 = 1180.
    for (const ahead of [5, 5, 5, 5, 5, 5, 5, 5, 0, 0]) {
      answer(ahead);
      pass(1);
    }
    expect([onOver.mock.calls.length, clock.time]).toEqual([0, 1180]);
  },
);

test("an exam goes on however often the device's clock is set, and whenever the school answers", async () => {
  const lead = Date.now() - performance.now();
  const answer = () => timeManager.calculateDiff(lead + performance.now());
  const askSchool = () => new Promise((done) => setTimeout(done, 3000)).then(answer);
  const { clock, onOver } = begin(PracticeType.TEST, { limit: 1200 }, askSchool);
  answer();
  for (const isAnsweredAtOnce of [true, false, false]) {
    // Two hours are far more than the 1200 s limit, so a jump taken for real time would end the
    // exam.
    jest.setSystemTime(Date.now() + 7_200_000);
    await jest.advanceTimersByTimeAsync(1500);
    clock.pause();
    clock.resume();
    if (isAnsweredAtOnce) answer();
    await jest.advanceTimersByTimeAsync(8500);
  }
  // Three rounds of 10 s and this half second make 30.5 s, of which 30 whole ones count.
  await jest.advanceTimersByTimeAsync(500);
  expect([onOver.mock.calls.length, clock.time, clock.used]).toEqual([0, 1170, 30]);
});

test("time that was never used comes back, though another page is in front by then", async () => {
  const lead = Date.now() - performance.now();
  const answer = () => timeManager.calculateDiff(lead + performance.now());
  const askSchool = () => new Promise((done) => setTimeout(done, 3000)).then(answer);
  const { clock, onOver } = begin(PracticeType.TEST, { limit: 1200 }, askSchool);
  answer();
  jest.setSystemTime(Date.now() + 7_200_000);
  await jest.advanceTimersByTimeAsync(1000);
  clock.setFocus(false);
  await jest.advanceTimersByTimeAsync(20_000);
  // The second in which the answer came counts, too.
  expect([onOver.mock.calls.length, clock.used]).toEqual([0, 2]);
});

test("an exam that the device has slept over goes in, though the learner leaves while the school is asked", async () => {
  // Unlike in the two tests above, the answer tells `timeManager` no time, so nothing contradicts
  // the jump and it counts as time slept.
  const askSchool = () => new Promise<void>((done) => setTimeout(done, 3000));
  const { clock, onOver } = begin(PracticeType.TEST, { limit: 1200 }, askSchool);
  jest.setSystemTime(Date.now() + 7_200_000);
  await jest.advanceTimersByTimeAsync(2000);
  // Leaves after 2 s, before the answer that takes 3 s.
  clock.pause();
  await jest.advanceTimersByTimeAsync(6000);
  expect([onOver.mock.calls.length, clock.used]).toEqual([1, 1200]);
});

test.each([86_400, 660, -900, -86_400])(
  "a clock that is %d s fast ends nothing too early, nor too late",
  (fast) => {
    // With a clock 660 s fast, a deadline at `school + 600` already lies 60 s back by the device's
    // time. With one 900 s slow, it would come 900 s late.
    const school = Math.floor(Date.now() / 1000) - fast;
    const clock = new TimeManager();
    clock.calculateDiff(school * 1000);
    // The arrow function asks `clock` anew at every call, so the mocked school time moves on with
    // the fake timers.
    jest.spyOn(timeManager, "getServerTimeSec").mockImplementation(() => clock.getServerTimeSec());
    const open = (type: PracticeType, closesAt: number, dueAt: number) => {
      const onOver = jest.fn();
      const options = { type, accessEndTime: closesAt };
      const time = new TimeLimit({
        options,
        dialog: new OneDialog(),
        isExercise: () => false,
        askSchool: async () => {},
        save: () => {},
        onOver,
      });
      time.begin(0, 0, dueAt);
      return onOver;
    };
    const exam = open(PracticeType.TEST, school + 600, 0);
    const homework = open(PracticeType.HOMEWORK, 0, school + 600);
    pass(590);
    expect([exam, homework].map(({ mock }) => mock.calls.length)).toEqual([0, 0]);
    pass(15);
    expect([exam, homework].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
  },
);
