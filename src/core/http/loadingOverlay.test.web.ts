/*
 * Checks that the loading overlay follows the set of waiting calls, with a fake `fetch` whose
 * promises stay open until the test settles them by index.
 */
import { openStores } from "../../school/testStores";
import { Http } from "./Http";
import { loadingOverlay } from "./loadingOverlay";

/** A server whose answers the test gives, in the order of the calls. */
function openServer() {
  openStores();
  const answers: ((code: number) => void)[] = [];
  globalThis.fetch = () =>
    new Promise((resolve) => {
      answers.push((code) => resolve(new Response(JSON.stringify({ code }))));
    });
  return answers;
}

test("the overlay stays until every call that asked for it has settled", async () => {
  const answers = openServer();
  const first = Http.get("a", {}, { showLoading: true });
  const second = Http.get("b", {}, { showLoading: true });
  const quiet = Http.get("c");
  expect(loadingOverlay.isShown).toBe(true);

  // Code 999 matches no case of the response handling, so the call rejects; its `finally` still
  // takes it out of the set, while the second call keeps the overlay up.
  answers[0]?.(999);
  await expect(first).rejects.toMatchObject({ code: 999 });
  expect(loadingOverlay.isShown).toBe(true);

  answers[1]?.(200);
  await second;
  expect(loadingOverlay.isShown).toBe(false);

  answers[2]?.(200);
  await quiet;
});

test("the overlay goes when the learner leaves the page that waits", async () => {
  const answers = openServer();
  void Http.get("hangs", {}, { showLoading: true });
  loadingOverlay.leave();
  expect(loadingOverlay.isShown).toBe(false);

  const next = Http.get("next", {}, { showLoading: true });
  expect(loadingOverlay.isShown).toBe(true);
  // Index 1 is the call to "next", since the hanging one holds index 0 and is never answered.
  answers[1]?.(200);
  await next;
  expect(loadingOverlay.isShown).toBe(false);
});
