import type { Id } from "../../core/beans";
import { sendEvent } from "../../core/events/EventListenerHelper";
import { NEWS_CHANGED } from "../../ui/cards/useNews";
import { NewsApi } from "./NewsApi";

/** Loads an article, and updates it wherever it is shown. */
export async function loadArticle(id: Id) {
  const news = await NewsApi.getNewsDetail(id);
  sendEvent(NEWS_CHANGED, news);
  return news;
}
