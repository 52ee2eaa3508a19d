/*
 * Moves one phone between two schools and checks that sessions, searches, drafts, settings and
 * unfinished requests stay with the school they belong to. Both schools know the learner as number
 * 1, so a mix-up would not show in the user id; tokens and addresses carry the school's name
 * instead, and expectSecrets looks for it in the recorded requests. The schools are made anew
 * before each test, and a test opens the app itself.
 */
import AsyncStorage from "@react-native-async-storage/async-storage";
import { act, fireEvent, screen } from "@testing-library/react-native";
import { schoolNow } from "../../core/dates/timeManager";
import { NativeAction } from "../../core/host/NativeAction";
import { LruHistoryHelper } from "../../core/storage/LruHistoryHelper";
import { getBaseH5Url } from "../../school/config/webAddress";
import { draftOf } from "../../school/drafts";
import { globalStore } from "../../school/globalStore";
import { openApp, wait } from "../../shell/testApp";
import {
  broken,
  choose,
  isLost,
  NAMES,
  type Name,
  openSchools,
  restart,
  SITES,
} from "./testSchools";

let schools: Awaited<ReturnType<typeof openSchools>>;
beforeEach(async () => {
  schools = await openSchools();
});

const signInAt = (name: Name) =>
  act(async () => {
    globalStore.accountStore.loginSuccess(`token-of-${name}`, 1, false);
    await schools[name].settled();
  });

const chat = () => globalStore.configStore.commonSetting().customer_service_link;
const searches = () => LruHistoryHelper.getHistory("COURSEHISTORYSEARCH");
const draft = () => draftOf("feedback", { text: "" });
/**
 * Counts attempts, failed ones included.
 */
const boundAt = async (name: Name) =>
  (await schools[name].requests()).filter(({ path }) => path.includes("/bind/")).length;

/** No school has seen the other's token, nor anything else with its name. */
async function expectSecrets() {
  // Searches whole requests as text, so a foreign token is found wherever it was put, be it
  // header, query or body.
  expect(JSON.stringify(await schools.heyu.requests())).not.toContain("yunlu");
  expect(JSON.stringify(await schools.yunlu.requests())).not.toContain("heyu");
}

test.each(["answers", "doesn't answer"])(
  "nothing of one school shows, is sent or is lost at another one that %s",
  async (second) => {
    await openApp();
    await choose("heyu");
    await LruHistoryHelper.saveHistory("COURSEHISTORYSEARCH", "禾屿的数学");
    await signInAt("heyu");
    expect(chat()).toBe("https://m.heyu.test/chat");
    // Makes the first binding fail, which leaves it to be sent again later.
    await schools.heyu.answer({ path: "/api/distribute/item/bind/77", code: 500 });
    await globalStore.distributeStore.bindDistribute(77);
    globalStore.distributeStore.parentUid = "77";
    draft().change({ text: "禾屿太慢" });
    expect(await boundAt("heyu")).toBe(1);

    const isSilent = second === "doesn't answer";
    // startApp still answers, so the move succeeds, but the new stores get no settings.
    if (isSilent) broken.set("yunlu", isLost);
    // Makes the first recorded request the one with which the move asks whether the school is
    // there.
    await schools.yunlu.forgetRequests();
    await choose("yunlu");
    const [probe] = await schools.yunlu.requests();
    // The request must not carry the campus of the school that is still open.
    expect(probe).toMatchObject({ path: "/api/app/startApp", headers: { schoolid: "0" } });
    if (isSilent) {
      // Until its settings arrive, the school's web address is the h5 of its directory entry;
      // afterwards it is the base address.
      expect([chat(), getBaseH5Url()]).toEqual([undefined, "https://m.yunlu.test/"]);
      broken.clear();
      await fireEvent.press(screen.getByText("重试"));
      await wait(1000);
    }
    expect([chat(), getBaseH5Url()]).toEqual(["https://m.yunlu.test/chat", "http://yunlu.test/"]);
    // schoolNow counts in seconds. Yunlu's clock is an hour ahead, so 3600 s divided by 60 gives
    // 60; heyu's time would give 0.
    expect(Math.round((schoolNow() - Date.now() / 1000) / 60)).toBe(60);
    expect(await searches()).toEqual([]);
    await LruHistoryHelper.saveHistory("COURSEHISTORYSEARCH", "云麓的书法");

    await signInAt("yunlu");
    expect(globalStore.distributeStore.parentUid).toBe("");
    expect(draft().form.text).toBe("");
    // The binding that failed at heyu must not be repeated here, even though the learner has the
    // same number.
    expect(await boundAt("yunlu")).toBe(0);

    await choose("heyu");
    expect(globalStore.accountStore.isLogin).toBe(false);
    await signInAt("heyu");
    // One failed attempt before the move and one more after signing in again make two.
    expect(await boundAt("heyu")).toBe(2);
    // Asks for the draft once and reads it after a wait, since the kept text is not there at once.
    draft();
    await wait(0);
    expect(draft().form.text).toBe("禾屿太慢");
    expect(chat()).toBe("https://m.heyu.test/chat");
    await expectSecrets();
  },
);

test("a visitor finds their own searches at each school", async () => {
  await openApp();
  for (const name of NAMES) {
    await choose(name);
    await LruHistoryHelper.saveHistory("COURSEHISTORYSEARCH", name);
  }
  // Yunlu was visited in between, so finding just "heyu" shows that neither list replaced or
  // joined the other.
  await choose("heyu");
  expect(await searches()).toEqual(["heyu"]);
});

test("an app that is closed in the middle of a move takes no token along", async () => {
  await openApp();
  await choose("heyu");
  await signInAt("heyu");
  await wait(1000);
  // Puts yunlu first among the visited schools without running the move, as if the app had closed
  // before it was finished: heyu's session is still stored.
  await LruHistoryHelper.saveHistory("SP_SEARCH_RESULT", JSON.stringify(SITES.yunlu));

  await restart();
  await wait(20_000);
  expect(await schools.yunlu.requests()).not.toEqual([]);
  // Pictures and books come from where the host says.
  expect(NativeAction.getBaseUrl()).toBe("http://yunlu.test/");
  expect(globalStore.accountStore.isLogin).toBe(false);
  await expectSecrets();
  // The session is kept under the address of its own school, so a start at yunlu neither uses nor
  // deletes it.
  expect(await AsyncStorage.getItem("https://heyu.test/_login")).toContain("token-of-heyu");
});
