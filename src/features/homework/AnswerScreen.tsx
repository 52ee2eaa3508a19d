import { useState } from "react";
import type { Id } from "../../core/beans";
import { sendEvent } from "../../core/events/EventListenerHelper";
import { globalRouter } from "../../core/router/RouterManager";
import type { ScreenProps } from "../../core/router/routeTable";
import { HWSTATUS, PracticeType } from "../../school/practise/practiseVocabulary";
import type { QuesApi, Submission } from "../../ui/question/QuesApi";
import { Question } from "../../ui/question/Question";
import { HomeworkApi } from "./HomeworkApi";
import { HOMEWORK_DONE } from "./homeworkVocabulary";

/** A homework to be answered, or to be read again with its analysis. */
export default function AnswerScreen(props: ScreenProps<"answer">) {
  const { id = 0, is_analysis, status } = globalRouter.getParams(props);
  const [options] = useState(() => ({
    type: PracticeType.HOMEWORK,
    report_id: Number(id) || 0,
    isAnalysis: Boolean(is_analysis),
    isContinue: true,
    status: Number(status) || 0,
  }));
  const [quesApi] = useState(() => quesApiOf(id));
  const [submission] = useState(() => submissionOf(id));
  return <Question {...{ options, quesApi, submission }} />;
}

const quesApiOf = (id: Id): QuesApi => ({
  cardApi: () => HomeworkApi.scantran(id),
  questionApi: ({ sort }) => HomeworkApi.question(sort, id),
  singleSubmit: HomeworkApi.singleSubmit,
});

const submissionOf = (id: Id): Submission => ({
  submit: (answer_time) => HomeworkApi.answerSubmit({ answer_time, report_id: id }),
  async isTakenIn() {
    const { hw_status } = await HomeworkApi.scantran(id);
    return hw_status === HWSTATUS.NOREVIEW || hw_status === HWSTATUS.ISREVIEW;
  },
  onTakenIn: () => sendEvent(HOMEWORK_DONE, true),
  onSubmitted: () => globalRouter.replace("homeworkReport", { id }),
});
