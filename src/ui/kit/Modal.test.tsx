/*
 * Checks dialogs as the app shows them, through `Provider` or a `PortalHost`: what Back does to
 * them, the cover against double presses, fresh state, the prompt's answer and the space below a
 * sheet. Time is faked, so a dialog that closes leaves the screen only when a test moves the clock
 * on.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { useState } from "react";
import { BackHandler, DeviceEventEmitter, TextInput } from "react-native";
import { SafeAreaProvider, useSafeAreaInsets } from "react-native-safe-area-context";
import { closeModal, showAlert, showConfirm, showModal } from "../../core/dialogs/dialogs";
import { Modal } from "./Modal";
import { PortalHost } from "./Portal";
import { Provider } from "./Provider";
import { Text } from "./Text";

const pressBack = () => act(() => DeviceEventEmitter.emit("hardwareBackPress"));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test("the back key closes a dialog that wants no answer, and never leaves the page behind one", async () => {
  // Plays the page behind. `BackHandler` asks the newest listener first and stops at one that
  // returns true, so this one, added before the render, hears only what the dialogs let through.
  const leave = jest.fn(() => true);
  BackHandler.addEventListener("hardwareBackPress", leave);
  await render(
    <Provider>
      <Text>课程</Text>
    </Provider>,
  );
  // Waits out the closing animation, during which the dialog is still mounted.
  const isShown = async (text: string) => {
    await act(() => jest.advanceTimersByTime(1000));
    return screen.queryByText(text) !== null;
  };

  await act(() => showModal(<Text>优惠券</Text>));
  await pressBack();
  expect(await isShown("优惠券")).toBe(false);

  // `needsAnswer` leaves `Dialog` without a `close`, yet the press must not reach the page either;
  // `closeModal` still works.
  await act(() => showModal(<Text>初始密码</Text>, { needsAnswer: true }));
  await pressBack();
  expect(await isShown("初始密码")).toBe(true);
  await act(() => closeModal());
  expect(await isShown("初始密码")).toBe(false);

  // `maskClosable` concerns only taps on the mask, so Back closes this one.
  await act(() => showModal(<Text>关注公众号</Text>, { maskClosable: false }));
  await pressBack();
  expect(await isShown("关注公众号")).toBe(false);
  const read = jest.fn();
  await act(() => void showAlert("活动已结束", "", read));
  await pressBack();
  expect(await isShown("活动已结束")).toBe(false);
  expect(read).toHaveBeenCalledTimes(1);

  // A confirmation stays until one of its buttons is pressed.
  await act(() => void showConfirm({ message: "退出登录？" }));
  await pressBack();
  expect(await isShown("退出登录？")).toBe(true);
  await fireEvent.press(screen.getByText("取消"));

  expect(leave).not.toHaveBeenCalled();
  await pressBack();
  expect(leave).toHaveBeenCalledTimes(1);

  // The second press of a quick two goes on to the page.
  await act(() => showModal(<Text>优惠券</Text>));
  // No time passes between the two presses: the dialog is still fading at the second, but no
  // longer holds Back.
  await pressBack();
  await pressBack();
  expect(leave).toHaveBeenCalledTimes(2);
});

test("a phone keeps the empty view that takes a second press from a dialog that has just come", async () => {
  await render(
    <Provider>
      <Text>课程</Text>
    </Provider>,
  );
  await act(() => showModal(<Text>优惠券</Text>, { label: "优惠券" }));
  // `FirstMoment` is the last child of the dialog's layer. Once its 400 ms are over it draws
  // nothing, and the last child is the one that holds the content.
  const cover = () => screen.getByLabelText("优惠券").children.at(-1);
  expect(cover()).toMatchObject({ props: { collapsable: false }, children: [] });
  await act(() => jest.advanceTimersByTime(1000));
  expect(cover()).not.toMatchObject({ children: [] });
});

function Code() {
  const [code, setCode] = useState("");
  return <TextInput placeholder="验证码" value={code} onChangeText={setCode} />;
}

test("a dialog that opens in place of one of its kind starts afresh", async () => {
  await render(
    <Provider>
      <Text>提现</Text>
    </Provider>,
  );
  const field = () => screen.getByPlaceholderText("验证码");
  await act(() => showModal(<Code />));
  await fireEvent.changeText(field(), "123456");
  // The same component in the same place would keep its state in React, so the dialog needs a new
  // key to empty the field.
  await act(() => showModal(<Code />));
  expect(field().props.value).toBe("");
});

test("a prompt hands on what was typed", async () => {
  const rename = jest.fn();
  await render(
    <Provider>
      <Text>昵称</Text>
    </Provider>,
  );
  await act(() => void Modal.prompt("修改昵称", "", rename, "小满"));
  await fireEvent.changeText(screen.getByDisplayValue("小满"), "林小满");
  await fireEvent.press(screen.getByText("确定"));
  expect(rename).toHaveBeenCalledWith("林小满");
});

const Own = () => <Text testID="own">{useSafeAreaInsets().bottom}</Text>;

test("a sheet ends above an iPhone's line, or at the keyboard that covers it", async () => {
  const insets = { top: 47, right: 0, bottom: 34, left: 0 };
  await render(
    <SafeAreaProvider initialMetrics={{ insets, frame: { x: 0, y: 0, width: 375, height: 800 } }}>
      <Modal visible popup>
        <Own />
      </Modal>
      <PortalHost />
    </SafeAreaProvider>,
  );
  const own = screen.getByTestId("own");
  // The white strip that `AboveHomeLine` draws after the content.
  const below = () => {
    const space = own.parent?.children.at(-1);
    return typeof space === "object" && space.props.style.height;
  };
  // The strip takes up the 34, so the content is told 0 and adds no space a second time.
  expect(own).toHaveTextContent("0");
  expect(below()).toBe(34);

  // Tests lay nothing out, so the nearest ancestor that listens for its layout is told that it is
  // 800 high. The keyboard then covers 500 to 800, and with it the iPhone's line.
  let layer = own;
  while (!layer.props.onLayout && layer.parent) layer = layer.parent;
  await fireEvent(layer, "layout", { nativeEvent: { layout: { x: 0, y: 0, height: 800 } } });
  const endCoordinates = { screenX: 0, screenY: 500, width: 375, height: 300 };
  await act(() => DeviceEventEmitter.emit("keyboardDidShow", { duration: 0, endCoordinates }));
  expect(below()).toBe(0);
});
