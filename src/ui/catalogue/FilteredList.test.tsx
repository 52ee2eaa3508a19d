/*
 * Renders `FilteredList` under fake timers and decides by hand when each request for its filter
 * ends. `loadFilter` gives promises that stay open until a test calls the matching entry of
 * `answers` or `failures`, while the rows are answered at once. So a test can set the filter
 * before, after or against the time limit of the rows.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { sendEvent } from "../../core/events/EventListenerHelper";
import { CampusBean } from "../../school/campus/CampusStore";
import { globalStore } from "../../school/globalStore";
import { PAY_END_EVENT } from "../../school/pay/payEvents";
import { openStores } from "../../school/testStores";
import { choiceTab, type FilterTab } from "../filter/filterTabs";
import { Text } from "../kit/Text";
import { FilteredList } from "./FilteredList";

/** Each time that the list has asked for its filter, what answers it, and what ends it without an answer. */
let answers: ((filter: FilterTab[]) => void)[];
let failures: (() => void)[];
const onFetch = jest.fn(async () => ({ list: ["台灯"], current_page: 1, last_page: 1 }));

async function open(needsFilter?: boolean): Promise<void> {
  // Both arrays grow together, so index 1 belongs to the second request in either of them.
  const loadFilter = () =>
    new Promise<FilterTab[]>((resolve, reject) => {
      answers.push(resolve);
      failures.push(reject);
    });
  await render(
    <FilteredList
      loadFilter={loadFilter}
      needsFilter={needsFilter}
      onFetch={onFetch as never}
      renderItem={(item) => <Text>{String(item)}</Text>}
    />,
  );
}
const filter = (...titles: string[]) => titles.map((title) => choiceTab(title, title, []));
/**
 * Runs the timers and the promises that hang on them inside `act`, so the renders are done when it
 * returns.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const isShown = (text: string) => screen.queryByText(text) !== null;

beforeEach(() => {
  openStores();
  jest.useFakeTimers();
  answers = [];
  failures = [];
  // One mock serves all tests; without this the counts of calls would add up. Its answer is kept.
  onFetch.mockClear();
});
afterEach(() => jest.useRealTimers());

test("rows show without their filter after a second, and it takes its place above them later", async () => {
  await open();
  await wait(500);
  expect(isShown("台灯")).toBe(false);
  // That makes 1500 ms in all, past the 1000 ms that the rows wait.
  await wait(1000);
  expect(isShown("台灯")).toBe(true);
  await act(async () => answers[0]?.(filter("排序", "分类")));
  expect([isShown("分类"), isShown("台灯")]).toEqual([true, true]);
  // The late filter only changes what stands above the rows and doesn't fetch them again.
  expect(onFetch).toHaveBeenCalledTimes(1);
});

test("a list that has no sense without its filter can be asked for again", async () => {
  await open(true);
  // With `needsFilter` there is no time limit, so the list is neither shown nor given up.
  await wait(10_000);
  expect([isShown("台灯"), isShown("重试")]).toEqual([false, false]);
  await act(async () => failures[0]?.());
  await fireEvent.press(screen.getByText("重试"));
  await act(async () => answers[1]?.(filter("授课类型", "年级")));
  expect([isShown("年级"), isShown("台灯")]).toEqual([true, true]);
});

test("of two filters the one that was asked for last counts", async () => {
  await open();
  await wait(1000);
  // The list refreshes on this event, and as no filter has come yet it asks for one a second time.
  await act(async () => sendEvent(PAY_END_EVENT, {}));
  await act(async () => answers[0]?.(filter("东区", "年级")));
  expect(isShown("东区")).toBe(false);
  await act(async () => answers[1]?.(filter("西区", "年级")));
  expect(isShown("西区")).toBe(true);
});

test("another campus has its own filter and rows", async () => {
  await open();
  await act(async () => answers[0]?.(filter("东区", "年级")));
  await act(async () =>
    globalStore.campusStore.setCurrentSchool(Object.assign(new CampusBean(), { id: 2 })),
  );
  await act(async () => answers[1]?.(filter("西区", "年级")));
  expect([isShown("东区"), isShown("西区"), isShown("台灯")]).toEqual([false, true, true]);
  // Once for each campus: the new key mounts a new list, which has no filter and no rows yet.
  expect(onFetch).toHaveBeenCalledTimes(2);
});
