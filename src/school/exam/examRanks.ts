import type { ExamReportBean } from "./examBeans";

/** What a report tells of the learner's place among the others. */
export type RankedReport = Pick<
  ExamReportBean,
  | "objective_answer_count"
  | "short_answer_count"
  | "publish_time"
  | "test_score_bank"
  | "test_defeat_proportion"
  | "user_score_bank"
  | "user_defeat_proportion"
  | "subjective_score_bank"
  | "subjective_defeat_proportion"
>;

/** A rank among all who sat the exam; texts are "??" until it is published. */
export interface Rank {
  /** 1 the whole score, 2 what a teacher marks, 3 the rest. */
  type: 1 | 2 | 3;
  label: string;
  place: string;
  beaten: string;
  isOpen: boolean;
}

export interface Ranks {
  columns: Rank[];
  /** Set while the ranks wait for a teacher: when they come, 0 when nobody has said. */
  waitsUntil?: number;
  isOpen: boolean;
}

/** What the learner may see of the ranking; `now` is in Unix seconds. */
export function examRanks(report: RankedReport, now: number): Ranks {
  const hasObjective = report.objective_answer_count > 0;
  const hasSubjective = report.short_answer_count > 0;
  const { publish_time } = report;
  const isPublished = typeof publish_time === "number" && now >= publish_time;
  const isOpen = (hasObjective && !hasSubjective) || isPublished;

  const rank = (type: Rank["type"], label: string, place: number, rate: number, open: boolean) => ({
    type,
    label,
    place: open ? String(place) : "??",
    beaten: `打败了${open ? `${rate}%` : "??"}的人`,
    isOpen: open,
  });
  const { test_score_bank, user_score_bank, subjective_score_bank } = report;
  const columns = [rank(1, "总分排名", test_score_bank, report.test_defeat_proportion, isOpen)];
  if (hasObjective && hasSubjective) {
    columns.push(
      rank(3, "客观题排名", user_score_bank, report.user_defeat_proportion, true),
      rank(2, "主观题排名", subjective_score_bank, report.subjective_defeat_proportion, isOpen),
    );
  }
  return {
    columns,
    isOpen,
    waitsUntil: !isOpen && hasSubjective ? Math.max(0, publish_time ?? 0) : undefined,
  };
}
