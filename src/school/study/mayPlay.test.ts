/*
 * Checks that a press opens a lesson only if it is the newest, its page is still current and the
 * school has answered. A failed request closes the lesson with a toast.
 */
import { overlays } from "../../core/dialogs/overlays";
import { globalRouter } from "../../core/router/RouterManager";
import { openStores, signIn } from "../testStores";
import { mayPlay } from "./mayPlay";

const page = jest.spyOn(globalRouter, "getCurrentRoute");
/**
 * Both pages share one name, so only the key tells them apart.
 */
const on = (key: string) => page.mockReturnValue({ key, name: "studyDetail" } as never);

test("of lessons pressed while the school is slow the last one opens, on the page of the press alone", async () => {
  const { school } = openStores();
  await signIn(school);
  // Three slow answers: two for the paired presses, one for the press whose page changes while it
  // waits.
  await school.answer({ path: "api/app/course/limit/visit/101", delay: 20, times: 3 });
  on("outline");
  expect(await Promise.all([mayPlay(101), mayPlay(101)])).toEqual([false, true]);

  const left = mayPlay(101);
  on("list");
  expect(await left).toBe(false);
});

test("a lesson that the school says nothing about stays closed, and the learner hears of it", async () => {
  const { school } = openStores();
  await signIn(school);
  await school.answer({ path: "api/app/course/limit/visit/101", status: 502 });
  on("outline");
  expect([await mayPlay(101), overlays.toast?.text]).toEqual([false, "请检查网络设置，或稍微再试"]);
});
