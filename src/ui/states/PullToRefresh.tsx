import { RefreshControl } from "react-native";
import { globalColors } from "../../core/style/colors";

export interface PullToRefreshProps {
  refreshing: boolean;
  onRefresh: () => void;
}

/** The `refreshControl` of a scroll view. */
export const PullToRefresh = (props: PullToRefreshProps) => (
  <RefreshControl {...props} colors={[globalColors.mainColor]} tintColor={globalColors.mainColor} />
);
