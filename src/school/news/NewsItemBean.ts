import { noFile, noId } from "../../core/beans";

export class NewsItemBean {
  id = noId();
  title = "";
  thumb_img = noFile();
  /** Unix seconds. */
  created_at = 0;
  like_sum = 0;
  comment_num = 0;
  /** 1 when the learner likes it. */
  is_lick = 0;
  /** Set by lists on the row that closes a floor or a page. */
  isLastItem = false;

  /** In milliseconds. */
  getTime(): number {
    return this.created_at * 1000;
  }

  getIsLike(): boolean {
    return this.is_lick === 1;
  }
}
