import { lockAsync, OrientationLock, unlockAsync } from "expo-screen-orientation";
import { isTablet } from "./device";

/** Turns the phone's screen upright again, after a film that may have turned it. */
export function lockToPortrait(): void {
  // A phone that can't turn stays as it is.
  lockAsync(OrientationLock.PORTRAIT_UP).catch(() => {});
}

/** Lets a phone be turned, for a film on the whole screen; gives what ends that. Tablets turn everywhere. */
export function letTurn(): () => void {
  if (isTablet()) return () => {};
  unlockAsync().catch(() => {});
  return lockToPortrait;
}
