import { beanList, beanOrNull, noFile, noId, textList } from "../../core/beans";

/** The community's records. */

/** A board, with the roles ("admin", "student" …) that may write there. */
export class PlateBean {
  id = noId();
  name = "";
  who_can_post = textList();
  who_can_reply_comment = textList();
  who_can_reply_post = textList();
}

export class GroupItemBean {
  id = noId();
  name = "";
  image = noFile();
  group_type = 0;
  /** Whether the learner has joined. */
  is_user_add = 0;
  post_num = "";
  user_num = "";
}

/** A group on its own page. */
export class GroupDetailBean extends GroupItemBean {
  introduction = "";
  announcement = "";
}

export class CommunityResourceBean {
  id = noId();
  post_id = noId();
  resource_url = noFile();
  type = 0;
}

export class CommentItemBean {
  id = noId();
  post_id = noId();
  content = "";
  created_at = 0;
  user_id = noId();
  user_type = 0;
  username = "";
  avatar = noFile();
  /** The comment that it answers, or 0. */
  reply_id = noId();
  reply = beanOrNull(AnsweredCommentBean);
}

class AnsweredCommentBean {
  id = noId();
  user_id = noId();
  username = "";
}

export class CommunityItemBean {
  /** The post's own id, also where the school sends another one (`CommunityApi`). */
  id = noId();
  post_id = noId();
  title = "";
  content = "";
  /** Unix seconds. */
  created_at = 0;
  user_id = noId();
  user_type = 0;
  nickname = "";
  avatar = noFile();
  group_id = noId();
  group_name = "";
  group_type = 0;
  plate_id = noId();
  plate_name = "";
  /** Missing where everybody may answer. */
  plate = beanOrNull(PlateBean);
  resources = beanList(CommunityResourceBean);
  comments = beanList(CommentItemBean);
  click_num = 0;
  collect_num = 0;
  comment_num = 0;
  like_num = 0;
  /** Separated by "、". */
  liked_names = "";
  /** The id of the learner's own collection of it. */
  is_collected = noId();
  is_fine = 0;
  is_liked = 0;
  is_top = 0;
}
