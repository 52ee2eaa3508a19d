/*
 * Draws a news item with title, counts and date on the left and a picture on the right, and opens
 * `newsDetail` when pressed. Two objects feed it: `useNews` turns the bean into `news`, which
 * supplies id, likes and comments, while title, date, picture and position in the list come from
 * the bean itself.
 */
import { View } from "react-native";
import { formatDate } from "../../core/dates/ranges";
import { routeTo } from "../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import type { NewsItemBean } from "../../school/news/NewsItemBean";
import { Image } from "../kit/Image";
import { SplitLinePosition } from "../kit/SplitLine";
import { Text } from "../kit/Text";
import { CardFrame, type CardStyles } from "./CardFrame";
import { CardTitle } from "./CardTitle";
import { Cover } from "./Cover";
import { Note } from "./prices";
import { useNews } from "./useNews";

interface Props extends Pick<CardStyles, "homeStyle"> {
  data: NewsItemBean;
}

/** A piece of news in a list. */
export default function NewsItemView({ data, homeStyle }: Props) {
  // Take the figures that belong to likes and comments from here and not from `data`.
  const news = useNews(data);
  // Chooses the icon and, through `liked`, the weight and colour of the number beside it.
  const isLiked = news.getIsLike();
  const like = isLiked ? "module_news_icon_news_like" : "module_news_icon_news_un_like";
  return (
    <CardFrame homeStyle={homeStyle} onPress={() => routeTo("newsDetail", { id: news.id })}>
      <View style={styles.row}>
        <View style={styles.column}>
          <CardTitle text={data.title} />
          <View style={styles.line}>
            <View style={globalStyles.rowItemCenter}>
              <Image picture={like} style={styles.icon} alt="点赞" />
              <Text style={[styles.count, isLiked && styles.liked]}>{news.like_sum}</Text>
              <Image picture="module_news_icon_news_comment" style={styles.icon} alt="评论" />
              <Text style={styles.count}>{news.comment_num}</Text>
            </View>
            <Note>{formatDate(data.getTime(), "yyyy/MM/dd hh:mm")}</Note>
          </View>
          {data.isLastItem ? null : <SplitLinePosition />}
        </View>
        <Cover url={data.thumb_img} style={styles.cover} />
      </View>
    </CardFrame>
  );
}

/**
 * The picture's 72 and its margins of 18 make the row at least 108 high. The column has the same
 * 18 as padding, so its title starts level with the picture and its last line ends level with it.
 */
const styles = ScaledStyleSheet.create({
  row: { flexDirection: "row", gap: 12 },
  column: { flex: 1, justifyContent: "space-between", gap: 4, paddingVertical: 18 },
  // Beside long figures the date has a line of its own.
  line: {
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "space-between",
    alignItems: "center",
    rowGap: 4,
  },
  icon: { width: 18, height: 18 },
  count: { marginLeft: 3, marginRight: 10, fontSize: 12, color: globalColors.quietColor },
  liked: { fontWeight: "bold", color: globalColors.mainColor },
  cover: { width: 108, height: 72, marginVertical: 18, borderRadius: 5 },
});
