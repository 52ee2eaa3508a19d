/*
 * Runs the profile store against the test school and compares what the store shows with what the
 * school holds. The stores must be opened and a learner signed in before `load` or `open`, since
 * the store is looked up by the present learner. Failing or slow answers are set up just before
 * the request they are meant for.
 */
import { overlays } from "../../../core/dialogs/overlays";
import { CommonApi } from "../../../school/common/CommonApi";
import { globalStore } from "../../../school/globalStore";
import { openStores, signIn } from "../../../school/testStores";
import { ProfileStore } from "./ProfileStore";

test("a change shows at once; a refused one is taken back, and no other one with it", async () => {
  const { school } = openStores();
  await signIn(school);
  const store = await ProfileStore.load();
  // Texts are typed on another page, which must share the store.
  const editor = await ProfileStore.open(true);
  // Reads the store anew on every call, so the same lookup gives the shown value before, during
  // and after a save.
  const find = (attr: string) => {
    const attribute = store.attributes.find((one) => one.attr === attr);
    if (!attribute) throw new Error(`The school doesn't ask for ${attr}`);
    return { attribute, stored: store.storedValue(attribute).attr_val };
  };

  await school.answer({ path: "api/app/user", code: 201, msg: "系统繁忙", delay: 50 });
  // Neither save is awaited yet: both values must show while the first request is still under way
  // and the second waits behind it.
  const refused = store.saveValue(find("学历").attribute, { attr_val: "11" });
  const kept = editor.saveValue(find("目前的职业").attribute, { attr_val: "会计" });
  expect([find("学历").stored, find("目前的职业").stored]).toEqual(["11", "会计"]);
  // `kept` settles after `refused`, as saves run one after the other. The rejection of `refused`
  // in the meantime isn't unhandled, because `save` puts a `catch` on the same promise to keep its
  // queue going.
  await kept;
  await expect(refused).rejects.toMatchObject({ msg: "系统繁忙" });
  expect([find("学历").stored, find("目前的职业").stored]).toEqual(["13", "会计"]);

  // The change takes effect although its answer is a 502. `save` then reads the user info again,
  // finds the new nickname there and counts the change as saved.
  await school.answer({ path: "api/app/user", acts: true, status: 502, text: "" });
  await store.saveNickname("小满");
  expect(globalStore.learner.userInfo.nickname).toBe("小满");

  // For an attribute the same look compares the attribute's own value, read with `readValue`, and
  // not the fields of the user.
  await school.answer({ path: "api/app/user", acts: true, status: 502, text: "" });
  await store.saveValue(find("学历").attribute, { attr_val: "11" });
  expect(find("学历").stored).toBe("11");
});

test("a change leaves all other values at the school as they are", async () => {
  const { school } = openStores();
  await signIn(school);
  const store = await ProfileStore.open(true);
  const values = async () => (await CommonApi.getUserInfo()).attr;
  const [, ...others] = await values();
  const [first] = store.attributes;
  if (first) await store.saveValue(first, { attr_val: "11" });
  expect(await values()).toEqual([expect.objectContaining({ attr_val_id: "11" }), ...others]);
});

test("what another device has changed meanwhile stays, and a look at it that fails holds nothing up", async () => {
  const { school } = openStores();
  await signIn(school);
  const store = await ProfileStore.open(true);
  const [first, , third] = store.attributes;
  if (!first || !third) throw new Error("The school asks for too little");
  const elsewhere = JSON.stringify([{ attr_id: third.id, attr_val_id: "教师" }]);
  // This goes past the store, in a session of its own, so the user info that the store knows is
  // now out of date.
  await school.ask("PUT", "api/app/user", { user_attr: elsewhere }, await school.openSession());
  // All values go out together. Without the fresh read before sending, the old value of the third
  // attribute would overwrite "教师".
  await store.saveValue(first, { attr_val: "11" });
  const saved = async () =>
    (await school.data()).learners[1]?.attr.map(({ attr_id, attr_val }) => [attr_id, attr_val]);
  expect(await saved()).toEqual(
    expect.arrayContaining([
      [first.id, "11"],
      [third.id, "教师"],
    ]),
  );

  // Now that fresh read fails. The save must go on with the values known so far, and without an
  // alert.
  await school.answer({ path: "api/app/userInfo", code: 301, msg: "系统繁忙" });
  await store.saveValue(first, { attr_val: "12" });
  expect(await saved()).toContainEqual([first.id, "12"]);
  expect(overlays.alerts).toEqual([]);
});

test("a change that waits to be saved isn't saved for the next learner", async () => {
  const { school } = openStores();
  await signIn(school);
  const store = await ProfileStore.load();
  await school.answer({ path: "api/app/user", delay: 50 });
  // The nickname waits behind the delayed request for the sex. When its turn comes, the second
  // learner is signed in, and it must end without being sent.
  const saved = [store.saveSex(3), store.saveNickname("小满")];
  await signIn(school, 2);
  await Promise.allSettled(saved);
  expect((await school.data()).learners[2]?.nickname).toBe("木易");
  expect((await ProfileStore.load()).user.nickname).toBe("木易");
});
