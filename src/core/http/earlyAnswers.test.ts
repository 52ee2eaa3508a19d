/*
 * Checks that an answer fetched ahead of time by `askEarly` reaches a later `Http.get` for the
 * same address, and when it must be dropped instead. Both calls go through the global `fetch`,
 * which some tests swap for one that fails or hangs. A dropped answer shows as a second request at
 * the school.
 */
import type { SchoolInMemory } from "../../../demo-school/inMemory.ts";
import { globalStore } from "../../school/globalStore";
import { HttpUpdateUrl } from "../../school/sites/HttpUpdateUrl";
import { openStores } from "../../school/testStores";
import { overlays } from "../dialogs/overlays";
import { askEarly } from "./earlyAnswers";
import { Http } from "./Http";

let school: SchoolInMemory;

beforeEach(() => {
  ({ school } = openStores());
  globalStore.accountStore.token = "t1";
});

const path = "api/app/nav";
/**
 * Counts early requests too, so 2 means that the early answer was not used.
 */
const asked = async () => (await school.requests("GET", `/${path}`)).length;

test("an early answer is taken once", async () => {
  await school.answer({ path, code: 200, data: "early" });
  await school.answer({ path, code: 200, data: "later" });
  askEarly(path);
  expect([await Http.get(path), await Http.get(path)]).toEqual(["early", "later"]);
});

test.each([
  ["learner", () => Object.assign(globalStore.accountStore, { token: "t2" })],
  ["campus", () => globalStore.campusStore.setCurrentSchoolById(3)],
  ["site", () => HttpUpdateUrl.setBaseUrl("other.test")],
])("nobody gets what another %s has asked for", async (_, change) => {
  // Starts at campus 2, so that choosing 3 makes the kept `schoolid` differ.
  globalStore.campusStore.setCurrentSchool({ type: "school", value: "", school: "", id: 2 });
  await school.answer({ path, code: 200, data: "of another one" });
  askEarly(path);
  change();
  expect(await Http.get(path)).not.toBe("of another one");
  expect(await asked()).toBe(2);
});

test("an early refusal is told when the app asks for the answer, and not before", async () => {
  await school.answer({ path, code: 201, msg: "系统维护中" });
  askEarly(path);
  // Waits until the refusal is in; otherwise the missing toast would prove nothing.
  await school.settled();
  expect(overlays.toast).toBeNull();
  await expect(Http.get(path)).rejects.toMatchObject({ code: 201 });
  expect(overlays.toast?.text).toBe("系统维护中");
});

test.each([
  ["got lost", () => Promise.reject(new TypeError("Network request failed"))],
  ["is a gateway's error", async () => new Response("", { status: 502 })],
])("a question whose early answer %s is asked anew", async (_, fail) => {
  globalThis.fetch = fail;
  askEarly(path);
  const answer = Http.get(path);
  // Runs before any promise callback; `askAnew` looks `fetch` up only when called, and so reaches
  // the school.
  globalThis.fetch = school.fetch;
  expect(await answer).toBeInstanceOf(Array);
});

test("an early answer that hangs is given up, and asked for anew", async () => {
  jest.useFakeTimers();
  let signal: AbortSignal | null | undefined;
  globalThis.fetch = (_, init) => {
    signal = init?.signal;
    return new Promise(() => {});
  };
  askEarly(path);
  // At 5 s the call joins the hanging request; 10 s more reach the 15 s of `PATIENCE`, which
  // aborts it.
  await jest.advanceTimersByTimeAsync(5000);
  const answer = Http.get(path);
  globalThis.fetch = school.fetch;
  await jest.advanceTimersByTimeAsync(10_000);
  expect(signal?.aborted).toBe(true);
  expect(await answer).toBeInstanceOf(Array);
  jest.useRealTimers();
});

test("an early answer that nobody has wanted for long is out of date", async () => {
  jest.useFakeTimers();
  askEarly(path);
  await school.settled();
  // Age counts from arrival: 31 s exceed the 30 s of `FRESH`.
  await jest.advanceTimersByTimeAsync(31_000);
  await Http.get(path);
  expect(await asked()).toBe(2);
  jest.useRealTimers();
});
