/*
 * Checks the texts, buttons and free seat of a group as plain functions, without a screen.
 * `groupOf` builds a group from a few fields, and `shown` gathers the status, left button and
 * right button, so that one row of a table covers all three. Guests and members have a table each,
 * as they follow different rules.
 */
import { plainToClass } from "../../../core/beans";
import { GroupDetailBean } from "../../../school/group/groupBeans";
import { groupStatusText, isInvited, leftAction, rightAction, showOther } from "./groupStatus";

const [RUNNING, OVER] = [1, 3];
const [FULL, WAITING, FAILED] = [1, 2, 3];
const [SOLD_OUT, JOINED] = [{ sold_out: 1 }, { is_join_group: 1 }];
const [COURSE, GOODS] = [{ course: "Python" }, { book: "教材" }];

/**
 * Five are needed and two have joined, so the texts below count 3 missing.
 */
const groupOf = (fields: object) =>
  plainToClass(GroupDetailBean, { user_num: 5, join_num: 2, ...fields });

const shown = (fields: object, isInvited: boolean) => {
  const group = groupOf(fields);
  return [
    groupStatusText(group, isInvited),
    leftAction(group, isInvited),
    rightAction(group, isInvited),
  ];
};

const ENDED = "来晚了，活动已结束~";
const IN_IT = "你已经参团了~";

// The rows pin the order of the checks. An ended offer or a failed group outranks having joined,
// which outranks sold out, which outranks a full group. The buttons follow their own order: a
// failed group of a running offer says that it has ended, yet can be opened anew. The unknown
// state 0 gives no text and no buttons.
test.each([
  [OVER, WAITING, {}, ENDED, "", "随便逛逛"],
  [OVER, FULL, SOLD_OUT, ENDED, "单独购买", "随便逛逛"],
  [RUNNING, FAILED, JOINED, ENDED, "", "随便逛逛"],
  [RUNNING, FAILED, SOLD_OUT, ENDED, "单独购买", "随便逛逛"],
  [RUNNING, FAILED, {}, ENDED, "", "重新开团"],
  [RUNNING, WAITING, JOINED, IN_IT, "", "随便逛逛"],
  [RUNNING, FULL, { ...JOINED, ...SOLD_OUT }, IN_IT, "单独购买", "随便逛逛"],
  [RUNNING, WAITING, SOLD_OUT, "来晚了，拼团课程已售罄啦~", "单独购买", "随便逛逛"],
  [RUNNING, FULL, {}, "来晚了，该团已满，重新开个团吧~", "", "重新开团"],
  [RUNNING, WAITING, {}, "仅剩3人，快加入我的团吧", "", "立即参团"],
  [RUNNING, 0, {}, "", "", ""],
])("invited to offer %i, group %i, %j: %s", (spell_group_status, group_status, more, ...texts) => {
  expect(shown({ spell_group_status, group_status, ...more }, true)).toEqual(texts);
});

// The state of the offer is left out, since a member's texts and buttons don't depend on it. A
// full group with neither course nor book has no right button.
test.each([
  [WAITING, COURSE, "仅差3 人拼团成功", "邀请好友拼团"],
  [FULL, COURSE, " 恭喜，拼团成功，赶快前往学习吧~", "前往学习"],
  [FULL, GOODS, "恭喜，拼团成功，可以再开一次团哦~", "重新开团"],
  [FULL, {}, "恭喜，拼团成功，可以再开一次团哦~", ""],
  [FAILED, COURSE, "还需努力，这个团没拼成功哦~", "重新开团"],
  [0, {}, "还需努力，这个团没拼成功哦~", ""],
])("a member of group %i of %j: %s", (group_status, item, status, right) => {
  expect(shown({ group_status, ...item }, false)).toEqual([status, "查看订单详情", right]);
});

// Five are needed in each row, yet three members already hide the free seat: the limit is a fixed
// 3, not `user_num`.
test.each([
  [2, WAITING, true],
  [3, WAITING, false],
  [2, FULL, false],
])("a group of %i members in state %i shows a free seat: %s", (members, group_status, isFree) => {
  const group_users = Array.from({ length: members }, (_, uid) => ({ uid }));
  expect(showOther(groupOf({ group_status, group_users }))).toBe(isFree);
});

// An inviter makes even a member a guest. Without one, either an order or having joined is enough
// to count as a member.
test.each([
  [{ order_id: 7, ...JOINED }, undefined, false],
  [{ order_id: 7 }, undefined, false],
  [{ order_id: 7, ...JOINED }, "4", true],
  [{}, undefined, true],
])("a learner with %j, invited by %s, sees the group as a guest: %s", (own, inviter, expected) => {
  expect(isInvited(groupOf(own), inviter)).toBe(expected);
});
