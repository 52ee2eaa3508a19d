import { asPlace } from "./aliases.ts";
import type { Coupon } from "./data/coupons.ts";
import { type Course, type Lesson, PUBLIC_COURSE } from "./data/courses.ts";
import type { Exam } from "./data/exams.ts";
import { withoutSchool } from "./data/media.ts";
import type { MicroLesson } from "./data/microLessons.ts";
import type { Article } from "./data/news.ts";
import type { Ebook, Goods } from "./data/shop.ts";
import type { ItemKind, Purchase } from "./data/study.ts";
import type { Teacher } from "./data/teachers.ts";
import { CLASS, COURSE, flashSale, groupOffer, jointDiscounts } from "./offers.ts";
import type { Call } from "./router.ts";
import { share } from "./sales/share.ts";

// How the lists of the app see the school's records: the record's fields, and what they mean to this learner.

type ClassRecord = Call["data"]["classes"][string];
type PackageRecord = Call["data"]["coursePackages"][string];
type PackRecord = Call["data"]["lessonPacks"][string];

/** 1 on sale, 2 taken off, 3 not yet on sale. */
export const isOnSale = ({ status }: { status: number }): boolean => status === 1;

export const flag = (value: unknown) => (value ? 1 : 0);

export const teacherName = ({ data }: Call, id: number): string =>
  data.teachers[id]?.real_name ?? "";

/** What brought a thing to the learner, the latest first: whoever has a class or a package has its courses. */
export function purchasesOf({ data, learner }: Call, kind: ItemKind, id: number): Purchase[] {
  const holds = (purchase: Purchase) => {
    if (purchase.kind === kind && purchase.item_id === id) return true;
    if (kind !== "course") return false;
    const bundle =
      purchase.kind === "class"
        ? data.classes[purchase.item_id]
        : purchase.kind === "package"
          ? data.coursePackages[purchase.item_id]
          : undefined;
    return bundle?.course_ids.includes(id) ?? false;
  };
  return Object.values(data.purchases)
    .filter((purchase) => purchase.learner_id === learner?.id && holds(purchase))
    .reverse();
}

export const owns = (call: Call, kind: ItemKind, id: number): boolean =>
  purchasesOf(call, kind, id).length > 0;

export const isMember = (call: Call): boolean => memberLevel(call) !== undefined;

/** The level of a membership that runs. */
export function memberLevel({ data, learner, now }: Call) {
  const membership = learner && data.memberships[learner.id];
  return membership && membership.end_at > now ? data.vipLevels[membership.vip_id] : undefined;
}

/** The memberships that bring a course. */
export const levelsWith = ({ data }: Call, courseId: number) =>
  Object.values(data.vipLevels).filter(({ course_ids }) => course_ids.includes(courseId));

/** Face-to-face courses and some banners belong to a few campuses only. */
export function offered({ campus }: Call, record: { campus_ids: number[] }): boolean {
  return !campus || !record.campus_ids.length || record.campus_ids.includes(campus);
}

export function existing<T>(table: Record<string, T>, ids: number[]): T[] {
  return ids.flatMap((id) => table[id] ?? []);
}

const hasCoupon = (call: Call, disType: number, id: number, price: number): boolean =>
  couponsFor(call, disType, id).some(
    ({ status, full_reduction }) => status === 0 && full_reduction <= price,
  );

export function courseCard(call: Call, course: Course) {
  const { course_details: _, service: __, ...fields } = course;
  const sale = flashSale(call, COURSE, course.id);
  return {
    ...fields,
    is_limit_time: flag(sale),
    limit_time_price: sale?.discount_price ?? 0,
    is_vip: flag(levelsWith(call, course.id).length),
    is_discount: flag(jointDiscounts(call, course.id).length),
    is_join_spell: flag(groupOffer(call, "course", course.id)),
    id: asPlace.of(course.id),
    course_id: course.id,
    course_basis_id: course.id,
    browse_base: 0,
    brows_num: course.course_type === PUBLIC_COURSE ? course.browse_num : 0,
    has_buy: flag(owns(call, "course", course.id)),
    packageCourseStatus: 0,
    is_has_coupon: flag(hasCoupon(call, 1, course.id, course.price)),
    teachers_list: existing(call.data.teachers, course.teacher_ids).map((teacher) => ({
      id: teacher.id,
      teacher_name: teacher.real_name,
      teacher_avatar: teacher.avatar,
    })),
  };
}

/** Public courses consist of one live lesson, whose times the card shows. */
export function openClassCard(call: Call, course: Course) {
  const lesson = lessonsOf(call, course.id)[0];
  return {
    ...courseCard(call, course),
    // A public course is opened by this id alone.
    id: course.id,
    start_play_date: lesson?.start_play ?? 0,
    end_play_date: lesson?.end_play ?? 0,
  };
}

export function lessonsOf({ data }: Call, courseId: number): Lesson[] {
  return Object.values(data.lessons).filter((lesson) => lesson.course_id === courseId);
}

export const isClassOver = ({ valid_type, valid_time }: ClassRecord, now: number) =>
  valid_type === 2 && valid_time < now;

/** Whether new learners may join a class. */
export const isClassOpen = (item: ClassRecord, now: number) =>
  item.state === "running" && !isClassOver(item, now);

export function classCard(call: Call, item: ClassRecord) {
  const { introduction: _, ...fields } = item;
  const sale = flashSale(call, CLASS, item.id);
  return {
    ...fields,
    cover_image: withoutSchool(item.cover_image),
    is_limit_time: flag(sale),
    limit_time_price: sale?.discount_price ?? 0,
    course_num: item.course_ids.length,
    courses_count: item.course_ids.length,
    sales_num: item.student_num,
    has_buy: flag(owns(call, "class", item.id)),
    is_has_coupon: flag(hasCoupon(call, 5, item.id, item.price)),
    teachers: existing(call.data.teachers, item.teacher_ids).map(({ id, avatar, real_name }) => ({
      id,
      avatar,
      real_name,
    })),
  };
}

/** When the learner's access to a course ends; 0 for never. */
export function endOf(call: Call, { id, valid_type, valid_time }: Course): number {
  const [purchase] = purchasesOf(call, "course", id);
  if (!purchase || valid_type === 1) return 0;
  return valid_type === 2 ? valid_time : purchase.created_at + valid_time * 86400;
}

/** Whether the learner has a course whose time isn't up. */
export function canStudy(call: Call, id: number): boolean {
  const course = call.data.courses[id];
  if (!course || !owns(call, "course", id)) return false;
  const end = endOf(call, course);
  return !end || end > call.now;
}

/** What each course of a package costs in it; 0 for one that the learner has already. */
export function packageParts(call: Call, { id, price, course_ids }: PackageRecord) {
  const parts = share(
    price,
    course_ids.map((course) => call.data.courses[course]?.price ?? 0),
  );
  const isOwn = owns(call, "package", id);
  return new Map(
    course_ids.map((course, index) => [
      course,
      !isOwn && canStudy(call, course) ? 0 : (parts[index] ?? 0),
    ]),
  );
}

export function packageCard(call: Call, item: PackageRecord) {
  const { detail: _, course_service: __, ...fields } = item;
  return {
    ...fields,
    price: [...packageParts(call, item).values()].reduce((sum, part) => sum + part, 0),
    course_total: item.course_ids.length,
    has_buy: flag(owns(call, "package", item.id)),
  };
}

export function packCard(item: PackRecord) {
  const { content_detail: _, ...fields } = item;
  return { ...fields, type: 0 };
}

export const VIDEO_PRIVILEGE = "vip_key_video_course";

export function microLessonCard(call: Call, item: MicroLesson) {
  return {
    ...item,
    type: memberMode(call, VIDEO_PRIVILEGE),
    is_buy: flag(owns(call, "micro", item.id)),
  };
}

export function goodsCard(call: Call, item: Goods) {
  const { detail: _, ...fields } = item;
  return {
    ...fields,
    title: item.name,
    is_join_spell: flag(groupOffer(call, "goods", item.id)),
    is_has_coupon: flag(hasCoupon(call, 2, item.id, item.price)),
  };
}

export function ebookCard(call: Call, item: Ebook) {
  const { detail: _, chapters: __, ...fields } = item;
  return {
    ...fields,
    is_buy: flag(owns(call, "ebook", item.id)),
    is_has_coupon: flag(hasCoupon(call, 6, item.id, item.price)),
  };
}

/** Answers to the learner are dated a little ahead, and appear at their time. */
export const articleComments = ({ data, now }: Call, articleId: number) =>
  Object.values(data.articleComments).filter(
    ({ article_id, created_at }) => article_id === articleId && created_at <= now,
  );

export function articleCard(call: Call, article: Article) {
  const { data, learner } = call;
  const { content: _, ...fields } = article;
  return {
    ...fields,
    comment_num: articleComments(call, article.id).length,
    /** 1 liked, 2 not. */
    is_lick: learner && data.articleLikes[`${learner.id}-${article.id}`] ? 1 : 2,
  };
}

export const hasApplied = ({ data, learner }: Call, examId: number) =>
  Object.values(data.examApplications).some(
    ({ exam_id, learner_id }) => exam_id === examId && learner_id === learner?.id,
  );

export function examCard(call: Call, exam: Exam) {
  const { sections: _, remark: __, ...card } = exam;
  return {
    ...card,
    is_apply: flag(hasApplied(call, exam.id)),
    is_vip: flag(isMember(call)),
    type: memberMode(call, "vip_key_exam_discount"),
  };
}

export function teacherCard(teacher: Teacher) {
  return {
    ...teacher,
    id: asPlace.of(teacher.id),
    teacher_id: teacher.id,
    teacher_name: teacher.real_name,
    level: teacher.level_name,
  };
}

/** What members pay for a kind of thing: 1 nothing, 2 a member price, 0 the same as everybody. */
export function memberMode(call: Call, privilege: string): number {
  const level = memberLevel(call) ?? Object.values(call.data.vipLevels)[0];
  return level?.attr_data[privilege]?.switch ?? 0;
}

/** What each level pays for something with a member price. */
export const memberPrices = ({ data }: Call, privilege: string, vipPrice: number) =>
  Object.values(data.vipLevels).map(({ name, attr_data }) => ({
    name,
    attr_value: { price: attr_data[privilege]?.switch === 1 ? "免费" : String(vipPrice) },
  }));

export function couponCard({ data, learner, now }: Call, coupon: Coupon) {
  const claims = Object.values(data.couponClaims).filter(
    (claim) => claim.coupon_id === coupon.id && claim.learner_id === learner?.id,
  );
  const open = coupon.valid_type === 1 || coupon.valid_end > now;
  const is_can_get = flag(open && claims.length < coupon.limit);
  return {
    ...coupon,
    status: open ? 0 : 2,
    is_draw: flag(claims.length),
    is_can_get,
    is_continue_get: is_can_get,
  };
}

/** Whether a coupon is for a thing; `disType` is the kind of the thing. */
export const isCouponFor = (coupon: Coupon, disType: number, id: number) =>
  coupon.dis_type === disType && (coupon.scope_type === 1 || coupon.item_ids.includes(id));

/** By the `dis_type` of a coupon: what a flash sale calls the same kind of thing. */
const SALE_TYPES: Record<number, number | undefined> = { 1: COURSE, 5: CLASS };

/** The coupons that anybody may claim for a thing; none while a flash sale takes none. */
export function couponsFor(call: Call, disType: number, id: number) {
  const saleType = SALE_TYPES[disType];
  const sale = saleType && flashSale(call, saleType, id);
  if (sale && sale.coupon_set !== 1) return [];
  return Object.values(call.data.coupons)
    .filter((coupon) => coupon.source === "centre" && isCouponFor(coupon, disType, id))
    .map((coupon) => couponCard(call, coupon));
}
