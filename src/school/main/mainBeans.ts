import { asSent, noFile, noId, type PlainRecord } from "../../core/beans";
import { YesOrNoEnum } from "../common/constants";

/** What the home page and the personal centre read from the server. */

/** An entrance of the home page. */
export class NavBean {
  name = "";
  nav_img = noFile();
  url = "";
  is_outer: number = YesOrNoEnum.NO;
  value: unknown = "";
}

export class BannerBean {
  banner_img = noFile();
  /** A `HomeBannerTypeEnum` value. */
  link_type = 0;
  /** An address or the id of what the banner opens. */
  link_content = asSent();
}

export class ChannelInfoBean {
  id = noId();
  /** A `RouterTypeEnum` value. */
  type = 0;
  name = "";
  subheading = "";
  icon = noFile();
  style_type = 0;
  show_more = 0;
  /** A `ShowMoreUrlEnum` value. */
  show_more_url = 0;
  is_first_show = 0;
  /** The HTML of an advertising floor. */
  details = "";
}

/** A floor of the home page; its records are those of the card that draws them. */
export class HomeFloorBean {
  channel_info = new ChannelInfoBean();
  list: PlainRecord[] = [];
}

/** The strip that counts the days to an event of the school. */
class HomeCountDownBean {
  is_down = 0;
  before_down_name = "";
  down_day = asSent(0);
  after_down_name = "";
}

export class HomeCountDownReply {
  down_setting = new HomeCountDownBean();
}

export class WeChatBean {
  wechat_name = "";
  wechat_abstract = "";
  wechat_img = noFile();
  user_count = 0;
  wechat_user_name = "";
  wechat_path = "";
}

export class UserCenterBean {
  avatar = noFile();
  nickname = "";
  courses = 0;
  oto = 0;
  practice = 0;
  /** The tasks of this week, which other platforms than iOS find in `integral`. */
  course_number = 0;
  integral = 0;
}

export class SignBean {
  /** 1 when the learner has signed in today. */
  is_sign = 0;
  total_integral = 0;
}

export class IntegralBean {
  /** The balance of points. */
  current = 0;
}

export class HomeWorkNumberBean {
  no_submit_num = 0;
}

export class MessageKindBean {
  message_classify = "";
  not_read = 0;
  content = "";
}
