import { beanList, noFile, noId } from "../../core/beans";

/** A learner's value of an attribute that the school defines. */
export class AttrBean {
  attr_id = noId();
  /** The kind of value. */
  type = 0;
  /** The chosen options' ids, separated by commas. */
  attr_val_id = "";
  /** A text, a date in Unix seconds, or the JSON list of pictures. */
  attr_val = "";
  start_time = 0;
  end_time = 0;
  address = "";
  province_id = noId();
  city_id = noId();
  district_id = noId();
  province_name = "";
  city_name = "";
  district_name = "";
}

/** The learner's profile. */
export class UserInfoBean {
  id = noId();
  avatar = noFile();
  nickname = "";
  mobile = "";
  /** A `SexKey` value. */
  sex = 0;
  birthday = "";
  province_id = noId();
  city_id = noId();
  district_id = noId();
  province_name = "";
  city_name = "";
  district_name = "";
  /** Name and number of the identity check. */
  auth_name = "";
  auth_num = "";
  face_photo = noFile();
  is_msg_notice = 0;
  /** 1: no password has been set yet. */
  first_login = 0;
  school_id = noId();
  /** The campus to which the learner belongs. */
  origin_school_id = noId();
  origin_school_name = "";
  is_vip = 0;
  /** The memberships. */
  vip: unknown[] = [];
  attr = beanList(AttrBean);
}
