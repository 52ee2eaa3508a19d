/*
 * Drives the two sign-in dialogs through a real modal host and reads the results from the screen
 * and from mock callbacks. The password tests check when the returned promise settles, and the
 * captcha tests check how typed digits are shaped and when an answer reaches the caller.
 */
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import { closeModal, MODAL_KEY } from "../../core/dialogs/dialogs";
import { Refusal } from "../../core/http/Refusal";
import { openStores } from "../../school/testStores";
import { ModalHost } from "../kit/ModalHost";
import { PortalHost } from "../kit/Portal";
import { showInitialPassword, showSmsCaptcha } from "./loginDialogs";

// Jest runs this before the captcha's own beforeEach, so the modal host already stands when that
// one opens its dialog.
beforeEach(async () => {
  openStores();
  await render(
    <>
      <ModalHost />
      <PortalHost />
    </>,
  );
});

test.each([
  ["its button", () => fireEvent.press(screen.getByText("确定"))],
  ["the screen below it leaving", () => act(() => closeModal())],
])("the initial password holds the sign-in until it is gone, by %s", async (_, leave) => {
  const gone = jest.fn();
  // The promise isn't awaited here: it settles only once the dialog is gone, so waiting for it
  // would hang the test.
  await act(async () => {
    showInitialPassword("Hy-123456").then(gone);
  });
  expect(screen.getByText("Hy-123456")).toBeTruthy();
  expect(gone).not.toHaveBeenCalled();
  await leave();
  await waitFor(() => expect(gone).toHaveBeenCalledTimes(1));
  expect(screen.queryByText("Hy-123456")).toBeNull();
});

describe("the picture captcha", () => {
  const onConfirm = jest.fn<Promise<void>, Parameters<Parameters<typeof showSmsCaptcha>[0]>>();
  const field = () => screen.getByLabelText("请输入图形验证码");
  const shown = () => field().props.value;

  beforeEach(async () => {
    onConfirm.mockClear();
    await act(async () => void showSmsCaptcha(onConfirm, MODAL_KEY));
  });

  // Taking away just a space takes the digit before it too: "1 2 3" typed back to "1 23" loses the
  // 2 and shows "1 3".
  test.each([
    ["", "1", "1"],
    ["1", "12", "1 2"],
    ["", "a1b2 3x45", "1 2 3 4"],
    ["1 2 3", "1 23", "1 3"],
    ["1 2 3", "1 2 ", "1 2"],
    ["1 2 3 4", "1234", "1 2 3 4"],
  ])("%p becomes %p and shows %p", async (before, typed, expected) => {
    await fireEvent.changeText(field(), before);
    await fireEvent.changeText(field(), typed);
    expect(shown()).toBe(expected);
  });

  test("confirms four digits, and takes another try after a refusal", async () => {
    await fireEvent.changeText(field(), "123");
    await fireEvent.press(screen.getByText("确定"));
    expect(screen.getByText("图形验证码不足4位，请重新输入")).toBeTruthy();
    expect(onConfirm).not.toHaveBeenCalled();

    // Refuses the next call alone; a later one resolves again.
    onConfirm.mockRejectedValueOnce(new Refusal("图形验证码错误，请重新输入", 201));
    await fireEvent.changeText(field(), "1 2 34");
    expect(screen.queryByText("图形验证码不足4位，请重新输入")).toBeNull();
    await fireEvent.press(screen.getByText("确定"));
    const [refresh, answer] = onConfirm.mock.calls[0] as Parameters<typeof onConfirm>;
    expect(answer).toEqual({ captcha: "1234", key: expect.stringMatching(/.+/) });

    // The test plays the caller's part here and hands the refusal back through the refresh it was
    // given.
    await act(async () => refresh(false, "图形验证码错误，请重新输入"));
    expect(screen.getByText("图形验证码错误，请重新输入")).toBeTruthy();
    await fireEvent.press(screen.getByText("确定"));
    await waitFor(() => expect(onConfirm.mock.calls[1]?.[1].key).not.toBe(answer.key));
  });
});
