import type { RootStore } from "./RootStore";

/**
 * The stores that live as long as the app. Only types are imported here, so that every module may read the
 * stores without import cycles; read it inside functions, since it is filled at start-up.
 */
export let globalStore: RootStore;

export function setGlobalStore(store: RootStore): void {
  globalStore = store;
}
