import { type Id, readId } from "../../../core/beans";
import type { GroupDetailBean } from "../../../school/group/groupBeans";
import {
  GroupActivityStatus,
  GroupDetailActionText,
  GroupJoinStatus,
} from "../../../school/group/groupVocabulary";

/**
 * What the page of a group says and offers: to learners who came by an invitation (`isInvited`), and to all others, who
 * come from an order of their own.
 */

const { SUCCESS, WAIT, CANCEL } = GroupJoinStatus;
const { ORDER_DETAIL, BUY, GO_STUDY, RE_OPEN, LOOK_AROUND, JOIN_GROUP, INVITE_FRIENDS_JOIN_GROUP } =
  GroupDetailActionText;

/** The text of a button; empty for none. */
export type GroupAction = (typeof GroupDetailActionText)[keyof typeof GroupDetailActionText] | "";

/**
 * A learner without a part in the group must have its address from a member, who may have copied it from the browser,
 * and is invited as well.
 */
export const isInvited = ({ is_join_group, order_id }: GroupDetailBean, inviter?: Id): boolean =>
  Boolean(readId(inviter)) || !(is_join_group || order_id);

const isRunning = (group: GroupDetailBean) =>
  group.spell_group_status === GroupActivityStatus.LOADING;

export const leftNumber = ({ user_num, join_num }: GroupDetailBean) => user_num - join_num;

export const groupStatusText = (group: GroupDetailBean, isInvited: boolean): string =>
  isInvited ? invitedStatusText(group) : ownStatusText(group);

function invitedStatusText(group: GroupDetailBean): string {
  const { group_status, is_join_group, sold_out } = group;
  if (!isRunning(group) || group_status === CANCEL) return "来晚了，活动已结束~";
  if (is_join_group) return "你已经参团了~";
  if (sold_out) return "来晚了，拼团课程已售罄啦~";
  if (group_status === SUCCESS) return "来晚了，该团已满，重新开个团吧~";
  return group_status === WAIT ? `仅剩${leftNumber(group)}人，快加入我的团吧` : "";
}

function ownStatusText(group: GroupDetailBean): string {
  const { group_status, course } = group;
  if (group_status === WAIT) return `仅差${leftNumber(group)} 人拼团成功`;
  if (group_status !== SUCCESS) return "还需努力，这个团没拼成功哦~";
  return course ? " 恭喜，拼团成功，赶快前往学习吧~" : "恭喜，拼团成功，可以再开一次团哦~";
}

export function leftAction({ sold_out }: GroupDetailBean, isInvited: boolean): GroupAction {
  if (!isInvited) return ORDER_DETAIL;
  return sold_out ? BUY : "";
}

export const rightAction = (group: GroupDetailBean, isInvited: boolean): GroupAction =>
  isInvited ? invitedAction(group) : ownAction(group);

function invitedAction(group: GroupDetailBean): GroupAction {
  const { group_status, is_join_group, sold_out } = group;
  if (!isRunning(group) || is_join_group || sold_out) return LOOK_AROUND;
  if (group_status === WAIT) return JOIN_GROUP;
  return group_status === SUCCESS || group_status === CANCEL ? RE_OPEN : "";
}

function ownAction({ group_status, course, book }: GroupDetailBean): GroupAction {
  if (group_status === SUCCESS && course) return GO_STUDY;
  if ((group_status === SUCCESS && book) || group_status === CANCEL) return RE_OPEN;
  return group_status === WAIT ? INVITE_FRIENDS_JOIN_GROUP : "";
}

/** One free seat stands for all that are missing. */
export const showOther = ({ group_users, group_status }: GroupDetailBean): boolean =>
  group_users.length < 3 && group_status === WAIT;
