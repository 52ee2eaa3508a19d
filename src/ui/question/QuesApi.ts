import type { Id } from "../../core/beans";
import type { HttpOptions } from "../../core/http/HttpClient";
import type { Refusal } from "../../core/http/Refusal";
import type { CardBean, CardItemBean } from "../../school/practise/cardBeans";
import type { SavedAnswer } from "../../school/practise/PractiseApi";
import type { PracticeType } from "../../school/practise/practiseVocabulary";
import type { QuestionBean } from "../../school/practise/questionBeans";

/**
 * What a screen hands to `Question`. Where the free answers are used up, answers and the work resolve to the refusal, and
 * the page tells the learner.
 */

/** How the answering page is to work. */
export interface Options {
  type: PracticeType;
  /** The report being answered. The page waits while it is 0, unless the kind has none. */
  report_id?: Id;
  /** Shows stored answers with their analysis. */
  isAnalysis?: boolean;
  /** Begins at the first question without an answer. */
  isContinue?: boolean;
  /** When the exam closes, Unix seconds; 0 for never. */
  accessEndTime?: number;
  /** The homework's state, a `HWSTATUS` value. */
  status?: number;
  /** When answers are revealed, a `PracticeModeKeyENUM`, for a question without a card. */
  mode?: number;
}

/** Where questions come from and answers go to. */
export interface QuesApi {
  cardApi: () => Promise<CardBean>;
  /** Takes the question's place on the card, which has its number and its id. Shows no loading overlay. */
  questionApi: (item: CardItemBean, options?: HttpOptions) => Promise<QuestionBean>;
  /** Without it nothing is saved. */
  singleSubmit?: (answer: SavedAnswer) => Promise<Refusal | null>;
  /** Counts an answered mistake against the free answers. */
  ErrorCount?: () => Promise<Refusal | null>;
  /** An errand that takes a question off the mistakes. `auto`: not by its button, but after a right answer. */
  removeError?: (questionId: Id, auto: boolean) => Promise<unknown>;
}

/** Hands the work in. */
export interface Submission {
  /** Takes the seconds used. */
  submit: (time: number) => Promise<Refusal | null>;
  /** Whether the school has the work already: asked when the learner comes back to it, or when something has failed. */
  isTakenIn: () => Promise<boolean>;
  /** The work is in, wherever the learner is by now. */
  onTakenIn?: () => void;
  /** The work is in, and the learner still on its page: leads on to the report. */
  onSubmitted: () => void;
}
