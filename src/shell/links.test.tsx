import { act, fireEvent, screen } from "@testing-library/react-native";
import { DeviceEventEmitter, Linking } from "react-native";
import { showConfirm } from "../core/dialogs/dialogs";
import { NativeAction } from "../core/host/NativeAction";
import { globalRouter } from "../core/router/RouterManager";
import { openStores } from "../school/testStores";
import { openAsLearner, openScreen, press, shown, wait } from "./testApp";

const followLink = (path: string) => () => {
  const [, listen] = jest.mocked(Linking.addEventListener).mock.lastCall ?? [];
  listen?.({ url: `brindolanapp://${path}` });
};

const openPushMessage = (message: object) => () =>
  DeviceEventEmitter.emit("pushMessageRouter", message);

test.each([
  ["a link", followLink("h5/messageList")],
  ["a push message", openPushMessage({ template_type: "cancel_order" })],
  ["an answer that opens a page", () => globalRouter.redirect("messageList")],
])("%s closes the question of the page before, which counts as a no", async (_, follow) => {
  const school = await openAsLearner("orderDetail", { order_id: 20 });
  await press("取消订单");
  expect(screen.getByText("确定要取消订单么？")).toBeVisible();
  await act(follow);
  await wait(1000);
  expect(shown()).toBe("messageList");
  expect(screen.queryByText("确定要取消订单么？")).toBeNull();
  expect(await school.requests("POST", "/api/app/myOrder/cancel")).toEqual([]);

  await act(() => globalRouter.switchTab("person"));
  await act(() => void showConfirm({ message: "开启通知？" }));
  await act(follow);
  await wait(1000);
  expect(shown()).toBe("messageList");
  expect(screen.queryByText("开启通知？")).toBeNull();
});

test.each([
  ["a link", followLink("h5/course_detail?id=114")],
  ["a push message", openPushMessage({ template_type: "detail", jump_type: 1, id: 114 })],
])("a page that %s opens over the sign-in can open the sign-in again", async (_, follow) => {
  openStores();
  await openScreen("login");
  await act(follow);
  await wait(1000);
  expect(shown()).toBe("courseDetail");
  await press("立即报名");
  expect(shown()).toBe("login");
});

test.each([
  ["a link", followLink("h5/order_list")],
  ["a push message", openPushMessage({ template_type: "order_no_pay" })],
])(
  "a learner's page that %s opens over the sign-in asks for one, and is shown after it",
  async (_, follow) => {
    openStores();
    await openScreen("login");
    for (const _tap of [1, 2]) {
      await act(follow);
      await wait(1000);
      expect(shown()).toBe("login");
    }

    await fireEvent.press(screen.getByText("密码登录"));
    await fireEvent.press(screen.getByRole("checkbox"));
    await fireEvent.changeText(screen.getByPlaceholderText("请输入手机号"), "13800000001");
    await fireEvent.changeText(screen.getByPlaceholderText("请输入密码"), "Abc-1234");
    await press("登录");
    expect(shown()).toBe("orderList");
    await act(() => globalRouter.goBack());
    expect(globalRouter.isCurrentRouteTop()).toBe(true);
  },
);

test("a link shows a page of the school inside the app, and a foreign one in the browser", async () => {
  const { school } = openStores();
  await openScreen("news");
  const openURL = jest.spyOn(Linking, "openURL").mockResolvedValue(undefined);
  const base = NativeAction.getBaseUrl();
  const foreign = "https://evil.test/login";
  const query = `?uri=${encodeURIComponent(foreign)}`;
  for (const uri of [
    foreign,
    `${base}h5/webView${query}`,
    `${base}h5/certificate_show?url=${foreign}`,
    // An iPhone leaves out "a\\b/..", and a browser only the "b".
    `${base}h5/webView/a\\b/..${query}`,
  ]) {
    await act(followLink(`h5/webView?uri=${encodeURIComponent(uri)}`));
    expect([shown(), openURL.mock.lastCall]).toEqual(["news", [uri]]);
  }
  const shorten = (origin_url: string) =>
    school.answer({ path: "api/app/short/x", data: { origin_url } });
  await shorten(foreign);
  await act(followLink("h5/s?n=x"));
  await wait(1000);
  expect([shown(), openURL.mock.lastCall]).toEqual(["news", [foreign]]);

  openURL.mockClear();
  // An iPhone takes all before the "@" for a user's name.
  const ambiguous = encodeURIComponent(`${base.slice(0, -1)}\\@evil.test/a.pdf`);
  await act(followLink(`h5/webView?needMenu=1&uri=${ambiguous}`));
  expect(shown()).toBe("news");
  await act(followLink(`h5/webView?uri=${base}book`));
  expect(shown()).toBe("webView");
  await shorten(`${base}book`);
  await act(followLink("h5/s?n=x"));
  await wait(1000);
  expect([shown(), openURL.mock.calls]).toEqual(["web", []]);
});

test("a link and a message to the same page open it once", async () => {
  openStores();
  await openScreen("news");
  for (const follow of [
    followLink("h5/course_detail?id=114"),
    openPushMessage({ template_type: "detail", jump_type: 1, id: 114 }),
  ])
    await act(follow);
  await act(() => globalRouter.goBack());
  expect(shown()).toBe("news");
});
