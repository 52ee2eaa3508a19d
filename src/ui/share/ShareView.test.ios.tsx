/*
 * Renders the panel alone, as it stands in a poster page, on a host that says which apps are
 * installed. It checks the names offered, then that a poster sent as an event reaches the native
 * share module.
 */
import { render, screen } from "@testing-library/react-native";
import { sendEvent } from "../../core/events/EventListenerHelper";
import { globalStore } from "../../school/globalStore";
import { ShareInfoBean } from "../../school/share/shareBeans";
import { openStores } from "../../school/testStores";
import { ShareView } from "./ShareView";

test.each([
  ["1", "1", ["微信好友", "朋友圈", "QQ好友", "QQ空间"]],
  ["0", "1", ["QQ好友", "QQ空间"]],
  ["0", "0", ["复制链接"]],
])("with WeChat installed %p and QQ %p an iPhone offers %p", async (weChat, qq, ways) => {
  const { host } = openStores({
    "AppActionModule.isWeChatAppInstalled": weChat,
    "AppActionModule.isQQAppInstalled": qq,
  });
  const { configStore } = globalStore;
  // The school allows both apps, so the rows differ only by the host's answers.
  configStore.setConfigs({ common_setting: { is_force_bind_wx: 0 } });
  configStore.setOAutoConfig({ wxLogin: { is_available: 1 }, qqLogin: { is_available: 1 } });

  await render(<ShareView isPoster shareInfo={new ShareInfoBean()} />);
  expect(screen.queryAllByText(/./).map(({ props }) => props.children)).toEqual(ways);

  // The listener shares without looking at the offered tiles, so this holds for the row without
  // apps too.
  sendEvent("SHARE_SHOT_IMGAE", { item: { platFormType: 0 }, url: "iVBOR" });
  expect(host.callsOf("AppShareModule.share")).toEqual([
    [expect.objectContaining({ shareType: 1, scene: 0, image: "iVBOR" }), expect.any(Function)],
  ]);
});
