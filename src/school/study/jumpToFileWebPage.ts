import { showToast } from "../../core/dialogs/dialogs";
import { openFile } from "../../core/host/openFile";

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
  else openFile({ uri, title });
}
