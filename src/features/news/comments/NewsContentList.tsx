/*
 * Lists the comments of an article, sorted by replies or by time, and shows up to two replies
 * under each. Pages sorted by replies come from the parent's `onFetch`, those sorted by time
 * straight from the API. A press on a comment hands it to the parent together with the order and
 * the last page asked for, which `ReplyPanel` needs to find it again. The list reloads on the
 * event that is sent after a comment is written or deleted.
 */
import { useRef, useState } from "react";
import { View } from "react-native";
import type { Id } from "../../../core/beans";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { firstLetters } from "../../../core/text/firstLetters";
import { CardGround } from "../../../ui/cards/CardGround";
import { Image } from "../../../ui/kit/Image";
import { Popover, PopoverEntry } from "../../../ui/kit/Popover";
import { SplitLine } from "../../../ui/kit/SplitLine";
import { Text } from "../../../ui/kit/Text";
import { RefreshListView } from "../../../ui/list/RefreshListView";
import { useListChoice } from "../../../ui/list/useListChoice";
import { type CommentOrder, type InformationCommentBean, NewsApi } from "../NewsApi";
import { VIDEO_COMMENT_LIST_REFRESH } from "../newsEvents";
import { CommentLine, ReplyLine } from "./CommentLine";

/** A comment whose replies are shown, and how it was found. */
export interface OpenedComment {
  /**
   * The comment as the list had it at the press; the panel shows it until its own load has ended.
   */
  comment: InformationCommentBean;
  /**
   * Must be the order the list was loaded in, or the same comment could stand at another position
   * when the panel asks again.
   */
  order: CommentOrder;
  /** How many pages of comments were loaded. */
  page: number;
}

/**
 * The screen supplies both callbacks, so that it can ask for comments before this list is mounted
 * and draw the panel outside of the scrolled page.
 */
export interface NewsContentListProps {
  id: Id;
  /** Asks for the comments that were answered most. */
  onFetch: (page: number) => ReturnType<typeof NewsApi.getVideoInfoComment>;
  onItemClickDetail: (opened: OpenedComment) => void;
}

/**
 * The order of the keys is also the order of the entries in the popover.
 */
const ORDERS: Record<CommentOrder, string> = { recover_num: "按热度", created_at: "按时间" };
/**
 * Caps the replies drawn under a comment, and decides whether their total is shown.
 */
const MAX_SHOW_NUM = 2;
const NONE = "还没有新的评论出现哦，快去发表你的评论吧";

/** What readers say about an article, each with the first replies. */
export function NewsContentList({ id, onFetch, onItemClickDetail }: NewsContentListProps) {
  const { list, choice, choose } = useListChoice<CommentOrder>("recover_num", { keepsRows: true });
  // A ref and not state: it is only read when a comment is pressed, so a new page needs no render
  // for it.
  const lastPage = useRef(1);

  // Notes the page before the request starts, so it is the last page asked for, even if that
  // request fails.
  const load = (page: number) => {
    lastPage.current = page;
    // Read at the time of the call, so a load that follows a new choice uses the new order.
    const order = choice.current;
    return order === "recover_num" ? onFetch(page) : NewsApi.getVideoInfoComment(id, order, page);
  };
  return (
    <View>
      <SortButton order={choice.current} onChange={choose} />
      <RefreshListView
        ref={list}
        staysOnReturn
        isColumn
        enableLoadMore={false}
        needManualLoadMore
        isNeedSlogan={false}
        alwaysBounceVertical={false}
        refreshKeys={VIDEO_COMMENT_LIST_REFRESH}
        placeHolderProps={{ emptyText: NONE }}
        onFetch={load}
        renderItem={({ item }) => (
          <CommentItem
            articleId={id}
            comment={item}
            onPress={() =>
              onItemClickDetail({ comment: item, order: choice.current, page: lastPage.current })
            }
          />
        )}
      />
    </View>
  );
}

interface SortProps {
  order: CommentOrder;
  onChange: (order: CommentOrder) => void;
}

/**
 * Shows the current order and offers both, the current one included. `isOpen` merely turns the
 * arrow; the popover reports its state through `onPress`.
 */
function SortButton({ order, onChange }: SortProps) {
  const [isOpen, setOpen] = useState(false);
  const arrow = isOpen ? "module_news_ic_video_arrow_up" : "module_news_ic_video_arrow_down";
  return (
    <Popover
      triggerStyle={styles.sort}
      onPress={setOpen}
      overlay={(Object.keys(ORDERS) as CommentOrder[]).map((each, index) => (
        <View key={each}>
          {index > 0 ? <SplitLine /> : null}
          <PopoverEntry style={styles.option} onPress={() => onChange(each)}>
            <Text style={styles.optionText}>{ORDERS[each]}</Text>
          </PopoverEntry>
        </View>
      ))}
    >
      <View style={styles.order}>
        <Text style={styles.orderText}>{ORDERS[order]}</Text>
        <Image picture={arrow} style={styles.arrow} />
      </View>
    </Popover>
  );
}

interface ItemProps {
  articleId: Id;
  comment: InformationCommentBean;
  onPress: () => void;
}

/**
 * The card ground is drawn first and lies beneath the text, which lets touches through, so a press
 * beside the small buttons opens the comment. Its label holds the start of the content, cut by
 * `firstLetters`, to keep it short for a screen reader.
 */
function CommentItem({ articleId, comment, onPress }: ItemProps) {
  // `recover` holds the replies that came along, `recover_num` the server's count. With five of
  // both, two lines and "共5条回复" are shown; with two, just the lines. If no reply came along, the
  // whole box is left out, count included.
  const { recover, recover_num, user_info, content } = comment;
  return (
    <View style={styles.item}>
      <CardGround
        label={`查看${user_info.nickname}的评论：${firstLetters(content, 30)}`}
        onPress={onPress}
      />
      <CommentLine articleId={articleId} comment={comment} />
      {recover.length > 0 ? (
        <View style={styles.replies} pointerEvents="box-none">
          {recover.slice(0, MAX_SHOW_NUM).map((reply) => (
            <ReplyLine key={reply.id} articleId={articleId} comment={reply} />
          ))}
          {recover_num > MAX_SHOW_NUM ? <ReplyCount number={recover_num} /> : null}
        </View>
      ) : null}
    </View>
  );
}

/**
 * Ignores touches, so in the list a press on it opens the comment. `ReplyPanel` uses it too.
 */
export const ReplyCount = ({ number }: { number: number }) => (
  <View pointerEvents="none">
    <Text style={styles.count}>共{number}条回复</Text>
  </View>
);

/**
 * The sort button is lifted 34 above the list, into the heading that the article page draws there.
 * A change to that heading's padding or font size needs a look at this offset.
 */
const styles = ScaledStyleSheet.create({
  sort: { position: "absolute", top: -34, right: 15 },
  order: { ...globalStyles.rowItemCenter, gap: 5 },
  orderText: { fontSize: 13, color: globalColors.quietColor },
  arrow: { width: 12, height: 7 },
  option: { paddingVertical: 12, paddingHorizontal: 20 },
  optionText: { fontSize: 14, color: globalColors.titleColor },
  item: {
    marginHorizontal: 15,
    paddingVertical: 16,
    borderBottomWidth: 1,
    borderColor: globalColors.splitLine,
  },
  replies: {
    gap: 8,
    marginTop: 10,
    marginLeft: 28,
    padding: 10,
    borderRadius: 4,
    backgroundColor: globalColors.backgroundColor,
  },
  count: { fontSize: 12, color: "#A63A2B" },
});
