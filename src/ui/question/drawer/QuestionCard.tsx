/*
 * Draws the answer card in the drawer: a head with facts on the practice or homework, the legend
 * of colours, the numbers by section and the buttons at the foot. `QuestionCard` picks the head
 * and the buttons, and the parts below it take what they need from the question context. Being
 * observers of their own, they draw again separately. A tap on a number is dealt with in
 * `CardCell`.
 */
import { observer } from "mobx-react-lite";
import { useDeferredValue } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { schoolTime } from "../../../core/dates/format";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { NoOrYesEnum } from "../../../school/common/constants";
import { timeMeter } from "../../../school/practise/formatters";
import { PracticeType } from "../../../school/practise/practiseVocabulary";
import { FoldedText } from "../../kit/FoldedText";
import { Text } from "../../kit/Text";
import { useQuestion } from "../QuestionContext";
import { CardCell } from "./CardCell";
import { legendOf } from "./cardColours";
import { DrawerFooter } from "./DrawerFooter";
import { Meaning, NumberGrid } from "./NumberCircle";

const DEADLINE = "yyyy.MM.dd hh:mm:ss";

/** The answer card: a number for each question, which leads to it. */
export const QuestionCard = observer(function QuestionCard() {
  // Under analysis or in a self-check there is nothing to hand in. The action's text is then
  // undefined, and `DrawerFooter` shows the way back as its single button.
  const { options, isSelfCheck, panels, submitNotice } = useQuestion();
  return (
    <>
      <ScrollView style={globalStyles.flex} contentContainerStyle={styles.content}>
        {options.type === PracticeType.HOMEWORK ? <HomeworkHead /> : <PracticeHead />}
        <Legend />
        <Numbers />
      </ScrollView>
      <DrawerFooter
        back={options.isAnalysis || isSelfCheck ? "返回" : itn("continueDo")}
        onBack={panels.close}
        action={options.isAnalysis || isSelfCheck ? undefined : "交卷并查看结果"}
        onAction={submitNotice}
      />
    </>
  );
});

/**
 * Reads the clock itself, so a tick redraws this head and not the numbers below. At a time of 0
 * the clock is left out.
 */
const PracticeHead = observer(function PracticeHead() {
  const { card, options, limit } = useQuestion();
  // A missing end time counts as 0, and the line that would show it is left out.
  const { accessEndTime = 0 } = options;
  return (
    <View>
      <View style={styles.head}>
        <View style={globalStyles.flex}>
          {options.type === PracticeType.POINT ? (
            <FoldedText style={styles.title}>{card.title}</FoldedText>
          ) : (
            <Text style={styles.title}>{card.title}</Text>
          )}
        </View>
        {limit.clock.time > 0 ? (
          <Text style={styles.time}>{timeMeter(limit.clock.time)}</Text>
        ) : null}
      </View>
      {accessEndTime > 0 ? (
        <Text style={styles.hint}>考试结束时间：{schoolTime(accessEndTime, DEADLINE)}</Text>
      ) : null}
    </View>
  );
});

/**
 * The position counts all items of the homework, while the numbers further down leave out those
 * that aren't in `walk`.
 */
const HomeworkHead = observer(function HomeworkHead() {
  const { card, activeCard } = useQuestion();
  // The score counts only if `is_set_score` says so: 100 is then shown with its unit, and
  // otherwise a "-" stands in its place, whatever `score` holds.
  const { hw_name, end_time, is_set_score, score, items } = card;
  return (
    <View>
      <View style={styles.head}>
        <Text style={[styles.title, globalStyles.flex]}>{hw_name}</Text>
        <Text style={styles.hint}>
          <Text style={styles.number}>{activeCard.sort}</Text>/{items.length}
        </Text>
      </View>
      <View style={styles.box}>
        <Text style={styles.hint}>
          {itn("limitTime")}：<Text style={styles.deadline}>{schoolTime(end_time, DEADLINE)}</Text>
        </Text>
        <Text style={styles.hint}>
          作业总分：
          {is_set_score === NoOrYesEnum.YES ? `${score}${itn("score")}` : "-"}
        </Text>
      </View>
    </View>
  );
});

/**
 * The text is the key, so no two entries of a legend may share one. An entry without a colour gets
 * a hollow dot, like the circle of a question without an answer. `CardCell` takes the names it
 * speaks from the same `legendOf`.
 */
const Legend = observer(function Legend() {
  const { card, options } = useQuestion();
  return (
    <View style={styles.legend}>
      {legendOf(options, card).map(([text, colour]) => (
        <Meaning key={text} colour={colour}>
          {text}
        </Meaning>
      ))}
    </View>
  );
});

const Numbers = observer(function Numbers() {
  // `walk` decides which questions can be seen here; the card itself still holds all of them.
  const { card, walk } = useQuestion();
  // Hundreds of numbers would hold up the drawer, so they are drawn after it has opened.
  const isOpen = useDeferredValue(true, false);
  // The first drawing gets false and leaves the space empty. React then draws again in the
  // background with true, and the numbers appear.
  if (!isOpen) return null;
  return card.sections.map(({ name, child }, index) => {
    // The numbers keep their `sort` and aren't counted anew: if 2 and 5 are the ones in `walk`,
    // the card shows 2 and 5.
    const shown = child.filter((item) => walk.has(item));
    // A section with nothing to show loses its heading too. The index still comes from the full
    // list, so the keys of the other sections don't shift.
    if (shown.length === 0) return null;
    return (
      // biome-ignore lint/suspicious/noArrayIndexKey: sections have no id, and keep their places
      <View key={index}>
        {name ? <Text style={styles.section}>{name}</Text> : null}
        <NumberGrid>
          {shown.map((item) => (
            <CardCell key={item.sort} item={item} />
          ))}
        </NumberGrid>
      </View>
    );
  });
});

/**
 * `content` goes through the plain `StyleSheet`, so `ScaledStyleSheet` has no hand in its padding.
 * The two sets are merged by name, and a name used in both would take the later style.
 */
const styles = {
  ...StyleSheet.create({ content: { ...column, padding: 15 } }),
  ...ScaledStyleSheet.create({
    head: { flexDirection: "row", gap: 12, alignItems: "baseline", marginTop: 10 },
    title: { fontSize: 17, fontWeight: "bold", color: globalColors.titleColor },
    time: { fontSize: 15, color: globalColors.mainTextColor, fontVariant: ["tabular-nums"] },
    number: { fontSize: 17, fontWeight: "bold", color: globalColors.mainColor },
    hint: { marginTop: 6, fontSize: 13, color: globalColors.quietColor },
    box: {
      marginTop: 12,
      padding: 12,
      paddingTop: 6,
      borderRadius: 8,
      backgroundColor: globalColors.backgroundColor,
    },
    deadline: { color: globalColors.newPriceColor },
    legend: { flexDirection: "row", flexWrap: "wrap", gap: 16, rowGap: 8, marginVertical: 18 },
    section: {
      marginVertical: 12,
      fontSize: 15,
      fontWeight: "bold",
      color: globalColors.titleColor,
    },
  }),
};
