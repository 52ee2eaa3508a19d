/*
 * Runs the settings and the learner's menu on iOS, where the host's compare status decides between
 * two views of the same school. At "0" the fixed review groups replace the school's own and prices
 * are in coins; at "1" the school's answer stands. The host's answers are put in place before the
 * stores open, because the status already decides which groups are asked for.
 */
import { installTestHost } from "../../core/host/testHost";
import { taskStartManager } from "../../core/tasks";
import { globalStore } from "../globalStore";
import { getUserItemList } from "../person/userItems";
import { openStores } from "../testStores";

const start = async (appCompareStatus: string) => {
  const { school } = openStores({ "AppActionModule.appCompareStatus": appCompareStatus });
  await taskStartManager.start();
  return { school, config: globalStore.configStore };
};

const shownTitles = () =>
  getUserItemList()
    .filter(({ hide }) => !hide)
    .map(({ title }) => title);

test("the store's reviewers see coins, and neither coupons nor study cards", async () => {
  const { school, config } = await start("0");
  const groups = "system_webConfig,other_setting,point_info,app_download,vip_setting";
  // These groups alone are asked for during the review, in one request whose path holds the names
  // joined by commas.
  expect(await school.requests("GET", `/api/app/config/${groups}`)).toHaveLength(1);
  expect(config.getSwitch("class")).toBe(true);
  expect(config.getSwitch("coupon")).toBe(false);
  expect(config.isShowRegister()).toBe(true);
  expect(config.getIosPriceText()).toBe("学币");
  expect(shownTitles()).toContain("我的学币");
  expect(shownTitles()).not.toContain("优惠券");
});

// At "0" `isDue` is false, so the switch is read from the groups, which are still empty. At "1"
// the first load counts as due and every switch answers true.
test.each([
  ["0", false],
  ["1", true],
])("until the settings come, coupons show at the status %p: %p", async (status, isShown) => {
  openStores({ "AppActionModule.appCompareStatus": status });
  const { configStore } = globalStore;
  const settings = configStore.load();
  expect(configStore.getSwitch("coupon")).toBe(isShown);
  await settings;
});

test("everybody else sees money, coupons and study cards", async () => {
  const { config } = await start("1");
  expect(config.getSwitch("coupon")).toBe(true);
  expect(config.getIosPriceText()).toBe("￥");
  expect(shownTitles()).not.toContain("我的学币");
  expect(shownTitles()).toEqual(expect.arrayContaining(["优惠券", "学习卡"]));
});

// The first row meets all three conditions; each other row breaks just one of them.
test.each([
  ["1", "0", "0", true],
  ["0", "0", "0", false],
  ["1", "1", "0", false],
  ["1", "0", "1", false],
])(
  "QQ installed %p, many schools %p, WeChat forced %p: QQ sign-in is offered %p",
  async (installed, isSaas, isForced, offered) => {
    const { config } = await start("1");
    installTestHost({
      "AppActionModule.isQQAppInstalled": installed,
      "AppActionModule.isSaasSchool": isSaas,
    });
    config.setOAutoConfig({ qqLogin: { is_available: 1 } });
    // `isShowQqLogin` compares with the number 0, so the text from the table must be converted, or
    // the first row would fail too.
    config.setConfigs({ common_setting: { is_force_bind_wx: Number(isForced) } });
    expect(config.isShowQqLogin()).toBe(offered);
  },
);
