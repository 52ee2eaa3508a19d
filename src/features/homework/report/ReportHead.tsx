/*
 * Draws the head of a homework report: name, mark, and three facts about time and completion. The
 * state of the homework decides what is added. While it waits for marking there is a note and a
 * stamp in the corner; once marked there may be a score badge instead.
 */
import { View } from "react-native";
import { formatTime } from "../../../core/dates/format";
import type { PictureKey } from "../../../core/pictures/images";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { NoOrYesEnum } from "../../../school/common/constants";
import { scoreText, timeMeter } from "../../../school/practise/formatters";
import { HWSTATUS } from "../../../school/practise/practiseVocabulary";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import type { HomeworkReportBean } from "../homeworkBeans";

/** When and how far a homework was done, with its mark. */
export function ReportHead({ data }: { data: HomeworkReportBean }) {
  // Drives three things that belong together: the note, the stamp, and the margin that keeps the
  // name clear of the stamp.
  const isWaiting = data.hw_status === HWSTATUS.NOREVIEW;
  // Both conditions are needed: a marked homework without set scores has no badge, and neither has
  // one still waiting for its marks.
  const hasScore = data.hw_status === HWSTATUS.ISREVIEW && data.is_set_score === NoOrYesEnum.YES;
  // A `submit_time` of 0 counts as none and shows "-" rather than a formatted date.
  return (
    <View style={styles.sheet}>
      <View style={[styles.title, isWaiting && styles.beside]}>
        <Image picture="module_homework_result_point" style={[styles.icon, styles.sign]} />
        <Text style={styles.name} role="heading">
          {data.hw_name}
        </Text>
        {hasScore ? (
          <Text style={styles.badge}>
            <Text style={styles.score}>{scoreText(data.total_score)}</Text>
            {itn("score")}
          </Text>
        ) : null}
      </View>
      {isWaiting ? <Text style={styles.note}>作业含有简答题，该部分需等待老师批阅</Text> : null}
      <Fact icon="module_homework_result_time" label="作答时长">
        {timeMeter(data.answer_time, 2)}
      </Fact>
      <Fact icon="module_homework_result_time_other" label={itn("submitTime")}>
        {data.submit_time ? formatTime(data.submit_time) : "-"}
      </Fact>
      <Fact icon="module_homework_result_time_rancle" label="完成率">
        {data.completion_rate}%
      </Fact>
      {isWaiting ? (
        <Image
          picture="module_homework_icon_ques_user_no_read"
          style={styles.stamp}
          alt={itn("waitRead")}
        />
      ) : null}
    </View>
  );
}

interface FactProps {
  icon: PictureKey;
  label: string;
  /**
   * A lone expression such as `{timeMeter(...)}` arrives as a string, while
   * `{data.completion_rate}%` arrives as an array of the rate and "%".
   */
  children: (string | number)[] | string;
}

/**
 * Label and value share one `Text`, so a long fact wraps as a single sentence.
 */
const Fact = ({ icon, label, children }: FactProps) => (
  <View style={styles.line}>
    <Image picture={icon} style={styles.icon} />
    <Text style={styles.fact}>
      {label}：{children}
    </Text>
  </View>
);

/**
 * Some numbers depend on each other. `sign` is (25 - 16) / 2 = 4.5, from the name's line height
 * and the icon's height. The stamp reaches 14 + 83 = 97 in from the right edge, and the title ends
 * at 18 + 84 = 102, which leaves 5 between them; change the stamp's width and `beside` together.
 */
const styles = ScaledStyleSheet.create({
  sheet: { padding: 18, gap: 10, borderRadius: 10, backgroundColor: "#fff" },
  line: { ...globalStyles.rowItemCenter, gap: 8 },
  title: { flexDirection: "row", gap: 8 },
  // In the middle of the first line.
  sign: { marginTop: 4.5 },
  beside: { marginRight: 84 },
  icon: { width: 16, height: 16 },
  name: {
    flex: 1,
    fontSize: 17,
    lineHeight: 25,
    fontWeight: "bold",
    color: globalColors.titleColor,
  },
  note: { fontSize: 12, lineHeight: 18, color: globalColors.quietColor },
  fact: { fontSize: 13, color: globalColors.contentColor },
  stamp: { position: "absolute", top: 14, right: 14, width: 83, height: 41 },
  // Higher than the first line, without pushing the next ones down.
  badge: { marginVertical: -8, fontSize: 13, color: globalColors.mainTextColor },
  score: { fontSize: 32, fontWeight: "bold" },
});
