/*
 * Draws the answer card of a homework report: a heading with a colour legend, then a numbered
 * circle for each question. One `legend` array serves both the visible key and the label of each
 * circle, so the two use the same words.
 */
import { View } from "react-native";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { HWSTATUS } from "../../../school/practise/practiseVocabulary";
import { Text } from "../../../ui/kit/Text";
import { cardColours, homeworkColours, nameOf } from "../../../ui/question/drawer/cardColours";
import { Meaning, NumberCircle, NumberGrid } from "../../../ui/question/drawer/NumberCircle";
import type { HomeworkReportBean } from "../homeworkBeans";

const { right, wrong, waiting, reviewed } = cardColours;

/** A number for each question, in the colour of how it went. */
export function ReportCard({ data: { hw_status, list } }: { data: HomeworkReportBean }) {
  // Pairs of meaning and colour. The middle two depend on the state: a homework that waits for
  // marking gets the waiting entry, a marked one the reviewed entry, any other neither. The last
  // has no colour, as not done is drawn plain.
  const legend = [
    [itn("answerRight"), right],
    ["答错", wrong],
    ...(hw_status === HWSTATUS.NOREVIEW ? [[itn("waitRead"), waiting] as const] : []),
    ...(hw_status === HWSTATUS.ISREVIEW ? [[itn("HaveRead"), reviewed] as const] : []),
    [itn("noDo"), undefined],
  ] as const;
  // Numbers follow the order of `list` and start at 1, so index 2 is shown as 3. Legend texts and
  // question ids serve as React keys and must therefore be unique.
  return (
    <View style={styles.sheet}>
      <View style={styles.head}>
        <Text style={styles.heading} role="heading">
          {itn("answerCard")}
        </Text>
        {legend.map(([meaning, colour]) => (
          <Meaning key={meaning} colour={colour}>
            {meaning}
          </Meaning>
        ))}
      </View>
      <NumberGrid>
        {list.map(({ question_id, status }, index) => (
          <NumberCircle
            key={question_id}
            colour={homeworkColours[status]}
            size={40}
            label={nameOf(index + 1, homeworkColours[status], legend)}
          >
            {index + 1}
          </NumberCircle>
        ))}
      </NumberGrid>
    </View>
  );
}

/**
 * The heading's automatic right margin pushes the legend to the far end; when the row is too
 * narrow, entries wrap.
 */
const styles = ScaledStyleSheet.create({
  sheet: { padding: 16, borderRadius: 10, backgroundColor: "#fff" },
  head: {
    ...globalStyles.rowItemCenter,
    flexWrap: "wrap",
    columnGap: 12,
    rowGap: 6,
    marginBottom: 10,
  },
  heading: {
    marginRight: "auto",
    fontSize: 15,
    fontWeight: "bold",
    color: globalColors.titleColor,
  },
});
