import { View } from "react-native";
import { showToast } from "../../core/dialogs/dialogs";
import { errand } from "../../core/errand";
import { globalRouter } from "../../core/router/RouterManager";
import { globalColors } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { itn } from "../../core/text/dictionary";
import { CouponApi } from "../../school/coupon/CouponApi";
import { COUPON_CLAIMED, CouponStatusEnum } from "../../school/coupon/CouponBean";
import { MainApi } from "../../school/main/MainApi";
import { RouterTypeEnum } from "../../school/main/mainVocabulary";
import NewCouponItem from "../../ui/coupon/NewCouponItem";
import { Tabs } from "../../ui/kit/Tabs";
import { RefreshListView } from "../../ui/list/RefreshListView";
import { HeaderView } from "../../ui/page/HeaderView";
import { wrapWithSafe } from "../../ui/page/wrapWithSafe";
import { WayOn } from "../../ui/states/WayOn";

const TABS = [
  { title: "未使用", status: CouponStatusEnum.UNUSED },
  { title: "已使用", status: CouponStatusEnum.USED },
  { title: "已过期", status: CouponStatusEnum.EXPIRE },
];

/** The coupons that the home page offers, if it does. */
const openOffers = errand(async (here) => {
  const floors = await MainApi.getAppIndex();
  const type = RouterTypeEnum.COUPON;
  const floor = floors.find(({ channel_info }) => Number(channel_info.type) === type);
  if (!floor) return showToast("暂无可领取的优惠券");
  here(() => globalRouter.redirect("homeCouponList", { type, recommend: floor.channel_info.id }));
});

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
                refreshKeys={COUPON_CLAIMED}
                onFetch={() => CouponApi.getList({ status })}
                renderItem={({ item }) => <NewCouponItem data={item} style={styles.row} />}
                placeHolderProps={{
                  children: status === CouponStatusEnum.UNUSED && (
                    <WayOn onPress={openOffers}>去领券</WayOn>
                  ),
                }}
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
