/*
 * Draws one lesson of the outline: its kind, title and status, then the start time and teacher,
 * the playback buttons and the materials. What a lesson shows follows from its type and play
 * status, and from whether the learner has bought the course or may try the lesson. Presses on the
 * lesson and on a playback both end in pressLesson, which gets the course and group from the
 * contexts and differs just in the room.
 */
import { useContext } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { schoolHours } from "../../../core/dates/format";
import type { PictureKey } from "../../../core/pictures/images";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { DetailContextContext } from "../../../school/course/CourseInfoBean";
import { isDoubleTeacher, isFace, isLive } from "../../../school/course/courseLabels";
import {
  FaceStatusText,
  LivePlayStatusText,
  PlayStatus,
} from "../../../school/course/courseVocabulary";
import type { PeriodBean } from "../../../school/course/outlineBeans";
import { PeriodType } from "../../../school/course/periodVocabulary";
import type { Room } from "../../../school/play/PlayerHelper";
import { GroupContextContext } from "../../../ui/group/GroupContext";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { Datum } from "./Datum";
import { pressLesson } from "./pressLesson";

interface Props {
  data: PeriodBean;
  style: StyleProp<ViewStyle>;
}

/** A lesson of the outline. */
export function Period({ data, style }: Props) {
  const { courseData } = useContext(DetailContextContext);
  const { spellGroupData } = useContext(GroupContextContext);
  const { periods_type, play_type, start_play } = data;
  // A type that has no entry gives undefined, and the label is left out.
  const kind = PeriodType[periods_type];
  const status = lessonStatusText(periods_type, play_type);
  const teacher = data.teacherName();
  // Calling press builds a handler and doesn't start the lesson. The extra step keeps the touch
  // event from arriving as the room: press() leaves the room undefined, press("big") names it.
  const press = (room?: Room) => () => pressLesson(data, courseData, spellGroupData, room);

  // The trial badge is withheld from face-to-face lessons, although the flag still lets Playbacks
  // be considered. Materials are counted from 1, so index 0 in the list reaches Datum as 1. They
  // lie outside the lesson's Touchable and handle their own presses.
  return (
    <View style={[styles.row, style]}>
      <Touchable style={styles.lesson} onPress={press()}>
        <View style={globalStyles.rowItemCenter}>
          {kind ? <Text style={styles.kind}>{kind}</Text> : null}
          <Text style={styles.title} numberOfLines={1}>
            {data.periods_title}
          </Text>
          {data.is_try_see && !isFace(periods_type) ? (
            <Image picture="module_course_chapter_test" style={styles.trial} alt="试听" />
          ) : null}
          {status ? (
            <View style={styles.status}>
              <Image picture={lessonStatusIcon(play_type)} style={styles.icon} />
              <Text style={styles.detail}>{status}</Text>
            </View>
          ) : null}
        </View>
        {start_play ? (
          <Text style={styles.detail}>
            开课时间：{schoolHours(start_play)} | {data.periods_length}分钟
          </Text>
        ) : null}
        {teacher ? <Text style={styles.detail}>授课讲师：{teacher}</Text> : null}
      </Touchable>
      {courseData.isBuy() || data.is_try_see ? <Playbacks data={data} press={press} /> : null}
      {data.datum.map((datum, index) => (
        <Datum key={datum.datum_id} data={datum} index={index + 1} />
      ))}
    </View>
  );
}

interface PlaybacksProps {
  data: PeriodBean;
  /**
   * The room is required here, unlike in Period, since a playback belongs to one of the two rooms.
   */
  press: (room: Room) => () => Promise<void>;
}

/** A lesson with two teachers has a playback of each room. */
function Playbacks({ data, press }: PlaybacksProps) {
  const { periods_type, play_type, min_play_type, min_class } = data;
  // Both end states count as over, because the small room may have a playback when the big one
  // doesn't. With END_NOT_ALLOW_PLAY_BACK for the lesson, END_PLAY_BACK in min_play_type and
  // min_class 1, the small room's button stands alone.
  const isOver =
    play_type === PlayStatus.END_PLAY_BACK || play_type === PlayStatus.END_NOT_ALLOW_PLAY_BACK;
  // Until the lesson's own play_type is over, the small room's status isn't looked at.
  if (!isDoubleTeacher(periods_type) || !isOver) return null;
  return (
    <View style={styles.playbacks}>
      {play_type === PlayStatus.END_PLAY_BACK ? (
        <Touchable style={styles.playback} onPress={press("big")}>
          <Text style={styles.playbackText}>查看大教室回放</Text>
        </Touchable>
      ) : null}
      {min_play_type === PlayStatus.END_PLAY_BACK && min_class === 1 ? (
        <Touchable style={styles.playback} onPress={press("small")}>
          <Text style={styles.playbackText}>查看小教室回放</Text>
        </Touchable>
      ) : null}
    </View>
  );
}

function lessonStatusText(kind: number, playType: number): string | undefined {
  // The same number is worded differently for a face-to-face lesson, so the kind picks the table.
  // Other kinds that aren't live get no text, and without text Period leaves out the icon too.
  if (isFace(kind)) return FaceStatusText[playType];
  return isLive(kind) ? LivePlayStatusText[playType] : undefined;
}

function lessonStatusIcon(playType: number): PictureKey {
  if (playType === PlayStatus.UN_START) return "module_course_ic_course_status_unstart";
  if (playType === PlayStatus.LOADING) return "module_course_ic_course_live_loading";
  // Whatever is neither waiting nor running gets the ended icon, so both end states look alike.
  return "module_course_ic_course_status_end";
}

/**
 * The automatic left margin pushes the status to the right edge. The title may shrink, so a long
 * one is cut before the badge and the status lose their room.
 */
const styles = ScaledStyleSheet.create({
  row: { gap: 10, paddingHorizontal: 15 },
  lesson: { gap: 5 },
  kind: {
    marginRight: 6,
    paddingHorizontal: 4,
    borderRadius: 3,
    fontSize: 11,
    lineHeight: 16,
    color: globalColors.mainTextColor,
    backgroundColor: globalColors.mainColorLight1,
  },
  title: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: globalColors.titleColor },
  trial: { width: 28, height: 14, marginLeft: 6 },
  status: { ...globalStyles.rowItemCenter, marginLeft: "auto", paddingLeft: 8 },
  icon: { width: 14, height: 14, marginRight: 3 },
  detail: { fontSize: 12, lineHeight: 17, color: globalColors.quietColor },
  playbacks: { flexDirection: "row", gap: 10 },
  playback: {
    ...globalStyles.center,
    height: 28,
    paddingHorizontal: 12,
    borderRadius: 14,
    backgroundColor: globalColors.mainColorLight1,
  },
  playbackText: { fontSize: 12, color: globalColors.mainTextColor },
});
