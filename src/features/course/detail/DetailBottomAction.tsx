/*
 * Builds the bar at the bottom of the course page and decides what its buttons do. The course and
 * the group offer come from contexts, the discounts from props. Without a group offer, one button
 * goes through press, which settles sign-in and membership and then picks study, buy or a refusal
 * by the status from CourseHelper. With a group offer, GroupBuy shows a button for buying alone
 * and one for the group.
 */
import { useContext } from "react";
import { showToast } from "../../../core/dialogs/dialogs";
import { routeTo } from "../../../core/router/RouterManager";
import { DetailContextContext } from "../../../school/course/CourseInfoBean";
import { isPublicCourse } from "../../../school/course/courseLabels";
import { CourseBuyStatus } from "../../../school/course/courseVocabulary";
import type { DiscountBean, ShopDisCountBean } from "../../../school/course/offerBeans";
import { PeriodTypeEnum } from "../../../school/course/periodVocabulary";
import { globalStore } from "../../../school/globalStore";
import { ShopTypeEnum } from "../../../school/order/orderVocabulary";
import { PlayerHelper } from "../../../school/play/PlayerHelper";
import { requireSignIn } from "../../../school/session/requireSignIn";
import { GroupBuyBottomAction } from "../../../ui/group/GroupBuyBottomAction";
import { GroupBuyHint } from "../../../ui/group/GroupBuyHint";
import { GroupContextContext } from "../../../ui/group/GroupContext";
import { GroupHelper } from "../../../ui/group/GroupHelper";
import { FlashSaleNumberView } from "../../../ui/offers/FlashSaleNumberView";
import { BottomBuyAction, NormalBottomAction } from "../../../ui/page/BottomBuyAction";
import { BottomHint } from "../../../ui/page/BottomHint";
import { CourseHelper } from "../CourseHelper";
import { enrolAsMember, enrolFree } from "./enrol";
import { showUnionChoice } from "./UnionChoice";

interface Props {
  shopDiscountInfo: ShopDisCountBean;
  unionDisCountData: readonly DiscountBean[] | undefined;
  /** The learner has the course now, without a payment. */
  onEnrolled: () => Promise<void>;
}

/** What the learner can do with the course: buy, renew, enrol free, join a group, or study. */
export function DetailBottomAction({
  shopDiscountInfo,
  unionDisCountData = [],
  onEnrolled,
}: Props) {
  const { courseData: course } = useContext(DetailContextContext);
  const { isShowGroup } = useContext(GroupContextContext);
  const { id, course_type: type, is_limit_time } = course;
  // Just the value 1 means that the membership covers the course; VipBanner words the value 2 as
  // not covered.
  const isVipFree = course.vipData.is_vip_course === 1;
  // A learner who needs to renew isn't stopped by an empty stock.
  const isSoldOut = course.isNoStock() && !course.needContinueBuy();
  const isTooLate = course.isFaceCourseEnd();
  // Either one is enough to lift the sale limits on the button below.
  const isTheirs = course.isBuy() || course.isStudyEnable();

  const joinAsMember = () =>
    enrolAsMember(course, globalStore.learner.vipInfo?.name ?? "", onEnrolled);

  const study = () => {
    // Three ways out: an ordinary course opens its study page, a restricted public one gives a
    // toast, and another public one plays at once.
    if (!isPublicCourse(type)) {
      routeTo("studyDetail", { course_id: id, title: course.title });
    } else if (course.limit === 1) {
      showToast("您已被限制访问，请联系管理员");
    } else {
      const periods_type = PeriodTypeEnum.PUBLIC_CLASS;
      // A public course is played as if it were its own lesson, so a copy of its fields is given
      // the lesson type that it lacks. The course object itself stays unchanged.
      return PlayerHelper.play(course, { ...course, periods_type }, "1");
    }
    return undefined;
  };

  const buy = () => {
    // The order matters: a public course enrols under its own shop type before the price is looked
    // at, and a free course never reaches the discounts or the payment.
    if (isPublicCourse(type)) return enrolFree(course, ShopTypeEnum.PUBLIC_CLASS, onEnrolled);
    if (course.isFree()) return enrolFree(course, ShopTypeEnum.NORMAL_COURSE, onEnrolled);
    // Both conditions are needed: with is_discount 1 but an empty list there is nothing to choose,
    // and the learner goes straight to the payment.
    if (course.is_discount === 1 && unionDisCountData.length > 0) {
      showUnionChoice(course, unionDisCountData);
    } else {
      // An id of 0 or an empty one becomes undefined, so the payment page isn't given a discount
      // that doesn't exist.
      const time_discount_id = shopDiscountInfo.id || undefined;
      routeTo("payConfirm", { id, type, is_limit_time, time_discount_id });
    }
    return undefined;
  };

  const press = () => {
    // The sale flag is tested first, so a learner who couldn't buy anyway isn't asked to sign in.
    // A nonzero is_allow_sold closes the sale here.
    if ((course.is_allow_sold && !isTheirs) || !requireSignIn()) return undefined;
    // Has to come before the switch, whose default would take a member to buy.
    if (isVipFree && !isTheirs) return joinAsMember();
    switch (CourseHelper.normalBuyStatus(course, isVipFree)) {
      case CourseBuyStatus.SELL_OUT:
        return showToast("已售罄，你来晚了哦~");
      case CourseBuyStatus.TIME_END:
        return showToast("报名时间已结束哦");
      case CourseBuyStatus.GO_STUDY:
        return study();
      default:
        return buy();
    }
  };

  // The hint and the normal button give way together when there is a group offer. If the course is
  // both sold out and past its date, the hint names the stock. The button's slotOus is false for
  // learners who have the course, whatever the stock says.
  return (
    <>
      {is_limit_time === 1 && !course.isBuy() && shopDiscountInfo.id ? (
        <FlashSaleNumberView data={shopDiscountInfo} />
      ) : null}
      {isShowGroup ? (
        <GroupBuyHint />
      ) : (
        <BottomHint
          isShow={isSoldOut || isTooLate}
          text={isSoldOut ? "课程已售罄" : "报名时间已结束"}
        />
      )}
      <BottomBuyAction>
        {isShowGroup ? (
          <GroupBuy joinAsMember={isVipFree ? joinAsMember : undefined} />
        ) : (
          <NormalBottomAction
            buyText={CourseHelper.normalBuyText(course, isVipFree)}
            buyPress={press}
            slotOus={!isTheirs && (isSoldOut || isTooLate || course.is_allow_sold !== 0)}
          />
        )}
      </BottomBuyAction>
    </>
  );
}

/** `joinAsMember` is only there for learners whose membership covers the course. */
function GroupBuy({ joinAsMember }: { joinAsMember: (() => Promise<void>) | undefined }) {
  const { courseData: course } = useContext(DetailContextContext);
  const { spellGroupData: group } = useContext(GroupContextContext);
  const { id, course_type: type } = course;
  // A learner whose group is still filling can't buy alone meanwhile; one who never joined, or
  // whose group succeeded, can if the course is on sale and in stock.
  const canBuyAlone =
    (!group.isJoinGroup() || group.isGroupBuySuccess()) &&
    course.is_allow_sold === 0 &&
    course.isHasStock();

  const buyAlone = () => {
    if (!requireSignIn()) return undefined;
    // Membership goes ahead of canBuyAlone, so a member enrols even where a purchase alone is
    // closed.
    if (joinAsMember) return joinAsMember();
    if (canBuyAlone) routeTo("payConfirm", { id, type });
    return undefined;
  };

  // With a stock of 10 and 10 sold, the difference is 0 and the group button is disabled, except
  // for a learner who has already joined.
  return (
    <GroupBuyBottomAction
      singleBuyEnable={canBuyAlone}
      singleBuyText={CourseHelper.groupSingleBuy(course, joinAsMember !== undefined)}
      singleBuyPress={buyAlone}
      groupBuyEnable={group.stock - group.sales_num !== 0 || group.isJoinGroup()}
      groupBuyText={GroupHelper.groupBuyText(group)}
      groupBuyPress={() => GroupHelper.openGroup(group, { id, type })}
    />
  );
}
