/*
 * Drives a `ConfigStore` against a school in memory and looks at what its questions answer before,
 * during and after a load. Answers prepared with `school.answer` fail or delay single requests, so
 * the tests can tell a lost answer, a late one and an outdated one apart. Most loads run through
 * `taskStartManager`, as at the start of the app; tests about timing call `load()` themselves.
 * Each test begins with stores and a school of its own.
 */
import type { SchoolInMemory } from "../../../demo-school/inMemory.ts";
import { overlays } from "../../core/dialogs/overlays";
import { taskStartManager } from "../../core/tasks";
import { CommonApi } from "../common/CommonApi";
import { OpenCourseType } from "../course/courseLabels";
import { globalStore, setGlobalStore } from "../globalStore";
import { ShopType, ShopTypeEnum } from "../order/orderVocabulary";
import { RootStore } from "../RootStore";
import { openStores } from "../testStores";
import { type ConfigStore, configGroups } from "./ConfigStore";

let config: ConfigStore;
let school: SchoolInMemory;

beforeEach(() => {
  ({ school } = openStores());
  config = globalStore.configStore;
});

// No load has begun here, so `isDue` is false and the answers come from empty groups.
test("every question has an answer before the configuration is there", () => {
  expect(config.getSwitch("coupon")).toBe(false);
  expect(config.isShowRegister()).toBe(false);
  expect(config.loginLogo()).toBe("");
  expect(config.getOtherPriceText()).toBe("¥");
  expect(OpenCourseType()).toEqual([]);
});

test("answers from the groups that the school sends", async () => {
  // The text "1" for vip stays a text, since this group has no text fields to convert, and so it
  // fails the strict comparison with 1.
  const switches = { switch_coupon_module: 1, switch_vip_module: "1", switch_sch_attr_grade: 1 };
  await school.change({
    config: {
      project_common_setting: switches,
      other_setting: { price_svg: "元" },
      common_setting: {
        course_open: { 3: 1, 1: 1, 2: 0 },
        course_name: { 1: "精品课", 3: "讲座" },
      },
    },
  });
  await taskStartManager.start();
  // A switch counts at the number 1 only.
  expect(["coupon", "vip", "grade", "unknown"].map(config.getSwitch)).toEqual([
    true,
    false,
    true,
    false,
  ]);
  expect(config.getOtherPriceText()).toBe("元");
  expect(config.getIosPriceText()).toBe("￥");
  // Kind 2 is closed by its 0 and drops out. Kind 1 comes before 3, although the school named 3
  // first.
  expect(OpenCourseType()).toEqual([
    { id: 1, text: "精品课" },
    { id: 3, text: "讲座" },
  ]);
});

// The names live in the shared `ShopType`, outside the store, so `setConfigs` must put back the
// default when a later answer has no name. A name sent for 30 isn't taken over.
test("a kind of goods bears the name of the school that was loaded last", () => {
  config.setConfigs({ common_setting: { course_name: { 1: "精品课", 22: "电子书", 30: "其他" } } });
  expect(ShopType[ShopTypeEnum.NORMAL_COURSE]).toBe("精品课");
  expect([ShopType[ShopTypeEnum.EBOOK], ShopType[30]]).toEqual([undefined, undefined]);
  config.setConfigs({});
  expect(ShopType[ShopTypeEnum.NORMAL_COURSE]).toBe("普通课程");
});

test("an answer that is lost once changes nothing", async () => {
  // Each path fails once. For the settings `askTwice` asks again, and the second answer counts.
  for (const path of [`api/app/config/${configGroups()}`, "api/app/getSchool"])
    await school.answer({ path, status: 502, text: "" });
  await taskStartManager.start();
  expect(config.getSwitch("coupon")).toBe(true);
  expect(globalStore.campusStore.getSchoolId()).not.toBe(0);
});

test("a request that fails twice leaves everything as it was, and says so", async () => {
  await taskStartManager.start();
  // The objects themselves are kept for `toBe`: even an equal copy put in their place would fail
  // the test.
  const { configs, oauthConfig } = config;
  // Two failures use up both tries of `askTwice`. The groups do arrive, but their step waits in
  // `steps` and is dropped when the load gives up.
  await school.answer({ path: "api/app/systemSet/available/shareConfig", code: 500, times: 2 });
  // Registers the load once more, so that the second start runs it again.
  config.configCommonTask();
  await taskStartManager.start();
  expect(config.configs).toBe(configs);
  expect(config.oauthConfig).toBe(oauthConfig);
  expect(overlays.toast?.text).toBe("网络加载中...");
});

test("the settings stand without an answer that doesn't come", async () => {
  // This promise never settles, so `Promise.all` can't either. The load waits for it only a moment
  // and then takes over the answers that it has.
  jest.spyOn(CommonApi, "shareConfig").mockReturnValueOnce(new Promise(() => {}));
  await taskStartManager.start();
  expect(config.getSwitch("coupon")).toBe(true);
  expect(config.oauthConfig.isWeChatAvailable()).toBe(true);
});

test("until the first settings come the app offers what most schools have, and nothing once they fail", async () => {
  const path = `api/app/config/${configGroups()}`;
  const offered = () => [config.getSwitch("take"), config.isShowCustomService()];
  // The delay keeps the request on its way while `offered()` is read; the two failures then end
  // the wait without settings.
  await school.answer({ path, code: 500, delay: 20, times: 2 });
  const first = config.load();
  expect(offered()).toEqual([true, true]);
  await first;
  expect(offered()).toEqual([false, false]);

  await school.answer({ path, delay: 20 });
  const second = config.load();
  // This is the second load, so `isDue` stays false though an answer is awaited: what is hidden by
  // now doesn't appear before the settings are there.
  expect(offered()).toEqual([false, false]);
  await second;
  expect(offered()).toEqual([true, true]);
});

test("late settings are waited for, though another answer has failed meanwhile", async () => {
  const share = "api/app/systemSet/available/shareConfig";
  await school.answer({ path: `api/app/config/${configGroups()}`, delay: 1200 });
  await school.answer({ path: share, code: 500, delay: 800, times: 2 });
  // The load returns before either answer is there. The share request's later failure must not end
  // the wait, because `known()` would then return while the groups are still missing.
  await config.load();
  await config.known();
  expect(config.projectSetting()).not.toEqual({});
});

test("late settings of the school that the learner has left change nothing", async () => {
  const path = `api/app/config/${configGroups()}`;
  const answer = (price_svg: string) => ({
    path,
    code: 200,
    data: { other_setting: { price_svg } },
  });
  await school.answer({ ...answer("旧"), delay: 1000 });
  // Not awaited, so that the second load begins while the first is under way. From then on
  // `isNewest()` is false for the first, and its answer is dropped.
  const former = config.load();
  await school.answer(answer("新"));
  await Promise.all([former, config.load()]);
  // Both loads may have returned before the old answer arrives. Without this pause the check could
  // pass simply by being early.
  await new Promise((resolve) => setTimeout(resolve, 600));
  expect(config.getOtherPriceText()).toBe("新");
});

test("the download banner stays closed for a day, over a restart", async () => {
  // Months count from 0, so this is noon on 8 March, and closing the banner stores "2026/03/08".
  jest.useFakeTimers({ now: new Date(2026, 2, 8, 12) });
  await school.change({ config: { app_download: { h5_banner_open: 1 } } });
  await taskStartManager.start();
  expect(config.isShowAppDownload()).toBe(true);
  config.closeAppDownload();

  // Stands for the restart: the new stores share no fields with the old ones, so the date can only
  // come back from the device's storage.
  setGlobalStore(new RootStore());
  await taskStartManager.start();
  expect(globalStore.configStore.isShowAppDownload()).toBe(false);
  // Only twelve hours and a minute later, but the date is now "2026/03/09": the calendar day
  // counts, not 24 hours.
  jest.setSystemTime(new Date(2026, 2, 9, 0, 1));
  expect(globalStore.configStore.isShowAppDownload()).toBe(true);
  jest.useRealTimers();
});
