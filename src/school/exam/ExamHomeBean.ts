import { noId } from "../../core/beans";

/** An exam in a list. Prices are in fen, times in Unix seconds, flags 1 for yes. */
export class ExamHomeBean {
  id = noId();
  test_title = "";

  /** When it is held; a start of 0 means at any time. */
  start_time = 0;
  end_time = 0;
  /** Seconds for answering, 0 for no limit. */
  time = 0;

  total_ques_num = 0;
  score = 0;

  price = 0;
  underlined_price = 0;
  /** 1 when members have a price of their own. */
  switch = 0;
  vip_price = 0;
  /** The learner is a member. */
  is_vip = 0;
  /** What members pay: 1 nothing, otherwise `vip_price`. */
  type = 0;

  is_apply = 0;
  apply_num = 0;

  /** Set by the home page. */
  isLastItem = false;
}
