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
  // For an indicator an iPhone moves the rows down, which is wanted only after a pull.
  const [isPulled, setPulled] = useState(false);
  useEffect(() => {
    if (!refreshing) setPulled(false);
  }, [refreshing]);
  return (
    <RefreshControl
      // Otherwise an iPhone draws it behind the page.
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
