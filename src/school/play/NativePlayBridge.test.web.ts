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
  jest.clearAllMocks();
  ({ school } = openStores());
  for (const [path, data] of [
    ["api/app/getPcRoomCode/course_id=7/chapter_id=31", {}],
    ["api/app/getPcRoomCode/course_id=0/chapter_id=0", {}],
    ["api/app/oto/getLiveRoomCode/7/0", { web_url: "/room/7" }],
    ["api/app/oto/getLiveRoomCode/5/0", { web_url: "/room/5" }],
  ] as const)
    await school.answer({ path, data });
});

const lesson = { course_id: 7, chapter_id: 31, period_id: 2 };
const ids = { chapter_id: 31, period_id: 2 };
let now = 1_900_000_000_000;

test.each<[string, number, WebLesson, unknown[]]>([
  ["a lesson", 1, lesson, ["livePlay", lesson]],
  [
    "a class meeting",
    1,
    { ...lesson, course_type: 3, query: { type: 5, meeting_id: 9 } },
    ["livePlay", { course_id: 0, chapter_id: 0, period_id: 2, type: 5, meeting_id: 9 }],
  ],
  [
    "a public lesson that is live",
    1,
    { ...lesson, course_type: 4, play_type: 2, period_info: { course_type: 4, periods_type: 4 } },
    ["playMiddle", { ...ids, arrange_id: "" }],
  ],
  [
    "the same in a school without an app",
    0,
    { ...lesson, course_type: 4, play_type: 2, period_info: { course_type: 4, periods_type: 4 } },
    ["livePlay", lesson],
  ],
  [
    "a lesson of a package",
    1,
    { ...lesson, course_type: 17, query: { type: 4, arrange_id: 6 } },
    ["playMiddle", { ...ids, arrange_id: 6 }],
  ],
  [
    "a one-to-one lesson",
    0,
    { ...lesson, period_info: { periods_type: 1, course_basis_id: 5 } },
    ["/room/5"],
  ],
  ["an appointment that is over", 1, { course_id: 7, course_type: 4, live_status: 2 }, ["/room/7"]],
  [
    "an appointment to come",
    1,
    { course_id: 7, course_type: 4, live_status: 1 },
    ["playMiddle", { course_id: 7 }],
  ],
])("%s opens in a browser", async (_, app_download_on, record, screen) => {
  now += 10_000;
  jest.spyOn(Date, "now").mockReturnValue(now);
  globalStore.configStore.setConfigs({ other_setting: { app_download_on } });
  await NativePlayBridge.webPlay(record);
  expect([...push.mock.calls, ...jest.mocked(openLink).mock.calls]).toEqual([screen]);
});

test("a link to a lesson waits for the settings, which may lead it into the app", async () => {
  now += 10_000;
  jest.spyOn(Date, "now").mockReturnValue(now);
  const data = { other_setting: { app_download_on: 1 } };
  await school.answer({ path: `api/app/config/${configGroups()}`, data, delay: 1000 });
  void globalStore.configStore.load();
  await NativePlayBridge.webPlay({ course_id: 7, course_type: 4, live_status: 1 });
  expect(push).toHaveBeenCalledWith("playMiddle", { course_id: 7 });
});
