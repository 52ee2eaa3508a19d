/*
 * Lists the exams of a course, with a time and the buttons that the status of each allows. The
 * list first drops what the caller doesn't want, then each row derives from `status` whether it
 * refuses, shows a report or lets the learner enter. Entering goes through `check`, which asks the
 * school for the exam's condition before it routes; a report is routed to directly. With no exams
 * left nothing is drawn, not even the heading.
 */
import { View } from "react-native";
import type { Id } from "../../core/beans";
import { formatInBeijing, schoolHours } from "../../core/dates/format";
import { keepMoments } from "../../core/dates/ranges";
import { showNoTitleAlert } from "../../core/dialogs/dialogs";
import type { PictureKey } from "../../core/pictures/images";
import { routeTo } from "../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import type { CourseExamBean } from "../../school/study/studyBeans";
import { Image } from "../kit/Image";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import { check } from "./examEntry";

interface Props {
  courseId: Id;
  resData: readonly CourseExamBean[];
  /** Leaves out exams that only come with the course. */
  fromStudyDetail?: boolean;
}

const NOT_SIGNED_UP = 1;

/** The exams that belong to a course. */
export function ExaminationListView({ courseId, resData, fromStudyDetail = false }: Props) {
  // Without `fromStudyDetail` every exam stays; with it, those of status 1 go. The emptiness test
  // below has to follow this filter, or a heading could stand over no rows.
  const exams = resData.filter(({ status }) => !fromStudyDetail || status !== NOT_SIGNED_UP);
  if (exams.length === 0) return null;
  return (
    <View style={[styles.list, fromStudyDetail && styles.card]}>
      <Text style={styles.heading} role="heading">
        课程考试
      </Text>
      {exams.map((exam, index) => (
        <ExamRow key={exam.id || index} exam={exam} courseId={courseId} />
      ))}
    </View>
  );
}

/**
 * Only a row of status 1 reacts to a press on itself, with the alert to sign up; the others act
 * through their buttons.
 */
function ExamRow({ exam, courseId }: { exam: CourseExamBean; courseId: Id }) {
  // The two ids serve different buttons: `report_id` names the report to show, `draft_report_id`
  // the attempt to go on with. `check` gets the latter as a string, "0" when there is none.
  const { status, report_id, draft_report_id, name } = exam;
  // Statuses 3 and 4 show the report button by themselves, 5 and 6 only along with a `report_id`.
  // So status 5 with a report has both buttons, status 5 without one just the entry, and status 3
  // just the report.
  const hasReport = status === 3 || status === 4 || ([5, 6].includes(status) && Boolean(report_id));
  const isOpen = [2, 5, 6].includes(status);
  const refuse = () => showNoTitleAlert("请先报名课程, 才能参与考试!");
  return (
    <Touchable style={styles.row} onPress={status === NOT_SIGNED_UP ? refuse : undefined}>
      <Image picture="module_study_study_examLogo" style={styles.logo} />
      <View style={globalStyles.flex}>
        <Text style={styles.name} numberOfLines={2}>
          {name}
        </Text>
        <Text style={styles.time}>{timeText(exam)}</Text>
      </View>
      {hasReport ? (
        <IconButton
          picture="module_study_study_checkExam"
          label="查看报告"
          onPress={() => routeTo("practiseExamReport", { id: report_id })}
        />
      ) : null}
      {isOpen ? (
        <IconButton
          picture="module_study_study_enterExamination"
          label="进入考试"
          onPress={() => check(courseId, exam, String(draft_report_id || 0))}
        />
      ) : null}
    </Touchable>
  );
}

/**
 * Type 0 has no bounds and returns early; any other type prints both ends of the range.
 */
function timeText({ test_time_type, access_start_time, access_end_time }: CourseExamBean): string {
  if (test_time_type === 0) return "考试时间：长期";
  // A time of 0 is passed on unformatted, so it doesn't turn into a date.
  const bound = (time: number) => (time ? formatInBeijing(time, "yyyy.MM.dd hh:mm") : time);
  const range = `${bound(access_start_time)} ~ ${bound(access_end_time)}`;
  // `schoolHours` gets the whole range as one text, and `keepMoments` works on its result.
  return `考试时间：${keepMoments(schoolHours(range))}`;
}

interface IconButtonProps {
  picture: PictureKey;
  label: string;
  onPress: () => unknown;
}

const IconButton = ({ picture, label, onPress }: IconButtonProps) => (
  <Touchable style={styles.button} onPress={onPress} label={label}>
    <Image picture={picture} style={styles.picture} />
  </Touchable>
);

const styles = ScaledStyleSheet.create({
  list: { paddingHorizontal: 15, paddingVertical: 12, backgroundColor: "#fff" },
  card: { margin: 12, paddingHorizontal: 12, borderRadius: 8 },
  heading: { fontSize: 16, fontWeight: "bold", color: globalColors.titleColor },
  row: {
    ...globalStyles.rowItemCenter,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: globalColors.splitLine,
  },
  logo: { width: 24, height: 24, marginRight: 10 },
  name: { fontSize: 14, lineHeight: 20, color: globalColors.titleColor },
  time: { marginTop: 4, fontSize: 12, color: globalColors.quietColor },
  button: { ...globalStyles.center, width: 40, height: 40 },
  picture: { width: 24, height: 24 },
});
