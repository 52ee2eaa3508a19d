import { type HostComponent, requireNativeComponent, type ViewProps } from "react-native";
import { isIOS } from "../../core/platform/platform";

/** The button that signs in with Apple, which the iPhone host draws. */
export const IosAppleView: HostComponent<ViewProps> | null = isIOS()
  ? requireNativeComponent("WXCustomAppleView")
  : null;
