/*
 * Shows coupons as cards, as rows and in dialogs. The cards and rows use records made up here, in
 * which status, is_draw and is_can_get set a coupon's state. The dialogs need the server: open
 * signs in, fetches the home page's floors and passes on the coupons it finds there.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { listOf, plainToClass } from "../src/core/beans";
import { showModal } from "../src/core/dialogs/dialogs";
import CouponItem from "../src/features/coupon/CouponItem";
import { CouponActionEnum, CouponBean } from "../src/school/coupon/CouponBean";
import { globalStore } from "../src/school/globalStore";
import { LoginApi } from "../src/school/login/LoginApi";
import { MainApi } from "../src/school/main/MainApi";
import { RouterTypeEnum } from "../src/school/main/mainVocabulary";
import HomeCouponItem from "../src/ui/coupon/HomeCouponItem";
import NewCouponItem from "../src/ui/coupon/NewCouponItem";
import { showCouponAlertView } from "../src/ui/coupon/showCouponAlertView";
import { Button } from "../src/ui/kit/Button";
import { Text } from "../src/ui/kit/Text";
import { BottomListModalView } from "../src/ui/page/BottomListModalView";
import { Sample } from "./frame/Sample";
import type { Family } from "./frame/shelves";

/**
 * Seconds from now, fixed at the moment of the call: the dated coupons below run from ten days
 * before loading to fifty days after.
 */
const day = (days: number) => Math.floor(Date.now() / 1000) + days * 86400;

const coupon = {
  id: 1001,
  name: "学习季满减券",
  dis_type: 1,
  scope_type: 1,
  discounted_price: 5000,
  full_reduction: 39900,
  valid_type: 1,
  valid_day: 30,
  is_can_get: 1,
};
/**
 * Replaces the base's 30 days of validity by a start and an end. It must be spread after coupon,
 * or valid_type would go back to 1.
 */
const dated = { valid_type: 2, valid_start: day(-10), valid_end: day(50) };
const used = { ...coupon, ...dated, status: 1, is_draw: 1, is_can_get: 0 };
/**
 * Expired by its status alone: no past dates are given, and the 30 days of the base remain.
 */
const expired = { ...coupon, status: 2, is_draw: 1, is_can_get: 0 };

/** Used coupons are grey for learners only. */
const signIn = () => globalStore.accountStore.setLoginStatus(true);

/**
 * The button changes the global store and nothing in this component, so it is up to the cards to
 * notice the sign-in.
 */
const Cards = () => (
  <ScrollView>
    <Button size="small" style={styles.button} onPress={signIn}>
      登录后的样子
    </Button>
    <Sample title="待领取、待使用、已使用、已过期">
      <View style={styles.list}>
        <HomeCouponItem data={plainToClass(CouponBean, coupon)} clickUseEnable />
        <HomeCouponItem
          data={plainToClass(CouponBean, { ...coupon, ...dated, is_draw: 1 })}
          clickUseEnable
        />
        <HomeCouponItem data={plainToClass(CouponBean, used)} clickUseEnable />
        <HomeCouponItem data={plainToClass(CouponBean, expired)} clickUseEnable />
      </View>
    </Sample>
    <Sample title="fromShare">
      <HomeCouponItem
        data={plainToClass(CouponBean, { ...coupon, dis_type: 6, scope_type: 2 })}
        fromShare
      />
    </Sample>
  </ScrollView>
);

/**
 * Both row components get the same five coupons, which keeps them comparable. The last two rows
 * are offers, marked by isGet, and is_can_get tells the one that can be claimed from the one that
 * cannot.
 */
const Rows = () => (
  <ScrollView>
    <Button size="small" style={styles.button} onPress={signIn}>
      登录后的样子
    </Button>
    {[NewCouponItem, CouponItem].map((Row, index) => (
      <Sample
        key={index === 0 ? "ticket" : "flat"}
        title="待使用、已使用、已过期、可领取、无法领取"
        wide
      >
        <View style={styles.list}>
          <Row data={plainToClass(CouponBean, { ...coupon, ...dated })} />
          <Row data={plainToClass(CouponBean, used)} />
          <Row data={plainToClass(CouponBean, expired)} />
          <Row data={plainToClass(CouponBean, { ...coupon, dis_type: 5, scope_type: 4 })} isGet />
          <Row data={plainToClass(CouponBean, { ...coupon, is_can_get: 0 })} isGet />
        </View>
      </Sample>
    ))}
  </ScrollView>
);

/** With the coupons of the demo school, as its learner. */
async function open(action: number) {
  // The cast names just the two fields used here; nothing checks them at run time.
  const { remember_token, id } = (await LoginApi.loginByPwd("13800000001", "Abc-1234")) as {
    remember_token: string;
    id: number;
  };
  // Must come before the floors are fetched, so that the request goes out as this learner. The
  // sign-in stays in the store afterwards and so affects the other samples too.
  globalStore.accountStore.loginSuccess(remember_token, id, false);
  const floors = await MainApi.getAppIndex();
  const coupons = floors.find(({ channel_info }) => channel_info.type === RouterTypeEnum.COUPON);
  // The last argument is false for KNOWN and true for the other two buttons, CLICK_GET and CLAIM.
  // If the home page has no coupon floor, listOf is handed undefined. A failure in the sign-in or
  // the fetch ends the function before any dialog opens.
  showCouponAlertView(action, listOf(CouponBean, coupons?.list), action !== CouponActionEnum.KNOWN);
}

/**
 * The title is longer than a line can hold, and the three short rows leave the sheet to its
 * minimum height of 460.
 */
const openList = () =>
  showModal(
    <BottomListModalView
      title="初级会计、教师资格、行测申论与大学英语六级四科联报优惠"
      data={["初级会计两科联报", "教资笔试两科联报", "行测申论联报"]}
      renderItem={({ item }) => <Text style={styles.row}>{item}</Text>}
      rootStyle={styles.sheet}
      BottomComponent={<Text style={styles.row}>使用协议</Text>}
    />,
    { popup: true, animationType: "slide-up", maskStyle: { backgroundColor: "rgba(0,0,0,0.5)" } },
  );

/**
 * Each of the first three buttons runs the whole of open again, with a new sign-in and fresh
 * coupons.
 */
const Sheets = () => (
  <Sample title="showCouponAlertView、BottomListModalView" row>
    <Button onPress={() => open(CouponActionEnum.KNOWN)}>新人礼</Button>
    <Button onPress={() => open(CouponActionEnum.CLICK_GET)}>登录后领取</Button>
    <Button onPress={() => open(CouponActionEnum.CLAIM)}>支付后领取</Button>
    <Button onPress={openList}>选择列表</Button>
  </Sample>
);

const styles = StyleSheet.create({
  button: { alignSelf: "center", marginTop: 12 },
  list: { gap: 12 },
  row: { paddingHorizontal: 18, fontSize: 14, lineHeight: 40 },
  sheet: { minHeight: 460 },
});

export default { Cards, Rows, Sheets } satisfies Family;
