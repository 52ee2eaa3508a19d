/*
 * Sets up the sign-in for unit tests, with an in-memory school behind fetch and a test host in
 * place of the native side. openLogin prepares the data, the stores and the tasks, draws the
 * navigator, and returns once the login page can be used. The helpers it returns look into the
 * list of requests recorded on the way.
 */
import AsyncStorage from "@react-native-async-storage/async-storage";
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { render, screen, waitFor } from "@testing-library/react-native";
import { schoolFetch } from "../../../demo-school/inMemory.ts";
import { createSchool } from "../../../demo-school/school.ts";
import { setGlobalStore } from "../../core/globalStore";
import { type HostAnswers, installTestHost } from "../../core/host/testHost";
import { ports } from "../../core/ports";
import { RootStore } from "../../core/RootStore";
import { navigationRef } from "../../core/router/navigationRef";
import { taskStartManager } from "../../core/tasks";
import { addTranslations } from "../../core/text/dictionary";
import { Provider } from "../../ui/kit/Provider";
import { campus } from "../campus/register";
import { login } from "./register";

const Stack = createStackNavigator();
const Home = () => null;

/** For unit tests: opens the login page above an empty home page, with a school and a host of the test's own. */
export async function openLogin(answers: HostAnswers = {}, changes: object = {}) {
  // The waits of the tests then drive the navigator's animations too.
  jest.useFakeTimers({ doNotFake: ["nextTick", "queueMicrotask", "setImmediate"] });
  const school = schoolFetch(createSchool());
  // Calls the school directly, before fetch is replaced, so this change isn't among the recorded
  // requests.
  await school("/demo/data", { method: "PATCH", body: JSON.stringify(changes) });
  const requests: { path: string; body: unknown }[] = [];
  globalThis.fetch = (input, init) => {
    // A body that isn't text, such as a form, is recorded as null.
    const body = typeof init?.body === "string" ? JSON.parse(init.body) : null;
    // Only the path is kept, so a query doesn't hinder the comparison in asked.
    requests.push({ path: new URL(String(input)).pathname, body });
    return school(input, init);
  };
  // Clears what an earlier test stored before the new stores are made.
  await AsyncStorage.clear();
  const host = installTestHost(answers);
  ports.showCouponSheet = () => {};
  addTranslations({ ...login.texts, ...campus.texts });
  taskStartManager.initTasks();
  setGlobalStore(new RootStore());
  await taskStartManager.start();

  // The login route lies above home from the start, so there is a page to go back to after signing
  // in.
  await render(
    <Provider>
      <NavigationContainer
        ref={navigationRef}
        initialState={{ routes: [{ name: "home" }, { name: "login" }] }}
      >
        <Stack.Navigator screenOptions={{ headerShown: false, animation: "none" }}>
          <Stack.Screen name="home" component={Home} />
          {Object.entries({ ...login.routes, ...campus.routes }).map(([name, { screen }]) => (
            <Stack.Screen key={name} name={name} component={screen} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // The screens load lazily, so the phone field shows that the page is really there.
  await screen.findByPlaceholderText("请输入手机号");

  const asked = (path: string) => requests.filter((request) => request.path === path);
  return {
    host,
    /** The bodies of the sign-ins that the school was asked for. */
    logins: () => asked("/api/app/login").map(({ body }) => body),
    /** Resolves with the last request that follows a sign-in. */
    signedIn: () => waitFor(() => expect(asked("/api/app/loginCoupon")).toHaveLength(1)),
  };
}
