import { type HostComponent, requireNativeComponent, type ViewProps } from "react-native";
import { isIOS } from "../../core/platform/platform";

/** Views that the native host draws. A browser has none of them. */

type HostView = HostComponent<ViewProps> | null;

/** The button that signs in with Apple. */
export const IosAppleView: HostView = isIOS() ? requireNativeComponent("WXCustomAppleView") : null;

export const RCTVideo: HostView = requireNativeComponent("SvlVideoView");
