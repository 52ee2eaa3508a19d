import { showToast } from "../../core/dialogs/dialogs";
import { MAX_VIDEO_SIZE } from "./mediaRules";

/** What a browser offers to choose from. */
export const DOCUMENT_TYPES =
  ".docx,.doc,.pdf,.ppt,.pps,.txt,.xls,.xlc,.xlt,.xlsx,.pptx,.png,.jpg,.jpeg";

export function isDocumentAllowed({ size, type }: { size: number; type: string }): boolean {
  if (size > MAX_VIDEO_SIZE * 1_000_000) {
    showToast(`附件最大支持${MAX_VIDEO_SIZE}M,请重新选择附件`);
    return false;
  }
  // Some phones don't tell the type, and the document may be a good one.
  if (!type.includes("*/")) return true;
  showToast("不支持此类型,请重新选择附件");
  return false;
}
