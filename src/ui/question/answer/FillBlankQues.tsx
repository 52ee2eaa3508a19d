/*
 * Draws a numbered text field for each blank in the store's answer and sends every edit back
 * through fill. The fields keep no text of their own. They disappear when the answer is revealed,
 * with a separate rule for questions that are just shown.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { PracticeType } from "../../../school/practise/practiseVocabulary";
import { Text, TextInput, VERBATIM } from "../../kit/Text";
import { useQuestion } from "../QuestionContext";

/** One field for each blank. */
export const FillBlankQues = observer(function FillBlankQues() {
  const { answer, question, options, isRevealed, isConfirmed, isLocked, fill } = useQuestion();
  // A question that is only shown has its blanks, too, until they are confirmed.
  const isOnlySeen = options.type === PracticeType.SUBJECT;
  // For a SUBJECT question isRevealed is not consulted: being confirmed or already done hides the
  // fields.
  if (isOnlySeen ? isConfirmed || question.is_done : isRevealed) return null;
  return (
    <View style={styles.list}>
      {answer.blanks.map((blank, index) => {
        // Places count from 0 in the store and from 1 on screen, so index 0 reads "请输入填空1答案". The
        // hint is also the accessible label, because a placeholder is gone once something is
        // typed.
        const hint = `请输入填空${index + 1}答案`;
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: a blank is nothing but its place
          <View key={index} style={styles.row}>
            <Text style={styles.number}>{index + 1}</Text>
            <TextInput
              {...VERBATIM}
              style={styles.input}
              placeholder={hint}
              aria-label={hint}
              value={blank}
              editable={!isOnlySeen && !isLocked}
              onChangeText={(text) => fill(index, text)}
            />
          </View>
        );
      })}
    </View>
  );
});

/**
 * The input fills the full 49 of the row's height, so a tap above or below the text still reaches
 * it.
 */
const styles = ScaledStyleSheet.create({
  list: { gap: 12 },
  row: {
    ...globalStyles.rowItemCenter,
    height: 49,
    paddingHorizontal: 15,
    borderRadius: 8,
    backgroundColor: "#EFEFEF",
  },
  number: { marginRight: 12, fontSize: 15, fontWeight: "bold", color: globalColors.contentColor },
  input: { flex: 1, height: "100%", fontSize: 15, color: globalColors.titleColor },
});
