import { DeviceEventEmitter } from "react-native";

/** Where the events of the native host arrive. */
export const hostEvents = {
  addListener(name: string, listener: (data?: unknown) => void): { remove(): void } {
    return DeviceEventEmitter.addListener(name, listener);
  },
};
