/*
 * Plays lessons through the phone side of `NativePlayBridge`, with a school that answers from
 * memory and a host that writes down its calls. A test sets up the school's answers, starts a
 * lesson and then compares the `liveModule` calls with the player and record it expects. The clock
 * is mocked and shared by the tests, because the guard against double taps compares the times of
 * starts.
 */
import type { SchoolInMemory } from "../../../demo-school/inMemory.ts";
import type { TestHost } from "../../core/host/testHost";
import { SVLVideoPlayStatusEnum } from "../common/constants";
import { openStores, signIn } from "../testStores";
import { NativePlayBridge } from "./NativePlayBridge";
import { WatchProgressReporter } from "./WatchProgressReporter";

/**
 * Together with a course id this kind makes the bridge ask for video parameters; `LIVE` makes it
 * ask for a room code.
 */
const VIDEO = 5;
const LIVE = 2;

let host: TestHost;
let school: SchoolInMemory;
let now = 1_900_000_000_000;

/**
 * The host gets its record as JSON text, so it is parsed here for comparison. Calls of other
 * modules, such as those for the loading dialog, are left out.
 */
const opened = () =>
  host.calls
    .filter(([name]) => name.startsWith("liveModule"))
    .map(([name, record]) => [name, JSON.parse(String(record))]);

beforeEach(() => {
  // Moves on from the previous test, whose last start would otherwise make the first one here look
  // like a double tap.
  now += 10_000;
  // Reads `now` at each call, so a test can let time pass halfway through.
  jest.spyOn(Date, "now").mockImplementation(() => now);
  ({ host, school } = openStores());
});

/** The loading dialog is gone again, whatever has happened. */
const expectNoDialog = () => {
  const names = host.calls.map(([name]) => name);
  // `lastIndexOf` gives -1 for a name that was never called, so this also fails when no dialog was
  // ever shown and hidden.
  expect(names.lastIndexOf("AppActionModule.hideLoadingDialog")).toBeGreaterThan(
    names.lastIndexOf("AppActionModule.showLoadingDialog"),
  );
};

test("a recorded lesson plays on from where the learner left it", async () => {
  const path = "api/app/getPlayToken/chapter_id=31/course_id=7";
  await school.answer({ path, data: { token: "t", user_number: 8 } });
  await school.answer({ path: "api/app/video/time/31", data: "125" });
  await NativePlayBridge.playNormalVideoORLive({
    chapterId: "31",
    roomType: 1,
    courseId: "7",
    lessonKind: VIDEO,
  });
  // The number 8 has become the text "8". The empty `periods_id` stays, since this way doesn't
  // pass through `roomRecord`, which drops empty values.
  const record = { token: "t", user_number: "8", chapter_id: "31", periods_id: "" };
  expect(opened()).toEqual([["liveModule.playFullScreenVideo", { ...record, progressTime: 125 }]]);
  expectNoDialog();
});

test("a finished film begins anew, and one that is watched again goes on where it was left", async () => {
  await signIn(school);
  const { SVLVideoPlayStatusPlaying, SVLVideoPlayStatusReachEnd } = SVLVideoPlayStatusEnum;
  const lesson = { chapterId: "10103", courseId: "101", lessonKind: VIDEO };
  // One viewing: the lesson opens, progress is heard at 1 and, five seconds later, at `until`, and
  // then the film ends with `status`.
  const play = async (until: number, status: number) => {
    now += 10_000;
    await NativePlayBridge.playNormalVideoORLive(lesson);
    WatchProgressReporter.hearStatus(SVLVideoPlayStatusPlaying);
    WatchProgressReporter.hearProgress(10103, 1, 20);
    now += 5000;
    WatchProgressReporter.hearProgress(10103, until, 20);
    WatchProgressReporter.hearStatus(status);
    // Gives the work that the last status set off a turn to run before the next viewing asks where
    // to start.
    await new Promise(setImmediate);
  };
  await play(19, SVLVideoPlayStatusReachEnd);
  await play(12, SVLVideoPlayStatusEnum.SVLVideoPlayStatusStopped);
  await play(12, SVLVideoPlayStatusEnum.SVLVideoPlayStatusStopped);
  // Each start shows what the viewing before it left behind: reaching the end at 19 leads to 0,
  // and stopping at 12 leads to 12. The 8 comes before anything was watched here.
  expect(opened().map(([, { progressTime }]) => progressTime)).toEqual([8, 0, 12]);
});

const token = { token: "t", type: 1, sub_type: "zhibo", room_id: 1, student_code: 0, sign: "" };
const user_info = { user_name: "小明", user_number: 8 };
/**
 * Conflicts with the other two on purpose: its `room_id` 2 must win over the token's 1, but its
 * `user_number` 9 must lose to the learner's 8.
 */
const room_info = [{ room_id: 2, user_number: 9 }];
/**
 * What `roomRecord` should leave: the empty `sign` is gone, while zeros stay. The missing period
 * has become 0, and `course_type` is the reply's `periods_type`.
 */
const room = {
  token: "t",
  type: 1,
  sub_type: "zhibo",
  room_id: 2,
  student_code: 0,
  user_name: "小明",
  user_number: "8",
  chapter_id: "31",
  periods_id: 0,
  course_type: 2,
};

// The row by texts guards the conversion to numbers: "0" is a truthy string and would otherwise
// count as selling. In the last row the token's `type` 2 means a recording, so the video player
// opens although the lesson was asked for as a room.
test.each([
  ["live", token, {}, "playScRoomLive", room],
  ["live, with goods", token, { enable_live_sell: 1 }, "playSVSellLive", room],
  ["live, by texts", token, { enable_live_sell: "0", live_type: "1" }, "playOTOLive", room],
  ["as a playback", { ...token, sub_type: "huifang" }, {}, "playBackRoom", room],
  ["as a film", { ...token, type: 2 }, {}, "playFullScreenVideo", { ...room, progressTime: 0 }],
])("a lesson in a room opens %s", async (_, token_info, more, player, record) => {
  const data = { token_info: [token_info], user_info, room_info, periods_type: 2, ...more };
  await school.answer({ path: "api/app/appStudentRoomCode", data });
  // Matters to the film only, which then starts at 0 instead of failing.
  await school.answer({ path: "api/app/video/time/31", code: 500 });
  await NativePlayBridge.playNormalVideoORLive({
    chapterId: "31",
    roomType: 2,
    courseId: "7",
    lessonKind: LIVE,
  });
  const { type, sub_type } = token_info;
  expect(opened()).toEqual([[`liveModule.${player}`, { ...record, type, sub_type, ...more }]]);
  expectNoDialog();
  const [asked] = await school.requests();
  // The request carries the missing period as "", whereas the host's record has 0.
  expect(asked?.body).toEqual({ chapter_id: "31", periods_id: "", type: 2 });
});

test.each([
  ["a refusal", { code: 500 }],
  ["no token", { data: { user_info } }],
  ["no learner", { data: { token_info: [token] } }],
])("%s opens nothing", async (_, reply) => {
  await school.answer({ path: "api/app/appStudentRoomCode", ...reply });
  // Without a course id the bridge asks for a room. The failure must not reject this promise, and
  // the dialog must close all the same.
  await NativePlayBridge.playNormalVideoORLive({ chapterId: "31" });
  expect(opened()).toEqual([]);
  expectNoDialog();
});

test("of several lessons the one that was pressed last opens, be it the first one again", async () => {
  for (const id of [5, 6]) {
    const path = `api/app/oto/getLiveRoomCode/${id}/1`;
    // The delay keeps the earlier answers back until all three presses are made; lesson 5 is asked
    // for twice.
    await school.answer({ path, data: { sub_type: "huifang", id }, delay: 20, times: 2 });
  }
  const presses = ["5", "6", "5"].map((id) => {
    // Far enough apart that the double-tap guard lets each press through.
    now += 3000;
    return NativePlayBridge.playOTOLiveMedia(id);
  });
  await Promise.all(presses);
  // Only the third start still has the latest number when its answer comes, so the first answer
  // for 5 opens nothing.
  expect(opened()).toEqual([["liveModule.playBackRoom", { sub_type: "huifang", id: 5 }]]);
});

test("a double tap opens one lesson", async () => {
  const path = "api/app/oto/getLiveRoomCode/5/1";
  await school.answer({ path, data: { sub_type: "huifang" }, times: 3 });
  const first = NativePlayBridge.playOTOLiveMedia("5");
  now += 500;
  await Promise.all([first, NativePlayBridge.playOTOLiveMedia("5")]);
  expect(opened()).toEqual([["liveModule.playBackRoom", { sub_type: "huifang" }]]);
});
