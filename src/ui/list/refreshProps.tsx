import type { ScrollViewProps } from "react-native";
import { isIOS } from "../../core/platform/platform";
import { PullToRefresh, type PullToRefreshProps } from "../states/PullToRefresh";

/** What lets a scroll view be pulled to refresh. The iPhone host draws a header of its own for it. */
export function refreshProps({ refreshing, onRefresh }: PullToRefreshProps): ScrollViewProps {
  const hostHeader = { enableMJRefresh: true, onMJRefresh: onRefresh, mjRefreshing: refreshing };
  if (isIOS()) return hostHeader as ScrollViewProps;
  return { refreshControl: <PullToRefresh refreshing={refreshing} onRefresh={onRefresh} /> };
}
