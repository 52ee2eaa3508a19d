import { act, fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import type { SchoolInMemory } from "../../../demo-school/inMemory.ts";
import { addEventListener } from "../../core/events/EventListenerHelper";
import type { ShareRecord } from "../../core/host/hostVocabulary";
import { deriveLinkPaths } from "../../core/router/linkPaths";
import { globalRouter } from "../../core/router/RouterManager";
import { addRoutes } from "../../core/router/routeTable";
import { globalStore } from "../../school/globalStore";
import { openStores } from "../../school/testStores";
import { Provider } from "../kit/Provider";
import { ShareHeader } from "./ShareHeader";
import { ShareHelper } from "./ShareHelper";

/** What WeChat was handed last. */
let shared: ShareRecord;
/**
 * Replaced before each test, so answers set in one do not reach the next.
 */
let school: SchoolInMemory;

// Registers the route before the link paths are derived from the table; the last test needs
// `goodsDetail` to have the address `goods_detail`.
beforeAll(() => {
  addRoutes({ goodsDetail: { path: "goods_detail", screen: () => null } });
  deriveLinkPaths([], "");
});

beforeEach(() => {
  ({ school } = openStores({
    "WeChatModule.share": (record: ShareRecord) => {
      shared = record;
    },
  }));
  globalStore.configStore.setConfigs({ other_setting: { h5_address: "https://h5.test" } });
  globalStore.configStore.setOAutoConfig({ wxLogin: { is_available: 1 } });
});

const open = (props = {}) =>
  render(
    <Provider>
      <ShareHeader title="课程详情" courseId={101} opacity={0} {...props} />
    </Provider>,
  );

/**
 * The sheet opens after the server has answered, so its entry has to be waited for.
 */
async function shareWithFriend() {
  await fireEvent.press(screen.getByLabelText("分享"));
  await fireEvent.press(await screen.findByText("微信好友"));
}

test("a course is shared under the address of its page, with a poster where there are backgrounds", async () => {
  const url = "https://h5.test/course-detail?from=course-detail";
  await school.answer({
    path: "/api/app/share/101",
    data: { title: "会计", content: "好课", url },
  });
  await open();
  await shareWithFriend();
  expect(screen.queryByText("生成海报")).not.toBeNull();
  // The path changes from `course-detail` to `course_detail`, while the same word in the query
  // stays as it was.
  expect(shared).toMatchObject({
    title: "会计",
    desc: "好课",
    url: "https://h5.test/course_detail?from=course-detail",
  });
});

test("without backgrounds there is no poster, without an answer no sheet", async () => {
  await school.answer({ path: "/api/app/shareTemplate/list", code: 500 });
  await open();
  await shareWithFriend();
  expect(screen.queryByText("生成海报")).toBeNull();

  await fireEvent.press(screen.getByText("取消"));
  // The first sheet must be gone, or its 取消 would be mistaken for a second sheet below.
  await waitFor(() => expect(screen.queryByText("取消")).toBeNull());
  await school.answer({ path: "/api/app/share/101", code: 500 });
  await fireEvent.press(screen.getByLabelText("分享"));
  // Without this wait the check would pass simply because the answer was not in yet.
  await act(() => school.settled());
  expect(screen.queryByText("取消")).toBeNull();
});

test("a micro-lesson is described by its detail", async () => {
  // `content` is empty here, so the description can come from `detail` alone.
  await school.answer({
    path: "/api/app/share/content/501",
    data: { title: "微课", detail: "三分钟", content: "" },
  });
  await open({ courseId: 501, isLesson: true });
  await shareWithFriend();
  expect(shared).toMatchObject({ title: "微课", desc: "三分钟" });
});

test("the bar takes the place of the floating buttons once it has faded in", async () => {
  await open();
  expect(screen.queryByText("课程详情")).toBeNull();
  // Renders a second header; `screen` now looks at this one, so the single 返回 shows that the
  // floating button has gone.
  await open({ opacity: 1 });
  expect(screen.queryByText("课程详情")).not.toBeNull();
  expect(screen.getAllByLabelText("返回")).toHaveLength(1);
});

// The order counts: the page is left first, and then the event that leads home is sent.
test.each([
  ["1", ["back", "home"]],
  [undefined, ["back"]],
])("leaving with jumpToHome %p tells: %p", async (jumpToHome, told) => {
  const steps: string[] = [];
  jest.spyOn(globalRouter, "goBack").mockImplementation(() => void steps.push("back"));
  const home = addEventListener("app_launch_action", () => steps.push("home"));
  await open({ jumpToHome });
  await fireEvent.press(screen.getByLabelText("返回"));
  // Removed before the check, so a failure does not leave the listener behind for the next case.
  home.remove();
  expect(steps).toEqual(told);
});

// The Chinese value must arrive percent-encoded as UTF-8, and a page without parameters must not
// end in a bare question mark.
test.each([
  [{ id: 601, from: "首页" }, "?id=601&from=%E9%A6%96%E9%A1%B5"],
  [undefined, ""],
])("a page with the parameters %p is shared under its own address", async (params, query) => {
  const route = { key: "goods", name: "goodsDetail", params };
  // There is no navigator here, so the current route is supplied by hand.
  jest.spyOn(globalRouter, "getCurrentRoute").mockReturnValue(route);
  // The sheet is asked for directly and needs no header, just the provider to appear in.
  await render(<Provider>{null}</Provider>);
  await act(() => ShareHelper.alertShareView(601, false, 0, 1));
  await fireEvent.press(await screen.findByText("微信好友"));
  expect(shared.url).toBe(`https://h5.test/h5/goods_detail${query}`);
  expect(shared.desc).not.toBe("");
});
