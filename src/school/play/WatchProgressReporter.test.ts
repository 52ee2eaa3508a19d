/*
 * Checks when WatchProgressReporter reports a film and how many seconds it claims, with fake
 * timers in place of waiting. The reporter keeps its state in its module, so the setup resets it
 * through the ready status and the teardown stops its timers.
 */
import { CommonApi } from "../common/CommonApi";
import { SVLVideoPlayStatusEnum as Status } from "../common/constants";
import { globalStore } from "../globalStore";
import { openStores } from "../testStores";
import { WatchProgressReporter as reporter } from "./WatchProgressReporter";

const READY = Status.SVLVideoPlayStatusReady;
const PLAYING = Status.SVLVideoPlayStatusPlaying;
const PAUSED = Status.SVLVideoPlayStatusPaused;
const END = Status.SVLVideoPlayStatusReachEnd;

/**
 * Refusing every report shows that a failure neither escapes nor makes the next report claim the
 * same seconds again.
 */
const report = jest.spyOn(CommonApi, "rememberVedioTime").mockRejectedValue(new Error("refused"));
const wait = (seconds: number) => jest.advanceTimersByTime(seconds * 1000);
/** Position and watched seconds of each report. */
const sent = () => report.mock.calls.map(([{ time, current_time }]) => [time, current_time]);

beforeEach(() => {
  jest.useFakeTimers();
  report.mockClear();
  openStores();
  globalStore.accountStore.setLoginStatus(true);
  reporter.onVideoPlayStatusChange(READY);
  reporter.onVideoProgressChange("31", 40, 100);
  // The half second sets the counter's ticks apart from the reports, so five ticks surely precede
  // each one.
  wait(0.5);
});
afterEach(() => {
  reporter.stopUploadClearAccumulateTimer();
  // A timer left running would go on in the next test; this must be counted before the real timers
  // return.
  expect(jest.getTimerCount()).toBe(0);
  jest.useRealTimers();
});

test("a film that plays is reported every five seconds, and once at its end", () => {
  reporter.onVideoPlayStatusChange(PLAYING);
  wait(12);
  reporter.onVideoPlayStatusChange(PLAYING);
  expect(sent()).toEqual([
    [40, 5],
    [40, 5],
  ]);
  // Playing again has set the count to 0, so just these two seconds are claimed. Position 95 lies
  // within five seconds of the end and is reported as 100.
  wait(2);
  reporter.onVideoProgressChange("31", 95, 100);
  reporter.onVideoPlayStatusChange(END);
  wait(10);
  expect(sent().slice(2)).toEqual([[100, 2]]);
  expect(report).toHaveBeenLastCalledWith(expect.objectContaining({ chapter_id: 31 }));
});

test("a pause isn't watched time", () => {
  reporter.onVideoPlayStatusChange(PLAYING);
  wait(3);
  reporter.onVideoPlayStatusChange(PAUSED);
  wait(9);
  expect(sent()).toEqual([]);
  // Polling went on silently during the pause. Its third beat, 15 seconds after the start, falls
  // at the end of the next wait and claims only the 3 new seconds.
  reporter.onVideoPlayStatusChange(PLAYING);
  wait(3);
  expect(sent()).toEqual([[40, 3]]);
});

test.each([
  ["no duration", () => reporter.onVideoProgressChange("31", 0, 0)],
  ["a position beyond the end", () => reporter.onVideoProgressChange("31", 101, 100)],
  ["nobody signed in", () => globalStore.accountStore.setLoginStatus(false)],
])("with %s nothing is reported", (_, change) => {
  reporter.onVideoPlayStatusChange(PLAYING);
  change();
  wait(6);
  expect(sent()).toEqual([]);
});

test("a phone's player that tells its position twice a second is counted by what has passed", () => {
  reporter.stopUploadClearAccumulateTimer();
  reporter.hearStatus(PLAYING);
  // The first report comes at 4.5 seconds, rounded up to 5, and leaves -0.5 on the count. The
  // others follow every 5 seconds up to 59.5, so twelve reports of 5 make 60.
  for (let half = 1; half <= 120; half++) {
    wait(0.5);
    reporter.hearProgress(31, half / 2, 100);
  }
  expect(sent().reduce((sum, [, watched = 0]) => sum + watched, 0)).toBe(60);
});
