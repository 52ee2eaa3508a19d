import { showNoTitleAlert } from "../../core/dialogs/dialogs";
import type { MediaPickerHelper as PhonePicker } from "./MediaPickerHelper";
import {
  isContainImage,
  isVideoAllowed,
  type OnFailed,
  type OnPicked,
  PICTURE_TYPES,
} from "./mediaRules";
import { picks } from "./picks";

/** In a browser its file chooser takes the place of album and camera, for one file at a time. */
export const MediaPickerHelper: typeof PhonePicker = {
  showOpenImagePicker: (onPicked, onFailed) =>
    choose({ accept: PICTURE_TYPES.join(",") }, onFailed, (file) => {
      const isAllowed = isContainImage(file.type);
      if (!isAllowed) void showNoTitleAlert("请重新选择上传格式");
      return onPicked(isAllowed ? [file] : []);
    }),

  showOpenImageCamera: (onPicked, onFailed) =>
    choose({ accept: "image/*", capture: "environment" }, onFailed, (file) => onPicked([file])),

  showOpenVideoPicker: (onPicked, onFailed) =>
    choose({ accept: "video/*" }, onFailed, (file) => takeVideo(file, onPicked)),

  showOpenVideoCamera: (onPicked, onFailed) =>
    choose({ accept: "video/*", capture: "environment" }, onFailed, (file) =>
      takeVideo(file, onPicked),
    ),
};

async function takeVideo(file: File, onPicked: OnPicked): Promise<void> {
  if (isVideoAllowed(file.size)) await onPicked([file]);
}

/** Browsers open the chooser only while they handle a press, so nothing may be awaited before. */
async function choose(
  attributes: { accept: string; capture?: string },
  onFailed: OnFailed | undefined,
  use: (file: File) => void | Promise<void>,
): Promise<void> {
  const input = document.createElement("input");
  Object.assign(input, { type: "file", hidden: true, ...attributes });
  const file = await new Promise<File | undefined>((resolve) => {
    input.onchange = () => resolve(input.files?.[0]);
    input.oncancel = () => resolve(undefined);
    document.body.append(input);
    input.click();
  });
  input.remove();
  if (!file) {
    onFailed?.(new Error("Nothing was picked"));
    return;
  }
  picks.underWay++;
  try {
    await use(file);
  } finally {
    picks.underWay--;
  }
}
