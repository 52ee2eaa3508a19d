/*
 * Drives the person store against a school in memory, to check that a learner's figures come with
 * the sign-in, go with the sign-out and are never replaced by older answers or another learner's.
 * The tests share the variables below, which are set anew before each of them. Many prepare
 * answers with `school.answer` first, then make the call that uses them up, and wait with
 * `school.settled()` until the delayed ones are in too.
 */
import type { SchoolInMemory } from "../../../demo-school/inMemory.ts";
import { overlays } from "../../core/dialogs/overlays";
import type { TestHost } from "../../core/host/testHost";
import { BROKEN } from "../../core/http/askTwice";
import { globalRouter } from "../../core/router/RouterManager";
import { taskStartManager } from "../../core/tasks";
import { globalStore } from "../globalStore";
import { openStores, signIn } from "../testStores";
import type { PersonStore } from "./PersonStore";

let host: TestHost;
let school: SchoolInMemory;
let person: PersonStore;
let push: jest.SpyInstance;

// The order matters: restoring the mocks after the spy on `push` would undo it, and `person` is
// read only once `openStores` has run, so that it belongs to the stores just opened.
beforeEach(async () => {
  jest.restoreAllMocks();
  push = jest.spyOn(globalRouter, "push").mockReturnValue();
  ({ host, school } = openStores());
  person = globalStore.personStore;
  await taskStartManager.start();
});

/**
 * Both values are undefined while no figures are held, which is how the tests tell that a sign-out
 * has cleared them.
 */
const figures = () => {
  const { userCenter, vipInfo } = globalStore.learner;
  return [userCenter?.nickname, vipInfo?.vip_id];
};

test("the figures come with a sign-in and go with the sign-out", async () => {
  expect(person.getEntryCount(0)).toBe(0);
  await signIn(school);
  expect(globalStore.learner.userCenter?.nickname).toBe("林小满");
  expect(globalStore.learner.sign.total_integral).toBe(1280);
  // Entry 3 follows `sign.total_integral`, so it shows the same 1280 here and falls back to 0
  // after the sign-out.
  expect(person.getEntryCount(3)).toBe(1280);
  expect(globalStore.learner.vipInfo?.vip_id).toBeGreaterThan(0);
  expect(person.msgNotice).toBe(true);

  globalStore.accountStore.loginOut(false);
  expect(figures()).toEqual([undefined, undefined]);
  expect(person.getEntryCount(3)).toBe(0);
});

test("one lost answer to each question costs the learner neither their number nor a figure", async () => {
  for (const path of ["userInfo", "getUCenterInfo", "user/integral/isSign"])
    await school.answer({ path: `api/app/${path}`, status: 502, text: "" });
  await signIn(school);
  // Each prepared 502 spoils one request. Waiting `BROKEN` milliseconds lets the second questions
  // go out before `settled` waits for their answers.
  await new Promise((resolve) => setTimeout(resolve, BROKEN));
  await school.settled();
  expect(globalStore.learner.userInfo.mobile).toBe("13800000001");
  // `getEntryCount` is passed without its object, so it has to work when it isn't called on
  // `person`.
  expect([0, 1, 3].map(person.getEntryCount)).toEqual([10, 1, 1280]);
});

test("nobody sees the figures of the learner before, however late they come", async () => {
  await school.answer({ path: "api/app/vip/user_info", delay: 20 });
  await school.answer({ path: "api/app/getUCenterInfo", delay: 20 });
  // This sign-in uses up both delayed answers, and the sign-out follows before they arrive. They
  // then belong to nobody and must be dropped.
  globalStore.accountStore.loginSuccess(await school.openSession(1), 1, false);
  globalStore.accountStore.loginOut(false);
  await school.settled();
  expect(figures()).toEqual([undefined, undefined]);

  await signIn(school, 1);
  expect([globalStore.learner.vipInfo?.vip_id, globalStore.learner.homeWorkNumber]).toEqual([1, 3]);
  // Over the session of the first one, as an address can ask for.
  globalStore.accountStore.loginSuccess(await school.openSession(5), 5, false);
  // Nothing is awaited between the sign-in and this check, so the old 1280 and 3 must be gone at
  // once, not only when the new learner's answers replace them.
  expect([globalStore.learner.sign.total_integral, globalStore.learner.homeWorkNumber]).toEqual([
    0, 0,
  ]);
  await school.settled();
  expect(globalStore.learner.userCenter?.nickname).not.toBe("林小满");
  expect(globalStore.learner.vipInfo?.vip_id).toBe(0);
});

test("a membership stays as it was told last, though an older answer comes later", async () => {
  await signIn(school);
  await school.answer({ path: "api/app/vip/user_info", delay: 20, code: 200, data: { vip_id: 0 } });
  // The first call gets the delayed answer with `vip_id` 0, the second the school's usual one with
  // 1. The older answer arrives last, and what counts is the order of asking, not of arrival.
  person.getVipInfo();
  person.getVipInfo();
  await school.settled();
  expect(globalStore.learner.vipInfo?.vip_id).toBe(1);
});

test("an answer of before changes neither newer figures nor what the learner has switched since", async () => {
  const late = (path: string, data: object) =>
    school.answer({ path: `api/app/${path}`, delay: 20, code: 200, data });
  await late("userInfo", { id: 1, is_msg_notice: 1 });
  await late("getUCenterInfo", { nickname: "旧名字" });
  await late("user/homework/listNum", { no_submit_num: 99 });
  globalStore.accountStore.loginSuccess(await school.openSession(1), 1, false);
  // The sign-in has taken the three delayed answers, so this second round is answered sooner. The
  // old name and the 99 arrive after it and must not replace the newer name and the 3.
  person.getPersonInfo();
  await person.switchMsgNotice(false);
  await school.settled();
  expect([figures()[0], globalStore.learner.homeWorkNumber]).toEqual(["林小满", 3]);
  // The delayed profile still says `is_msg_notice` 1, but it was asked for before the learner
  // switched the notice off.
  expect(person.msgNotice).toBe(false);
});

test("a sign-in loads the figures once, also after a switch of schools and when it leads to their page", async () => {
  person.configInitTask();
  await taskStartManager.start();
  const token = await school.openSession(1);
  // Clears the record, so that only requests from the sign-in on are counted. `loginSuccess` and
  // `comeBack` both call for the figures, and together they may ask once.
  await school.forgetRequests();
  globalStore.accountStore.loginSuccess(token, 1, false);
  person.comeBack();
  await school.settled();
  expect(await school.requests("GET", "/api/app/getUCenterInfo")).toHaveLength(1);
  expect(await school.requests("GET", "/api/app/userInfo")).toHaveLength(1);
});

test("without a profile the calendar switch shows what was last set on this device", async () => {
  await signIn(school);
  await person.switchMsgNotice(false);
  // Has to leave no trace on the device: after the next sign-in the false from `switchMsgNotice`
  // is expected again, not this true.
  person.setMsgNotice(true);
  globalStore.accountStore.loginOut(false);
  await school.answer({ path: "api/app/userInfo", code: 500 });
  await signIn(school);
  expect(person.msgNotice).toBe(false);

  // When the school refuses the change, the switch has to show false as before, not the value the
  // learner tried to set.
  await school.answer({ path: "api/app/msgNotice", code: 500 });
  await person.switchMsgNotice(true);
  expect(person.msgNotice).toBe(false);
});

test("a learner without a password is asked to set one", async () => {
  await school.change({ learners: { 1: { first_login: 1 } } });
  await signIn(school);
  expect(overlays.toast?.text).toBe("请前往个人中心设置密码");
});

test("the menu holds what the school has switched on", () => {
  const titles = () => person.useListData.map((group) => group.map(({ title }) => title));
  globalStore.configStore.setConfigs({
    project_common_setting: { switch_class_module: 1, switch_coupon_module: "1" },
    point_info: { point_name: "麦粒" },
  });
  expect(titles()).toEqual([["我的班级"], ["我的订单"], ["我的下载", "消息中心", "地址管理"]]);
  // The points have a name here but their switch isn't set, so they get no entry. Further down
  // `switch_integral_module` is 1, and the entry's title is made with `point_name`.
  expect(person.entrance.map(({ name }) => name)).toEqual(["我的课程", "本周任务"]);

  // The host's answer and the service link are both new in this second half, and the last group
  // grows by two entries.
  host.answers["AppActionModule.isSaasSchool"] = "1";
  globalStore.configStore.setConfigs({
    project_common_setting: { switch_integral_module: 1 },
    point_info: { point_name: "麦粒" },
    common_setting: { customer_service_link: "https://service.test" },
  });
  expect(titles()[2]).toEqual(["我的下载", "消息中心", "地址管理", "在线客服", "切换网校"]);
  expect(person.entrance.at(-1)?.name).toBe("我的麦粒");
});

test("an entry opens its page, after a sign-in where it needs one", async () => {
  globalStore.configStore.setConfigs({
    common_setting: { customer_service_link: "https://service.test" },
  });
  await person.itemClick({ route: "customerService" });
  expect(push).toHaveBeenLastCalledWith("web", { uri: "https://service.test" });
  person.itemClick({ route: "school", params: { showBack: true } });
  expect(push).toHaveBeenLastCalledWith("school", { showBack: true });
  // Nobody is signed in yet, so an entry that needs a learner goes to the login by `redirect`. The
  // school entry above opened without one.
  const redirect = jest.spyOn(globalRouter, "redirect").mockReturnValue();
  person.itemClick({ route: "orderList" });
  expect(redirect).toHaveBeenLastCalledWith("login", undefined);

  await signIn(school);
  person.itemClick({ route: "orderList" });
  expect(push).toHaveBeenLastCalledWith("orderList", undefined);
  // A download page belongs to the host app: the route is handed to `toPage`, with an empty record
  // where the entry has no parameters.
  person.itemClick({ route: "download/my_downloaded" });
  expect(host.callsOf("AppActionModule.toPage")).toEqual([["download/my_downloaded", {}]]);
});
