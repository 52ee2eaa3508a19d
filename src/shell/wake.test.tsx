import { act } from "@testing-library/react-native";
import { routeTo } from "../core/router/RouterManager";
import { openStores, signIn } from "../school/testStores";
import { has, openScreen, press, pressBack, setAppState, wait } from "./testApp";

const DAY = 86_400_000;

/** The learner leaves the app, and comes back later. */
async function leaveFor(time: number): Promise<void> {
  await setAppState("background");
  await wait(time);
  await setAppState("active");
  await wait(1000);
}

test.each([
  ["home", "首页", "/api/app/recommend/appIndex"],
  ["study", "学习", "/api/app/myStudy/1"],
])(
  "the %s tab renews when the learner comes back to it after a while, and not at each step back",
  async (_, tab, path) => {
    const { school } = openStores();
    await signIn(school);
    await openScreen("home");
    await press(tab);
    const asked = async () => (await school.requests("GET", path)).length;
    const before = await asked();

    await leaveFor(30_000);
    await act(async () => routeTo("setting"));
    await wait(1000);
    await pressBack();
    await wait(1000);
    expect(await asked()).toBe(before);

    await leaveFor(61_000);
    expect(await asked()).toBe(before + 1);
    await act(async () => routeTo("setting"));
    await wait(61_000);
    await pressBack();
    await wait(1000);
    expect(await asked()).toBe(before + 2);
  },
);

test("a learner who comes back to the check-in page on the next day is checked in for that day, too", async () => {
  const { school } = openStores();
  await signIn(school);
  await openScreen("sign");
  await wait(1000);
  await leaveFor(DAY);
  expect(await school.requests("POST", "/api/app/user/integral/sign")).toHaveLength(2);
  expect(has("恭喜获得5积分")).toBe(true);
});
