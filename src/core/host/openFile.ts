import { isAndroid } from "../platform/platform";
import { NATIVE_PATH } from "./hostVocabulary";
import { NativeAction } from "./NativeAction";
import { openLink } from "./openLink";

/** Opens a file to look at: Android does so itself. */
export function openFile(uri: string): void {
  if (isAndroid() && uri) NativeAction.toNativePage(NATIVE_PATH.PREVIEW_DETAIL_PATH, { uri });
  else openLink(uri);
}
