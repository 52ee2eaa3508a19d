/*
 * Opens the share screen with a host and a school in memory and checks what reaches WeChat: the
 * chosen poster, or nothing when the capture fails or the school has no backgrounds. A test that
 * shares a poster must call layOut first, since a poster without a size has no view to capture.
 * The table at the end checks posterSize by itself.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { Image } from "react-native";
import type { SchoolInMemory } from "../../../demo-school/inMemory.ts";
import type { TestHost } from "../../core/host/testHost";
import { openStores } from "../../school/testStores";
import { openScreen } from "../../shell/testApp";
import { capturePng } from "./capturePng";
import { posterSize } from "./posterSize";

jest.mock("./capturePng");

const course = {
  punchClock: false,
  id: 101,
  shareUrl: "https://h5.test/1",
  shareTitle: "会计",
  abstract: "好课",
};

let host: TestHost;
let school: SchoolInMemory;
const shared = () => host.callsOf("WeChatModule.share").map(([record]) => record);

beforeEach(() => {
  ({ host, school } = openStores());
  // Every picture is said to be 750 × 1206, so the posters get their size without loading
  // anything.
  jest.spyOn(Image, "getSize").mockImplementation((_, found) => found?.(750, 1206) as never);
  jest.mocked(capturePng).mockReset().mockResolvedValue("iVBOR");
});

/** Waits for the posters; the place of each then learns how large it is. */
async function layOut() {
  await screen.findByLabelText("第2张海报");
  await screen.findByLabelText("关闭");
  const layout = { x: 0, y: 0, width: 345, height: 600 };
  // The test renderer computes no layout, so each view that listens for one is sent the event by
  // hand.
  for (const view of screen.container.queryAll(({ props }) => props.onLayout !== undefined))
    await fireEvent(view, "layout", { nativeEvent: { layout } });
}

const shareOnTimeline = () => act(async () => fireEvent.press(screen.getByText("朋友圈")));

test("the chosen poster is shared as a picture, taken once", async () => {
  await openScreen("share", course);
  await layOut();
  await fireEvent.press(screen.getByLabelText("第2张海报"));
  await shareOnTimeline();
  // Nothing has changed the page since the first press, so this one reuses the picture that the
  // screen kept.
  await shareOnTimeline();
  const card = { scene: 1, shareType: 1, title: "会计", desc: "好课", url: "https://h5.test/1" };
  const record = expect.objectContaining({ ...card, image: "iVBOR", thumbImage: "iVBOR" });
  expect(shared()).toEqual([record, record]);
  expect(capturePng).toHaveBeenCalledTimes(1);
});

test("a picture that can't be taken isn't shared", async () => {
  jest.mocked(capturePng).mockRejectedValue(new Error("no memory"));
  await openScreen("share", course);
  await layOut();
  await shareOnTimeline();
  // Shows that the press got as far as the capture, so the empty list below comes from its
  // failure.
  expect(capturePng).toHaveBeenCalled();
  expect(shared()).toEqual([]);
});

test("a school without backgrounds has nothing to share", async () => {
  await school.change({ posters: null });
  await openScreen("share", course);
  await screen.findByText("暂无数据");
  await shareOnTimeline();
  expect(capturePng).not.toHaveBeenCalled();
});

// The tighter side decides: 345 / 750 × 1206 is about 555, and 400 / 1206 × 750 about 249. A place
// larger than the picture doesn't enlarge it.
test.each([
  [{ width: 345, height: 600 }, { width: 750, height: 1206 }, [345, 555]],
  [{ width: 345, height: 400 }, { width: 750, height: 1206 }, [249, 400]],
  [{ width: 1000, height: 2000 }, { width: 750, height: 1206 }, [750, 1206]],
])("in %p a picture of %p is drawn as %p", (place, picture, [width, height]) => {
  const size = posterSize(place, picture);
  expect([Math.round(size.width), Math.round(size.height)]).toEqual([width, height]);
});
