import { lockAsync, OrientationLock } from "expo-screen-orientation";

/** Turns the phone's screen upright again, after a film that may have turned it. */
export function lockToPortrait(): void {
  // A phone that can't turn stays as it is.
  lockAsync(OrientationLock.PORTRAIT_UP).catch(() => {});
}
