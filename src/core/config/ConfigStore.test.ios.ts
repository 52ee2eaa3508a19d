/*
 * Starts the app's tasks against an in-memory school and checks what the loaded configuration then
 * shows or hides. `start` takes the host's `appCompareStatus`: with "0" coins replace money and
 * coupons are hidden, with "1" it is the other way round. The tests then question the config store
 * and the titles of the user's items.
 */
import { schoolFetch } from "../../../demo-school/inMemory.ts";
import { createSchool } from "../../../demo-school/school.ts";
import { globalStore, setGlobalStore } from "../globalStore";
import { installTestHost } from "../host/testHost";
import { getUserItemList } from "../person/userItems";
import { RootStore } from "../RootStore";
import { taskStartManager } from "../tasks";

const start = async (appCompareStatus: string) => {
  // The school and the host have to be in place before the tasks start, since these already send
  // requests.
  globalThis.fetch = schoolFetch(createSchool());
  installTestHost({ "AppActionModule.appCompareStatus": appCompareStatus });
  taskStartManager.initTasks();
  setGlobalStore(new RootStore());
  await taskStartManager.start();
  return globalStore.configStore;
};

/**
 * The list is asked for anew at each call, so it follows the configuration of the latest `start`.
 */
const shownTitles = () =>
  getUserItemList()
    .filter(({ hide }) => !hide)
    .map(({ title }) => title);

test("the store's reviewers see coins, and neither coupons nor study cards", async () => {
  const config = await start("0");
  const requests = await (await fetch("/demo/requests")).json();
  const paths = (requests as { path: string }[]).map(({ path }) => path);
  // The path must match as a whole, so all five settings have to be asked for in one request and
  // in this order.
  expect(paths).toContain(
    "/api/app/config/system_webConfig,other_setting,point_info,app_download,vip_setting",
  );
  expect(config.getSwitch("class")).toBe(true);
  expect(config.getSwitch("coupon")).toBe(false);
  expect(config.isShowRegister()).toBe(true);
  expect(config.getIosPriceText()).toBe("学币");
  expect(shownTitles()).toContain("我的学币");
  expect(shownTitles()).not.toContain("优惠券");
});

test("everybody else sees money, coupons and study cards", async () => {
  const config = await start("1");
  expect(config.getSwitch("coupon")).toBe(true);
  expect(config.getIosPriceText()).toBe("￥");
  expect(shownTitles()).not.toContain("我的学币");
  expect(shownTitles()).toEqual(expect.arrayContaining(["优惠券", "学习卡"]));
});

// The first row meets every condition, and each later row breaks a single one, which is enough to
// withdraw the offer.
test.each([
  ["1", "0", "0", true],
  ["0", "0", "0", false],
  ["1", "1", "0", false],
  ["1", "0", "1", false],
])(
  "QQ installed %p, many schools %p, WeChat forced %p: QQ sign-in is offered %p",
  async (installed, isSaas, isForced, offered) => {
    const config = await start("1");
    // `start` has installed a host of its own, so the answers of this row must come after it.
    installTestHost({
      "AppActionModule.isQQAppInstalled": installed,
      "AppActionModule.isSaasSchool": isSaas,
    });
    config.setOAutoConfig({ qqLogin: { is_available: 1 } });
    config.setConfigs({ common_setting: { is_force_bind_wx: Number(isForced) } });
    expect(config.isShowQqLogin()).toBe(offered);
  },
);
