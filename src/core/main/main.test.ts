/*
 * Tests the home page's stores against an in-memory school whose replies can be set by path.
 * Before each test a new school, test host and root store are put in place, and then the start
 * tasks run to their end. The tests change state through the stores and check what follows from
 * it, waiting with `settle` where a reply arrives in the background.
 */
import { schoolFetch } from "../../../demo-school/inMemory.ts";
import { createSchool } from "../../../demo-school/school.ts";
import { listOf, plainToClass } from "../beans";
import { globalStore, setGlobalStore } from "../globalStore";
import { installTestHost } from "../host/testHost";
import { RootStore } from "../RootStore";
import { taskStartManager } from "../tasks";
import type { IndexStore } from "./IndexStore";
import { mainStore } from "./MainStore";
import { HomeFloorBean } from "./mainBeans";
import { TabBarStyleEnum, TabWrapperBean } from "./mainVocabulary";

/**
 * Waits 20 ms of real time, which has to exceed the delay of 10 ms that a reply is given below.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 20));
/**
 * Makes the school reply to `path` with these fields, such as `data`, `code` or `delay`.
 */
const answer = (path: string, fields: object) =>
  fetch("/demo/answers", { method: "POST", body: JSON.stringify({ path, ...fields }) });

let index: IndexStore;

beforeEach(async () => {
  globalThis.fetch = schoolFetch(createSchool());
  // Makes the token "t1" known to the school as learner 1, so that a test can sign in with it
  // without a login request.
  const sessions = { t1: { learner_id: 1, created_at: 0 } };
  await fetch("/demo/data", { method: "PATCH", body: JSON.stringify({ sessions }) });
  installTestHost();
  taskStartManager.initTasks();
  setGlobalStore(new RootStore());
  index = globalStore.indexStore;
  await taskStartManager.start();
});

test("the unread count follows the sign-in", async () => {
  const kinds = [{ not_read: 2 }, { not_read: 0 }, { not_read: "5" }];
  await answer("api/app/message/classifyMessage", { data: kinds });
  // Nothing here asks for the count: signing in must load it by itself. The sum is 2 + 0 + 5 = 7,
  // with the text "5" added as a number.
  globalStore.accountStore.loginSuccess("t1", 1, false);
  await settle();
  expect(index.unReadMsgCount).toBe(7);

  // The delay lets the learner sign out while the request is under way. The count drops to 0 at
  // once, and the late reply must not bring back 7.
  await answer("api/app/message/classifyMessage", { data: kinds, delay: 10 });
  void index.loadUnRadMsg();
  globalStore.accountStore.loginOut();
  expect(index.unReadMsgCount).toBe(0);
  await settle();
  expect(index.unReadMsgCount).toBe(0);
});

// The same setting gives both results; only the sign-in changes between them.
test("visitors choose a campus even where learners can't", () => {
  globalStore.configStore.setConfigs({ common_setting: { is_cross_school_buy: 0 } });
  expect(index.showSchoolSelect).toBe(true);
  globalStore.accountStore.setLoginStatus(true);
  expect(index.showSchoolSelect).toBe(false);
});

// Floor 1 stays though its list is empty, while floor 2 goes for that reason. Floors 3 and 4 go by
// their types, 31 and 30, although their lists are filled; 31 comes as text and must count all the
// same.
test("floors with something to show get a tab, books and clock-ins don't", () => {
  const floor = (id: number, type: unknown, list: object[]) => ({
    channel_info: { id, type },
    list,
  });
  index.setHomeListData(
    listOf(HomeFloorBean, [
      floor(1, 18, []),
      floor(2, 1, []),
      floor(3, "31", [{}]),
      floor(4, 30, [{}]),
      floor(5, 1, [{}]),
    ]),
  );
  expect(index.homeListData.map(({ channel_info }) => channel_info.id)).toEqual([1, 5]);
});

// The position of the first checked entry decides: first gives ONE, second TWO, third THREE. In
// the second row both second and third are checked, and the second wins. With nothing checked, or
// no entries, it is TWO.
test.each([
  [[0, 0, "1", 0], TabBarStyleEnum.THREE],
  [[0, 1, 1, 0], TabBarStyleEnum.TWO],
  [[1, 0, 0, 0], TabBarStyleEnum.ONE],
  [[0, 0, 0, 0], TabBarStyleEnum.TWO],
  [[], TabBarStyleEnum.TWO],
])("with the styles %p the tab bar has style %d", (checks, style) => {
  mainStore.setNavList(plainToClass(TabWrapperBean, { style: checks.map((check) => ({ check })) }));
  expect(mainStore.getNavStyle()).toBe(style);
});

// The comparison is exact, so a field added to the record fails here too. Nobody is signed in,
// hence the "-" for `uid`.
test("the start record names learner, device and versions", async () => {
  await mainStore.requestRecordSDKData();
  const requests: { path: string; body: unknown }[] = await (await fetch("/demo/requests")).json();
  expect(requests.find(({ path }) => path === "/api/app/record")?.body).toEqual({
    replay: "1",
    on_demand_ui: "1",
    live_ui: "1",
    uid: "-",
    equipment_type: "android",
    device_no: expect.any(String),
    app_version: "网校1.0.0",
    start_time: expect.stringMatching(/^\d{4}-\d\d-\d\d \d\d:\d\d:\d\d$/),
  });
});

// The callback still has to run when the request fails, with an empty list instead of an error.
test("coupons that can't be read are none", async () => {
  await answer("api/app/orderCoupon/7", { code: 500 });
  const show = jest.fn();
  await mainStore.getOrderCouponList(7, show);
  expect(show).toHaveBeenCalledWith([]);
});
