/*
 * Drives the calendar inside a provider whose owner stores each reported day, as a screen would.
 * The tests press days and arrows or send scroll events, then compare the title and selected day
 * with the calls that `tell` collected. `tell` is shared, so it is reset before each test.
 */
import { fireEvent, render, screen, userEvent } from "@testing-library/react-native";
import { Activity, type ComponentProps, createRef, useState } from "react";
import { Dimensions } from "react-native";
import { CalendarProvider } from "./CalendarProvider";
import { marksOn } from "./calendarDates";
import { ExpandableCalendar, type ExpandableCalendarOperations } from "./ExpandableCalendar";
import { WEEK_STEP } from "./sizes";

const calendar = createRef<ExpandableCalendarOperations>();
const tell = jest.fn();

/** Keeps the day, as the app's screens do. */
function Screen({ day, ...inputs }: ComponentProps<typeof ExpandableCalendar> & { day: string }) {
  const [date, setDate] = useState(day);
  return (
    <CalendarProvider
      date={date}
      onDateChanged={(next, source) => {
        // Storing the day below changes the `date` prop, which the provider reports again as
        // `propUpdate`. Left out here, so that each choice counts once.
        if (source !== "propUpdate") tell(next, source);
        setDate(next);
      }}
      onMonthChange={({ dateString }, source) => tell("month", dateString, source)}
    >
      <ExpandableCalendar contentRef={calendar} firstDay={1} monthFormat="yyyy年MM月" {...inputs} />
    </CalendarProvider>
  );
}

const day = (name: string) => screen.getByRole("button", { name });
const press = (name: string) => userEvent.press(day(name));
/**
 * The title and the selected day, undefined if there is none. Both queries throw on several
 * matches, so this also checks that just one month's title can be reached.
 */
const shown = () => [
  screen.getByText(/^\d+年\d+月$/).props.children,
  screen.queryByRole("button", { selected: true })?.props.accessibilityLabel,
];

beforeEach(() => {
  jest.useFakeTimers();
  tell.mockReset();
});
afterEach(() => jest.useRealTimers());

test("a day of the next month is selected and brings its month", async () => {
  const onDayPress = jest.fn();
  await render(<Screen day="2024-07-12" onDayPress={onDayPress} />);
  expect(shown()).toEqual(["2024年07月", "2024年7月12日"]);
  await press("2024年8月3日");
  expect(shown()).toEqual(["2024年08月", "2024年8月3日"]);
  expect(tell.mock.calls).toEqual([
    ["2024-08-03", "dayPress"],
    ["month", "2024-08-03", "dayPress"],
  ]);
  // `Date.UTC` counts months from 0, so 7 is August, while `month` in the calendar's own date
  // counts from 1.
  const timestamp = Date.UTC(2024, 7, 3);
  const date = { year: 2024, month: 8, day: 3, timestamp, dateString: "2024-08-03" };
  expect(onDayPress.mock.calls).toEqual([[date]]);
});

test("a press draws the weeks that it changes, and no other month", async () => {
  const marks = marksOn(["2024-06-13", "2024-07-02"]);
  await render(<Screen day="2024-06-12" markedDates={marks} />);
  const texts = () => screen.container.queryAll(({ type }) => type === "Text");
  // A text that isn't drawn anew keeps its very props object, so comparing by identity finds those
  // that were.
  const before = new Set(texts().map(({ props }) => props));
  await press("2024年6月18日");
  const drawn = texts().filter(({ props }) => !before.has(props));
  // The day before and the new one, and the week that a folded calendar shows.
  expect(drawn.length).toBeLessThan(12);
});

test("the arrows go by months, and by weeks once the calendar is folded", async () => {
  await render(<Screen day="2024-06-12" disablePan={false} />);
  await press("下一页");
  expect(shown()).toEqual(["2024年07月", "2024年7月1日"]);
  await press("上一页");
  await press("收起日历");
  await press("上一页");
  // 1 June 2024 is a Saturday in the week from Monday 27 May. One week back starts on 20 May, and
  // 26 May is the last day of that week, so the next arrow leads to 27 May.
  expect(shown()).toEqual(["2024年05月", "2024年5月20日"]);
  await press("2024年5月26日");
  await press("下一页");
  expect(tell.mock.calls.filter(([name]) => name !== "month")).toEqual([
    ["2024-07-01", "pageScroll"],
    ["2024-06-01", "pageScroll"],
    ["2024-05-20", "pageScroll"],
    ["2024-05-26", "dayPress"],
    ["2024-05-27", "pageScroll"],
  ]);
});

/**
 * The width that the list starts with, before any layout is reported.
 */
const WIDTH = Dimensions.get("window").width;

/** The list of months reports that it has scrolled to a page; each is as wide as `pageWidth`. */
async function scrollTo(page: number, pageWidth = WIDTH, width = WIDTH) {
  // The content is 101 pages wide: 50 months before the first one, itself and 50 after. Page 50 is
  // thus the month the calendar opened with.
  const [pages] = screen.container.queryAll(({ type }) => type === "RCTScrollView");
  if (!pages) throw new Error("No pages");
  await fireEvent.scroll(pages, {
    nativeEvent: {
      contentOffset: { x: page * pageWidth, y: 0 },
      contentSize: { width: 101 * pageWidth, height: 300 },
      layoutMeasurement: { width, height: 300 },
    },
  });
}

test("a swipe to another month selects its first day", async () => {
  await render(<Screen day="2024-06-12" />);
  await press("2024年6月12日");
  tell.mockReset();
  // Events from before the layout, when the months were still too wide, or had no width.
  await scrollTo(50, 800);
  // A content width of 0 gives pages of width 0, at which the list stops before dividing by it.
  await scrollTo(0, 0, 0);
  expect(tell).not.toHaveBeenCalled();
  // A month counts as visible from a fifth of its width. At 50.85 the first visible page is
  // ceil(50.85 - 1 + 0.2) = 51, so June, with 0.15 left, no longer counts.
  await scrollTo(50.85);
  expect(shown()).toEqual(["2024年07月", "2024年7月1日"]);
  expect(tell.mock.calls).toEqual([
    ["2024-07-01", "pageScroll"],
    ["month", "2024-07-01", "pageScroll"],
  ]);
});

test("days outside of the limits can't be chosen", async () => {
  await render(<Screen day="2024-06-12" minDate="2024-06-10" maxDate="2024-06-20" />);
  await press("2024年6月9日");
  await press("2024年6月21日");
  expect(tell).not.toHaveBeenCalled();
  expect(day("2024年6月9日")).toBeDisabled();
  await press("2024年6月10日");
  await press("2024年6月20日");
  // One call for each press: both limits can be chosen themselves, and neither day leaves the
  // month.
  expect(tell).toHaveBeenCalledTimes(2);
});

// With weeks from Monday, January 2021 touches five weeks, while February starts on a Monday and
// fills exactly four, so the height drops by one step.
test("the height follows the weeks of the month", async () => {
  await render(<Screen day="2021-01-15" />);
  const height = calendar.current?.getCalendarHeight() ?? 0;
  await press("下一页");
  expect(calendar.current?.getCalendarHeight()).toBe(height - WEEK_STEP);
});

// A hidden `Activity` keeps its state but cleans up its effects, and runs them again when shown.
// That rerun must neither return to the `day` it opened with nor report anything more.
test("a calendar that was out of sight stands where it was left", async () => {
  const page = (mode: "hidden" | "visible") => (
    <Activity mode={mode}>
      <Screen day="2024-06-12" />
    </Activity>
  );
  const { rerender } = await render(page("visible"));
  await press("下一页");
  await rerender(page("hidden"));
  await rerender(page("visible"));
  expect(shown()).toEqual(["2024年07月", "2024年7月1日"]);
  expect(tell.mock.calls).toEqual([
    ["2024-07-01", "pageScroll"],
    ["month", "2024-07-01", "pageScroll"],
  ]);
});
