import { observer } from "mobx-react-lite";
import { useRef, useState } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { readFile } from "../../core/beans";
import {
  closeImageSelectModal,
  IMAGE_MODAL_KEY,
  showBottomModal,
} from "../../core/dialogs/dialogs";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { CommonApi, type UploadFile } from "../../school/common/CommonApi";
import { Image } from "../kit/Image";
import { ImagePicker } from "../kit/ImagePicker";
import { Text } from "../kit/Text";
import { useErrand } from "../kit/useErrand";
import { ImageAlertPicker } from "./ImageAlertPicker";
import { MediaPickerHelper } from "./MediaPickerHelper";
import type { OnPicked } from "./mediaRules";

/** A picture that the server has. */
export interface UploadedPicture {
  /** The picture's address on the server. */
  path: string;
  /** The learner's name of the file. */
  name: string;
}

type Pictures = readonly UploadedPicture[];

interface Props {
  /** Asked again once an upload has ended: others may have come or gone meanwhile, also in a grid that was opened anew. */
  pictures: () => Pictures;
  onChange: (pictures: Pictures) => void;
  /** 0 sets no limit. */
  maxCount?: number;
  /** The heading "图片". */
  showTip?: boolean;
  itemStyle?: StyleProp<ViewStyle>;
  /** The token of a learner whose sign-in is pending. */
  token?: string;
  /** Called when an upload begins and when it has ended, well or not: whether one is under way. */
  onUploading?: (isUploading: boolean) => void;
}

/** Pictures that are uploaded as soon as they are chosen, in a grid with a tile that adds more. */
export const ImageUploader = observer(function ImageUploader({
  pictures,
  onChange,
  maxCount = 9,
  showTip = true,
  itemStyle,
  token,
  onUploading,
}: Props) {
  const shown = pictures();
  const latest = useRef(pictures);
  latest.current = pictures;
  const uploads = useRef(0);
  const [isBusy, setBusy] = useState(false);
  const countUploads = (change: number) => {
    uploads.current += change;
    setBusy(uploads.current > 0);
    onUploading?.(uploads.current > 0);
  };

  const upload = useErrand(async (_, files: UploadFile[]) => {
    if (files.length === 0) return;
    countUploads(1);
    try {
      const uploaded = await CommonApi.uploadImages(files, { token });
      const added = uploaded.map(({ path, originalName }) => ({ path, name: originalName }));
      onChange([...latest.current(), ...added].slice(0, maxCount || undefined));
    } finally {
      countUploads(-1);
    }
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
  return (
    <View>
      {showTip ? (
        <View style={styles.head}>
          <Image picture="module_common_upload_image_icon" style={styles.icon} />
          <Text style={styles.title}>图片</Text>
        </View>
      ) : null}
      <ImagePicker
        pictures={shown.map(({ path }) => readFile(path))}
        maxCount={maxCount}
        isBusy={isBusy}
        itemStyle={itemStyle}
        onAdd={add}
        onDelete={(index) => onChange(shown.filter((_, place) => place !== index))}
      />
    </View>
  );
});

const styles = ScaledStyleSheet.create({
  head: { ...globalStyles.rowItemCenter, marginBottom: 15 },
  icon: { width: 18, height: 18, marginRight: 6 },
  title: { fontSize: 15, fontWeight: "bold", color: globalColors.titleColor },
});
