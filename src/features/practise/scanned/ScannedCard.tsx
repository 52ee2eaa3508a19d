/*
 * Draws the answer card of a scanned paper from the sections in the store. A press on a number
 * calls the store's openQuestion with a place counted from 0 over the whole paper, while the
 * numbers shown count from 1. The footer button closes the card without choosing a question.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import type { CardItemBean, CardSectionBean } from "../../../school/practise/cardBeans";
import { QuestionType } from "../../../school/practise/practiseVocabulary";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { FooterButton } from "../../../ui/page/FooterButton";
import { NumberCircle, NumberGrid } from "../../../ui/question/drawer/NumberCircle";
import type { ExamScanCodeStore } from "./ExamScanCodeStore";

/** A number for each question of the paper, which leads to it. */
export function ScannedCard({ store }: { store: ExamScanCodeStore }) {
  // The title is the first section's name; with no sections it stays empty instead of failing.
  const { sections } = store.exam;
  return (
    <>
      <ScrollView style={globalStyles.flex} contentContainerStyle={styles.content}>
        <Text style={styles.title}>{sections[0]?.name}</Text>
        {sections.map((section, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: sections keep their places
          <Section key={index} section={section} onSelect={store.openQuestion} />
        ))}
      </ScrollView>
      <FooterButton title="返回试卷" onSubmit={() => store.setCardOpen(false)} />
    </>
  );
}

interface Props {
  section: CardSectionBean;
  /**
   * Called bare, without the store before it, so openQuestion must not depend on how it is called.
   */
  onSelect: (place: number) => void;
}

function Section({ section: { name, child }, onSelect }: Props) {
  // The first item also names the kind for the whole section, so an empty section draws nothing,
  // not even a heading.
  const [first] = child;
  if (!first) return null;
  // `sort` counts on over all sections; a card without sections is in order by itself.
  const numberOf = (item: CardItemBean, index: number) => (name ? item.sort : index + 1);
  return (
    <View>
      {name ? <Text style={styles.kind}>{QuestionType[first.question_type]}</Text> : null}
      <NumberGrid>
        {child.map((item, index) => {
          // In a named section, `sort` 4 is shown as 第4题 and leads to place 3. An item whose
          // `sort` isn't above 0 can't be pressed, which keeps place -1 from being asked for.
          const number = numberOf(item, index);
          return (
            <Touchable
              key={number}
              label={`第${number}题`}
              clickEnable={item.sort > 0}
              onPress={() => onSelect(number - 1)}
            >
              <NumberCircle size={50}>{number}</NumberCircle>
            </Touchable>
          );
        })}
      </NumberGrid>
    </View>
  );
}

const styles = {
  ...StyleSheet.create({ content: { ...column, padding: 15 } }),
  ...ScaledStyleSheet.create({
    title: { marginVertical: 10, fontSize: 17, fontWeight: "bold", color: globalColors.titleColor },
    kind: { marginVertical: 12, fontSize: 15, fontWeight: "bold", color: globalColors.titleColor },
  }),
};
