/** An exam in a list. Prices are in fen, times in Unix seconds, flags 1 for yes. */
export class ExamHomeBean {
  id = 0;
  exam_id = 0;
  detail_id = 0;
  test_title = "";
  type_id = 0;
  sort = 0;
  status = 0;
  style_type = 0;
  created_at = "";

  /** When it is held; a start of 0 means at any time. */
  start_time = 0;
  end_time = 0;
  access_start_time = 0;
  access_end_time = 0;
  has_expired = 0;
  test_time_type = 0;
  /** Seconds for answering, 0 for no limit. */
  time = 0;
  /** How often it may be sat. */
  times = 0;

  total_ques_num = 0;
  score = 0;
  pass_score = 0;
  audit = 0;
  allot_type = 0;
  show_answer_rule = 0;
  show_performance = 0;
  view_exam = 0;

  price = 0;
  underlined_price = 0;
  sale_type = 0;
  /** 1 when members have a price of their own. */
  switch = 0;
  vip_price = 0;
  /** The learner is a member. */
  is_vip = 0;
  /** What members pay: 1 nothing, otherwise `vip_price`. */
  type = 0;

  is_public = 0;
  join_type = 0;
  is_apply = 0;
  apply_num = 0;
  sales_num = 0;
  sales_base = 0;

  /** Set by the home page. */
  dataType = 0;
  isFirstItem = false;
  isLastItem = false;
}
