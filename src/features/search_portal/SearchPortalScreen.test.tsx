/*
 * Runs the whole app against schools in memory and follows a learner through the choice of a
 * school: first start, moves there and back, failed moves, the search and the back key. openPortal
 * prepares the stores, openAtHeyu builds on it and starts the app signed in, and openSearch needs
 * an app that is already open. Stored data and prepared answers have to be in place before the
 * step that reads them.
 */
import AsyncStorage from "@react-native-async-storage/async-storage";
import { act, fireEvent, screen } from "@testing-library/react-native";
import { overlays } from "../../core/dialogs/overlays";
import { globalRouter } from "../../core/router/RouterManager";
import { StorageHelper } from "../../core/storage/StorageHelper";
import { globalStore } from "../../school/globalStore";
import { HttpUpdateUrl } from "../../school/sites/HttpUpdateUrl";
import { openStores } from "../../school/testStores";
import { openApp, pressBack, shown, wait } from "../../shell/testApp";

const sites = { 1: { fqdn: "heyu.test" }, 2: { fqdn: "http://yunlu.test/" } };
/**
 * Kept as JSON text, the form in which moveTo saves a visited school.
 */
const heyu = JSON.stringify({ site_name: "禾屿学堂", show_pc: "www.heyu.example", ...sites[1] });

const campuses = [
  { school_id: 88, school_name: "岳麓校区" },
  { school_id: 89, school_name: "雨花校区" },
];
const campusTree = [
  { province_name: "湖南省", city: [{ city_name: "长沙市", schools: campuses }] },
];

/** An app that serves many schools. */
async function openPortal() {
  const { host, school } = openStores({ "AppActionModule.isSaasSchool": "1" });
  await school.change({ sites });
  return { host, school };
}

/** The app of a learner who has chosen a school and signed in there. */
async function openAtHeyu() {
  const { host, school } = await openPortal();
  const token = await school.openSession();
  // As an earlier version has kept it, without its school.
  const session = { isLogin: true, isGuest: false, user_id: 1, token };
  // The session and the chosen school must be stored before openApp, which then starts at this
  // school with the learner signed in.
  await AsyncStorage.setItem("login", JSON.stringify(session));
  await StorageHelper.save("SP_SEARCH_RESULT", [heyu]);
  await StorageHelper.save("sp_is_switch_school", [true]);
  await openApp();
  await wait(4000);
  return { host, school };
}

async function openSearch() {
  // With showBack the page can be left again, and its search box takes the focus on every
  // platform.
  await act(async () => globalRouter.redirect("school", { showBack: true }));
  await wait(500);
  await fireEvent.press(screen.getByText("请输入网校名称或地址"));
  // On Android the first search gets a delay of 2000 ms, elsewhere 200 ms; this covers both.
  await wait(2000);
  return screen.getByPlaceholderText("请输入网校名称或地址");
}

test("a first start asks for a school, and goes on with its advert", async () => {
  const { host, school } = await openPortal();
  await openApp();
  expect(shown()).toBe("school");
  await fireEvent.press(screen.getByText("请输入网校名称或地址"));
  await wait(2000);
  const box = screen.getByPlaceholderText("请输入网校名称或地址");
  await fireEvent.changeText(box, "学");
  // 禾屿学堂 matches the first word but not the second, so its absence below shows that results for
  // "学" don't outlast the change to "yun".
  await fireEvent.changeText(box, "yun");
  await wait(0);
  expect(screen.queryByText("www.heyu.example")).toBeNull();
  await fireEvent.press(screen.getByText("云麓书院"));
  await wait(100);

  expect(shown()).toBe("launch");
  expect(host.callsOf("AppActionModule.hideLoadingDialog")).toHaveLength(1);
  expect(host.callsOf("AppActionModule.saveSwitchSchoolInfo")).toEqual([
    [expect.stringContaining('"site_name":"云麓书院"')],
  ]);
  // Drops what was asked up to here, so that the hosts below are those of the requests after the
  // move.
  await school.forgetRequests();
  await wait(4000);
  expect(shown()).toBe("index");
  const hosts = (await school.requests()).map(({ headers }) => headers.host);
  expect([...new Set(hosts)]).toEqual(["yunlu.test"]);
});

test("a learner moves to another school and back", async () => {
  const { school } = await openAtHeyu();
  expect([shown(), globalStore.accountStore.isLogin]).toEqual(["index", true]);

  await fireEvent.changeText(await openSearch(), "云");
  await wait(0);
  // Without launch data the move goes straight home; with it, as in the test above, it shows
  // launch first.
  await school.answer({ path: "api/app/startApp", data: null });
  await school.answer({ path: "api/app/getSchool", data: campusTree });
  // The lists read below then begin with the requests that the press sets off.
  await school.forgetRequests();
  await fireEvent.press(screen.getByText("www.yunlu.example"));
  await wait(100);
  expect(shown()).toBe("index");
  expect(globalRouter.isInStack("school")).toBe(false);
  // The move signs out at the old school and then puts new stores in place, so nothing of the
  // session remains.
  expect(globalStore.accountStore).toMatchObject({ isLogin: false, token: "", user_id: 0 });
  expect(HttpUpdateUrl).toMatchObject({
    baseUrl: "http://yunlu.test/",
    baseAppSiteName: "云麓书院",
  });
  const [list] = await school.requests("GET", "/api/app/getSchool");
  expect(list?.headers.host).toBe("yunlu.test");
  const [home] = await school.requests("GET", "/api/app/recommend/appIndex");
  // 88 is the first campus in campusTree, which the new stores take up without asking the learner.
  expect(home?.headers.schoolid).toBe("88");
  expect(screen.getByText("岳麓校区")).toBeVisible();

  await act(async () => globalRouter.redirect("school", { showBack: true }));
  await wait(0);
  // The address is rendered in pieces for the highlighting, so its children are joined before they
  // are compared.
  const visited = screen.getAllByText(/^www/).map(({ props }) => props.children.join(""));
  // The latest visit comes first: heyu was stored before the start, and yunlu was added by the
  // move.
  expect(visited).toEqual(["www.yunlu.example", "www.heyu.example"]);
  await fireEvent.press(screen.getByText("禾屿学堂"));
  await wait(100);
  // The empty startApp answer was used up by the first move, so this one gets launch data again.
  expect(shown()).toBe("launch");
  expect(HttpUpdateUrl.baseUrl).toBe("https://heyu.test/");
});

// The number is how long the app may take to give up. The first three fail at once; a reply that
// would take 60 s is abandoned within 15 s.
test.each([
  ["refuses", 0, { code: 0, msg: "网校已停用" }],
  ["refuses without a report", 0, { code: 203, msg: "网校已停用" }],
  ["is broken", 0, { status: 502, text: "<html>" }],
  ["is silent", 15_000, { delay: 60_000 }],
])("a school that %s leaves everything as it was", async (_, limit, reply) => {
  const { host, school } = await openAtHeyu();
  await fireEvent.changeText(await openSearch(), "云");
  await wait(0);
  // Set after the start at heyu, so that it meets the request of the move and not that of the
  // start.
  await school.answer({ path: "api/app/startApp", ...reply });
  await fireEvent.press(screen.getByText("www.yunlu.example"));
  await wait(limit);
  expect(overlays.toast?.text).toBe("加载配置失败,请重新选择");
  expect(host.callsOf("AppActionModule.hideLoadingDialog")).toHaveLength(1);
  // The learner stays signed in because moveTo, which signs out, is reached only after the
  // start-up data has arrived.
  expect([shown(), globalStore.accountStore.isLogin]).toEqual(["school", true]);
  expect(HttpUpdateUrl.baseUrl).toBe("https://heyu.test/");
});

test("the search says when it finds nothing, and tries again when the directory can't be reached", async () => {
  const { school } = await openAtHeyu();
  const box = await openSearch();
  await fireEvent.changeText(box, "没有这所");
  await wait(0);
  expect(screen.getByText("暂无数据")).toBeTruthy();

  // Fails one request; the retry below gets the directory's real list.
  await school.answer({ path: "api/app/saas/sites", status: 502, text: "<html>" });
  await fireEvent.changeText(box, "舟");
  await wait(0);
  await fireEvent.press(screen.getByText("重试"));
  await wait(0);
  expect(screen.getByText("www.xiaozhou.example")).toBeTruthy();

  await fireEvent.changeText(box, "");
  // Checked without a wait: emptying the box clears the list at once.
  expect(screen.queryByText("www.xiaozhou.example")).toBeNull();
  await fireEvent.press(screen.getByText("取消"));
  expect(screen.getByText("访问记录")).toBeTruthy();
});

test("the back key closes the search before it leaves", async () => {
  await openAtHeyu();
  await openSearch();
  // The first press ends the search and shows the visited schools again; the second leaves the
  // page.
  await pressBack();
  expect(shown()).toBe("school");
  expect(screen.getByText("访问记录")).toBeTruthy();
  await pressBack();
  expect(shown()).toBe("index");
});
