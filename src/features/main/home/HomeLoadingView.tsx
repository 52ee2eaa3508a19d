import { Image, StyleSheet, useWindowDimensions, View } from "react-native";
import { image } from "../../../core/pictures/images";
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
  outline: { position: "absolute", top: 0, width: "100%", aspectRatio: 1125 / 2327 },
});
