/*
 * Shows a homework report on the same rank card that exams use. The report's fields are renamed to
 * those `examRanks` reads, and its result goes to `RankCard` together with a foot line of head
 * count, best and average score. Pressing a rank opens the `practiseRank` page for that type.
 */
import type { Id } from "../../../core/beans";
import { schoolTime } from "../../../core/dates/format";
import { schoolNow } from "../../../core/dates/timeManager";
import { routeTo } from "../../../core/router/RouterManager";
import { examRanks } from "../../../school/exam/examRanks";
import { RankCard } from "../../../ui/exam/RankCard";
import type { HomeworkReportBean } from "../homeworkBeans";

/** Of the whole score, of what a teacher marks, and of the rest. */
const COLOURS = { 1: "#0a9d80", 2: "#c2610c", 3: "#1272cc" };

/** Where the learner stands among all who have done the homework. */
export function HomeworkRankView({ data, id }: { data: HomeworkReportBean; id: Id }) {
  // The spread comes first, so the renamed fields win over any of the same name in the report.
  const ranks = examRanks(
    {
      ...data,
      publish_time: data.rank_publish_time,
      test_score_bank: data.hw_score_bank,
      test_defeat_proportion: data.hw_defeat_proportion,
      user_score_bank: data.objective_score_bank,
      user_defeat_proportion: data.objective_defeat_proportion,
    },
    schoolNow(),
  );
  // Without short answers the scores show at once; with 2 of them, best and average read "??"
  // until `ranks.isOpen` is true.
  const isHidden = data.short_answer_count > 0 && !ranks.isOpen;
  const [best, average] = isHidden ? ["??", "??"] : [data.max_score, data.ave_score];
  return (
    <RankCard
      ranks={ranks}
      colours={COLOURS}
      band="module_homework_ic_homework_rectangle"
      noticeOf={(time) => `${schoolTime(time, "MM-dd hh:mm")} 公布排名`}
      foot={`${data.hw_count}人参与考试，最高分${best}，平均分${average}`}
      onOpen={(type) =>
        routeTo("practiseRank", { report_id: id, type, isFromHomework: 1, showAnswerRule: 1 })
      }
    />
  );
}
