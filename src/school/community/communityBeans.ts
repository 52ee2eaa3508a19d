import { makeAutoObservable } from "mobx";
import { beanList } from "../../core/beans";

/** The community's records. */

/** A board, with the roles ("admin", "student" …) that may write there. */
export class PlateBean {
  id = 0;
  name = "";
  who_can_post: string[] = [];
  who_can_reply_comment: string[] = [];
  who_can_reply_post: string[] = [];
}

export class GroupItemBean {
  id = 0;
  name = "";
  image = "";
  group_type = 0;
  /** Whether the learner has joined. */
  is_user_add = 0;
  post_num = "";
  user_num = "";
}

export class CommunityResourceBean {
  id = 0;
  post_id = 0;
  resource_url = "";
  type = 0;
}

/** A post in a list. */
export class CommunityItemBean {
  id = 0;
  post_id = 0;
  title = "";
  content = "";
  /** Unix seconds. */
  created_at = "";
  user_id = 0;
  user_type = 0;
  nickname = "";
  avatar = "";
  group_id = 0;
  group_name = "";
  group_type = 0;
  plate_id = 0;
  plate_name = "";
  plate = new PlateBean();
  resources = beanList(CommunityResourceBean);
  click_num = 0;
  collect_num = 0;
  comment_num = 0;
  like_num = 0;
  /** Separated by "、". */
  liked_names = "";
  is_collected: number | null = null;
  is_fine = 0;
  is_liked = 0;
  is_top = 0;
}

export class CommentItemBean {
  id = 0;
  post_id = 0;
  content = "";
  created_at = "";
  user_id = 0;
  user_type = 0;
  username = "";
  avatar = "";
  reply_id = 0;
  reply: unknown = null;
}

export class CommunityPostBean {
  constructor() {
    makeAutoObservable(this);
  }
}
