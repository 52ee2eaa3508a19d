/*
 * Builds the answering page around one `QuestionStore`. `Question` chooses the key, `Page` creates
 * the store and puts it into the context, and the views below read it from there. `LoadedView`
 * shows the outline until `store.load` has something to show. Meanwhile `usePresence` tells the
 * store when the page gains or loses focus, when the app goes to the background and when the page
 * is gone.
 */
import { useFocusEffect } from "@react-navigation/native";
import { observer } from "mobx-react-lite";
import { type ReactNode, useCallback, useEffect, useState } from "react";
import { AppState } from "react-native";
import { WaitingView } from "../kit/WaitingView";
import { useBackKey } from "../page/useBackKey";
import { LoadedView } from "../states/LoadedView";
import { QuestionFooter } from "./bars/QuestionFooter";
import { QuestionHeader } from "./bars/QuestionHeader";
import { QuestionTitle } from "./bars/QuestionTitle";
import { QuestionSheet } from "./drawer/QuestionSheet";
import { QuestionContent } from "./QuestionContent";
import { QuestionContext, useQuestion } from "./QuestionContext";
import { QuestionFrame } from "./QuestionFrame";
import { QuestionOutline } from "./QuestionOutline";
import { QuestionPage } from "./QuestionPage";
import { SheetModalKey } from "./questionVocabulary";
import { type Mounting, QuestionStore } from "./store/QuestionStore";

interface Props extends Omit<Mounting, "question" | "answer"> {
  onBack?: () => void;
  /** Stands at the left end of the tool bar. */
  headerLeft?: ReactNode;
}

/** The one page on which questions are answered, and read again with their analysis. */
export function Question(props: Props) {
  // Within the analysis the key follows `onlyShowError`, so switching it throws the old store away
  // and builds another. Outside of it the key ignores `onlyShowError`, and a change there keeps
  // the store and the learner's work.
  const { options, onlyShowError } = props;
  // Another choice of questions to read again is a new page.
  return <Page key={String(options.isAnalysis && onlyShowError)} {...props} />;
}

const Page = observer(function Page({ onBack, headerLeft, ...mounting }: Props) {
  // The store is made from the props of the first render. Later changes to them do not reach it
  // unless the key changes too.
  const [store] = useState(() => new QuestionStore(mounting));
  usePresence(store);
  useBackKey(onBack);
  return (
    <QuestionContext value={store}>
      <QuestionFrame
        type={store.options.type}
        onBack={onBack}
        isNeedSafe={store.panels.shown !== SheetModalKey.DRAFT}
      >
        <LoadedView load={store.load} outline={QuestionOutline} isForm>
          {() => (
            <>
              <QuestionHeader left={headerLeft} />
              <QuestionTitle />
              <Body />
              <QuestionFooter />
              {store.steps.isWaiting ? <WaitingView label="正在保存" /> : null}
            </>
          )}
        </LoadedView>
        <QuestionSheet />
      </QuestionFrame>
    </QuestionContext>
  );
});

/**
 * An observer of its own, rendered inside `LoadedView`: the question is read here once loading is
 * over, and moving to another one redraws this part.
 */
const Body = observer(function Body() {
  const { activeCard, question } = useQuestion();
  return (
    <QuestionPage number={activeCard.sort} material={question.parent_ques_stem}>
      <QuestionContent />
    </QuestionPage>
  );
});

/** The clock runs while the page is in front and the app is, too. */
function usePresence({ handIn, limit, sight, enter, dispose }: QuestionStore): void {
  // `useCallback` keeps the effect the same between renders. A new function each time would drop
  // the focus and set it again at every redraw.
  useFocusEffect(
    useCallback(() => {
      handIn.setFocus(true);
      sight.change();
      return () => handIn.setFocus(false);
    }, [handIn, sight]),
  );
  // Any state but `active` pauses the clock. On leaving, the listener goes before the store is
  // disposed of, so no late change of state reaches its clock. `enter` and `dispose` are called
  // detached from the store and must work without it as `this`.
  useEffect(() => {
    enter();
    const subscription = AppState.addEventListener("change", (state) =>
      state === "active" ? limit.clock.resume() : limit.clock.pause(),
    );
    return () => {
      subscription.remove();
      dispose();
    };
  }, [limit, enter, dispose]);
}
