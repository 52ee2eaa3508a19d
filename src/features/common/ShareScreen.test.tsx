import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { Image } from "react-native";
import { schoolFetch } from "../../../demo-school/inMemory.ts";
import { createSchool } from "../../../demo-school/school.ts";
import { globalStore, setGlobalStore } from "../../core/globalStore";
import { installTestHost } from "../../core/host/testHost";
import { RootStore } from "../../core/RootStore";
import type { RouteParams } from "../../core/router/routeTable";
import { capturePng } from "../../core/share/capturePng";
import { posterSize } from "./posterSize";
import ShareScreen from "./ShareScreen";

jest.mock("../../core/share/capturePng");

const Stack = createStackNavigator<Record<string, RouteParams | undefined>>();
const course = { id: 101, shareUrl: "https://h5.test/1", shareTitle: "会计", abstract: "好课" };

let host: ReturnType<typeof installTestHost>;
const shared = () => host.callsOf("WeChatModule.share").map(([record]) => record);

beforeEach(() => {
  host = installTestHost();
  globalThis.fetch = schoolFetch(createSchool());
  setGlobalStore(new RootStore());
  globalStore.configStore.setOAutoConfig({ wxLogin: { is_available: 1 } });
  jest.spyOn(Image, "getSize").mockImplementation((_, found) => found?.(750, 1206) as never);
  jest.mocked(capturePng).mockReset().mockResolvedValue("iVBOR");
});

async function open(params: RouteParams) {
  await render(
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false, animation: "none" }}>
        <Stack.Screen name="share" component={ShareScreen} initialParams={params} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
}

/** Waits for the posters; the place of each then learns how large it is. */
async function layOut() {
  await screen.findByLabelText("第2张海报");
  await screen.findByLabelText("关闭");
  const layout = { x: 0, y: 0, width: 345, height: 600 };
  for (const view of screen.container.queryAll(({ props }) => props.onLayout !== undefined))
    await fireEvent(view, "layout", { nativeEvent: { layout } });
}

const shareOnTimeline = () => act(async () => fireEvent.press(screen.getByText("朋友圈")));

test("the chosen poster is shared as a picture, taken once", async () => {
  await open(course);
  await layOut();
  await fireEvent.press(screen.getByLabelText("第2张海报"));
  await shareOnTimeline();
  await shareOnTimeline();
  const card = { scene: 1, shareType: 1, title: "会计", desc: "好课", url: "https://h5.test/1" };
  const record = expect.objectContaining({ ...card, image: "iVBOR", thumbImage: "iVBOR" });
  expect(shared()).toEqual([record, record]);
  expect(capturePng).toHaveBeenCalledTimes(1);
});

test("a picture that can't be taken isn't shared", async () => {
  jest.mocked(capturePng).mockRejectedValue(new Error("no memory"));
  await open(course);
  await layOut();
  await shareOnTimeline();
  expect(capturePng).toHaveBeenCalled();
  expect(shared()).toEqual([]);
});

test("a school without backgrounds has nothing to share", async () => {
  await fetch("/demo/data", { method: "PATCH", body: JSON.stringify({ posters: null }) });
  await open(course);
  await screen.findByText("暂无数据");
  await shareOnTimeline();
  expect(capturePng).not.toHaveBeenCalled();
});

test.each([
  [{ width: 345, height: 600 }, { width: 750, height: 1206 }, [345, 555]],
  [{ width: 345, height: 400 }, { width: 750, height: 1206 }, [249, 400]],
  [{ width: 1000, height: 2000 }, { width: 750, height: 1206 }, [750, 1206]],
])("in %p a picture of %p is drawn as %p", (place, picture, [width, height]) => {
  const size = posterSize(place, picture);
  expect([Math.round(size.width), Math.round(size.height)]).toEqual([width, height]);
});
