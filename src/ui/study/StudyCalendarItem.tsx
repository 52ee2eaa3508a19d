/*
 * Shows a lesson in the calendar's day, filling the general day card with tags, title, teacher,
 * place, files, leave and a menu. It mostly translates: the lesson's fields become the props of
 * the parts, and two helpers rename fields for the file links and for the page that asks for
 * leave. Times are formatted for Beijing wherever the device is. Pressing card or title plays the
 * lesson, while leave, files and menu have presses of their own.
 */
import { View } from "react-native";
import { formatInBeijing } from "../../core/dates/format";
import { routeTo } from "../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { PlayStatus, TeachingType } from "../../school/course/courseVocabulary";
import type { CalendarLessonBean } from "../../school/study/CalendarLessonBean";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import { ClassLeave } from "./ClassLeave";
import { Courseware } from "./Courseware";
import { DayCard } from "./DayCard";
import { LessonTag } from "./LessonTag";
import { playCalendarLesson } from "./playCalendarLesson";
import { ScheduleMoreMenuModal } from "./ScheduleMoreMenuModal";

interface Props {
  data: CalendarLessonBean;
  /** The course was taken off sale, and is closed to its learners too. */
  shelvesAlertCallBack: () => void;
}

/** A lesson among those of a day. */
export function StudyCalendarItem({ data: lesson, shelvesAlertCallBack }: Props) {
  // An empty `tag`, `subheading`, `teacher` or `place` leaves out its element, so no blank line
  // remains. A scheduled lesson can carry two tags, its own and the one for face-to-face or live.
  const { isOver, isScheduled, tag, subheading, teacher, place, notes } = lesson;
  // Shared by the card and its heading; the callback is passed on for a course taken off sale.
  const play = () => playCalendarLesson(lesson, shelvesAlertCallBack);
  return (
    <DayCard
      badge={lesson.statusText}
      isRunning={lesson.playStatus === PlayStatus.LOADING}
      start={formatInBeijing(lesson.start_play, "hh:mm")}
      end={formatInBeijing(lesson.end_play, "hh:mm")}
      isOver={isOver}
      onPress={play}
    >
      <Touchable style={styles.heading} onPress={play}>
        {tag ? (
          <LessonTag text={tag} isOver={isOver} isOwn={isScheduled || lesson.isMeeting} />
        ) : null}
        {isScheduled ? (
          <LessonTag
            text={lesson.class_type === TeachingType.FACE ? "面授" : "直播"}
            isOver={isOver}
            isOwn
          />
        ) : null}
        <Text style={[styles.title, isOver && styles.faded]} numberOfLines={1}>
          {lesson.heading}
        </Text>
      </Touchable>
      {subheading ? (
        <Text style={styles.line} numberOfLines={1}>
          {subheading}
        </Text>
      ) : null}
      <ClassLeave
        leave_allow={lesson.leave_allow}
        leave_status={lesson.leave_status}
        onLeave={() => toClassLeave(lesson)}
      />
      <View style={styles.foot}>
        <View style={globalStyles.flex}>
          {teacher ? <Text style={styles.line}>{teacher}</Text> : null}
          {place ? <Text style={styles.line}>{place}</Text> : null}
          {notes.map((file) => (
            <Courseware key={file.id} file={file} lesson={dated(lesson)} />
          ))}
        </View>
        <ScheduleMoreMenuModal lesson={lesson} />
      </View>
    </DayCard>
  );
}

/**
 * Renames `start_play` and `end_play` to the names that the file link expects; the old names are
 * gone from the result. The spread copies own fields only, so getters and methods of the bean's
 * class are missing from it.
 */
const dated = ({ start_play: start_time, end_play: end_time, ...lesson }: CalendarLessonBean) => ({
  ...lesson,
  start_time,
  end_time,
});

/**
 * The page's parameters have other names than the lesson's fields: `class_id` is filled from
 * `class_min_id`, and `period_title` from `periods_title`.
 */
const toClassLeave = (lesson: CalendarLessonBean) =>
  routeTo("classLeave", {
    class_id: lesson.class_min_id,
    course_id: lesson.courseId,
    course_periods_id: lesson.periods_id,
    course_title: lesson.course_title,
    period_title: lesson.periods_title,
    is_approve: lesson.is_approve,
  });

/**
 * The title takes the width that the tags leave and is cut to one line. In the foot, the menu's
 * button stays at the bottom however many files stand beside it.
 */
const styles = ScaledStyleSheet.create({
  heading: { ...globalStyles.rowItemCenter, gap: 6 },
  title: { ...globalStyles.cardTitle, flex: 1 },
  faded: { color: globalColors.quietColor },
  line: { marginTop: 6, fontSize: 13, lineHeight: 18, color: globalColors.quietColor },
  foot: { flexDirection: "row", alignItems: "flex-end" },
});
