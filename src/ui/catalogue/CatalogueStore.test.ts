/*
 * Drives a `CatalogueStore` against the school that the test stores open, and checks which request
 * parameters come out of its tabs, filter and sorting. Each test has a store of its own.
 * `loadClassify` gives back nothing to await, so a test must wait for the school to settle before
 * it looks at the tabs.
 */
import { openStores } from "../../school/testStores";
import { CatalogueStore, SORTS } from "./CatalogueStore";

async function openList() {
  const { school } = openStores();
  const store = new CatalogueStore(2);
  const load = async () => {
    store.loadClassify();
    await school.settled();
  };
  await load();
  return { store, load };
}

const params = (store: CatalogueStore) => store.attributeParams(store.currentListNumber);

test("tabs, filter and request follow each other", async () => {
  const { store, load } = await openList();
  expect(store.tabs.map(({ text }) => text)).toEqual(
    "全部 财会 教师资格 公考 考研 建造工程 职业技能 健康生活".split(" "),
  );
  expect(params(store)).toEqual({});

  store.setFilter([0, 2]);
  // Tab 0 gives the 0, and index 2 of the next group the 23.
  expect(params(store)).toEqual({ attr_val_id: "0,23" });
  // The learner has signed in.
  await load();
  expect([params(store), store.filterData.selectIndex]).toEqual([{ attr_val_id: "0,23" }, [0, 2]]);
  store.setCurrentListNumber(3);
  expect(params(store)).toEqual({ attr_val_id: "13,23" });
  expect(store.filterData.selectIndex).toEqual([3, 2]);

  // Nothing chosen in the group of the tabs.
  store.setFilter([-1, 1]);
  // A tab index of -1 is raised to 0, and index 1 gives 22.
  expect([store.currentListNumber, params(store)]).toEqual([0, { attr_val_id: "0,22" }]);
  store.setFilter([]);
  // After a reset the filter counts as touched, so tab 0 sends its id instead of the empty request
  // of the beginning.
  expect(params(store)).toEqual({ attr_val_id: 0 });
  expect(store.filterData.selectIndex).toEqual([0, -1]);
});

test("the price turns round at every press", async () => {
  const { store } = await openList();
  const [, newest, , price] = SORTS;
  const orders = [price, price, price, newest, price].map((by) => {
    if (by) store.setCurrentSortId(by);
    return store.currentSortId;
  });
  // Price turns from 3 to 4 only while 3 is current, so after another sort it begins at 3 again.
  expect(orders).toEqual([3, 4, 3, 1, 3]);
});

test("without attributes there is one list of everything", async () => {
  const { school } = openStores();
  await school.answer({ path: "api/app/attribute/2", code: 500 });
  const store = new CatalogueStore(2);
  store.loadClassify();
  await school.settled();
  // A failed request ends the waiting too, with "全部" as the only tab.
  expect([store.isReady, store.tabs.length, params(store)]).toEqual([true, 1, {}]);
});
