/*
 * Draws the content of the store's current step: one film, or a box for each question with its
 * verdict in the corner. The boxes get their `Answer` objects from the store, so what the learner
 * writes lives there and outlasts this view. Both components only read the store, and the film's
 * player gets it as a whole.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import type { PictureKey } from "../../../core/pictures/images";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { YesOrNoEnum, YesOrNoExEnum } from "../../../school/common/constants";
import { PracticeType } from "../../../school/practise/practiseVocabulary";
import { Image } from "../../../ui/kit/Image";
import { SingleQuestion } from "../../../ui/question/QuestionContent";
import type { ClockinItemBean } from "../clockinBeans";
import type { ClockinStepStore } from "./ClockinStepStore";
import { ClockinStepVideo } from "./ClockinStepVideo";

/** A text to which questions belong is neither right nor wrong, and has none. */
const VERDICTS: Record<number, { source: PictureKey; alt: string } | undefined> = {
  [YesOrNoEnum.YES]: { source: "module_clockin_right", alt: "回答正确" },
  [YesOrNoEnum.NO]: { source: "module_clockin_error", alt: "回答错误" },
};

interface Props {
  store: ClockinStepStore;
}

/** What the step on show asks for: questions, or a film. */
export const ClockinStepItem = observer(function ClockinStepItem({ store }: Props) {
  const { item_detail, isVideo } = store.step;
  // A step with a film uses its first item only. Without items `film` is undefined, and nothing is
  // drawn.
  const [film] = item_detail;
  if (isVideo) return film ? <ClockinStepVideo videoId={film.video_url} store={store} /> : null;
  // The key holds `is_question` too, so an item for which it changes after a reload gets a fresh
  // box instead of one with old state.
  return (
    <View style={styles.list}>
      {item_detail.map((item) => (
        <QuestionBox key={`${item.id}-${item.is_question}`} item={item} store={store} />
      ))}
    </View>
  );
});

function QuestionBox({ item, store }: Props & { item: ClockinItemBean }) {
  // The store makes the same test: only items with NO take up kept answers and are written to the
  // device.
  const isAnalysis = item.is_question !== YesOrNoExEnum.NO;
  // A status without an entry gives undefined, which leaves out both the picture and the extra
  // padding.
  const verdict = VERDICTS[item.status];
  return (
    <View style={[styles.box, verdict && styles.judged]}>
      <SingleQuestion
        options={{ type: PracticeType.CLOCK, isAnalysis }}
        question={item}
        answer={store.answerOf(item.id)}
      />
      {verdict ? <Image picture={verdict.source} style={styles.verdict} alt={verdict.alt} /> : null}
    </View>
  );
}

/**
 * `overflow` clips the verdict to the round corner of the box. The padding of 44 clears the
 * picture's height of 41.
 */
const styles = ScaledStyleSheet.create({
  list: { gap: 12, padding: 12 },
  box: { padding: 15, borderRadius: 10, overflow: "hidden", backgroundColor: "#fff" },
  // Leaves the corner to the verdict.
  judged: { paddingTop: 44 },
  verdict: { position: "absolute", top: 0, right: 0, width: 72, height: 41 },
});
