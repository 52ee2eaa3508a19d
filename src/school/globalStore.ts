import type { RootStore } from "./RootStore";

/**
 * The stores of the school that is open. Only types are imported here, so that every module may read the stores without
 * import cycles; read it inside functions, since it is filled at start-up, and anew for every school.
 */
export let globalStore: RootStore;

export function setGlobalStore(store: RootStore): void {
  globalStore = store;
}
