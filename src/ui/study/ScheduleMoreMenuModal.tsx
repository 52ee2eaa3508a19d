import { Image, View } from "react-native";
import { showConfirm, showToast } from "../../core/dialogs/dialogs";
import { sendEvent } from "../../core/events/EventListenerHelper";
import { HIDE_POPOVER_ALERT } from "../../core/events/eventNames";
import { openLink } from "../../core/host/openLink";
import { image } from "../../core/pictures/images";
import { routeTo } from "../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { ScheduleApi } from "../../school/schedule/ScheduleApi";
import { arrangeKind } from "../../school/schedule/scheduleVocabulary";
import type { CalendarLessonBean } from "../../school/study/CalendarLessonBean";
import { UPDATE_COURSE_CALENDAR_LIST } from "../../school/study/studyVocabulary";
import { Popover } from "../kit/Popover";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";

interface Entry {
  text: string;
  onPress: () => void;
}

/** What else a learner can do with a lesson that the school has arranged. */
function menuOf(lesson: CalendarLessonBean): Entry[] {
  const { notes_url, notes_status, notes, attend_status, s_remark, t_remark } = lesson;
  if (!lesson.arrange_id) return [];
  const hasAttended = attend_status === 1;
  const isBeforeEnd = lesson.live_status === 1 || lesson.live_status === 2;
  const rating = s_remark ? "查看评价" : "评价课次";
  const entries: (Entry | false)[] = [
    notes_url !== "" &&
      notes_status === 1 &&
      notes.length === 0 && { text: "查看讲义", onPress: () => openLink(notes_url) },
    hasAttended && { text: rating, onPress: () => comment(lesson, "student", rating) },
    hasAttended &&
      t_remark !== "" && {
        text: "查看老师点评",
        onPress: () => comment(lesson, "teacher", "查看老师点评"),
      },
    lesson.is_leave === 2 && isBeforeEnd && { text: "请假", onPress: () => void leave(lesson) },
  ];
  return entries.filter((entry) => entry !== false);
}

const seatOf = ({ type, student_times_id }: CalendarLessonBean) => ({
  type: arrangeKind(type),
  student_times_id,
});

function comment(lesson: CalendarLessonBean, role: "student" | "teacher", title: string): void {
  const { type, student_times_id: id } = seatOf(lesson);
  routeTo("scheduleComment", { title, id, role, type });
}

async function leave(lesson: CalendarLessonBean): Promise<void> {
  await showConfirm({ title: "", message: "请假后不能取消，确定请假吗？" });
  try {
    await ScheduleApi.onLeave(seatOf(lesson));
  } catch {
    // The learner has been told why.
    return;
  }
  showToast("请假成功！");
  sendEvent(UPDATE_COURSE_CALENDAR_LIST, true);
}

/** Opens the menu of a lesson; nothing for a lesson without one. */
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
            <Touchable
              key={text}
              style={styles.entry}
              onPress={() => {
                sendEvent(HIDE_POPOVER_ALERT);
                onPress();
              }}
            >
              <Text style={styles.text}>{text}</Text>
            </Touchable>
          ))}
        </View>
      }
    >
      <Image source={image("module_study_calendar_more_icon")} style={styles.icon} alt="" />
    </Popover>
  );
}

const styles = ScaledStyleSheet.create({
  button: { position: "relative", alignSelf: "flex-end", marginVertical: -6, padding: 6 },
  icon: { width: 20, height: 20 },
  menu: { width: 126 },
  entry: { ...globalStyles.center, height: 40 },
  text: { fontSize: 14, color: globalColors.titleColor },
});
