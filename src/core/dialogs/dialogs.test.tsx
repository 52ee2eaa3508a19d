/*
 * Runs the dialog functions against the real overlay store and reads the result from there,
 * without drawing anything. Only the navigation ref is mocked: `openAt` names the current route,
 * and `setRouteKeys` tells which routes are on the stack. A dialog belongs to the route that was
 * current when it opened, so `openAt` has to come first.
 */
import { Text } from "react-native";
import { ModalManager } from "../router/ModalManager";
import { navigationRef } from "../router/navigationRef";
import {
  closeModal,
  MODAL_KEY,
  showAlert,
  showConfirm,
  showModal,
  showToast,
  whenFree,
} from "./dialogs";
import { overlays } from "./overlays";

const openAt = (key: string) => {
  const route = { key, name: key, params: undefined };
  jest.spyOn(navigationRef, "getCurrentRoute").mockReturnValue(route);
  jest.spyOn(navigationRef, "getRootState").mockReturnValue({ routes: [route] } as never);
};

const dialog = () => overlays.dialogs.get(MODAL_KEY);

beforeEach(() => {
  jest.spyOn(navigationRef, "isReady").mockReturnValue(true);
  jest.spyOn(navigationRef, "getRootState").mockReturnValue({ routes: [] } as never);
  // An empty stack closes what an earlier test tied to a route; alerts that belong to none are
  // cleared by the next line.
  ModalManager.setRouteKeys([]);
  overlays.alerts = [];
});

test("alerts and dialogs close when the route that opened them leaves the stack", () => {
  ModalManager.setRouteKeys(["home", "course"]);
  openAt("course");
  void showAlert("已售罄");
  // The `false` leaves this alert untied to the course page, so it outlives it.
  void showAlert("学校已关闭", "", undefined, false);
  showModal(<Text>优惠券</Text>);
  openAt("home");
  void showConfirm({ message: "退出登录？" });

  ModalManager.setRouteKeys(["home", "course", "pay"]);
  expect(overlays.alerts).toHaveLength(3);
  expect(dialog()?.visible).toBe(true);

  ModalManager.setRouteKeys(["home"]);
  expect(overlays.alerts.map(({ message }) => message)).toEqual(["学校已关闭", "退出登录？"]);
  expect(dialog()?.visible).toBe(false);
});

// The last column holds functions because the alert exists only once the test has opened it. The
// first button cancels.
test.each([
  ["the first button", false, () => overlays.alerts[0]?.buttons[0]?.onPress?.()],
  ["the second button", true, () => overlays.alerts[0]?.buttons[1]?.onPress?.()],
  ["its page leaving", false, () => ModalManager.setRouteKeys(["home"])],
])("a confirm ends by %s with %s", async (_, answer, end) => {
  ModalManager.setRouteKeys(["home", "course"]);
  openAt("course");
  const answered = showConfirm({ message: "确定取消预约？" });
  end();
  expect(await answered).toBe(answer);
});

// Each opening has its own number, and a close with an outdated number does nothing.
test("a dialog that was replaced can't close the one in its place", () => {
  const closeFirst = showModal(<Text>沟通</Text>);
  const closeSecond = showModal(<Text>请假</Text>);
  closeFirst();
  expect(dialog()?.visible).toBe(true);
  closeSecond();
  expect(dialog()?.visible).toBe(false);
});

// `popup` alone drops the transparency, mask style and layout of `MIDDLE`; `maskClosable` is set
// apart from them and stays.
test("options of a dialog replace its whole presentation, but not its mask", () => {
  showModal(<Text>规则</Text>, { popup: true });
  expect(dialog()).toEqual({
    opening: expect.any(Number),
    maskClosable: true,
    popup: true,
    visible: true,
    children: expect.anything(),
  });
  closeModal();
  expect(dialog()?.visible).toBe(false);
});

test("an empty text shows no toast", () => {
  showToast("");
  expect(overlays.toast).toBeNull();
});

test("a dialog that opens by itself waits until the learner has closed the one that is open", () => {
  showModal("优惠券");
  whenFree(() => showModal("公众号"));
  whenFree(() => showModal("问卷"));
  // The content is read before closing, because closing lets the next waiting dialog open at once.
  // That one keeps the other waiting.
  const seen = [1, 2, 3].map(() => {
    const { children } = dialog() ?? {};
    closeModal();
    return children;
  });
  expect(seen).toEqual(["优惠券", "公众号", "问卷"]);
});
