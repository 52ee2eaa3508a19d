/*
 * Runs the router against a real stack navigator, with a nested one in the place of the tabs, and
 * looks at which routes are left on the root stack. Each test begins on "home" with a fake clock
 * at 0. Steps go through `go`, which moves the clock before it acts, because the router drops taps
 * that follow each other too fast.
 */
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { act, render } from "@testing-library/react-native";
import { navigationRef } from "./navigationRef";
import { globalRouter, routeTo } from "./RouterManager";

const Stack = createStackNavigator();
const Tab = createStackNavigator();
/**
 * Filled by the first screen drawn, before the navigator is ready; later renders leave it alone.
 */
let firstDrawing: { isTop: boolean; isOnPage: () => boolean } | undefined;
const Screen = () => {
  firstDrawing ??= {
    isTop: globalRouter.isCurrentRouteTop(),
    isOnPage: globalRouter.followPage(),
  };
  return null;
};
const Home = () => (
  <Tab.Navigator>
    <Tab.Screen name="index" component={Screen} />
    <Tab.Screen name="person" component={Screen} />
  </Tab.Navigator>
);

const names = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

/**
 * The default wait is the shortest that is no double tap: the router drops a call less than 1000
 * ms after the last one.
 */
const go = async (step: () => void, after = 1000) => {
  await act(() => jest.advanceTimersByTimeAsync(after));
  await act(async () => step());
};

beforeEach(async () => {
  // The router's time of the last call outlives a test. Since the clock starts again at 0, that
  // time may lie ahead; such a call isn't taken for a double tap.
  jest.useFakeTimers({ now: 0 });
  firstDrawing = undefined;
  await render(
    <NavigationContainer ref={navigationRef} initialState={globalRouter.begin({ name: "home" })}>
      <Stack.Navigator>
        {["home", "launch", "courseList", "courseDetail", "pay", "login"].map((name) => (
          <Stack.Screen key={name} name={name} component={name === "home" ? Home : Screen} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
});

afterEach(() => jest.useRealTimers());

test("a double tap opens one screen, and each tap starts the time anew", async () => {
  await go(() => routeTo("openCourseList"));
  // The first tap came at 1000. This one at 1300 is dropped, and so is the next at 2100: it is
  // 1100 ms after the tap that worked, but only 800 after the dropped one.
  await go(() => routeTo("courseDetail", { id: 1 }), 300);
  await go(() => globalRouter.navigate("courseDetail", { id: 1 }), 800);
  expect(names()).toEqual(["home", "courseList"]);

  await go(() => globalRouter.redirect("login"), 10);
  expect(names()).toEqual(["home", "courseList", "login"]);
  await go(() => routeTo("courseDetail", { id: 1 }));
  expect(names()).toEqual(["home", "courseList", "login", "courseDetail"]);
});

test("goes back to a route, or opens it above the tabs", async () => {
  await go(() => routeTo("courseList"));
  await go(() => routeTo("courseDetail", { id: 1 }));
  await go(() => routeTo("courseDetail", { id: 1 }));
  await go(() => routeTo("login"));

  // Closes three pages at once: "login" and both "courseDetail" pages.
  await go(() => globalRouter.popToRoute("courseList"));
  expect(names()).toEqual(["home", "courseList"]);
  // No such page is left, so "courseList" closes and the new page opens above the tabs.
  await go(() => globalRouter.popToRoute("courseDetail", { id: 5 }));
  expect(names()).toEqual(["home", "courseDetail"]);
  expect(globalRouter.getCurrentRoute()?.params).toEqual({ id: 5 });
});

test.each([
  ["replaces them", () => globalRouter.replace("courseDetail", { id: 1 })],
  ["closes too much", () => globalRouter.pop(5)],
  ["goes back from them", () => globalRouter.goBack()],
  ["looks for a tab that the school doesn't have", () => globalRouter.popToRoot("practise")],
])("the tabs stay, whoever %s", async (_, step) => {
  // Compares keys, since a tab host that was built anew would have the same name.
  const tabs = () => navigationRef.getRootState()?.routes.find(({ name }) => name === "home")?.key;
  // As after the start: the launch screen lies below.
  await go(() =>
    navigationRef.resetRoot({ index: 1, routes: [{ name: "launch" }, { name: "home" }] }),
  );
  const before = tabs();
  // With "home" at index 1 of two routes, 2 - 1 - 1 = 0 pages can be closed, so even `pop(5)` does
  // nothing.
  await go(step);
  expect(before).toBeTruthy();
  expect(tabs()).toBe(before);
});

test("the first page knows where it stands while it is first drawn", async () => {
  expect(firstDrawing?.isTop).toBe(true);
  // The function holds the key "first" from before the navigator stood, and the tab host still has
  // that key.
  expect(firstDrawing?.isOnPage()).toBe(true);
  await go(() => routeTo("courseList"));
  expect(firstDrawing?.isOnPage()).toBe(false);
});

test("there is one tab host, to which everybody goes back", async () => {
  await go(() => globalRouter.switchTab("person"));
  await go(() => routeTo("courseDetail", { id: 1 }));
  // Names no tab, so the host comes back with "person" still open.
  await go(() => routeTo("home"));
  expect(names()).toEqual(["home"]);
  expect(globalRouter.getCurrentRoute()?.name).toBe("person");

  await go(() => routeTo("courseDetail", { id: 1 }));
  // "index" is found among the host's tabs; switching to it closes "courseDetail" too.
  await go(() => globalRouter.popToRoot("index"));
  expect(names()).toEqual(["home"]);
  expect(globalRouter.getCurrentRoute()?.name).toBe("index");
});

test("reads what a screen was opened with", () => {
  const at = (params?: Record<string, unknown>) => ({
    route: { key: "k", name: "courseDetail" as const, params },
  });
  expect(globalRouter.getParams(at({ id: 1 }))).toEqual({ id: 1 });
  // A record under `initialParams` takes the place of the parameters around it.
  expect(globalRouter.getParams(at({ initialParams: { id: 2 } }))).toEqual({ id: 2 });
  expect(globalRouter.getParams(at())).toEqual({});
  expect(globalRouter.getParamsByKey(at(), "id")).toBe("");
});
