import { Dimensions, Platform, StatusBar } from "react-native";
import { isTablet } from "./device";
import { safeAreaBottom, safeAreaTop } from "./safeArea";
import { getWebUAInfo } from "./webEnvironment";

/** Where the app runs, and the sizes that follow from it. */

export const isIOS = () => Platform.OS === "ios";
export const isAndroid = () => Platform.OS === "android";
export const isWeb = () => Platform.OS === "web";

const windowSize = () => Dimensions.get("window");

export const isIosPad = () => Platform.OS === "ios" && Platform.isPad;
export const isNativePad = () => !isWeb() && isTablet();

/** Tablets and wide browser windows; sizes aren't scaled on them. */
export function isPad(): boolean {
  if (!isWeb()) return isTablet();
  return getWebUAInfo()?.iPad === true || windowSize().width >= 768;
}

/** A browser on a computer: there is a mouse, and no phone at hand. */
export const isComputer = (): boolean =>
  isWeb() && globalThis.matchMedia?.("(hover: hover) and (pointer: fine)").matches;

const NOTCHED_SIZES = [812, 896, 844, 926, 780];

const isIPhone = () => Platform.OS === "ios" && !Platform.isPad && !Platform.isTV;

export function isIphoneX(): boolean {
  if (!isIOS()) return false;
  if (safeAreaBottom() > 0) return true;
  const { width, height } = windowSize();
  return isIPhone() && (NOTCHED_SIZES.includes(height) || NOTCHED_SIZES.includes(width));
}

export const isIphone5SCE = () => isIPhone() && windowSize().height === 568;
export const isIphone678P = () => isIPhone() && windowSize().height === 736;

export function getStatusBarHeight(): number {
  if (isIOS()) return safeAreaTop() || (isIphoneX() ? 44 : 20);
  return (isAndroid() && StatusBar.currentHeight) || 0;
}

/** The window's width, snapped down to a breakpoint. */
export function getCriticalWidth(): number {
  const { width } = windowSize();
  return [1024, 768, 414, 375, 360].find((breakpoint) => width >= breakpoint) ?? 320;
}
