/*
 * Each `Portal` draws nothing itself but puts its children into one shared map, which `PortalHost`
 * observes and draws.
 */
import { observableShallow } from "mobx";
import { observer } from "mobx-react-lite";
import { Fragment, type ReactNode, useEffect, useId, useLayoutEffect } from "react";
import { makeStore } from "../../core/makeStore";

/** Lets a view stand anywhere and be drawn above the navigator. */

class Portals {
  nodes = new Map<string, ReactNode>();

  constructor() {
    // Shallow: changes of entries are observed, while the React nodes stay as they are.
    makeStore(this, { nodes: observableShallow });
  }

  set(key: string, node: ReactNode): void {
    this.nodes.set(key, node);
  }

  remove(key: string): void {
    this.nodes.delete(key);
  }
}

const portals = new Portals();

export function Portal({ children }: { children: ReactNode }) {
  const key = useId();
  // Without dependencies, so that every new drawing passes on the latest children.
  useLayoutEffect(() => portals.set(key, children));
  // Apart from the effect above, since removing at each update would move the entry to the end of
  // the map.
  useEffect(() => () => portals.remove(key), [key]);
  return null;
}

export const PortalHost = observer(function PortalHost() {
  return [...portals.nodes].map(([key, node]) => <Fragment key={key}>{node}</Fragment>);
});
