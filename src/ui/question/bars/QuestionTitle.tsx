/*
 * Draws the line above a question: the title, a stamp with the verdict, the learner's mark and the
 * position in the card. Each part reads the question context for itself and decides whether it
 * shows, so `QuestionTitle` mainly lays them out. The verdict is worked out by `verdictOf`, a
 * plain function called while `Stamp` draws, so what it reads from the store is still observed.
 * Marks are changed through `toggleMark`.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import type { PictureKey } from "../../../core/pictures/images";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { YesOrNoEnum } from "../../../school/common/constants";
import { ANSWERSTATUS, HWSTATUS, PracticeType } from "../../../school/practise/practiseVocabulary";
import { FoldedText } from "../../kit/FoldedText";
import { Image } from "../../kit/Image";
import { LiveView } from "../../kit/LiveView";
import { Text } from "../../kit/Text";
import { Touchable } from "../../kit/Touchable";
import { useQuestion } from "../QuestionContext";
import type { QuestionStore } from "../store/QuestionStore";
import { toggleMark } from "../store/questionActions";

/** What is being answered, and how far the learner is in it. */
export const QuestionTitle = observer(function QuestionTitle() {
  const { card, options, activeCard } = useQuestion();
  // An empty homework name falls back to the title as well, since `||` passes over "".
  const title = card.hw_name || card.title;
  // With no items there is neither a mark nor a number, so "/0" is never shown.
  const count = card.items.length;
  return (
    <View style={styles.row}>
      <View style={globalStyles.flex}>
        {options.type === PracticeType.POINT ? (
          <FoldedText style={styles.title}>{title}</FoldedText>
        ) : (
          <Text style={styles.title} numberOfLines={1}>
            {title}
          </Text>
        )}
      </View>
      <Stamp />
      {count > 0 ? (
        <View style={globalStyles.rowItemCenter}>
          <Mark />
          {/* A screen reader says that another question has come. */}
          <LiveView style={globalStyles.rowItemCenter}>
            <Text style={styles.number}>{activeCard.sort}</Text>
            <Text style={styles.count}>/{count}</Text>
          </LiveView>
        </View>
      ) : null}
    </View>
  );
});

/** Marks the question, so that the card shows it. */
const Mark = observer(function Mark() {
  const store = useQuestion();
  const { options, isSelfCheck, activeCard } = store;
  // Marks belong to answering outside homework. Hooks must stay above this return.
  if (options.isAnalysis || isSelfCheck || options.type === PracticeType.HOMEWORK) return null;
  const isMarked = activeCard.is_sign === YesOrNoEnum.YES;
  return (
    <Touchable
      style={styles.mark}
      label={isMarked ? "取消标记" : "标记本题"}
      onPress={() => toggleMark(store)}
    >
      <Image
        picture={isMarked ? "module_practise_icon_ques_tag_hover" : "module_practise_icon_ques_tag"}
        style={styles.flag}
      />
    </Touchable>
  );
});

/**
 * Statuses without an entry get no stamp. The width goes with the picture, while the height is the
 * same for all of them.
 */
const VERDICTS: Record<number, [picture: PictureKey, text: string, width: number]> = {
  [ANSWERSTATUS.RIGHT]: ["module_practise_icon_ques_user_right", "正确", 42],
  [ANSWERSTATUS.ERROR]: ["module_practise_icon_ques_user_error", "错误", 42],
  [ANSWERSTATUS.NODONE]: ["module_practise_icon_ques_user_no_done", "未作答", 52],
};

/** How the answer was graded. */
const Stamp = observer(function Stamp() {
  const verdict = verdictOf(useQuestion());
  if (!verdict) return null;
  const [picture, text, width] = verdict;
  return <Image picture={picture} style={[styles.stamp, { width }]} alt={text} />;
});

/**
 * Returns picture, text and width, or undefined for no stamp. The order counts: first whether a
 * verdict may be shown at all, then the exceptions for homework, then the common table.
 */
function verdictOf({ options, isSelfCheck, isDone, activeCard, card }: QuestionStore) {
  const { status } = activeCard;
  // Under analysis each status goes on to the checks below. In a self-check the question must be
  // done and have a status other than NODONE: a right answer gets its stamp once `isDone` is true,
  // a skipped one gets none.
  if (!options.isAnalysis && !(isSelfCheck && isDone && status !== ANSWERSTATUS.NODONE))
    return undefined;
  const isHomework = options.type === PracticeType.HOMEWORK;
  // Homework that came too late is not marked.
  if (isHomework && card.hw_status === HWSTATUS.EXPIRED && status !== ANSWERSTATUS.NODONE)
    return undefined;
  // Stands after the check for late homework, so a late answer that awaits marking gets no stamp.
  // Outside homework this status falls through to the table, which has no entry for it.
  if (isHomework && status === ANSWERSTATUS.NOSUPORT)
    return ["module_homework_icon_ques_user_no_read", "待批改", 52] as const;
  // Can be undefined although the type of the table doesn't say so; `Stamp` relies on its own
  // check for that.
  return VERDICTS[status];
}

/**
 * The stamp is 24 high with a margin of -4 above and below, so it takes up 16 in the row.
 */
const styles = ScaledStyleSheet.create({
  row: { ...column, ...globalStyles.rowItemCenter, gap: 12, padding: 15, paddingBottom: 8 },
  title: { fontSize: 14, color: globalColors.contentColor },
  mark: { padding: 6, marginRight: 4 },
  flag: { width: 22, height: 22 },
  number: { fontSize: 18, fontWeight: "bold", color: globalColors.mainColor },
  count: { fontSize: 13, color: globalColors.quietColor },
  // Higher than its line, but it mustn't push the question down.
  stamp: { height: 24, marginVertical: -4 },
});
