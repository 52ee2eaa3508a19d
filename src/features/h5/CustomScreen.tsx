import { useState } from "react";
import { ScrollView, View } from "react-native";
import { globalRouter } from "../../core/router/RouterManager";
import type { ScreenProps } from "../../core/router/routeTable";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import RichText from "../../ui/html/RichText";
import { HeaderView } from "../../ui/page/HeaderView";
import { wrapWithSafe } from "../../ui/page/wrapWithSafe";
import { LoadedView } from "../../ui/states/LoadedView";
import { CustomPageApi } from "./CustomPageApi";

/** A page that the school has written itself. */
export default function CustomScreen(props: ScreenProps<"custom">) {
  const [title, setTitle] = useState("");
  const load = async () => {
    const page = await CustomPageApi.getPage(String(globalRouter.getParamsByKey(props, "id")));
    setTitle(page.name);
    globalRouter.setTitle(props, page.name);
    return page;
  };
  return wrapWithSafe(
    <View style={styles.page}>
      <HeaderView title={title} />
      <LoadedView load={load}>
        {({ content }) => (
          <ScrollView contentContainerStyle={styles.content}>
            <RichText nodes={content} />
          </ScrollView>
        )}
      </LoadedView>
    </View>,
  );
}

const styles = ScaledStyleSheet.create({
  page: { flex: 1, backgroundColor: "#fff" },
  // On a wide window the lines stay short enough to read.
  content: { width: "100%", maxWidth: 780, alignSelf: "center", padding: 15 },
});
