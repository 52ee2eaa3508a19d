import { media } from "./media.ts";

type Kind = "question" | "exam" | "bank";

/** A question bank that a printed code leads to: some knowledge points with a picture above them. */
export interface QuestionBank {
  id: number;
  img_url: string;
  /** The knowledge points that it begins with. */
  attr_val_id: number;
}

/** What is printed in a book beside the code: whoever scans it needs it once. */
export interface ExchangeCode {
  id: number;
  kind: Kind;
  target_id: number;
  code: string;
}

/** A learner has entered the code. */
export interface Exchange {
  id: number;
  learner_id: number;
  code_id: number;
}

const LOCKED: [Kind, number, string][] = [
  ["question", 12008, "HEYU-1208"],
  ["exam", 14001, "HEYU-1401"],
  ["bank", 17002, "HEYU-1702"],
];

export const scannedCodeData = () => ({
  questionBanks: {
    17001: { id: 17001, img_url: media("detail-accounting.jpg"), attr_val_id: 11 },
    17002: { id: 17002, img_url: media("detail-teacher.jpg"), attr_val_id: 12 },
  } as Record<string, QuestionBank>,
  exchangeCodes: Object.fromEntries(
    LOCKED.map(([kind, target_id, code], index) => [
      index + 1,
      { id: index + 1, kind, target_id, code },
    ]),
  ) as Record<string, ExchangeCode>,
  exchanges: {} as Record<string, Exchange>,
});
