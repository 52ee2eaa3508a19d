/*
 * Runs the distributors' side of the shop: applying, income figures, invited partners, customers,
 * orders and the items worth promoting. Apart from the application, the plan and the binding, the
 * routes start from the caller's distributor record, whose learner_id then selects the matching
 * customers, orders and partners. Income comes from the shared earnings and sales helpers over a
 * time range in seconds. Opening a distributor's link writes a customer tie, which the customer
 * list and the counts read later.
 */
import {
  classCard,
  courseCard,
  goodsCard,
  isOnSale,
  lessonsOf,
  packageCard,
  packCard,
} from "../cards.ts";
import { createClock, formatDay } from "../clock.ts";
import {
  APPROVED,
  affiliateSales,
  commissionOn,
  distributor,
  earnedWith,
  earnings,
  total,
} from "../commissions.ts";
import { drawPosters, INVITATION, subjectOf } from "../posters.ts";
import {
  type Call,
  find,
  get,
  insert,
  int,
  paged,
  post,
  refuse,
  signedIn,
  text,
} from "../router.ts";
import { balance } from "./withdrawals.ts";

const WAITING = 1;
const REFUSED = 3;

/**
 * Hides the fourth to seventh digits and keeps the rest: 13800001234 becomes 138****1234. A text
 * that does not start with seven digits is returned unchanged.
 */
const masked = (mobile: string) => mobile.replace(/(?<=^\d{3})\d{4}/, "****");

/**
 * The clock of this program counts seconds while Date takes milliseconds, hence the factor.
 * Negative days go back in time.
 */
const startOfDay = (now: number, days = 0) => createClock(new Date(now * 1000)).at(days);

function startOfMonth(now: number, months = 0): number {
  const date = new Date(now * 1000);
  // Date carries months over the year, so January with -1 gives 1 December of the year before. The
  // day defaults to the first, in local time, and the result is turned back into seconds.
  return new Date(date.getFullYear(), date.getMonth() + months).getTime() / 1000;
}

/** What can be promoted, by the kind's number in the paths. */
function promoted(call: Call, kind: number): Record<string, unknown>[] {
  const { data, learner } = call;
  // Gives a list of one or none, so that flatMap drops the items that pay no commission. The price
  // is passed separately because a card need not carry the price that the commission is reckoned
  // from.
  const paying = <T extends { id: number }>(item: T, price: number) => {
    const pays = commissionOn(data, item.id, learner?.id);
    return pays ? [{ ...item, ...pays, commission: earnedWith(pays, price) }] : [];
  };
  switch (kind) {
    case 0:
      return Object.values(data.courses)
        .filter((course) => isOnSale(course) && !course.is_allow_sold)
        .flatMap((course) => {
          const periods_num = lessonsOf(call, course.id).length;
          // The commission is looked up by the item's id, so the course's own id is set over
          // whatever the card holds.
          return paying({ ...courseCard(call, course), id: course.id, periods_num }, course.price);
        });
    case 1:
      return Object.values(data.goods).flatMap((goods) =>
        paying(goodsCard(call, goods), goods.price),
      );
    case 2:
      return Object.values(data.classes)
        .filter(({ state, buy_online_switch }) => state === "running" && buy_online_switch !== 2)
        .flatMap((item) => {
          // The number of students stands in for sales, so that classes can be sorted by sales_num
          // like the other kinds.
          const { student_num: sales_num, course_ids } = item;
          const counts = { sales_num, course_number: course_ids.length };
          return paying({ ...classCard(call, item), ...counts }, item.price);
        });
    case 3:
      return Object.values(data.lessonPacks)
        .filter(isOnSale)
        .flatMap((item) => {
          // What the buyer saves, held at 0 when the sale price is above the original: 100 and 80
          // give 20, 80 and 100 give 0.
          const saved = Math.max(0, item.original_price - item.sale_price);
          return paying({ ...packCard(item), discount_price: saved }, item.sale_price);
        });
    case 4:
      return Object.values(data.coursePackages)
        .filter(isOnSale)
        .flatMap((item) =>
          // The distributor may pay less, having some of its courses. A customer pays this price.
          paying(
            { ...packageCard(call, item), name: item.package_name, price: item.price },
            item.price,
          ),
        );
    default:
      return refuse("暂不支持推广该类商品");
  }
}

/** Things of one kind pay all in the same way. */
const commissionTypeOf = (kind: number) => (kind === 0 || kind === 4 ? 1 : 0);

export const distributionRoutes = [
  get("api/app/distribute/apply/result", (call) => {
    const record = call.data.distributors[signedIn(call).id];
    // A learner who has never applied gets an empty list instead of a status.
    return record ? { status: record.status, refuse_reason: record.refuse_reason } : [];
  }),

  post("api/app/distribute/apply", (call) => {
    const { data, body, now } = call;
    const learner = signedIn(call);
    const known = data.distributors[learner.id];
    if (data.config.distribute_setting.is_distribute !== 1) refuse("暂未开放分销员申请");
    // Just a learner without a record or with a refused one gets past this. The new record then
    // replaces the refused one as a whole, which clears the reason and puts the status back to
    // waiting.
    if (known && known.status !== REFUSED)
      refuse(known.status === WAITING ? "申请正在审核中" : "您已经是分销员");
    // An unknown inviter, or the learner's own id, ends up as 0 in the record, so nobody becomes
    // their own parent.
    const parent = data.distributors[text(body.parent_uid)];
    data.distributors[learner.id] = {
      learner_id: learner.id,
      status: WAITING,
      refuse_reason: "",
      parent_uid: parent && parent.learner_id !== learner.id ? parent.learner_id : 0,
      level: 1,
      group_id: 3,
      created_at: now,
    };
  }),

  get("api/app/distribute/recruitment/plan", () => ({
    title: "禾屿伙伴计划",
    content:
      "<p>把喜欢的课分享给朋友，朋友报名，你得奖励。</p><p>一、申请通过后即可获得专属海报；</p><p>二、朋友通过你的链接首次购买，你获得 10% 起的佣金；</p><p>三、邀请好友成为伙伴，对方的每一单你都有额外奖励；</p><p>四、佣金每月可提现到支付宝。</p>",
  })),

  get("api/app/distribute/center", (call) => {
    const { learner_id } = distributor(call);
    const { data, now } = call;
    // Also the end of yesterday's range below, so the two days meet at the same moment.
    const today = startOfDay(now);
    const invited = Object.values(data.distributors).filter(
      (other) => other.parent_uid === learner_id,
    );
    const all = earnings(call, learner_id);
    // Yesterday's income has both a start and an end. The seven-day figure has no end, so it takes
    // in today as well as the seven days before.
    return {
      all_distribute_amount: all.sales,
      income: all.all,
      yesterday_income: earnings(call, learner_id, startOfDay(now, -1), today).all,
      seven_days_ago_income: earnings(call, learner_id, startOfDay(now, -7)).all,
      with_drawable: balance(call).incarnate_income,
      customers_count: Object.values(data.customers).filter(
        (customer) => customer.distributor_id === learner_id,
      ).length,
      self_count: all.self_count,
      members_count: invited.length,
      subordinate_count: all.subordinate_count,
    };
  }),

  get("api/app/distribute/rights", (call) => {
    const { learner_id, level } = distributor(call);
    const levels = Object.values(call.data.distributeLevels);
    // If the distributor's level no longer exists, the first level supplies the name and rates,
    // while the level number is still sent as stored. With no levels at all the name is empty and
    // the rates are 0.
    const own = levels.find(({ id }) => id === level) ?? levels[0];
    const { nickname, avatar } = find(call.data.learners, learner_id, "学员");
    return {
      levels,
      rights: {
        nickname,
        avatar,
        level,
        level_name: own?.level_name ?? "",
        commission_rate: own?.commission_rate ?? 0,
        invite_rate: own?.invite_rate ?? 0,
      },
    };
  }),

  get("api/app/distribute/myIncome", (call) => {
    const { learner_id } = distributor(call);
    const { now, query } = call;
    const ranges: Record<string, [from: number, to?: number]> = {
      today: [startOfDay(now)],
      yesterday: [startOfDay(now, -1), startOfDay(now)],
      month: [startOfMonth(now)],
      lastMonth: [startOfMonth(now, -1), startOfMonth(now)],
    };
    // A missing date means today, and so does one that is not in the table. Ranges without an end
    // run up to the present.
    const [from, to] = ranges[query.date ?? "today"] ?? [startOfDay(now)];
    // The total of the range is sent as current_income and its sales are left out. The other parts
    // also belong to the range, whereas income covers all time.
    const { all, sales: _, ...parts } = earnings(call, learner_id, from, to);
    return { income: earnings(call, learner_id).all, current_income: all, ...parts };
  }),

  get("api/app/distribute/subordinate", (call) => {
    const { learner_id } = distributor(call);
    return Object.values(call.data.distributors)
      .filter((other) => other.parent_uid === learner_id)
      .map((other) => {
        const { id, nickname, avatar } = find(call.data.learners, other.learner_id, "学员");
        // These are the partner's own sales; the sum below takes the share of them that goes to
        // the parent.
        const orders = affiliateSales(call.data).filter((order) => order.distributor_id === id);
        return {
          id,
          nickname,
          avatar,
          subordinate_commission: total(orders, "parent_commission"),
          subordinate_count: orders.length,
        };
      });
  }),

  get("api/app/distribute/customers", (call) => {
    const { learner_id } = distributor(call);
    const { data, query } = call;
    const words = text(query.nickname);
    // A status of 0 switches that filter off. The later steps drop a customer whose learner record
    // is gone.
    const rows = Object.values(data.customers)
      .filter((customer) => customer.distributor_id === learner_id)
      .filter((customer) => !int(query.status) || customer.status === int(query.status))
      .flatMap((customer) => {
        const person = data.learners[customer.learner_id];
        if (!person || !`${person.nickname} ${person.mobile}`.includes(words)) return [];
        // Both ids must match, so purchases that the same customer made through another
        // distributor are not counted.
        const orders = affiliateSales(data).filter(
          (order) => order.distributor_id === learner_id && order.customer_id === person.id,
        );
        // The 0 in Math.max covers a customer without orders, whose last order time is then 0. The
        // member status is 2 for customers who are approved distributors themselves.
        return [
          {
            ...customer,
            avatar: person.avatar,
            nickname: person.nickname,
            mobile: masked(person.mobile),
            recent_order_time: Math.max(0, ...orders.map((order) => order.created_at)),
            distribute_member_status: data.distributors[person.id]?.status === APPROVED ? 2 : 1,
            total: orders.length,
            total_price: total(orders, "order_price"),
          },
        ];
      });
    return paged(rows, query);
  }),

  get("api/distribute/order", (call) => {
    const { learner_id } = distributor(call);
    const { data, query } = call;
    // Switches from the caller's own sales to those of the partners the caller invited.
    const invited = query.invite_order === "1";
    // Filters with a value of 0 are off, and the newest orders come first. Sorting in place
    // touches just the filtered copy. The order number is the day without dashes followed by the
    // id filled up to six digits, so order 42 ends in 000042.
    const orders = affiliateSales(data)
      .filter((order) =>
        invited
          ? data.distributors[order.distributor_id]?.parent_uid === learner_id
          : order.distributor_id === learner_id,
      )
      .filter((order) => !int(query.order_status) || order.order_status === int(query.order_status))
      .filter((order) => !int(query.pay_status) || order.pay_status === int(query.pay_status))
      .sort((left, right) => right.created_at - left.created_at)
      .map((order) => ({
        ...order,
        order_number: `${formatDay(order.created_at).replaceAll("-", "")}${String(order.id).padStart(6, "0")}`,
        nickname: data.learners[order.customer_id]?.nickname ?? "",
        mobile: masked(data.learners[order.customer_id]?.mobile ?? ""),
        distributor_name: data.learners[order.distributor_id]?.nickname ?? "",
      }));
    return paged(orders, query);
  }),

  get("api/distribute/item", (call) => {
    distributor(call);
    // The three best sellers of a kind, taken from items that pay this caller a commission.
    const best = (kind: number) =>
      promoted(call, kind)
        .toSorted((left, right) => int(right.sales_num) - int(left.sales_num))
        .slice(0, 3);
    return {
      course: best(0),
      goods: best(1),
      classes: best(2),
      packs: best(3),
      pack_courses: best(4),
      commission_type: 0,
    };
  }),

  get("api/distribute/item/all/:kind", (call) => {
    distributor(call);
    const { query, params } = call;
    const kind = int(params.kind);
    let items = promoted(call, kind);
    if (int(query.course_type))
      items = items.filter((item) => item.course_type === int(query.course_type));
    // Sorting is stable and runs once per requested field, so the last field in this list weighs
    // most: with price ascending and sales_num descending, sales decide and price orders the ties.
    for (const field of ["price", "commission", "sales_num"]) {
      const direction = query[field] === "asc" ? 1 : query[field] === "desc" ? -1 : 0;
      if (direction)
        items = items.toSorted((left, right) => direction * (int(left[field]) - int(right[field])));
    }
    return { ...paged(items, query), commission_type: commissionTypeOf(kind) };
  }),

  get("api/distribute/item/share/:item/:kind/:source", (call) => {
    distributor(call);
    const { data, params } = call;
    const isInvitation = int(params.source) === 0;
    // For an invitation the item in the path is ignored. Otherwise an item without a poster
    // subject is refused in the next line.
    const subject = isInvitation ? INVITATION : subjectOf(data, params.item);
    return { img_src: drawPosters(call, subject ?? refuse("该商品暂不支持推广")) };
  }),

  /** Ties the learner to the distributor whose link was opened. */
  get("api/distribute/item/bind/:uid", (call) => {
    const { data, params, now } = call;
    const learner = signedIn(call);
    const other = data.distributors[params.uid ?? ""];
    // A link of someone who is not an approved distributor, or the learner's own link, changes
    // nothing and raises no error.
    if (other?.status !== APPROVED || other.learner_id === learner.id) return;
    for (const customer of Object.values(data.customers)) {
      if (customer.learner_id !== learner.id || customer.status !== 1) continue;
      // Opening the same distributor's link again leaves the running tie as it is, with its
      // original time.
      if (customer.distributor_id === other.learner_id) return;
      // The old tie is ended and kept as history, not deleted. Doing this before the insert leaves
      // the learner with one running tie, the one to the latest distributor.
      Object.assign(customer, { status: 2, untie_at: now });
    }
    insert(data.customers, {
      distributor_id: other.learner_id,
      learner_id: learner.id,
      status: 1,
      updated_at: now,
      untie_at: 0,
    });
  }),
];
