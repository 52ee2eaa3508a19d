/*
 * Turns the wheels of both pickers by scroll events and compares what `onOk` receives. Nothing
 * moves by itself here: offsets come from `scroll`, and time passes only when the fake clock is
 * advanced. So each test decides whether a wheel has come to rest or still turns when the confirm
 * button is pressed.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { adapterSize } from "../../core/style/ScaledStyleSheet";
import { DatePicker } from "./DatePicker";
import { Picker } from "./Picker";
import { Provider } from "./Provider";
import { Text } from "./Text";

const onOk = jest.fn();

beforeEach(() => {
  jest.useFakeTimers();
  // The tests share this mock and compare its whole list of calls, so earlier ones must go.
  onOk.mockReset();
});
afterEach(() => jest.useRealTimers());

const press = (name: string) => fireEvent.press(screen.getByText(name));

/**
 * Climbs from the text of a row to the `radiogroup` around it, so any row on show can name its
 * wheel.
 */
function wheelOf(row: string) {
  let element = screen.getByText(row).parent;
  while (element && element.props.role !== "radiogroup") element = element.parent;
  if (!element) throw new Error("No wheel");
  return element;
}

/** The wheel of a row turns so many rows from its first one. */
const scroll = (row: string, to: number) =>
  fireEvent.scroll(wheelOf(row), {
    nativeEvent: { contentOffset: { x: 0, y: to * adapterSize(40) } },
  });

/**
 * Leaves the clock alone after the last offset, so the wheel still counts as turning.
 */
async function swipe(row: string, to: number): Promise<void> {
  await fireEvent(wheelOf(row), "scrollBeginDrag");
  await fireEvent(wheelOf(row), "scrollEndDrag");
  await scroll(row, to);
}

const area = (label: string, below: string[]) => ({
  value: label,
  label,
  children: below.map((each) => ({ value: each, label: each })),
});
const AREAS = [
  area("浙江", ["杭州", "宁波"]),
  area("江苏", ["南京", "苏州", "无锡"]),
  area("四川", ["成都", "绵阳"]),
];

async function openAreas(): Promise<void> {
  await render(
    <Provider>
      <Picker data={AREAS} cols={2} onOk={onOk}>
        <Text>地区</Text>
      </Picker>
    </Provider>,
  );
  await press("地区");
}

test("a pressed row is taken, however often the wheel pauses on its way there", async () => {
  await openAreas();
  await press("四川");
  // A pause at 1.1 on the way to row 2. Taking the middle row here would give 江苏, so the wheel has
  // to be sent on instead.
  await scroll("浙江", 1.1);
  await act(() => jest.advanceTimersByTime(200));
  await press("确定");
  expect(onOk.mock.calls).toEqual([[["四川", "成都"]]]);
});

test("a press leads back to the row that was chosen before", async () => {
  await openAreas();
  await swipe("浙江", 2);
  // The swipe hasn't settled, so this row is still the chosen one: no change is reported, yet the
  // wheel must turn back.
  await press("浙江");
  await act(() => jest.advanceTimersByTime(200));
  await press("确定");
  expect(onOk.mock.calls).toEqual([[["浙江", "杭州"]]]);
});

test("a wheel turns on after a press on its middle row, also where the screen has rounded its place", async () => {
  await openAreas();
  // With rows 40 high, 1.01 is 0.4 off, less than the one pixel allowed. If the press on 江苏 marked
  // the wheel as led, the turn to row 2 would be sent back.
  await scroll("浙江", 1.01);
  await act(() => jest.advanceTimersByTime(200));
  await press("江苏");
  await scroll("浙江", 2);
  await act(() => jest.advanceTimersByTime(200));
  await press("确定");
  expect(onOk.mock.calls).toEqual([[["四川", "成都"]]]);
});

test.each<[string, () => Promise<void>, string[]]>([
  ["one", () => swipe("浙江", 1.3), ["江苏", "南京"]],
  ["past the end", () => swipe("浙江", 5), ["四川", "成都"]],
  [
    "another after one",
    async () => {
      // 0.8 rounds to 宁波, row 1 of the old area. That row must not carry over as 苏州 once the first
      // wheel settles on 江苏.
      await swipe("杭州", 0.8);
      await swipe("浙江", 0.9);
    },
    ["江苏", "南京"],
  ],
])("a wheel that still turns is taken at its middle row: %s", async (_, turn, expected) => {
  await openAreas();
  await turn();
  await press("确定");
  expect(onOk.mock.calls).toEqual([[expected]]);
});

test("a date is taken from all wheels that still turn", async () => {
  await render(
    <Provider>
      <DatePicker value={new Date(2024, 1, 29)} minDate={new Date(2020, 5, 1)} onOk={onOk}>
        <Text>生日</Text>
      </DatePicker>
    </Provider>,
  );
  await press("生日");
  // 4.8 rounds to row 5, which is 2025 counted from 2020; 2.2 below is March. The month has to
  // settle first: with the year first, 29 February would shrink to the 28th and stay there.
  await swipe("2024年", 4.8);
  await swipe("2月", 2.2);
  await press("确定");
  expect(onOk.mock.calls).toEqual([[new Date(2025, 2, 29)]]);
});
