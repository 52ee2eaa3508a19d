import { toRecord } from "../../core/beans";
import { type CardSectionBean, readSections } from "../practise/cardBeans";
import type { QuestionBean } from "../practise/questionBeans";
import { readPaperQuestions } from "./examBeans";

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
    questions: readPaperQuestions(question),
    sections: readSections(card_info),
  };
}
