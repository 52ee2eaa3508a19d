import { isAndroid, isWeb } from "../platform/platform";
import { routeTo } from "../router/RouterManager";
import type { ParamsOf } from "../router/routes";
import { NATIVE_PATH } from "./hostVocabulary";
import { NativeAction } from "./NativeAction";
import { openLink } from "./openLink";

/** Shows a file. Android's host has a page of its own for that; an iPhone's page can keep the file that `kept` names. */
export function openFile(
  file: { uri: string; title?: string },
  kept?: Omit<ParamsOf<"web">, "uri" | "title">,
): void {
  if (!file.uri) return;
  if (isWeb()) openLink(file.uri);
  else if (isAndroid()) NativeAction.toNativePage(NATIVE_PATH.PREVIEW_DETAIL_PATH, file);
  else routeTo("web", { ...file, ...kept });
}
