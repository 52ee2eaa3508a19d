/*
 * Feeds the shared RankCard with an attempt's ranks and the exam's overall figures. Ranks are
 * worked out on each draw from the report and the school's time, and whether they are open also
 * decides if the figures may be read.
 */
import { schoolTime } from "../../../core/dates/format";
import { schoolNow } from "../../../core/dates/timeManager";
import { routeTo } from "../../../core/router/RouterManager";
import type { ExamReportBean } from "../../../school/exam/examBeans";
import { examRanks } from "../../../school/exam/examRanks";
import { scoreText } from "../../../school/practise/formatters";
import { RankCard } from "../../../ui/exam/RankCard";

interface Props {
  report: ExamReportBean;
  /** The school shows scores. */
  isScoreShown: boolean;
}

/** The rank of an attempt among all others. */
export function PractiseRankView({ report, isScoreShown }: Props) {
  const ranks = examRanks(report, schoolNow());
  const { exam_count, max_score, avg_score, short_answer_count } = report;
  // For a paper with short answers the figures stay "??" until the ranks open. Without short
  // answers they show at once.
  const score = (value: number) =>
    short_answer_count > 0 && !ranks.isOpen ? "??" : scoreText(value);
  // A time of 0 counts as not set and gives "--" in place of a date.
  const dateOf = (time: number) => (time ? schoolTime(time, "yyyy.MM.dd hh:mm") : "--");
  // The rule about scores travels in the address as 1 or 0, and the rank page turns it back into a
  // boolean.
  return (
    <RankCard
      ranks={ranks}
      band="module_practise_rectangle_exam"
      noticeOf={(time) => `${dateOf(time)} 公布含主观题排名`}
      foot={`${exam_count}人参与考试${
        isScoreShown ? `，最高分${score(max_score)}，平均分${score(avg_score)}` : ""
      }`}
      onOpen={(type) =>
        routeTo("practiseRank", {
          report_id: report.id,
          type,
          showAnswerRule: isScoreShown ? 1 : 0,
        })
      }
    />
  );
}
