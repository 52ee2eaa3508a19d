import { beanList, noFile, noId } from "../../core/beans";
import { YesOrNoEnum } from "../common/constants";

/** An offer has many groups; a group is full when `join_num` reaches the offer's `user_num`. Amounts are in fen. */

/** What is offered, as the list of offers is asked for it. */
export type GroupKind = "course" | "goods";

/** An offer, for a course or for goods. */
export class GroupOfferBean {
  spell_id = noId();
  /** 1 course, 2 goods. */
  type = 0;
  course_id = noId();
  course = "";
  goods_id = noId();
  goods = "";
  author = "";
  cover_img = noFile();
  has_coupon = 0;
  user_num = 0;
  start_time = 0;
  end_time = 0;
  spell_price = 0;
  price = 0;
}

/** The offer of one item, and the learner's own group in it. An `id` of 0 means that there is none. */
export class GroupBuyInfoBean {
  id = noId();
  /** The item sold alone, and in a group. */
  price = 0;
  spell_price = 0;
  head_price = 0;
  /** Places in all, and those taken. */
  stock = 0;
  sales_num = 0;
  /** Members that a group needs. */
  user_num = 0;
  join_num = 0;
  end_time = 0;
  group_id = noId();
  /** More than 0 in a group of the offer; `group_status` 1 is a full one. */
  is_join_spell = 0;
  group_status = 0;
  course_type = 0;
  goods_id = noId();

  isJoinGroup(): boolean {
    return this.is_join_spell > 0;
  }

  isGroupBuySuccess(): boolean {
    return this.isJoinGroup() && this.group_status === 1;
  }
}

export class LikedOffersBean {
  book = beanList(GroupOfferBean);
  course = beanList(GroupOfferBean);
}

export class MyGroupsBean {
  wait_for_pay = 0;
  spelling = 0;
  finished = 0;
}

export class GroupUsersBean {
  uid = noId();
  avatar = noFile();
}

export class GroupDetailBean {
  group_id = noId();
  spell_id = noId();
  /** The title, for a course. */
  course = "";
  course_basis_id = noId();
  course_type = 0;
  period_number = 0;
  start_play_date = 0;
  end_play_date = 0;
  /** The name, for goods. */
  book = "";
  book_id = noId();
  goods_id = noId();
  cover_img = noFile();
  classify_id = noId();
  type = 0;
  spell_price = 0;
  price = 0;
  stock = 0;
  sales_num = 0;
  sold_out = 0;
  user_num = 0;
  join_num = 0;
  /** The leader first. */
  group_users = beanList(GroupUsersBean);
  group_status = 0;
  spell_group_status = 0;
  start_time = 0;
  end_time = 0;
  group_succ_time = 0;
  spell_group_end_time = 0;
  is_check_validtime = 0;
  group_validtime = 0;
  is_open_check_num = 0;
  /** The learner's own part in it. */
  is_join_group = 0;
  order_id = noId();
  pay_status = 0;
}

export class GroupMemberBean {
  avatar = noFile();
  nickname = "";
  /** Who opened the group. */
  is_open_user: number = YesOrNoEnum.NO;
  join_at = 0;
}

/** A group that still takes members. */
export class OpenGroupBean {
  group_id = noId();
  /** Members that are missing. */
  left_num = 0;
  end_time = 0;
  group_leader_avatar = noFile();
  group_leader_nickname = "";
  /** Not 0 for the learner's own. */
  is_join_spell_item = 0;
}
