import { plainToClass } from "../../../core/beans";
import { orRefusal, Refusal } from "../../../core/http/Refusal";
import { readAnew } from "../../../core/layOver";
import { CardItemBean } from "../../../school/practise/cardBeans";
import type { QuestionBean } from "../../../school/practise/questionBeans";
import { kindOf } from "../kinds/questionKinds";
import type { QuesApi } from "../QuesApi";
import { layAnswer, type OwnAnswer } from "./layAnswer";

/** "newer": the school has another device's answer, which stays. */
export type Submit = (answer: OwnAnswer) => Promise<Refusal | "newer" | null>;

/**
 * Brings an answer to the school. The learner may be answering on another device, too: what they have chosen here counts,
 * and goes out at once. A short answer has parts, of which they may have changed only some. What nobody has touched here,
 * or what an earlier visit has left, gives way.
 */
export async function submitTo(quesApi: QuesApi, own: OwnAnswer): ReturnType<Submit> {
  const { sort = 0, ques_type, before, isTouched, ...answer } = own;
  const send = quesApi.singleSubmit ?? (async () => null);
  if (!before || (isTouched && !kindOf(own).isMarked)) return send(answer);
  const look = (options = {}) => quesApi.questionApi(plainToClass(CardItemBean, { sort }), options);
  const question = isTouched
    ? await readAnew<QuestionBean | undefined>(look, undefined)
    : await orRefusal(look());
  if (question instanceof Refusal) return question;
  const content = question ? layAnswer(own, question) : answer;
  return content ? send({ ...answer, ...content }) : "newer";
}
