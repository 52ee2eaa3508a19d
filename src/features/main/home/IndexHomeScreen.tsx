/*
 * Puts the home page together from a header, a scrolled content and a service button, which share
 * two stores made for this one screen: one for what the school has sent, one for the scroll
 * position. The data store loads on mounting and again after a change of campus, a sign-in, a
 * claimed coupon, a payment, a return to the page or a pull. Leaving the screen removes the
 * listeners and stops both stores.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { ScrollView, View } from "react-native";
import { NativeAction } from "../../../core/host/NativeAction";
import { isIOS, isWeb } from "../../../core/platform/platform";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { CAMPUS_CHANGED } from "../../../school/campus/CampusStore";
import { COUPON_CLAIMED } from "../../../school/coupon/CouponBean";
import { globalStore } from "../../../school/globalStore";
import { LoginEvent } from "../../../school/login/loginVocabulary";
import { PAY_END_EVENT } from "../../../school/pay/payEvents";
import { RouteFocus } from "../../../ui/kit/RouteFocus";
import { CustomerServiceButton } from "../../../ui/page/CustomerServiceButton";
import { wrapWithSafe } from "../../../ui/page/wrapWithSafe";
import { PullToRefresh } from "../../../ui/states/PullToRefresh";
import { RefreshListenerDelegate } from "../../../ui/states/RefreshListenerDelegate";
import { DownloadStrip } from "./DownloadStrip";
import { HomeContent } from "./HomeContent";
import { HomeHeader } from "./HomeHeader";
import { HomePositionStore } from "./HomePositionStore";
import { IndexHomeStore } from "./IndexHomeStore";
import { offerNewUserCoupons } from "./offerNewUserCoupons";

/** The school's front page. */
export default observer(function IndexHomeScreen() {
  const { accountStore, configStore, indexStore } = globalStore;
  // Made in a state initialiser, so a further render keeps the same store, and a screen that is
  // mounted anew starts with an empty one.
  const [home] = useState(() => new IndexHomeStore());
  const [position] = useState(() => new HomePositionStore());

  // After a sign-in, and when the learner comes back, the page loads again but stays in view meanwhile.
  const renew = () => void home.refresh(home.isLoading);
  // The first renew finds isLoading true and so shows the loading view. Once the page stands, the
  // same call passes false and the rows remain. Because isLoading is read at the moment of the
  // call, an event during the first load still counts as a loading one.
  useEffect(() => {
    renew();
    const events = new RefreshListenerDelegate();
    // Called without an argument, so the rows are emptied even on a page that stands: they belong
    // to the campus just left.
    events.registerListeners(CAMPUS_CHANGED, () => void home.refresh());
    events.registerListeners([LoginEvent.LoginSuccess, COUPON_CLAIMED, PAY_END_EVENT], renew);
    // Stopping the store makes answers that are still under way count as outdated, so they no
    // longer change it.
    return () => {
      events.unRegisterListeners();
      home.stop();
      position.stop();
    };
  }, [home, position]);

  // Looks at the login once, after mounting. The store object stays the same when somebody signs
  // in later, so the effect doesn't run again then.
  useEffect(() => {
    if (!accountStore.isLogin) return;
    if (isIOS()) NativeAction.checkAppPurchaseReceiptPay();
    // Only for a learner who was signed in from the start: a new sign-in offers the coupons itself.
    if (accountStore.isRestored) void offerNewUserCoupons();
  }, [accountStore]);

  return wrapWithSafe(
    <View style={styles.page}>
      <RouteFocus callback={indexStore.comeBack} ignoreFirstFocus={false} />
      <RouteFocus callback={renew} isSparing />
      <HomeHeader home={home} position={position} />
      <ScrollView
        ref={(view) => {
          // React also calls this with null, on unmounting and between two renders, since the
          // function is a new one each time. Whoever uses scrollRef has to expect null.
          position.scrollRef = view;
        }}
        style={globalStyles.flex}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        scrollEnabled={isWeb() || position.scrollEnable}
        onScroll={position.onScroll}
        refreshControl={
          <PullToRefresh
            refreshing={home.isHeaderRefreshing}
            onRefresh={home.pull}
            headHeight={position.headHeight}
          />
        }
      >
        <View
          ref={(view) => {
            // Null comes here at the same moments as for scrollRef.
            position.contentRef = view;
          }}
        >
          <View {...(isWeb() && { inert: true })}>
            <DownloadStrip />
          </View>
          <HomeContent home={home} position={position} />
        </View>
      </ScrollView>
      {configStore.isShowCustomService() && !position.isReadingOn ? (
        <CustomerServiceButton isHome style={styles.service} />
      ) : null}
    </View>,
    false,
  );
});

/**
 * The service button floats over the content at the right edge, so only its left corners are
 * round.
 */
const styles = ScaledStyleSheet.create({
  page: { flex: 1, backgroundColor: globalColors.backgroundColor },
  service: {
    position: "absolute",
    right: 0,
    bottom: 12,
    borderTopLeftRadius: 21,
    borderBottomLeftRadius: 21,
    backgroundColor: globalColors.mainColor,
  },
});
