import { act, cleanup, fireEvent, screen } from "@testing-library/react-native";
import { SchoolInMemory } from "../../../demo-school/inMemory.ts";
import { globalRouter } from "../../core/router/RouterManager";
import { setGlobalStore } from "../../school/globalStore";
import { RootStore } from "../../school/RootStore";
import { HttpUpdateUrl } from "../../school/sites/HttpUpdateUrl";
import { openStores } from "../../school/testStores";
import { openApp, shown, wait } from "../../shell/testApp";

/** One phone and two schools, which know different learners by the same number, and a directory of both. */

const HOUR = 3_600_000;
const DIRECTORY = "https://directory.test/";
export const SITES = {
  heyu: { site_name: "禾屿学堂", fqdn: "heyu.test", h5: "https://m.heyu.test" },
  yunlu: { site_name: "云麓书院", fqdn: "http://yunlu.test/", h5: "https://m.yunlu.test" },
};
export type Name = keyof typeof SITES;
export const NAMES = ["heyu", "yunlu"] as const;

type Answer = () => Promise<Response>;

export const isLost: Answer = () => Promise.reject(new TypeError("Network request failed"));

/** What a school answers to everything from now on. It can be chosen, but nothing more comes of it. */
export const broken = new Map<Name, Answer>();

/** The directory answers to these two questions alone. */
function askDirectory({ pathname, searchParams }: URL): unknown {
  if (pathname === "/api/contract/get")
    return { [searchParams.get("params") ?? ""]: "<p>协议</p>" };
  const list = Object.values(SITES).map((site) => ({ ...site, logo: "", show_pc: site.fqdn }));
  return { list, total: 2, limit: 10, current_page: 1, last_page: 1 };
}

export async function openSchools(): Promise<Record<Name, SchoolInMemory>> {
  broken.clear();
  const { host } = openStores({
    "AppActionModule.isSaasSchool": "1",
    "AppActionModule.getAppNetworkHost": "",
    "AppActionModule.getSiteNetworkHost": DIRECTORY,
    "AppActionModule.saveSwitchSchoolInfo": (site: string) => {
      const base = HttpUpdateUrl.getTempBaseUrl(JSON.parse(site).fqdn);
      host.answers["AppActionModule.getAppNetworkHost"] = base;
    },
  });
  const schools = { heyu: new SchoolInMemory(), yunlu: new SchoolInMemory() };
  globalThis.fetch = async (input, init) => {
    const url = new URL(String(input));
    if (url.origin === new URL(DIRECTORY).origin)
      return Response.json({ code: 200, msg: "", data: askDirectory(url) });
    const name = NAMES.find((school) => url.host === `${school}.test`);
    if (!name) throw new TypeError(`Nobody is at ${url}`);
    const instead = broken.get(name);
    if (instead && !url.pathname.endsWith("/startApp")) return instead();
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
  return schools;
}

/** Moves the app to a school, from whichever page it shows. */
export async function choose(name: Name) {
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

/** The app is closed, and opened again later. */
export async function restart(): Promise<void> {
  await cleanup();
  jest.useRealTimers();
  HttpUpdateUrl.baseUrl = "";
  setGlobalStore(new RootStore());
  await openApp();
}
