import { globalStore } from "../../../school/globalStore";
import { openStores, signIn } from "../../../school/testStores";
import { ProfileStore } from "./ProfileStore";

test("a change shows at once; a refused one goes away and takes no other with it", async () => {
  const { school } = openStores();
  await signIn(school);
  const store = new ProfileStore();
  await store.load();
  const find = (attr: string) => {
    const attribute = store.attributes.find((one) => one.attr === attr);
    if (!attribute) throw new Error(`The school doesn't ask for ${attr}`);
    return { attribute, stored: store.storedValue(attribute).attr_val };
  };

  await school.answer({ path: "api/app/user", code: 201, msg: "系统繁忙", delay: 50 });
  const refused = store.saveValue(find("学历").attribute, { attr_val: "11" });
  const kept = store.saveValue(find("目前的职业").attribute, { attr_val: "会计" });
  expect([find("学历").stored, find("目前的职业").stored]).toEqual(["11", "会计"]);
  await kept;
  await expect(refused).rejects.toMatchObject({ msg: "系统繁忙" });
  expect([find("学历").stored, find("目前的职业").stored]).toEqual(["13", "会计"]);

  await store.saveNickname("小满");
  expect(globalStore.learner.userInfo.nickname).toBe("小满");
});
