/*
 * Turns the state of a list's foot into a spinner, a plain text, a button or nothing. The state
 * picks the branch, while `manualLoadMore` changes the colour and makes the next page wait for a
 * tap. Nothing is kept here: after a press the owner must pass a new `footRefreshState`.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Spinner } from "../kit/Spinner";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import { RefreshState } from "./RefreshState";

interface Props {
  footRefreshState: RefreshState;
  /** The next page loads on a tap, not by scrolling. */
  manualLoadMore?: boolean;
  /**
   * Called by the manual button alone. Without `manualLoadMore` the owner has to notice the end of
   * the rows itself.
   */
  onLoadMore?: () => void;
  onRetryLoading?: () => void;
  /** Draws the footer in place of everything below. */
  renderFooter?: (state: RefreshState) => ReactNode;
  refreshingText?: string;
  loadMoreText?: string;
  manualMoreText?: string;
  noMoreDataText?: string;
  failureText?: string;
}

/** Says below the rows whether more will come. */
export function LoadMoreFooter({
  footRefreshState,
  manualLoadMore = false,
  onLoadMore,
  onRetryLoading,
  renderFooter,
  refreshingText = "努力加载中",
  loadMoreText = "上拉加载更多",
  manualMoreText = "点击加载更多",
  noMoreDataText = "没有更多了",
  failureText = "点击重新加载",
}: Props): ReactNode {
  // Stands before the switch, so a custom footer is also called in the idle state and must itself
  // return null to show nothing.
  if (renderFooter) return renderFooter(footRefreshState);

  const color = manualLoadMore ? globalColors.mainColor : globalColors.supportColor;
  const label = (text: string) => <Text style={[styles.label, { color }]}>{text}</Text>;
  const button = (text: string, onPress?: () => void) => (
    <Touchable style={styles.footer} onPress={onPress}>
      {label(text)}
    </Touchable>
  );

  switch (footRefreshState) {
    case RefreshState.Refreshing:
      return (
        <View style={styles.footer} aria-busy>
          <Spinner size="small" color={color} style={styles.spinner} />
          {label(refreshingText)}
        </View>
      );
    case RefreshState.CanLoadMore:
      if (manualLoadMore) return button(manualMoreText, onLoadMore);
      return <View style={styles.footer}>{label(loadMoreText)}</View>;
    case RefreshState.NoMoreData:
      return <View style={styles.footer}>{label(noMoreDataText)}</View>;
    // A failed page can be tapped in a list that loads by scrolling, too.
    case RefreshState.Failure:
      return button(failureText, onRetryLoading);
    // `Idle` ends here, which `PagedList` sets after an empty first page.
    default:
      return null;
  }
}

const styles = ScaledStyleSheet.create({
  footer: { ...globalStyles.rowCenter, padding: 15 },
  spinner: { marginRight: 10 },
  label: { fontSize: 12 },
});
