import { act, screen } from "@testing-library/react-native";
import { DeviceEventEmitter, Linking } from "react-native";
import { showConfirm } from "../core/dialogs/dialogs";
import { globalRouter } from "../core/router/RouterManager";
import { openAsLearner, press, shown, wait } from "./testApp";

const followLink = () => {
  const [, listen] = jest.mocked(Linking.addEventListener).mock.lastCall ?? [];
  listen?.({ url: "brindolanapp://h5/messageList" });
};

const openPushMessage = () =>
  DeviceEventEmitter.emit("pushMessageRouter", { template_type: "cancel_order" });

test.each([
  ["a link", followLink],
  ["a push message", openPushMessage],
  ["an answer that opens a page", () => globalRouter.redirect("messageList")],
])("%s takes away what the page before has asked, and nothing is done", async (_, follow) => {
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
