/*
 * Shows the offers of a course: discounts, packages and coupons, group buying, and hints with
 * countdowns. Plain records are turned into the beans the views expect with `plainToClass` and
 * `listOf`, and end times are set relative to now so that the samples don't run out. The group
 * views get their data partly from a context, partly from props.
 */
import { ScrollView } from "react-native";
import { listOf, plainToClass } from "../src/core/beans";
import { showToast } from "../src/core/dialogs/dialogs";
import { CouponBean } from "../src/school/coupon/CouponBean";
import { CourseInfoBean } from "../src/school/course/CourseInfoBean";
import { CoursePackageBean } from "../src/school/course/courseBeans";
import { DiscountBean, ShopDisCountBean } from "../src/school/course/offerBeans";
import { GroupBuyInfoBean, OpenGroupBean } from "../src/school/group/groupBeans";
import { GroupBuyBottomAction } from "../src/ui/group/GroupBuyBottomAction";
import { GroupBuyHeader } from "../src/ui/group/GroupBuyHeader";
import { GroupBuyHint } from "../src/ui/group/GroupBuyHint";
import { GroupContextContext } from "../src/ui/group/GroupContext";
import { GroupJoinView } from "../src/ui/group/GroupJoinView";
import { GroupTheWay } from "../src/ui/group/GroupTheWay";
import { showTwoWaySelection } from "../src/ui/group/TwoWaySelectionBox";
import { Button } from "../src/ui/kit/Button";
import { CountdownView } from "../src/ui/offers/CountdownView";
import { CourseActivity } from "../src/ui/offers/CourseActivity";
import { FlashSaleNumberView } from "../src/ui/offers/FlashSaleNumberView";
import { BottomBuyAction } from "../src/ui/page/BottomBuyAction";
import { BottomHint } from "../src/ui/page/BottomHint";
import { Sample } from "./frame/Sample";
import type { Family } from "./frame/shelves";

/**
 * Whole seconds, like the `end_time` of the records. Negative hours lie in the past: -1 is 3600
 * seconds ago.
 */
const fromNow = (hours: number) => Math.floor(Date.now() / 1000) + hours * 3600;

/**
 * Created once for the module and shared by all renders of the sample.
 */
const course = plainToClass(CourseInfoBean, {
  id: 102,
  is_discount: 1,
  service: [
    { name: "答疑无忧", description: "工作日两小时内回复。" },
    { name: "七天可退", description: "学习进度不超过 10%，可全额退款。" },
  ],
});

/**
 * The two coupons differ in `is_can_get`, 1 and 0, so both cases can be seen side by side.
 */
const Activities = () => (
  <Sample title="CourseActivity" wide>
    <CourseActivity
      courseData={course}
      unionDisCountData={listOf(DiscountBean, [
        { id: 1, title: "财会上岗一起报", max_discount_price: 20050 },
      ])}
      packageData={listOf(CoursePackageBean, [{ id: 303, package_name: "财务新人上岗包" }])}
      couponData={listOf(CouponBean, [
        { id: 1, full_reduction: 10000, discounted_price: 1500, is_can_get: 1 },
        { id: 2, full_reduction: 29900, discounted_price: 4050, is_can_get: 0 },
      ])}
    />
  </Sample>
);

/**
 * The end is fixed when the module loads, 50 hours or 180000 seconds ahead, so rendering again
 * doesn't push it back.
 */
const group = plainToClass(GroupBuyInfoBean, {
  id: 2,
  price: 69900,
  spell_price: 49900,
  user_num: 3,
  join_num: 85,
  stock: 300,
  sales_num: 84,
  end_time: fromNow(50),
});

/**
 * The header, `GroupTheWay` and `GroupBuyHint` get no props; the context is the only way this
 * sample hands them the group. `joinNumber` repeats the group's `join_num` and has to be changed
 * with it. Of the two open groups one still runs for nine hours and the other ended an hour ago.
 * The bar is drawn twice, enabled and disabled, with the flag as a string because React's key type
 * takes no boolean.
 */
const GroupBuys = () => (
  <GroupContextContext value={{ spellGroupData: group, isShowGroup: true }}>
    <ScrollView>
      <GroupBuyHeader />
      <GroupJoinView
        joinNumber={85}
        data={listOf(OpenGroupBean, [
          { group_id: 3, group_leader_nickname: "木易", left_num: 1, end_time: fromNow(9) },
          { group_id: 4, group_leader_nickname: "晚风吹过", left_num: 2, end_time: fromNow(-1) },
        ])}
      />
      <GroupTheWay />
      <GroupBuyHint />
      {[true, false].map((isEnabled) => (
        <BottomBuyAction key={String(isEnabled)}>
          <GroupBuyBottomAction
            singleBuyEnable={isEnabled}
            groupBuyEnable={isEnabled}
            singleBuyText="单独购买"
            groupBuyText="我要开团"
            singleBuyPress={() => showToast("单独购买")}
            groupBuyPress={() => showToast("我要开团")}
          />
        </BottomBuyAction>
      ))}
      <Sample title="TwoWaySelectionBox">
        <Button onPress={() => showTwoWaySelection(3)}>已在团中</Button>
      </Sample>
    </ScrollView>
  </GroupContextContext>
);

/**
 * `CountdownView` is given milliseconds, unlike the records above, hence the factor of 1000. In
 * the flash sale 143 orders stand against an inventory of 200, so it's neither untouched nor sold
 * out.
 */
const Hints = () => (
  <>
    <Sample title="CountdownView">
      <CountdownView endTime={fromNow(30) * 1000} />
    </Sample>
    <Sample title="FlashSaleNumberView" wide>
      <FlashSaleNumberView
        data={plainToClass(ShopDisCountBean, { inventory: 200, order_num: 143 })}
      />
    </Sample>
    <Sample title="BottomHint" wide>
      <BottomHint isShow text="课程已售罄" />
    </Sample>
  </>
);

/**
 * The keys are the names of the entries and may contain spaces. `Activities` has a name of its own
 * because the import already takes `CourseActivity` in this module.
 */
export default {
  CourseActivity: Activities,
  "Group buys": GroupBuys,
  "Hints and countdowns": Hints,
} satisfies Family;
