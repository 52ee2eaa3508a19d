import { act, fireEvent, screen } from "@testing-library/react-native";
import { overlays } from "../../core/dialogs/overlays";
import { globalStore } from "../../core/globalStore";
import { HttpUpdateUrl } from "../../core/http/HttpUpdateUrl";
import { globalRouter } from "../../core/router/RouterManager";
import { openApp, shown, wait } from "../launch/testApp";

afterEach(() => jest.useRealTimers());

const sites = { 1: { fqdn: "heyu.test" }, 2: { fqdn: "http://yunlu.test/" } };
const heyu = JSON.stringify({ site_name: "禾屿学堂", show_pc: "www.heyu.example", ...sites[1] });
const host = { "AppActionModule.isSaasSchool": "1" };

/** The app of a learner who has chosen a school and signed in there. */
async function openAtHeyu() {
  const app = await openApp({
    host,
    changes: { sites, sessions: { t1: { learner_id: 1, created_at: 0 } } },
    stored: {
      SP_SEARCH_RESULT: [heyu],
      sp_is_switch_school: [true],
      login: { isLogin: true, isGuest: false, user_id: 1, token: "t1" },
    },
  });
  await wait(4000);
  return app;
}

async function openSearch() {
  await act(async () => globalRouter.redirect("school", { showBack: true }));
  await wait(500);
  await fireEvent.press(screen.getByText("请输入网校名称或地址"));
  await wait(2000);
  return screen.getByPlaceholderText("请输入网校名称或地址");
}

test("a first start asks for a school, and goes on with its advert", async () => {
  const { host: phone, requests } = await openApp({ host, changes: { sites } });
  expect(shown()).toBe("school");
  await fireEvent.press(screen.getByText("请输入网校名称或地址"));
  await wait(2000);
  const box = screen.getByPlaceholderText("请输入网校名称或地址");
  await fireEvent.changeText(box, "学");
  await fireEvent.changeText(box, "yun");
  await wait(0);
  expect(screen.queryByText("www.heyu.example")).toBeNull();
  await fireEvent.press(screen.getByText("云麓书院"));
  await wait(100);

  expect(shown()).toBe("launch");
  expect(phone.callsOf("AppActionModule.hideLoadingDialog")).toHaveLength(1);
  expect(phone.callsOf("AppActionModule.saveSwitchSchoolInfo")).toEqual([
    [expect.stringContaining('"site_name":"云麓书院"')],
  ]);
  requests.length = 0;
  await wait(4000);
  expect(shown()).toBe("index");
  expect(requests.filter((url) => !url.startsWith("http://yunlu.test/api/"))).toEqual([]);
});

test("a learner moves to another school and back", async () => {
  const { answer, requests } = await openAtHeyu();
  expect([shown(), globalStore.accountStore.isLogin]).toEqual(["index", true]);

  await fireEvent.changeText(await openSearch(), "云");
  await wait(0);
  await answer("api/app/startApp", { data: null });
  requests.length = 0;
  await fireEvent.press(screen.getByText("www.yunlu.example"));
  await wait(100);
  expect(shown()).toBe("index");
  expect(globalRouter.isInStack("school")).toBe(false);
  expect(globalStore.accountStore).toMatchObject({ isLogin: false, token: "" });
  expect(HttpUpdateUrl).toMatchObject({
    baseUrl: "http://yunlu.test/",
    baseAppSiteName: "云麓书院",
  });
  expect(requests).toContain("http://yunlu.test/api/app/getSchool");

  await act(async () => globalRouter.redirect("school", { showBack: true }));
  await wait(0);
  const visited = screen.getAllByText(/^www/).map(({ props }) => props.children.join(""));
  expect(visited).toEqual(["www.yunlu.example", "www.heyu.example"]);
  await fireEvent.press(screen.getByText("禾屿学堂"));
  await wait(100);
  expect(shown()).toBe("launch");
  expect(HttpUpdateUrl.baseUrl).toBe("https://heyu.test/");
});

test.each([
  ["refuses", 0, { code: 0, msg: "网校已停用" }],
  ["refuses without a report", 0, { code: 203, msg: "网校已停用" }],
  ["is broken", 0, { status: 502, text: "<html>" }],
  ["is silent", 15_000, { delay: 60_000 }],
])("a school that %s leaves everything as it was", async (_, limit, reply) => {
  const { answer, host: phone } = await openAtHeyu();
  await fireEvent.changeText(await openSearch(), "云");
  await wait(0);
  await answer("api/app/startApp", reply);
  await fireEvent.press(screen.getByText("www.yunlu.example"));
  await wait(limit);
  expect(overlays.toast?.text).toBe("加载配置失败,请重新选择");
  expect(phone.callsOf("AppActionModule.hideLoadingDialog")).toHaveLength(1);
  expect([shown(), globalStore.accountStore.isLogin]).toEqual(["school", true]);
  expect(HttpUpdateUrl.baseUrl).toBe("https://heyu.test/");
});

test("the search says when it finds nothing, and tries again when the directory can't be reached", async () => {
  const { answer } = await openAtHeyu();
  const box = await openSearch();
  await fireEvent.changeText(box, "没有这所");
  await wait(0);
  expect(screen.getByText("暂无数据")).toBeTruthy();

  await answer("api/app/saas/sites", { status: 502, text: "<html>" });
  await fireEvent.changeText(box, "舟");
  await wait(0);
  await fireEvent.press(screen.getByText("重试"));
  await wait(0);
  expect(screen.getByText("www.xiaozhou.example")).toBeTruthy();

  await fireEvent.changeText(box, "");
  expect(screen.queryByText("www.xiaozhou.example")).toBeNull();
  await fireEvent.press(screen.getByText("取消"));
  expect(screen.getByText("访问记录")).toBeTruthy();
});
