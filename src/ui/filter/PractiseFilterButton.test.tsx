/*
 * Walks through one filter button three times, dismissing the panel once and confirming it twice.
 * The steps share `filterData`, so each starts from what the one before left there, and their
 * order matters.
 */
import { fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import { ModalHost } from "../kit/ModalHost";
import { PortalHost } from "../kit/Portal";
import { PractiseFilterButton } from "./PractiseFilterButton";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test("only a confirmed choice counts", async () => {
  const filterData = {
    data: [
      { text: "科目", children: [{ id: 5, title: "会计" }] },
      { text: "难度", children: [{ id: 7, title: "冲刺" }] },
    ],
    selectIndex: [0, -1],
    queryKey: "attr_val_id",
  };
  const onSelect = jest.fn();
  // The filter opens as a modal outside the button's own tree, so the hosts are rendered along
  // with it.
  await render(
    <>
      <PractiseFilterButton filterData={filterData} onSelect={onSelect} />
      <ModalHost />
      <PortalHost />
    </>,
  );
  const press = (text: string) => fireEvent.press(screen.getByText(text));
  const openAnd = async (...texts: string[]) => {
    await press("筛选");
    for (const text of texts) await press(text);
  };

  // The tap on "冲刺" changes only the panel's copy, so closing leaves [0, -1].
  await openAnd("冲刺");
  await fireEvent.press(screen.getByLabelText("关闭"));
  await waitFor(() => expect(screen.queryByText("冲刺")).toBeNull());
  expect(filterData.selectIndex).toEqual([0, -1]);
  expect(onSelect).not.toHaveBeenCalled();

  // Both groups now have their first chip, so ids 5 and 7 are joined.
  await openAnd("冲刺", "确定");
  expect(onSelect).toHaveBeenLastCalledWith([0, 0], { attr_val_id: "5,7" });
  await waitFor(() => expect(screen.queryByText("冲刺")).toBeNull());

  // Both chips are chosen by now, so tapping clears them; the key is still sent, with an empty
  // value.
  await openAnd("会计", "冲刺", "确定");
  expect(onSelect).toHaveBeenLastCalledWith([-1, -1], { attr_val_id: "" });
});
