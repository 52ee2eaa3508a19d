/*
 * Loads the poster's address for one group and shows the picture above a hint on how to save it.
 * `LoadedView` calls the school and draws `Blank` as the outline; once the answer is there,
 * `PictureToKeep` wraps the picture and takes the taps. The hint stands outside `LoadedView`, so
 * it doesn't depend on the answer.
 */
import { View } from "react-native";
import type { Id } from "../../core/beans";
import { closeModal } from "../../core/dialogs/dialogs";
import { globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { longPress } from "../../core/text/longPress";
import { CommonApi } from "../../school/common/CommonApi";
import { Image } from "../kit/Image";
import { PictureToKeep } from "../kit/PictureToKeep";
import { Text } from "../kit/Text";
import { LoadedView } from "../states/LoadedView";

/** The poster that invites to a learner's own group. A long press saves it, a tap closes it. */
export const GroupShareView = ({ group_id }: { group_id: Id }) => (
  <View style={globalStyles.center}>
    <LoadedView load={() => CommonApi.groupShare(group_id)} outline={Blank}>
      {({ share_url }) => (
        <PictureToKeep url={share_url} name="拼团海报" onPress={() => closeModal()}>
          <Image url={share_url} resizeMode="contain" style={styles.poster} />
        </PictureToKeep>
      )}
    </LoadedView>
    <View style={styles.hint}>
      <Image picture="module_common_ic_fingerprint" style={styles.finger} />
      <Text style={styles.text}>{longPress()}图片保存</Text>
    </View>
  </View>
);

/**
 * Shares the poster's style, 290 by 326, so the hint below doesn't jump when the picture takes its
 * place.
 */
const Blank = () => <View style={styles.poster} />;

/**
 * With `contain`, a picture of other proportions is shown whole inside the size of `poster` and
 * not cropped.
 */
const styles = ScaledStyleSheet.create({
  poster: { width: 290, height: 326, borderRadius: 12 },
  // The page behind shows through the mask.
  hint: {
    ...globalStyles.rowItemCenter,
    marginTop: 14,
    paddingVertical: 6,
    paddingHorizontal: 16,
    borderRadius: 18,
    backgroundColor: "rgba(0,0,0,0.65)",
  },
  finger: { width: 24, height: 24, marginRight: 8 },
  text: { fontSize: 14, color: "#fff" },
});
