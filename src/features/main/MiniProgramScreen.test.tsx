/*
 * Presses two cards of the mini program page: one must reach the host's WeChat call with its name
 * and path, the other must end in a toast.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { overlays } from "../../core/dialogs/overlays";
import { openStores } from "../../school/testStores";
import { openScreen } from "../../shell/testApp";

test("a card opens its mini program in WeChat, if it says where that is", async () => {
  const { host, school } = openStores();
  await school.change({ miniPrograms: { 3: { wechat_path: "" } } });
  await openScreen("miniProgram");
  await fireEvent.press(await screen.findByText("禾屿背单词"));
  expect(host.callsOf("WeChatModule.openWXMiniProgram")).toEqual([
    ["gh_5d3e0b7c91af", "pages/words/index"],
  ]);
  // The page's own check stops this press, so the toast is what shows it.
  await fireEvent.press(screen.getByText("错题拍拍"));
  expect(overlays.toast?.text).toBe("参数为空，请稍后再试");
});
