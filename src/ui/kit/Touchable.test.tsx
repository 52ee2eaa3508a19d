/*
 * Checks that a press and an Enter key each lock their control while the promise of the handler is
 * pending, and that a low control widens its press area. The two busy tests keep the promise's
 * settling function in an outer variable, so they can look at the state in between and then end
 * the work by hand.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { overlays } from "../../core/dialogs/overlays";
import { Refusal } from "../../core/http/Refusal";
import { Text, TextInput } from "./Text";
import { Touchable } from "./Touchable";

test("a control is busy until its work ends, takes no second press, and tells a failure", async () => {
  let refuse = (_: unknown) => {};
  const save = jest.fn(
    () =>
      new Promise((_, reject) => {
        refuse = reject;
      }),
  );
  await render(
    <Touchable onPress={save}>
      <Text>保存</Text>
    </Touchable>,
  );
  await fireEvent.press(screen.getByText("保存"));
  // Comes while the first promise is still pending, so it must not reach `save`.
  await fireEvent.press(screen.getByText("保存"));
  expect(save).toHaveBeenCalledTimes(1);
  expect(screen.getByRole("button", { busy: true })).toBeTruthy();

  // Within `act` the rejection and the renders it causes are through before the toast is read. The
  // press after it shows that a failure frees the control, too.
  await act(async () => refuse(new Refusal("名额已满")));
  expect(overlays.toast?.text).toBe("名额已满");
  await fireEvent.press(screen.getByText("保存"));
  expect(save).toHaveBeenCalledTimes(2);
});

test("a small control takes presses beside it, too, until a finger has room", async () => {
  await render(<Touchable onPress={() => {}} />);
  const layout = { width: 80, height: 13 };
  // Nothing is laid out under test, so the event brings the size. Height grows to 13 + 2 × 16 =
  // 45, while a width of 80 needs nothing.
  await fireEvent(screen.getByRole("button"), "layout", { nativeEvent: { layout } });
  expect(screen.getByRole("button")).toHaveProp("hitSlop", {
    left: 0,
    right: 0,
    top: 16,
    bottom: 16,
  });
});

test("a field is busy with what its Enter key has begun", async () => {
  let end = () => {};
  const save = jest.fn(
    () =>
      new Promise<void>((resolve) => {
        end = resolve;
      }),
  );
  await render(<TextInput aria-label="卡号" onSubmitEditing={save} />);
  const field = screen.getByLabelText("卡号");
  await fireEvent(field, "submitEditing");
  await fireEvent(field, "submitEditing");
  expect(save).toHaveBeenCalledTimes(1);
  expect(field).toBeBusy();
  await act(async () => end());
  expect(field).not.toBeBusy();
});
