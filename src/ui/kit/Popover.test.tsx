/*
 * Presses through a popover inside a `Provider` and records, in one shared list, when the bubble
 * reports opening or closing and when an entry does its work.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { sendEvent } from "../../core/events/EventListenerHelper";
import { HIDE_POPOVER_ALERT, Popover, PopoverEntry } from "./Popover";
import { Provider } from "./Provider";
import { Text } from "./Text";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test("a press on an entry closes the bubble before it does its work, and one on a text leaves it open", async () => {
  const steps: string[] = [];
  await render(
    <Provider>
      <Popover
        label="排序"
        onPress={(isOpen) => steps.push(isOpen ? "open" : "closed")}
        overlay={
          <>
            <Text>说明</Text>
            <PopoverEntry onPress={() => steps.push("sorted")}>
              <Text>按时间</Text>
            </PopoverEntry>
          </>
        }
      >
        <Text>按热度</Text>
      </Popover>
    </Provider>,
  );
  // Hands back the steps and empties the list, so each expectation sees only what its own press
  // caused.
  const press = async (text: string) => {
    await fireEvent.press(screen.getByText(text));
    await act(() => jest.advanceTimersByTime(1000));
    return steps.splice(0);
  };

  expect(await press("按热度")).toEqual(["open"]);
  expect(await press("说明")).toEqual([]);
  // The entry sends `HIDE_POPOVER_ALERT` before calling its own `onPress`, hence this order.
  expect(await press("按时间")).toEqual(["closed", "sorted"]);
  expect(screen.queryByText("按时间")).toBeNull();

  // The press also takes its "open" out of `steps`, which leaves only "closed" below.
  await press("按热度");
  await act(() => sendEvent(HIDE_POPOVER_ALERT));
  expect(steps).toEqual(["closed"]);
});
