/*
 * Offers further actions for a lesson in a small menu. The entries are worked out from the
 * lesson's fields at each render, and if none applies the button is left out too. After a request
 * for leave, an event makes the calendar's list load again.
 */
import { View } from "react-native";
import { sendEvent } from "../../core/events/EventListenerHelper";
import { openLink } from "../../core/host/openLink";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { askForLeave, openComment } from "../../school/schedule/seatActions";
import type { CalendarLessonBean } from "../../school/study/CalendarLessonBean";
import { UPDATE_COURSE_CALENDAR_LIST } from "../../school/study/studyVocabulary";
import { Image } from "../kit/Image";
import { Popover, PopoverEntry } from "../kit/Popover";
import { Text } from "../kit/Text";

/**
 * The text also serves as the React key, so no two entries of a menu may share it.
 */
interface Entry {
  text: string;
  onPress: () => unknown;
}

/** What else a learner can do with a lesson that the school has arranged. */
function menuOf(lesson: CalendarLessonBean): Entry[] {
  const { notes_url, notes_status, notes, attend_status, s_remark, t_remark } = lesson;
  // Only an arranged lesson has an id here; any other gets no menu.
  if (!lesson.arrange_id) return [];
  const hasAttended = attend_status === 1;
  const isBeforeEnd = lesson.live_status === 1 || lesson.live_status === 2;
  // Both labels lead to the same call, which also receives the label.
  const rating = s_remark ? "查看评价" : "评价课次";
  // A condition that fails leaves `false` in its place, and the order here is that of the menu. A
  // lesson attended, with no remarks, no handout and no leave to ask for, gets the single entry
  // "评价课次". The handout is offered only if `notes` is empty, as the card lists those files itself.
  const entries: (Entry | false)[] = [
    notes_url !== "" &&
      notes_status === 1 &&
      notes.length === 0 && { text: "查看讲义", onPress: () => openLink(notes_url) },
    hasAttended && { text: rating, onPress: () => openComment(lesson, "student", rating) },
    hasAttended &&
      t_remark !== "" && {
        text: "查看老师点评",
        onPress: () => openComment(lesson, "teacher", "查看老师点评"),
      },
    lesson.is_leave === 2 &&
      isBeforeEnd && { text: "请假", onPress: () => askForLeave(lesson, reload) },
  ];
  // Drops the places of the entries that do not apply.
  return entries.filter((entry) => entry !== false);
}

/**
 * Passed to `askForLeave` as a callback, so the menu need not know who shows the list.
 */
const reload = () => sendEvent(UPDATE_COURSE_CALENDAR_LIST, true);

/** The button that opens the menu of a lesson; nothing for a lesson without one. */
export function ScheduleMoreMenuModal({ lesson }: { lesson: CalendarLessonBean }) {
  const entries = menuOf(lesson);
  if (entries.length === 0) return null;
  return (
    <Popover
      label="更多"
      placement="top"
      triggerStyle={styles.button}
      horizontalMargin={20}
      overlay={
        <View style={styles.menu}>
          {entries.map(({ text, onPress }) => (
            <PopoverEntry key={text} style={styles.entry} onPress={onPress}>
              <Text style={styles.text}>{text}</Text>
            </PopoverEntry>
          ))}
        </View>
      }
    >
      <Image picture="module_study_calendar_more_icon" style={styles.icon} />
    </Popover>
  );
}

/**
 * The button's padding widens the area to press to 32, and the negative margin takes it back from
 * the layout's height, so the row grows by the icon's 20 only.
 */
const styles = ScaledStyleSheet.create({
  button: { position: "relative", alignSelf: "flex-end", marginVertical: -6, padding: 6 },
  icon: { width: 20, height: 20 },
  menu: { width: 126 },
  entry: { ...globalStyles.center, height: 40 },
  text: { fontSize: 14, color: globalColors.titleColor },
});
