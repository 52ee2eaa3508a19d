/*
 * Builds a small app around the real `MainScreen` for unit tests: a stack of placeholder screens,
 * an in-memory school behind `fetch`, a test host and a new root store. `openHome` sets these up
 * in a fixed order, renders, and moves from the launch screen to the tabs. Afterwards a test
 * drives time with `wait` and looks at the host that it got back.
 */
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { act, render } from "@testing-library/react-native";
import type { ComponentType } from "react";
import { View } from "react-native";
import { schoolFetch } from "../../../demo-school/inMemory.ts";
import { createSchool } from "../../../demo-school/school.ts";
import { setGlobalStore } from "../../core/globalStore";
import { installTestHost } from "../../core/host/testHost";
import { RootStore } from "../../core/RootStore";
import { navigationRef } from "../../core/router/navigationRef";
import { globalRouter } from "../../core/router/RouterManager";
import { type ScreenProps, TabTable } from "../../core/router/routeTable";
import { Provider } from "../../ui/kit/Provider";
import { MainScreen } from "./MainScreen";

const Stack = createStackNavigator();
/** Stands for any screen; its label holds the parameters. */
const Page = ({ route }: ScreenProps) => (
  <View testID={route.name} aria-label={JSON.stringify(route.params)} />
);

/**
 * These paths become entries of `TabTable`, the names below become screens of the stack. "launch"
 * stands first there because a stack starts on its first screen.
 */
const TABS = ["index", "courseClassifyList", "study", "practise", "person", "url", "messageList"];
const SCREENS = ["launch", "studyDetail", "courseDetail", "personalInformation", "login", "web"];

/**
 * For unit tests: the tab host as it follows the launch screen, with a host and a school of the test's own. `changes`
 * are those of the school's records, `screens` the tabs that the test looks at.
 */
export async function openHome(
  changes = {},
  screens: Record<string, ComponentType> = {},
  prepare: () => unknown = () => {},
) {
  // The three functions left real still run by themselves, so work queued through them goes on
  // while the clock stands still.
  jest.useFakeTimers({ doNotFake: ["nextTick", "queueMicrotask", "setImmediate"] });
  // The table is shared, so each call writes all the entries again; a tab that the test doesn't
  // name gets the placeholder. This has to precede the rendering of `MainScreen`.
  for (const path of TABS) TabTable[path] = { path, screen: screens[path] ?? Page };
  // `fetch` must lead to the new school before the next line sends the changes through it.
  globalThis.fetch = schoolFetch(createSchool());
  await fetch("/demo/data", { method: "PATCH", body: JSON.stringify(changes) });
  await prepare();
  const host = installTestHost();
  // Made only after the school's records, the test's own preparation and the host are in place, so
  // that whatever the store loads already meets them.
  setGlobalStore(new RootStore());
  await render(
    <Provider>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ headerShown: false, animation: "none" }}>
          {SCREENS.map((name) => (
            <Stack.Screen key={name} name={name} component={Page as never} />
          ))}
          <Stack.Screen name="home" component={MainScreen} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // Possible only after rendering, when the container has attached itself to `navigationRef`.
  await act(async () => globalRouter.redirect("home"));
  // Lets timers due within the first second fire, so that the test starts on a settled page.
  await wait(1000);
  return host;
}

/**
 * Moves the fake clock, so no real time passes; `act` lets React apply the updates that the timers
 * cause. It needs the fake timers that `openHome` installs.
 */
export const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
