/*
 * Brings things for sale into one common shape, whatever table they come from. readLine turns a
 * raw entry into a Line; wareOf looks that line up and either refuses it or returns a Ware with
 * its price, savings, stock and validity; has tells whether the learner owns it already. The
 * shop_type picks the branch in both, and in wareOf a type without a case of its own has to be one
 * of COURSES. Results depend on the learner's membership and, for courses, on the order_type of
 * the request. Nothing here changes the data, so stock is only read and not reserved.
 */
import {
  canStudy,
  hasApplied,
  isClassOver,
  isMember,
  lessonsOf,
  memberLevel,
  memberMode,
  owns,
  VIDEO_PRIVILEGE,
} from "../cards.ts";
import { FIRST_SLOT } from "../data/appointments.ts";
import type { ItemKind } from "../data/study.ts";
import { PRIVILEGE as PAPER_PRIVILEGE } from "../practice/packages.ts";
import { type Call, find, int, refuse } from "../router.ts";

/** Kinds of things sold, as the app numbers them. */
const COURSES = [1, 2, 3, 5, 7, 8, 9, 10, 15, 16];
export const OTO = 4;
export const GOODS = 12;
export const PACK = 17;
export const CLOCK_IN = 18;
export const CLASS = 19;
export const VIP = 20;
export const PAPER = 21;
export const EBOOK = 22;
export const MICRO = 23;
export const EXAM = 24;

/**
 * Kinds set to undefined can't be looked up with owns. For slots and exams, has asks in another
 * way; for goods and memberships it answers false, so owning one doesn't count against buying
 * another.
 */
const KINDS: Record<number, ItemKind | undefined> = {
  ...Object.fromEntries(COURSES.map((type) => [type, "course"])),
  [OTO]: undefined,
  [GOODS]: undefined,
  [PACK]: "pack",
  [CLOCK_IN]: "clockIn",
  [CLASS]: "class",
  [VIP]: undefined,
  [PAPER]: "paper",
  [EBOOK]: "ebook",
  [MICRO]: "micro",
  [EXAM]: undefined,
};

/** The kind of a purchase; none where buying is recorded in another way, as with appointments. */
export const kindOf = (shopType: number): ItemKind | undefined => KINDS[shopType];

/** One thing as it is sold, whatever its kind. */
export interface Ware {
  title: string;
  cover_img: string;
  /** Fen for one. */
  price: number;
  /** What this learner's membership saves on it. */
  saved: number;
  /** The `dis_type` of the coupons for it, 0 when it takes none. */
  coupon_type: number;
  /** Pieces or places left. */
  left: number;
  /**
   * Set for goods only; a course with materials ships at 0.
   */
  ship_price: number;
  /** Something is sent by post. */
  ships: boolean;
  /**
   * Class hours for a pack, the number of lessons for a course, otherwise 0.
   */
  lessons: number;
  valid_type: number;
  /**
   * The end itself when valid_type is 2, a number of days from the payment when it is 3.
   */
  valid_time: number;
}

export interface Line {
  shop_id: number;
  shop_type: number;
  product_number: number;
  coupon_id: number;
  /** Unit and length of a membership. */
  type: number;
  /**
   * A 0 is read as 1, both when the membership is priced and when it is ordered.
   */
  type_open_number: number;
}

/**
 * Spread first into each ware, which then overrides what differs. Having no limit is expressed as
 * Infinity, so it can be compared like any other number left.
 */
const PLAIN: Omit<Ware, "title" | "price"> = {
  cover_img: "",
  saved: 0,
  coupon_type: 0,
  left: Number.POSITIVE_INFINITY,
  ship_price: 0,
  ships: false,
  lessons: 0,
  valid_type: 0,
  valid_time: 0,
};

interface MemberPriced {
  price: number;
  vip_price: number;
  /** 1 when the member price applies. */
  switch?: number;
}

function savings(
  call: Call,
  privilege: string,
  { price, vip_price: vipPrice, switch: isOn = 1 }: MemberPriced,
): number {
  // A thing without a switch counts as switched on, as paper packages do.
  if (!isOn || !isMember(call)) return 0;
  const mode = memberMode(call, privilege);
  // Mode 1 makes it free and mode 2 grants the member price: at 5000 with a vip_price of 3500 they
  // save 5000 and 1500. Any other mode saves nothing.
  return mode === 1 ? price : mode === 2 ? price - vipPrice : 0;
}

/** What is left of a lower membership counts towards a higher one. */
function worthOfMembership({ data, learner, now }: Call, nextLevel: number): number {
  const old = learner && data.memberships[learner.id];
  if (!old || old.vip_id === nextLevel) return 0;
  // Only whole days count: 10.5 days left at a day_price of 200 are worth 2000. A membership that
  // has run out gives 0 and not a negative amount.
  return Math.floor(Math.max(0, old.end_at - now) / 86400) * old.day_price;
}

export function wareOf(call: Call, line: Line): Ware {
  const { data, now } = call;
  const { shop_id: id, shop_type } = line;
  switch (shop_type) {
    case OTO: {
      const { title, price, teacher_id, start_at } = find(data.otoCourses, id, "约课");
      if (start_at < now) refuse("这节课已经开始了，请另选时间");
      // left has no limit for a slot, so it is this check that refuses a second booking of the
      // same teacher and time.
      if (isTaken(data, { teacher_id, start_at })) refuse("这个时段刚被约走了，请另选一个");
      const cover_img = data.teachers[teacher_id]?.avatar ?? "";
      return { ...PLAIN, title, price, cover_img, coupon_type: 4 };
    }
    case GOODS: {
      const goods = find(data.goods, id, "商品");
      // countSales raises sales_num when an order is placed and lowers it when one is closed, so
      // unpaid orders hold their pieces too. A stock of 50 with a sales_num of 48 leaves 2.
      return {
        ...PLAIN,
        title: goods.name,
        cover_img: goods.cover_img,
        price: goods.price,
        coupon_type: 2,
        left: goods.stock - goods.sales_num,
        ship_price: goods.ship_price,
        ships: true,
      };
    }
    case PACK: {
      const pack = find(data.lessonPacks, id, "课时包");
      if (pack.status !== 1) refuse("课时包已下架");
      const hours = pack.pack_item.reduce((sum, item) => sum + item.class_hours, 0);
      const { name: title, cover_img, sale_price: price } = pack;
      // is_stock works as a yes or no and not as an amount: a pack is either unlimited or sold
      // out.
      const left = pack.is_stock ? PLAIN.left : 0;
      return { ...PLAIN, title, cover_img, price, left, lessons: hours };
    }
    case CLOCK_IN: {
      const challenge = find(data.clockIns, id, "打卡活动");
      if (challenge.is_cancelled) refuse("活动已取消");
      if (challenge.end_time < now) refuse("活动已结束");
      const { title, cover_img, price } = challenge;
      return { ...PLAIN, title, cover_img, price };
    }
    case CLASS: {
      const item = find(data.classes, id, "班级");
      if (item.buy_online_switch === 2) refuse("请联系客服购买");
      if (item.state !== "running") refuse("该班级已下架");
      if (isClassOver(item, now)) refuse("该班级已过期");
      return {
        ...PLAIN,
        title: item.name,
        cover_img: item.cover_image,
        price: item.price,
        coupon_type: 5,
        left: item.compilation_num - item.student_num,
        valid_type: item.valid_type,
        valid_time: item.valid_time,
      };
    }
    case VIP: {
      const level = find(data.vipLevels, id, "会员");
      // The ids of the levels serve as their rank. An equal id passes, so a membership can be
      // renewed.
      if ((memberLevel(call)?.id ?? 0) > id) refuse("会员有效期内不支持开通更低等级会员", 203);
      const period = level.price_data.find(
        ({ type, type_open_number }) =>
          type === line.type && type_open_number === (line.type_open_number || 1),
      );
      // A level without any price_data is sold by customer service only; with some, the learner
      // has picked a length that isn't offered.
      const { price } =
        period ??
        refuse(level.price_data.length ? "请选择会员时长" : "该会员由客服开通，请联系客服");
      // Capped at the price, so that the rest can't fall below 0: an old membership worth 12000
      // saves 9900 on one that costs 9900.
      const saved = Math.min(price, worthOfMembership(call, id));
      return { ...PLAIN, title: level.name, cover_img: level.icon_url, price, saved };
    }
    case PAPER: {
      const { name: title, price, vip_price } = find(data.paperPackages, id, "套卷");
      // A vip_price of 0 means that there is none. The normal price takes its place, so mode 2
      // saves 0 instead of the whole price.
      const saved = savings(call, PAPER_PRIVILEGE, { price, vip_price: vip_price || price });
      return { ...PLAIN, title, price, saved };
    }
    case EBOOK: {
      const { name: title, cover_img, price } = find(data.ebooks, id, "电子书");
      return { ...PLAIN, title, cover_img, price, coupon_type: 6 };
    }
    case MICRO: {
      const lesson = find(data.microLessons, id, "微课");
      const { title, cover_img, price } = lesson;
      const saved = savings(call, VIDEO_PRIVILEGE, lesson);
      return { ...PLAIN, title, cover_img, price, saved };
    }
    case EXAM: {
      const exam = find(data.exams, id, "考试");
      // An end_time of 0 sets no end.
      if (exam.end_time && exam.end_time < now) refuse("考试已结束");
      const saved = savings(call, "vip_key_exam_discount", exam);
      return { ...PLAIN, title: exam.test_title, price: exam.price, saved };
    }
    default: {
      if (!COURSES.includes(shop_type)) refuse("商品类型有误");
      const course = find(data.courses, id, "课程");
      // The type comes with the request, so it has to agree with the one stored for the course.
      if (shop_type !== course.course_type) refuse("商品类型有误");
      // With any other order_type the course counts as bought together with others: it then costs
      // its price even if the membership covers it, and is_allow_sold doesn't stop it.
      const isAlone = int(call.body.order_type) === 1;
      const isCovered = memberLevel(call)?.course_ids.includes(id) ?? false;
      if (course.status !== 1) refuse("课程已下架");
      if (isAlone && course.is_allow_sold) refuse("该课程不单独出售");
      if (course.enter_end_date && course.enter_end_date < now) refuse("报名时间已结束");
      // A store_num of 0 means no limit; one of 100 with a sales_num of 97 leaves 3 places.
      return {
        ...PLAIN,
        title: course.title,
        cover_img: course.cover_img,
        // Free for members, unless it is bought together with others.
        price: isAlone && isCovered ? 0 : course.price,
        coupon_type: 1,
        left: course.store_num ? course.store_num - course.sales_num : PLAIN.left,
        ships: course.is_materials > 0,
        lessons: lessonsOf(call, course.id).length,
        valid_type: course.valid_type,
        valid_time: course.valid_time,
      };
    }
  }
}

/** Whether the learner has a thing of which nobody needs two. A course whose time is up can be bought again. */
export function has(call: Call, line: Line): boolean {
  const { data, learner } = call;
  const { shop_id, shop_type } = line;
  switch (shop_type) {
    case PACK:
      return false;
    case OTO: {
      // An unknown slot gives undefined, which equals no start_at, so the answer is false. Only
      // the time is compared and not the teacher, because the learner can't attend two lessons at
      // once.
      const start = data.otoCourses[shop_id]?.start_at;
      return Object.values(data.appointments).some(
        ({ learner_id, start_at, cancelled_at }) =>
          learner_id === learner?.id && start_at === start && !cancelled_at,
      );
    }
    case EXAM:
      return hasApplied(call, shop_id);
    default: {
      const kind = kindOf(line.shop_type);
      if (kind === "course") return canStudy(call, shop_id);
      return kind !== undefined && owns(call, kind, shop_id);
    }
  }
}

/** Whether somebody has booked the teacher for that time. */
export const isTaken = (
  { appointments }: Call["data"],
  { teacher_id, start_at }: { teacher_id: number; start_at: number },
) =>
  Object.values(appointments).some(
    (other) =>
      other.teacher_id === teacher_id && other.start_at === start_at && !other.cancelled_at,
  );

export function readLine(entry: Record<string, unknown>): Line {
  const shop_id = int(entry.shop_id);
  // A product_number of 0 or less becomes 1, so a line stands for at least one piece.
  return {
    shop_id,
    // The app orders free slots as if they were courses.
    shop_type: int(entry.shop_type) === 1 && shop_id >= FIRST_SLOT ? OTO : int(entry.shop_type),
    product_number: Math.max(1, int(entry.product_number)),
    coupon_id: int(entry.coupon_id),
    type: int(entry.type),
    type_open_number: int(entry.type_open_number),
  };
}
