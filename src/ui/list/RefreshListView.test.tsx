/*
 * Renders the list with a mocked fetch and checks what it shows and how often it asks. Time moves
 * only as a test advances the fake clock or a `findBy` query waits. Answers queued with a `Once`
 * method are used up in order before the default one, so they must match the order of requests.
 * Where the moment before an answer matters, a test keeps the promise's `resolve` or `reject` and
 * calls it later.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { useState } from "react";
import type { Page } from "../../core/beans";
import { overlays } from "../../core/dialogs/overlays";
import { sendEvent } from "../../core/events/EventListenerHelper";
import { installTestHost } from "../../core/host/testHost";
import { HttpCodeEnum } from "../../core/http/HttpCodeEnum";
import { NoAnswer } from "../../core/http/NoAnswer";
import { Refusal } from "../../core/http/Refusal";
import { globalRouter } from "../../core/router/RouterManager";
import { setGlobalStore } from "../../school/globalStore";
import { LoginEvent } from "../../school/login/loginVocabulary";
import { RootStore } from "../../school/RootStore";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import { WAKING } from "../states/askPatiently";
import { RefreshListView } from "./RefreshListView";

interface Lesson {
  id: number;
}

/**
 * Without a limit all lessons fit on one page; `lessons(2, 5, 3)` cuts out 3 to 6 and so holds ids
 * 4 and 5. `last_page` is 0 even when more pages follow.
 */
const lessons = (page: number, total: number, limit = total): Page<Lesson> => ({
  list: Array.from({ length: total }, (_, index) => ({ id: index + 1 })).slice(
    (page - 1) * limit,
    page * limit,
  ),
  current_page: page,
  limit,
  total,
  last_page: 0,
});

/** Remembers by itself whether it was liked. */
function LessonRow({ id }: Lesson) {
  // The state belongs to the mounted component, not to the id: a row reused for another lesson
  // would still say it was liked.
  const [isLiked, setLiked] = useState(false);
  return (
    <Touchable onPress={() => setLiked(true)}>
      <Text>{isLiked ? `已收藏第${id}讲` : `第${id}讲`}</Text>
    </Touchable>
  );
}

const renderItem = ({ item }: { item: Lesson }) => <LessonRow {...item} />;

const settled = () => act(() => jest.advanceTimersByTimeAsync(1000));

beforeEach(() => {
  jest.useFakeTimers();
  installTestHost();
  setGlobalStore(new RootStore());
});

test("rows that don't fill the screen bring further pages, each once", async () => {
  const onFetch = jest.fn(async (page: number) => lessons(page, 60, 4));
  await render(<RefreshListView onFetch={onFetch} renderItem={renderItem} />);
  expect(await screen.findByText("第12讲")).toBeTruthy();
  await settled();
  // Three pages of 4 make the 12 rows waited for, though 60 lessons would give 15 pages. The
  // second of waiting before would have brought a fourth or repeated request to light.
  expect(onFetch.mock.calls).toEqual([[1], [2], [3]]);
  expect(screen.getByText("上拉加载更多")).toBeTruthy();
});

test("a sign-in without an answer doesn't keep the next page from coming", async () => {
  // Call by call: page 1 arrives, page 2 stays open for good, the reload after the sign-in is lost
  // twice. Calls five and six fall to the default and bring page 1, then page 2, which must not
  // wait for the open request.
  const onFetch = jest
    .fn(async (page: number) => lessons(page, 8, 4))
    .mockImplementationOnce(async () => lessons(1, 8, 4))
    .mockImplementationOnce(() => new Promise(() => {}))
    .mockRejectedValueOnce(new NoAnswer())
    .mockRejectedValueOnce(new NoAnswer());
  await render(<RefreshListView isOfLearner onFetch={onFetch} renderItem={renderItem} />);
  await settled();
  await act(async () => sendEvent(LoginEvent.LoginSuccess));
  await settled();
  await act(() => jest.advanceTimersByTimeAsync(WAKING));
  expect(onFetch.mock.calls).toEqual([[1], [2], [1], [1], [1], [2]]);
  expect(screen.getByText("第8讲")).toBeTruthy();
});

test("a row that takes the place of another doesn't take over its state", async () => {
  await render(
    <RefreshListView testID="list" onFetch={async () => lessons(1, 200)} renderItem={renderItem} />,
  );
  await fireEvent.press(await screen.findByText("第1讲"));
  const scrollTo = (y: number) =>
    fireEvent.scroll(screen.getByTestId("list"), {
      nativeEvent: {
        contentOffset: { x: 0, y },
        contentSize: { width: 400, height: 20_000 },
        layoutMeasurement: { width: 400, height: 900 },
      },
    });
  // The sizes given amount to 100 a row (20,000 for 200), so 9000 lies at lesson 91 and the window
  // of 900 ends with 99. Stops on the way let rows be drawn and replaced.
  for (const y of [3000, 6000, 9000]) {
    await scrollTo(y);
    await settled();
  }
  expect(screen.getByText("第95讲")).toBeTruthy();
  // Few rows mounted out of 200 shows that the first has gone; while it stood there, its own text
  // would match the next check.
  expect(screen.getAllByText(/第\d+讲/).length).toBeLessThan(40);
  expect(screen.queryByText(/已收藏/)).toBeNull();
});

test("offline, a button loads again below the header", async () => {
  const offline = new NoAnswer();
  const onFetch = jest.fn(async () => lessons(1, 3)).mockRejectedValueOnce(offline);
  const onRetry = jest.fn();
  await render(
    <RefreshListView
      ListHeaderComponent={<Text>会计基础</Text>}
      onFetch={onFetch}
      onRetryCallBack={onRetry}
      renderItem={renderItem}
    />,
  );
  let answer = (_: Page<Lesson>) => {};
  onFetch.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  await fireEvent.press(await screen.findByText("重试"));
  expect(onRetry).toHaveBeenCalledTimes(1);
  // With a header, loading is drawn inside the list as its empty content, so the header has to
  // outlast both failure and retry.
  expect(screen.getByText("会计基础")).toBeTruthy();
  expect(screen.getByText("数据正在加载中...")).toBeTruthy();

  await act(async () => answer(lessons(1, 3)));
  expect(screen.getByText("第3讲")).toBeTruthy();
  expect(screen.getByText("没有更多了")).toBeTruthy();
});

test("a list that wanted a sign-in loads after one, and any other stays", async () => {
  const onFetch = jest.fn(async () => lessons(1, 3));
  onFetch.mockRejectedValueOnce(new Refusal("", HttpCodeEnum.LOGIN_TIME_OUT));
  await render(<RefreshListView onFetch={onFetch} renderItem={renderItem} />);
  const redirect = jest.spyOn(globalRouter, "redirect").mockReturnValue();
  await fireEvent.press(await screen.findByText("请先登录"));
  expect(redirect).toHaveBeenCalledWith("login", undefined);
  await act(async () => sendEvent(LoginEvent.LoginSuccess));
  expect(await screen.findByText("第3讲")).toBeTruthy();
  // Now the list has its rows, and without `isOfLearner` a further sign-in fetches nothing: the
  // two calls are the refused one and its repeat.
  await act(async () => sendEvent(LoginEvent.LoginSuccess));
  expect(onFetch).toHaveBeenCalledTimes(2);
});

test("what the school says to a visitor doesn't count after a sign-in", async () => {
  const onFetch = jest.fn(async () => lessons(1, 3));
  let refuse = (_: unknown) => {};
  onFetch.mockImplementationOnce(
    () =>
      new Promise((_, reject) => {
        refuse = reject;
      }),
  );
  await render(<RefreshListView onFetch={onFetch} renderItem={renderItem} />);
  // The order matters: the sign-in comes while the visitor's request is open, and its refusal
  // arrives only afterwards. Row 3 can then come from a second fetch alone.
  await act(async () => sendEvent(LoginEvent.LoginSuccess));
  await act(async () => refuse(new Refusal("", HttpCodeEnum.LOGIN_TIME_OUT)));
  expect(await screen.findByText("第3讲")).toBeTruthy();
});

test("says when there is nothing", async () => {
  await render(
    <RefreshListView
      onFetch={async () => lessons(1, 0)}
      placeHolderProps={{ emptyText: "暂无课时" }}
      renderItem={renderItem}
    />,
  );
  expect(await screen.findByText("暂无课时")).toBeTruthy();
  // A total of 0 also means no further page, yet the end text must not join the placeholder.
  expect(screen.queryByText("没有更多了")).toBeNull();
});

test("a list that a failure keeps on screen doesn't take a missing page for an empty one", async () => {
  const onFetch = jest.fn(async () => lessons(1, 0)).mockRejectedValueOnce(new NoAnswer());
  await render(
    <RefreshListView
      alwaysShowListView
      onFetch={onFetch}
      placeHolderProps={{ emptyText: "暂无课时" }}
      renderItem={renderItem}
    />,
  );
  // `alwaysShowListView` keeps the list mounted without rows after the failure. Its empty place
  // then holds the error view with this button, and the placeholder only once an empty page has
  // really come.
  await fireEvent.press(await screen.findByText("重试"));
  expect(await screen.findByText("暂无课时")).toBeTruthy();
});

test("its events load it again, in place or from the beginning, until it leaves", async () => {
  const onFetch = jest.fn(async () => lessons(1, 3));
  const { unmount } = await render(
    <RefreshListView onFetch={onFetch} refreshKeys={["LESSON_LIST_KEY"]} renderItem={renderItem} />,
  );
  await screen.findByText("第1讲");

  // The listener negates the data to decide on the loading view: true keeps the rows in place,
  // while undefined and false both cover them.
  for (const [data, staying] of [
    [true, "第1讲"],
    [undefined, "数据正在加载中..."],
    [false, "数据正在加载中..."],
  ] as const) {
    let answer = (_: Page<Lesson>) => {};
    onFetch.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
    await act(async () => sendEvent("LESSON_LIST_KEY", data));
    expect(screen.getByText(staying)).toBeTruthy();
    await act(async () => answer(lessons(1, 4)));
    expect(screen.getByText("第4讲")).toBeTruthy();
  }

  await unmount();
  sendEvent("LESSON_LIST_KEY");
  expect(onFetch).toHaveBeenCalledTimes(4);
});

test.each([
  ["in place", true],
  ["from the beginning", undefined],
])("after a change a list loads again %s without a word of a lost answer", async (_, data) => {
  // Shared between tests, so a message left by an earlier one would spoil the last check.
  overlays.toast = null;
  const onFetch = jest.fn(async () => lessons(1, 3));
  await render(
    <RefreshListView onFetch={onFetch} refreshKeys={["LESSON_LIST_KEY"]} renderItem={renderItem} />,
  );
  await settled();
  // Queued only after the first load, which would otherwise use up the lost answer itself.
  onFetch.mockRejectedValueOnce(new NoAnswer()).mockResolvedValueOnce(lessons(1, 4));
  await act(async () => sendEvent("LESSON_LIST_KEY", data));
  await settled();
  expect(screen.queryByText("重试")).toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(WAKING));
  expect(screen.getByText("第4讲")).toBeTruthy();
  expect(overlays.toast).toBeNull();
});

test("by hand, the next page comes with a tap alone", async () => {
  const onFetch = jest.fn(async (page: number) => lessons(page, 5, 3));
  await render(
    <RefreshListView
      onFetch={onFetch}
      enableLoadMore={false}
      needManualLoadMore
      renderItem={renderItem}
    />,
  );
  const more = await screen.findByText("点击加载更多");
  await settled();
  // Three rows leave the screen unfilled, which would load page 2 by itself if `enableLoadMore`
  // were on.
  expect(onFetch).toHaveBeenCalledTimes(1);
  await fireEvent.press(more);
  expect(await screen.findByText("第5讲")).toBeTruthy();
  expect(screen.getByText("没有更多了")).toBeTruthy();
});

test("draws sections with their headers, footers and separators", async () => {
  const chapters = [
    { title: "第一章", data: [{ id: 1 }, { id: 2 }] },
    { title: "第二章", data: [{ id: 3 }] },
  ];
  await render(
    <RefreshListView
      onFetch={async () => chapters}
      renderSectionHeader={({ section }) => <Text>{section.title}</Text>}
      renderItem={({ item, index, section }) => (
        <Text>{`${section.title} ${index} 第${item.id}讲`}</Text>
      )}
      renderSectionFooter={({ section }) => <Text>{`共${section.data.length}讲`}</Text>}
      ItemSeparatorComponent={() => <Text>—</Text>}
    />,
  );
  await screen.findByText("第一章");
  // The texts are compared in the order drawn. The index starts again at 0 in the second chapter,
  // and the separator stands only between two rows of one section, not beside headers or footers.
  expect(screen.getAllByText(/[章讲—]/).map((text) => text.props.children)).toEqual([
    "第一章",
    "第一章 0 第1讲",
    "—",
    "第一章 1 第2讲",
    "共2讲",
    "第二章",
    "第二章 0 第3讲",
    "共1讲",
  ]);
});
