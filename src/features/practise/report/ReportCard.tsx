/*
 * Draws the answer card of a report: a row of figures, the course banner, and a grid of numbered
 * circles for each section. Everything is read from the store inside an observer, so a newly
 * loaded report redraws the card. The legend serves twice, as captions of the figures and in
 * naming each circle for its label.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { globalColors } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { Text } from "../../../ui/kit/Text";
import { cardColours, nameOf, practiceColour } from "../../../ui/question/drawer/cardColours";
import { NumberCircle, NumberGrid } from "../../../ui/question/drawer/NumberCircle";
import { CoursePackageContent } from "./CoursePackageContent";
import type { PractiseReportStore } from "./PractiseReportStore";

/** The answer card of a practice, with how many answers were right, wrong and missing. */
export const ReportCard = observer(function ReportCard({ store }: { store: PractiseReportStore }) {
  // The figures come ready with the report; they aren't counted from the sections.
  const { right_num, wrong_num, draft_num, no_answer_num, sections } = store.data;
  // The const assertion keeps each entry typed as a pair of label and colour. An undefined colour
  // becomes contentColor through the default in the destructuring below.
  const legend = [
    [itn("right"), cardColours.right],
    [itn("error"), cardColours.wrong],
    [itn("didNotAnswer"), undefined],
    ["简答题", cardColours.short],
  ] as const;
  const counts = [right_num, wrong_num, draft_num, no_answer_num];
  return (
    <View style={styles.sheet}>
      <Text style={styles.caption}>{itn("answerCard")}</Text>
      <View style={styles.counts}>
        {legend.map(([label, color = globalColors.contentColor], index) => (
          <View key={label} style={styles.count}>
            <Text style={[styles.number, { color }]}>{counts[index]}</Text>
            <Text style={styles.label}>{label}</Text>
          </View>
        ))}
      </View>
      <CoursePackageContent courseData={store.courseData} />
      {sections.map(({ name, child }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: sections have no id, and keep their places
        <View key={index}>
          {name ? <Text style={styles.caption}>{name}</Text> : null}
          <NumberGrid>
            {child.map(({ sort, status }) => {
              // One colour feeds both the circle and its label, so the two can't disagree. sort is
              // also the key, so it has to be unique within a section, while two sections may both
              // have a 1.
              const colour = practiceColour(status);
              return (
                <NumberCircle
                  key={sort}
                  colour={colour}
                  size={40}
                  label={nameOf(sort, colour, legend)}
                >
                  {sort}
                </NumberCircle>
              );
            })}
          </NumberGrid>
        </View>
      ))}
    </View>
  );
});

const styles = ScaledStyleSheet.create({
  sheet: { padding: 18, gap: 14, borderRadius: 10, backgroundColor: "#fff" },
  caption: { fontSize: 15, fontWeight: "bold", color: globalColors.titleColor },
  counts: { flexDirection: "row" },
  count: { flex: 1, alignItems: "center" },
  number: { fontSize: 20, fontWeight: "bold" },
  label: { marginTop: 2, fontSize: 12, color: globalColors.quietColor },
});
