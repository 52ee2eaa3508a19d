/*
 * Provides two sheets of the homework report: the teacher's comment, and the statistics. The
 * statistics have a row of count boxes, chosen by the state of the homework, and below it lines of
 * results from `resultsOf`, chosen by whether scores are set. Marks that still depend on the
 * teacher are replaced by a placeholder while the homework waits.
 */
import { View } from "react-native";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { NoOrYesEnum, YesOrNoEnum } from "../../../school/common/constants";
import { scoreText } from "../../../school/practise/formatters";
import { HWSTATUS } from "../../../school/practise/practiseVocabulary";
import { Text } from "../../../ui/kit/Text";
import type { HomeworkReportBean } from "../homeworkBeans";

interface Props {
  data: HomeworkReportBean;
}

/**
 * Heading and sheet are drawn whatever `data.comment` holds, so leaving them out is up to the
 * caller.
 */
export const Comment = ({ data }: Props) => (
  <View style={styles.sheet}>
    <Text style={styles.heading} role="heading">
      老师评语：
    </Text>
    <Text style={styles.comment}>{data.comment}</Text>
  </View>
);

/**
 * Shared by the boxes for answers waiting to be marked and for questions not done.
 */
const GREY = "#b7b7b7";

/** How many answers were right, and what came of them. */
export function Statistics({ data }: Props) {
  const { hw_status, right_count, wrong_count, no_review, review, not_count } = data;
  // The same test as in `resultsOf`, and the two must agree: it gives three results a third of the
  // row each, and otherwise puts two in a row.
  const hasScore = data.is_set_score === NoOrYesEnum.YES;
  // Listed in the order of display. Three boxes are always there; waiting and marked homework each
  // add a fourth of their own.
  const counts: [isShown: boolean, count: number, label: string, color: string][] = [
    [true, right_count, itn("answerRight"), "#0ccaa4"],
    [true, wrong_count, itn("error"), "#ff4157"],
    [hw_status === HWSTATUS.NOREVIEW, no_review, itn("waitRead"), GREY],
    [hw_status === HWSTATUS.ISREVIEW, review, itn("HaveRead"), "#158eff"],
    [true, not_count, itn("noDo"), GREY],
  ];
  // Labels are the React keys in both lists, so no two shown entries may have the same text.
  return (
    <View style={styles.sheet}>
      <View style={styles.counts}>
        {counts.map(([isShown, count, label, color]) =>
          isShown ? (
            <View key={label} style={[styles.count, { borderColor: color }]}>
              <Text style={[styles.number, { color }]}>{count}</Text>
              <Text style={styles.label}>{label}</Text>
            </View>
          ) : null,
        )}
      </View>
      <View style={styles.results}>
        {resultsOf(data).map(([label, value]) => (
          <Text key={label} style={[styles.result, { minWidth: hasScore ? "33.3%" : "50%" }]}>
            {label}：{value}
          </Text>
        ))}
      </View>
    </View>
  );
}

/** Scores; without them how much was right, beside what others have reached. */
function resultsOf(data: HomeworkReportBean): [label: string, value: string][] {
  const isWaiting = data.hw_status === HWSTATUS.NOREVIEW;
  // Here only the subjective score has to wait for the teacher; total and objective score are
  // shown in either state.
  if (data.is_set_score === NoOrYesEnum.YES)
    return [
      [itn("totalScore"), scoreText(data.score)],
      [itn("objectiveScore"), scoreText(data.objective_score)],
      ["主观题得分", isWaiting ? "-" : scoreText(data.subjective_score)],
    ];
  // Percentages are withheld as a whole while marking is under way, and the waiting text stands in
  // for each.
  const known = (value: string) => (isWaiting ? itn("waitRead") : value);
  // Without set scores `total_score` is shown as a percentage, so 85 becomes "85%". The sign is
  // added here, whereas `max_score` and `ave_score` are passed on as they come.
  const own: [string, string] = [itn("correct"), known(`${data.total_score}%`)];
  // For this type the learner's own result stands alone, with nothing to compare it to.
  if (data.hw_type === YesOrNoEnum.NO) return [own];
  return [
    own,
    ["最高正确率", known(data.max_score)],
    [itn("averageCorrect"), known(data.ave_score)],
  ];
}

/**
 * `result` is the shared `contentLine` style itself; its width is added where it is used, because
 * it depends on `hasScore`.
 */
const styles = ScaledStyleSheet.create({
  sheet: { padding: 16, gap: 14, borderRadius: 10, backgroundColor: "#fff" },
  heading: { fontSize: 15, fontWeight: "bold", color: globalColors.titleColor },
  comment: { fontSize: 14, lineHeight: 22, color: globalColors.contentColor },
  counts: { flexDirection: "row", gap: 10 },
  count: { flex: 1, alignItems: "center", paddingVertical: 10, borderWidth: 1, borderRadius: 8 },
  number: { fontSize: 24, fontWeight: "bold" },
  label: { marginTop: 2, fontSize: 12, color: globalColors.contentColor },
  results: { flexDirection: "row", flexWrap: "wrap", rowGap: 8 },
  result: globalStyles.contentLine,
});
