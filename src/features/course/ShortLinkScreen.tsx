import { useEffect } from "react";
import { View } from "react-native";
import { openAppLink } from "../../core/host/openLink";
import { Refusal } from "../../core/http/Refusal";
import { isWeb } from "../../core/platform/platform";
import { globalRouter } from "../../core/router/RouterManager";
import type { ScreenProps } from "../../core/router/routeTable";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { staysAtSchool } from "../../school/config/waysOut";
import { CourseApi } from "../../school/course/CourseApi";
import { globalStore } from "../../school/globalStore";
import { needsStart, pageOfSite } from "../../ui/html/sitePages";
import { isWebAddress } from "../../ui/html/webAddress";
import { Text } from "../../ui/kit/Text";
import { TitledPage } from "../../ui/page/TitledPage";
import { LoadedView } from "../../ui/states/LoadedView";

/** Opens the address that a short link stands for. Going back leads to where the link was. */
export default function ShortLinkScreen(props: ScreenProps<"shortDistributionChain">) {
  const { n = "", isFromOutside } = globalRouter.getParams(props);
  const load = async () => {
    const uri = await endOf(n);
    // The settings name the school's own address, and this link may have started the app.
    if (isFromOutside) await globalStore.configStore.known();
    // Anybody can write a link, and another kind of address could run a script in this page.
    if (isWebAddress(uri)) return uri;
    throw new Refusal("该链接已失效");
  };
  return (
    <TitledPage>
      <LoadedView load={load} outline={Search}>
        {(uri) => <Target uri={uri} staysInside={!isFromOutside || staysAtSchool(uri)} />}
      </LoadedView>
    </TitledPage>
  );
}

/** Where a short link leads in the end; nowhere if short links lead in a circle. `passed` are those so far. */
async function endOf(code: string, passed: string[] = []): Promise<string> {
  if (!code || passed.includes(code)) return "";
  const uri = await CourseApi.getShortUrl(code);
  const next = pageOfApp(uri);
  return next?.name === "shortDistributionChain"
    ? endOf(next.params.n ?? "", [...passed, code])
    : uri;
}

const Search = () => <Notice text="短链解析中，请稍后..." />;

function Target({ uri, staysInside }: { uri: string; staysInside: boolean }) {
  useEffect(() => {
    const page = pageOfApp(uri);
    if (page && !needsStart(page.params)) globalRouter.follow(page.name, page.params, "replace");
    else if (isWeb()) window.location.replace(uri);
    else if (staysInside) globalRouter.replace("web", { uri });
    else {
      globalRouter.goBack();
      void openAppLink(uri);
    }
  }, [uri, staysInside]);
  return <Notice text="短链解析成功，正在跳转中..." />;
}

const Notice = ({ text }: { text: string }) => (
  <View style={styles.page}>
    <Text style={styles.text}>{text}</Text>
  </View>
);

/** On a phone an address opens in a web page. */
const pageOfApp = (uri: string) => (isWeb() ? pageOfSite(uri) : null);

const styles = ScaledStyleSheet.create({
  page: { ...globalStyles.flex, ...globalStyles.center, backgroundColor: "#fff" },
  text: { fontSize: 14, color: globalColors.contentColor },
});
