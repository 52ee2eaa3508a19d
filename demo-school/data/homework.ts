/*
 * Builds the homework of learner 1 in its different stages: open, nearly over, handed in, marked,
 * past its end and taken back. One helper turns a title, question ids and a score into a record
 * with a single section, and produces answers for as many questions as the call says are done. The
 * questions have to be built beforehand, since the answers are derived from them.
 */
import type { Clock } from "../clock.ts";
import type { PaperSection } from "./papers.ts";
import { givenAnswer, type StoredAnswer } from "./practice.ts";
import type { Question } from "./questions.ts";

/** What a learner has to do for a lesson. */
export interface Homework {
  id: number;
  learner_id: number;
  hw_name: string;
  hw_remark: string;
  /** The lesson of a course, or one that the school has arranged. */
  course_id: number;
  periods_name: string;
  arranged_id: number;
  class_id: number;
  /** 1 open, 2 handed in, 3 marked, 5 taken back. An open one is over at its end. */
  status: number;
  created_at: number;
  end_time: number;
  /** A question without a score is right or wrong, and no more. */
  sections: PaperSection[];
  answers: Record<string, StoredAnswer>;
  answer_time: number;
  submit_time: number;
  /** What the teacher says. */
  comment: string;
  rank_publish_time: number;
}

const MINUTE = 60;

export function homeworkData(clock: Clock, questions: Record<string, Question>) {
  const homeworks: Record<string, Homework> = {};
  const give = (
    hw_name: string,
    question_ids: number[],
    score: number,
    fields: Partial<Homework> & Pick<Homework, "end_time">,
    done = 0,
  ) => {
    const id = 1 + Object.keys(homeworks).length;
    // Settled before the record is made, because the answers and the time of handing in are
    // derived from it. A date in `fields` therefore moves them too.
    const created_at = fields.created_at ?? clock.at(-3, "19:00");
    const answers: Homework["answers"] = {};
    // Answers the first `done` questions. The flag is false for every fourth one: with 9 done,
    // those at index 3 and 7. An id that the question bank lacks is left without an answer.
    for (const [index, ques_id] of question_ids.slice(0, done).entries()) {
      const question = questions[ques_id];
      if (question) answers[ques_id] = givenAnswer(question, index % 4 !== 3, created_at);
    }
    // A call that passes a status gets a time of handing in, 90 minutes after the start; without
    // one the homework stays open and keeps 0. Spent time grows by 50 for each question done, so 9
    // give 450.
    homeworks[id] = {
      id,
      learner_id: 1,
      hw_name,
      hw_remark: "",
      course_id: 0,
      periods_name: "",
      arranged_id: 0,
      class_id: 0,
      status: 1,
      created_at,
      sections: [{ name: "", introduce: "", score, question_ids }],
      answers,
      answer_time: done * 50,
      submit_time: fields.status ? created_at + 90 * MINUTE : 0,
      comment: "",
      rank_publish_time: 0,
      ...fields,
    };
  };
  const accounting = { course_id: 101, periods_name: "借和贷到底是什么意思" };
  const teaching = { course_id: 130, periods_name: "一节好课长什么样", class_id: 205 };

  give(
    "奶茶店第一周的分录",
    [12001, 12002, 12003, 12006, 12010],
    20,
    { ...accounting, end_time: clock.now + 20 * 60 * MINUTE, hw_remark: "先自己写，再翻讲义。" },
    2,
  );
  give("写一篇教学设计", [12113, 12114, 12115, 12116], 25, {
    ...teaching,
    end_time: clock.at(2, "22:00"),
    hw_remark: "可以附上教案，Word 和照片都行。",
  });
  // Score 0 makes these questions merely right or wrong. In the calls with a score, it comes to
  // 100 over all questions, such as 5 times 20 or 10 times 10.
  give("试讲前的自查", [12101, 12104, 12103], 0, {
    arranged_id: 2,
    end_time: clock.now + 25 * MINUTE,
  });
  give(
    "案例分析：课堂插话",
    [12101, 12102, 12103, 12113, 12115],
    20,
    {
      ...teaching,
      status: 2,
      end_time: clock.at(1, "22:00"),
      rank_publish_time: clock.at(2, "20:00"),
    },
    5,
  );
  give(
    "银行存款日记账",
    [12004, 12005, 12007, 12008, 12009, 12010, 12012, 12013, 12015, 12022],
    10,
    {
      ...accounting,
      status: 3,
      created_at: clock.at(-20, "19:00"),
      end_time: clock.at(-15, "22:00"),
      rank_publish_time: clock.at(-14, "20:00"),
      comment: "分录思路清楚，注意“应付”和“预付”的方向。",
    },
    9,
  );
  give(
    "说课自评",
    [12106, 12107, 12108, 12109],
    0,
    {
      arranged_id: 3,
      status: 3,
      created_at: clock.at(-9, "12:00"),
      end_time: clock.at(-6, "22:00"),
    },
    4,
  );
  // Passes no status, so it is still 1 although its end lies eight days back: the case of an open
  // homework that is over.
  give(
    "会计等式小练习",
    [12016, 12017, 12018, 12019],
    25,
    { ...accounting, created_at: clock.at(-12, "19:00"), end_time: clock.at(-8, "22:00") },
    1,
  );
  give("旧版课标默写", [12105], 100, {
    ...teaching,
    status: 5,
    created_at: clock.at(-6, "19:00"),
    end_time: clock.at(4, "22:00"),
  });
  return { homeworks };
}
