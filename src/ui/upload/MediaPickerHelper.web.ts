/*
 * Answers the same four calls as the phone's picker by opening a file chooser, and passes the
 * chosen file on after checking its type or size.
 */
import { showNoTitleAlert } from "../../core/dialogs/dialogs";
import { chooseFile } from "./chooseFile";
import type { MediaPickerHelper as PhonePicker } from "./MediaPickerHelper";
import { isContainImage, isVideoAllowed, type OnPicked, PICTURE_TYPES } from "./mediaRules";

/** In a browser its file chooser takes the place of album and camera, for one file at a time. */
export const MediaPickerHelper: typeof PhonePicker = {
  showOpenImagePicker: (onPicked, onFailed) =>
    chooseFile({ accept: PICTURE_TYPES.join(",") }, onFailed, (file) => {
      // `accept` only suggests, so the type is checked again. A refused picture still leads to
      // `onPicked`, with an empty list.
      const isAllowed = isContainImage(file.type);
      if (!isAllowed) void showNoTitleAlert("请重新选择上传格式");
      return onPicked(isAllowed ? [file] : []);
    }),

  showOpenImageCamera: (onPicked, onFailed) =>
    chooseFile({ accept: "image/*", capture: "environment" }, onFailed, (file) => onPicked([file])),

  showOpenVideoPicker: (onPicked, onFailed) =>
    chooseFile({ accept: "video/*" }, onFailed, (file) => takeVideo(file, onPicked)),

  showOpenVideoCamera: (onPicked, onFailed) =>
    chooseFile({ accept: "video/*", capture: "environment" }, onFailed, (file) =>
      takeVideo(file, onPicked),
    ),
};

/**
 * Over the limit, `isVideoAllowed` shows the toast and neither callback is called.
 */
async function takeVideo(file: File, onPicked: OnPicked): Promise<void> {
  if (isVideoAllowed(file.size)) await onPicked([file]);
}
