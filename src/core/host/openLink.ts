import { Linking } from "react-native";
import { isAndroid } from "../platform/platform";
import { routeTo } from "../router/RouterManager";
import { NativeAction } from "./NativeAction";

/** Opens an address in the app's own web page. */
export function openLink(url: string): void {
  if (url) routeTo("web", { uri: url });
}

/** Opens an address beside the page, where there are windows. */
export const openWindow = openLink;

/** Opens an address with the app that handles it. */
export async function openAppLink(url: string): Promise<void> {
  if (!url) return;
  try {
    if (await Linking.canOpenURL(url)) await Linking.openURL(url);
    else if (isAndroid()) NativeAction.openUrlInExternalBrowser(url);
  } catch {
    // Nothing on the phone opens it, and there is nothing else to offer.
  }
}
