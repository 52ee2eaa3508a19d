/*
 * Checks that `getInfo` yields the same flat list of messages whichever of three shapes
 * `communicate` has.
 */
import { openStores, signIn } from "../testStores";
import { CommunicateApi } from "./CommunicateApi";

const [first, second] = [{ id: 1 }, { id: 2 }];

// Bare records survive too, since `flat` opens arrays only; `{ id: 1 }` comes out as it went in.
test.each([
  ["by name", { "2026-03-08": [first], "2026-03-09": [second] }],
  ["as a list", [[first], [second]]],
  ["without groups", [first, second]],
])("messages that come %s are all there", async (_, communicate) => {
  const { school } = openStores();
  await signIn(school);
  await school.answer({ path: "api/app/oto/communicate/index", data: { communicate } });
  const parties = { oto_course_id: 1, teacher_id: 1, user_id: 1 };
  expect((await CommunicateApi.getInfo(parties)).records).toMatchObject([first, second]);
});
