import AsyncStorage from "@react-native-async-storage/async-storage";
import { act, cleanup, fireEvent, screen } from "@testing-library/react-native";
import { SchoolInMemory } from "../../../demo-school/inMemory.ts";
import { schoolNow } from "../../core/dates/timeManager";
import { globalRouter } from "../../core/router/RouterManager";
import { LruHistoryHelper } from "../../core/storage/LruHistoryHelper";
import { getBaseH5Url } from "../../school/config/webAddress";
import { draftOf, TextDraft } from "../../school/drafts";
import { globalStore, setGlobalStore } from "../../school/globalStore";
import { RootStore } from "../../school/RootStore";
import { HttpUpdateUrl } from "../../school/sites/HttpUpdateUrl";
import { openStores } from "../../school/testStores";
import { openApp, shown, wait } from "../../shell/testApp";

/** One phone and two schools, which know different learners by the same number, and a directory of both. */

const HOUR = 3_600_000;
const DIRECTORY = "https://directory.test/";
const SITES = {
  heyu: { site_name: "禾屿学堂", fqdn: "heyu.test", h5: "https://m.heyu.test" },
  yunlu: { site_name: "云麓书院", fqdn: "http://yunlu.test/", h5: "https://m.yunlu.test" },
};
type Name = keyof typeof SITES;
const NAMES = ["heyu", "yunlu"] as const;

let schools: Record<Name, SchoolInMemory>;
/** It can be chosen, but nothing more comes of it. */
let silent: Name | undefined;

/** The directory answers to these two questions alone. */
function askDirectory({ pathname, searchParams }: URL): unknown {
  if (pathname === "/api/contract/get")
    return { [searchParams.get("params") ?? ""]: "<p>协议</p>" };
  const list = Object.values(SITES).map((site) => ({ ...site, logo: "", show_pc: site.fqdn }));
  return { list, total: 2, limit: 10, current_page: 1, last_page: 1 };
}

beforeEach(async () => {
  silent = undefined;
  const { host } = openStores({
    "AppActionModule.isSaasSchool": "1",
    "AppActionModule.getSiteNetworkHost": DIRECTORY,
    "AppActionModule.saveSwitchSchoolInfo": (site: string) => {
      const base = HttpUpdateUrl.getTempBaseUrl(JSON.parse(site).fqdn);
      host.answers["AppActionModule.getAppNetworkHost"] = base;
    },
  });
  schools = { heyu: new SchoolInMemory(), yunlu: new SchoolInMemory() };
  globalThis.fetch = async (input, init) => {
    const url = new URL(String(input));
    if (url.origin === new URL(DIRECTORY).origin)
      return Response.json({ code: 200, msg: "", data: askDirectory(url) });
    const name = NAMES.find((school) => url.host === `${school}.test`);
    if (name === silent && !url.pathname.endsWith("/startApp"))
      throw new TypeError("Network request failed");
    if (!name) throw new TypeError(`Nobody is at ${url}`);
    const response = await schools[name].fetch(input, init);
    // The second school's clock is an hour ahead.
    const now = Date.now() + (name === "yunlu" ? HOUR : 0);
    response.headers.set("date", new Date(now).toUTCString());
    return response;
  };
  for (const name of NAMES) {
    await schools[name].change({
      sessions: { [`token-of-${name}`]: { learner_id: 1, created_at: 0 } },
      config: { common_setting: { customer_service_link: `https://m.${name}.test/chat` } },
    });
    await schools[name].answer({ path: "api/app/startApp", data: null, times: 9 });
  }
});

const signInAt = (name: Name) =>
  act(async () => {
    globalStore.accountStore.loginSuccess(`token-of-${name}`, 1, false);
    await schools[name].settled();
  });

async function choose(name: Name) {
  if (shown() !== "school")
    await act(async () => globalRouter.redirect("school", { showBack: true }));
  await wait(500);
  if (screen.queryByText(SITES[name].site_name) === null) {
    await fireEvent.press(screen.getByText("请输入网校名称或地址"));
    await wait(2000);
    await fireEvent.changeText(screen.getByPlaceholderText("请输入网校名称或地址"), "test");
    await wait(0);
  }
  await fireEvent.press(screen.getByText(SITES[name].site_name));
  // The start waits so long for a school that doesn't answer.
  await wait(20_000);
}

const chat = () => globalStore.configStore.commonSetting().customer_service_link;
const searches = () => LruHistoryHelper.getHistory("COURSEHISTORYSEARCH");
const draft = () => draftOf("feedback", () => new TextDraft());
const boundAt = async (name: Name) =>
  (await schools[name].requests()).filter(({ path }) => path.includes("/bind/")).length;

/** No school has seen the other's token, nor anything else with its name. */
async function expectSecrets() {
  expect(JSON.stringify(await schools.heyu.requests())).not.toContain("yunlu");
  expect(JSON.stringify(await schools.yunlu.requests())).not.toContain("heyu");
}

test.each(["answers", "doesn't answer"])(
  "nothing of one school shows, is sent or is lost at another one that %s",
  async (second) => {
    await openApp();
    await choose("heyu");
    await LruHistoryHelper.saveHistory("COURSEHISTORYSEARCH", "禾屿的数学");
    await signInAt("heyu");
    expect(chat()).toBe("https://m.heyu.test/chat");
    await schools.heyu.answer({ path: "/api/distribute/item/bind/77", code: 500 });
    await globalStore.distributeStore.bindDistribute(77);
    globalStore.distributeStore.parentUid = "77";
    draft().setText("禾屿太慢");
    expect(await boundAt("heyu")).toBe(1);

    const isSilent = second === "doesn't answer";
    if (isSilent) silent = "yunlu";
    await choose("yunlu");
    if (isSilent) {
      expect([chat(), getBaseH5Url()]).toEqual([undefined, "https://m.yunlu.test/"]);
      silent = undefined;
      await fireEvent.press(screen.getByText("重试"));
      await wait(1000);
    }
    expect([chat(), getBaseH5Url()]).toEqual(["https://m.yunlu.test/chat", "http://yunlu.test/"]);
    expect(Math.round((schoolNow() - Date.now() / 1000) / 60)).toBe(60);
    expect(await searches()).toEqual([]);
    await LruHistoryHelper.saveHistory("COURSEHISTORYSEARCH", "云麓的书法");

    await signInAt("yunlu");
    expect(globalStore.distributeStore.parentUid).toBe("");
    expect(draft().text).toBe("");
    expect(await boundAt("yunlu")).toBe(0);

    await choose("heyu");
    expect(globalStore.accountStore.isLogin).toBe(false);
    await signInAt("heyu");
    expect(await boundAt("heyu")).toBe(2);
    expect(draft().text).toBe("禾屿太慢");
    expect(chat()).toBe("https://m.heyu.test/chat");
    await expectSecrets();
  },
);

test("a visitor finds their own searches at each school", async () => {
  await openApp();
  for (const name of NAMES) {
    await choose(name);
    await LruHistoryHelper.saveHistory("COURSEHISTORYSEARCH", name);
  }
  await choose("heyu");
  expect(await searches()).toEqual(["heyu"]);
});

test("an app that is closed in the middle of a move takes no token along", async () => {
  await openApp();
  await choose("heyu");
  await signInAt("heyu");
  await wait(1000);
  await LruHistoryHelper.saveHistory("SP_SEARCH_RESULT", JSON.stringify(SITES.yunlu));

  await cleanup();
  jest.useRealTimers();
  HttpUpdateUrl.baseUrl = "";
  setGlobalStore(new RootStore());
  await openApp();
  await wait(20_000);
  expect(await schools.yunlu.requests()).not.toEqual([]);
  expect(globalStore.accountStore.isLogin).toBe(false);
  await expectSecrets();
  expect(await AsyncStorage.getItem("https://heyu.test/_login")).toContain("token-of-heyu");
});
