/*
 * Drives the view with mocked loads and checks which content, failure or loading text is on
 * screen. A load can be set off by the mount, an app event, the retry button or a return to the
 * route; the last is simulated by calling the callback that the view hands to `RouteFocus`. The
 * clock is fake, so the order in which overlapping answers arrive is fixed by their delays.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { overlays } from "../../core/dialogs/overlays";
import { sendEvent } from "../../core/events/EventListenerHelper";
import { NoAnswer } from "../../core/http/NoAnswer";
import { Refusal } from "../../core/http/Refusal";
import { LoginEvent } from "../../school/login/loginVocabulary";
import type { Occasion } from "../kit/RouteFocus";
import { Text } from "../kit/Text";
import { WAKING } from "./askPatiently";
import { LoadedView } from "./LoadedView";

const LOADING = "数据正在加载中...";
const settled = () => act(() => jest.advanceTimersByTimeAsync(1000));
/**
 * `answer` runs when the delay is over, so a rejection it makes goes straight into the chain and
 * isn't left unhandled meanwhile.
 */
const after = (ms: number, answer: () => unknown) => () =>
  new Promise((resolve) => setTimeout(resolve, ms)).then(answer) as Promise<string>;
const refuse = (): Promise<string> => Promise.reject(new Refusal("该内容已下架", 201));
const beSilent = () => Promise.reject(new NoAnswer());

/**
 * The prefix `mock` is required: jest hoists the `jest.mock` call above the imports and lets its
 * factory refer to outer variables only if they are named so.
 */
let mockComeBack: (occasion: Occasion) => void;
jest.mock("../kit/RouteFocus", () => ({
  RouteFocus({ callback }: { callback: () => void }) {
    // Keeps the view's `comeBack`. The tests call it without `hasNews`, which then counts as
    // false.
    mockComeBack = callback;
    return null;
  },
}));

beforeEach(() => {
  jest.useFakeTimers();
});

/**
 * Returns after the first load has had one second, so a test that needs a load still under way
 * must give it a longer delay.
 */
async function show(load: () => Promise<string>, isForm = false) {
  const view = await render(
    <LoadedView load={load} renewOn={["COURSE_LIST_KEY"]} isForm={isForm}>
      {(content) => <Text>{content}</Text>}
    </LoadedView>,
  );
  await settled();
  return view;
}

const renew = async () => {
  await act(async () => sendEvent("COURSE_LIST_KEY"));
  await settled();
};

test.each([
  ["a refusal", refuse, "该内容已下架"],
  ["silence", beSilent, "你的手机网络出问题啦~"],
])("%s is told, with a way to try again", async (_, answer, told) => {
  await show(jest.fn(async () => "课程").mockImplementationOnce(answer));
  expect(screen.getByText(told)).toBeTruthy();
  await fireEvent.press(screen.getByText("重试"));
  await settled();
  expect(screen.getByText("课程")).toBeTruthy();
});

test("a toast gives way to a page that says the same", async () => {
  overlays.showToast("该内容已下架", 5);
  await show(refuse);
  expect(overlays.toast?.isOnPage).toBe(true);
});

// The second load starts from an app event, so its occasion is "news": a refusal then replaces the
// content, while silence or a pending load leaves it.
test.each([
  ["stays while it loads again", () => new Promise<string>(() => {}), "课程"],
  ["stays when no answer comes", beSilent, "课程"],
  ["gives way to news", async () => "新课程", "新课程"],
  ["gives way to a refusal that stands", refuse, "该内容已下架"],
])("what has come %s", async (_, answer, shown) => {
  // The first call gives the content, and every later one the answer under test, however often the
  // view asks.
  const load = jest.fn(answer).mockImplementationOnce(async () => "课程");
  await show(load);
  await renew();
  await act(() => jest.advanceTimersByTimeAsync(WAKING));
  expect(screen.getByText(shown)).toBeTruthy();
});

test("whoever comes back goes on reading, though the school refuses it now", async () => {
  const load = jest.fn(refuse).mockImplementationOnce(async () => "课程");
  await render(<LoadedView load={load}>{(content) => <Text>{content}</Text>}</LoadedView>);
  await settled();
  // The same refusal as in the table above, but on the occasion "return", where it doesn't take
  // the place of content.
  await act(async () => mockComeBack("return"));
  await settled();
  expect(load).toHaveBeenCalledTimes(2);
  expect(screen.getByText("课程")).toBeTruthy();
});

test.each([
  ["when its device wakes", async () => mockComeBack("return")],
  ["after a change of the learner's", async () => sendEvent("COURSE_LIST_KEY")],
])("a page whose answer is lost %s is asked for again", async (_, loadAgain) => {
  const load = jest.fn(async () => "今天").mockImplementationOnce(async () => "昨天");
  await show(load);
  // Queued after the first load has used up its own single answer, so just the second request is
  // silent and the next one gets the default.
  load.mockImplementationOnce(beSilent);
  await act(loadAgain);
  expect(screen.getByText("昨天")).toBeTruthy();
  await act(() => jest.advanceTimersByTimeAsync(WAKING));
  expect(screen.getByText("今天")).toBeTruthy();
});

test("a sign-in loads again, but never what somebody writes into", async () => {
  const load = jest.fn(async () => "课程");
  const { unmount } = await show(load);
  await act(async () => sendEvent(LoginEvent.LoginSuccess));
  expect(load).toHaveBeenCalledTimes(2);
  await unmount();
  sendEvent(LoginEvent.LoginSuccess);
  expect(load).toHaveBeenCalledTimes(2);

  // The first load is refused, so the form has no content yet and the first sign-in may load it.
  // The second finds content that somebody may be writing into and is ignored, which leaves two
  // calls.
  const loadForm = jest.fn(async () => "地址").mockImplementationOnce(refuse);
  await show(loadForm, true);
  await act(async () => sendEvent(LoginEvent.LoginSuccess));
  await act(async () => sendEvent(LoginEvent.LoginSuccess));
  expect(screen.getByText("地址")).toBeTruthy();
  expect(loadForm).toHaveBeenCalledTimes(2);
});

// `staysOnReturn` holds back a load on the occasion "return" alone, so "news" still gets through.
// A form with content is held back on either.
test.each([
  ["a page loads again", {}, 2],
  ["so does one that stays as it is on a return", { staysOnReturn: true }, 2],
  ["a form doesn't", { isForm: true }, 1],
])("once the school has refused what was pressed on it, %s", async (_, props, loads) => {
  const load = jest.fn(async () => "课程");
  await render(
    <LoadedView load={load} {...props}>
      {(content) => <Text>{content}</Text>}
    </LoadedView>,
  );
  await settled();
  await act(async () => mockComeBack("news"));
  expect(load).toHaveBeenCalledTimes(loads);
});

test("of several answers the newest counts, and the first to come is shown", async () => {
  // Load 1 begins at 0 ms and is still out at 1000 ms, hence the loading text. Load 2 begins then
  // and answers at 1100 ms, so load 1 is dropped at 1500 ms (1 < 2). Load 3 stays pending and
  // leaves "new" in place.
  const load = jest
    .fn<Promise<string>, []>()
    .mockImplementationOnce(after(1500, () => "old"))
    .mockImplementationOnce(after(100, () => "new"))
    .mockImplementation(() => new Promise(() => {}));
  await show(load);
  expect(screen.getByText(LOADING)).toBeTruthy();
  await renew();
  await renew();
  expect(screen.getByText("new")).toBeTruthy();
});

test("a refusal that comes late doesn't take the place of what has come since", async () => {
  // The refusal of load 1 comes at 1500 ms, after load 2 has answered at 1100 ms; a failure counts
  // only if no newer load has begun.
  const load = jest.fn(after(100, () => "new")).mockImplementationOnce(after(1500, () => refuse()));
  await show(load);
  await renew();
  expect(screen.getByText("new")).toBeTruthy();
});

test("what the app has already stands there at once", async () => {
  // With a load that stays pending, the text can come from `known` alone, and it must be there
  // without the clock moving.
  const load = () => new Promise<string>(() => {});
  await render(
    <LoadedView known="课程" load={load}>
      {(content) => <Text>{content}</Text>}
    </LoadedView>,
  );
  expect(screen.getByText("课程")).toBeTruthy();
});
