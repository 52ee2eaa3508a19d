import { useRef, useState } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import type { Page } from "../../core/beans";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import type { CommentBean } from "../../school/common/CommentBean";
import { CommentType } from "../../school/common/constants";
import { type RefreshListHandle, RefreshListView } from "../list/RefreshListView";
import { CommentHead, type CommentSummary } from "./CommentHead";
import { CommentItem } from "./CommentItem";

interface Props {
  /** What the comments are about: one of `CommentType`. */
  type: number;
  onFetch: (page: number) => Promise<Page<CommentBean>>;
  /** The school footer below the list. */
  isNeedSlogan?: boolean;
  emptyStyle?: StyleProp<ViewStyle>;
}

/** Learners' ratings, below their average. Teachers are not summed up. */
export function CommentList({ type, onFetch, isNeedSlogan, emptyStyle }: Props) {
  const list = useRef<RefreshListHandle>(null);
  const [summary, setSummary] = useState<CommentSummary>();

  const load = async (page: number) => {
    const reply = await onFetch(page);
    if (reply.list.length > 0) setSummary(sumUp(reply));
    else if (page === 1) setSummary(undefined);
    return reply;
  };
  return (
    <RefreshListView
      ref={list}
      style={styles.list}
      onFetch={load}
      staysOnReturn
      isColumn
      enableRefresh={false}
      enableLoadMore={false}
      needManualLoadMore
      isNeedSlogan={isNeedSlogan}
      // Inside a page that scrolls as a whole, the list would take the swipe from the page and only bounce.
      alwaysBounceVertical={false}
      ListHeaderComponent={
        summary && type !== CommentType.TEACHER ? <CommentHead data={summary} /> : null
      }
      placeHolderProps={{ emptyStyle: [styles.empty, emptyStyle] }}
      renderItem={({ item }) => (
        <CommentItem data={item} type={type} onRefreshList={() => list.current?.onRefresh(false)} />
      )}
    />
  );
}

/** The average is that of the page that came last. */
function sumUp({ list, total }: Page<CommentBean>): CommentSummary {
  const sum = list.reduce((stars, { grade }) => stars + grade, 0);
  return { comment_grade: (sum / list.length).toFixed(1), comment_count: total };
}

const styles = ScaledStyleSheet.create({
  list: { backgroundColor: "#fff" },
  empty: { minHeight: 400 },
});
