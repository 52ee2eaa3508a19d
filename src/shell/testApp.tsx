import {
  act,
  fireEvent,
  isHiddenFromAccessibility,
  render,
  screen,
} from "@testing-library/react-native";
import { AppState, type AppStateStatus, DeviceEventEmitter, NativeModules } from "react-native";
import type { SchoolInMemory } from "../../demo-school/inMemory.ts";
import { installTestHost } from "../core/host/testHost";
import { globalRouter } from "../core/router/RouterManager";
import type { RouteName, RouteParams } from "../core/router/routes";
import { mustBeOpen, openStores, signIn } from "../school/testStores";
import { Root } from "./Root";
import { startUp } from "./startUp";
import "./testSettings";

/**
 * For unit tests of screens: the whole app on a phone. `openStores` comes first, with the test's host and school:
 *
 *   const { host, school } = openStores();
 *   await school.answer({ path: "api/app/complaint/tags", code: 500 });
 *   await openScreen("tip", { id: 7, type: 1 });
 *   await fireEvent.press(screen.getByText("重试"));
 */

installTestHost();
startUp();

/**
 * Each test's clock begins a second after the last one's end: the router drops a press that follows another too soon.
 */
let nextStart = 0;
afterEach(() => {
  nextStart = Date.now() + 1000;
  jest.useRealTimers();
});

// The preset's stand-in ends an animation without saying where, and a screen that fades in would stay invisible.
NativeModules.NativeAnimatedModule.startAnimatingNode.mockImplementation(
  (_id: number, _node: number, { toValue }: { toValue: number }, end: (result: object) => void) =>
    setTimeout(() => end({ finished: true, value: toValue }), 16),
);

/** Opens the app as a learner does: with the launch screen. Its clock stands still until the test calls `wait`. */
export async function openApp(): Promise<void> {
  mustBeOpen();
  jest.useFakeTimers({ now: Math.max(Date.now(), nextStart) });
  const app = await render(<Root />);
  // A query that fails prints this, and the whole tree has a thousand lines.
  const { toJSON } = app;
  app.toJSON = () => {
    const tree = toJSON();
    return tree && { ...tree, type: "Screen", props: {}, children: wordsIn(app.container) };
  };
  await wait(0);
}

/** What a learner reads, or hears of a picture. */
function wordsIn(part: typeof screen.container): string[] {
  if (isHiddenFromAccessibility(part)) return [];
  const { accessibilityLabel, "aria-label": label, placeholder, value } = part.props;
  const inside = part.children.flatMap((child) =>
    typeof child === "string" ? child : wordsIn(child),
  );
  const words = part.type === "Text" ? [inside.join("")] : inside;
  return [accessibilityLabel ?? label, placeholder, value, ...words].filter(
    (word) => typeof word === "string" && word !== "",
  );
}

/** Opens a screen of the app, above the tabs. A tab of its own is opened with `openScreen("home", { screen: "person" })`. */
export async function openScreen(name: RouteName, params?: RouteParams): Promise<void> {
  await openApp();
  await act(async () => {
    globalRouter.replace("home");
    globalRouter.follow(name, params, "redirect");
  });
  await wait(1000);
}

/** Opens a screen as the school's first learner. */
export async function openAsLearner(
  name: RouteName,
  params?: RouteParams,
): Promise<SchoolInMemory> {
  const { school } = openStores();
  await signIn(school);
  await openScreen(name, params);
  return school;
}

/** Presses one text after the other, each time until nothing moves any more. */
export async function press(...texts: (string | RegExp)[]): Promise<void> {
  for (const text of texts) {
    await fireEvent.press(screen.getByText(text));
    await wait(1200);
  }
}

/** Lets time pass, and then whatever the school answers arrive. */
export const wait = (ms: number) =>
  act(async () => {
    await jest.advanceTimersByTimeAsync(ms);
    for (let turn = 0; turn < 100; turn++) await new Promise(setImmediate);
  });

/** The learner looks at another page, and comes back. `meanwhile` is what has changed by then. */
export async function comeBack(meanwhile = async (): Promise<void> => {}): Promise<void> {
  await act(async () => globalRouter.redirect("messageList"));
  await wait(1200);
  await meanwhile();
  await act(async () => globalRouter.goBack());
  await wait(1200);
}

/** Android's back key. */
export const pressBack = () => act(async () => void DeviceEventEmitter.emit("hardwareBackPress"));

/** The app goes to the background, or comes back from it. */
export async function setAppState(state: AppStateStatus): Promise<void> {
  const { calls, results } = jest.mocked(AppState.addEventListener).mock;
  const listeners = calls.filter((_, index) => !results[index]?.value.remove.mock.calls.length);
  await act(async () => {
    for (const [, listener] of listeners) listener(state as never);
  });
}

export const shown = () => globalRouter.getCurrentRoute()?.name;

/** The open screen, and what it was given. */
export function opened() {
  const { name, params } = globalRouter.getCurrentRoute() ?? {};
  return [name, params];
}

export const has = (text: string | RegExp) => screen.queryAllByText(text).length > 0;
