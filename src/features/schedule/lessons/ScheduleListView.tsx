/*
 * Draws the card of an arranged lesson: time, state and messages at the top, then tags and title,
 * then the details, the files and the menu of further actions. A press on the card or its title
 * plays the lesson through `playLesson`, while messages and menu have buttons of their own.
 * `State` turns the status into a picture and a label, and `Messages` opens the conversation and
 * marks the lesson as read on the very object that the card was given. `onLeave` is only handed on
 * to `MoreButton`.
 */
import { useReducer } from "react";
import { View } from "react-native";
import { formatDateSec } from "../../../core/dates/ranges";
import type { PictureKey } from "../../../core/pictures/images";
import { routeTo } from "../../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { YesOrNoExEnum } from "../../../school/common/constants";
import type { ArrangedLessonBean } from "../../../school/schedule/ArrangedLessonBean";
import { ScheduleStatus, TimesStatus } from "../../../school/schedule/scheduleVocabulary";
import { Badge } from "../../../ui/kit/Badge";
import { Image } from "../../../ui/kit/Image";
import { PressableCard } from "../../../ui/kit/PressableCard";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { Courseware } from "../../../ui/study/Courseware";
import { LessonTag } from "../../../ui/study/LessonTag";
import { MoreButton } from "./MoreButton";
import { playLesson } from "./playLesson";

interface Props {
  data: ArrangedLessonBean;
  /** The learner has leave from the lesson now. */
  onLeave: () => void;
}

/** An arranged lesson. */
export function ScheduleListView({ data: lesson, onLeave }: Props) {
  const { start_time, end_time, isOneToOne, teacher_name } = lesson;
  // Compares by number and so relies on the order of `TimesStatus`: a status numbered above
  // `RUNNING` gives the tags their look of a past lesson.
  const isOver = lesson.times_status > TimesStatus.RUNNING;
  // Returns the promise of `playLesson`, so the card and the title can both tell when the start is
  // done.
  const play = () => playLesson(lesson);
  // The details under the title are one line for classification and grade, one for the teacher,
  // then the places. `join` treats a missing name as empty text and `trim` removes the space that
  // is left: "A" without a grade becomes "A ", then "A". If both are missing the line is empty,
  // and `filter(Boolean)` drops it.
  return (
    <PressableCard style={styles.card} onPress={play}>
      <View style={styles.row}>
        <Text style={styles.time} numberOfLines={1}>
          {formatDateSec(start_time, end_time)}
        </Text>
        <State status={lesson.times_status} />
        {isOneToOne ? <Messages lesson={lesson} /> : null}
      </View>
      {/* The card plays the lesson, too, so the title leaves the room above it to the messages' button. */}
      <Touchable style={styles.heading} hitSlop={0} onPress={play}>
        <LessonTag text={lesson.kind} isOver={isOver} isOwn />
        <LessonTag text={lesson.class_type === 1 ? "直播" : "面授"} isOver={isOver} isOwn />
        <Text style={styles.title} numberOfLines={1}>
          {lesson.title}
        </Text>
      </Touchable>
      <View style={styles.foot}>
        <View style={globalStyles.flex}>
          {[[lesson.classify_name, lesson.grade_name].join(" ").trim(), teacher_name]
            .concat(lesson.places)
            .filter(Boolean)
            .map((line) => (
              <Text key={line} style={styles.line}>
                {line}
              </Text>
            ))}
          {lesson.files.map((file) => (
            <Courseware key={file.id} file={file} lesson={lesson} />
          ))}
        </View>
        <MoreButton lesson={lesson} onLeave={onLeave} />
      </View>
    </PressableCard>
  );
}

/**
 * The type promises a picture for whatever number is asked, but a status that isn't listed gives
 * `undefined` at run time.
 */
const PICTURES: Record<number, PictureKey> = {
  [TimesStatus.TO_COME]: "module_schedule_will",
  [TimesStatus.RUNNING]: "module_schedule_doing",
  [TimesStatus.OVER]: "module_schedule_finish",
  [TimesStatus.CANCELLED]: "module_schedule_cancel",
};

/**
 * Draws nothing for a status without a picture. The label comes from `ScheduleStatus` under the
 * same number, so a new status needs an entry in both.
 */
function State({ status }: { status: number }) {
  const picture = PICTURES[status];
  if (!picture) return null;
  return (
    <View style={styles.state}>
      <Image picture={picture} style={styles.stateIcon} />
      <Text style={[styles.stateText, status === TimesStatus.RUNNING && styles.running]}>
        {ScheduleStatus[status]}
      </Text>
    </View>
  );
}

function Messages({ lesson }: { lesson: ArrangedLessonBean }) {
  // This component isn't an observer, so it has to be told to draw again after `is_read` is
  // changed on the lesson. The count has no meaning of its own; a new number is what makes React
  // draw.
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  // Only `NO` counts as unread, so a lesson with another value or none at all shows no dot.
  const isUnread = lesson.is_read === YesOrNoExEnum.NO;
  const open = () => {
    routeTo("scheduleCommunicate", { id: lesson.id });
    // The list loads again only when the learner comes back, and the red dot would still be there then.
    lesson.is_read = YesOrNoExEnum.YES;
    redraw();
  };
  // The dot is purely visual, so the label has to name the unread messages too, for those who have
  // the screen read to them.
  return (
    <Touchable
      label={isUnread ? "沟通记录，有未读消息" : "沟通记录"}
      style={styles.messages}
      onPress={open}
    >
      <Image picture="module_schedule_ic_schedule_message" style={styles.icon} />
      {isUnread ? <Badge dot text={1} size={7} style={styles.dot} /> : null}
    </Touchable>
  );
}

/**
 * In `messages` the negative right margin offsets the padding of 4: the button gets a larger area
 * to press while its icon still ends at the inner edge of the card.
 */
const styles = ScaledStyleSheet.create({
  card: {
    flexGrow: 1,
    marginHorizontal: 12,
    marginTop: 12,
    paddingHorizontal: 15,
    paddingVertical: 12,
    borderRadius: 8,
    backgroundColor: "#fff",
  },
  row: { ...globalStyles.rowItemCenter, minHeight: 28 },
  time: { flex: 1, fontSize: 13, lineHeight: 18, color: globalColors.titleColor },
  state: globalStyles.rowItemCenter,
  stateIcon: { width: 14, height: 14, marginRight: 4 },
  stateText: { fontSize: 12, color: globalColors.quietColor },
  running: { color: globalColors.mainTextColor },
  messages: { marginLeft: 8, marginRight: -4, padding: 4 },
  icon: { width: 20, height: 20 },
  dot: { position: "absolute", top: 3, right: 2 },
  heading: { ...globalStyles.rowItemCenter, gap: 6, marginTop: 4 },
  title: { ...globalStyles.cardTitle, flex: 1 },
  foot: { flexDirection: "row", alignItems: "flex-end" },
  line: { marginTop: 6, fontSize: 13, lineHeight: 18, color: globalColors.quietColor },
});
