/*
 * Checks where `NativePlayBridge` leads a learner in a browser: to the page that plays, to the
 * page that stands before the app, or to a link. Navigation is mocked, so a test reads the outcome
 * from the recorded calls. The school's `app_download_on` setting decides between the pages for
 * lessons that suit the app better.
 */
import type { SchoolInMemory } from "../../../demo-school/inMemory.ts";
import { openLink } from "../../core/host/openLink";
import { globalRouter } from "../../core/router/RouterManager";
import { configGroups } from "../config/ConfigStore";
import { globalStore } from "../globalStore";
import { openStores } from "../testStores";
import { NativePlayBridge, type WebLesson } from "./NativePlayBridge";

jest.mock("../../core/host/openLink");
const push = jest.spyOn(globalRouter, "push").mockReturnValue();

let school: SchoolInMemory;

beforeEach(async () => {
  // Forgets the recorded calls but keeps the mocked return value of `push`, which is set just once
  // above.
  jest.clearAllMocks();
  ({ school } = openStores());
  // The path with two zeros is for the class meeting, for which the bridge replaces both ids.
  for (const [path, data] of [
    ["api/app/getPcRoomCode/course_id=7/chapter_id=31", {}],
    ["api/app/getPcRoomCode/course_id=0/chapter_id=0", {}],
    ["api/app/oto/getLiveRoomCode/7/0", { web_url: "/room/7" }],
  ] as const)
    await school.answer({ path, data });
});

const lesson = { course_id: 7, chapter_id: 31, period_id: 2 };
const ids = { chapter_id: 31, period_id: 2 };

// A second start within two seconds is dropped.
let now = 1_900_000_000_000;
beforeEach(() => {
  now += 10_000;
  jest.spyOn(Date, "now").mockReturnValue(now);
});

/**
 * Joins both ways out, so comparing with a single entry also proves that the other one wasn't
 * taken.
 */
const opened = () => [...push.mock.calls, ...jest.mocked(openLink).mock.calls];

// The app's page is chosen by `isForApp` or by room type 4, and only if the school has an app. It
// gets no `course_id`, and an `arrange_id` of "" when the query has none.
test.each<[string, number, WebLesson, unknown[]]>([
  ["a lesson", 1, lesson, ["livePlay", lesson]],
  [
    "a class meeting",
    1,
    { ...lesson, query: { type: 5, meeting_id: 9 } },
    ["livePlay", { course_id: 0, chapter_id: 0, period_id: 2, type: 5, meeting_id: 9 }],
  ],
  [
    "a lesson that the app holds better",
    1,
    { ...lesson, isForApp: true },
    ["playMiddle", { ...ids, arrange_id: "" }],
  ],
  ["the same in a school without an app", 0, { ...lesson, isForApp: true }, ["livePlay", lesson]],
  [
    "a lesson of a package",
    1,
    { ...lesson, query: { type: 4, arrange_id: 6 } },
    ["playMiddle", { ...ids, arrange_id: 6 }],
  ],
])("%s opens in a browser", async (_, app_download_on, record, screen) => {
  globalStore.configStore.setConfigs({ other_setting: { app_download_on } });
  await NativePlayBridge.webPlay(record);
  expect(opened()).toEqual([screen]);
});

// Status 2 goes to the room's address even though the school has an app.
test.each<[string, number, unknown[]]>([
  ["that is over", 2, ["/room/7"]],
  ["to come", 1, ["playMiddle", { course_id: 7 }]],
])("a one-to-one lesson %s opens in a browser", async (_, liveStatus, screen) => {
  globalStore.configStore.setConfigs({ other_setting: { app_download_on: 1 } });
  await NativePlayBridge.webPlayOto(7, liveStatus);
  expect(opened()).toEqual([screen]);
});

test("a link to a lesson waits for the settings, which may lead it into the app", async () => {
  const data = { other_setting: { app_download_on: 1 } };
  await school.answer({ path: `api/app/config/${configGroups()}`, data, delay: 1000 });
  // Deliberately not awaited: the lesson starts while the settings are still on their way. Without
  // the wait in `hasAppToOffer` the switch would seem to be off and the room's link would open.
  void globalStore.configStore.load();
  await NativePlayBridge.webPlayOto(7, 1);
  expect(push).toHaveBeenCalledWith("playMiddle", { course_id: 7 });
});
