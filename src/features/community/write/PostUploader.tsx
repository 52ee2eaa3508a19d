/*
 * Lets the writer of a post attach either pictures or a single film, as `type` decides. Pictures
 * are left wholly to `PathUploader`; a film goes from the system picker through
 * `CommonApi.uploadFile`, and the path that comes back is reported. The paths belong to the
 * caller: this component reads them through `files` and keeps only the busy flag itself, so
 * nothing new appears until the caller has taken over the list given to `uploadSuccess`.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { ActivityIndicator, View } from "react-native";
import { readFile } from "../../../core/beans";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { CommonApi } from "../../../school/common/CommonApi";
import { Image } from "../../../ui/kit/Image";
import { Touchable } from "../../../ui/kit/Touchable";
import { MediaPickerHelper } from "../../../ui/upload/MediaPickerHelper";
import { PathUploader } from "../../../ui/upload/PathUploader";
import { CommunityPostType } from "../communityVocabulary";
import { Video } from "../post/Video";

interface Props {
  /** Their paths. */
  files: () => readonly string[];
  /** One of `CommunityPostType`. */
  type: number;
  /**
   * Takes the whole new list, not an addition: `[path]` after a film is uploaded, `[]` after it is
   * deleted.
   */
  uploadSuccess: (paths: readonly string[]) => void;
}

const MAX_PICTURES = 30;

/** The pictures of a post, or its film. */
export const PostUploader = observer(function PostUploader({ files, type, uploadSuccess }: Props) {
  const [isBusy, setBusy] = useState(false);
  if (type === CommunityPostType.IMAGE)
    return <PathUploader maxCount={MAX_PICTURES} paths={files} onChange={uploadSuccess} />;
  // A post has one film, so further paths are ignored; an empty list leaves `film` undefined and
  // the tile for adding is shown.
  const [film] = files();
  if (film) {
    return (
      <View style={styles.film}>
        <Video url={readFile(film)} />
        <Touchable style={styles.delete} label="删除视频" onPress={() => uploadSuccess([])}>
          <Image picture="module_community_upload_delete" style={styles.cross} />
        </Touchable>
      </View>
    );
  }
  const add = () =>
    MediaPickerHelper.showOpenVideoPicker(async ([file]) => {
      // The picker may come back with no file; then the busy flag is never set and the list stays
      // as it is.
      if (!file) return;
      setBusy(true);
      // The flag is cleared after a failure too. The error still goes on from here, so
      // `uploadSuccess` is reached only with a real path.
      const { path } = await CommonApi.uploadFile(file).finally(() => setBusy(false));
      uploadSuccess([path]);
    });
  return (
    <Touchable style={styles.add} label="添加视频" onPress={add}>
      {isBusy ? (
        <ActivityIndicator color={globalColors.mainColor} />
      ) : (
        <Image picture="module_community_upload_video" style={styles.tile} />
      )}
    </Touchable>
  );
});

const styles = ScaledStyleSheet.create({
  film: { alignSelf: "flex-start" },
  delete: { position: "absolute", top: 6, right: 6 },
  cross: { width: 18, height: 18 },
  add: { ...globalStyles.center, width: 110, height: 110 },
  tile: { width: 110, height: 110 },
});
