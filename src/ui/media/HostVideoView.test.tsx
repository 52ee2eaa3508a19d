/*
 * Checks which commands the view sends to the native player, in which order, while its page stands
 * and after it has left. The commands are caught where React Native would dispatch them.
 */
import { render } from "@testing-library/react-native";
import { createRef } from "react";
import { BackHandler, DeviceEventEmitter } from "react-native";
import { type HostVideoHandle, HostVideoView } from "./HostVideoView";

const mockSend = jest.fn();
jest.mock("react-native/Libraries/ReactNative/RendererProxy", () => ({
  ...jest.requireActual("react-native/Libraries/ReactNative/RendererProxy"),
  // Drops the view and keeps the command's name with its list of arguments, such as ["seekTo",
  // ["0"]].
  dispatchCommand: (_view: unknown, ...command: unknown[]) => mockSend(...command),
}));

const sent = () => mockSend.mock.calls;

async function open() {
  const player = createRef<HostVideoHandle>();
  const { unmount } = await render(<HostVideoView ref={player} />);
  // Forgets whatever mounting has sent, so each test compares its own commands alone.
  mockSend.mockClear();
  return { player: player.current as HostVideoHandle, unmount };
}

test("a player is set up, and stopped when its page leaves; afterwards it hears nothing", async () => {
  const { player, unmount } = await open();
  player.setupOnlineVideoWithId({ id: 7, token: "abc", nickname: "林小满", userId: 1, extra: 0 });
  player.seekTo();
  await unmount();
  player.startPlay();
  // The id goes as text, seekTo without a time sends "0", and the startPlay after unmounting
  // leaves no trace.
  expect(sent()).toEqual([
    ["setupOnlineVideoWithId", ["7", "abc"]],
    ["seekTo", ["0"]],
    ["stopPlay", []],
    ["destroyVideoPlayerView", []],
  ]);
});

test("a floating player goes on without its page", async () => {
  const { player, unmount } = await open();
  player.setupSimpleFloatPlayScreen();
  await unmount();
  expect(sent()).toEqual([["setupSimpleFloatPlayScreen", []]]);
});

test("the back key turns a player in landscape upright, and leaves the page otherwise", async () => {
  const listen = jest.spyOn(BackHandler, "addEventListener");
  await open();
  // The listener added last is the one this view has just registered.
  const pressBack = listen.mock.calls.at(-1)?.[1] as () => boolean;
  expect(pressBack()).toBe(false);
  DeviceEventEmitter.emit("key_landscape_screen", { isLandScape: true });
  expect([pressBack(), sent()]).toEqual([true, [["onScreenChange", [false]]]]);
});
