import { noFile, noId } from "../../core/beans";

/** A learner's rating of a course, a teacher or a thing on sale. */
export class CommentBean {
  id = noId();
  /** The author. */
  uid = noId();
  avatar = noFile();
  user_name = "";
  nickname = "";
  /** Unix seconds. */
  created_at = 0;
  /** 0 to 5 stars. */
  grade = 0;
  content = "";
}
