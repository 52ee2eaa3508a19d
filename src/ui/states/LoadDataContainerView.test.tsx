/*
 * Renders the container around a fixed text with a mocked fetch, then checks which view stands on
 * screen and which callbacks ran. Timers are fake, so slow answers and the finish delay move on
 * only when a test advances the clock. The container loads once on mount; further loads come from
 * the retry button or from app events, which reach it through the listeners it registers then.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { sendEvent } from "../../core/events/EventListenerHelper";
import { LoginEvent } from "../../school/login/loginVocabulary";
import { Text } from "../kit/Text";
import { LoadDataContainerView } from "./LoadDataContainerView";
import { LoadState } from "./LoadState";

const PAGE = "课程详情";
const LOADING = "数据正在加载中...";
/**
 * One second outlasts the slowest answer here that ends (950 ms) and the 500 ms finish delay.
 */
const settled = () => act(() => jest.advanceTimersByTimeAsync(1000));

beforeEach(() => {
  jest.useFakeTimers();
});

const refusal = { code: 201, msg: "该内容已下架" };

test.each([
  ["the school's refusal", refusal, refusal.msg],
  ["a silent network", new TypeError("Network request failed"), "你的手机网络出问题啦~"],
])("a page tells of %s, with a way to try again", async (_, failure, shown) => {
  // The rejection serves the first call alone, so the press on the retry button gets the default
  // answer.
  const onFetch = jest.fn(async () => "课程").mockRejectedValueOnce(failure);
  const onLoadSuccess = jest.fn();
  const onLoadFail = jest.fn();
  await render(
    <LoadDataContainerView {...{ onFetch, onLoadSuccess, onLoadFail }}>
      <Text>{PAGE}</Text>
    </LoadDataContainerView>,
  );
  await settled();
  expect(onLoadFail).toHaveBeenCalledWith(failure, expect.any(Function));
  expect(screen.getByText(shown)).toBeTruthy();
  await fireEvent.press(screen.getByText("重试"));
  await settled();
  expect(onLoadSuccess).toHaveBeenCalledWith("课程", expect.any(Function));
  expect(screen.getByText(PAGE)).toBeTruthy();
});

// The last column is what shows while the second load is under way. An event without data brings
// the loading view, unless `keepsContent` is set and content has come. Both true and false count
// as data, because the container compares with undefined. A sign-in leaves content that has come
// in view.
test.each<[string, boolean, () => void, string]>([
  ["an event", false, () => sendEvent("COURSE_LIST_KEY"), LOADING],
  ["an event on a page that keeps its content", true, () => sendEvent("COURSE_LIST_KEY"), PAGE],
  ["an event with true", false, () => sendEvent("COURSE_LIST_KEY", true), PAGE],
  ["an event with false", false, () => sendEvent("COURSE_LIST_KEY", false), PAGE],
  ["a sign-in", false, () => sendEvent(LoginEvent.LoginSuccess), PAGE],
])("%s loads again until the page leaves", async (_, keepsContent, happen, shown) => {
  const onFetch = jest.fn(async () => {});
  const { unmount } = await render(
    <LoadDataContainerView {...{ onFetch, keepsContent }} refreshKeys="COURSE_LIST_KEY">
      <Text>{PAGE}</Text>
    </LoadDataContainerView>,
  );
  await settled();
  // A load that stays pending holds the page in its loading state; a quick answer would show the
  // content in every case.
  onFetch.mockReturnValueOnce(new Promise(() => {}));
  await act(async () => happen());
  expect(onFetch).toHaveBeenCalledTimes(2);
  expect(screen.getByText(shown)).toBeTruthy();

  await unmount();
  happen();
  expect(onFetch).toHaveBeenCalledTimes(2);
});

test("an answer that comes after a newer one, or once the page has left, is not heard", async () => {
  const after = (ms: number, answer: () => unknown) => () =>
    new Promise((resolve) => setTimeout(resolve, ms)).then(answer);
  // Loads 1 to 3 all begin at 0 ms. Load 3 answers at 100 ms and sets `answered` to 3, so load 1
  // is dropped at 900 ms (1 < 3), and so is the refusal of load 2 at 950 ms. Load 4 is pending at
  // the unmount, which sets `answered` to 5, so its answer is dropped too.
  const onFetch = jest
    .fn<Promise<unknown>, []>()
    .mockImplementationOnce(after(900, () => "old"))
    .mockImplementationOnce(after(950, () => Promise.reject(refusal)))
    .mockImplementationOnce(after(100, () => "new"))
    .mockImplementationOnce(after(100, () => "late"));
  const onLoadSuccess = jest.fn();
  const { unmount } = await render(
    <LoadDataContainerView {...{ onFetch, onLoadSuccess }} refreshKeys="COURSE_LIST_KEY">
      <Text>{PAGE}</Text>
    </LoadDataContainerView>,
  );
  const reload = () => act(async () => sendEvent("COURSE_LIST_KEY"));
  await reload();
  await reload();
  await settled();
  expect(screen.getByText(PAGE)).toBeTruthy();

  await reload();
  await unmount();
  await settled();
  expect(onLoadSuccess.mock.calls).toEqual([["new", expect.any(Function)]]);
});

test("the first answer shows the page, though a newer load never ends", async () => {
  // An answer is measured against the newest one answered, not the newest one begun: at 500 ms
  // load 1 finds `answered` still 0 and is shown.
  const onFetch = jest
    .fn<Promise<unknown>, []>()
    .mockImplementationOnce(() => new Promise((resolve) => setTimeout(resolve, 500)))
    .mockReturnValue(new Promise(() => {}));
  await render(
    <LoadDataContainerView onFetch={onFetch} refreshKeys="COURSE_LIST_KEY">
      <Text>{PAGE}</Text>
    </LoadDataContainerView>,
  );
  await act(async () => sendEvent("COURSE_LIST_KEY"));
  await settled();
  expect(screen.getByText(PAGE)).toBeTruthy();
});

test.each<[string, (setLoadState: (state: LoadState) => void) => void, string]>([
  ["finds nothing in the result", (setLoadState) => setLoadState(LoadState.Empty), "暂无数据"],
  [
    "can't read the result",
    () => {
      // A throw in `onLoadSuccess` lands in the same catch as a failed fetch, hence the retry
      // view.
      throw new TypeError();
    },
    "重试",
  ],
])("a page that %s says so, also after the delay", async (_, read, shown) => {
  await render(
    <LoadDataContainerView
      onFetch={async () => {}}
      onLoadSuccess={(_, setLoadState) => read(setLoadState)}
      loadingDelayTime={500}
    >
      <Text>{PAGE}</Text>
    </LoadDataContainerView>,
  );
  // On Android the finish is put off by 500 ms. Setting another state clears that timer; otherwise
  // the content would replace the placeholder here.
  await settled();
  expect(screen.getByText(shown)).toBeTruthy();
});
