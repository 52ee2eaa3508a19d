/*
 * Pins down the rules of `CourseHelper` with tables of cases: the text on the buy button, whether
 * a group buy is offered, and how a term reads. Plain records are turned into beans first, so the
 * beans' own methods, such as `needContinueBuy`, are tested along with it.
 */
import { plainToClass } from "../../core/beans";
import { CourseInfoBean } from "../../school/course/CourseInfoBean";
import { GroupBuyInfoBean } from "../../school/group/groupBeans";
import { CourseHelper } from "./CourseHelper";

const course = (record: object) => plainToClass(CourseInfoBean, record);

const soldOut = { store_num: 5, stock: 0 };
/**
 * Bought, but the term ended three days ago. The days are text, and a value such as "x" must not
 * count as run out.
 */
const lapsed = { is_buy: 1, is_join_study: 1, valid_end_days: "-3" };
const faceOver = { course_type: 7, enter_end_date: 1 };

// Columns: the case, the course record, whether membership covers it, the text when the course is
// sold alone, and the text beside a group buy. The last two can differ for one record: a full
// course that is free for members reads "已售罄" alone, because stock is checked before membership,
// but "会员免费" beside a group, where membership comes first.
test.each([
  ["is new", {}, false, "立即报名", "单独购买"],
  ["has run out of time", lapsed, false, "立即续报", "立即续报"],
  ["is the learner's", { is_join_study: 1, ...soldOut }, false, "立即学习", "单独购买"],
  [
    "has a term that is no number",
    { is_join_study: 1, valid_end_days: "x" },
    false,
    "立即学习",
    "单独购买",
  ],
  ["is full", soldOut, true, "已售罄", "会员免费"],
  ["is full, but paid for", { is_buy: 1, ...soldOut }, false, "立即报名", "单独购买"],
  ["takes nobody any more", faceOver, false, "立即报名", "单独购买"],
  ["is free for members", { is_allow_sold: 1 }, true, "会员免费", "会员免费"],
  ["was bought by a member", { is_buy: 1 }, true, "立即报名", "会员免费"],
  ["isn't sold alone", { is_allow_sold: 1 }, false, "已售罄", "已售罄"],
])("a course that %s", (_, record, isVipFree, alone, besideGroup) => {
  expect(CourseHelper.normalBuyText(course(record), isVipFree)).toBe(alone);
  expect(CourseHelper.groupSingleBuy(course(record), isVipFree)).toBe(besideGroup);
});

// A full group hides the offer, unless the course must be renewed: the last row has `group_status`
// 1 as well, yet is shown because `lapsed` needs renewal.
test.each([
  ["nobody offers one", lapsed, { id: 0 }, false],
  ["the learner has neither", {}, { id: 3 }, true],
  [
    "the learner's group still waits",
    { is_buy: 1 },
    { id: 3, is_join_spell: 2, group_status: 2 },
    true,
  ],
  ["the learner's group is full", {}, { id: 3, is_join_spell: 1, group_status: 1 }, false],
  ["the learner bought alone", { is_buy: 1 }, { id: 3 }, false],
  ["the course must be renewed", lapsed, { id: 3, is_join_spell: 1, group_status: 1 }, true],
])("a group buy when %s", (_, record, group, isShown) => {
  const offer = plainToClass(GroupBuyInfoBean, group);
  expect(CourseHelper.isShowGroup(course(record), offer)).toBe(isShown);
});

// The end is given in seconds, hence the division by 1000. Month 10 is November in JavaScript, and
// noon keeps the date the same in Beijing when the test runs on UTC.
test.each([
  [{ valid_type: 1, valid_time: 0 }, "长期有效"],
  [{ valid_type: 3, valid_time: 30 }, "30天内有效"],
  [{ valid_type: 2, valid_time: new Date(2023, 10, 15, 12).getTime() / 1000 }, "2023/11/15截止"],
])("the term of a course in a package, %p, reads %s", (term, text) => {
  expect(CourseHelper.courseValidText(term)).toBe(text);
});
