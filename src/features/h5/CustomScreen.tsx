import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { globalRouter } from "../../core/router/RouterManager";
import type { ScreenProps } from "../../core/router/routeTable";
import { HeaderView } from "../../ui/page/HeaderView";
import { wrapWithBottomSafe } from "../../ui/page/wrapWithSafe";
import { LoadedView } from "../../ui/states/LoadedView";
import { CustomPageApi } from "./CustomPageApi";
import { SitePage } from "./SitePage";

/** A page that the school has written itself. */
export default function CustomScreen(props: ScreenProps<"custom">) {
  const [title, setTitle] = useState("");
  const load = async () => {
    const page = await CustomPageApi.getPage(String(globalRouter.getParamsByKey(props, "id")));
    setTitle(page.name);
    globalRouter.setTitle(props, page.name);
    return page;
  };
  return wrapWithBottomSafe(
    <View style={styles.page}>
      <HeaderView title={title} />
      <LoadedView load={load}>
        {({ content }) => (content ? <SitePage html={content} /> : null)}
      </LoadedView>
    </View>,
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: "#fff" } });
