/*
 * Draws the footer from up to three blocks: the app's logo or the school's logo and name, a row of
 * links on the web, and the credits, each left out by its own condition. Outside a SaaS school the
 * whole footer is null, whatever the props say. The school's settings come from `system_webConfig`
 * in the global store and are read inside the two observers, so both follow the store without new
 * props. A pressed link hands its route and params to `MainRouterHelper`.
 */
import { observer } from "mobx-react-lite";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { NativeAction } from "../../core/host/NativeAction";
import { isWeb } from "../../core/platform/platform";
import type { RouteParams, TabName } from "../../core/router/routes";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { itn } from "../../core/text/dictionary";
import { globalStore } from "../../school/globalStore";
import { MainRouterHelper } from "../../school/navigation/MainRouterHelper";
import { HttpUpdateUrl } from "../../school/sites/HttpUpdateUrl";
import { Image } from "../kit/Image";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";

interface Props {
  /** Names the school above the credits. */
  needShowSchool?: boolean;
  /** Shows the app's own logo in place of the school's. */
  defaultSaasLogo?: boolean;
  /**
   * Goes on the whole footer after its own style, so it can override the top margin or the
   * centring.
   */
  style?: StyleProp<ViewStyle>;
  /**
   * Reaches the credits alone, so it changes nothing where `show_brand` is 0.
   */
  bottomStyle?: StyleProp<ViewStyle>;
}

/** The footer of pages and lists in an app that serves many schools; any other app has none. */
export const SloganView = observer(function SloganView({
  needShowSchool,
  defaultSaasLogo,
  style,
  bottomStyle,
}: Props) {
  if (!NativeAction.isSaasSchool()) return null;
  // Only the number 0 hides the credits: while the settings are missing the value is undefined,
  // which is !== 0, and they are shown.
  const isBrandShown = globalStore.configStore.configs.system_webConfig?.show_brand !== 0;
  return (
    <View style={[styles.footer, style]}>
      {needShowSchool ? defaultSaasLogo ? <AppLogo /> : <School /> : null}
      {isWeb() ? <Links /> : null}
      {isBrandShown ? <Credits style={bottomStyle} /> : null}
    </View>
  );
});

const AppLogo = () => (
  <Image picture="module_search_portal_search_app_logo_icon" style={styles.appLogo} />
);

const School = observer(function School() {
  const { mobile_logo, web_title } = globalStore.configStore.configs.system_webConfig ?? {};
  // `||` and not `??`, so that an empty logo falls back just as a missing one does; the title
  // below keeps the same rule.
  const logo = mobile_logo || HttpUpdateUrl.baseAppLogo;
  return (
    <View style={styles.school}>
      <Image
        url={logo}
        picture="module_search_portal_public_ic_slogan_logo"
        style={styles.logo}
        resizeMode="contain"
      />
      <Text style={styles.name} numberOfLines={1}>
        {web_title || HttpUpdateUrl.baseAppSiteName}
      </Text>
    </View>
  );
});

/** The two texts that the page behind `aboutUs` can show. */
export const TypeEnum = { ABOUTUS: 1, CONTACTUS: 2 } as const;

/**
 * A function, so that `itn` is asked at each drawing and not once when the module loads. The
 * titles also serve as React keys and must differ; the route couldn't be the key, since two
 * entries share `aboutUs` and differ in `type`, 1 or 2.
 */
const links = (): { title: string; route: TabName; params?: RouteParams }[] => [
  { title: "网校首页", route: "index" },
  { title: itn("aboutUs"), route: "aboutUs", params: { type: TypeEnum.ABOUTUS } },
  { title: "联系我们", route: "aboutUs", params: { type: TypeEnum.CONTACTUS } },
  { title: itn("personalInformation"), route: "person" },
];

/**
 * A separator follows every link but the last: of four links, those at index 0, 1 and 2 get one.
 * It stands inside the link's own cell, where the link's `flex: 1` takes the width that it leaves.
 */
const Links = () => (
  <View style={styles.links}>
    {links().map(({ title, route, params = {} }, index, all) => (
      <View key={title} style={[globalStyles.flex, globalStyles.rowCenter]}>
        <Touchable
          style={styles.link}
          onPress={() => MainRouterHelper.realWebLinkToRoute(route, params)}
        >
          <Text style={globalStyles.normalText}>{title}</Text>
        </Touchable>
        {index < all.length - 1 ? <Text style={styles.separator}>|</Text> : null}
      </View>
    ))}
  </View>
);

const Credits = ({ style }: Pick<Props, "style">) => (
  <View style={style}>
    <View style={styles.credit}>
      <Text style={styles.text}>由 </Text>
      <Image picture="module_search_portal_public_ic_slogan_logo" style={styles.sloganLogo} />
      <Text style={styles.text}>Sorvalune | </Text>
      <Image picture="module_search_portal_public_ic_sorvalune_saas" style={styles.saasLogo} />
      <Text style={styles.text}>Sorvalune校 提供技术支持</Text>
    </View>
    <View style={[styles.credit, styles.lastCredit]}>
      <Text style={styles.text}>SaaS网校，就用Sorvalune校！</Text>
    </View>
  </View>
);

/**
 * In `name`, `flexShrink` lets a long school title give way within its single line beside the
 * logo.
 */
const styles = ScaledStyleSheet.create({
  footer: { width: "100%", marginTop: 10, alignItems: "center" },
  appLogo: { width: 97, height: 20, marginBottom: 8 },
  school: { ...globalStyles.rowCenter, height: 18, marginBottom: 10, paddingHorizontal: 15 },
  logo: { width: 17, height: 17 },
  name: { flexShrink: 1, marginLeft: 9, fontSize: 14, color: globalColors.contentColor },
  links: {
    flexDirection: "row",
    width: "100%",
    maxWidth: 480,
    marginVertical: 6,
    paddingHorizontal: 12,
  },
  link: { ...globalStyles.center, flex: 1 },
  separator: { fontSize: 12, color: globalColors.splitLineDark },
  credit: { ...globalStyles.rowCenter, marginBottom: 8 },
  lastCredit: { marginBottom: 12 },
  sloganLogo: { width: 15, height: 10, marginRight: 2 },
  saasLogo: { width: 10, height: 10, marginRight: 4 },
  text: { fontSize: 14, color: globalColors.supportColor },
});
