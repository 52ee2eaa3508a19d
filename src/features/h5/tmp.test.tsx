/*
 * Starts the whole app from a deep link for each listed path, with `fetch` answered by a school in
 * memory, and prints the texts on screen. Only the landing path is checked further.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { Linking } from "react-native";
import { schoolFetch } from "../../../demo-school/inMemory.ts";
import { createSchool } from "../../../demo-school/school.ts";
import { installTestHost } from "../../core/host/testHost";
import { Root } from "../../shell/Root";
import { startUp } from "../../shell/startUp";

installTestHost();
beforeAll(startUp);
test.each(["landing/1/wx", "custom/1", "download"])("%s", async (path) => {
  globalThis.fetch = schoolFetch(createSchool());
  jest.spyOn(Linking, "getInitialURL").mockResolvedValue("brindolanapp://h5/" + path);
  await render(<Root />);
  // Waits 4.5 real seconds inside `act`, so that updates made meanwhile are applied before the
  // texts are read. The limit of 20 seconds leaves room for this.
  await act(() => new Promise((r) => setTimeout(r, 4500)));
  const texts = () => screen.queryAllByText(/./, {includeHiddenElements: true}).map((t) => (t.props as any).children).join(" | ");
  console.log(path, texts());
  if (path.startsWith("landing")) {
    await fireEvent.press(screen.getByText("免费领取备考资料"));
    expect(screen.getByPlaceholderText("手机号")).toBeTruthy();
  }
}, 20000);
