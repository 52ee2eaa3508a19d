/*
 * Checks by the page numbers the school was asked for that a sign-in fetches again the pages
 * already loaded.
 */
import { act } from "@testing-library/react-native";
import { sendEvent } from "../../../core/events/EventListenerHelper";
import { LoginEvent } from "../../../school/login/loginVocabulary";
import { openStores } from "../../../school/testStores";
import { openScreen, wait } from "../../../shell/testApp";

test("after a sign-in the micro-lessons load again in their places, as far as they were read", async () => {
  const { school } = openStores();
  const asked = async () =>
    (await school.requests("GET", "/api/app/smallCourse/index")).map(({ query }) => query.page);
  await openScreen("smallVideo");
  await wait(1000);
  expect(await asked()).toEqual(["1", "2"]);
  // Both replies take 2000 ms but the check comes after 1000, so it passes only if page 2 is asked
  // for without waiting for the answer to page 1.
  await school.answer({ path: "api/app/smallCourse/index", delay: 2000, times: 2 });
  await act(async () => sendEvent(LoginEvent.LoginSuccess));
  await wait(1000);
  expect(await asked()).toEqual(["1", "2", "1", "2"]);
});
