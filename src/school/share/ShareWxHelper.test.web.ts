/*
 * Moves between routes as the navigator would and checks which card reaches a fake of WeChat's
 * page script, while a school in memory answers the requests. Each test starts from a signed-up
 * school with settings, a WeChat browser and no card; it then changes what it is about. Answers
 * must be set before the route is opened, because the card is asked for at once. Where nothing may
 * happen, a null card and an empty list of requests are checked together.
 */
import type { SchoolInMemory } from "../../../demo-school/inMemory.ts";
import { globalRouter } from "../../core/router/RouterManager";
import { globalStore } from "../globalStore";
import { openStores } from "../testStores";
import { ShareWxHelper } from "./ShareWxHelper";

/** The card that WeChat would show; null while the page has set none. */
let shown: Record<string, unknown> | null;
let school: SchoolInMemory;

/**
 * `ready` calls back at once, so the card is offered right after `config`. No method here calls
 * `fail`, so no retry timer starts.
 */
const weChat = {
  config: () => {},
  error: () => {},
  ready: (callback: () => void) => callback(),
  // Picks out four fields, as `shareWx` also passes a `fail` callback that would break the exact
  // comparison with `toEqual`.
  updateAppMessageShareData: ({ title, desc, imgUrl, link }: Record<string, unknown>) => {
    shown = { title, desc, imgUrl, link };
  },
  updateTimelineShareData: () => {},
};

const agent = jest.spyOn(window.navigator, "userAgent", "get");

/** Goes to a route as the navigator does. */
function go(name: string, address: string, params = {}) {
  // The address has to change before `config` runs: the link is made from it, while the name and
  // params come from the mocked route.
  window.history.pushState(null, "", address);
  jest.spyOn(globalRouter, "getCurrentRoute").mockReturnValue({ key: address, name, params });
  ShareWxHelper.config();
}

/**
 * Unlike `go`, waits until the school has settled, so that `shown` can be checked next.
 */
async function open(name: string, address: string, params = {}) {
  go(name, address, params);
  await school.settled();
}

beforeEach(() => {
  shown = null;
  ({ school } = openStores());
  Object.assign(globalThis, { wx: weChat });
  agent.mockReturnValue("Mozilla/5.0 MicroMessenger/8.0");
  globalStore.configStore.setConfigs({
    system_webConfig: {
      web_title: "网校",
      web_description: "在线学习",
      web_logo: "site.png",
      mobile_logo: "phone.png",
    },
  });
  // Without `is_available` at 1, `hasCards` stays false and no card is set.
  globalStore.configStore.setOAutoConfig({ mpLogin: { is_available: 1 } });
});

test("a page without a card of its own gets the site's", async () => {
  // The address has a query already, so `share_source=1` is joined with "&". The picture is
  // `web_logo`, which the site's own card uses in place of `mobile_logo`.
  await open("news", "/h5/news?page=1");
  expect(shown).toEqual({
    title: "网校",
    desc: "在线学习",
    imgUrl: "http://localhost/site.png",
    link: "http://localhost/h5/news?page=1&share_source=1",
  });
});

test("the first page has its card also where the settings come later", async () => {
  const { configStore } = globalStore;
  // With no official account known, `config` returns early and `begin` is left waiting; setting it
  // below makes `when` run `config` for the route that is still open.
  configStore.setOAutoConfig({});
  await open("courseDetail", "/h5/course_detail?id=114", { id: "114" });
  ShareWxHelper.begin();
  await school.settled();
  expect([shown, await school.requests()]).toEqual([null, []]);
  configStore.setOAutoConfig({ mpLogin: { is_available: 1 } });
  await school.settled();
  expect(shown).toMatchObject({ link: "http://localhost/h5/course_detail?id=114&share_source=1" });
});

test("WeChat's page script is fetched with the first card, once it can be", async () => {
  // The tests before have `wx` set, so no script has been asked for yet. A failed load clears
  // `loading`, which lets the next card add a new script element; a successful one is kept for the
  // rest of this file.
  Object.assign(globalThis, { wx: undefined });
  const script = () => document.querySelector("script");
  await open("news", "/h5/news");
  script()?.dispatchEvent(new Event("error"));
  // `querySelector` finds the first script, so the failed one has to go before the second can be
  // reached.
  script()?.remove();
  await school.settled();
  expect([shown, await school.requests()]).toEqual([null, []]);

  await open("news", "/h5/news?page=2");
  // `wx` must be there before the load event, since `shareWx` looks for it as soon as the script
  // has loaded.
  Object.assign(globalThis, { wx: weChat });
  script()?.dispatchEvent(new Event("load"));
  await school.settled();
  expect(shown).toMatchObject({ title: "网校" });
});

test("the tab host is shared under its bare address", async () => {
  jest.spyOn(globalRouter, "isCurrentRouteTop").mockReturnValueOnce(true);
  await open("study", "/home/study");
  expect(shown).toMatchObject({ link: "http://localhost/home/study" });
});

// The goods and the course name no picture, so their cards fall back to the site's `mobile_logo`,
// phone.png.
test.each([
  [
    "goodsDetail",
    { goods: "杯子", instruction: "白色" },
    "杯子",
    "白色",
    "http://localhost/phone.png",
  ],
  [
    "clockinDetail",
    { title: "早起", cover_img: "a.png" },
    "早起",
    "快来参加打开活动吧！",
    "http://localhost/a.png",
  ],
  [
    "courseDetail",
    { info: { title: "数学" } },
    "数学",
    "我在这里发现了一门课程，快来看看吧~",
    "http://localhost/phone.png",
  ],
  [
    "newsDetail",
    { title: "开学", description: "九月", thumb_img: "n.png" },
    "开学",
    "九月",
    "http://localhost/n.png",
  ],
  [
    "classesDetail",
    { info: { name: "一班", cover_image: "c.png" } },
    "一班",
    "我加入了这个班级，快来看看吧~",
    "http://localhost/c.png",
  ],
])("%s gets a card with what it shows", async (route, data, title, desc, imgUrl) => {
  await school.answer({ path: PATHS[route] ?? "", data });
  await open(route, `/h5/${route}?id=7`, { id: "7" });
  expect(shown).toMatchObject({ title, desc, imgUrl });
});

/**
 * Read only when the tests run, so it may stand below them. The news path has no id because that
 * is sent in the body.
 */
const PATHS: Record<string, string> = {
  goodsDetail: "api/app/goods/detail/7",
  clockinDetail: "api/app/clockIn/take/info/7",
  courseDetail: "api/app/courseInfo/basis_id=7",
  newsDetail: "api/app/information/detail",
  classesDetail: "api/app/stateSchool/class/show/7",
};

test("a teacher without a real name is shared under the other one", async () => {
  // `real_name` is missing, so `teacher_name` is taken. The introduction comes from a second
  // request, and the card waits for both.
  const teacher = { teacher_name: "王老师", avatar: "t.png" };
  await school.answer({ path: "api/app/teacher/7", data: { teacher } });
  await school.answer({ path: "api/app/teacher/info/7", data: { intro: "十年教龄" } });
  await open("teacherDetail", "/h5/teacher_detail?id=7", { id: "7" });
  expect(shown).toMatchObject({
    title: "王老师",
    desc: "十年教龄",
    imgUrl: "http://localhost/t.png",
  });
});

test("the checkout keeps the card of the page before", async () => {
  await open("news", "/h5/news");
  const before = shown;
  // Forgets what the news page asked for, so that the empty list below speaks for the checkout
  // alone.
  await school.forgetRequests();
  await open("pay", "/h5/pay");
  expect([shown, await school.requests()]).toEqual([before, []]);
});

test("an answer that comes late doesn't replace the next page's card", async () => {
  await school.answer({ path: String(PATHS.goodsDetail), data: { goods: "杯子" }, delay: 30 });
  // `go` doesn't wait, so the news page opens while the goods are still 30 ms away.
  go("goodsDetail", "/h5/goods_detail?id=7", { id: "7" });
  await open("news", "/h5/news");
  expect(shown).toMatchObject({ title: "网校" });
});

// The first and last rows stop in `hasCards`; the middle one gets as far as `shareWx`, which asks
// for no signature while `wx` is missing.
test.each([
  ["outside WeChat", () => agent.mockReturnValue("Mozilla/5.0 Safari")],
  ["without WeChat's page script", () => Object.assign(globalThis, { wx: undefined })],
  [
    "without an official account",
    () => globalStore.configStore.setOAutoConfig({ mpLogin: { is_available: 0 } }),
  ],
])("%s nothing is asked for", async (_, arrange) => {
  arrange();
  await open("news", "/h5/news");
  expect([shown, await school.requests()]).toEqual([null, []]);
});
