/*
 * Shows the number of likes and toggles the learner's own. A press sends the change, then
 * announces an updated copy of the article with `NEWS_CHANGED`. The button draws from `useNews`,
 * so its number and picture follow that event and not a state of its own.
 */
import { sendEvent } from "../../../core/events/EventListenerHelper";
import { orFound } from "../../../core/http/lost/lostAnswers";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { NewsItemBean } from "../../../school/news/NewsItemBean";
import { NEWS_CHANGED, useNews } from "../../../ui/cards/useNews";
import { Image } from "../../../ui/kit/Image";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { useErrand } from "../../../ui/kit/useErrand";
import { NewsApi } from "../NewsApi";

const LIKE = 1;
const WITHDRAW = 2;

/** Likes an article, or takes that back. */
export function LikeButton({ data }: { data: NewsItemBean }) {
  const news = useNews(data);
  const isLiked = news.getIsLike();
  const toggle = useErrand(async () => {
    // The new state, sent as `is_like` but stored in the article as `is_lick`.
    const is_lick = isLiked ? WITHDRAW : LIKE;
    // The second argument checks whether the change took effect: it loads the article and compares
    // its like with the one before the press. If this rejects, nothing is announced and the number
    // stays.
    await orFound(NewsApi.onNewsLikeOrUnLike(news.id, is_lick), async () => {
      const now = await NewsApi.getNewsDetail(news.id);
      return now.getIsLike() !== isLiked;
    });
    // Counted here without another load: 326 becomes 327 on a like, and 326 again when it is
    // withdrawn.
    const like_sum = news.like_sum + (isLiked ? -1 : 1);
    // Copied into a new bean, since a plain spread would lose the class's methods, such as
    // `getIsLike`.
    sendEvent(NEWS_CHANGED, Object.assign(new NewsItemBean(), news, { is_lick, like_sum }));
  });
  return (
    <Touchable
      style={styles.button}
      label={`${isLiked ? "取消点赞" : "点赞"} ${news.like_sum}`}
      onPress={toggle}
    >
      <Text style={[styles.number, isLiked && styles.liked]}>{news.like_sum}</Text>
      <Image
        picture={isLiked ? "module_news_icon_news_look_yes" : "module_news_icon_news_look_no"}
        style={styles.icon}
      />
    </Touchable>
  );
}

const styles = ScaledStyleSheet.create({
  button: { ...globalStyles.rowItemCenter, gap: 4 },
  number: { marginBottom: 12, fontSize: 12, color: globalColors.contentColor },
  liked: { color: globalColors.mainTextColor },
  icon: { width: 23, height: 23 },
});
