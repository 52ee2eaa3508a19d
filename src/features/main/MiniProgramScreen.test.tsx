import { fireEvent, render, screen } from "@testing-library/react-native";
import { schoolFetch } from "../../../demo-school/inMemory.ts";
import { createSchool } from "../../../demo-school/school.ts";
import { overlays } from "../../core/dialogs/overlays";
import { setGlobalStore } from "../../core/globalStore";
import { installTestHost } from "../../core/host/testHost";
import { RootStore } from "../../core/RootStore";
import MiniProgramScreen from "./MiniProgramScreen";

test("a card opens its mini program in WeChat, if it says where that is", async () => {
  globalThis.fetch = schoolFetch(createSchool());
  const miniPrograms = { 2: { wechat_path: "" } };
  await fetch("/demo/data", { method: "PATCH", body: JSON.stringify({ miniPrograms }) });
  const host = installTestHost();
  setGlobalStore(new RootStore());
  await render(<MiniProgramScreen />);

  await fireEvent.press(await screen.findByText("禾屿背单词"));
  expect(overlays.toast?.text).toBe("参数为空，请稍后再试");
  await fireEvent.press(screen.getByText("禾屿每日一题"));
  expect(host.callsOf("WeChatModule.openWXMiniProgram")).toEqual([
    ["gh_5d3e0b7c91af", "pages/daily/index"],
  ]);
});
