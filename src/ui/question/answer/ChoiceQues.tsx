/*
 * Lists the options of a choice question and passes each tap on to the store. The store holds
 * which options are chosen; a row keeps no state and is redrawn as an observer when the choice
 * changes. Whether one or several can be chosen comes from the kind, which sets the roles and the
 * shape of the marks alike.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { isWeb } from "../../../core/platform/platform";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { letterOf } from "../../../school/practise/practiseVocabulary";
import type { QuestionOptionBean } from "../../../school/practise/questionBeans";
import { HtmlText } from "../../html/HtmlText";
import { spokenText } from "../../html/plainText";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { useQuestion } from "../QuestionContext";

/** The options of a question: circles where one of them can be chosen, squares where several can. */
export const ChoiceQues = observer(function ChoiceQues() {
  const { question, kind } = useQuestion();
  return (
    <View style={styles.list} role={kind.isOneTap ? "radiogroup" : "group"} aria-label="选项">
      {question.ques_option.map((option) => (
        <Option key={option.id} option={option} />
      ))}
    </View>
  );
});

const Option = observer(function Option({ option }: { option: QuestionOptionBean }) {
  const { kind, answer, isLocked, choose } = useQuestion();
  // Choices are kept by option id, not by place. The letter is derived from the id as well, so it
  // does not depend on the order of the list.
  const isChosen = answer.chosen.includes(option.id);
  // On the web no label is set, and the name of a radio or checkbox comes from its content.
  // Elsewhere the letter and the spoken form of the HTML are joined into one label. A locked row
  // can't be pressed but still shows whether it was chosen.
  return (
    <Touchable
      style={styles.row}
      role={kind.isOneTap ? "radio" : "checkbox"}
      aria-checked={isChosen}
      label={isWeb() ? undefined : `${letterOf(option.id)} ${spokenText(option.content)}`}
      clickEnable={!isLocked}
      onPress={() => choose(option.id)}
    >
      <View
        style={[
          styles.mark,
          kind.isOneTap ? styles.circle : styles.square,
          isChosen && styles.chosen,
        ]}
      >
        <Text style={[styles.letter, isChosen && styles.chosenLetter]}>{letterOf(option.id)}</Text>
      </View>
      <View style={globalStyles.flex}>
        <HtmlText html={option.content} />
      </View>
    </Touchable>
  );
});

/**
 * A radius of 19 is half of 38 and makes a full circle; 8 merely rounds the square. chosen must
 * follow mark in the style array to replace its border and background.
 */
const styles = ScaledStyleSheet.create({
  list: { gap: 6 },
  row: { ...globalStyles.rowItemCenter, gap: 12, paddingVertical: 7 },
  mark: {
    ...globalStyles.center,
    borderWidth: 1,
    borderColor: "#D8D8D8",
    backgroundColor: "#fff",
  },
  circle: { width: 38, height: 38, borderRadius: 19 },
  square: { width: 36, height: 36, borderRadius: 8 },
  chosen: { borderColor: globalColors.mainColor, backgroundColor: globalColors.mainColor },
  letter: { fontSize: 16, color: globalColors.contentColor },
  chosenLetter: { color: "#fff" },
});
