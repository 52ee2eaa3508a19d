import { observer } from "mobx-react-lite";
import { useLayoutEffect, useState } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { readFile } from "../../core/beans";
import {
  closeImageSelectModal,
  IMAGE_MODAL_KEY,
  showBottomModal,
} from "../../core/dialogs/dialogs";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import type { UploadFile } from "../../school/common/CommonApi";
import { Image } from "../kit/Image";
import { ImagePicker } from "../kit/ImagePicker";
import { Text } from "../kit/Text";
import { useErrand } from "../kit/useErrand";
import { ImageAlertPicker } from "./ImageAlertPicker";
import { MediaPickerHelper } from "./MediaPickerHelper";
import type { OnPicked } from "./mediaRules";
import { type UploadedPicture, UploaderStore } from "./UploaderStore";

type Pictures = readonly UploadedPicture[];

interface Props {
  /**
   * Pictures that are there already; others take the place of all that are shown. A function where they outlive the grid:
   * the learner may leave while one is on its way, come back and add another.
   */
  uploaderImages?: Pictures | (() => Pictures);
  /** 0 sets no limit. */
  maxCount?: number;
  /** The heading "图片". */
  showTip?: boolean;
  itemStyle?: StyleProp<ViewStyle>;
  /** The token of a learner whose sign-in is pending. */
  token?: string;
  /** Called when an upload begins and when it has ended, well or not: whether one is under way. */
  onUploading?: (isUploading: boolean) => void;
  onUploadComplete?: (pictures: Pictures) => void;
  onDelete?: (pictures: Pictures) => void;
}

/** Pictures that are uploaded as soon as they are chosen, in a grid with a tile that adds more. */
export const ImageUploader = observer(function ImageUploader({
  uploaderImages,
  maxCount = 9,
  showTip = true,
  itemStyle,
  token,
  onUploading,
  onUploadComplete,
  onDelete,
}: Props) {
  const [store] = useState(() => new UploaderStore());
  const given = typeof uploaderImages === "function" ? uploaderImages() : uploaderImages;
  // Callers may give a new array with the same pictures at every drawing.
  useLayoutEffect(() => {
    if (given) store.setPictures(given);
  }, [JSON.stringify(given)]);

  const upload = useErrand(async (_, files: UploadFile[]) => {
    if (files.length === 0) return;
    onUploading?.(true);
    try {
      const added = await store.send(files, { token });
      const now = typeof uploaderImages === "function" ? uploaderImages() : store.pictures;
      store.setPictures([...now, ...added].slice(0, maxCount || undefined));
    } finally {
      onUploading?.(store.isBusy);
    }
    onUploadComplete?.(store.pictures);
  });
  const from = (open: (onPicked: OnPicked) => void) => () => {
    closeImageSelectModal();
    open(upload);
  };
  const add = () =>
    showBottomModal(
      <ImageAlertPicker
        isFromPractise
        onPhotograph={from(MediaPickerHelper.showOpenImageCamera)}
        onChoosealbum={from(MediaPickerHelper.showOpenImagePicker)}
      />,
      undefined,
      IMAGE_MODAL_KEY,
    );
  const remove = (index: number) => {
    store.remove(index);
    onDelete?.(store.pictures);
  };
  return (
    <View>
      {showTip ? (
        <View style={styles.head}>
          <Image picture="module_common_upload_image_icon" style={styles.icon} />
          <Text style={styles.title}>图片</Text>
        </View>
      ) : null}
      <ImagePicker
        pictures={store.pictures.map(({ path }) => readFile(path))}
        maxCount={maxCount}
        isBusy={store.isBusy}
        itemStyle={itemStyle}
        onAdd={add}
        onDelete={remove}
      />
    </View>
  );
});

const styles = ScaledStyleSheet.create({
  head: { ...globalStyles.rowItemCenter, marginBottom: 15 },
  icon: { width: 18, height: 18, marginRight: 6 },
  title: { fontSize: 15, fontWeight: "bold", color: globalColors.titleColor },
});
