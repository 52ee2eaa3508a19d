/*
 * Tests the store without any view, against a spied suggestion request and a clock moved by hand.
 * Stored history goes through `AsyncStorage`, so it can be read back by a second store.
 */
import AsyncStorage from "@react-native-async-storage/async-storage";
import { Refusal } from "../../core/http/Refusal";
import { CommonApi } from "../../school/common/CommonApi";
import { SearchStore } from "./SearchStore";

const page = (...titles: string[]) =>
  ({ list: titles.map((title) => ({ title, name: "" })) }) as Awaited<
    ReturnType<typeof CommonApi.getSearchList>
  >;
const getSearchList = jest.spyOn(CommonApi, "getSearchList");
const asked = () => getSearchList.mock.calls.map(([, , keywords]) => keywords);

let store: SearchStore;
/**
 * Lets pending promises settle too, so even `wait()` with 0 ms brings in answers and stored
 * history.
 */
const wait = (ms = 0) => jest.advanceTimersByTimeAsync(ms);

beforeEach(async () => {
  jest.useFakeTimers();
  await AsyncStorage.clear();
  // The reset also drops one-time answers that an earlier test left unused.
  getSearchList.mockReset().mockImplementation(async (_limit, _page, text) => page(`${text}课`));
  store = new SearchStore({ searchHistoryKey: "HISTORY" });
  await wait();
});
afterEach(() => {
  store.dispose();
  jest.useRealTimers();
});

const titles = () => store.searchList.map(({ title }) => title);

test("a burst of typing asks at its start and once after its end", async () => {
  for (const text of ["a", "ab", "abc"]) {
    store.onChangeText(text);
    await wait(100);
  }
  // The texts come at 0, 100 and 200 ms. The first asks at once, the second sets a timer that the
  // third replaces with one due at 700. The loop ends at 300, so 399 more stops 1 ms short.
  await wait(399);
  expect(asked()).toEqual(["a"]);
  await wait(1);
  expect(asked()).toEqual(["a", "abc"]);
  expect(titles()).toEqual(["abc课"]);
});

// The endings are functions because `store` does not exist yet when this table is built.
test.each([
  ["emptied", () => store.onChangeText("  ")],
  ["left", () => store.dispose()],
])("a box that is %s asks no more", async (_, end) => {
  store.onChangeText("a");
  store.onChangeText("ab");
  end();
  await wait(1000);
  expect(asked()).toEqual(["a"]);
});

test("suggestions for an older text, and failed ones, change nothing", async () => {
  let answer = (_: ReturnType<typeof page>) => {};
  // Holds back the answer for 会 until the box already says 会计; it is then dropped because its text
  // no longer matches.
  getSearchList.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  store.onChangeText("会");
  store.onChangeText("会计");
  await wait(500);
  answer(page("会议"));
  await wait();
  expect(titles()).toEqual(["会计课"]);

  getSearchList.mockRejectedValueOnce(new Refusal("", 201));
  store.searchPress("英语");
  await wait();
  expect(titles()).toEqual(["会计课"]);
});

test("keeps five trimmed texts, the newest first, over launches", async () => {
  // After 五 the list is full; 二 moves to the front instead of appearing twice, and 六 pushes out 一,
  // the oldest.
  for (const text of ["一", "二", " 三 ", "四", "五", "二", "六"]) store.keyHistoryPress(text);
  expect(store.searchText).toBe("六");
  // A blank text is searched for but not saved.
  store.keyHistoryPress(" ");
  store.deleteHistorySearchStorage("五");
  await wait();
  expect(store.historySearch).toEqual(["六", "二", "四", "三"]);

  const next = new SearchStore({ searchHistoryKey: "HISTORY" });
  await wait();
  expect(next.historySearch).toEqual(["六", "二", "四", "三"]);
  next.deleteAll();
  // Checked without waiting: the list empties before the storage does.
  expect(next.historySearch).toEqual([]);
  await wait();
  expect(await AsyncStorage.getItem("HISTORY")).toBeNull();
});
