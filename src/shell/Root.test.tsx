/*
 * Opens the whole app on a phone's terms and checks what stands on the screen: at the start, after
 * the advert, from a link, after a broken dialog, and with many schools. Each test calls
 * `openStores` before `openApp`, so that it begins with fresh stores and a school of its own.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { Image, Linking } from "react-native";
import { showModal } from "../core/dialogs/dialogs";
import { earlyAnswers } from "../core/http/earlyAnswers";
import { globalRouter } from "../core/router/RouterManager";
import { openStores } from "../school/testStores";
import { openApp, shown, wait } from "./testApp";

test("starts with the launch screen, whatever the server does", async () => {
  openStores();
  // Set after `openStores`, which puts the school's own `fetch` in place and would overwrite this
  // one.
  globalThis.fetch = () => Promise.reject(new TypeError("Network request failed"));
  await openApp();
  expect(screen.getByTestId("launch")).toBeVisible();
});

test("while the advert stands, the home page's answers and first picture come, and none is asked for twice", async () => {
  const { school } = openStores();
  const prefetch = jest.spyOn(Image, "prefetch").mockResolvedValue(true);
  await openApp();
  // Checked before the wait, so the picture and the floors were asked for while the advert still
  // stood.
  expect(prefetch).toHaveBeenCalledTimes(1);
  const floors = () => school.requests("GET", "/api/app/recommend/appIndex");
  expect(await floors()).toHaveLength(1);
  await wait(4000);
  expect(screen.getByText("大家都在学")).toBeVisible();
  const asked = (await school.requests()).map(({ path }) => path);
  // Keeps a path that has already occurred further up: `a, b, a` would leave `a`.
  expect(asked.filter((path, index) => asked.indexOf(path) < index)).toEqual([]);
  expect([...earlyAnswers.keys()]).toEqual([]);
});

// The second link names a tab, so the stack holds `home` alone although `person` is shown.
test.each([
  ["h5/course_detail?id=5", "courseDetail", ["home", "courseDetail"]],
  ["home/person", "person", ["home"]],
])("a link that opened the app, %s, shows its screen above the tabs, once", async (...link) => {
  const [address, name, stack] = link;
  openStores();
  jest.spyOn(Linking, "getInitialURL").mockResolvedValue(`brindolanapp://${address}`);
  await openApp();
  await wait(1400);
  expect(shown()).toBe("launch");
  await wait(5000);
  expect(shown()).toBe(name);
  const routes = globalRouter.getNavigation().getRootState()?.routes;
  expect(routes?.map((route) => route.name)).toEqual(stack);
});

const Broken = () => {
  throw new Error("no such coupon");
};

test("a dialog that breaks leaves a way back into the app", async () => {
  // React logs an error that a component throws; here it is expected.
  jest.spyOn(console, "error").mockReturnValue();
  openStores();
  await openApp();
  await act(() => showModal(<Broken />));
  await fireEvent.press(screen.getByText("重试"));
  expect(screen.getByTestId("launch")).toBeVisible();
});

test("an app for many schools asks for one first", async () => {
  openStores({ "AppActionModule.isSaasSchool": "1" });
  await openApp();
  expect(screen.getByTestId("school")).toBeVisible();
});
