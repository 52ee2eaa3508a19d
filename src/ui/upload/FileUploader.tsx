/*
 * Shows a list of attachments that its caller owns, and uploads each new document as soon as it is
 * picked. A press on the tile opens a sheet, the sheet opens the document picker, and the picked
 * file goes through `upload` to `store`, which returns the bean to append. The component keeps no
 * list of its own: additions and removals both go out through `onChange` and come back as `files`.
 */
import { useRef, useState } from "react";
import { View } from "react-native";
import { plainToClass } from "../../core/beans";
import {
  closeImageSelectModal,
  IMAGE_MODAL_KEY,
  showBottomModal,
  showToast,
} from "../../core/dialogs/dialogs";
import { isUntold } from "../../core/http/Refusal";
import { isWeb } from "../../core/platform/platform";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { CommonApi, type UploadFile } from "../../school/common/CommonApi";
import { AttachmentBean } from "../../school/practise/questionBeans";
import { getFileSource } from "../../school/study/getFileSource";
import { jumpToFileWebPage } from "../../school/study/jumpToFileWebPage";
import { ActionSheet } from "../kit/ActionSheet";
import { FileLink } from "../kit/FileLink";
import { Image } from "../kit/Image";
import { Spinner } from "../kit/Spinner";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import { FilePickerHelper } from "./FilePickerHelper";
import { MAX_VIDEO_SIZE } from "./mediaRules";

interface Props {
  files: readonly AttachmentBean[];
  /**
   * Receives the whole new list. The caller must hand it back as `files`, or nothing changes on
   * the screen.
   */
  onChange: (files: readonly AttachmentBean[]) => void;
  /** 0 sets no limit. */
  maxCount?: number;
}

/**
 * Both the label on the sheet and the value by which `choose` recognises the option, so the two
 * can't drift apart.
 */
const CHOOSE = `选择附件(${MAX_VIDEO_SIZE}M内)`;

/** Documents that are uploaded as soon as they are chosen, and a tile that adds more. */
export function FileUploader({ files, onChange, maxCount = 9 }: Props) {
  const [isBusy, setBusy] = useState(false);
  // The learner may add or remove others while a file is on its way.
  const latest = useRef(files);
  // Set on every render, so that an upload appends to the list as it is when the answer comes. If
  // it began with [a] and b was added meanwhile, the result is [a, b, new]; the captured `files`
  // would lose b.
  latest.current = files;

  const upload = async ([file]: UploadFile[]) => {
    if (!file) return;
    setBusy(true);
    try {
      const stored = await store(file);
      const added = [...latest.current, stored];
      // Checked again here because the list may have filled up during the upload: with a maximum
      // of 2 and two files present, the new third one is cut off. At 0 nothing is cut, whereas
      // `slice(0, 0)` would empty the list.
      onChange(maxCount ? added.slice(0, maxCount) : added);
    } catch (failure) {
      // The failure ends here and isn't thrown on, so the picker takes a failed upload for a
      // finished one and doesn't report it a second time.
      showToast((isUntold(failure) && failure.msg) || "请重试");
    } finally {
      setBusy(false);
    }
  };
  const choose = (option: string) => {
    // In a browser the sheet stays open until a file is accepted: the first one may be too large.
    if (!isWeb() || option !== CHOOSE) closeImageSelectModal();
    if (option !== CHOOSE) return;
    void FilePickerHelper.showOpenFilePicker((chosen) => {
      closeImageSelectModal();
      // Returned so that the phone's picker, which awaits this callback, counts the pick as under
      // way until the upload has ended.
      return upload(chosen);
    });
  };
  const add = () =>
    showBottomModal(
      <ActionSheet options={[CHOOSE, "取消"]} onPress={choose} />,
      undefined,
      IMAGE_MODAL_KEY,
    );
  // Compares the objects themselves, so another attachment of the same name stays.
  const remove = (removed: AttachmentBean) => onChange(files.filter((file) => file !== removed));
  return (
    <View style={styles.uploader}>
      <View style={styles.head}>
        <Image picture="module_common_upload_file_icon" style={styles.icon} />
        <Text style={styles.title}>附件</Text>
      </View>
      {maxCount === 0 || files.length < maxCount ? (
        <Touchable style={styles.add} label="添加附件" onPress={add}>
          {isBusy ? (
            <Spinner />
          ) : (
            <>
              <Image picture="module_common_add_icon" style={styles.plus} />
              {maxCount ? <Text style={styles.hint}>添加附件</Text> : null}
            </>
          )}
        </Touchable>
      ) : null}
      {files.map((file) => (
        <View key={file.path} style={styles.row}>
          <FileLink
            icon={getFileSource(file.name || file.path)}
            name={file.name}
            textStyle={globalStyles.color3}
            onPress={() => jumpToFileWebPage(file.address, file.name || file.filename)}
          />
          <Touchable style={styles.delete} label={`删除${file.name}`} onPress={() => remove(file)}>
            <Image picture="module_common_homework_delete_icon" style={styles.mark} />
          </Touchable>
        </View>
      ))}
    </View>
  );
}

/** Sends a file straight to the school's storage. */
async function store(file: UploadFile): Promise<AttachmentBean> {
  // The signature has to come first: it is sent along with the file, and its domain begins the
  // stored file's address.
  const signature = await CommonApi.getAppUploadSignNature(file.name);
  const stored = await CommonApi.postAppUploadFile(signature, file);
  const path = `${signature.domain}/${stored.filename}`;
  // The storage's own fields are spread first, so that the learner's file name and the full
  // address win over fields of the same name.
  return plainToClass(AttachmentBean, { ...stored, name: file.name, path, url: path });
}

const styles = ScaledStyleSheet.create({
  uploader: { gap: 12 },
  head: { ...globalStyles.rowItemCenter, gap: 6 },
  icon: { width: 18, height: 18 },
  title: { fontSize: 15, fontWeight: "bold", color: globalColors.titleColor },
  add: {
    ...globalStyles.center,
    width: 100,
    height: 100,
    borderRadius: 4,
    borderWidth: 1,
    borderStyle: "dashed",
    borderColor: globalColors.splitLineDark,
  },
  plus: { width: 24, height: 24 },
  hint: { marginTop: 6, fontSize: 12, color: globalColors.quietColor },
  row: globalStyles.rowItemBetweenCenter,
  delete: { padding: 8 },
  mark: { width: 16, height: 16 },
});
