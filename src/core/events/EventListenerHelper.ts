import { DeviceEventEmitter } from "react-native";

/**
 * The app's event bus: screens and stores that don't know each other talk through named events. It is the channel on
 * which the native host sends its own, so a listener hears both.
 */

export type Listener = (data?: unknown) => void;

export interface Subscription {
  remove(): void;
}

export function sendEvent(name: string, data?: unknown): void {
  DeviceEventEmitter.emit(name, data);
}

export function addEventListener(name: string, listener: Listener): Subscription {
  return DeviceEventEmitter.addListener(name, listener);
}

/** For an event of the native host; the listener receives the event's record. */
export const addNativeEventListener = addEventListener;
