/*
 * Shows an article with its comments, a like button and a share button. One load starts two
 * requests, for the article and for its first comments, and the list later takes its pages from
 * the same holder. A pressed comment travels from the list up to the screen's state, which lays
 * `ReplyPanel` over the article. The number of comments is read through `useNews`, so it can
 * change without a new load of the page.
 */
import { useState } from "react";
import { ScrollView, View } from "react-native";
import { readId } from "../../../core/beans";
import { formatDate } from "../../../core/dates/ranges";
import { earlyPages } from "../../../core/earlyPages";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { itn } from "../../../core/text/dictionary";
import { toFixPrice } from "../../../core/text/price";
import { ShareContentType } from "../../../school/share/ShareApi";
import { useNews } from "../../../ui/cards/useNews";
import RichText from "../../../ui/html/RichText";
import { Text } from "../../../ui/kit/Text";
import { DetailOutline, OutlineLines } from "../../../ui/offers/DetailOutline";
import { BackFromLink, BackRoom } from "../../../ui/page/BackView";
import { SloganView } from "../../../ui/page/SloganView";
import { TitledPage } from "../../../ui/page/TitledPage";
import { ShareButton } from "../../../ui/share/ShareButton";
import { LoadedView } from "../../../ui/states/LoadedView";
import { CommentBar } from "../comments/CommentBar";
import {
  NewsContentList,
  type NewsContentListProps,
  type OpenedComment,
} from "../comments/NewsContentList";
import { ReplyPanel } from "../comments/ReplyPanel";
import { loadArticle } from "../loadArticle";
import { NewsApi, type NewsDetailNewBean } from "../NewsApi";
import { LikeButton } from "./LikeButton";

/**
 * Defined outside of the screen so that it stays the same component between renders; one created
 * inside would be mounted anew each time.
 */
const Outline = () => <DetailOutline head={<OutlineLines />} />;

/** An article, and what its readers say. */
export default function NewsDetailScreen(props: ScreenProps<"newsDetail">) {
  // Route parameters arrive as text, so the flag is compared with "1" below and the id goes
  // through `readId` where an `Id` is needed.
  const { id = "", jumpToHome } = globalRouter.getParams(props);
  // Created once by the state's initializer and kept for the life of the screen, so that
  // `askEarly` and `get` work on the same pages. The order has to be the list's first choice,
  // `recover_num`, as the list uses `onFetch` for that order alone.
  const [comments] = useState(() =>
    earlyPages((page) => NewsApi.getVideoInfoComment(id, "recover_num", page)),
  );
  // Runs for the first load and again for each retry.
  const load = () => {
    const news = loadArticle(id);
    // Called without awaiting the article, so both requests are under way together. The list that
    // will show these comments mounts only when the article is there.
    comments.askEarly();
    return news;
  };
  // Undefined means that no panel is shown. The panel shares a box with the loaded article, so it
  // covers that but leaves the page's title bar in reach.
  const [opened, setOpened] = useState<OpenedComment>();
  return (
    <TitledPage
      rightView={
        <ShareButton id={id} type={ShareContentType.NEWS} isAlwaysShown={jumpToHome === "1"} />
      }
      isBottomSafe
    >
      <View style={globalStyles.flex}>
        <LoadedView
          // Each load counts as another reader.
          staysOnReturn
          load={load}
          outline={Outline}
        >
          {(news) => <Article news={news} onFetchComments={comments.get} onOpen={setOpened} />}
        </LoadedView>
        {opened ? (
          <ReplyPanel articleId={readId(id)} opened={opened} onClose={() => setOpened(undefined)} />
        ) : null}
      </View>
      <BackFromLink />
    </TitledPage>
  );
}

interface Props {
  news: NewsDetailNewBean;
  /**
   * Typed from the list's own props, so the two can't drift apart.
   */
  onFetchComments: NewsContentListProps["onFetch"];
  onOpen: (opened: OpenedComment) => void;
}

/**
 * A component of its own, so that the hook sits here and a new count renders this text instead of
 * the whole article with its HTML.
 */
const CommentCount = ({ news }: Pick<Props, "news">) => (
  <Text style={styles.count}>{countText(useNews(news).comment_num)}</Text>
);

/**
 * The title and date stand above the scroll view and stay in place while the rest scrolls. The
 * comment bar gets no `onSent`, since nothing has to close here; sending already refreshes the
 * list and the article.
 */
const Article = ({ news, onFetchComments, onOpen }: Props) => (
  <View style={styles.page}>
    <View style={[column, styles.head]}>
      <Text style={styles.title} role="heading">
        {news.title}
      </Text>
      <Text style={styles.line}>
        {`${formatDate(news.getTime(), "yyyy/MM/dd hh:mm")} | ${itn("browser_fmt", { number: news.click_rate })}`}
      </Text>
    </View>
    <ScrollView showsVerticalScrollIndicator={false}>
      <View style={column}>
        <View style={styles.body}>
          <RichText nodes={news.content} hasMoreBelow />
        </View>
        <View style={styles.band} />
        <Text style={styles.comments} role="heading">
          评论 <CommentCount news={news} />
        </Text>
        <NewsContentList id={news.id} onFetch={onFetchComments} onItemClickDetail={onOpen} />
        <View style={styles.band} />
        <CommentBar articleId={news.id}>
          <LikeButton data={news} />
        </CommentBar>
        <SloganView needShowSchool />
        <BackRoom hasBar={false} />
      </View>
    </ScrollView>
  </View>
);

/** Above 9999 in ten thousands: "1.23W". */
const countText = (number: number) =>
  number > 9999 ? `${toFixPrice(number / 10_000, -1)}W` : String(number);

/**
 * The white ground lets the grey bands show as gaps between the body, the comments and the bar.
 * `comments` leaves room at the right, where the list places its sort button, and `count` resets
 * the bold weight that nested text would inherit.
 */
const styles = ScaledStyleSheet.create({
  page: { flex: 1, backgroundColor: "#fff" },
  head: { padding: 15 },
  title: { fontSize: 20, lineHeight: 28, fontWeight: "bold", color: globalColors.titleColor },
  line: { marginTop: 8, fontSize: 12, color: globalColors.quietColor },
  body: { paddingHorizontal: 15, paddingBottom: 15 },
  band: { height: 12, backgroundColor: globalColors.backgroundColor },
  comments: { padding: 15, fontSize: 16, fontWeight: "bold", color: globalColors.titleColor },
  count: { fontSize: 13, fontWeight: "normal", color: globalColors.quietColor },
});
