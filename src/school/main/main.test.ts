/*
 * Runs the stores of the home page against a school kept in memory. Before each test the stores
 * are opened anew and the start-up tasks run, so that a sign-in loads the unread count. The tests
 * set the school's answers by path, act through the stores and let late answers settle before they
 * read the results.
 */
import type { SchoolInMemory } from "../../../demo-school/inMemory.ts";
import { plainToClass } from "../../core/beans";
import { taskStartManager } from "../../core/tasks";
import { globalStore } from "../globalStore";
import { openStores, signIn } from "../testStores";
import type { IndexStore } from "./IndexStore";
import { TabBarStyleEnum, TabWrapperBean } from "./mainVocabulary";

let index: IndexStore;
let school: SchoolInMemory;

beforeEach(async () => {
  ({ school } = openStores());
  index = globalStore.indexStore;
  // `IndexStore` only queues its watch on the sign-in; without this start no sign-in would load
  // the count.
  await taskStartManager.start();
});

test("the unread count follows the sign-in", async () => {
  const path = "api/app/message/classifyMessage";
  // The bean must turn "5" into a number: 2 + 0 + 5 gives 7, where joined text would give "25".
  const data = [{ not_read: 2 }, { not_read: 0 }, { not_read: "5" }];
  await school.answer({ path, data });
  await signIn(school);
  expect(globalStore.learner.unReadMsgCount).toBe(7);

  // The delay keeps this answer under way during the sign-out, so its 7 arrives late and must not
  // replace the 0.
  await school.answer({ path, data, delay: 10 });
  void index.loadUnRadMsg();
  globalStore.accountStore.loginOut();
  expect(globalStore.learner.unReadMsgCount).toBe(0);
  await school.settled();
  expect(globalStore.learner.unReadMsgCount).toBe(0);
});

test("the home page doesn't ask again for what the sign-in has just asked", async () => {
  await school.forgetRequests();
  await signIn(school);
  // Comes well within `START_TIME` of the sign-in's own request, so it sends no second one.
  index.comeBack();
  await school.settled();
  expect(await school.requests("POST", "/api/app/message/classifyMessage")).toHaveLength(1);
});

test("an old count doesn't come back over a newer one", async () => {
  await signIn(school);
  const path = "api/app/message/classifyMessage";
  // The 9 is asked for first but arrives last, after the 7 of the second load.
  await school.answer({ path, data: [{ not_read: 9 }], delay: 20 });
  const late = index.loadUnRadMsg();
  await school.answer({ path, data: [{ not_read: 7 }] });
  await index.loadUnRadMsg();
  await late;
  expect(globalStore.learner.unReadMsgCount).toBe(7);
});

test("visitors choose a campus even where learners can't", () => {
  // With 0 here only the sign-in decides whether the choice is shown.
  globalStore.configStore.setConfigs({ common_setting: { is_cross_school_buy: 0 } });
  expect(index.showSchoolSelect).toBe(true);
  globalStore.accountStore.setLoginStatus(true);
  expect(index.showSchoolSelect).toBe(false);
});

// The first entry equal to 1 wins, so [0, 1, 1, 0] gives index 1; a "1" sent as text counts too,
// and no choice falls back to `TWO`.
test.each([
  [[0, 0, "1", 0], TabBarStyleEnum.THREE],
  [[0, 1, 1, 0], TabBarStyleEnum.TWO],
  [[1, 0, 0, 0], TabBarStyleEnum.ONE],
  [[0, 0, 0, 0], TabBarStyleEnum.TWO],
  [[], TabBarStyleEnum.TWO],
])("with the styles %p the tab bar has style %d", (checks, style) => {
  globalStore.mainStore.setNavList(
    plainToClass(TabWrapperBean, { style: checks.map((check) => ({ check })) }),
  );
  expect(globalStore.mainStore.getNavStyle()).toBe(style);
});

test("the start record names learner, device and versions", async () => {
  await globalStore.mainStore.requestRecordSDKData();
  const [record] = await school.requests("POST", "/api/app/record");
  // Nobody is signed in, hence the "-" for `uid`.
  expect(record?.body).toEqual({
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
