/** The lists of articles reload. */
export const NewsListRefresh = "NewsListRefresh";
/** A comment has come or gone: the comments of an article reload in place. */
export const VIDEO_COMMENT_LIST_REFRESH = "VIDEO_COMMENT_LIST_REFRESH";

declare module "../../core/events/EventListenerHelper" {
  interface Events {
    [NewsListRefresh]: boolean | undefined;
    [VIDEO_COMMENT_LIST_REFRESH]: true;
  }
}
