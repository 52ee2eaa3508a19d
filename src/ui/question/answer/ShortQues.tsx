/*
 * Draws the editor for a written answer and hands every change to the `write` of the question
 * context. Text, pictures and homework files take the same path, each call naming just the field
 * that changed. The component keeps no copy of the answer: as an observer it draws again when the
 * store's answer changes.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { globalColors } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { PracticeType } from "../../../school/practise/practiseVocabulary";
import { TextInput } from "../../kit/Text";
import { FileUploader } from "../../upload/FileUploader";
import { PathUploader } from "../../upload/PathUploader";
import { useQuestion } from "../QuestionContext";

/** An answer in the learner's own words, with pictures, and in homework with files. */
export const ShortQues = observer(function ShortQues() {
  const { activeCard, answer, options, question, isRevealed, isLocked, write } = useQuestion();
  // Taken at render, so an upload's callback passes on the card, question and answer it was
  // started for, even when the store has since moved to another question. Typing needs no such
  // record, as it is written at once.
  const onShow = { activeCard, question, answer };
  // A revealed answer removes the editor altogether, uploaders included, whereas a locked one
  // stays mounted.
  if (isRevealed) return null;
  return (
    // Locked, but not taken away: a picture that is being uploaded would be lost.
    <View style={styles.editor} pointerEvents={isLocked ? "none" : "auto"}>
      <TextInput
        style={[styles.text, question.parent_ques_stem ? styles.onWhite : null]}
        multiline
        placeholder={itn("pleaseInputAnswer")}
        aria-label={itn("pleaseInputAnswer")}
        value={answer.content}
        editable={!isLocked}
        onChangeText={(content) => write({ content })}
      />
      <PathUploader paths={() => answer.images} onChange={(images) => write({ images }, onShow)} />
      {options.type === PracticeType.HOMEWORK ? (
        <FileUploader files={answer.files} onChange={(files) => write({ files }, onShow)} />
      ) : null}
    </View>
  );
});

const styles = ScaledStyleSheet.create({
  editor: { gap: 20 },
  text: {
    height: 155,
    padding: 12,
    borderRadius: 8,
    fontSize: 15,
    lineHeight: 23,
    color: globalColors.titleColor,
    textAlignVertical: "top",
    backgroundColor: "#fff",
  },
  onWhite: { backgroundColor: globalColors.backgroundColor },
});
