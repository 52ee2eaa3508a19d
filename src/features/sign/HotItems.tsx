/*
 * Lists courses and goods of the points mall in two titled sections below a header given by the
 * page. `loadSections` fetches both, and the list view draws a head and the items from what it
 * returns. Each head leads to its own tab of the mall. Refreshing and loading more are switched
 * off, so a failed load is tried again through `onRetry`.
 */
import type { ReactElement } from "react";
import { View } from "react-native";
import { routeTo } from "../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Image } from "../../ui/kit/Image";
import { Text } from "../../ui/kit/Text";
import { Touchable } from "../../ui/kit/Touchable";
import { RefreshListView } from "../../ui/list/RefreshListView";
import { IntegralApi, MallKind, MallsGoodsView } from "../integral";

/** `key` is the tab of the mall that "更多" opens. */
async function loadSections() {
  // Both lists are asked for at once. If either request fails, the whole load fails, and the other
  // list isn't shown alone.
  const [courses, goods] = await Promise.all([
    IntegralApi.getPointsall(1, MallKind.COURSE),
    IntegralApi.getPointsall(1, MallKind.GOODS),
  ]);
  // A section is returned even when its list is empty; `renderSectionHeader` then leaves out its
  // head, so no title stands over nothing.
  return [
    { title: "热门好课", key: 0, data: courses.list },
    { title: "热门商品", key: 1, data: goods.list },
  ];
}

interface Props {
  /** The rest of the page, above them. */
  header: ReactElement;
  /** The list couldn't be loaded, and the learner tries again. */
  onRetry: () => void;
}

/** What the learner's points could buy. */
export const HotItems = ({ header, onRetry }: Props) => (
  <RefreshListView
    alwaysShowListView
    enableRefresh={false}
    enableLoadMore={false}
    showEmptyView
    ListHeaderComponent={header}
    stickySectionHeadersEnabled={false}
    contentContainerStyle={styles.list}
    onFetch={loadSections}
    onRetryCallBack={onRetry}
    renderSectionHeader={({ section: { title, key, data } }) =>
      data.length > 0 ? <SectionHead title={title} mallTab={key} /> : null
    }
    renderItem={({ item }) => <MallsGoodsView items={item} isGoods={item.isGoods()} />}
  />
);

/**
 * The tab comes as `mallTab` because React keeps `key` for itself and doesn't pass it on as a
 * prop. The label adds the title, as in "更多热门好课", since "更多" alone would name both links alike.
 */
const SectionHead = ({ title, mallTab }: { title: string; mallTab: number }) => (
  <View style={styles.head}>
    <View style={styles.bar} />
    <Text style={styles.title} role="heading" aria-level={2}>
      {title}
    </Text>
    <Touchable
      style={styles.more}
      label={`更多${title}`}
      onPress={() => routeTo("integralMall", { key: mallTab })}
    >
      <Text style={styles.moreText}>更多</Text>
      <Image picture="module_main_go" style={styles.arrow} />
    </Touchable>
  </View>
);

const styles = ScaledStyleSheet.create({
  list: { paddingBottom: 15 },
  head: { ...globalStyles.rowItemCenter, height: 30, marginTop: 18, paddingLeft: 15 },
  bar: { width: 2, height: 13, marginRight: 8, backgroundColor: globalColors.mainColor },
  title: { flex: 1, fontSize: 16, fontWeight: "bold", color: globalColors.titleColor },
  more: { ...globalStyles.rowItemCenter, height: "100%", paddingHorizontal: 15 },
  moreText: { marginRight: 5, fontSize: 13, color: globalColors.quietColor },
  arrow: { width: 6.5, height: 11 },
});
