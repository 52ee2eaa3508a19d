/*
 * Draws the average as a number and as stars, with the count of comments below the stars and the
 * full mark of 5.0 at the right. It holds no state and shows just what it is given.
 */
import { View } from "react-native";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Text } from "../kit/Text";
import { Rate } from "./Rate";

/**
 * The grade comes as text and must be numeric: it passes through `Number` and `toFixed`, so "4" is
 * shown as 4.0, while other text would be shown as NaN. The stars get the text as it came.
 */
export interface CommentSummary {
  /** With one decimal. */
  comment_grade: string;
  /**
   * Put into the sentence unchanged, so 0 is shown as a count too.
   */
  comment_count: number;
}

/** The average rating above the comments. */
export const CommentHead = ({ data }: { data: CommentSummary }) => (
  <View style={styles.head}>
    <Text style={styles.grade}>{Number(data.comment_grade).toFixed(1)}</Text>
    <View style={globalStyles.flex}>
      <Rate rate={data.comment_grade} readonly />
      <Text style={styles.count}>{`共有${data.comment_count}条评价`}</Text>
    </View>
    <View style={styles.divider} />
    <View style={styles.full}>
      <Text style={styles.fullGrade}>5.0</Text>
      <Text style={styles.fullText}>满分</Text>
    </View>
  </View>
);

/**
 * The divider has no height of its own; `alignSelf` stretches it to that of the row.
 */
const styles = ScaledStyleSheet.create({
  head: {
    ...globalStyles.rowItemCenter,
    paddingVertical: 18,
    marginHorizontal: 15,
    borderBottomWidth: 1,
    borderColor: globalColors.splitLine,
  },
  grade: { marginRight: 18, fontSize: 36, fontWeight: "bold", color: globalColors.mainTextColor },
  count: { marginTop: 6, fontSize: 12, color: globalColors.quietColor },
  // Wider than its border: an iPhone would otherwise draw the dashes of both sides over each other.
  divider: {
    alignSelf: "stretch",
    width: 5,
    marginLeft: 18,
    marginRight: 14,
    borderLeftWidth: 1,
    borderStyle: "dashed",
    borderColor: globalColors.splitLineDark,
  },
  full: { alignItems: "center" },
  fullGrade: { fontSize: 18, fontWeight: "bold", color: globalColors.titleColor },
  fullText: { marginTop: 4, fontSize: 12, color: globalColors.quietColor },
});
