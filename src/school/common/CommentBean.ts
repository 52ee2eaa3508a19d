/** A learner's rating of a course, a teacher or a thing on sale. */
export class CommentBean {
  id = 0;
  /** The author. */
  uid = 0;
  avatar = "";
  user_name = "";
  nickname = "";
  /** Unix seconds. */
  created_at = 0;
  /** 0 to 5 stars. */
  grade = 0;
  content = "";
}
