/*
 * Checks that a store keeps one observable bean per id, both when records are merged and when a
 * second store refills it from storage.
 */
import AsyncStorage from "@react-native-async-storage/async-storage";
import { autorun } from "mobx";
import { DetailMapStore, TestBean } from "./MapStore";

/**
 * The timer fires only after promise callbacks already queued, so the unawaited restore can move
 * on.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 0));
let store: DetailMapStore<TestBean>;

beforeEach(async () => {
  await AsyncStorage.clear();
  store = new DetailMapStore(TestBean);
});

test("a list row and a detail screen show the same bean", () => {
  const bean = store.createObserveData({ id: 1, name: "a", age: 3 });
  const ages: number[] = [];
  const stop = autorun(() => ages.push(bean.age));
  // This record has no name, so merging keeps "a"; autorun pushed 3 at once and now pushes 4.
  expect(store.createObserveData({ id: 1, age: 4 })).toBe(bean);
  store.save({ id: 1, age: 5 });
  stop();
  expect(ages).toEqual([3, 4, 5]);
  expect(bean.name).toBe("a");
  expect(store.get(2)).toEqual({});
});

test("a stored bean is there at once and filled later", async () => {
  store.saveSerialize({ id: 1, age: 7 }, "test1");
  // Its map starts empty, so age is the class's 0 until the stored 7 is merged.
  const restarted = new DetailMapStore(TestBean);
  const bean = restarted.getSerialize(1, "test1", true);
  expect(bean.age).toBe(0);
  await settle();
  expect(bean.age).toBe(7);
  expect(restarted.getSerialize(1, "test1")).toBe(bean);
  expect(await AsyncStorage.getItem("test1")).toBeNull();
});
