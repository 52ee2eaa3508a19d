/*
 * Covers a page address that names a campus: it outranks the stored one and becomes current
 * without passing through `setCurrentSchool`, which would save it.
 */
import { StorageHelper } from "../../core/storage/StorageHelper";
import { SCHOOL } from "../common/storageKeys";
import { globalStore } from "../globalStore";
import { openStores } from "../testStores";

test("a link to a campus leaves the learner's choice stored, also when the home page asks for the list again", async () => {
  openStores();
  const { campusStore } = globalStore;
  const own = { currentSchool: { type: "school", id: 3 } };
  await StorageHelper.save(SCHOOL, own);
  window.history.pushState(null, "", "/?school_id=2#wechat_redirect");
  // Both overlapping runs have to settle on campus 2 from the address, not the stored 3.
  await Promise.all([campusStore.task(), campusStore.task()]);
  expect(campusStore.currentSchool).toMatchObject({ id: 2, school: "杭州文三校区" });
  expect(await StorageHelper.get(SCHOOL)).toEqual(own);
});
