/*
 * Shows the learner's coupons under three tabs: unused, used and expired. Each tab holds a list of
 * its own that asks the school for one status, so the tabs load and refresh independently.
 */
import { View } from "react-native";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { CouponApi } from "../../school/coupon/CouponApi";
import { CouponStatusEnum } from "../../school/coupon/CouponBean";
import NewCouponItem from "../../ui/coupon/NewCouponItem";
import { Tabs } from "../../ui/kit/Tabs";
import { RefreshListView } from "../../ui/list/RefreshListView";
import { TitledPage } from "../../ui/page/TitledPage";

/**
 * The order here is the order of the tabs. Titles also serve as React keys and so must differ.
 */
const TABS = [
  { title: "未使用", status: CouponStatusEnum.UNUSED },
  { title: "已使用", status: CouponStatusEnum.USED },
  { title: "已过期", status: CouponStatusEnum.EXPIRE },
];

/** The learner's own coupons. */
export default function CouponListScreen() {
  // `getList` is asked by status alone, without a page number, so loading more is switched off; it
  // would only fetch the same coupons again.
  return (
    <TitledPage>
      <Tabs tabs={TABS}>
        {TABS.map(({ title, status }) => (
          <View key={title} style={styles.list}>
            <RefreshListView
              enableLoadMore={false}
              onFetch={() => CouponApi.getList({ status })}
              renderItem={({ item }) => <NewCouponItem data={item} style={styles.row} />}
            />
          </View>
        ))}
      </Tabs>
    </TitledPage>
  );
}

const styles = ScaledStyleSheet.create({
  list: { flex: 1, paddingTop: 10 },
  row: { marginBottom: 10 },
});
