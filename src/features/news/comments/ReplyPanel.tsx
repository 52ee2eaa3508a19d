/*
 * Covers the article with a dialog that holds one comment, its replies and a bar to write another
 * comment. It starts with the comment as the list had it, then loads a page of comments, picks
 * this one out by its id and feeds its replies to the list. The refresh event runs the same load
 * again, so the header and the replies change together. On the web the panel also ties itself to
 * the browser's history.
 */
import { useRef, useState } from "react";
import {
  Animated,
  Easing,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewInstance,
} from "react-native";
import type { Id } from "../../../core/beans";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { column } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { Image } from "../../../ui/kit/Image";
import { useDialog } from "../../../ui/kit/layers";
import { Text } from "../../../ui/kit/Text";
import { Touchable } from "../../../ui/kit/Touchable";
import { useAnimated } from "../../../ui/kit/useAnimated";
import { RefreshListView } from "../../../ui/list/RefreshListView";
import { type InformationCommentBean, NewsApi } from "../NewsApi";
import { VIDEO_COMMENT_LIST_REFRESH } from "../newsEvents";
import { CommentBar } from "./CommentBar";
import { CommentLine } from "./CommentLine";
import { type OpenedComment, ReplyCount } from "./NewsContentList";
import { useHistoryEntry } from "./useHistoryEntry";

interface Props {
  articleId: Id;
  /**
   * Kept by the parent: the panel exists as long as this is set, and `onClose` clears it.
   */
  opened: OpenedComment;
  onClose: () => void;
}

/**
 * Milliseconds.
 */
const SLIDE = 360;

/** Slides over an article and shows one comment with all its replies. */
export function ReplyPanel({ articleId, opened, onClose }: Props) {
  const { height } = useWindowDimensions();
  // Starts one window height below its place and moves up to 0, so no part of it is visible at
  // first.
  const translateY = useAnimated(0, { from: height, duration: SLIDE, easing: Easing.linear });
  // Shared by both hooks below, which need the mounted element.
  const panel = useRef<ViewInstance>(null);
  useDialog(panel, onClose);
  useHistoryEntry(panel);

  // Set from the pressed comment, so the header has content before the first answer arrives.
  const [shown, setShown] = useState(opened.comment);
  // There is no request for a single comment here, so its page of comments is fetched again.
  const load = async () => {
    // A comment found on page 1 is among the first 20, the default page size. One from page 3 may
    // be the 60th, so a single request for 500 replaces paging.
    const limit = opened.page > 1 ? 500 : 20;
    // Uses the order of the list, so that the comment stands about where it was found.
    const { list } = await NewsApi.getVideoInfoComment(articleId, opened.order, 1, limit);
    // The comment may be deleted, or so far down that it isn't in this answer. Then it is shown as it was.
    const comment = list.find(({ id }) => id === opened.comment.id) ?? opened.comment;
    // The header is drawn from this state, while the returned replies become the rows.
    setShown(comment);
    return comment.recover;
  };
  return (
    <Animated.View
      ref={panel}
      role="dialog"
      aria-modal
      accessibilityViewIsModal
      aria-label={TITLE}
      style={[StyleSheet.absoluteFill, styles.panel, { transform: [{ translateY }] }]}
    >
      <Touchable style={[column, styles.head]} label={`关闭${TITLE}`} onPress={onClose}>
        <Text style={styles.title}>{TITLE}</Text>
        <Image picture="module_news_ic_video_close" style={styles.cross} />
      </Touchable>
      <RefreshListView
        staysOnReturn
        isColumn
        enableRefresh={false}
        enableLoadMore={false}
        isNeedSlogan={false}
        refreshKeys={VIDEO_COMMENT_LIST_REFRESH}
        onFetch={load}
        ListHeaderComponent={<Opened articleId={articleId} comment={shown} />}
        placeHolderProps={{ emptyText: "没有学员发表过评论哦~" }}
        renderItem={({ item }) => (
          <View style={styles.reply}>
            <CommentLine articleId={articleId} comment={item} />
          </View>
        )}
      />
      <CommentBar articleId={articleId} onSent={onClose} />
    </Animated.View>
  );
}

/**
 * The list's header, which scrolls with the replies. The count depends on `recover_num`, so it can
 * differ from the number of rows if the answer carries fewer replies.
 */
const Opened = ({ articleId, comment }: { articleId: Id; comment: InformationCommentBean }) => (
  <>
    <View style={styles.opened}>
      <CommentLine articleId={articleId} comment={comment} />
    </View>
    <View style={styles.band} />
    {comment.recover_num > 0 ? (
      <View style={styles.count}>
        <ReplyCount number={comment.recover_num} />
      </View>
    ) : null}
  </>
);

/**
 * Names the dialog, its heading and its close button. It may stand below the component because it
 * is read at render time, after the module has loaded.
 */
const TITLE = "评论详情";

/**
 * `zIndex` puts the panel above the article, its sibling in the screen.
 */
const styles = ScaledStyleSheet.create({
  panel: { zIndex: 2, backgroundColor: "#fff" },
  head: { ...globalStyles.rowItemBetweenCenter, height: 50, paddingHorizontal: 15 },
  title: { fontSize: 17, fontWeight: "bold", color: globalColors.titleColor },
  cross: { width: 13, height: 12 },
  opened: { paddingHorizontal: 15, paddingBottom: 6 },
  band: { height: 10, backgroundColor: globalColors.backgroundColor },
  count: { paddingTop: 14, paddingHorizontal: 15 },
  reply: {
    marginHorizontal: 15,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderColor: globalColors.splitLine,
  },
});
