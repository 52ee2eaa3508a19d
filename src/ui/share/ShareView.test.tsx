/*
 * Opens the share sheet as a bottom modal over a test host and checks which ways it offers and
 * what each press or poster event sets off. Every test starts with both apps available, and
 * `offer` or the host's answers then narrow that. Presses find a tile by its text, so a tile that
 * isn't offered fails the test.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { plainToClass } from "../../core/beans";
import { showBottomModal } from "../../core/dialogs/dialogs";
import { sendEvent } from "../../core/events/EventListenerHelper";
import { copyText } from "../../core/host/copyText";
import { NativeAction } from "../../core/host/NativeAction";
import type { TestHost } from "../../core/host/testHost";
import { globalRouter } from "../../core/router/RouterManager";
import { globalStore } from "../../school/globalStore";
import { ShareInfoBean } from "../../school/share/shareBeans";
import { openStores } from "../../school/testStores";
import { Provider } from "../kit/Provider";
import { ShareView, type ShareViewProps } from "./ShareView";

// The automatic mock records the calls, and the link test reads the copied text from there.
jest.mock("../../core/host/copyText");

const APPS = ["微信好友", "朋友圈", "QQ好友", "QQ空间"];

const course = plainToClass(ShareInfoBean, {
  id: 101,
  title: "初级会计",
  content: "一起来学",
  url: "https://h5.test/h5/course_detail?id=101",
  cover_img: "https://h5.test/a.jpg",
});

let host: TestHost;

beforeEach(() => {
  // `offer` writes to the config store that it reaches through `globalStore`, so the stores are
  // opened first.
  ({ host } = openStores());
  offer({});
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

/**
 * What is left out keeps its default: `offer({ qq: 0 })` would leave only the two WeChat tiles.
 */
function offer({ weChat = 1, qq = 1, is_force_bind_wx = 0 }) {
  const { configStore } = globalStore;
  configStore.setConfigs({ common_setting: { is_force_bind_wx } });
  configStore.setOAutoConfig({ wxLogin: { is_available: weChat }, qqLogin: { is_available: qq } });
}

async function open(props: Partial<ShareViewProps> = {}) {
  // The provider holds no page, so the texts found later are those of the sheet alone.
  await render(<Provider>{null}</Provider>);
  await act(async () => showBottomModal(<ShareView shareInfo={course} {...props} />));
}

const press = (name: string) => fireEvent.press(screen.getByText(name));
/**
 * The texts come in the order of the tree, so comparing them checks the order of the tiles too.
 */
const texts = () => screen.getAllByText(/./).map(({ props }) => props.children);

test.each([
  ["everything", {}, {}, APPS],
  ["a course with posters", {}, { needGenerating: true }, [...APPS, "生成海报", "复制链接"]],
  [
    "a group purchase",
    {},
    { needGenerating: true, isSpell: true },
    [...APPS, "保存图片", "复制链接"],
  ],
  ["a school that binds WeChat", { is_force_bind_wx: 1 }, {}, ["微信好友", "朋友圈"]],
  ["a school with neither", { weChat: 0, qq: 0 }, {}, ["复制链接"]],
])("%s is offered its ways", async (_, school, props, ways) => {
  offer(school);
  await open(props);
  expect(texts()).toEqual([...ways, "取消"]);
});

test("a school site of many never offers QQ", async () => {
  host.answers["AppActionModule.isSaasSchool"] = "1";
  await open();
  expect(texts()).toEqual(["微信好友", "朋友圈", "取消"]);
});

test("each app gets the card, and the sheet stays", async () => {
  await open();
  // Four presses in a row work because sharing a link leaves the sheet open; otherwise the second
  // tile wouldn't be found.
  for (const name of APPS) await press(name);
  const card = {
    shareType: 0,
    title: "初级会计",
    desc: "一起来学",
    url: "https://h5.test/h5/course_detail?id=101",
    thumbImage: "https://h5.test/a.jpg",
  };
  // Only the first argument of each call is compared. The scenes 0 to 3 follow the order of
  // `APPS`.
  expect(host.callsOf("WeChatModule.share").map(([record]) => record)).toEqual(
    [0, 1, 2, 3].map((scene) => ({ ...card, scene })),
  );
});

test.each([
  [{ short_url: "https://s.test/1" }, "https://s.test/1"],
  [{}, course.url],
  [{ url: "" }, ""],
])("of %p the link %p is copied", async (changed, link) => {
  // With both apps available the link tile appears only because of `needGenerating`.
  await open({ shareInfo: { ...course, ...changed }, needGenerating: true });
  await press("复制链接");
  expect(copyText).toHaveBeenLastCalledWith(link);
});

test("a poster opens on a page of its own", async () => {
  const push = jest.spyOn(globalRouter, "push").mockImplementation(() => {});
  await open({ needGenerating: true, isClockIn: true });
  await press("生成海报");
  expect(push.mock.calls).toEqual([
    [
      "share",
      {
        punchClock: true,
        id: 101,
        shareUrl: course.url,
        abstract: "一起来学",
        shareTitle: "初级会计",
      },
    ],
  ]);
});

test("the invitation to a group purchase is saved by its button and by a long press", async () => {
  const save = jest.spyOn(NativeAction, "saveToCameraRoll").mockResolvedValue();
  await open({ needGenerating: true, isSpell: true });
  // Saving returns before the sheet would close, so the poster is still there for the long press.
  await press("保存图片");
  await fireEvent(screen.getByLabelText("拼团海报，长按保存"), "longPress");
  expect(save.mock.calls).toEqual([[course.cover_img], [course.cover_img]]);
});

test("who shares for a commission makes the poster, the sheet shares the link", async () => {
  const clickCallBack = jest.fn();
  await open({ needGenerating: true, isDistribute: true, clickCallBack });
  // `isDistribute` makes this tile pass over `clickCallBack` and share the link itself.
  await press("微信好友");
  expect(host.callsOf("WeChatModule.share")).toHaveLength(1);
  // This press comes last because it closes the sheet before it calls back.
  await press("生成海报");
  expect(clickCallBack.mock.calls).toEqual([[expect.objectContaining({ platFormType: 4 })]]);
});

test("a poster sent to the sheet is shared as a picture, until the sheet closes", async () => {
  await open();
  const shot = { item: { platFormType: 1 }, url: "iVBOR" };
  sendEvent("SHARE_SHOT_IMGAE", shot);
  expect(host.callsOf("WeChatModule.share").map(([record]) => record)).toEqual([
    expect.objectContaining({
      shareType: 1,
      scene: 1,
      title: "初级会计",
      image: "iVBOR",
      thumbImage: "iVBOR",
    }),
  ]);
  // Unmounting removes the listener, so the second event leaves the count at one.
  await screen.unmount();
  sendEvent("SHARE_SHOT_IMGAE", shot);
  expect(host.callsOf("WeChatModule.share")).toHaveLength(1);
});
