/*
 * Drags one pane, unmounts it and mounts another, to show that the height outlives the component.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { MaterialPane } from "./MaterialPane";

jest.mock("../../html/RichText", () => () => null);

const touch = (pageY: number) => ({ nativeEvent: { pageY } });

test("the next material is as high as the learner has left the last one", async () => {
  const first = await render(<MaterialPane content="一" maxHeight={600} />);
  const handle = screen.getByLabelText("上下拖动，调整材料的高度");
  await fireEvent(handle, "responderGrant", touch(300));
  // The drag covers 500 - 300 = 200, so the initial 120 becomes 320, below the limit of 600. An
  // earlier drag in this file would change that starting height.
  await fireEvent(handle, "responderMove", touch(500));
  await first.unmount();
  await render(<MaterialPane content="二" maxHeight={600} />);
  expect(screen.root).toHaveStyle({ height: 320 });
});
