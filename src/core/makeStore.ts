import { type AnnotationsMap, makeAutoObservable } from "mobx";

/**
 * Every store calls this in its constructor. Whoever reads a field hears when it gets another value; what is changed in
 * place, such as a `Map`, is named: `{ counts: observable }`. Methods may be handed on without their store.
 */
export function makeStore<Store extends object, Private extends PropertyKey = never>(
  store: Store,
  own?: AnnotationsMap<Store, Private>,
): void {
  makeAutoObservable<Store, Private>(store, own, { autoBind: true, deep: false });
}
