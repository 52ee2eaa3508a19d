import { showToast } from "../../core/dialogs/dialogs";
import { NATIVE_PATH } from "../../core/host/hostVocabulary";
import { NativeAction } from "../../core/host/NativeAction";
import { openLink } from "../../core/host/openLink";
import { isAndroid, isWeb } from "../../core/platform/platform";
import { routeTo } from "../../core/router/RouterManager";

const PREVIEWABLE = [
  ".pdf",
  ".ppt",
  ".doc",
  ".xls",
  ".txt",
  ".png",
  ".jpg",
  ".jpeg",
  // Whatever stands on a web server is left to the page that opens it.
  "http",
];

/** Opens a file of a course, or a link, to look at. */
export function jumpToFileWebPage(uri: string, title: string): void {
  if (!PREVIEWABLE.some((part) => uri.includes(part))) showToast("当前格式不支持预览");
  else if (isWeb()) openLink(uri);
  else if (isAndroid()) NativeAction.toNativePage(NATIVE_PATH.PREVIEW_DETAIL_PATH, { uri, title });
  else routeTo("web", { uri, title });
}
