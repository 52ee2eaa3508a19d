import { actionBound, isObservable, makeObservable, observableShallow } from "mobx";
import { type BeanClass, type Id, isRecord, type PlainRecord } from "./beans";
import { makeStore } from "./makeStore";
import { StorageHelper } from "./storage/StorageHelper";

export class MapStore<T extends object> {
  data = new Map<Id, T>();

  constructor() {
    makeObservable(this, { data: observableShallow, set: actionBound });
  }

  /** An empty record for a key that isn't there. */
  get(key: Id): Partial<T> {
    return this.data.get(key) ?? {};
  }

  set(key: Id, value: T): void {
    this.data.set(key, value);
  }

  has(key: Id): boolean {
    return this.data.has(key);
  }
}

/** One observable bean for each id, so that a list and a detail screen show the same one. */
export class DetailMapStore<T extends object> extends MapStore<T> {
  constructor(
    readonly tClass: BeanClass<T>,
    readonly uniqueKey = "id",
  ) {
    super();
    makeObservable(this, { createObserveData: actionBound, getSerialize: actionBound });
  }

  /** The bean of the record's id, with the record's fields. */
  createObserveData(record: object): T {
    const key = (record as PlainRecord)[this.uniqueKey] as Id;
    const bean = this.data.get(key) ?? this.createBean(key);
    return Object.assign(bean, record);
  }

  save(record: object): void {
    this.createObserveData(record);
  }

  saveSerialize(record: object, storageKey: string): void {
    this.save(record);
    StorageHelper.save(storageKey, record);
  }

  /** The bean of an id. A new one is filled later, from what `saveSerialize` has stored. */
  getSerialize(id: Id, storageKey: string, isClearedAfter = false): T {
    const known = this.data.get(id);
    if (known) return known;
    void this.restore(storageKey, isClearedAfter);
    return this.createBean(id);
  }

  clearSerialize(storageKey: string): void {
    StorageHelper.deleteItem(storageKey);
  }

  private createBean(key: Id): T {
    const bean = new this.tClass();
    if (!isObservable(bean)) console.warn(`${this.tClass.name} is not observable`);
    this.set(key, bean);
    return bean;
  }

  private async restore(storageKey: string, isClearedAfter: boolean): Promise<void> {
    const stored = await StorageHelper.get(storageKey);
    if (isRecord(stored) && this.uniqueKey in stored) this.createObserveData(stored);
    if (isClearedAfter) this.clearSerialize(storageKey);
  }
}

/** What the demo screens keep in one. */
export class TestBean {
  id = 0;
  name = "";
  age = 0;

  constructor() {
    makeStore(this);
  }

  testAddAge(): number {
    return this.age + 10;
  }
}
