/*
 * Checks links and push messages that name a school. One that names the open school, or none,
 * opens its page; one that names another school brings a notice with the offer to switch. The
 * helpers return functions, so that each test can set off the event inside act when it is due.
 */
import { act } from "@testing-library/react-native";
import { DeviceEventEmitter, Linking } from "react-native";
import { globalRouter } from "../../core/router/RouterManager";
import { has, openApp, opened, press, shown, wait } from "../../shell/testApp";
import { choose, openSchools, restart } from "./testSchools";

// Places the common web address at yunlu and keeps the other settings real.
jest.mock("../../core/platform/settings", () => ({
  settings: {
    ...jest.requireActual("../../core/platform/settings").settings,
    schoolWebUrl: "https://m.yunlu.test/",
  },
}));

const followLink = (url: string) => () => {
  // Takes the listener registered last, which is the one of the app now running.
  const [, listen] = jest.mocked(Linking.addEventListener).mock.lastCall ?? [];
  listen?.({ url });
};
const openMessage = (school_site?: string) => () => {
  const message = { template_type: "detail", jump_type: 1, id: 114, school_site };
  DeviceEventEmitter.emit("pushMessageRouter", message);
};
const course = "h5/course_detail?id=114";
const link = (site = "") => followLink(`brindolanapp://${course}${site}`);

// The first list belongs to heyu, which is open at that point, and the last entry to yunlu.
test.each([
  ["a link", [link(), link("&school_site=m.heyu.test")], link("&school_site=m.yunlu.test")],
  ["a web address", [], followLink(`https://m.yunlu.test/${course}`)],
  ["a push message", [openMessage(), openMessage("heyu.test")], openMessage("yunlu.test")],
])("%s opens a page of the open school, and tells of another one", async (_, own, others) => {
  await openSchools();
  await openApp();
  await choose("yunlu");
  await choose("heyu");
  for (const open of own) {
    await act(open);
    await wait(1000);
    // A link carries the id as text and a message as a number, so its form is left open.
    expect(opened()).toEqual(["courseDetail", expect.objectContaining({ id: expect.anything() })]);
    await act(async () => globalRouter.goBack());
  }
  for (const _tap of [1, 2]) {
    await act(others);
    await wait(1000);
  }
  expect(shown()).toBe("index");
  expect(has(/云麓书院/)).toBe(true);
  await press("切换网校");
  expect(shown()).toBe("school");
});

// Yunlu was never visited here and the notice gives its address; the test above visited it first
// and expects its name.
test("a link of another school that opens the app is told over the advert, and still at home", async () => {
  const { heyu } = await openSchools();
  await openApp();
  await choose("heyu");
  // An advert of five seconds keeps launch on screen long enough to see the notice over it.
  await heyu.change({ adverts: { 1: { watch_time: 5 } } });
  jest
    .mocked(Linking.getInitialURL)
    .mockResolvedValueOnce(`brindolanapp://${course}&school_site=yunlu.test`);
  await restart();
  await wait(2000);
  expect([shown(), has(/属于yunlu.test/)]).toEqual(["launch", true]);
  for (let second = 0; second < 5; second++) await wait(1000);
  expect([shown(), has(/属于yunlu.test/)]).toEqual(["index", true]);
});

test("a link that names no school leaves a learner who has chosen none at the choice", async () => {
  await openSchools();
  await openApp();
  await act(link());
  await wait(1000);
  expect(shown()).toBe("school");
});
