/*
 * Drives the calendar in a DOM as a browser would: it renders June 2024, scrolls the pages on by
 * one and checks that July is on show and reported, while the selected day stays.
 */
import { act } from "react";
import { createRoot } from "react-dom/client";
import { CalendarProvider } from "./CalendarProvider";
import { ExpandableCalendar } from "./ExpandableCalendar";

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

test("a swipe brings another month and leaves the selection where it is", async () => {
  const onDateChanged = jest.fn();
  const onMonthChange = jest.fn();
  const root = document.createElement("div");
  await act(async () =>
    createRoot(root).render(
      <CalendarProvider date="2024-06-12" onDateChanged={onDateChanged}>
        <ExpandableCalendar {...{ onMonthChange }} monthFormat="yyyy年MM月" calendarWidth={375} />
      </CalendarProvider>,
    ),
  );

  const pages = root.querySelector("[inert]")?.parentElement?.parentElement as HTMLElement;
  // The test DOM lays nothing out, so the sizes are given by hand: 101 pages of 375, counted from
  // 0, with June on page 50 and July on page 51.
  Object.defineProperty(pages, "offsetWidth", { value: 375 });
  Object.defineProperty(pages, "scrollWidth", { value: 101 * 375 });
  pages.scrollLeft = 51 * 375;
  await act(async () => pages.dispatchEvent(new Event("scroll")));
  expect(root.querySelector("h1")?.textContent).toBe("2024年07月");
  expect(onMonthChange.mock.calls).toEqual([
    [expect.objectContaining({ dateString: "2024-07-01" })],
  ]);
  expect(onDateChanged).not.toHaveBeenCalled();
});
