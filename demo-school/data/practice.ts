import type { Clock } from "../clock.ts";
import type { Paper, PaperSection } from "./papers.ts";
import type { Question } from "./questions.ts";

export interface StoredAnswer {
  /** As the app sends it: an option's id, ids joined by ",", blanks joined by "@@", or JSON text. */
  user_answer: string;
  attachments: string;
  is_confirm: number;
  at: number;
}

/** One attempt at some questions. */
export interface PracticeReport {
  id: number;
  learner_id: number;
  /** 1 random, 2 paper, 3 stage, 6 composed paper, 7 exam, 8 knowledge point. */
  type: number;
  title: string;
  /** 1 answers are revealed at the end, 2 one by one; and the modes to choose from. */
  mode: number;
  practise_module: string;
  limit_time: number;
  /** Seconds used. */
  answer_time: number;
  start_time: number;
  /** 0 for a draft. */
  submit_time: number;
  sections: PaperSection[];
  /** By question. */
  answers: Record<string, StoredAnswer>;
  marked_ids: number[];
  attr_val_id: number;
  practise_id: number;
  point_id: number;
  package_id: number;
  exam_id: number;
  freedom_rule_id: number;
  /** The exam that was sat. */
  test_id: number;
}

export interface Mistake {
  id: number;
  learner_id: number;
  ques_id: number;
  /** The paper in which it was made, 0 for none. */
  exam_id: number;
  created_at: number;
}

/** A question that a learner has put aside: 3 from practice, 7 from an exam. */
export interface Favourite {
  id: number;
  learner_id: number;
  ques_id: number;
  type: number;
  created_at: number;
}

/** How a learner wanted a paper composed. */
export interface PaperRule {
  id: number;
  learner_id: number;
  title: string;
  /** 1 mistakes, 2 questions not answered yet, 3 all. */
  source: number;
  minutes: number;
  /** 1 any questions, 2 a number of them, 3 a number of each kind. */
  type: number;
  is_remember: boolean;
  question_num: number;
  question_custom: Record<string, number>;
}

/** Free answers that are left of a kind of practice; its id is "learner-kind". */
export interface FreeAnswers {
  left: number;
}

export interface QuestionFault {
  id: number;
  learner_id: number;
  ques_id: number;
  error_type: string;
  error_description: string;
}

export const blankReport = () => ({
  mode: 1,
  practise_module: "1",
  limit_time: 0,
  answer_time: 0,
  submit_time: 0,
  answers: {} as PracticeReport["answers"],
  marked_ids: [] as number[],
  attr_val_id: 0,
  practise_id: 0,
  point_id: 0,
  package_id: 0,
  exam_id: 0,
  freedom_rule_id: 0,
  test_id: 0,
});

/** What a right answer looks like when the app sends it. */
const rightAnswer = ({ ques_type, right_ids, blanks }: Question): string => {
  if (ques_type === 5) return JSON.stringify({ content: "先说结论，再举一个例子。", images: [] });
  return ques_type === 7 ? blanks.map(([text]) => text).join("@@") : right_ids.join(",");
};

/** An answer that a learner gave: the right one, or where there are options another. */
export function givenAnswer(question: Question, isRight: boolean, at: number): StoredAnswer {
  const wrong = question.ques_option.find(({ id }) => !question.right_ids.includes(id));
  const user_answer = isRight || !wrong ? rightAnswer(question) : String(wrong.id);
  return { user_answer, attachments: "", is_confirm: 1, at };
}

export function practiceData(
  clock: Clock,
  questions: Record<string, Question>,
  papers: Record<string, Paper>,
  examAttempts: Record<string, PracticeReport>,
) {
  const mistakes: Record<string, Mistake> = {};
  const practiceReports: Record<string, PracticeReport> = {};

  /** A practice of the first learner, in which one answer out of four was wrong. */
  const practised = (
    fields: Partial<PracticeReport> & Pick<PracticeReport, "type" | "title" | "sections">,
    days: number,
    isDone: boolean,
  ) => {
    const id = 15001 + Object.keys(practiceReports).length;
    const start_time = clock.at(days, "21:05");
    const ids = fields.sections.flatMap(({ question_ids }) => question_ids);
    const report: PracticeReport = {
      ...blankReport(),
      id,
      learner_id: 1,
      start_time,
      answer_time: ids.length * 40,
      submit_time: isDone ? start_time + ids.length * 40 : 0,
      ...fields,
    };
    for (const [index, ques_id] of ids.entries()) {
      const question = questions[ques_id];
      if (!question || (!isDone && index >= ids.length / 2)) continue;
      const isWrong = index % 4 === 3 && question.right_ids.length > 0;
      report.answers[ques_id] = givenAnswer(question, !isWrong, start_time);
      if (!isWrong || !isDone) continue;
      const mistake = Object.keys(mistakes).length + 1;
      const { exam_id } = report;
      mistakes[mistake] = { id: mistake, learner_id: 1, ques_id, exam_id, created_at: start_time };
    }
    practiceReports[id] = report;
  };
  const one = (from: number, to: number) => [
    {
      name: "",
      introduce: "",
      score: 0,
      question_ids: Object.values(questions)
        .filter(({ id, ques_type }) => id >= from && id <= to && ques_type !== 6)
        .map(({ id }) => id),
    },
  ];
  const exam = papers[14002];
  const both = { practise_module: "1,2", mode: 2 };

  practised(
    { ...both, type: 1, title: "财会", attr_val_id: 11, sections: one(12001, 12010) },
    -6,
    true,
  );
  practised(
    {
      type: 2,
      title: exam?.name ?? "",
      package_id: 1104,
      exam_id: 14002,
      sections: exam?.sections ?? [],
    },
    -4,
    true,
  );
  practised(
    {
      ...both,
      type: 3,
      title: "第一阶段 教育知识",
      practise_id: 13024,
      sections: one(12101, 12105),
    },
    -3,
    true,
  );
  practised(
    { ...both, type: 8, title: "心理学", point_id: 13028, sections: one(12106, 12110) },
    -2,
    true,
  );
  practised(
    { ...both, type: 1, title: "公考", attr_val_id: 13, sections: one(12201, 12215) },
    -1,
    false,
  );

  const older: [ques_id: number, exam_id: number, days: number][] = [
    [12013, 14001, -19],
    [12017, 14001, -19],
    [12205, 14004, -12],
    [12211, 14004, -12],
    [12214, 0, -11],
  ];
  for (const [ques_id, exam_id, days] of older) {
    const id = Object.keys(mistakes).length + 1;
    mistakes[id] = { id, learner_id: 1, ques_id, exam_id, created_at: clock.at(days, "21:20") };
  }
  const favourites: Record<string, Favourite> = {};
  for (const [index, ques_id] of [12008, 12013, 12107, 12111, 12205, 12214].entries()) {
    const created_at = clock.past(-index, "21:30");
    favourites[index + 1] = { id: index + 1, learner_id: 1, ques_id, type: 3, created_at };
  }
  return {
    favourites,
    practiceReports: { ...practiceReports, ...examAttempts },
    mistakes,
    mistakeSettings: {} as Record<string, { auto_remove_qb_wrong: number }>,
    paperRules: {} as Record<string, PaperRule>,
    freeAnswers: {} as Record<string, FreeAnswers>,
    questionFaults: {} as Record<string, QuestionFault>,
  };
}
