import { View } from "react-native";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { HOMEWORKANSWERSTATUS, HWSTATUS } from "../../../school/practise/practiseVocabulary";
import { Text } from "../../../ui/kit/Text";
import { cardColours } from "../../../ui/question/drawer/cardColours";
import { NumberCircle } from "../../../ui/question/drawer/NumberCircle";
import type { HomeworkReportBean } from "../homeworkBeans";

const { right, wrong, waiting, reviewed } = cardColours;
const { RIGHT, ERROR, NOREVIEW, REVIEW } = HOMEWORKANSWERSTATUS;
const COLOURS: Record<number, string> = {
  [RIGHT]: right,
  [ERROR]: wrong,
  [NOREVIEW]: waiting,
  [REVIEW]: reviewed,
};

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
      <View style={styles.grid}>
        {list.map(({ question_id, status }, index) => (
          <View key={question_id} style={styles.cell}>
            <NumberCircle colour={COLOURS[status]} size={40}>
              {index + 1}
            </NumberCircle>
          </View>
        ))}
      </View>
    </View>
  );
}

const Meaning = ({ colour, children }: { colour?: string; children: string }) => (
  <View style={globalStyles.rowItemCenter}>
    <View style={[styles.dot, colour ? { backgroundColor: colour, borderColor: colour } : null]} />
    <Text style={styles.meaning}>{children}</Text>
  </View>
);

const styles = ScaledStyleSheet.create({
  sheet: { padding: 16, borderRadius: 10, backgroundColor: "#fff" },
  head: { ...globalStyles.rowItemCenter, flexWrap: "wrap", columnGap: 12, rowGap: 6 },
  heading: {
    marginRight: "auto",
    fontSize: 15,
    fontWeight: "bold",
    color: globalColors.titleColor,
  },
  dot: {
    width: 10,
    height: 10,
    marginRight: 4,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: "#ccc",
  },
  meaning: { fontSize: 12, color: globalColors.contentColor },
  grid: { flexDirection: "row", flexWrap: "wrap", marginTop: 10 },
  cell: { width: "20%", alignItems: "center", paddingVertical: 8 },
});
