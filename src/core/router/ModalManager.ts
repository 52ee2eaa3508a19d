import { createAtom } from "mobx";

/** What each route opened over itself, so that it closes when the route leaves the stack. */

interface RouteRecord {
  routeKey: string;
  closeAll: (() => void)[];
}

let records: RouteRecord[] = [];
const moves = createAtom("moves");

export const ModalManager = {
  /** Takes the keys of the routes that are on the stack now. */
  setRouteKeys(keys: string[]): void {
    const left = records.filter((record) => !keys.includes(record.routeKey)).reverse();
    records = keys.map(
      (routeKey) =>
        records.find((record) => record.routeKey === routeKey) ?? { routeKey, closeAll: [] },
    );
    moves.reportChanged();
    for (const { closeAll } of left) for (const close of closeAll) close();
  },

  /** Closes what a route has opened, though it stays on the stack. */
  closeAllOf(routeKey: string | undefined): void {
    const closeAll = records.find((record) => record.routeKey === routeKey)?.closeAll.splice(0);
    for (const close of closeAll ?? []) close();
  },

  /** Has MobX look again whenever another page may be on top. */
  watchMoves(): void {
    moves.reportObserved();
  },

  closeWith(routeKey: string | undefined, close: () => void): void {
    records.find((record) => record.routeKey === routeKey)?.closeAll.push(close);
  },
};
