import { beanList, noId, numberOrNone } from "../../core/beans";
import { HOMEWORKANSWERSTATUS, HWSTATUS } from "../../school/practise/practiseVocabulary";

/** Times are Unix seconds. A homework's id is also the one of the learner's answer sheet. */

/** A lesson out of a lesson-hour package. */
export class ArrangeDetailBean {
  classify_name = "";
  grade_name = "";
  subject_name = "";
  /** A text. */
  arrange_time = "";
}

export class HomeworkBean {
  id = noId();
  hw_name = "";
  hw_remark = "";
  /** One of `HWSTATUS`. */
  status: number = HWSTATUS.NOSUBMIT;
  end_time = 0;
  created_at = 0;
  ques_count = 0;
  /** A `NoOrYesEnum` value. */
  is_set_score = 0;
  score = numberOrNone();
  /** 1 for the lesson of a course, 2 for one that the school has arranged. */
  hw_type = 1;
  /** The course and its lesson. */
  title = "";
  periods_name = "";
  arrange_detail = new ArrangeDetailBean();
  /** A `ClassLiveStatus` value. */
  hw_class_type = 1;
}

/** How much homework there is, by its state. */
export class HomeworkCountBean {
  no_submit_num = 0;
  submit_num = 0;
  correction_num = 0;
  expired_num = 0;
  callback_num = 0;
  total_num = 0;
}

class ReportItemBean {
  question_id = noId();
  status: number = HOMEWORKANSWERSTATUS.RIGHT;
}

export class HomeworkReportBean {
  id = noId();
  hw_name = "";
  /** One of `HWSTATUS`. */
  hw_status = 0;
  hw_type = 1;
  /** A `NoOrYesEnum` value. */
  is_set_score = 0;
  /** Seconds. */
  answer_time = 0;
  submit_time = 0;
  /** In per cent. */
  completion_rate = 0;
  /** What the teacher says. */
  comment = "";

  right_count = 0;
  wrong_count = 0;
  /** Short answers that wait for the teacher, and those that don't any more. */
  no_review = 0;
  review = 0;
  not_count = 0;

  /** The whole score, or how much was right in per cent. */
  total_score = 0;
  score = 0;
  objective_score = 0;
  subjective_score = 0;

  is_submit_show = 0;
  objective_answer_count = 0;
  short_answer_count = 0;
  rank_publish_time = 0;
  hw_count = 0;
  max_score = "";
  ave_score = "";
  hw_score_bank = 0;
  hw_defeat_proportion = 0;
  objective_score_bank = 0;
  objective_defeat_proportion = 0;
  subjective_score_bank = 0;
  subjective_defeat_proportion = 0;

  list = beanList(ReportItemBean);
}
