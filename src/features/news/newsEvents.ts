/** The lists of articles reload. */
export const NewsListRefresh = "NewsListRefresh";
/** A comment was written or deleted: the article's comments reload in place. */
export const VIDEO_COMMENT_LIST_REFRESH = "VIDEO_COMMENT_LIST_REFRESH";

declare module "../../core/events/EventListenerHelper" {
  interface Events {
    [NewsListRefresh]: boolean | undefined;
    [VIDEO_COMMENT_LIST_REFRESH]: true;
  }
}
