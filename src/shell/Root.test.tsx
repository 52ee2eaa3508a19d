import AsyncStorage from "@react-native-async-storage/async-storage";
import { act, render, screen } from "@testing-library/react-native";
import { Linking } from "react-native";
import { schoolFetch } from "../../demo-school/inMemory.ts";
import { createSchool } from "../../demo-school/school.ts";
import { installTestHost } from "../core/host/testHost";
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

test("a link that opened the app shows its screen, once", async () => {
  jest.useFakeTimers();
  jest.spyOn(Linking, "getInitialURL").mockResolvedValue("brindolanapp://h5/course_detail?id=5");
  await render(<Root />);
  await act(() => jest.advanceTimersByTimeAsync(1400));
  expect(screen.queryByTestId("courseDetail")).toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(200));
  expect(screen.getAllByTestId("courseDetail")).toHaveLength(1);
  jest.useRealTimers();
});

test("an app for many schools asks for one first", async () => {
  host.answers["AppActionModule.isSaasSchool"] = "1";
  await render(<Root />);
  expect(await screen.findByTestId("school")).toBeVisible();
});
