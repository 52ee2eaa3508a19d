import { View } from "react-native";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { itn } from "../../core/text/dictionary";
import { CouponApi } from "../../school/coupon/CouponApi";
import { CouponStatusEnum } from "../../school/coupon/CouponBean";
import NewCouponItem from "../../ui/coupon/NewCouponItem";
import { Tabs } from "../../ui/kit/Tabs";
import { RefreshListView } from "../../ui/list/RefreshListView";
import { HeaderView } from "../../ui/page/HeaderView";
import { wrapWithSafe } from "../../ui/page/wrapWithSafe";

const TABS = [
  { title: "未使用", status: CouponStatusEnum.UNUSED },
  { title: "已使用", status: CouponStatusEnum.USED },
  { title: "已过期", status: CouponStatusEnum.EXPIRE },
];

/** The learner's own coupons. */
export default function CouponListScreen() {
  return wrapWithSafe(
    <>
      <HeaderView title={itn("coupon")} />
      <View style={styles.page}>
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
      </View>
    </>,
  );
}

const styles = ScaledStyleSheet.create({
  page: { flex: 1, backgroundColor: globalColors.backgroundColor },
  list: { flex: 1, paddingTop: 10 },
  row: { marginBottom: 10 },
});
