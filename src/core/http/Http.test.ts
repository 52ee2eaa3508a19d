/*
 * Sends requests through `Http` to a school held in memory and checks both directions: the
 * address, headers and body that arrive there, and what the caller and the learner get for the
 * code in the answer. `answer` prepares replies and `lastRequest` reads what arrived last, while
 * toasts and alerts are read from `overlays`. Later tests replace `fetch` itself to play broken
 * connections and time limits.
 */
import type { SchoolInMemory } from "../../../demo-school/inMemory.ts";
import { globalStore } from "../../school/globalStore";
import { HttpUpdateUrl } from "../../school/sites/HttpUpdateUrl";
import { openStores } from "../../school/testStores";
import { overlays } from "../dialogs/overlays";
import { globalRouter } from "../router/RouterManager";
import { Http } from "./Http";
import { orRefusal, Refusal, refusalOf } from "./Refusal";
import { showFailure } from "./showFailure";

let school: SchoolInMemory;

beforeEach(() => {
  // The sites' server gets another host and scheme than the school's, so that the token test can
  // tell the two addresses apart.
  ({ school } = openStores({ "AppActionModule.getSiteNetworkHost": "https://sites.test/" }));
});

const answer = (reply: object) => school.answer({ path: "api/app/nav", ...reply });
const lastRequest = async () => (await school.requests()).at(-1);

describe("a request", () => {
  test("goes to the school's API with encoded parameters and says who asks", async () => {
    globalStore.accountStore.token = "t1";
    globalStore.campusStore.setCurrentSchool({ type: "school", value: "", school: "", id: 3 });
    // The caller's own `DeviceType` must lose against the platform's. The blank and the ampersand
    // in the keywords must arrive inside one value instead of splitting the query.
    await Http.get(
      "/api/app/search",
      { type: 1, keywords: "a b&c" },
      { header: { DeviceType: "?" } },
    );
    expect(await lastRequest()).toMatchObject({
      path: "/api/app/search",
      query: { type: "1", keywords: "a b&c" },
      headers: {
        devicetype: "ANDROID",
        schoolid: "3",
        authorization: "Bearer t1",
        "content-type": "application/json",
      },
    });
  });

  test("carries what the caller wants otherwise", async () => {
    globalStore.accountStore.token = "t1";
    // The second argument arrives as the body and the third as the query. Token and device type in
    // the options replace the learner's token and the platform's name.
    await Http.post("api/app/record", { a: 1 }, { b: 2 }, { token: "t2", deviceType: "WXH5" });
    expect(await lastRequest()).toMatchObject({
      query: { b: "2" },
      body: { a: 1 },
      headers: { devicetype: "WXH5", authorization: "Bearer t2" },
    });
  });

  // Scheme and host must both match for the token to go along: the sites' server gets it over
  // https but not over http. In the last row `school.test` is only the user part before the @, and
  // the host is storage.test.
  test.each([
    ["http://school.test/api/app/nav", true],
    ["https://sites.test/api/app/nav", true],
    ["http://sites.test/api/app/nav", false],
    ["https://storage.test/api/app/nav", false],
    ["https://school.test@storage.test/api/app/nav", false],
  ])("to %s shows the learner's token: %s", async (address, isShown) => {
    globalStore.accountStore.token = "t1";
    await Http.get(address);
    const { headers = {} } = (await lastRequest()) ?? {};
    expect("authorization" in headers).toBe(isShown);
    // Withholding the token withholds nothing else: device type and school id go to all of these
    // addresses.
    expect(headers).toMatchObject({ devicetype: "ANDROID", schoolid: "0" });
  });
});

describe("an answer", () => {
  const payload = [{ id: 1 }];
  const toast = () => overlays.toast?.text;
  const alert = () => overlays.alerts.at(-1)?.message;

  test("succeeds by its code, whatever the status", async () => {
    // The HTTP status says 500, but the envelope's code 200 decides, and the caller gets the bare
    // `data`.
    await answer({ code: 200, data: 5, status: 500 });
    expect(await Http.get("api/app/nav")).toBe(5);
    expect([toast(), alert()]).toEqual([undefined, undefined]);
  });

  // Codes 201 and 0 show `msg` as a toast and 301 shows it as an alert, while 203 and 999 show
  // nothing. The caller gets the whole envelope as the rejection in each row.
  test.each([
    [201, "no", undefined],
    [0, "no", undefined],
    [301, undefined, "no"],
    [203, undefined, undefined],
    [999, undefined, undefined],
  ])("with code %s fails with the envelope", async (code, shownToast, shownAlert) => {
    await answer({ code, msg: "no", data: payload });
    await expect(Http.get("api/app/nav")).rejects.toEqual({ code, msg: "no", data: payload });
    expect([toast(), alert()]).toEqual([shownToast, shownAlert]);
  });

  test.each([
    ["an error page", { status: 502, text: "<html>" }],
    ["JSON without a code", { text: "null" }],
  ])("that is %s fails without a word, and not with an envelope", async (_, reply) => {
    await answer(reply);
    // Catching turns the rejection into a value, so that two things can be asked of it: it has a
    // message, and it is no `Refusal`.
    const failure = await Http.get("api/app/nav").catch((error: unknown) => error);
    expect(failure).toHaveProperty("message");
    expect(failure).not.toBeInstanceOf(Refusal);
    expect([toast(), alert()]).toEqual([undefined, undefined]);
  });

  test("of a web server that takes no such large file is told as a refusal", async () => {
    // The reply is a page of HTML without an envelope, so the code 203 and the text that the
    // caller gets must come from the app, going by the status 413.
    await answer({ status: 413, text: "<html>" });
    const msg = "文件太大，请换小一点的";
    await expect(Http.get("api/app/nav")).rejects.toMatchObject({ code: 203, msg });
  });

  test.each([201, 202, 301])("with code %s to a quiet question troubles nobody", async (code) => {
    const { accountStore } = globalStore;
    accountStore.token = "t1";
    // Signed in beforehand, because a 202 could otherwise end the session unnoticed: that
    // `isLogin` stays true is part of being quiet.
    accountStore.setLoginStatus(true);
    await answer({ code, msg: "no" });
    await expect(Http.get("api/app/nav", {}, { isQuiet: true })).rejects.toMatchObject({ code });
    expect([toast(), alert(), accountStore.isLogin]).toEqual([undefined, undefined, true]);
  });

  test("with code 202 to what a school tells learners alone leads no visitor to the sign-in", async () => {
    const redirect = jest.spyOn(globalRouter, "redirect").mockReset().mockReturnValue();
    // With `isForLearners` a 202 depends on who asks. The visitor's request is rejected without
    // toast or redirect; after `loginSuccess` the same answer shows its text and ends the session.
    const ask = () => Http.get("api/app/nav", {}, { isForLearners: true });
    await answer({ code: 202, msg: "no", times: 2 });
    await expect(ask()).rejects.toMatchObject({ code: 202 });
    expect([toast(), redirect.mock.calls]).toEqual([undefined, []]);

    globalStore.accountStore.loginSuccess("gone", 1, false);
    await expect(ask()).rejects.toMatchObject({ code: 202 });
    expect([toast(), globalStore.accountStore.isLogin]).toEqual(["no", false]);
  });

  test("with one alert for all requests that it refuses at once", async () => {
    await answer({ code: 301, msg: "系统维护中", times: 3 });
    const ask = () => Http.get("api/app/nav");
    // All three reject, and `Promise.all` would stop waiting at the first, perhaps before another
    // one could raise a second alert.
    await Promise.allSettled([ask(), ask(), ask()]);
    expect(overlays.alerts.map(({ message }) => message)).toEqual(["系统维护中"]);
  });

  test("can be had with its envelope", async () => {
    await answer({ code: 200, msg: "ok", data: payload });
    const envelope = await Http.load("api/app/nav").originResponse().get();
    expect(envelope).toEqual({ code: 200, msg: "ok", data: payload });
  });

  test("with code 203 reaches a caller that asks for it, and no other refusal does", async () => {
    // One reply for each way of receiving a 203 as a value: `orRefusal`, `refusalOf` and
    // `originResponse`.
    await answer({ code: 203, msg: "no", times: 3 });
    const refusal = { code: 203, msg: "no" };
    expect(await orRefusal(Http.get("api/app/nav"))).toMatchObject(refusal);
    expect(await refusalOf(Http.get("api/app/nav"))).toMatchObject(refusal);
    expect(await Http.load("api/app/nav").originResponse().get()).toMatchObject(refusal);

    // The three replies are used up, so this request succeeds and there is no refusal to give.
    expect(await refusalOf(Http.get("api/app/nav"))).toBeNull();
    await answer({ code: 201, msg: "no" });
    // Any code but 203 would be a surprise to such a caller, so `orRefusal` lets a 201 through as
    // a rejection.
    await expect(orRefusal(Http.get("api/app/nav"))).rejects.toMatchObject({ code: 201 });
  });

  test("that the session has ended signs out and opens the login screen", async () => {
    const replace = jest.spyOn(globalRouter, "replace").mockReturnValue();
    const redirect = jest.spyOn(globalRouter, "redirect").mockReturnValue();
    // No reply is prepared here: the school itself answers this token with 202.
    globalStore.accountStore.loginSuccess("gone", 1, false);
    await expect(
      Http.get("api/app/getUCenterInfo", {}, { clearSchool: false }),
    ).rejects.toMatchObject({ code: 202 });
    expect(globalStore.accountStore).toMatchObject({ isLogin: false, token: "" });
    expect(redirect).toHaveBeenCalledWith("login", undefined);
    expect(replace).not.toHaveBeenCalled();
  });

  test("that an earlier session has ended leaves the new one alone", async () => {
    // The delay keeps the request under way while the lines below start a new session. The late
    // 202 belongs to the time before it, so it may reject the call but not sign the learner out.
    await answer({ code: 202, delay: 20 });
    const late = Http.get("api/app/nav");
    globalStore.accountStore.token = "t1";
    globalStore.accountStore.setLoginStatus(true);
    await expect(late).rejects.toMatchObject({ code: 202 });
    expect(globalStore.accountStore.isLogin).toBe(true);
  });

  test("that the session has ended asks nobody who has just signed out to sign in", async () => {
    const redirect = jest.spyOn(globalRouter, "redirect").mockReset().mockReturnValue();
    globalStore.accountStore.token = "t1";
    await answer({ code: 202, delay: 20 });
    const late = Http.getToChange("api/app/nav");
    // Signing out while the answer is on its way: the 202 still rejects the call, but the login
    // screen mustn't open for somebody who left on purpose.
    globalStore.accountStore.loginOut();
    await expect(late).rejects.toMatchObject({ code: 202 });
    expect(redirect).not.toHaveBeenCalled();
  });
});

test("a closed campus leads back to the learner's own, with one alert for all answers", async () => {
  const popToRoot = jest.spyOn(globalRouter, "popToRoot").mockReturnValue();
  const { accountStore, campusStore } = globalStore;
  await campusStore.task();
  accountStore.setLoginStatus(true);
  globalStore.learner.userInfo.origin_school_id = 4;
  // A 205 is no failure for the caller: the three requests resolve with the data, 5, and share one
  // alert.
  await answer({ code: 205, msg: "closed", data: 5, times: 3 });
  const ask = () => Http.get("api/app/nav");
  expect(await Promise.all([ask(), ask(), ask()])).toEqual([5, 5, 5]);
  expect(overlays.alerts.map(({ message }) => message)).toEqual(["closed"]);
  // The campus changes only with the press of the alert's button: it is 1 before, and afterwards
  // 4, the learner's `origin_school_id`.
  expect(campusStore.getSchoolId()).toBe(1);

  overlays.alerts[0]?.buttons[0]?.onPress?.();
  expect(campusStore.getSchoolId()).toBe(4);
  expect(popToRoot).toHaveBeenCalled();

  // A 205 to the login must hand its data to the caller as well, and it adds no alert to the one
  // already there.
  await school.answer({ path: "api/app/login", code: 205, data: { need_collect_data: 1 } });
  expect(await Http.post("api/app/login")).toEqual({ need_collect_data: 1 });
  expect(overlays.alerts).toHaveLength(1);
});

test("the next learner is told, too, that a campus is closed", async () => {
  await answer({ code: 205, msg: "closed", times: 2 });
  await Http.get("api/app/nav");
  // The learner signs out.
  overlays.closeAll();
  // `closeAll` took the first alert away, so the one counted below comes from this request.
  // Whatever holds back repeated alerts mustn't outlast the alert itself.
  await Http.get("api/app/nav");
  expect(overlays.alerts).toHaveLength(1);
});

// A bare host gets https and a closing slash, a whole address stays, and an empty one stays empty
// instead of becoming a scheme without a host.
test.each([
  ["school.test", "https://school.test/"],
  ["http://school.test/", "http://school.test/"],
  ["", ""],
])("the base address of the site %p is %p", (site, address) => {
  expect(HttpUpdateUrl.getTempBaseUrl(site)).toBe(address);
});

const broken = async () => {
  throw new TypeError("Failed to fetch");
};
/**
 * Fails like `broken`, but 100 ms later. Where `onLine` is undefined, as in the phone rows, this
 * delay is all that tells a line lost on the way from one that was never there.
 */
const lost = async () => {
  await new Promise((resolve) => setTimeout(resolve, 100));
  return broken();
};
/**
 * Something has answered, though without an envelope, so nobody can tell whether the change was
 * carried out.
 */
const gateway = async () => new Response("<html>", { status: 502 });
const checkNet = "请检查网络设置，或稍微再试";
const mayHaveGoneThrough = "暂时没有收到回复，操作可能已经成功，请先查看结果再重试";

// Only a change that may have reached the server tells the learner to look at the result before
// trying again. With `onLine` false it was never sent, and a question or an upload gets the plain
// advice about the network even when online.
test.each([
  ["a change whose connection breaks", broken, true, () => Http.post("a"), mayHaveGoneThrough],
  ["a change that a gateway answers", gateway, true, () => Http.post("a"), mayHaveGoneThrough],
  ["a change that was never sent", broken, false, () => Http.post("a"), checkNet],
  ["a change on a phone in flight mode", broken, undefined, () => Http.post("a"), checkNet],
  [
    "a change on a phone that loses its line",
    lost,
    undefined,
    () => Http.post("a"),
    mayHaveGoneThrough,
  ],
  [
    "a phone's change that a gateway answers",
    gateway,
    undefined,
    () => Http.post("a"),
    mayHaveGoneThrough,
  ],
  ["a question", broken, true, () => Http.get("a"), checkNet],
  ["an upload", broken, true, () => Http.load("a").body({}).formData().post(), checkNet],
])("%s may have gone through, or not", async (_, fetch, onLine, call, told) => {
  Object.assign(globalThis, { fetch, navigator: { onLine } });
  await call().catch(showFailure);
  expect(overlays.toast?.text).toBe(told);
});

test("a fault of the app doesn't pass for a dead network unseen", () => {
  const log = jest.spyOn(console, "error").mockReturnValue();
  // The same class of error that `broken` throws for a dead connection, so the class can't tell
  // the two apart. The log is what keeps a fault findable.
  const fault = new TypeError("x is undefined");
  showFailure(fault);
  expect(log).toHaveBeenCalledWith(fault);
});

// The limit follows what a call does, not how it is sent: `postToRead` ends after 15 seconds like
// any read, `getToChange` only after 30, and just the latter may have gone through.
test.each([
  ["reads", 15_000, () => Http.get("api/app/nav"), checkNet],
  ["asks with a body", 15_000, () => Http.postToRead("api/app/nav"), checkNet],
  ["changes something", 30_000, () => Http.getToChange("api/app/nav"), mayHaveGoneThrough],
])("a call that %s ends after %d ms", async (_, limit, call, told) => {
  jest.useFakeTimers();
  // This `fetch` never answers and rejects only when its signal aborts, so the call ends only if
  // `Http` itself keeps the limit.
  globalThis.fetch = (_, init) =>
    new Promise((_, reject) => init?.signal?.addEventListener("abort", () => reject(new Error())));
  const ended = jest.fn();
  call().catch(showFailure).then(ended);
  // One millisecond before the limit nothing may have ended, and the next one must end it. The
  // async variant also lets waiting promises run, without which `ended` would not be reached in
  // time.
  await jest.advanceTimersByTimeAsync(limit - 1);
  expect(ended).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(ended).toHaveBeenCalled();
  expect(overlays.toast?.text).toBe(told);
});
