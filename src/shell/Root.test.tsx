import AsyncStorage from "@react-native-async-storage/async-storage";
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { Image, Linking } from "react-native";
import { schoolFetch } from "../../demo-school/inMemory.ts";
import { createSchool } from "../../demo-school/school.ts";
import { showModal } from "../core/dialogs/dialogs";
import { installTestHost } from "../core/host/testHost";
import { globalRouter } from "../core/router/RouterManager";
import { Root } from "./Root";
import { startUp } from "./startUp";

const host = installTestHost();

beforeAll(startUp);

beforeEach(async () => {
  await AsyncStorage.clear();
  globalThis.fetch = schoolFetch(createSchool());
});

test("starts with the launch screen, whatever the server does", async () => {
  globalThis.fetch = () => Promise.reject(new TypeError("Network request failed"));
  await render(<Root />);
  expect(await screen.findByTestId("launch")).toBeVisible();
});

test.each([
  ["h5/course_detail?id=5", "courseDetail", ["home", "courseDetail"]],
  ["home/person", "person", ["home"]],
])("a link that opened the app, %s, shows its screen above the tabs, once", async (...link) => {
  const [address, name, stack] = link;
  jest.useFakeTimers({ doNotFake: ["nextTick", "queueMicrotask", "setImmediate"] });
  jest.spyOn(Image, "getSize").mockImplementation((_, found) => found?.(750, 1334) as never);
  jest.spyOn(Linking, "getInitialURL").mockResolvedValue(`brindolanapp://${address}`);
  await render(<Root />);
  await act(() => jest.advanceTimersByTimeAsync(1400));
  expect(globalRouter.getCurrentRoute()?.name).toBe("launch");
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(globalRouter.getCurrentRoute()?.name).toBe(name);
  const routes = globalRouter.getNavigation().getRootState()?.routes;
  expect(routes?.map((route) => route.name)).toEqual(stack);
  jest.useRealTimers();
});

const Broken = () => {
  throw new Error("no such coupon");
};

test("a dialog that breaks leaves a way back into the app", async () => {
  jest.spyOn(console, "error").mockReturnValue();
  await render(<Root />);
  await screen.findByTestId("launch");
  await act(() => showModal(<Broken />));
  await fireEvent.press(screen.getByText("重试"));
  expect(await screen.findByTestId("launch")).toBeVisible();
});

test("an app for many schools asks for one first", async () => {
  host.answers["AppActionModule.isSaasSchool"] = "1";
  await render(<Root />);
  expect(await screen.findByTestId("school")).toBeVisible();
});
