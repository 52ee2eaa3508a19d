import { Text } from "react-native";
import { addEventListener } from "../events/EventListenerHelper";
import { navigationRef } from "../router/navigationRef";
import {
  closeModal,
  MODAL_KEY,
  type ModalOptions,
  showAlert,
  showConfirm,
  showModal,
  showToast,
} from "./dialogs";
import { ModalManager } from "./ModalManager";
import { overlays } from "./overlays";

const openAt = (key: string) =>
  jest
    .spyOn(navigationRef, "getCurrentRoute")
    .mockReturnValue({ key, name: key, params: undefined });

const shown: ModalOptions[] = [];
addEventListener(MODAL_KEY, (options) => shown.push(options as ModalOptions));

beforeEach(() => {
  jest.spyOn(navigationRef, "isReady").mockReturnValue(true);
  ModalManager.setRouteKeys([]);
  overlays.alerts = [];
  shown.length = 0;
});

test("alerts and dialogs close when the route that opened them leaves the stack", () => {
  ModalManager.setRouteKeys(["home", "course"]);
  openAt("course");
  void showAlert("已售罄");
  void showAlert("学校已关闭", "", undefined, false);
  showModal(<Text>优惠券</Text>);
  openAt("home");
  void showConfirm({ message: "退出登录？" });

  ModalManager.setRouteKeys(["home", "course", "pay"]);
  expect(overlays.alerts).toHaveLength(3);

  ModalManager.setRouteKeys(["home"]);
  expect(overlays.alerts.map(({ message }) => message)).toEqual(["学校已关闭", "退出登录？"]);
  expect(shown.map(({ visible }) => visible)).toEqual([true, false]);
});

test("a confirm settles on its second button alone", async () => {
  const settled = jest.fn();
  void showConfirm({ message: "确定取消预约？" }).then(settled);
  const [cancel, confirm] = overlays.alerts[0]?.buttons ?? [];

  cancel?.onPress?.();
  await Promise.resolve();
  expect(settled).not.toHaveBeenCalled();
  confirm?.onPress?.();
  await Promise.resolve();
  expect(settled).toHaveBeenCalled();
});

test("options of a dialog replace its whole presentation, but not its mask", () => {
  showModal(<Text>规则</Text>, { popup: true });
  expect(shown[0]).toEqual({
    maskClosable: true,
    popup: true,
    visible: true,
    children: expect.anything(),
  });
  closeModal();
  expect(shown[1]).toEqual({ visible: false });
});

test("an empty text is no notice", () => {
  showToast("");
  expect(overlays.toast).toBeNull();
});
