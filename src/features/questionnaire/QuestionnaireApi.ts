import type { Id } from "../../core/beans";
import { Http } from "../../core/http/Http";
import { NoAnswer } from "../../core/http/NoAnswer";
import { path } from "../../core/http/path";
import { readQuestionnaire } from "./questionnaireBeans";

export const QuestionnaireApi = {
  getQuestionnaireDetail: async ({ code_num }: { code_num: string }) => {
    const reply = readQuestionnaire(await Http.get(path`/api/app/investigate/${code_num}`));
    // Its code doesn't do: answers sent by that could reach another questionnaire.
    if (!reply.id && !reply.error_status) throw new NoAnswer("The questionnaire has no id");
    return reply;
  },
  /** Takes the questionnaire's id, not its code, and the answers as JSON text. */
  questionnaireSubmit: ({ code_num, list }: { code_num: Id; list: string }) =>
    Http.post(path`api/app/investigate/submit/${code_num}`, { list }),
};
