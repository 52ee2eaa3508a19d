/*
 * Answers requests about group purchases: which offers are running, how one group stands, who is
 * in it, and how many of the learner's own purchases are unpaid, waiting or finished. A group
 * gathers members under one offer and points to it by offer_id, while an order points to its group
 * by group_id. Lists of offers pass the running filter and then offerCard. The routes for a single
 * group or offer call endGroups before they read any group, so they see the statuses it leaves
 * behind.
 */
import { courseCard, existing, goodsCard, lessonsOf } from "../cards.ts";
import type { GroupOffer } from "../data/groupBuys.ts";
import type { Order } from "../data/orders.ts";
import { isRunning } from "../offers.ts";
import { type Call, find, get, paged } from "../router.ts";
import { endGroups, isUnpaid, ordersOf } from "../sales/orders.ts";

/**
 * COURSE and GOODS go out as the type of a card, while WAITING is compared with the status of a
 * group. That two of them are 2 is a coincidence.
 */
const COURSE = 1;
const GOODS = 2;
const WAITING = 2;

/**
 * A course offer takes the first branch only if its course is on record; every other case goes on
 * to the goods lookup with the same item_id. The result carries either course_id or goods_id, so
 * callers that need both must fill in the other.
 */
function offerCard(call: Call, offer: GroupOffer) {
  const { data } = call;
  const { id: spell_id, kind, item_id, spell_price, user_num, start_time, end_time } = offer;
  const card = { spell_id, spell_price, user_num, start_time, end_time };
  const course = data.courses[item_id];
  if (kind === "course" && course) {
    const { is_has_coupon: has_coupon, is_has_cert, is_discount } = courseCard(call, course);
    const { id: course_id, title, price, cover_img } = course;
    const tags = { has_coupon, is_has_cert, is_discount };
    return { ...card, ...tags, type: COURSE, course_id, course: title, price, cover_img };
  }
  const goods = goodsCard(call, find(data.goods, item_id, "商品"));
  const { name, instruction, price, cover_img, is_has_coupon } = goods;
  const about = { goods: name, instruction, price, cover_img, is_has_coupon };
  return { ...card, ...about, type: GOODS, goods_id: item_id };
}

/**
 * Comparing with isCourse keeps courses for true and everything else for false, so one filter
 * serves both lists.
 */
function offers(call: Call, isCourse: boolean) {
  return Object.values(call.data.groupOffers)
    .filter((offer) => isRunning(offer, call.now) && (offer.kind === "course") === isCourse)
    .map((offer) => offerCard(call, offer));
}

function groupOf(call: Call) {
  endGroups(call);
  return find(call.data.groups, call.params.group, "该团");
}

export const groupBuyRoutes = [
  get("api/app/spell/group", (call) =>
    paged(offers(call, call.query.type === "course"), call.query),
  ),

  get("api/app/mysqlSpell/also/like", (call) => ({
    course: offers(call, true).slice(0, 4),
    book: offers(call, false).slice(0, 4),
  })),

  get("api/app/my/spell/group", (call) => {
    const groupOrders = ordersOf(call).filter(({ spell_id }) => spell_id > 0);
    // An order whose group has no record compares undefined with WAITING and is not counted.
    const isWaiting = ({ pay_status, group_id }: Order) =>
      pay_status === 2 && call.data.groups[group_id]?.status === WAITING;
    return {
      wait_for_pay: groupOrders.filter(isUnpaid).length,
      spelling: groupOrders.filter(isWaiting).length,
      finished: groupOrders.filter(({ order_status }) => order_status === 2).length,
    };
  }),

  get("api/app/spell/group/detail/:group", (call) => {
    const { data, learner, now } = call;
    const group = groupOf(call);
    const offer = find(data.groupOffers, group.offer_id, "拼团活动");
    const course = offer.kind === "course" ? data.courses[offer.item_id] : undefined;
    const own = group.members.find(({ learner_id }) => learner_id === learner?.id);
    // Someone outside the group looks up order 0, so the zeros sent below depend on no order
    // having that id.
    const order = data.orders[own?.order_id ?? 0];
    // The defaults stand first: a goods card overwrites them, a course card leaves them. The
    // remaining card is spread before the group's fields because both have an end_time; the
    // group's must win, and the offer's goes out as spell_group_end_time.
    const { goods_id, goods, ...card } = { goods_id: 0, goods: "", ...offerCard(call, offer) };
    return {
      ...card,
      group_id: group.id,
      book: goods,
      book_id: goods_id,
      goods_id,
      course_basis_id: course?.id ?? 0,
      course_type: course?.course_type ?? 0,
      period_number: course ? lessonsOf(call, course.id).length : 0,
      stock: offer.stock,
      sales_num: offer.sales_num,
      sold_out: offer.sales_num >= offer.stock ? 1 : 0,
      join_num: group.members.length,
      group_users: existing(
        data.learners,
        group.members.map(({ learner_id }) => learner_id),
      ).map(({ id, avatar }) => ({ uid: id, avatar })),
      group_status: group.status,
      spell_group_status: isRunning(offer, now) ? 1 : 3,
      end_time: group.end_time,
      spell_group_end_time: offer.end_time,
      group_succ_time: group.status === 1 ? (group.members.at(-1)?.join_at ?? 0) : 0,
      is_join_group: own ? 1 : 0,
      order_id: order?.id ?? 0,
      pay_status: order?.pay_status ?? 0,
    };
  }),

  get("api/app/spell/group/users/:group", (call) =>
    groupOf(call).members.map(({ learner_id, join_at }, index) => {
      const { avatar = "", nickname = "" } = call.data.learners[learner_id] ?? {};
      // The first member is reported as the opener, so the order of members must be kept.
      return { avatar, nickname, join_at, is_open_user: index === 0 ? 1 : 2 };
    }),
  ),

  get("api/app/spellGroup/:offer", (call) => {
    const { data, params, learner } = call;
    endGroups(call);
    const offer = find(data.groupOffers, params.offer, "拼团活动");
    const open = Object.values(data.groups).filter(
      (group) => group.offer_id === offer.id && group.status === WAITING,
    );
    // With a user_num of 3 and one member, left_num is 2. A group without a known leader gets
    // empty strings.
    const list = open.map((group) => {
      const leader = data.learners[group.members[0]?.learner_id ?? 0];
      const isOwn = group.members.some(({ learner_id }) => learner_id === learner?.id);
      return {
        group_id: group.id,
        left_num: offer.user_num - group.members.length,
        end_time: group.end_time,
        group_leader_avatar: leader?.avatar ?? "",
        group_leader_nickname: leader?.nickname ?? "",
        is_join_spell_item: isOwn ? 1 : 0,
      };
    });
    // The learner's own group stands first.
    return { list: list.sort((left, right) => right.is_join_spell_item - left.is_join_spell_item) };
  }),
];
