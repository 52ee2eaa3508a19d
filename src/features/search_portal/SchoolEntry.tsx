/*
 * Draws the page on which a learner picks a school: a banner, a search box, the visited sites and
 * the footer links. SchoolEntry itself is stateless and takes the sites and callbacks from its
 * parent. Only the search box keeps state: a press sets a flag, the flag starts a timer, and the
 * timer calls `onSearch`.
 */
import { useEffect, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { getStatusBarHeight } from "../../core/platform/platform";
import { globalRouter } from "../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../core/style/colors";
import { formColumn } from "../../core/style/column";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { itn } from "../../core/text/dictionary";
import type { SchoolSiteBean } from "../../school/sites/HttpUpdateUrl";
import { Image } from "../../ui/kit/Image";
import { Text } from "../../ui/kit/Text";
import { Touchable } from "../../ui/kit/Touchable";
import { SaasFooter } from "./SaasFooter";
import { SearchPortalItem } from "./SearchPortalItem";

/**
 * The history has three cases: while undefined neither picture nor heading is drawn, an empty
 * array shows the empty picture, and one or more sites show the heading and a row for each. The
 * whole site, as JSON, is the row's key, so two identical entries would clash.
 */
interface Props {
  /**
   * The back button stands outside the ScrollView and is placed absolutely, so it stays put while
   * the page scrolls.
   */
  showBack: boolean;
  /** The sites that the learner has visited; absent until they are read. */
  historyList: SchoolSiteBean[] | undefined;
  /** How long (ms) after a press the search opens. */
  searchDelay: number;
  onSearch: () => void;
}

/** Where a learner chooses a school: the search box, and the sites that they have visited. */
export const SchoolEntry = ({ showBack, historyList, ...box }: Props) => (
  <>
    <ScrollView
      contentContainerStyle={[
        styles.page,
        { paddingTop: getStatusBarHeight() + styles.top.height },
      ]}
      showsVerticalScrollIndicator={false}
    >
      <View style={styles.banner}>
        <Image picture="module_search_portal_search_poral_icon" style={StyleSheet.absoluteFill} />
        <Text style={styles.title} role="heading">
          搜索网校
        </Text>
      </View>
      <SchoolSearchBoxView {...box} />
      {historyList?.length === 0 ? <SchoolHistoryEmptyView /> : null}
      {historyList?.length ? <SchoolHistoryHeaderView /> : null}
      {historyList?.map((site) => (
        <SearchPortalItem key={JSON.stringify(site)} data={site} />
      ))}
      <View style={styles.footer}>
        <SaasFooter isLogoShown />
      </View>
    </ScrollView>
    {showBack ? (
      <Touchable
        style={[styles.back, { top: getStatusBarHeight() }]}
        onPress={() => globalRouter.goBack()}
        label="返回"
      >
        <Image picture="module_common_back" style={styles.arrow} />
      </Touchable>
    ) : null}
  </>
);

/**
 * Delays the search after a press, and shows the box dimmed in the meantime.
 */
function SchoolSearchBoxView({ searchDelay, onSearch }: Pick<Props, "searchDelay" | "onSearch">) {
  // Nothing in this component sets it back to false, so the box takes one press for as long as it
  // stays mounted.
  const [isOpening, setOpening] = useState(false);
  // Depends on the flag alone: a parent that renders again with a new `onSearch` does not restart
  // the wait, and the timer calls the function of the render in which the flag was set.
  useEffect(() => {
    // The effect also runs on mount, when nothing has been pressed yet.
    if (!isOpening) return;
    const timer = setTimeout(onSearch, searchDelay);
    // Leaving the page during the wait cancels the timer, so no search opens from a page that is
    // gone.
    return () => clearTimeout(timer);
  }, [isOpening]);
  return (
    <Touchable
      style={[styles.box, isOpening && styles.pressed]}
      onPress={() => setOpening(true)}
      clickEnable={!isOpening}
    >
      <Image picture="module_search_portal_search" style={styles.icon} />
      <Text style={styles.placeholder}>{itn("search_main_tip")}</Text>
    </Touchable>
  );
}

/**
 * Stands in for the list once the history has been read and holds nothing.
 */
const SchoolHistoryEmptyView = () => (
  <Image picture="module_search_portal_frame" style={styles.empty} />
);

const SchoolHistoryHeaderView = () => (
  <View style={styles.header}>
    <Image picture="module_search_portal_left_star_icon" style={styles.star} />
    <Text style={styles.headerText}>访问记录</Text>
    <Image picture="module_search_portal_right_star_icon" style={styles.star} />
  </View>
);

/**
 * `top` is not put on any view; only its height is read, after scaling, and added to the status
 * bar's height as the page's top padding. That keeps the banner below the back button, which
 * starts at the status bar and is 44 high against 100. `page` grows to the full height so that
 * `footer`, with flex 1, can push the links to the bottom when the list is short.
 */
const styles = ScaledStyleSheet.create({
  page: { ...formColumn, flexGrow: 1 },
  top: { height: 100 },
  banner: { ...globalStyles.center, width: "100%", aspectRatio: 1125 / 227 },
  title: { fontSize: 30, fontWeight: "bold", color: globalColors.titleColor },
  box: {
    ...globalStyles.rowItemCenter,
    height: 40,
    marginTop: 20,
    marginHorizontal: 15,
    paddingHorizontal: 15,
    borderRadius: 20,
    backgroundColor: "#fff",
  },
  pressed: { opacity: 0.6 },
  icon: { width: 18, height: 18, marginRight: 8 },
  placeholder: { fontSize: 14, color: globalColors.quietColor },
  empty: { alignSelf: "center", width: 345, height: 215, marginTop: 40 },
  header: { ...globalStyles.rowCenter, marginTop: 30, marginBottom: 15 },
  headerText: { marginHorizontal: 10, fontSize: 15, color: globalColors.titleColor },
  star: { width: 24, height: 12 },
  footer: { flex: 1, justifyContent: "flex-end", paddingTop: 20 },
  back: { ...globalStyles.center, position: "absolute", left: 0, width: 44, height: 44 },
  arrow: { width: 9.5, height: 17 },
});
