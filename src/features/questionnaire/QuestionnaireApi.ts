import { found, type Id } from "../../core/beans";
import { Http } from "../../core/http/Http";
import { path } from "../../core/http/path";
import { readQuestionnaire } from "./questionnaireBeans";

export const QuestionnaireApi = {
  getQuestionnaireDetail: async ({ code_num }: { code_num: string }) => {
    const reply = readQuestionnaire(await Http.get(path`/api/app/investigate/${code_num}`));
    return reply.error_status > 0 ? reply : found(reply, code_num);
  },
  /** Takes the questionnaire's id, not its code, and the answers as JSON text. */
  questionnaireSubmit: ({ code_num, list }: { code_num: Id; list: string }) =>
    Http.post(path`api/app/investigate/submit/${code_num}`, { list }),
};
