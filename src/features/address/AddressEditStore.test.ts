/*
 * Checks how the address store saves when answers get lost, when two saves overlap and when
 * another device writes in between. The tests drive the store without a screen and then look at
 * the requests or at the data the school holds. `goBack` is replaced by a mock, since a call to it
 * is the sign that a save counted as done.
 */
import { globalRouter } from "../../core/router/RouterManager";
import { openStores, signIn } from "../../school/testStores";
import { AddressEditStore } from "./AddressEditStore";

test("an address whose answer is lost is saved once the school has it, and stays in the form until then", async () => {
  const { school } = openStores();
  await signIn(school);
  const goBack = jest.spyOn(globalRouter, "goBack").mockReturnValue();
  const before = Object.values((await school.data()).addresses);
  const store = new AddressEditStore({});
  // A copied address brings a mobile number that passes the store's check. Its id does no harm,
  // because only the form's own fields are sent.
  store.change({ ...before[0], user_name: "林爸爸" });

  const lost = { path: "api/app/address", method: "POST", status: 502, text: "" };
  await school.answer(lost);
  await store.save();
  expect(goBack).not.toHaveBeenCalled();

  // Only the name is given again; the other fields must still be in the draft after the failed
  // save.
  store.change({ user_name: "林妈妈" });
  // With `acts` the school stores the address although its answer is a 502. The store then finds
  // it in the list and goes back, so of two tries exactly one address is added.
  await school.answer({ ...lost, acts: true });
  await store.save();
  expect(goBack).toHaveBeenCalledTimes(1);
  expect(Object.keys((await school.data()).addresses)).toHaveLength(before.length + 1);
});

test("an address isn't taken for saved because another one has the same name, number and street", async () => {
  const { school } = openStores();
  await signIn(school);
  const goBack = jest.spyOn(globalRouter, "goBack").mockReset().mockReturnValue();
  const [known] = Object.values((await school.data()).addresses);
  const store = new AddressEditStore({});
  // A default of 2 isn't `YES`, so it is left out when the list is searched, and the district is
  // what tells the two addresses apart.
  store.change({ ...known, district_id: 110101, is_default: 2 });
  await school.answer({ path: "api/app/address", method: "POST", status: 502, text: "" });
  await store.save();
  expect(goBack).not.toHaveBeenCalled();
});

test("an address that is written while another one is being saved is sent, too", async () => {
  const { school } = openStores();
  await signIn(school);
  jest.spyOn(globalRouter, "goBack").mockReset().mockReturnValue();
  const [known] = Object.values((await school.data()).addresses);
  /** Each on a page of its own. */
  const saveOf = (user_name: string) => {
    const store = new AddressEditStore({});
    store.change({ ...known, user_name });
    return store.save();
  };
  // Both saves start before either is awaited, and both stores write to the draft named "new
  // address".
  await Promise.all([saveOf("林爸爸"), saveOf("林妈妈")]);
  const sent = await school.requests("POST", "/api/app/address");
  // An array must match in length and order, so this also rules out a third request.
  expect(sent.map(({ body }) => body)).toMatchObject([
    { user_name: "林爸爸" },
    { user_name: "林妈妈" },
  ]);
});

test("changes to an address go when they are left, and lie over what another device has saved meanwhile", async () => {
  const { school } = openStores();
  await signIn(school);
  const left = new AddressEditStore({ id: 1 });
  await left.load();
  // Never saved: the change lives in this store alone, and the second store must not see it.
  left.change({ mobile: "13900000001" });
  const store = new AddressEditStore({ id: 1 });
  await store.load();
  store.change({ user_name: "林爸爸" });
  await school.change({ addresses: { 1: { mobile: "13900000002" } } });
  await store.save();
  const [saved] = await school.requests("PUT", "/api/app/address/1");
  // The number is the one the other device saved after `load`, because the store reads the address
  // anew before it sends. The name comes from the changes laid over it.
  expect(saved?.body).toMatchObject({ user_name: "林爸爸", mobile: "13900000002" });
});

test("two changes to the address of an order, on two devices, both stay", async () => {
  const { school } = openStores();
  await signIn(school);
  // Asks for the order each time, since its address is different after a change.
  const order = async () => (await school.data()).orders[16];
  const { address } = (await order()) ?? {};
  const store = new AddressEditStore({ id: address?.id, orderId: 16 });
  await store.load();
  store.change({ user_name: "林爸爸" });
  const path = "api/app/myOrder/address/modify/16";
  await school.ask("PUT", path, { ...address, mobile: "13900000001" }, await school.openSession());
  await store.save();
  const both = { user_name: "林爸爸", mobile: "13900000001" };
  expect((await order())?.address).toMatchObject(both);
});
