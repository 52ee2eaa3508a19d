/*
 * Shows a floating button that opens a sheet of post kinds, and leads from there to the writing
 * page. A text goes on at once; the other choices first run their picker, upload what was picked
 * and pass the stored paths along in the route. The sheet closes only when the writing page is
 * opened, so after an empty pick or a failed upload the learner can choose again. The shared picks
 * object decides whether a press may start another pick.
 */
import { useState } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import type { Id } from "../../../core/beans";
import { type CloseOwn, showModal } from "../../../core/dialogs/dialogs";
import type { PictureKey } from "../../../core/pictures/images";
import { globalRouter } from "../../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { CommonApi, type UploadFile } from "../../../school/common/CommonApi";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { useErrand } from "../../../ui/kit/useErrand";
import { MediaPickerHelper } from "../../../ui/upload/MediaPickerHelper";
import type { OnPicked } from "../../../ui/upload/mediaRules";
import { picks } from "../../../ui/upload/picks";
import { CommunityPostType } from "../communityVocabulary";

interface Props {
  /** One of `GroupType`. */
  groupType: number;
  /**
   * PostList passes 0 for a place that has no group_id.
   */
  groupId: Id;
}

interface Choice {
  text: string;
  picture: PictureKey;
  /** Opens the album or the camera. A text alone needs neither. */
  pick?: (onPicked: OnPicked) => Promise<void>;
  type: number;
}

const { IMAGE, VIDEO } = CommunityPostType;

/**
 * A text alone carries the type IMAGE too; what sets it apart is the missing pick, from which
 * is_text is derived.
 */
const CHOICES: readonly Choice[] = [
  { text: "文字", picture: "module_community_text", type: IMAGE },
  {
    text: "选择图片",
    picture: "module_community_img",
    type: IMAGE,
    // The wrapper looks the method up at each press, so a replacement made after this module has
    // loaded, such as a test's spy, takes effect. The entries below keep the function they found
    // at load time.
    pick: (onPicked) => MediaPickerHelper.showOpenImagePicker(onPicked, undefined, false),
  },
  {
    text: "拍照",
    picture: "module_community_camera",
    type: IMAGE,
    pick: MediaPickerHelper.showOpenImageCamera,
  },
  {
    text: "选择视频",
    picture: "module_community_video_select",
    type: VIDEO,
    pick: MediaPickerHelper.showOpenVideoPicker,
  },
  {
    text: "拍摄",
    picture: "module_community_video",
    type: VIDEO,
    pick: MediaPickerHelper.showOpenVideoCamera,
  },
];

/**
 * Pictures go up together in one call. Of films only the first is sent: two picked films give one
 * path. A failed upload rejects the whole call, so no partial list reaches the writing page.
 */
const upload = async (files: UploadFile[], type: number): Promise<string[]> => {
  const stored =
    type === IMAGE
      ? await CommonApi.uploadImages(files)
      : await Promise.all(files.slice(0, 1).map((file) => CommonApi.uploadFile(file)));
  return stored.map(({ path }) => path);
};

/** Floats over a list of posts and begins a new one. */
export function PostType(place: Props) {
  const open = () => {
    // The arrow around close is needed because the element is built before showModal returns.
    // Passing close itself would read the constant before it has a value and throw.
    const close: CloseOwn = showModal(<PostChoices {...place} onClose={() => close()} />, {
      popup: true,
      animationType: "slide-up",
      maskClosable: true,
      maskStyle: { backgroundColor: "rgba(0, 0, 0, 0.5)" },
    });
  };
  return (
    <Touchable style={styles.float} label={itn("communityPost")} onPress={open}>
      <Image picture="module_community_post" style={styles.post} />
    </Touchable>
  );
}

/** How long (ms) a pick that hangs may keep the learner from another one. */
const PATIENCE = 15_000;

/** What kind of post it shall be. Pictures and films are uploaded before the learner writes. */
function PostChoices({ onClose, ...place }: Props & { onClose: CloseOwn }) {
  // The choice whose files are being uploaded right now, not one that is finished. It is compared
  // by identity with the entries of CHOICES to place the spinner.
  const [uploaded, setUploaded] = useState<Choice>();
  const choose = useErrand(async (here, choice: Choice) => {
    const { type, pick } = choice;
    const write = (files: string[]) =>
      here(() => {
        // With 0 the writing page demands at least one file before the post can be sent; with 1 it
        // accepts none.
        const is_text = pick ? 0 : 1;
        globalRouter.redirect("communityPost", {
          ...place,
          type,
          files: JSON.stringify(files),
          is_text,
        });
        onClose();
      });
    if (!pick) return write([]);
    await pick(async (files) => {
      // An empty pick, as after a refused file, ends here: no spinner, no upload, and the sheet
      // stays.
      if (files.length === 0) return;
      setUploaded(choice);
      // The spinner is cleared whether the upload succeeds or fails. On failure the await throws
      // before write is called, so the learner stays on the sheet.
      write(await upload(files, type).finally(() => setUploaded(undefined)));
    });
  });
  const press = (choice: Choice) => {
    // While another pick is under way, the press starts nothing but the countdown below. If the
    // pick hangs, a press at second 0 has no visible effect, and one after second 15 can choose
    // again.
    if (picks.areDone()) return choose(choice);
    setTimeout(picks.forget, PATIENCE);
  };
  // The spinner lies over the picture of the choice being uploaded, and the other choices keep
  // their look.
  return (
    <View style={styles.sheet}>
      <Text style={styles.title} role="heading">
        快来分享帖子吧~
      </Text>
      <View style={styles.row}>
        {CHOICES.map((choice) => (
          <Touchable key={choice.text} style={styles.choice} onPress={() => press(choice)}>
            <View>
              <Image picture={choice.picture} style={styles.picture} />
              {choice === uploaded ? (
                <ActivityIndicator style={[StyleSheet.absoluteFill, styles.busy]} color="#fff" />
              ) : null}
            </View>
            <Text style={styles.name}>{choice.text}</Text>
          </Touchable>
        ))}
      </View>
      <Touchable style={styles.close} label="关闭" onPress={onClose}>
        <Image picture="module_community_icon_community_close" style={styles.cross} />
      </Touchable>
    </View>
  );
}

/**
 * The radii are half the widths, 33 of 66 for the button and 24 of 48 for the spinner's shade, so
 * both are round and the shade covers its picture exactly.
 */
const styles = ScaledStyleSheet.create({
  float: { position: "absolute", right: 10, bottom: 75, borderRadius: 33 },
  post: { width: 66, height: 66 },
  sheet: { alignItems: "center", paddingTop: 24, paddingBottom: 12, backgroundColor: "#fff" },
  title: { fontSize: 17, fontWeight: "bold", color: globalColors.titleColor },
  row: {
    ...globalStyles.rowItemBetweenCenter,
    width: "100%",
    marginVertical: 28,
    paddingHorizontal: 15,
  },
  choice: { alignItems: "center", gap: 8, width: 60 },
  picture: { width: 48, height: 48 },
  busy: { borderRadius: 24, backgroundColor: "rgba(0, 0, 0, 0.5)" },
  name: { fontSize: 13, color: globalColors.titleColor },
  close: { padding: 12 },
  cross: { width: 28, height: 28 },
});
