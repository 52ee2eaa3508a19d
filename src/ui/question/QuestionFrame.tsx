/*
 * Puts a header above the children and wraps both to keep clear of the screen's edges. The title
 * follows from the kind of practice alone, so the frame can stand before any question has loaded.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { globalColors, globalStyles } from "../../core/style/colors";
import { itn, type TextKey } from "../../core/text/dictionary";
import { PracticeType } from "../../school/practise/practiseVocabulary";
import { HeaderView } from "../page/HeaderView";
import { wrapWithBottomSafe } from "../page/wrapWithSafe";

/**
 * Several kinds share a title: mistakes and collections are headed like random practice. A kind
 * without an entry gets the general title in `QuestionFrame`, so adding a kind does not require a
 * line here.
 */
const TITLES: { [Type in PracticeType]?: TextKey } = {
  [PracticeType.RANDOM]: "practiseRandom",
  [PracticeType.SPECIAL]: "practiseSpecial",
  [PracticeType.POINT]: "practiseKnowledge",
  [PracticeType.PAPER]: "practisePaperQuestion",
  [PracticeType.FREE]: "practiseFreedom",
  [PracticeType.ERROR]: "practiseRandom",
  [PracticeType.COLLECTION]: "practiseRandom",
  [PracticeType.TEST]: "practiseExamMine",
  [PracticeType.HOMEWORK]: "answerQuestion",
};

interface Props {
  type: PracticeType;
  onBack?: () => void;
  /** Keeps clear of the status bar; the scratch pad covers that as well. */
  isNeedSafe?: boolean;
  children: ReactNode;
}

/** The frame of an answering page, also while there is nothing to answer yet. */
export function QuestionFrame({ type, onBack, isNeedSafe = true, children }: Props) {
  // This is a dictionary key, not yet text. It may be undefined, hence the check before `itn` is
  // called.
  const title = TITLES[type];
  return wrapWithBottomSafe(
    <View style={styles.page}>
      <HeaderView title={title ? itn(title) : "练习详情"} onBack={onBack} />
      {children}
    </View>,
    undefined,
    isNeedSafe,
  );
}

const styles = StyleSheet.create({
  page: { ...globalStyles.flex, backgroundColor: globalColors.backgroundColor },
});
