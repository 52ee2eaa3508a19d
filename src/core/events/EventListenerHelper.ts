import { hostEvents } from "../host/hostEvents";

/** The app's own event bus: screens and stores that don't know each other talk through named events. */

export type Listener = (data?: unknown) => void;

export interface Subscription {
  remove(): void;
}

const listeners = new Map<string, Set<Listener>>();

export function sendEvent(name: string, data?: unknown): void {
  for (const listener of [...(listeners.get(name) ?? [])]) listener(data);
}

export function addEventListener(name: string, listener: Listener): Subscription {
  // A listener of its own for each subscription, so that one `remove` never ends another.
  const own: Listener = (data) => listener(data);
  const named = listeners.get(name) ?? new Set();
  listeners.set(name, named.add(own));
  return {
    remove() {
      named.delete(own);
      if (named.size === 0 && listeners.get(name) === named) listeners.delete(name);
    },
  };
}

/** Listens to an event of the native host; the listener receives the event's record. */
export function addNativeEventListener(name: string, listener: Listener): Subscription {
  return hostEvents.addListener(name, listener);
}
