import { beanList, listFrom, noFile, noId, numberOrNone, toRecord } from "../../core/beans";
import type { PeriodTypeEnum } from "../course/periodVocabulary";
import { type CardBean, countThrough, readCard } from "../practise/cardBeans";
import { QuestionType, QuestionTypeKey } from "../practise/practiseVocabulary";
import {
  partsOf,
  type QuestionBean,
  QuestionCourse,
  readQuestion,
} from "../practise/questionBeans";
import { MemberPriceBean } from "../vip/vipVocabulary";
import { TestStatus, TestStatusEnum } from "./examVocabulary";

/** Exams as the learner meets them. Prices are in fen, times in Unix seconds, flags 1 for yes and 2 for no. */

/** A course that must be studied before an exam. */
export class RequiredCourseBean {
  course_id = noId();
  title = "";
  course_type: PeriodTypeEnum = 0;
  /** Per cent to study; 0 when owning the course is enough. */
  rate = 0;
  /** 1 when the learner may open its page. */
  isCanBuy = 0;
}

export class ExamConditionBean {
  /** An `ExamFinishConditionEnum` value. */
  isFinishCondition = -1;
  /** 1 for all of the courses, otherwise any of them. */
  conditionType = 0;
  conditionDetail = beanList(RequiredCourseBean);
  testTitle = "";
}

/** An exam of the learner, in a list or among the entries of a day. */
export class MineExamBean {
  id = noId();
  test_title = "";
  /** 3 once it is closed; `view_exam` 1 with a `report_title` still lets the learner look at it. */
  status = 0;
  view_exam = 0;
  report_title = "";
  /** A `TestStatusEnum` value. */
  test_status: number = TestStatusEnum.Waiting;
  get_score = 0;
  pass_score = 0;
  has_expired = 0;
  /** A `RuleStatusEnum` value. */
  show_answer_rule = 0;
  /** Above 0 when there is a report. */
  report_button = 0;
  current_report_id = noId();
  /** Seconds for answering, 0 for no limit. */
  time = 0;
  total_ques_num = 0;
  score = 0;
  submit_time = 0;
  /** 1 when it may be entered at certain times only: `start_time` to `end_time`. */
  test_time_type = 0;
  start_time = 0;
  end_time = 0;
  /** When it is held. */
  access_start_time = 0;
  access_end_time = 0;
  /** 1 when it came with courses, which `course_titles` names. */
  allot_type = 0;
  course_titles = "";
  is_public = 0;
  /** In the calendar: "09:00-11:30". */
  live_time = "";

  get test_status_name(): string {
    return TestStatus[this.test_status] ?? "";
  }
}

/** How many questions of a kind an exam has, and their score. */
export class ExamPartBean {
  /** A `QuestionTypeKey`. */
  type = 0;
  count = 0;
  score = 0;

  get label(): string {
    return QuestionType[this.type] ?? "";
  }
}

/** An exam on its own page. */
export class ExamInfoBean {
  id = noId();
  name = "";
  remark = "";
  info = beanList(ExamPartBean);
  /** 3 once it was taken down; see `MineExamBean`. */
  status = 0;
  view_exam = 0;
  report_title = "";
  in_offline_test = 0;
  is_public = 0;
  is_apply = 0;
  apply_num = 0;
  price = 0;
  vip_price = 0;
  underlined_price = 0;
  /** 1 when the learner pays the member price. */
  is_vip = 0;
  /** 1 when members have a price of their own. */
  switch = 0;
  vip_set = beanList(MemberPriceBean);
  /** Seconds for answering, 0 for no limit. */
  time = 0;
  ques_num = 0;
  total_ques_num = 0;
  score = 0;
  /** 1 when it is held, and may be entered, at certain times only. */
  test_time_type = 0;
  access_start_time = 0;
  access_end_time = 0;
  start_time = 0;
  end_time = 0;
  is_show_group = 0;
  group_name = "";
  group_type = 0;
  group_url = noFile();
  last_report_id = noId();
  /** An `ExamStatusEnum` value, and the text of the button. */
  exam_button = 0;
  exam_title = "";
}

/** How an attempt went. */
export class ExamReportBean {
  id = noId();
  test_id = noId();
  name = "";
  /** A `TestStatusEnum` value. */
  test_status = 0;
  /** 1 when a teacher marks the short answers. */
  audit = 0;
  score = 0;
  /** In all, of what the school marks by itself, and of what a teacher marks. */
  test_score = 0;
  user_score = 0;
  subjective_score = 0;
  right_count = 0;
  wrong_count = 0;
  not_answer_count = 0;
  short_answer_count = 0;
  objective_answer_count = 0;
  submit_time = 0;
  answer_time = 0;
  /** Attempts made, and those allowed; 0 for any number. */
  user_answer_count = 0;
  times = 0;
  /** Until when the exam may be entered, 0 for ever. */
  end_time = 0;
  is_submit_show = 0;
  is_show_group = 0;
  group_type = 0;
  group_name = "";
  group_url = noFile();
  small_course = beanList(QuestionCourse);

  // Among the other learners
  exam_count = 0;
  max_score = 0;
  avg_score = 0;
  /** When ranks that count a teacher's marks are published; 0 at once, none when nobody has said. */
  publish_time = numberOrNone();
  test_score_bank = 0;
  user_score_bank = 0;
  subjective_score_bank = 0;
  /** Per cent of the learners who did worse. */
  test_defeat_proportion = 0;
  user_defeat_proportion = 0;
  subjective_defeat_proportion = 0;
}

/** One attempt in the list of all. */
export class ExamAttemptBean {
  /** The id of the attempt's report. */
  id = noId();
  submit_time = 0;
  answer_time = 0;
}

/** A learner's place in a ranking. */
export class BasePointBean {
  id = noId();
  nickname = "";
  avatar = noFile();
  score = 0;
  /** From 1. */
  rowno = 0;
}

export class PointRankBean {
  all_bank = beanList(BasePointBean);
  my_bank = new BasePointBean();
}

/** A paper that was handed in, to read again. */
export interface ExamPaper {
  card: CardBean;
  questions: QuestionBean[];
}

export function readExamPaper(reply: unknown): ExamPaper {
  const { question, card_info, report_info } = toRecord(reply);
  const { test_name: title, test_status } = toRecord(report_info);
  const questions = readPaperQuestions(question);
  countThrough(questions);
  return {
    // Scores stand beside the answers.
    card: readCard({ list: card_info, title, test_status, is_set_score: 2 }),
    questions,
  };
}

/** The questions of a paper in their order; those of a material in its place, each with its text. */
export const readPaperQuestions = (value: unknown): QuestionBean[] =>
  listFrom(value).map(readQuestion).flatMap(withoutMaterial);

function withoutMaterial(question: QuestionBean): QuestionBean[] {
  setKind(question);
  return question.ques_type === QuestionTypeKey.MATERIAL
    ? partsOf(question).map(setKind)
    : [question];
}

/** Exams have a name of their own for the kind of a question. */
const setKind = (question: QuestionBean) =>
  Object.assign(question, { ques_type: question.question_type || question.ques_type });
