/*
 * Draws one message of the talk about a lesson: a head with the writer and the time, and a bubble
 * with the text, pictures and files. Whether the message is the learner's own decides the side,
 * the colours, the order within the head and whether there is a button to delete it. The cell
 * changes nothing itself: deleting is left to `onDelete`.
 */
import { View } from "react-native";
import { formatTime } from "../../core/dates/format";
import { openFile } from "../../core/host/openFile";
import { openLink } from "../../core/host/openLink";
import { globalColors, globalStyles } from "../../core/style/colors";
import { formColumn } from "../../core/style/column";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import {
  CommunicateBelongEnum,
  type CommunicateRecordBean,
  type SentFile,
} from "../../school/appointment/CommunicateApi";
import { FileLink } from "../kit/FileLink";
import { Image } from "../kit/Image";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import { PictureGrid } from "../media/PictureGrid";

/**
 * CommunicatePage gives these props to whichever `Cell` it is told to draw, so a change here
 * concerns those components too.
 */
export interface CommunicateCellProps {
  record: CommunicateRecordBean;
  teacherAvatar: string;
  /**
   * Called at the press, without a question first; CommunicatePage asks for confirmation in its
   * handler.
   */
  onDelete: () => unknown;
}

/** Films and sound play in the app's own page; Android shows any other file itself. */
const open = ({ path }: SentFile) =>
  /\.mp[34]$/.test(path) ? openLink(path) : openFile({ uri: path });

/** One message: the learner's at the right, the teacher's at the left. */
export function CommunicateCell({ record, onDelete }: CommunicateCellProps) {
  // A message may lack any of text, pictures and files. Each is drawn only if present, so that a
  // message of pictures alone has no empty line of text above them.
  const { content, pictures, files, teacher_name, created_at } = record;
  // Whatever isn't marked as the learner's is drawn as the teacher's.
  const isOwn = record.belong === CommunicateBelongEnum.ME;
  const time = formatTime(created_at);
  // For the teacher's messages this is `false`, which React Native skips in a list of styles.
  const look = isOwn && styles.ownText;
  // Files are keyed by their path, so a path should occur only once in a message.
  return (
    <View style={[styles.record, isOwn && styles.own]}>
      <Text style={styles.head}>{isOwn ? `${time}  我` : `${teacher_name}  ${time}`}</Text>
      <View style={styles.line}>
        {isOwn ? (
          <Touchable label="删除" style={styles.delete} onPress={onDelete}>
            <Image picture="module_communicate_ic_del" style={styles.icon} />
          </Touchable>
        ) : null}
        <View style={[styles.bubble, isOwn && styles.ownBubble]}>
          {content ? (
            <Text style={[styles.text, look]} selectable>
              {content}
            </Text>
          ) : null}
          {pictures.length > 0 ? (
            <PictureGrid urls={pictures.map(({ path }) => path)} side={80} gap={8} columns={3} />
          ) : null}
          {files.map((file) => (
            <FileLink
              key={file.path}
              icon="module_communicate_ic_file"
              name={file.name}
              textStyle={[styles.text, look]}
              numberOfLines={2}
              onPress={() => open(file)}
            />
          ))}
        </View>
      </View>
    </View>
  );
}

/**
 * The bubble's 288 leave room for a full row of pictures: 3 * 80 and two gaps of 8 make 256, and
 * the padding of 12 at both sides brings that to 280. `flexShrink` lets the bubble give way to the
 * delete button where the line is too narrow for both.
 */
const styles = ScaledStyleSheet.create({
  record: { ...formColumn, alignItems: "flex-start", marginTop: 18, paddingHorizontal: 15 },
  own: { alignItems: "flex-end" },
  head: { marginBottom: 6, fontSize: 12, color: globalColors.contentColor },
  line: { ...globalStyles.rowItemCenter, maxWidth: "100%" },
  delete: { padding: 10 },
  icon: { width: 18, height: 18 },
  bubble: {
    flexShrink: 1,
    maxWidth: 288,
    gap: 10,
    padding: 12,
    borderRadius: 10,
    backgroundColor: "#fff",
  },
  ownBubble: { backgroundColor: globalColors.mainColor },
  text: { fontSize: 14, lineHeight: 21, color: globalColors.titleColor },
  ownText: { color: "#fff" },
});
