/*
 * Draws one message of a conversation as a column: a head with avatar, name and time, then the
 * text, the pictures, the files and, for the learner's own message, a button that deletes it.
 * Whose message it is decides the order of the head, the side of the column, the background of the
 * text and whether the button is there. The component keeps no state and leaves the deleting to
 * the `onDelete` that it is given. As an observer it is drawn again when observable data that it
 * reads changes.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { formatTime } from "../../../core/dates/format";
import { openLink } from "../../../core/host/openLink";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { formColumn } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { CommunicateBelongEnum } from "../../../school/appointment/CommunicateApi";
import { globalStore } from "../../../school/globalStore";
import type { CommunicateCellProps } from "../../../ui/communicate/CommunicateCell";
import { Avatar } from "../../../ui/kit/Avatar";
import { FileLink } from "../../../ui/kit/FileLink";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { PictureLink } from "../../../ui/media/PictureGrid";
import { ScheduleImage } from "./ScheduleImage";

/** One message: the learner's at the right, the teacher's at the left. */
export const ScheduleCommunicateCell = observer(function ScheduleCommunicateCell({
  record,
  teacherAvatar,
  onDelete,
}: CommunicateCellProps) {
  const { content, pictures, files, teacher_name } = record;
  // A sender other than `ME` is drawn as the teacher, with `teacherAvatar` and without the button
  // for deleting.
  const isOwn = record.belong === CommunicateBelongEnum.ME;
  // Built once for both heads: it stands first for the learner and last for the teacher, which
  // leaves the avatar at the outer edge.
  const time = <Text style={styles.time}>{formatTime(record.created_at)}</Text>;
  // Each `PictureLink` gets the whole list and its own index in it. The path is the React key as
  // well, so it has to be unique within a message.
  const urls = pictures.map(({ path }) => path);
  return (
    <View style={[styles.record, isOwn && styles.own]}>
      {isOwn ? (
        <View style={styles.head}>
          {time}
          <Text style={styles.name}>我</Text>
          <Avatar url={globalStore.learner.userInfo.avatar} size={30} />
        </View>
      ) : (
        <View style={styles.head}>
          <Avatar url={teacherAvatar} size={30} />
          <Text style={styles.name} numberOfLines={1}>
            {teacher_name}
          </Text>
          {time}
        </View>
      )}
      {content ? <Text style={[styles.text, isOwn && styles.ownText]}>{content}</Text> : null}
      {urls.map((url, index) => (
        <PictureLink key={url} urls={urls} index={index}>
          <ScheduleImage img_url={url} />
        </PictureLink>
      ))}
      {files.map(({ path, name }) => (
        <FileLink
          key={path}
          icon="module_schedule_chat_fileIcon"
          name={name}
          numberOfLines={2}
          onPress={() => openLink(path)}
        />
      ))}
      {isOwn ? (
        <Touchable style={styles.delete} onPress={onDelete}>
          <Text style={styles.time}>删除</Text>
        </Touchable>
      ) : null}
    </View>
  );
});

/**
 * `name` may shrink and `time` may not, so a long name gives way before the time does. The 279 of
 * `text` equals `LONGEST` in `ScheduleImage`, which gives text and pictures the same greatest
 * width.
 */
const styles = ScaledStyleSheet.create({
  record: {
    ...formColumn,
    alignItems: "flex-start",
    gap: 8,
    marginTop: 18,
    paddingHorizontal: 15,
  },
  own: { alignItems: "flex-end" },
  head: { ...globalStyles.rowItemCenter, gap: 8, maxWidth: "100%" },
  name: { flexShrink: 1, fontSize: 13, color: globalColors.titleColor },
  time: { flexShrink: 0, fontSize: 12, color: globalColors.contentColor },
  text: {
    maxWidth: 279,
    padding: 12,
    borderRadius: 8,
    overflow: "hidden",
    fontSize: 14,
    lineHeight: 21,
    color: globalColors.titleColor,
    backgroundColor: "#fff",
    ...globalStyles.wordBreak,
  },
  ownText: { backgroundColor: globalColors.mainColorLight2 },
  delete: { marginTop: -4, paddingVertical: 4 },
});
