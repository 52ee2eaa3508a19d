import { toRecord } from "../../core/beans";
import { type CardSectionBean, readSections } from "../practise/cardBeans";
import { QuestionTypeKey } from "../practise/practiseVocabulary";
import { listFrom, type QuestionBean, readQuestion } from "../practise/questionBeans";

/** A paper behind a printed code, to look at only. */
export interface ScannedExam {
  /** 2 when it takes an exchange code to see it. */
  is_exchange: number;
  /** In the order of the paper; those of a material in its place, each with its text. */
  questions: QuestionBean[];
  /** A flat card is one section without a name. */
  sections: CardSectionBean[];
}

export function readScannedExam(reply: unknown): ScannedExam {
  const { is_exchange, question, card_info } = toRecord(reply);
  return {
    is_exchange: Number(is_exchange) || 0,
    questions: listFrom(question).map(readQuestion).flatMap(withoutMaterial),
    sections: readSections(card_info),
  };
}

const withoutMaterial = (question: QuestionBean): QuestionBean[] =>
  question.ques_type === QuestionTypeKey.MATERIAL ? partsOf(question) : [question];

/** The questions of a material, each with its text. */
export function partsOf({ ques_stem, child, children }: QuestionBean): QuestionBean[] {
  const parts = [...child, ...children];
  for (const part of parts) part.parent_ques_stem = ques_stem;
  return parts;
}
