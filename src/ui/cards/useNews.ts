import { useEffect } from "react";
import { addEventListener } from "../../core/events/EventListenerHelper";
import type { NewsItemBean } from "../../school/news/NewsItemBean";
import { useStateFrom } from "../kit/useStateFrom";

/** An article was read, liked or commented on. Comes with the article as it is now. */
export const NEWS_CHANGED = "NewsChanged";

declare module "../../core/events/EventListenerHelper" {
  interface Events {
    [NEWS_CHANGED]: NewsItemBean;
  }
}

/** An article as it is now, though the list with `data` was loaded before it changed. */
export function useNews(data: NewsItemBean): NewsItemBean {
  const [news, setNews] = useStateFrom(data);
  useEffect(() => {
    const changes = addEventListener(NEWS_CHANGED, (changed) => {
      if (changed.id === data.id) setNews(changed);
    });
    return () => changes.remove();
  }, [data.id]);
  return news;
}
