/*
 * Checks when a page's title bar shows, which title it takes, and that coming back to a screen
 * counts as a return while opening it does not. Each test starts on `home`, whose nested navigator
 * makes `Index` a tab, since its navigation has a parent. The tests then move between screens
 * through `globalRouter`, with each step wrapped in `go`.
 */
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { act, render, screen } from "@testing-library/react-native";
import { navigationRef } from "../../core/router/navigationRef";
import { globalRouter } from "../../core/router/RouterManager";
import { RouteTable } from "../../core/router/routeTable";
import { RouteFocus } from "../kit/RouteFocus";
import { HeaderView } from "./HeaderView";

const Stack = createStackNavigator();
const Tabs = createStackNavigator();
const onReturn = jest.fn();

const Index = () => (
  <>
    <HeaderView title="首页" />
    <HeaderView title="一直在" isShowHeadForce />
  </>
);
const Home = () => (
  <Tabs.Navigator screenOptions={{ headerShown: false }}>
    <Tabs.Screen name="index" component={Index} />
  </Tabs.Navigator>
);
const Course = () => (
  <>
    <HeaderView title="课程详情" />
    <RouteFocus callback={onReturn} />
  </>
);

/**
 * The clock runs a second before the step, so that short timers left by the previous one have
 * fired. The step's own `act` applies its updates before the test looks at the screen.
 */
const go = async (step: () => void) => {
  await act(() => jest.advanceTimersByTimeAsync(1000));
  await act(async () => step());
};

beforeEach(async () => {
  // Comes before the render, so that timers started while mounting also obey `go`.
  jest.useFakeTimers();
  await render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="home" component={Home} />
        <Stack.Screen name="courseDetail" component={Course} />
        <Stack.Screen name="setting" component={HeaderView} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
});
afterEach(() => jest.useRealTimers());

test("a tab has no title bar, and a screen the title it was opened with", async () => {
  expect(screen.queryByText("首页")).toBeNull();
  expect(screen.getByText("一直在")).toBeTruthy();
  await go(() => globalRouter.redirect("courseDetail", { id: 1 }));
  expect(screen.getByText("课程详情")).toBeTruthy();
  // The `title` parameter beats the "课程详情" that `Course` passes as a prop.
  await go(() => globalRouter.replace("courseDetail", { id: 1, title: "零基础学会计" }));
  expect(screen.getByText("零基础学会计")).toBeTruthy();
  expect(screen.queryByText("课程详情")).toBeNull();
});

test("a screen that names no title has that of its route", async () => {
  // As a screen, `HeaderView` gets no `title` prop, so the lookup falls through to this entry.
  RouteTable.setting = { title: "设置", screen: HeaderView };
  await go(() => globalRouter.redirect("setting"));
  expect(screen.getByText("设置")).toBeTruthy();
});

test("a screen refreshes each time the learner comes back to it", async () => {
  await go(() => globalRouter.redirect("courseDetail", { id: 1 }));
  expect(onReturn).not.toHaveBeenCalled();
  // Both course screens share `onReturn`, so one call in the end means that opening the second
  // fired nothing.
  await go(() => globalRouter.redirect("courseDetail", { id: 1 }));
  await go(() => globalRouter.goBack());
  expect(onReturn).toHaveBeenCalledTimes(1);
});
