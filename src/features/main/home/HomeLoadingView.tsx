import { Image, StyleSheet, useWindowDimensions, View } from "react-native";
import { image } from "../../../core/pictures/images";
import { getStatusBarHeight } from "../../../core/platform/platform";
import { column } from "../../../core/style/column";
import { LoadingStateView } from "../../../ui/states/LoadingStateView";

/** Stands in place of the whole page, over its outline. */
export function HomeLoadingView() {
  const { height } = useWindowDimensions();
  return (
    <View style={[column, styles.page, { height }]}>
      <Image
        source={image("module_common_ic_loading_back")}
        style={styles.outline}
        resizeMode="stretch"
        alt=""
      />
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
