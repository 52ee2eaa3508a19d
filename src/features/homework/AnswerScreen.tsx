/*
 * Feeds the shared `Question` component with what it needs for one homework: its options, the
 * calls that load questions and save answers, and the calls that hand the work in. The question
 * side and the hand-in side get the same card loader, so that they can share a reply. `onTakenIn`
 * announces the hand-in to other pages by an event, and `onSubmitted` puts the report in this
 * page's place.
 */
import { useState } from "react";
import { type Id, readId } from "../../core/beans";
import { sendEvent } from "../../core/events/EventListenerHelper";
import { globalRouter } from "../../core/router/RouterManager";
import type { ScreenProps } from "../../core/router/routeTable";
import type { CardBean } from "../../school/practise/cardBeans";
import { HWSTATUS, PracticeType } from "../../school/practise/practiseVocabulary";
import type { QuesApi, Submission } from "../../ui/question/QuesApi";
import { Question } from "../../ui/question/Question";
import { HomeworkApi } from "./HomeworkApi";
import { HOMEWORK_DONE } from "./homeworkVocabulary";

/** A homework to be answered, or to be read again with its analysis. */
export default function AnswerScreen(props: ScreenProps<"answer">) {
  const { id = 0, is_analysis, status } = globalRouter.getParams(props);
  // A `status` that is missing or no number becomes 0.
  const [options] = useState(() => ({
    type: PracticeType.HOMEWORK,
    report_id: readId(id),
    isAnalysis: Boolean(is_analysis),
    isContinue: true,
    status: Number(status) || 0,
  }));
  // Built once per mount: a new `cardOf` on each render would start with its own `asked`, and a
  // request under way would no longer be shared.
  const [work] = useState(() => {
    const cardApi = cardOf(id);
    return { quesApi: quesApiOf(id, cardApi), submission: submissionOf(id, cardApi) };
  });
  return <Question options={options} {...work} />;
}

/** The answer card also tells whether the homework is handed in. Asked for both at once, it is loaded once. */
function cardOf(id: Id): QuesApi["cardApi"] {
  let asked: Promise<CardBean> | undefined;
  return () => {
    // Cleared when the request settles, by success or failure, so a later call loads the card
    // afresh. Until then each caller gets the same promise, its failure included.
    asked ??= HomeworkApi.scantran(id).finally(() => {
      asked = undefined;
    });
    return asked;
  };
}

const quesApiOf = (id: Id, cardApi: QuesApi["cardApi"]): QuesApi => ({
  cardApi,
  questionApi: ({ sort }, options) => HomeworkApi.question(sort, id, options),
  singleSubmit: HomeworkApi.singleSubmit,
});

const submissionOf = (id: Id, cardApi: QuesApi["cardApi"]): Submission => ({
  submit: (answer_time) => HomeworkApi.answerSubmit({ answer_time, report_id: id }),
  async isTakenIn() {
    const { hw_status } = await cardApi();
    return hw_status === HWSTATUS.NOREVIEW || hw_status === HWSTATUS.ISREVIEW;
  },
  onTakenIn: () => sendEvent(HOMEWORK_DONE, true),
  // Replaces the route rather than adding one, so that going back from the report doesn't lead
  // into the answering page again.
  onSubmitted: () => globalRouter.replace("homeworkReport", { id }),
});
