import { Linking } from "react-native";
import { isAndroid } from "../platform/platform";
import { routeTo } from "../router/RouterManager";
import { isAppLink } from "./appLinks";
import { NATIVE_PATH } from "./hostVocabulary";
import { NativeAction } from "./NativeAction";

/** What Android's web view can't show; the host has a page for it. */
const DOCUMENT = /\.(pdf|docx?|pptx?|xlsx?)(?=$|[?#])/i;

/** Opens an address in the app's own web page. */
export function openLink(url: string): void {
  if (isAppLink(url)) void openAppLink(url);
  else if (isAndroid() && DOCUMENT.test(url))
    NativeAction.toNativePage(NATIVE_PATH.PREVIEW_DETAIL_PATH, { uri: url });
  else if (url) routeTo("web", { uri: url });
}

/** Opens an address in a window of its own where there are windows, which a phone doesn't have. */
export const openWindow = openLink;

/** Opens an address with the app that handles it. */
export async function openAppLink(url: string): Promise<void> {
  if (!url) return;
  try {
    // Without `canOpenURL` before it: that says no for every app that the host doesn't name.
    await Linking.openURL(url);
  } catch {
    // On an iPhone there is nothing else to offer.
    if (isAndroid()) NativeAction.openUrlInExternalBrowser(url);
  }
}
