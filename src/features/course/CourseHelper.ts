import { formatInBeijing } from "../../core/dates/format";
import type { CourseInfoBean } from "../../school/course/CourseInfoBean";
import {
  CourseBuyStatus,
  CourseBuyStatusText,
  CourseValidType,
} from "../../school/course/courseVocabulary";
import type { GroupBuyInfoBean } from "../../school/group/groupBeans";
import { GroupBuyStatus, GroupBuyStatusText } from "../../school/group/groupVocabulary";

/** What a learner may do with a course. `isVipFree` is set when the learner's membership covers it. */
export const CourseHelper = {
  /** A `CourseBuyStatus` value. */
  normalBuyStatus(course: CourseInfoBean, isVipFree = false): CourseBuyStatus {
    if (course.needContinueBuy()) return CourseBuyStatus.CONTINUE_BUY;
    if (course.isJoinStudy()) return CourseBuyStatus.GO_STUDY;
    if (!course.isBuyOrJoinStudy() && course.isNoStock()) return CourseBuyStatus.SELL_OUT;
    if (course.isFaceCourseEnd()) return CourseBuyStatus.TIME_END;
    if (!course.isBuy() && isVipFree) return CourseBuyStatus.VIP_FREE;
    return course.is_allow_sold ? CourseBuyStatus.NO_SINGLE_SALE : CourseBuyStatus.BUY;
  },

  normalBuyText: (course: CourseInfoBean, isVipFree = false): string =>
    CourseBuyStatusText[CourseHelper.normalBuyStatus(course, isVipFree)] ?? "",

  /** The button that buys the course alone, beside the one that buys it in a group. */
  groupSingleBuy(course: CourseInfoBean, isVipFree = false): string {
    if (isVipFree) return CourseBuyStatusText[CourseBuyStatus.VIP_FREE] ?? "";
    if (course.is_allow_sold)
      return CourseBuyStatusText[CourseBuyStatus.NO_SINGLE_SALE_GROUP] ?? "";
    if (course.needContinueBuy()) return CourseBuyStatusText[CourseBuyStatus.CONTINUE_BUY] ?? "";
    return GroupBuyStatusText[GroupBuyStatus.SINGLE_BUY];
  },

  /** Whether the page offers the group buy. A learner who has the course sees it only when it must be renewed. */
  isShowGroup(course: CourseInfoBean, group: GroupBuyInfoBean): boolean {
    if (!group.id) return false;
    const hasBoughtAlone = !group.isJoinGroup() && course.isBuyOrJoinStudy();
    return (!group.isGroupBuySuccess() && !hasBoughtAlone) || course.needContinueBuy();
  },

  /** How long a course of a package may be studied. */
  courseValidText({ valid_type, valid_time }: { valid_type: number; valid_time: number }): string {
    if (valid_type === CourseValidType.FOREVER) return "长期有效";
    if (valid_type === CourseValidType.DAYS) return `${valid_time}天内有效`;
    return `${formatInBeijing(valid_time)}截止`;
  },
};
