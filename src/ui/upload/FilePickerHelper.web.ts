/*
 * Gives browsers the phone picker's interface through a file dialog, and passes a chosen file on
 * only if the document rules allow it.
 */
import { chooseFile } from "./chooseFile";
import { DOCUMENT_TYPES, isDocumentAllowed } from "./documentRules";
import type { FilePickerHelper as PhonePicker } from "./FilePickerHelper";

export const FilePickerHelper: typeof PhonePicker = {
  showOpenFilePicker: (onPicked, onFailed) =>
    chooseFile({ accept: DOCUMENT_TYPES }, onFailed, async (file) => {
      if (isDocumentAllowed(file)) await onPicked([file]);
    }),
};
