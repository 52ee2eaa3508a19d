/*
 * Answers what a course page needs: the course itself with its term, stock and membership, its
 * outline, and the offers that lower its price. Routes first resolve the id where a missing course
 * must be an error, then pass the record to helpers that combine shared cards with the learner's
 * own state. Many answers also work for a visitor, for whom the learner's part falls back to zero
 * or empty values.
 */
import { asPeriod } from "../aliases.ts";
import {
  couponsFor,
  courseCard,
  endOf,
  existing,
  flag,
  lessonsOf,
  levelsWith,
  memberLevel,
  owns,
  packageCard,
} from "../cards.ts";
import { commissionOn } from "../commissions.ts";
import { contractOf } from "../contracts.ts";
import { type Course, PUBLIC_COURSE } from "../data/courses.ts";
import type { GroupOffer } from "../data/groupBuys.ts";
import { COURSE, flashSale, groupOffer, jointDiscounts } from "../offers.ts";
import { outlineOf } from "../outline.ts";
import { enrolmentOf } from "../ownCourses.ts";
import { type Call, find, get, int, post } from "../router.ts";
import { endGroups } from "../sales/orders.ts";

/** What the page of a course asks for. */

/** How long the learner may study: until when, and how many days that is; -1 and none for ever. */
function termOf(call: Call, course: Course) {
  const end = endOf(call, course);
  // An end of 0 or none means no limit, and the client is told so by -1.
  if (!end) return { valid_end_time: -1, valid_end_days: "" };
  // Times are in seconds and only full days count: 200000 seconds left make 2.31 days and give
  // "2", and less than a day gives "0".
  return { valid_end_time: end, valid_end_days: String(Math.floor((end - call.now) / 86400)) };
}

/** Whether a membership brings the course: 1 the learner's own does, 2 only another one. */
function membership(call: Call, course: Course) {
  const levels = levelsWith(call, course.id);
  const own = memberLevel(call);
  // The first level that brings the course is the one named to the learner, whether or not it is
  // the learner's own.
  const [first] = levels;
  if (!first) return { is_vip_course: 0 };
  const isCovered = levels.some(({ id }) => id === own?.id);
  // A learner without a membership gets 0 even though some level brings the course; firstVip still
  // tells which one.
  return {
    is_vip_course: isCovered ? 1 : own ? 2 : 0,
    firstVip: { id: first.id, name: first.name },
  };
}

function courseInfo(call: Call, course: Course) {
  const { data } = call;
  const lessons = lessonsOf(call, course.id);
  // Lessons without a start time are left out, so they cannot turn the dates below into 0. The
  // first and last remaining lessons give the range, which relies on lessonsOf returning them in
  // order of play.
  const dated = lessons.filter(({ start_play }) => start_play);
  const campus = data.campuses[course.campus_ids[0] ?? 0];
  const owned = flag(owns(call, "course", course.id));
  // Only course_type 2 is tied to a class. If several classes contain the course, the first in the
  // table gives the name and id.
  const training =
    course.course_type === 2
      ? Object.values(data.classes).find(({ course_ids }) => course_ids.includes(course.id))
      : undefined;
  // The card comes first so that the fields after it win. Stock stops at zero: 50 places with 53
  // sold give 0, not -3.
  return {
    ...courseCard(call, course),
    id: course.id,
    ...termOf(call, course),
    course_details: course.course_details,
    service: course.service,
    class_name: training?.name ?? "",
    class_id: training?.id ?? 0,
    is_free: course.price ? 0 : 1,
    is_buy: owned,
    is_join_study: owned,
    is_go_to_study: course.is_go_to_study ?? 1,
    stock: Math.max(0, course.store_num - course.sales_num),
    contract_sign: contractOf(call, "course", course.id),
    limit: enrolmentOf(call, course.id)?.is_barred ? 1 : 0,
    start_play_date: dated[0]?.start_play ?? 0,
    end_play_date: dated.at(-1)?.end_play ?? 0,
    total_periods: lessons.length,
    // Phones ask for the room of a public course by its only lesson.
    ...(course.course_type === PUBLIC_COURSE && {
      periods_id: lessons[0] && asPeriod.of(lessons[0].id),
    }),
    vipData: membership(call, course),
    province_name: campus?.province_name ?? "",
    city_name: campus?.city_name ?? "",
    district_name: campus?.district_name ?? "",
    address: campus?.address ?? "",
  };
}

/** The item of a group-buy offer, and the learner's own group in it. */
function groupBuy(call: Call, kind: GroupOffer["kind"], id: number) {
  const { data, learner } = call;
  // Must come before the groups are read, so that the status filter below sees whatever this call
  // changes.
  endGroups(call);
  const offer = groupOffer(call, kind, id);
  if (!offer) return { id: 0 };
  const groups = Object.values(data.groups).filter(
    ({ offer_id, status }) => offer_id === offer.id && status !== 3,
  );
  // If the learner is in several groups, the last one in the table counts. Without a learner the
  // id is undefined and matches no member.
  const own = groups.findLast(({ members }) =>
    members.some(({ learner_id }) => learner_id === learner?.id),
  );
  // Stays undefined for goods, which makes the price come from the goods table and the last spread
  // give goods_id instead of course_type.
  const course = kind === "course" ? data.courses[id] : undefined;
  const { spell_price, head_price, user_num, stock, sales_num, end_time } = offer;
  return {
    id: offer.id,
    price: (course ?? data.goods[id])?.price ?? 0,
    ...{ spell_price, head_price, user_num, stock, sales_num, end_time },
    join_num: sales_num,
    group_id: own?.id ?? 0,
    group_status: own?.status ?? 0,
    is_join_spell: own ? 1 : 0,
    ...(course ? { course_type: course.course_type } : { goods_id: id }),
  };
}

export const courseRoutes = [
  get("api/app/courseInfo/basis_id=:id", (call) => {
    const { data, params } = call;
    const course = find(data.courses, params.id, "课程");
    // A course with a price of 0 gets an empty coupon list, as there is nothing to take off.
    return {
      info: courseInfo(call, course),
      couponList: course.price ? couponsFor(call, 1, course.id) : [],
      teachers: existing(data.teachers, course.teacher_ids).map(({ id, real_name, avatar }) => ({
        teacher_id: id,
        teacher_name: real_name,
        avatar,
      })),
      distribute_item: commissionOn(data, course.id, call.learner?.id),
    };
  }),

  post("api/app/courseChapter", (call) => {
    const { chapters, periods } = outlineOf(call, find(call.data.courses, call.body.id, "课程"));
    // An outline without chapters is sent as a flat list of its periods.
    return chapters.length ? chapters : periods;
  }),

  get("api/app/spellGroupInfo/:id/:kind", (call) => {
    const { data, params } = call;
    if (params.kind === "course")
      return groupBuy(call, "course", find(data.courses, params.id, "课程").id);
    return groupBuy(call, "goods", find(data.goods, params.id, "商品").id);
  }),

  get("api/app/discountActivity/getShopDisCount", (call) => {
    const { shop_type, shop_id } = call.query;
    const sale = flashSale(call, int(shop_type), int(shop_id));
    const item = int(shop_type) === COURSE ? call.data.courses : call.data.classes;
    // Without a sale the empty result itself is the answer; otherwise the item's regular price is
    // added next to the sale's fields.
    return sale && { ...sale, price: item[int(shop_id)]?.price ?? 0 };
  }),

  get("api/app/packageCourse/info/:course", (call) => {
    const { id } = find(call.data.courses, call.params.course, "课程");
    return Object.values(call.data.coursePackages)
      .filter(({ status, course_ids }) => status === 1 && course_ids.includes(id))
      .map((each) => packageCard(call, each));
  }),

  get("api/app/discount/course/discounts/", (call) =>
    jointDiscounts(call, int(call.query.course_basis_id)).map(({ courses, ...joint }) => {
      // The sum of all the joint offer's courses, which is the basis for the percentage below.
      const all = existing(
        call.data.courses,
        courses.map(({ course_id }) => course_id),
      ).reduce((sum, { price }) => sum + price, 0);
      const { count, count_rebate, price } = joint.rules;
      // Adding 0 to the list keeps the result at 0 when there are no tiers, where Math.max alone
      // would give -Infinity.
      const most = (tiers: typeof count) => Math.max(0, ...tiers.map((tier) => tier.price ?? 0));
      // The rebate is the percentage still to be paid, so the lowest tier is the best one, and 100
      // means nothing off.
      const rebate = Math.min(100, ...count_rebate.map((tier) => tier.rebate ?? 100));
      // The best of each kind is added up. For courses of 1000 in total, count tiers of 30 and 50,
      // a price tier of 100 and rebates of 90 and 80, that is 50 + 100 + 1000 * 20 / 100 = 350.
      const max_discount_price =
        most(count) + most(price) + Math.round((all * (100 - rebate)) / 100);
      return { ...joint, max_discount_price };
    }),
  ),
];
