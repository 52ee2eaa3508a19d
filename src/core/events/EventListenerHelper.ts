import { DeviceEventEmitter } from "react-native";
import { hostModules } from "../platform/hostModules";
import { isIOS } from "../platform/platform";

/**
 * The app's event bus: screens and stores that don't know each other talk through named events. It is the channel on
 * which the native host sends its own, so a listener hears both.
 */

/**
 * Every event by its name, with the data that it carries. It is named with its subject, on the lowest floor that sends
 * or hears it:
 *
 *   export const PAY_END_EVENT = "PAY_END_EVENT";
 *   declare module "../../core/events/EventListenerHelper" {
 *     interface Events { [PAY_END_EVENT]: { id: Id } }
 *   }
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by those who name events
export interface Events {}

export type EventName = keyof Events;

type Data<Name extends EventName> = undefined extends Events[Name]
  ? [data?: Events[Name]]
  : [data: Events[Name]];

export interface Subscription {
  remove(): void;
}

export function sendEvent<Name extends EventName>(name: Name, ...[data]: Data<Name>): void {
  DeviceEventEmitter.emit(name, data);
}

export function addEventListener<Name extends EventName>(
  name: Name,
  listener: (data: Events[Name]) => void,
): Subscription {
  return DeviceEventEmitter.addListener(name, listener);
}

/** For an event of the native host, which may send anything. */
export function addNativeEventListener(
  name: string,
  listener: (data: unknown) => void,
): Subscription {
  const subscription = DeviceEventEmitter.addListener(name, listener);
  // An iOS module sends its events only while it knows of listeners.
  const senders = isIOS() ? [hostModules.AppActionModule, hostModules.liveModule] : [];
  for (const sender of senders) sender?.addListener?.(name);
  return {
    remove() {
      subscription.remove();
      for (const sender of senders) sender?.removeListeners?.(1);
    },
  };
}
