import { StyleSheet, useWindowDimensions, View } from "react-native";
import { getStatusBarHeight } from "../../../core/platform/platform";
import { column } from "../../../core/style/column";
import { Image } from "../../../ui/kit/Image";
import { LoadingStateView } from "../../../ui/states/LoadingStateView";

/** Stands in place of the whole page, over its outline. */
export function HomeLoadingView() {
  const { height } = useWindowDimensions();
  return (
    <View style={[column, styles.page, { height }]}>
      <Image picture="module_common_ic_loading_back" style={styles.outline} resizeMode="stretch" />
      <LoadingStateView />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { overflow: "hidden" },
  // Below a phone's own bar, as the banner.
  outline: {
    position: "absolute",
    top: getStatusBarHeight(),
    width: "100%",
    aspectRatio: 1125 / 2327,
  },
});
