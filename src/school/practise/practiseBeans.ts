import { beanList, noId, numberOrNone } from "../../core/beans";
import { NoOrYesEnum } from "../common/constants";
import { CardSectionBean } from "./cardBeans";
import { PractiseTypeEnum, ReportStatusEnum, showTypeEnum } from "./practiseVocabulary";

/** What the question bank answers beside questions and cards. Prices are in fen, times in Unix seconds. */

// The practice home

/** Whether the school offers a mode. */
export class ModuleSettingBean {
  module_key = "";
  status = 0;
}

export class PractiseTopBean {
  /** Questions answered today. */
  answer_num = 0;
  /** In per cent. */
  right_rate = "";
}

/** A stage or a knowledge point with those below it. */
export class PractiseBottomBean {
  id = noId();
  name = "";
  answer_num = 0;
  /** Missing for some; then `question_amount` holds. */
  ques_num = numberOrNone();
  question_amount = 0;
  /** 1 where the learner has practised last. */
  is_last_practice = 0;
  children: PractiseBottomBean[] = beanList(PractiseBottomBean);
}

export class RecordBean {
  report_id = noId();
  type = 0;
  title = "";
  status: number = ReportStatusEnum.SUBMIT;
  start_time = 0;
  submit_time = 0;
  accuracy = "";
  /** Of a paper: 3 without a right to it, 2 with no free use left. */
  is_can_do = 0;
}

/** Mistakes or favourites, in groups. */
export class QuestionGroupBean {
  id = noId();
  name = "";
  ques_num = 0;
  child: QuestionGroupBean[] = beanList(QuestionGroupBean);
}

export class PractiseMistakeBean {
  question_num = 0;
  question_list = beanList(QuestionGroupBean);
}

export class PractiseCollectionBean {
  all_ques_num = 0;
  point_list = beanList(QuestionGroupBean);
}

// Papers

/** How a package is offered to this learner. */
export class PaperShowBean {
  type: number = showTypeEnum.UpPrice;
  /** What members pay. */
  price = 0;
  original_price = 0;
}

export class PaperBean {
  id = noId();
  name = "";
  /** Learners who have practised it. */
  practiceNum = 0;
}

export class PaperPackageBean {
  id = noId();
  name = "";
  description = "";
  exams_count = 0;
  practiceNum = 0;
  price = 0;
  vip_price = 0;
  show = new PaperShowBean();
  exam = beanList(PaperBean);
}

export class PaperVipPriceBean {
  vip_id = noId();
  /** The name of the membership level. */
  name = "";
  vip_price = 0;
}

export class PaperSectionBean {
  name = "";
  introduce = "";
}

export class PaperInfoBean {
  id = noId();
  name = "";
  introduce = "";
  /** Seconds, 0 for no limit. */
  limit_time = 0;
  score = "";
  ques_num = 0;
  /** Learners who have practised it. */
  practiceNum = 0;
  section = beanList(PaperSectionBean);
}

// Reports

export class PractiseReportBean {
  id = noId();
  type: number = PractiseTypeEnum.RANDOM;
  title = "";
  submit_time = 0;
  /** The score in the questions that need no teacher. */
  user_score = 0;
  right_num = 0;
  wrong_num = 0;
  /** Left unanswered. */
  draft_num = 0;
  /** Short answers. */
  no_answer_num = 0;
  total_num = 0;
  accuracy = "";
  answer_time = 0;
  /** One section without a name unless it is a paper. */
  sections = beanList(CardSectionBean);
  /** 2 when the paper has no free use left. */
  is_can_do = 0;
  point_id = noId();
  practise_id = noId();
}

/** A course that explains a paper; the player takes the whole record. */
export class RecommendedCourseBean {
  course_id = noId();
  title = "";
  is_buy = 0;
  course_type = 0;
}

// Papers that the learner composes

/** By kind of question; the keys are those of the rule. */
export class QuestionCountDetailBean {
  signalChoice = 0;
  judge = 0;
  multiChoice = 0;
  indefiniteChoice = 0;
  blank = 0;
  shortAnswer = 0;
  material = 0;
}

export class QuesInfoBean {
  count = 0;
  question_count_detail = new QuestionCountDetailBean();
}

/** The rule of the last paper. */
export class RuleDataBean {
  source = 1;
  /** Seconds, while a new rule is sent in minutes. */
  time = 0;
  type = 1;
  /** 0 when the learner did not want it kept. */
  is_remember: number = NoOrYesEnum.NO;
  question_num = 0;
  question_custom: Record<string, number> = {};
}
