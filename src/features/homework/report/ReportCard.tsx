import { View } from "react-native";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { HWSTATUS } from "../../../school/practise/practiseVocabulary";
import { Text } from "../../../ui/kit/Text";
import { cardColours, homeworkColours } from "../../../ui/question/drawer/cardColours";
import { Meaning, NumberCircle, NumberGrid } from "../../../ui/question/drawer/NumberCircle";
import type { HomeworkReportBean } from "../homeworkBeans";

const { right, wrong, waiting, reviewed } = cardColours;

/** A number for each question, in the colour of how it went. */
export function ReportCard({ data: { hw_status, list } }: { data: HomeworkReportBean }) {
  return (
    <View style={styles.sheet}>
      <View style={styles.head}>
        <Text style={styles.heading} role="heading">
          {itn("answerCard")}
        </Text>
        <Meaning colour={right}>{itn("answerRight")}</Meaning>
        <Meaning colour={wrong}>{itn("answerError")}</Meaning>
        {hw_status === HWSTATUS.NOREVIEW ? (
          <Meaning colour={waiting}>{itn("waitRead")}</Meaning>
        ) : null}
        {hw_status === HWSTATUS.ISREVIEW ? (
          <Meaning colour={reviewed}>{itn("HaveRead")}</Meaning>
        ) : null}
        <Meaning>{itn("noDo")}</Meaning>
      </View>
      <NumberGrid>
        {list.map(({ question_id, status }, index) => (
          <NumberCircle key={question_id} colour={homeworkColours[status]} size={40}>
            {index + 1}
          </NumberCircle>
        ))}
      </NumberGrid>
    </View>
  );
}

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
