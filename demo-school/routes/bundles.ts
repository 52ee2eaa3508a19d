/*
 * Answers for things sold together: classes, course packages, packs of lesson hours and joint
 * discounts, and also resolves short links. Lists start in listed, which keeps what is on sale
 * and, if the query names a known floor, what that floor chose; the routes then narrow the result,
 * turn it into cards and cut it into pages. Packs have no stored ids for their filter choices, so
 * the filter screen and the pack list both number the names through namesOf and must keep doing so
 * alike. Detail routes look up one item, refuse through find if it is absent, and add what depends
 * on the learner, such as ownership and commission.
 */
import { asOwnClass } from "../aliases.ts";
import {
  classCard,
  couponsFor,
  courseCard,
  endOf,
  existing,
  flag,
  isOnSale,
  lessonsOf,
  owns,
  packageCard,
  packCard,
} from "../cards.ts";
import { commissionOn } from "../commissions.ts";
import type { LessonPack } from "../data/bundles.ts";
import { jointDiscounts } from "../offers.ts";
import { type Call, find, get, int, paged, refuse } from "../router.ts";
import { directionOf } from "../trainingClasses.ts";

/** What holds several courses or lessons: classes, packages, and courses that cost less together. */

/** The items of a list, or those that a floor of the home page has chosen. */
function listed<T extends { id: number; status: number }>({ data, query }: Call, items: T[]): T[] {
  // Without a known floor the selection is undefined and each item on sale passes. A floor with an
  // empty list is still a selection, so it yields nothing.
  const selection = data.floors[int(query.recommend)]?.item_ids;
  return items.filter((item) => isOnSale(item) && (!selection || selection.includes(item.id)));
}

/** The names that packs of lesson hours go by, as the choices of a filter. */
function namesOf({ data }: Call, read: (pack: LessonPack) => string[]) {
  // The set keeps the order in which names first appear, and blank names go before numbering, so
  // ids run from 1 without gaps: "", "A", "B", "A" become A as 1 and B as 2. An id is thus a
  // position, which can shift when packs go on or off sale.
  const names = new Set(Object.values(data.lessonPacks).filter(isOnSale).flatMap(read));
  return [...names].filter(Boolean).map((name, index) => ({ id: index + 1, name }));
}

const classifyOf = ({ classify_name }: LessonPack) => [classify_name];
const gradeOf = ({ grade_name }: LessonPack) => [grade_name];
const subjectsOf = ({ pack_item }: LessonPack) => pack_item.map(({ sub_name }) => sub_name);

function memberOf(call: Call, id: number) {
  const course = find(call.data.courses, id, "课程");
  const { title, price, course_type, valid_type, valid_time, store_num, sales_num } = course;
  // An enter_end_date of 0 means no deadline, and enrolment is still open at the very second of
  // the deadline.
  const isLate = course.enter_end_date > 0 && course.enter_end_date < call.now;
  // A store_num of 0 sets no limit, so such a course is not reported as sold out. With a store_num
  // of 30 it is sold out from the 30th sale on.
  return {
    ...{ id, course_basis_id: id, title, price, course_type, valid_type, valid_time },
    valid_end_time: endOf(call, course),
    has_buy: flag(owns(call, "course", id)),
    is_sold_out: store_num && sales_num >= store_num ? 1 : 0,
    disabled: course.status !== 1 || isLate ? 1 : 0,
  };
}

export const bundleRoutes = [
  get("api/app/stateSchool/class/show/:id", (call) => {
    const { data, params } = call;
    const item = find(data.classes, params.id, "班级");
    const isOwn = owns(call, "class", item.id);
    // Ownership steers two fields in opposite ways: an owner gets the id under which the class
    // appears among their own, while coupons are looked up just for a priced class that the
    // learner does not own.
    return {
      info: {
        ...classCard(call, item),
        introduction: item.introduction,
        course_classify_name: directionOf(call, item),
        min_class_id: isOwn ? asOwnClass.of(item.id) : 0,
        courses: existing(data.courses, item.course_ids).map((course) => courseCard(call, course)),
      },
      coupon: item.price && !isOwn ? couponsFor(call, 5, item.id) : [],
      recommend: [],
      distribute_item: commissionOn(data, item.id, call.learner?.id),
    };
  }),

  get("api/app/packageCourseClassify/index", ({ data }) => {
    // Attribute values serve as the classifications, narrowed to those that some package uses, so
    // the filter offers no value that belongs to no package at all.
    const used = new Set(Object.values(data.coursePackages).map(({ classify_id }) => classify_id));
    return Object.values(data.attributes)
      .flatMap(({ value }) => value)
      .filter(({ id }) => used.has(id))
      .map(({ id, name }) => ({ id, classify_name: name }));
  }),

  get("api/app/packageCourse", (call) => {
    // A kind of 0 switches the filter off.
    const kind = int(call.query.classify_id);
    const items = listed(call, Object.values(call.data.coursePackages));
    return paged(
      items
        .filter(({ classify_id }) => !kind || classify_id === kind)
        .map((item) => packageCard(call, item)),
      call.query,
    );
  }),

  get("api/app/packageCourse/:id", (call) => {
    const { data } = call;
    const item = find(data.coursePackages, call.params.id, "课程包");
    const { detail, course_service } = item;
    return {
      ...packageCard(call, item),
      ...{ detail, course_service },
      packageCourseStatus: owns(call, "package", item.id) ? 1 : 0,
      package_course_items: existing(data.courses, item.course_ids).map((course) => {
        // The card is kept in a variable because its title and teachers are needed again under the
        // names that a package's page reads. A course without teachers gets an empty avatar and an
        // empty list of names.
        const card = courseCard(call, course);
        const { title: course_title, teachers_list: teachers } = card;
        return {
          ...card,
          course_title,
          section_num: lessonsOf(call, course.id).length,
          teachers_name: teachers.map(({ teacher_name }) => teacher_name).join("、"),
          avatar: teachers[0]?.teacher_avatar ?? "",
        };
      }),
      distribute_item: commissionOn(data, item.id, call.learner?.id),
    };
  }),

  get("api/app/classpack/screen", (call) => ({
    courseClassify: namesOf(call, classifyOf).map(({ id, name }) => ({ id, classify_name: name })),
    grades: namesOf(call, gradeOf),
    subjects: namesOf(call, subjectsOf).map(({ id, name }) => ({ id, sub_name: name })),
  })),

  get("api/app/classpack/packlist/index", (call) => {
    const { data, query } = call;
    // Turns the id of a choice back into its name by numbering the names again, from all packs on
    // sale and not from the narrowed list, so that ids match those of the filter screen. An id
    // that fits no choice filters nothing. The name is looked up once per filter, before the packs
    // are tested.
    const fits = (id: unknown, read: (pack: LessonPack) => string[]) => {
      const choice = namesOf(call, read).find((each) => each.id === int(id));
      return (pack: LessonPack) => !choice || read(pack).includes(choice.name);
    };
    // A value of 0 stands for no choice and lets each pack through.
    const is = (value: unknown, own: number) => !int(value) || int(value) === own;
    const packs = listed(call, Object.values(data.lessonPacks))
      .filter(fits(query.course_classify_id, classifyOf))
      .filter(fits(query.grade_id, gradeOf))
      .filter(fits(query.subject_id, subjectsOf))
      .filter(({ sign_type }) => is(query.sign_type, sign_type))
      .filter(({ teaching_type }) => is(query.teaching_type, teaching_type));
    return paged(packs.map(packCard), query);
  }),

  get("api/app/classpack/packdetail/:id", ({ data, params, learner }) => {
    const pack = find(data.lessonPacks, params.id, "课时包");
    return { ...pack, distribute_item: commissionOn(data, pack.id, learner?.id) };
  }),

  get("api/app/discount/course/discounts/:id", (call) => {
    const current = int(call.query.course_basis_id);
    // Discounts are looked up for the course being viewed, so an id that exists but does not apply
    // to that course is refused like an unknown one.
    const joint = jointDiscounts(call, current).find(({ id }) => id === int(call.params.id));
    if (!joint) return refuse("联报活动不存在或已结束");
    // The rules of the discount are spread last and win over fields of the same name that memberOf
    // gives.
    return joint.courses.map(({ course_id, ...rules }) => ({
      ...memberOf(call, course_id),
      ...rules,
    }));
  }),

  get("api/app/short/:code", ({ data, params, origin }) => {
    // The own-property test keeps codes such as "constructor" from reaching what objects inherit,
    // which is no link and has no url.
    const link = Object.hasOwn(data.shortLinks, params.code ?? "")
      ? data.shortLinks[params.code ?? ""]
      : undefined;
    // A relative url is resolved against the origin of the call, while an absolute one keeps its
    // own host. An unknown code answers with an empty address instead of a refusal.
    return { origin_url: link ? new URL(link.url, origin).href : "" };
  }),
];
