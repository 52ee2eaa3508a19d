/*
 * Runs the membership page in the test app against a simulated school. Most cases open the stores,
 * sign in a numbered learner, open the screen and then look for texts or for the requests that
 * were sent. Delayed or refused answers bring out what the page shows in between. The first case
 * calls privilegesOf directly.
 */
import { act, screen } from "@testing-library/react-native";
import { plainToClass } from "../../core/beans";
import { sendEvent } from "../../core/events/EventListenerHelper";
import { globalRouter } from "../../core/router/RouterManager";
import { globalStore } from "../../school/globalStore";
import { LoginEvent } from "../../school/login/loginVocabulary";
import { openStores, signIn } from "../../school/testStores";
import { VipLevelItemBean } from "../../school/vip/vipVocabulary";
import { has, openAsLearner, openScreen, press, shown, wait } from "../../shell/testApp";
import { privilegesOf } from "./privileges";

/**
 * Gives the price on show, or undefined for none. Since 29元 is tried first, this relies on has
 * matching whole texts: otherwise 129元 would count as 29元.
 */
const price = () => ["29元", "129元", "0元"].find(has);

/**
 * Signs in before opening, so that the first load asks for the membership as well.
 */
async function openAs(learner: number) {
  const { school } = openStores();
  await signIn(school, learner);
  await openScreen("vip");
  return school;
}

test("a level tells what it grants, in the school's order", () => {
  const attr_data = {
    vip_key_exam_discount: { switch: "2", discount: "8.5" },
    vip_key_random_exercises: { switch: 2, discount: 5 },
    vip_key_free_combine: { switch: "0", discount: 0 },
    vip_key_package_discount: { switch: 1, discount: 0 },
    vip_key_lounge: { switch: 1, discount: 0 },
  };
  // privilegesOf compares strictly, so the strings "2" and "0" count only once plainToClass has
  // made numbers of them.
  const cells = privilegesOf(plainToClass(VipLevelItemBean, { attr_data }));
  // Five entries give four cells: the "0" is dropped. AI刷题 has no wording for a discount and keeps
  // its plain text, and the unknown key gives an empty one.
  expect(cells.map(({ text, badge }) => [text, badge])).toEqual([
    ["会员专享考试8.5折", "8.5折"],
    ["AI刷题无限畅刷", ""],
    ["真题套卷无限畅刷", ""],
    ["", ""],
  ]);
});

// The three learners cover the three outcomes of Membership.
test.each([
  ["a member", 1, /^有效期至\d{4}\/\d\d\/\d\d 23:59:00$/],
  ["whose membership is over", 2, "已过期"],
  ["who never had one", 5, /^暂未开通/],
])("the page knows a learner %s", async (_, learner, line) => {
  await openAs(learner);
  expect(has(line)).toBe(true);
});

test("abroad a membership ends at the school's time", async () => {
  const london = jest.spyOn(Date.prototype, "getTimezoneOffset").mockReturnValue(0);
  await openAs(1);
  expect(has(/^有效期至北京时间 \d{4}\/\d\d\/\d\d 23:59:00$/)).toBe(true);
  // The spy sits on the shared Date prototype and would reach later tests.
  london.mockRestore();
});

test("a member who signs in on the page isn't called a non-member until the school has answered", async () => {
  const { school } = openStores();
  await openScreen("vip");
  // The check after 1000 falls before this answer, the one after another 3000 behind it.
  await school.answer({ path: "api/app/vip/user_info", delay: 3000, times: 2 });
  const token = await school.openSession();
  await act(async () => {
    globalStore.accountStore.loginSuccess(token, 1, false);
    sendEvent(LoginEvent.LoginSuccess);
  });
  await wait(1000);
  expect([has("林小满"), has(/^暂未开通/), price()]).toEqual([true, false, "29元"]);
  await wait(3000);
  expect(has(/^有效期至/)).toBe(true);
});

test("the price follows level and duration, and the choice stays after a sign-in", async () => {
  const school = await openAsLearner("vip");
  expect(price()).toBe("29元");
  // The level comes first, because changing it resets the duration to the level's first price.
  await press("金穗会员", "3个月");
  expect(price()).toBe("129元");

  // Makes the page load again; setVipLevels then finds the same level by id and the same period in
  // it.
  await act(async () => sendEvent(LoginEvent.LoginSuccess));
  await wait(1000);
  expect(price()).toBe("129元");

  await school.forgetRequests();
  await press("企业团体会员", "立即开通");
  // This level has no prices, so curPrice is undefined and both price and durations are gone. The
  // page stays because the redirect comes after the school's check, which fails here.
  expect([has(/元$/), has("开通时长"), shown()]).toEqual([false, false, "vip"]);
  // The body holds the items as a JSON string, so the order of these keys matters.
  const item = { shop_id: 3, shop_type: 20, product_number: 1, coupon_id: "" };
  const [check] = await school.requests("POST", "/api/app/order/shopInfo");
  expect(check?.body).toMatchObject({ shop_infos: JSON.stringify([item]) });
});

test("courses that come late don't show under another level", async () => {
  const { school } = openStores();
  await signIn(school);
  await school.answer({ path: "api/app/vip/vip_info/2", delay: 3000 });
  await openScreen("vip");
  await press("金穗会员", "企业团体会员");
  // By now the late answer has arrived. It was stored under level 2, so the level on show stays
  // without courses.
  await wait(4000);
  expect(has("会员课程")).toBe(false);
  await press("金穗会员");
  expect([has("会员课程"), has("查看更多")]).toEqual([true, true]);
});

test("the chosen membership goes to the checkout", async () => {
  const school = await openAs(5);
  await press("金穗会员", "3个月");
  await school.forgetRequests();
  await press("立即开通");
  expect(globalRouter.getCurrentRoute()).toMatchObject({
    name: "payConfirm",
    params: { id: 2, type: 20, vip_type: 2, type_open_number: 3, isEntityGoods: true },
  });
  // One check comes from openVip, the other from the checkout; both must ask for the same thing.
  const [check, priced] = await school.requests("POST", "/api/app/order/shopInfo");
  expect(check?.body).toEqual(priced?.body);
});

test("a lower level is refused while a higher one runs", async () => {
  await openAs(4);
  await press("立即开通");
  expect([has("会员有效期内不支持开通更低等级会员"), shown()]).toEqual([true, "vip"]);
});

test("where the learner's membership can't be loaded, the page shows the reason and offers another try", async () => {
  const { school } = openStores();
  await signIn(school);
  // Refusing the membership alone fails the whole load, as both requests share one Promise.all.
  // That is why the levels are absent too.
  await school.answer({
    path: "api/app/vip/user_info",
    code: 203,
    msg: "会员服务维护中",
    times: 2,
  });
  await openScreen("vip");
  expect([has("会员服务维护中"), has("青禾会员")]).toEqual([true, false]);
  await press("重试");
  expect(has(/^有效期至/)).toBe(true);
});

test("the button does nothing until the memberships have loaded", async () => {
  const { school } = openStores();
  await signIn(school);
  // Without levels curLevel has no id, so the button is disabled and no check goes out.
  await school.answer({ path: "api/app/vip/all_vip_info", status: 500 });
  await openScreen("vip");
  await press("立即开通");
  expect(await school.requests("POST", "/api/app/order/shopInfo")).toEqual([]);
});

test("a school without levels shows only the learner's own state", async () => {
  const { school } = openStores();
  // With no level to choose, setVipLevels sets an empty price, hence 0元.
  await school.change({ vipLevels: null });
  await openScreen("vip");
  expect([has("登录后查看"), price(), screen.queryAllByRole("tab")]).toEqual([true, "0元", []]);
});

test("where the school has switched the page off, nothing is loaded", async () => {
  const { school } = openStores();
  // load returns before its first request when the state is 2.
  await school.change({ config: { vip_setting: { switch_state: 2 } } });
  await openScreen("vip");
  expect(has("无此页面")).toBe(true);
  expect(await school.requests("GET", "/api/app/vip/all_vip_info")).toEqual([]);
});
