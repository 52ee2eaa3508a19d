import { isAndroid } from "../platform/platform";
import { NATIVE_PATH } from "./hostVocabulary";
import { NativeAction } from "./NativeAction";
import { openLink } from "./openLink";

/** Shows a file. Android's host has a page of its own for that. */
export function openFile(uri: string): void {
  if (isAndroid() && uri) NativeAction.toNativePage(NATIVE_PATH.PREVIEW_DETAIL_PATH, { uri });
  else openLink(uri);
}
