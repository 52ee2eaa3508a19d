import type { ComponentType } from "react";
import { isRecord, parseJson, textsOf } from "../../../core/beans";
import { ANSWERSTATUS, QuestionTypeKey } from "../../../school/practise/practiseVocabulary";
import {
  BETWEEN_BLANKS,
  type QuestionBean,
  readAttachments,
  splitBlanks,
} from "../../../school/practise/questionBeans";
import { Blanks, Letters } from "../analysis/AnalysisAnswer";
import { AnalysisShortAnswer } from "../analysis/AnalysisShortAnswer";
import { ChoiceQues } from "../answer/ChoiceQues";
import { FillBlankQues } from "../answer/FillBlankQues";
import { ShortQues } from "../answer/ShortQues";
import type { Answer } from "./Answer";

/** All that tells one kind of question from another. */
export interface QuestionKind {
  /** The learner's answer as the school has stored it. */
  read: (question: QuestionBean) => Partial<Answer>;
  /** The answer as the school stores it. */
  write: (answer: Answer) => string;
  /** An `ANSWERSTATUS`, of an answer that isn't empty. */
  grade: (answer: Answer, question: QuestionBean) => number;
  /** Where the learner answers. Without it there is nothing to answer. */
  Input?: ComponentType;
  /** The right answer beside the learner's. */
  Solution?: ComponentType;
  /** One tap is the whole answer. */
  isOneTap?: boolean;
  /** A teacher marks it. */
  isMarked?: boolean;
}

/** A learner may type "@@", which would end the blank: it becomes "＠＠". */
const withoutBreak = (blank: string) => blank.replace(/@(?=@|$)/g, "＠");

const verdict = (isRight: boolean) => (isRight ? ANSWERSTATUS.RIGHT : ANSWERSTATUS.ERROR);

const severalChoice: QuestionKind = {
  read: ({ user_answer }) => ({ chosen: readIds(user_answer) }),
  write: ({ chosen }) => chosen.join(","),
  grade: ({ chosen }, { rightIds }) =>
    verdict(chosen.length === rightIds.length && chosen.every((id) => rightIds.includes(id))),
  Input: ChoiceQues,
  Solution: Letters,
};

const oneChoice: QuestionKind = { ...severalChoice, isOneTap: true };

const fillBlank: QuestionKind = {
  read({ user_answer, rightBlanks }) {
    const stored = Array.isArray(user_answer) ? user_answer.map(String) : splitBlanks(user_answer);
    const length = Math.max(rightBlanks.length, stored.length);
    return { blanks: Array.from({ length }, (_, index) => stored[index] ?? "") };
  },
  write: ({ blanks }) => blanks.map(withoutBreak).join(BETWEEN_BLANKS),
  grade: (answer, { rightBlanks }) =>
    verdict(rightBlanks.every((_, index) => answer.isRightBlank(index))),
  Input: FillBlankQues,
  Solution: Blanks,
};

const shortAnswer: QuestionKind = {
  read({ user_answer, attachments }) {
    const stored = parseJson(user_answer);
    const { content, images } = isRecord(stored) ? stored : {};
    return {
      content: typeof content === "string" ? content : "",
      images: textsOf(images),
      files: readAttachments(attachments),
    };
  },
  write: ({ isEmpty, content, images }) => (isEmpty ? "" : JSON.stringify({ content, images })),
  grade: () => ANSWERSTATUS.NOSUPORT,
  Input: ShortQues,
  Solution: AnalysisShortAnswer,
  isMarked: true,
};

/** A text that other questions are about. */
const material: QuestionKind = {
  read: () => ({}),
  write: () => "",
  grade: () => ANSWERSTATUS.NODONE,
};

const KINDS: Record<QuestionTypeKey, QuestionKind> = {
  [QuestionTypeKey.SINGLECHOICE]: oneChoice,
  [QuestionTypeKey.JUDGMENT]: oneChoice,
  [QuestionTypeKey.MULTIPLECHOICE]: severalChoice,
  [QuestionTypeKey.INDEFINITECHOICE]: severalChoice,
  [QuestionTypeKey.FILLBLANK]: fillBlank,
  [QuestionTypeKey.BRIEFANSWER]: shortAnswer,
  [QuestionTypeKey.MATERIAL]: material,
};

export const kindOf = ({ ques_type }: { ques_type?: number }): QuestionKind =>
  KINDS[ques_type as QuestionTypeKey] ?? material;

/** An id, ids joined by ",", or a list of them. */
function readIds(stored: unknown): number[] {
  const ids = Array.isArray(stored) ? stored : String(stored ?? "").split(",");
  return ids.flatMap((id) => Number(id) || []);
}
