import { useState } from "react";
import { View } from "react-native";
import { isOwnOrigin } from "../../core/http/origins";
import { isWeb } from "../../core/platform/platform";
import { pageUrl } from "../../core/platform/webEnvironment";
import { type LinkTarget, resolvePath } from "../../core/router/linkPaths";
import { globalRouter } from "../../core/router/RouterManager";
import type { ScreenProps } from "../../core/router/routeTable";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { CourseApi } from "../../school/course/CourseApi";
import { Text } from "../../ui/kit/Text";
import { HeaderView } from "../../ui/page/HeaderView";
import { wrapWithSafe } from "../../ui/page/wrapWithSafe";
import { LoadDataContainerView } from "../../ui/states/LoadDataContainerView";

/** Opens the address that a short link stands for. Going back leads to where the link was. */
export default function ShortLinkScreen(props: ScreenProps<"shortDistributionChain">) {
  const { n = "" } = globalRouter.getParams(props);
  const [isFound, setFound] = useState(false);
  const open = (uri: string) => {
    // Anybody can write a link, and another kind of address could run a script in this page.
    if (!/^https?:\/\//i.test(uri)) return;
    setFound(true);
    const page = pageOfApp(uri);
    if (page) globalRouter.follow(page.name, page.params, "replace");
    else if (isWeb()) window.location.replace(uri);
    else globalRouter.replace("web", { uri });
  };
  return wrapWithSafe(
    <>
      <HeaderView />
      <LoadDataContainerView onFetch={() => CourseApi.getShortUrl(n)} onLoadSuccess={open}>
        <View style={styles.page}>
          <Text style={styles.text}>
            {isFound ? "短链解析成功，正在跳转中..." : "短链解析中，请稍后..."}
          </Text>
        </View>
      </LoadDataContainerView>
    </>,
  );
}

/** The page of this browser's app that an address names. One for another campus or guest needs a start of its own. */
function pageOfApp(uri: string): LinkTarget | null {
  if (!isWeb() || !isOwnOrigin(uri, [pageUrl()])) return null;
  const { pathname, search, searchParams } = new URL(uri);
  const isSpecial = searchParams.has("school_id") || searchParams.has("device_type");
  return isSpecial ? null : resolvePath(pathname + search);
}

const styles = ScaledStyleSheet.create({
  page: { ...globalStyles.flex, ...globalStyles.center, backgroundColor: "#fff" },
  text: { fontSize: 14, color: globalColors.contentColor },
});
