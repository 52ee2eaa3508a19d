/*
 * Puts the checkout page together around one PayConfirmStore, made from the route's parameters.
 * LoadedView calls store.load, then Content shows the sections that suit the order, with the
 * submit bar beneath. Address events from elsewhere reach the store through listeners that live as
 * long as the screen. A failed load either offers a retry or, if the failure carries a message of
 * its own to tell, shows that and leaves the page.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { ScrollView, View } from "react-native";
import { showToast } from "../../../core/dialogs/dialogs";
import { addEventListener } from "../../../core/events/EventListenerHelper";
import { isUntold } from "../../../core/http/Refusal";
import { globalRouter, routeTo } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { globalStyles } from "../../../core/style/colors";
import { formColumn } from "../../../core/style/column";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { AddressListRefresh, ChooseAddressEvent } from "../../../school/address/AddressItemBean";
import { COUPON_CLAIMED } from "../../../school/coupon/CouponBean";
import { globalStore } from "../../../school/globalStore";
import { ShopTypeEnum } from "../../../school/order/orderVocabulary";
import { OrderTypeReqEnum } from "../../../school/pay/PayConfirmBean";
import { useErrand } from "../../../ui/kit/useErrand";
import { TitledPage } from "../../../ui/page/TitledPage";
import { FailedPage } from "../../../ui/states/FailedPage";
import { LoadedView } from "../../../ui/states/LoadedView";
import { PayOfflineView } from "./examRoom/PayOfflineView";
import { ItemSection } from "./ItemSection";
import { PayAddress } from "./PayAddress";
import { PayButton } from "./PayButton";
import { PayConfirmStore } from "./PayConfirmStore";
import { PayCouponUse } from "./PayCouponUse";
import { PayGroup } from "./PayGroup";
import { PaySettlement } from "./PaySettlement";

/**
 * Gives no result itself: the chosen address comes in through ChooseAddressEvent, to which the
 * screen listens.
 */
const chooseAddress = () => routeTo("addressList", { needback: 1 });

/** The last look at what is to be bought, before the order is placed. */
export default function PayConfirmScreen(props: ScreenProps<"payConfirm">) {
  // The initializer runs for the first rendering alone, so later renderings keep the same store
  // with what the learner has entered.
  const [store] = useState(() => new PayConfirmStore(globalRouter.getParams(props)));
  useEffect(() => {
    // One event brings a new choice; the other says that the addresses have changed, so the
    // present one is loaded anew.
    const subscriptions = [
      addEventListener(ChooseAddressEvent, store.delivery.choose),
      addEventListener(AddressListRefresh, store.loadAddress),
    ];
    // The listeners go before the store is disposed of, so no event can start a request in a store
    // that is done.
    return () => {
      for (const subscription of subscriptions) subscription.remove();
      store.dispose();
    };
  }, []);

  return (
    <TitledPage title="确认订单" isBottomSafe>
      <LoadedView
        staysOnReturn
        load={store.load}
        failedView={failedView}
        renewOn={[COUPON_CLAIMED]}
      >
        {() => <Content store={store} />}
      </LoadedView>
    </TitledPage>
  );
}

/**
 * isUntold also narrows the type, which is what makes failure.msg readable. Trying again is
 * offered for the other failures.
 */
const failedView = (failure: unknown, retry: () => void) =>
  isUntold(failure) ? (
    <Refused msg={failure.msg} />
  ) : (
    <FailedPage failure={failure} onRetry={retry} />
  );

/**
 * In milliseconds: the toast is seen for a second before the page goes.
 */
const LEAVE_AFTER = 1000;

/** There is nothing to order. Tells the learner why, and goes back. */
function Refused({ msg }: { msg: string }) {
  const leave = useErrand(async (here) => {
    showToast(msg);
    await new Promise((resolve) => setTimeout(resolve, LEAVE_AFTER));
    here(() => globalRouter.goBack());
  });
  // Runs once per mount. The void matters, as React takes what an effect returns for its cleanup,
  // and leave returns a promise.
  useEffect(() => void leave(), []);
  return null;
}

interface Props {
  store: PayConfirmStore;
}

/**
 * PayButton stands outside the ScrollView, so it stays in sight while the sections scroll. It is
 * also outside the View that Sections locks, and relies on its own disabled state.
 */
const Content = ({ store }: Props) => (
  <>
    <ScrollView
      style={globalStyles.flex}
      contentContainerStyle={styles.column}
      showsVerticalScrollIndicator={false}
    >
      <Sections store={store} />
    </ScrollView>
    <PayButton store={store} chooseAddress={chooseAddress} />
  </>
);

const { PERIODS_PACKAGE, VIP, PAPER_PACKAGE } = ShopTypeEnum;
const WITHOUT_COUPON: number[] = [PERIODS_PACKAGE, VIP, PAPER_PACKAGE];

const Sections = observer(function Sections({ store }: Props) {
  const { order, examRoom, isAddressNeeded, isPlacing } = store;
  // Decides about the coupon row for the order as a whole. PayDiscount and PayPackage have a
  // coupon row per item instead. Switching coupons off hides the choice here, but not the amount
  // of a coupon that is already applied.
  const hasCoupon =
    globalStore.configStore.getSwitch("coupon") &&
    !order.isMultiItem &&
    !WITHOUT_COUPON.includes(order.type) &&
    order.order_type !== OrderTypeReqEnum.ClockIn;
  // While the order is being placed the sections ignore touches, so that address, number and
  // coupons can't be changed under a request that is on its way.
  return (
    <View pointerEvents={isPlacing ? "none" : "auto"}>
      {isAddressNeeded ? <PayAddress store={store} chooseAddress={chooseAddress} /> : null}
      {order.spell_id ? <PayGroup store={store} /> : null}
      <ItemSection store={store} />
      {hasCoupon ? <PayCouponUse store={store} /> : null}
      {order.type === ShopTypeEnum.EXAM && examRoom.isOffered ? (
        <PayOfflineView store={examRoom} />
      ) : null}
      <PaySettlement store={store} />
    </View>
  );
});

const styles = ScaledStyleSheet.create({
  column: { ...formColumn, paddingHorizontal: 15, paddingBottom: 20 },
});
