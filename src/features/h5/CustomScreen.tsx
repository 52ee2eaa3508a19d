import { useState } from "react";
import { ScrollView, View } from "react-native";
import { globalRouter } from "../../core/router/RouterManager";
import type { ScreenProps } from "../../core/router/routeTable";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import RichText from "../../ui/html/RichText";
import { HeaderView } from "../../ui/page/HeaderView";
import { wrapWithSafe } from "../../ui/page/wrapWithSafe";
import { LoadDataContainerView } from "../../ui/states/LoadDataContainerView";
import { CustomPageApi, CustomPageBean } from "./CustomPageApi";

/** A page that the school has written itself. */
export default function CustomScreen(props: ScreenProps<"custom">) {
  const [page, setPage] = useState(new CustomPageBean());
  const id = String(globalRouter.getParamsByKey(props, "id"));
  return wrapWithSafe(
    <View style={styles.page}>
      <HeaderView title={page.name} />
      <LoadDataContainerView
        onFetch={() => CustomPageApi.getPage(id)}
        onLoadSuccess={(loaded) => {
          setPage(loaded);
          globalRouter.setTitle(props, loaded.name);
        }}
      >
        <ScrollView contentContainerStyle={styles.content}>
          <RichText nodes={page.content} imgIsNotFloat />
        </ScrollView>
      </LoadDataContainerView>
    </View>,
  );
}

const styles = ScaledStyleSheet.create({
  page: { flex: 1, backgroundColor: "#fff" },
  // On a wide window the lines stay short enough to read.
  content: { width: "100%", maxWidth: 780, alignSelf: "center", padding: 15 },
});
