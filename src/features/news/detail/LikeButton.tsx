import { Image } from "react-native";
import { image } from "../../../core/pictures/images";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { useErrand } from "../../../ui/kit/useErrand";
import { useStateFrom } from "../../../ui/kit/useStateFrom";
import { NewsApi, type NewsDetailNewBean } from "../NewsApi";

const LIKE = 1;
const WITHDRAW = 2;

/** Likes an article, or no longer. */
export function LikeButton({ news }: { news: NewsDetailNewBean }) {
  const { is_lick, like_sum } = news;
  const [like, setLike] = useStateFrom({ isLiked: is_lick === LIKE, number: like_sum }, news);
  const toggle = useErrand(async () => {
    await NewsApi.onNewsLikeOrUnLike(news.id, like.isLiked ? WITHDRAW : LIKE);
    setLike({ isLiked: !like.isLiked, number: like.number + (like.isLiked ? -1 : 1) });
  });
  return (
    <Touchable
      style={styles.button}
      label={`${like.isLiked ? "取消点赞" : "点赞"} ${like.number}`}
      hitSlop={10}
      onPress={toggle}
    >
      <Text style={[styles.number, like.isLiked && styles.liked]}>{like.number}</Text>
      <Image
        source={image(
          like.isLiked ? "module_news_icon_news_look_yes" : "module_news_icon_news_look_no",
        )}
        style={styles.icon}
        alt=""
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
