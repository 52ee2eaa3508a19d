/*
 * Drives `PagedList` without a screen: a fake `onFetch` plays the server, and the tests read the
 * rows, the two states and the pages asked for. Most answers come from `pageOf`, with two rows to
 * a page. Where the order of answers matters, the tests keep the resolvers and call them by hand.
 * Where waiting matters, they use fake timers, and must move the clock before a delayed answer or
 * another attempt can come.
 */
import { makeAutoObservable } from "mobx";
import type { Page } from "../../core/beans";
import { overlays } from "../../core/dialogs/overlays";
import { HttpCodeEnum } from "../../core/http/HttpCodeEnum";
import { NoAnswer } from "../../core/http/NoAnswer";
import { Refusal } from "../../core/http/Refusal";
import { DetailMapStore } from "../../core/MapStore";
import { LoadState } from "../states/LoadState";
import { PagedList, type PagedListOptions } from "./PagedList";
import { RefreshState } from "./RefreshState";

/**
 * A timer fires only after the promise callbacks already queued, so an immediate answer has passed
 * through the whole list by then. Under fake timers it resolves only once the clock is moved.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve));

/** Page `page` of a server list with the numbers from 1 to `total`. */
function pageOf(page: number, total: number, limit = 2): Page<number> {
  // For page 3 of 5 rows this gives [5], and the list computes (5 - 1) / 2 + 1 - 3 = 0 pages left.
  // `last_page` can stay 0, because it is not read when a `limit` is present.
  const list = Array.from({ length: total }, (_, index) => index + 1);
  return {
    list: list.slice((page - 1) * limit, page * limit),
    current_page: page,
    limit,
    total,
    last_page: 0,
  };
}

/**
 * Loads the first page under the loading view. With fake timers, don't await this before moving
 * the clock, since it waits for `settled`.
 */
async function open<Item>(options: PagedListOptions<unknown, Item>) {
  const list = new PagedList(() => options);
  list.onRefresh();
  await settled();
  return list;
}

// The columns are the reply, the number of rows, the state of the list and that of its footer. The
// replies cover the ways to tell the end: by `total` and `limit`, by `last_page`, or not at all,
// which counts as the last page. A reply without a list is a failure, unlike an empty list.
test.each<[unknown, number, LoadState, RefreshState]>([
  [pageOf(1, 2), 2, LoadState.Finish, RefreshState.NoMoreData],
  [pageOf(1, 5), 2, LoadState.Finish, RefreshState.CanLoadMore],
  [{ list: [1], current_page: 1, last_page: 3 }, 1, LoadState.Finish, RefreshState.CanLoadMore],
  [{ list: [1], current_page: 3, last_page: 3 }, 1, LoadState.Finish, RefreshState.NoMoreData],
  [{ list: [1], current_page: 1 }, 1, LoadState.Finish, RefreshState.NoMoreData],
  [[1, 2], 2, LoadState.Finish, RefreshState.NoMoreData],
  [pageOf(1, 0), 0, LoadState.Finish, RefreshState.Idle],
  [null, 0, LoadState.Error, RefreshState.Failure],
  ["<html>", 0, LoadState.Error, RefreshState.Failure],
])("first reply %j", async (reply, rows, loadState, footerState) => {
  const list = await open({ onFetch: async () => reply });
  expect(list).toMatchObject({ loadState, footerState, isHeaderRefreshing: false });
  expect(list.rows).toHaveLength(rows);
});

test("asks for page after page until it has all rows", async () => {
  const onFetch = jest.fn(async (page: number) => pageOf(page, 5));
  const list = await open({ onFetch });
  // The second call of each round finds the footer refreshing and is dropped. The fourth round
  // asks for nothing, as page 3 has left the footer at `NoMoreData`.
  for (let pull = 0; pull < 4; pull++) {
    list.onEndReached();
    list.onEndReached();
    await settled();
  }
  expect(onFetch.mock.calls).toEqual([[1], [2], [3]]);
  expect(list.rows).toEqual(pageOf(1, 5, 5).list);
  expect(list.footerState).toBe(RefreshState.NoMoreData);
});

/**
 * The random field makes two answers with the same ids differ, so a repeated page is recognised
 * only if the ids are compared and not the whole rows.
 */
const rowsOf = (page: number) => pageOf(page, 5).list.map((id) => ({ id, left: Math.random() }));

// The last two numbers are the requests made and the rows kept. Without `current_page` the
// requested number counts, and page 3 ends the list. A repeated page adds no rows and ends it at
// the second request. Plain numbers have no ids and are compared as JSON.
test.each<[string, (page: number) => object, number, number]>([
  ["no number of the page", (page) => ({ list: rowsOf(page), limit: 2, total: 5 }), 3, 5],
  ["the first page each time", () => ({ ...pageOf(1, 5), list: rowsOf(1) }), 2, 2],
  ["the first page each time, without ids", () => pageOf(1, 5), 2, 2],
])("a school that sends %s is asked until it has no more", async (_, answer, asked, rows) => {
  const onFetch = jest.fn(async (page: number) => answer(page));
  const list = await open({ onFetch });
  for (let pull = 0; pull < 5; pull++) {
    list.onEndReached();
    await settled();
  }
  expect([onFetch.mock.calls.length, list.rows.length]).toEqual([asked, rows]);
});

test.each([
  [undefined, false],
  [undefined, true],
  [new Refusal("系统繁忙", HttpCodeEnum.SHOW_OTHER), false],
  [new Refusal("", HttpCodeEnum.LOGIN_TIME_OUT), false],
])(
  "when the second page fails with %j, the first stays and the footer brings the second: %#",
  async (error, alwaysShowListView) => {
    // The first call brings page 1, the second fails, and later ones fall back to the default
    // answer.
    const onFetch = jest
      .fn(async (page: number) => pageOf(page, 3))
      .mockImplementationOnce(async () => pageOf(1, 3))
      .mockRejectedValueOnce(error);
    const list = await open({ onFetch, alwaysShowListView });
    list.onEndReached();
    await settled();
    // A failure of a later page touches the footer alone, so neither the kind of error nor
    // `alwaysShowListView` matters here, not even an expired login.
    expect(list.loadState).toBe(LoadState.Finish);
    expect(list.rows).toHaveLength(2);
    expect(list.footerState).toBe(RefreshState.Failure);

    list.onEndReached();
    await settled();
    // The page number moves on only when rows arrive, so the next attempt asks for page 2 again
    // and skips nothing.
    expect(onFetch.mock.calls).toEqual([[1], [2], [2]]);
    expect(list.rows).toHaveLength(3);
  },
);

test.each([
  ["without an answer", new NoAnswer(), LoadState.Finish, "网络"],
  ["refused", new Refusal("系统繁忙", HttpCodeEnum.SHOW_OTHER), LoadState.Error, undefined],
])("rows that load again in place, %s", async (_, error, loadState, notice) => {
  const onFetch = jest.fn(async (page: number) => pageOf(page, 3));
  const list = await open({ onFetch });
  onFetch.mockRejectedValueOnce(error);
  // "asked" means that the learner waits for the result, so a missing answer is announced by a
  // toast although the rows stay.
  list.onRefresh(false, false, "asked");
  await settled();
  expect(list.loadState).toBe(loadState);
  // The old rows are still held after a refusal too; it is `loadState` that covers them.
  expect(list.rows).toHaveLength(2);
  if (notice) expect(overlays.toast?.text).toContain(notice);
});

test("only the rows of another order begin at the top, however long their answer takes", async () => {
  // Each request leaves its resolver here, so the index is the order of asking and the test can
  // answer late or never.
  const answers: ((reply: unknown) => void)[] = [];
  const goToTop = jest.fn();
  const onFetch = () => new Promise<unknown>((resolve) => answers.push(resolve));
  const list = new PagedList(() => ({ onFetch }), goToTop);
  const answer = async (request: number) => {
    answers[request]?.(pageOf(1, 6));
    await settled();
  };
  list.onRefresh();
  await answer(0);
  void list.renew();
  await answer(1);
  // Two choices in a row make requests 2 and 3. The second makes the first stale, so answer 2 is
  // dropped and must not scroll the list.
  list.handlerScrollRefresh();
  list.handlerScrollRefresh();
  await answer(2);
  // The end of the old rows asks for none of the new ones, and a return to the page not for all of them.
  list.onEndReached();
  void list.renew();
  // Five requests: the end of the rows added none, as the footer is still refreshing, and the
  // return added number 4, for page 1 alone.
  expect([answers.length, goToTop.mock.calls.length]).toEqual([5, 0]);
  await answer(4);
  void list.renew();
  await answer(5);
  // Answer 4 brought the rows of the new order and cleared the mark for it, so answer 5 counts as
  // a plain renewal.
  expect(goToTop).toHaveBeenCalledTimes(1);
});

test.each([
  [false, LoadState.Error, RefreshState.Failure],
  [true, LoadState.Finish, RefreshState.CanLoadMore],
])(
  "old rows don't pass for those of an order that got no answer, unless the list always stays: %s",
  async (alwaysShowListView, loadState, footerState) => {
    const onErrorCallBack = jest.fn();
    const onFetch = jest.fn(async (page: number) => pageOf(page, 5));
    const list = await open({ onFetch, alwaysShowListView, onErrorCallBack });
    list.onEndReached();
    await settled();
    onFetch.mockRejectedValueOnce(new NoAnswer());
    list.handlerScrollRefresh();
    await settled();
    expect(onErrorCallBack).toHaveBeenCalledTimes(1);
    // The four old rows remain in the list in both cases. Only the state decides whether they are
    // shown or covered by the error.
    expect(list).toMatchObject({ loadState, footerState, rows: [1, 2, 3, 4] });
    if (alwaysShowListView) list.onEndReached();
    else list.retry();
    await settled();
    // When the list stays, its page number was not reset, so the end of the rows brings page 3. A
    // retry starts from page 1 and replaces the rows.
    expect(list.rows).toEqual(alwaysShowListView ? [1, 2, 3, 4, 5] : [1, 2]);
  },
);

test("a page that arrives after a restart or after the end of its screen is left out", async () => {
  const waiting: ((reply: unknown) => void)[] = [];
  const onFetch = () => new Promise<unknown>((resolve) => waiting.push(resolve));
  const list = new PagedList(() => ({ onFetch }));
  list.onRefresh();
  waiting[0]?.(pageOf(1, 6));
  await settled();
  list.loadMore();
  list.onRefresh(false, false, "asked");
  // The restart is answered before the older request for page 2. Were that late answer taken, its
  // rows would be appended to the new first page.
  waiting[2]?.(pageOf(1, 6));
  waiting[1]?.(pageOf(2, 6));
  await settled();
  expect(list.rows).toEqual(pageOf(1, 6).list);

  list.loadMore();
  // Stopping makes the running request stale, just as a restart does; the request itself is not
  // cancelled.
  list.stop();
  waiting[3]?.(pageOf(2, 6));
  await settled();
  expect(list.rows).toHaveLength(2);
});

test("rows that depend on the learner load again in place after a sign-in, and only once when it leads back to them", async () => {
  jest.useFakeTimers();
  const onFetch = jest.fn(async (page: number) => pageOf(page, 5));
  const list = new PagedList(() => ({ onFetch, isOfLearner: true }));
  list.onRefresh();
  // The clock moves on far enough that the load no longer counts as just made. Otherwise
  // `comeBack` would be ignored for that reason.
  await jest.advanceTimersByTimeAsync(5000);
  list.onEndReached();
  await jest.advanceTimersByTimeAsync(5000);
  onFetch.mockClear();
  list.onLogin();
  // The sign-in has both pages on their way, so the footer is refreshing and page 3 must wait.
  list.onEndReached();
  expect(list.rows).toHaveLength(4);
  await jest.advanceTimersByTimeAsync(100);
  // Only 100 ms have passed since the sign-in asked, so the return adds no request.
  list.comeBack();
  expect(onFetch.mock.calls).toEqual([[1], [2]]);
  expect(list.rows).toEqual([1, 2, 3, 4]);

  list.onEndReached();
  await jest.advanceTimersByTimeAsync(5000);
  expect(list.rows).toEqual([1, 2, 3, 4, 5]);
  onFetch.mockClear();
  list.comeBack();
  expect(onFetch.mock.calls).toEqual([[1], [2], [3]]);
  jest.useRealTimers();
});

// The numbers are how many rows come on top, the old total, and the rows held after the renewal.
// Thirteen pages are loaded before it. With one new row, 7.5 pages follow instead of 7, so one
// more page is fetched: 14 pages, 28 rows. With five the difference is 2.5, which makes three
// pages and 32 rows.
test.each([
  ["as they were", 0, 25, 25, RefreshState.NoMoreData],
  ["as they were, with more to come", 0, 40, 26, RefreshState.CanLoadMore],
  ["without the first one", -1, 40, 26, RefreshState.CanLoadMore],
  ["with a new one above them", 1, 40, 28, RefreshState.CanLoadMore],
  ["with more new ones above them than a page holds", 5, 40, 32, RefreshState.CanLoadMore],
])("far down a list its rows load again %s", async (_, come, total, shown, footerState) => {
  let first = 1;
  const rowsTo = (count: number) => Array.from({ length: count }, (_, index) => first + index);
  const onFetch = async (page: number) => {
    // The server's rows run from `first` to `total`. Lowering `first` puts new ones on top, and
    // raising it removes the first.
    const reply = pageOf(page, total + 1 - first);
    return { ...reply, list: reply.list.map((row) => row - 1 + first) };
  };
  const list = await open({ onFetch });
  for (let pull = 0; pull < 12; pull++) {
    list.onEndReached();
    await settled();
  }
  first = 1 - come;
  await list.renew();
  // Once more, and nothing has come since.
  await list.renew();
  expect(list).toMatchObject({ rows: rowsTo(shown), footerState });
  list.onEndReached();
  await settled();
  expect(list.rows).toEqual(rowsTo(Math.min(total + come, shown + 2)));
});

// Two pages are loaded, and the new row raises the pages left from 2.5 to 3. Twice `below` is
// taken off this 0.5: at 0 one extra page is needed, at 0.5 the result is -0.5 and none is.
test.each([
  ["none at the top", Infinity, 2],
  ["none in the middle", 0.5, 2],
  ["a page at the end", 0, 3],
])("one new row costs a learner %s", async (_, below, requests) => {
  let total = 9;
  const onFetch = jest.fn(async (page: number) => pageOf(page, total));
  const list = new PagedList(
    () => ({ onFetch }),
    undefined,
    undefined,
    () => below,
  );
  list.onRefresh();
  await settled();
  list.onEndReached();
  await settled();
  total = 10;
  onFetch.mockClear();
  await list.renew();
  expect(onFetch).toHaveBeenCalledTimes(requests);
});

test("rows that can't be loaded again stay without an answer, and give way to a refusal", async () => {
  jest.useFakeTimers();
  const onFetch = jest.fn(async (page: number) => pageOf(page, 3));
  const list = new PagedList(() => ({ onFetch }));
  list.onRefresh();
  await jest.advanceTimersByTimeAsync(100);
  list.onEndReached();
  await jest.advanceTimersByTimeAsync(100);
  onFetch.mockRejectedValue(new NoAnswer());
  // Not awaited, since the clock stands still until the next line moves it.
  void list.renew();
  await jest.advanceTimersByTimeAsync(10_000);
  // The footer was at its end before the renewal and is left there, so a failure does not promise
  // more rows.
  expect(list).toMatchObject({ rows: [1, 2, 3], footerState: RefreshState.NoMoreData });

  onFetch.mockRejectedValue(new Refusal("已下架", HttpCodeEnum.SHOW_OTHER));
  void list.renew();
  await jest.advanceTimersByTimeAsync(10_000);
  expect(list.loadState).toBe(LoadState.Error);
  onFetch.mockImplementation(async (page) => pageOf(page, 3));
  list.retry();
  await jest.advanceTimersByTimeAsync(100);
  // A retry asks for the first page only, not for both that were there.
  expect(list.rows).toEqual([1, 2]);
  jest.useRealTimers();
});

test("whoever comes back to rows goes on reading, though the school refuses them now", async () => {
  jest.useFakeTimers();
  const onFetch = jest.fn(async (page: number) => pageOf(page, 3));
  const list = new PagedList(() => ({ onFetch }));
  list.onRefresh();
  await jest.advanceTimersByTimeAsync(5000);
  // The device has just woken, and has no network yet.
  onFetch
    .mockRejectedValueOnce(new NoAnswer())
    .mockResolvedValueOnce({ ...pageOf(1, 3), list: [7, 8] });
  list.comeBack();
  await jest.advanceTimersByTimeAsync(5000);
  expect(list.rows).toEqual([7, 8]);
  onFetch.mockRejectedValue(new Refusal("系统繁忙", HttpCodeEnum.SHOW_OTHER));
  list.comeBack();
  await jest.advanceTimersByTimeAsync(5000);
  // On a return a refusal leaves the rows in place. The same refusal to a refresh that the learner
  // asked for covers them, as the next step shows.
  expect(list).toMatchObject({ rows: [7, 8], loadState: LoadState.Finish });
  list.onRefresh(false, false, "asked");
  await jest.advanceTimersByTimeAsync(5000);
  expect(list.loadState).toBe(LoadState.Error);
  jest.useRealTimers();
});

// The numbers are how long each answer takes to fail and how many requests are made in all, the
// first included.
test.each([
  ["at once", 0, 4],
  ["after a long wait", 15_000, 2],
])(
  "rows that get no answer on a return, as is known %s, stay without a word",
  async (_, wait, requests) => {
    jest.useFakeTimers();
    // The toast is shared between tests, and an earlier one may have left its own.
    overlays.toast = null;
    const onFetch = jest.fn(async () => pageOf(1, 2));
    const list = new PagedList(() => ({ onFetch }));
    list.onRefresh();
    await jest.advanceTimersByTimeAsync(5000);
    onFetch.mockClear().mockImplementation(async () => {
      await new Promise((resolve) => setTimeout(resolve, wait));
      throw new NoAnswer();
    });
    list.comeBack();
    await jest.advanceTimersByTimeAsync(100_000);
    expect(onFetch).toHaveBeenCalledTimes(requests);
    expect([list.rows, overlays.toast]).toEqual([[1, 2], null]);
    jest.useRealTimers();
  },
);

test("what a learner waits for is asked for once, and nothing more when they have left the list", async () => {
  jest.useFakeTimers();
  const onFetch = jest.fn(async (page: number) => pageOf(page, 9));
  const opening = open({ onFetch });
  await jest.advanceTimersByTimeAsync(1000);
  const list = await opening;
  list.comeBack();
  await jest.advanceTimersByTimeAsync(1000);
  onFetch.mockReset().mockRejectedValue(new NoAnswer());
  list.onEndReached();
  await jest.advanceTimersByTimeAsync(10_000);
  expect(list.footerState).toBe(RefreshState.Failure);
  // Patience is only for rows on show that load again. A further page fails at once, and its
  // footer offers the next attempt.
  expect(onFetch).toHaveBeenCalledTimes(1);

  list.comeBack();
  await jest.advanceTimersByTimeAsync(500);
  list.stop();
  await jest.advanceTimersByTimeAsync(10_000);
  // The return made one request. Stopping half a second later ends the further attempts.
  expect(onFetch).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});

// Three pages are loaded before the renewal. With four rows left, page 2 ends the list and the
// repeated third answer is not taken. With seven, page 3 has 1.5 pages after it where it had none,
// so two more are fetched: page 4 brings the last row, and what follows is ignored.
test.each([
  [0, [], RefreshState.Idle],
  [4, [1, 2, 3, 4], RefreshState.NoMoreData],
  [7, [1, 2, 3, 4, 5, 6, 7], RefreshState.NoMoreData],
])("a whole list of five rows has %i when they load again", async (count, rows, footerState) => {
  let total = 5;
  // Behind its end this school repeats the last page.
  const lastPage = () => Math.max(1, Math.ceil(total / 2));
  const list = await open({ onFetch: async (page) => pageOf(Math.min(page, lastPage()), total) });
  for (let pull = 0; pull < 2; pull++) {
    list.onEndReached();
    await settled();
  }
  total = count;
  await list.renew();
  expect(list).toMatchObject({ rows, footerState });
});

test("the rows of the last filter don't come back with a sign-in", async () => {
  const onFetch = jest.fn(async (page: number) => pageOf(page, 3));
  const list = await open({ onFetch, isOfLearner: true });
  onFetch.mockRejectedValue(new NoAnswer());
  // The old rows are still held under the loading view. The sign-in must therefore start anew with
  // that view, not renew in place, or they would show under the new filter.
  list.onRefresh();
  list.onLogin();
  expect(list.loadState).toBe(LoadState.Loading);
  await settled();
  expect(list.loadState).toBe(LoadState.Error);
});

test("bound to a store, the rows are its beans and further pages load by hand", async () => {
  class Post {
    id = 0;
    likes = 0;
    constructor() {
      makeAutoObservable(this);
    }
  }
  const mapStore = new DetailMapStore(Post);
  const onFetch = jest.fn(async (page: number) => ({
    ...pageOf(page, 4),
    list: pageOf(page, 4).list.map((id) => ({ id, likes: 5 })),
  }));
  const list = await open({ onFetch, openObservable: true, mapStore });
  // The rows go to the observable list and the plain array stays empty, so reaching the end asks
  // for nothing. `loadMore` does not check that array.
  list.onEndReached();
  expect(onFetch).toHaveBeenCalledTimes(1);
  list.loadMore();
  await settled();
  mapStore.save({ id: 3, likes: 6 });
  // Only the store was told of the new count, so row 3 shows 6 because the list holds the store's
  // own bean.
  expect(list.rows.map(({ likes }) => likes)).toEqual([5, 5, 6, 5]);
});
