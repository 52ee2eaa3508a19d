import type { ImagePickerAsset, ImagePickerOptions, ImagePickerResult } from "expo-image-picker";
import { showNoTitleAlert } from "../../core/dialogs/dialogs";
import { errand, stayHere } from "../../core/errand";
import { offerSettings } from "../../core/host/offerSettings";
import { isAndroid } from "../../core/platform/platform";
import type { UploadFile } from "../../school/common/CommonApi";
import { PickerImgaeOptions } from "../../school/common/constants";
import { blankPhoneFile } from "./blankPhoneFile";
import { isContainImage, isVideoAllowed, type OnFailed, type OnPicked } from "./mediaRules";
import { picks } from "./picks";

/** The phone's album and camera. What the learner picks there becomes files that can be uploaded. */
export const MediaPickerHelper = {
  /** Pictures that the server doesn't take are left out, and the learner is told. */
  showOpenImagePicker: (onPicked: OnPicked, onFailed?: OnFailed, multiple = true) =>
    pick(
      openAlbum({ mediaTypes: "images", allowsMultipleSelection: multiple }),
      onFailed,
      (all) => {
        const allowed = all.filter(isPictureAllowed);
        if (allowed.length < all.length) void showNoTitleAlert("请重新选择上传格式");
        return onPicked(allowed.map(pictureFile));
      },
    ),

  showOpenImageCamera: (onPicked: OnPicked, onFailed?: OnFailed) =>
    pick(openCamera({ mediaTypes: "images" }), onFailed, ([picture]) =>
      onPicked(picture ? [pictureFile(picture)] : []),
    ),

  showOpenVideoPicker: (onPicked: OnPicked, onFailed?: OnFailed) =>
    pick(openAlbum({ mediaTypes: "videos" }), onFailed, ([video]) => takeVideo(video, onPicked)),

  showOpenVideoCamera: (onPicked: OnPicked, onFailed?: OnFailed) =>
    pick(openCamera({ mediaTypes: "videos" }), onFailed, ([video]) => takeVideo(video, onPicked)),
};

type Use = (picked: ImagePickerAsset[]) => void | Promise<void>;

const pick = errand(
  async (_, choice: Promise<ImagePickerResult>, onFailed: OnFailed | undefined, use: Use) => {
    const end = picks.begin();
    try {
      const { canceled, assets } = await choice;
      if (canceled) {
        onFailed?.(new Error("Nothing was picked"));
        return;
      }
      // One by one: nine large photos at once may be too much for a phone. An iPhone makes its photos anew.
      for (const { uri, type } of assets)
        if (isAndroid() || type === "video") await blankPhoneFile(uri, type ?? "");
      await use(assets);
    } catch (failure) {
      // A picture that the phone keeps in the cloud can't be read without a network.
      onFailed?.(failure);
      throw failure;
    } finally {
      end();
    }
  },
);

async function openAlbum(options: ImagePickerOptions): Promise<ImagePickerResult> {
  const album = await import("expo-image-picker");
  return album.launchImageLibraryAsync({
    ...commonOptions(),
    ...options,
    selectionLimit: PickerImgaeOptions.maxFiles,
    // An iPhone then turns its own kind of picture into one that the server takes.
    preferredAssetRepresentationMode:
      album.UIImagePickerPreferredAssetRepresentationMode.Compatible,
  });
}

async function openCamera(options: ImagePickerOptions): Promise<ImagePickerResult> {
  const here = stayHere();
  const camera = await import("expo-image-picker");
  const { granted } = await camera.requestCameraPermissionsAsync();
  if (!granted) {
    here(() => offerSettings("相机"));
    return { canceled: true, assets: null };
  }
  return camera.launchCameraAsync({ ...commonOptions(), ...options });
}

/** Android sends files by their path, an iPhone by their content. */
const commonOptions = (): ImagePickerOptions => ({
  quality: PickerImgaeOptions.compressImageQuality,
  base64: !isAndroid(),
});

/** An iPhone gives the content of every picture as JPEG, whatever the album holds. */
const isPictureAllowed = ({ mimeType }: ImagePickerAsset) =>
  !isAndroid() || isContainImage(mimeType ?? "");

const contentUrl = (type: string, base64?: string | null) => `data:${type};base64,${base64}`;

const pictureFile = ({ uri, base64 }: ImagePickerAsset): UploadFile =>
  isAndroid()
    ? { uri, type: "image/*", name: "image.png" }
    : { uri: contentUrl("image/jpeg", base64), type: "multipart/form-data", name: "image.png" };

async function takeVideo(video: ImagePickerAsset | undefined, onPicked: OnPicked): Promise<void> {
  if (video && isVideoAllowed(video.fileSize)) await onPicked([await videoFile(video)]);
}

async function videoFile({ uri, mimeType, fileName }: ImagePickerAsset): Promise<UploadFile> {
  // Some albums don't tell the type, without which the form can't be sent.
  const type = mimeType ?? "video/mp4";
  if (isAndroid()) return { uri, type, name: "video.mp4" };
  const { File } = await import("expo-file-system");
  return {
    uri: contentUrl(type, await new File(uri).base64()),
    type: "multipart/form-data",
    name: fileName?.includes(".MOV") ? fileName.replace(".MOV", ".mp4") : "video.mp4",
  };
}
