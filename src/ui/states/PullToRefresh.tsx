import { useEffect, useState } from "react";
import { RefreshControl, StyleSheet } from "react-native";
import { isIOS } from "../../core/platform/platform";
import { globalColors } from "../../core/style/colors";

export interface PullToRefreshProps {
  refreshing: boolean;
  onRefresh: () => void;
  /** How much of the page lies under a header that floats. */
  headHeight?: number;
}

/** The `refreshControl` of a scroll view. */
export function PullToRefresh({
  refreshing,
  onRefresh,
  headHeight = 0,
  ...props
}: PullToRefreshProps) {
  // An iPhone moves the rows down for an indicator that nobody has pulled out.
  const [isPulled, setPulled] = useState(false);
  useEffect(() => {
    if (!refreshing) setPulled(false);
  }, [refreshing]);
  return (
    <RefreshControl
      // Else an iPhone draws it behind the page.
      style={styles.above}
      {...props}
      refreshing={refreshing && (isPulled || !isIOS())}
      onRefresh={() => {
        setPulled(true);
        onRefresh();
      }}
      progressViewOffset={headHeight}
      colors={[globalColors.mainColor]}
      tintColor={globalColors.mainColor}
    />
  );
}

const styles = StyleSheet.create({ above: { zIndex: 1 } });
