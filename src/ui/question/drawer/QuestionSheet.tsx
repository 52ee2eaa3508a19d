/*
 * Fills the drawer with the panel that the store names. `panels.shown` holds a key, `PANELS` turns
 * it into a name and content, and `Drawer` gets both along with the way to close. A waiting view
 * joins the panel while `steps.isWaiting`.
 */
import { observer } from "mobx-react-lite";
import { type ReactNode, useRef } from "react";
import { View } from "react-native";
import { globalStyles } from "../../../core/style/colors";
import { itn } from "../../../core/text/dictionary";
import { WaitingView } from "../../kit/WaitingView";
import { useQuestion } from "../QuestionContext";
import { SheetModalKey } from "../questionVocabulary";
import { Drawer } from "./Drawer";
import { QuestionCard } from "./QuestionCard";
import { QuestionDraftView } from "./QuestionDraftView";
import { QuestionFeedback } from "./QuestionFeedback";
import { QuestionPaperInfo } from "./QuestionPaperInfo";

interface Panel {
  /**
   * A function, so that the text is looked up at each render and not once when the module loads.
   */
  name: () => string;
  content: ReactNode;
  closesIn?: number;
}

const PANELS: Record<number, Panel> = {
  [SheetModalKey.CARD]: {
    name: () => itn("answerCard"),
    content: <QuestionCard />,
  },
  [SheetModalKey.FEEDBACK]: {
    name: () => "报告题目错误",
    content: <QuestionFeedback />,
  },
  [SheetModalKey.PAPAERINFO]: {
    name: () => "本部分说明",
    content: <QuestionPaperInfo />,
  },
  [SheetModalKey.DRAFT]: { name: () => "草稿纸", content: <QuestionDraftView />, closesIn: 200 },
};

/** What slides in over the page. */
export const QuestionSheet = observer(function QuestionSheet() {
  const { panels, steps, sight } = useQuestion();
  const { shown } = panels;
  const isOpen = shown !== SheetModalKey.CLOSE;
  // Remembers the last open panel. When `shown` turns to `CLOSE` the drawer still gets that
  // panel's name and content, so it doesn't go blank while it closes.
  const last = useRef(shown);
  if (isOpen) last.current = shown;
  const panel = PANELS[last.current];
  // `CLOSE` has no entry in `PANELS`, so nothing is drawn before the first opening.
  if (!panel) return null;
  return (
    <Drawer
      name={panel.name()}
      isOpen={isOpen}
      closesIn={panel.closesIn}
      isClear={last.current === SheetModalKey.DRAFT}
      onClose={panels.close}
    >
      <View style={globalStyles.flex} pointerEvents={sight.isUnseen ? "none" : "auto"}>
        {panel.content}
      </View>
      {steps.isWaiting ? <WaitingView label="正在保存" /> : null}
    </Drawer>
  );
});
