import { closeImageSelectModal, closeModal } from "../../core/dialogs/dialogs";
import { isComputer } from "../../core/platform/platform";
import { CommonApi, type UploadFile } from "../../school/common/CommonApi";
import type { UploadedFileBean } from "../../school/common/commonBeans";
import { ActionSheet } from "../kit/ActionSheet";
import { useErrand } from "../kit/useErrand";
import { MediaPickerHelper } from "./MediaPickerHelper";
import type { OnPicked } from "./mediaRules";

interface Props {
  /** The caller opens camera and album itself, and closes the sheet. */
  isFromPractise?: boolean;
  onPhotograph?: () => void;
  onChoosealbum?: () => void;
  /** Receives the uploaded picture, when the sheet itself sends it. */
  uploaderSuccess?: (uploaded: UploadedFileBean[]) => unknown;
  /** The token of a learner whose sign-in is pending. */
  token?: string;
}

/** Asks where a picture shall come from. Callers with `isFromPractise` show it in the modal host for pictures. */
export function ImageAlertPicker({
  isFromPractise = false,
  onPhotograph,
  onChoosealbum,
  uploaderSuccess,
  token,
}: Props) {
  const upload = useErrand(async (_, files: UploadFile[]) => {
    if (files.length > 0) await uploaderSuccess?.(await CommonApi.uploadImages(files, { token }));
  });
  const photograph = () => {
    closeModal();
    void MediaPickerHelper.showOpenImageCamera(upload);
  };
  const chooseFromAlbum = () => {
    const closeAndUpload: OnPicked = (files) => {
      closeModal();
      return upload(files);
    };
    void MediaPickerHelper.showOpenImagePicker(closeAndUpload, undefined, false);
  };
  const cancel = () => {
    closeImageSelectModal();
    // The caller may itself stand in the other host.
    if (!isFromPractise) closeModal();
  };
  const entries: Record<string, (() => void) | undefined> = {
    拍照: isFromPractise ? onPhotograph : photograph,
    [isComputer() ? "选择图片" : "从手机相册选择"]: isFromPractise
      ? onChoosealbum
      : chooseFromAlbum,
    取消: cancel,
  };
  return <ActionSheet options={Object.keys(entries)} onPress={(option) => entries[option]?.()} />;
}
