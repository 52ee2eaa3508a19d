import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { overlays } from "../../core/dialogs/overlays";
import { Text } from "./Text";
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
  await fireEvent.press(screen.getByText("保存"));
  expect(save).toHaveBeenCalledTimes(1);
  expect(screen.getByRole("button", { busy: true })).toBeTruthy();

  await act(async () => refuse({ code: 203, msg: "名额已满" }));
  expect(overlays.toast?.text).toBe("名额已满");
  await fireEvent.press(screen.getByText("保存"));
  expect(save).toHaveBeenCalledTimes(2);
});
