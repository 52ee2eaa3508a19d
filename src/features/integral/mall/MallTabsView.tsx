/*
 * Gives courses, goods and coupons a tab each, with one paged list per kind. The mall and its
 * search share it: without searchText a list shows everything of its kind. Purchases and sign-in
 * news refresh the lists, because each row shows the learner's own standing.
 */
import { globalColors } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { PAY_END_EVENT } from "../../../school/pay/payEvents";
import { SIGN_INFO_REFRESH } from "../../../school/person/personEvents";
import { Tabs } from "../../../ui/kit/Tabs";
import { RefreshListView } from "../../../ui/list/RefreshListView";
import { IntegralApi, type MallItemBean, MallKind } from "../IntegralApi";
import { MallsGoodsView } from "../MallsGoodsView";
import { IntegralCouponItem } from "./IntegralCouponItem";

/**
 * The order is part of the routes' meaning, as defaultIndex counts along it: 2 opens the coupons.
 */
const TABS = [
  { title: "热门好课", kind: MallKind.COURSE },
  { title: "热门实物", kind: MallKind.GOODS },
  { title: "优惠券", kind: MallKind.COUPON },
];

/**
 * search only enters the lists' keys. When it goes from 1 to 2, each list is built anew from its
 * first page, even if the text is the same.
 */
interface Props {
  /** The tab to open first. */
  defaultIndex?: number;
  /** Finds items by their name. */
  searchText?: string;
  /** Another number has all lists start anew. */
  search?: number;
}

/** Everything that points buy. */
export const MallTabsView = ({ defaultIndex, searchText, search }: Props) => (
  <Tabs tabs={TABS} initialPage={defaultIndex} tabBarTextStyle={styles.tab} style={styles.tabs}>
    {TABS.map(({ title, kind }) => (
      <RefreshListView
        key={`${title} ${search}`}
        enableRefresh={false}
        isOfLearner
        refreshKeys={[PAY_END_EVENT, SIGN_INFO_REFRESH]}
        contentContainerStyle={styles.list}
        onFetch={(page) => IntegralApi.getPointsall(page, kind, searchText)}
        renderItem={({ item }) => <MallItem item={item} kind={kind} />}
      />
    ))}
  </Tabs>
);

const MallItem = ({ item, kind }: { item: MallItemBean; kind: MallKind }) =>
  kind === MallKind.COUPON ? (
    <IntegralCouponItem items={item} />
  ) : (
    <MallsGoodsView items={item} isGoods={kind === MallKind.GOODS} />
  );

const styles = ScaledStyleSheet.create({
  tabs: { flex: 1, backgroundColor: globalColors.backgroundColor },
  tab: { fontSize: 14 },
  list: { paddingBottom: 12 },
});
