/*
 * A form for reporting what is wrong with the question on show. The ticked kinds and the typed
 * text live in a draft tied to the question's id, not in component state: the handlers write to it
 * with `draft.change`, and the observer draws from it. Sending checks both parts, posts them
 * through the draft and then closes the drawer. Which kinds can be ticked depends on the kind of
 * question and on the mode of its answer card.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { showToast } from "../../../core/dialogs/dialogs";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { draftOf } from "../../../school/drafts";
import { PractiseApi } from "../../../school/practise/PractiseApi";
import { FieldScroll } from "../../kit/FieldScroll";
import { Image } from "../../kit/Image";
import { SplitLinePosition } from "../../kit/SplitLine";
import { Text, TextInput } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { useErrand } from "../../kit/useErrand";
import { useQuestion } from "../QuestionContext";
import { CARDMODE, CorrectErrorType, CorrectErrorTypeContent } from "../questionVocabulary";
import type { QuestionStore } from "../store/QuestionStore";
import { cardModeOf } from "./cardColours";
import { DrawerFooter } from "./DrawerFooter";

/**
 * Used by both the input and the counter under it, so that the two can't disagree.
 */
const MAX_LENGTH = 200;

/** Reports a fault in the question. */
export const QuestionFeedback = observer(function QuestionFeedback() {
  const store = useQuestion();
  const { question_id } = store.question;
  // The id in the key keeps the reports on two questions apart. The cast gives the empty list its
  // element type, which `toggle` needs to put numbers in.
  const draft = draftOf(`fault in question ${question_id}`, { kinds: [] as number[], text: "" });
  const { kinds, text } = draft.form;
  const { close } = store.panels;

  // Makes a new list and leaves the old one alone. From [1, 3] a tap on 3 gives [1], and a tap on
  // 2 gives [1, 3, 2]: the order is that of the taps.
  const toggle = (kind: number) =>
    draft.change({
      kinds: kinds.includes(kind) ? kinds.filter((one) => one !== kind) : [...kinds, kind],
    });

  const send = useErrand(async (here) => {
    // The checks run one after the other, so an empty form brings up one toast and not two. Either
    // way the drawer stays open and the draft as it was.
    if (kinds.length === 0) {
      showToast("请选择错误类型");
      return;
    }
    if (!text) {
      showToast("请完善错误描述");
      return;
    }
    // The kinds go out as one string: [2, 1] becomes "2,1".
    const fault = { error_type: kinds.join(","), error_description: text };
    // Awaited before the toast and the closing, so a failure thrown here skips both.
    await draft.send(() => PractiseApi.quesFeedBack({ ques_id: question_id, ...fault }));
    showToast("提交成功");
    here(close);
  });

  return (
    <>
      <FieldScroll style={globalStyles.flex} contentContainerStyle={styles.content}>
        <Text style={styles.heading}>错误类型</Text>
        {kindsOf(store).map((kind) => (
          <Touchable
            key={kind}
            style={styles.row}
            role="checkbox"
            aria-checked={kinds.includes(kind)}
            onPress={() => toggle(kind)}
          >
            <Text style={globalStyles.titleText}>{CorrectErrorTypeContent[kind]}</Text>
            <Image
              picture={kinds.includes(kind) ? "module_practise_check" : "module_practise_un_check"}
              style={styles.check}
            />
            <SplitLinePosition />
          </Touchable>
        ))}
        <Text style={styles.heading}>{itn("ErrorDescribe")}</Text>
        <TextInput
          style={styles.input}
          multiline
          maxLength={MAX_LENGTH}
          placeholder="请输入原因"
          aria-label={itn("ErrorDescribe")}
          value={text}
          onChangeText={(typed) => draft.change({ text: typed })}
        />
        <Text style={styles.count}>
          {text.length}/{MAX_LENGTH}
        </Text>
      </FieldScroll>
      <DrawerFooter back={itn("continueDo")} onBack={close} action={itn("sure")} onAction={send} />
    </>
  );
});

/** The right answer and its explanation can be reported only where the learner sees them. */
function kindsOf({ kind, options, card }: QuestionStore): number[] {
  const { QUESSTEM, OPTIONS, ANSWER, PARSING } = CorrectErrorType;
  const isGraded = cardModeOf(options, card) === CARDMODE.SPECIAL;
  // `isMarked` belongs to short answers, which have no options to be wrong. An ungraded choice
  // question gives [1, 2], a graded short answer [1, 3, 4].
  return [QUESSTEM, ...(kind.isMarked ? [] : [OPTIONS]), ...(isGraded ? [ANSWER, PARSING] : [])];
}

/**
 * The padding of the content goes through the plain `StyleSheet`, the rest through the scaled one.
 * A style moved from one to the other may come out in another size.
 */
const styles = {
  ...StyleSheet.create({ content: { ...column, padding: 15 } }),
  ...ScaledStyleSheet.create({
    heading: {
      marginTop: 12,
      marginBottom: 6,
      fontSize: 16,
      fontWeight: "bold",
      color: globalColors.titleColor,
    },
    row: { ...globalStyles.rowItemBetweenCenter, height: 49 },
    check: { width: 18, height: 18 },
    input: {
      ...globalStyles.writingBox,
      height: 140,
      marginTop: 6,
    },
    count: { marginTop: 6, textAlign: "right", fontSize: 12, color: globalColors.quietColor },
  }),
};
