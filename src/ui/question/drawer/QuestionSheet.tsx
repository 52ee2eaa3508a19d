import { observer } from "mobx-react-lite";
import { type ReactNode, useRef } from "react";
import { Animated, StyleSheet, useWindowDimensions, View, type ViewInstance } from "react-native";
import { itn } from "../../../core/text/dictionary";
import { useDialog } from "../../kit/layers";
import { useAppearance } from "../../kit/useAppearance";
import { useQuestion } from "../QuestionContext";
import { SheetModalKey } from "../questionVocabulary";
import { QuestionCard } from "./QuestionCard";
import { QuestionDraftView } from "./QuestionDraftView";
import { QuestionFeedback } from "./QuestionFeedback";
import { QuestionPaperInfo } from "./QuestionPaperInfo";

interface Panel {
  name: () => string;
  content: ReactNode;
  closesIn: number;
}

const PANELS: Record<number, Panel> = {
  [SheetModalKey.CARD]: {
    name: () => itn("answerCard"),
    content: <QuestionCard />,
    closesIn: 300,
  },
  [SheetModalKey.FEEDBACK]: {
    name: () => "报告题目错误",
    content: <QuestionFeedback />,
    closesIn: 300,
  },
  [SheetModalKey.PAPAERINFO]: {
    name: () => "本部分说明",
    content: <QuestionPaperInfo />,
    closesIn: 300,
  },
  [SheetModalKey.DRAFT]: { name: () => "草稿纸", content: <QuestionDraftView />, closesIn: 200 },
};

const OPENS_IN = 300;

/** The drawer that slides in from the right over the whole page. */
export const QuestionSheet = observer(function QuestionSheet() {
  const { sheet } = useQuestion();
  const isOpen = sheet !== SheetModalKey.CLOSE;
  const last = useRef(sheet);
  if (isOpen) last.current = sheet;
  const panel = PANELS[last.current];
  const { isMounted, progress } = useAppearance(isOpen, isOpen ? OPENS_IN : panel?.closesIn);
  if (!isMounted || !panel) return null;
  return (
    <Drawer
      key={last.current}
      name={panel.name()}
      progress={progress}
      isClear={last.current === SheetModalKey.DRAFT}
    >
      {panel.content}
    </Drawer>
  );
});

interface DrawerProps {
  name: string;
  progress: Animated.Value;
  /** The question stays visible under it. */
  isClear: boolean;
  children: ReactNode;
}

function Drawer({ name, progress, isClear, children }: DrawerProps) {
  const { setModal } = useQuestion();
  const { width } = useWindowDimensions();
  const layer = useRef<ViewInstance>(null);
  useDialog(layer, () => setModal(SheetModalKey.CLOSE));
  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [width, 0] });
  return (
    <View ref={layer} style={styles.layer} role="dialog" aria-modal aria-label={name}>
      <Animated.View
        style={[styles.panel, isClear && styles.clear, { transform: [{ translateX }] }]}
      >
        {children}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Above the title bar.
  layer: { position: "absolute", inset: 0, zIndex: 20, overflow: "hidden" },
  panel: { flex: 1, backgroundColor: "#fff" },
  clear: { backgroundColor: "rgba(0, 0, 0, 0.1)" },
});
