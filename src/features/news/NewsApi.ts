import { beanList, type Id, listOf, noFile, noId, pageOf, recordOf } from "../../core/beans";
import { Http } from "../../core/http/Http";
import { NewsItemBean } from "../../school/news/NewsItemBean";

class NewsClassBean {
  id = noId();
  name = "";
}

export class NewsDetailNewBean extends NewsItemBean {
  /** HTML. */
  content = "";
  /** Readers. */
  click_rate = 0;
}

class AuthorBean {
  id = noId();
  avatar = noFile();
  nickname = "";
}

export class ReplyBean {
  id = noId();
  content = "";
  /** Unix seconds. */
  created_at = 0;
  /** 1 when it is pinned. */
  is_top = 0;
  /** Whom it answers, when that isn't the comment itself. */
  respondee = "";
  user_info = new AuthorBean();
}

export class InformationCommentBean extends ReplyBean {
  recover = beanList(ReplyBean);
  /** How many replies there are. */
  recover_num = 0;
}

/** By replies, or by time. */
export type CommentOrder = "recover_num" | "created_at";

export const NewsApi = {
  /** `classify_id` is 0 for all; `recommend` is a floor of the home page, or null. */
  getNewsList: async (query: { page: number; classify_id: Id; recommend: Id | null }) =>
    pageOf(NewsItemBean, await Http.postToRead("api/app/information/index", query)),

  getNewsClassify: async () =>
    listOf(NewsClassBean, await Http.get("api/app/information/classify")),

  getNewsDetail: async (information_id: Id) =>
    recordOf(
      NewsDetailNewBean,
      await Http.postToRead("api/app/information/detail", { information_id }),
      { id: information_id },
    ),

  getVideoInfoComment: async (id: Id, order_by: CommentOrder, page: number, limit = 20) =>
    pageOf(
      InformationCommentBean,
      await Http.get("/api/app/information/informationComment", { id, page, order_by, limit }),
    ),

  /** `is_like` is 1 to like an article, 2 to withdraw that. */
  onNewsLikeOrUnLike: (id: Id, is_like: 1 | 2) =>
    Http.getToChange("/api/app/information/informationClick", { id, is_like }),
};
