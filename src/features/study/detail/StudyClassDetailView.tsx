/*
 * Draws a lesson of a class course from the shared parts, top to bottom: head with state, time,
 * materials, watched bar, the playback of two rooms and the leave request. What is shown depends
 * on the type of the lesson and on the rules in `lessonRules`. Playing and downloading are left to
 * the callbacks from the parent, while asking for leave is handled here.
 */
import { View } from "react-native";
import type { Id } from "../../../core/beans";
import type { PictureKey } from "../../../core/pictures/images";
import { routeTo } from "../../../core/router/RouterManager";
import { globalColors } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import {
  getPlayTypeTitle,
  isAudio,
  isFace,
  isImgTxt,
  isVideo,
} from "../../../school/course/courseLabels";
import { PlayStatus } from "../../../school/course/courseVocabulary";
import type { PeriodBean } from "../../../school/course/outlineBeans";
import { ClassLeave } from "../../../ui/study/ClassLeave";
import {
  LessonFrame,
  LessonHead,
  type LessonRowProps,
  LessonTime,
  PlaybackButton,
  WatchedLine,
} from "./LessonParts";
import { hasRooms, hasTime } from "./lessonRules";
import { Materials } from "./Materials";

/** A lesson of a course that is studied in a class. */
export function StudyClassDetailView({ classId, ...props }: LessonRowProps & { classId: Id }) {
  const { lesson, courseInfo, onSelect, onPlay, onDownload } = props;
  // Marks the lesson as current, then opens the leave page with all it needs in the route. The
  // period is named by `lessonId`, not by the `id` that the selection uses; the two must not be
  // swapped.
  const askForLeave = () => {
    onSelect();
    routeTo("classLeave", {
      class_id: classId,
      course_id: courseInfo.course_id,
      course_periods_id: lesson.lessonId,
      course_title: courseInfo.title,
      period_title: lesson.periods_title,
      is_approve: lesson.is_approve,
    });
  };
  const { periods_type, leave_status, leave_allow } = lesson;
  // The watched bar is left out for face and image-text lessons. The props are spread into the
  // frame, which takes from them the selection and the playing.
  return (
    <LessonFrame {...props}>
      <LessonHead {...{ lesson, onPlay, onDownload }} state={stateOf(lesson)} isClassCourse />
      {hasTime(lesson) ? <LessonTime lesson={lesson} /> : null}
      <Materials {...{ lesson, courseInfo, onSelect }} isClassCourse />
      {isFace(periods_type) || isImgTxt(periods_type) ? null : (
        <WatchedLine rate={lesson.progress_rate} />
      )}
      {hasRooms(lesson) ? (
        <View style={styles.rooms}>
          <PlaybackButton {...{ lesson, onSelect, onPlay }} room="big" text="查看大教室回放" />
          <PlaybackButton {...{ lesson, onSelect, onPlay }} room="small" text="查看小教室回放" />
        </View>
      ) : null}
      <ClassLeave {...{ leave_status, leave_allow }} onLeave={askForLeave} />
    </LessonFrame>
  );
}

/**
 * Statuses that aren't listed get the icon for an ended lesson in `stateOf`, so a new status needs
 * an entry here to look different.
 */
const ICONS: Record<number, PictureKey> = {
  [PlayStatus.UN_START]: "module_course_ic_course_status_unstart",
  [PlayStatus.LOADING]: "module_course_ic_course_live_loading",
  [PlayStatus.END_PLAY_BACK]: "module_study_play_back_icon",
};

/**
 * Only two statuses stand out in colour; the others fall back on the quiet support colour.
 */
const COLORS: Record<number, string> = {
  [PlayStatus.LOADING]: globalColors.mainColor,
  [PlayStatus.END_PLAY_BACK]: globalColors.mainColor2,
};

/**
 * Builds what the head shows before the title. A lesson that is loading, for example, gets the
 * live icon and the main colour, while its words come from the type and the status together.
 */
function stateOf({ periods_type, play_type }: PeriodBean) {
  // Audio, video and image-text lessons show no state at all, whatever their `play_type` is.
  if (isAudio(periods_type) || isVideo(periods_type) || isImgTxt(periods_type)) return undefined;
  return {
    icon: ICONS[play_type] ?? "module_course_ic_course_status_end",
    text: getPlayTypeTitle(periods_type, play_type),
    color: COLORS[play_type] ?? globalColors.supportColor,
  };
}

const styles = ScaledStyleSheet.create({
  rooms: { flexDirection: "row", justifyContent: "flex-end", gap: 8, marginTop: 10 },
});
