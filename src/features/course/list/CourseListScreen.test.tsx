/*
 * Checks that a course list which failed to load is fetched again when the learner signs in.
 */
import { act } from "@testing-library/react-native";
import { sendEvent } from "../../../core/events/EventListenerHelper";
import { LoginEvent } from "../../../school/login/loginVocabulary";
import { openStores } from "../../../school/testStores";
import { openScreen, wait } from "../../../shell/testApp";

test("courses that didn't come are asked for once after a sign-in", async () => {
  const { school } = openStores();
  await school.answer({ path: "api/app/courseBasis", status: 502 });
  await openScreen("courseList");
  await wait(1000);
  // Forgets the failed requests of the opening, so the count below starts at the sign-in.
  await school.forgetRequests();
  await act(async () => sendEvent(LoginEvent.LoginSuccess));
  await wait(1000);
  // Exactly one: none would mean no reload, and two a doubled one.
  expect(await school.requests("GET", "/api/app/courseBasis")).toHaveLength(1);
});
