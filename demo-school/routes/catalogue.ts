/*
 * Lists and searches what the school offers, and keeps the learner's favourites. List routes run
 * in one order: take what may be shown, narrow it with chosen, order it with sorted where that
 * applies, turn it into cards and cut it into pages. Search matches a name alone and picks the
 * source, the name and the card by type. Collecting and cancelling are the routes here that change
 * data.
 */
import {
  classCard,
  courseCard,
  ebookCard,
  goodsCard,
  isClassOpen,
  isOnSale,
  levelsWith,
  offered,
  openClassCard,
  packageCard,
  packCard,
  teacherCard,
} from "../cards.ts";
import { type Course, PUBLIC_COURSE } from "../data/courses.ts";
import {
  type Call,
  find,
  get,
  insert,
  int,
  intList,
  ownedBy,
  paged,
  post,
  put,
  refuse,
  signedIn,
  text,
} from "../router.ts";

/** Face-to-face courses are listed among the common ones. */
const LISTED_KINDS: Record<number, number[]> = { 0: [1, 2, 7], 1: [1, 7], 2: [2], 3: [3] };

/** The filters that all lists of the catalogue share. */
function chosen<T extends { id: number; attr_val_ids: number[] }>(
  { data, query }: Call,
  items: T[],
  name: keyof T,
) {
  // An item must carry all the values asked for, not just one of them: with 3 and 8 chosen, an
  // item that has 3 alone is dropped. An empty list of values lets all items through.
  const values = intList(query.attr_val_id);
  // An unknown floor leaves the selection undefined, which turns this filter off, while a known
  // floor without items lets nothing through.
  const selection = data.floors[int(query.recommend)]?.item_ids;
  const words = text(query.keywords);
  return items.filter(
    (item) =>
      values.every((value) => item.attr_val_ids.includes(value)) &&
      (!selection || selection.includes(item.id)) &&
      String(item[name]).includes(words),
  );
}

/** 1 newest, 2 most popular, 3 and 4 by price. */
function sorted<T extends { id: number; price: number }>(
  items: T[],
  order: unknown,
  sold: (item: T) => number,
) {
  // Each comparison puts first what should lead the list. Newest goes by the highest id, not by a
  // date.
  const orders: Record<number, (left: T, right: T) => number> = {
    1: (left, right) => right.id - left.id,
    2: (left, right) => sold(right) - sold(left),
    3: (left, right) => left.price - right.price,
    4: (left, right) => right.price - left.price,
  };
  // An order outside 1 to 4 has no comparison and leaves the items as they came. toSorted returns
  // a new array, so the caller's list keeps its order.
  const compare = orders[int(order)];
  return compare ? items.toSorted(compare) : items;
}

/**
 * A kind that LISTED_KINDS lacks gives an empty list, not an error. Kind 1 covers course types 1
 * and 7, and kind 0 adds type 2 to these.
 */
function courses(call: Call, kind: number): Course[] {
  return Object.values(call.data.courses).filter(
    (course) =>
      course.status === 1 &&
      LISTED_KINDS[kind]?.includes(course.course_type) &&
      offered(call, course),
  );
}

export const catalogueRoutes = [
  get("api/app/attribute/:module", ({ data, params }) =>
    Object.values(data.attributes)
      .filter((attribute) => attribute.modules.includes(int(params.module)))
      .map(({ id, attr, value }) => ({ id, attr, value })),
  ),

  get("api/app/courseBasis", (call) => {
    const { data, query } = call;
    // Either parameter asks for courses that members get. is_vip alone means the courses of any
    // level; a vip_id names one level.
    const members = query.is_vip === "1" || int(query.vip_id) > 0;
    // Stays undefined if no level has the id. The filter below then falls back to the levels that
    // levelsWith gives for the course, so an unknown vip_id acts like is_vip alone.
    const level = data.vipLevels[int(query.vip_id)];
    // A missing course_type counts as 1, the common courses. Narrowing comes before sorting and
    // paging, so that pages are cut from the final list.
    const found = chosen(call, courses(call, int(query.course_type ?? 1)), "title").filter(
      (course) =>
        !members ||
        (level ? [level] : levelsWith(call, course.id)).some(({ course_ids }) =>
          course_ids.includes(course.id),
        ),
    );
    const list = sorted(found, query.order_by, (course) => course.sales_num);
    // Kind 3 brings public courses, which need a card of another shape; the choice is made per
    // course and not per request.
    return paged(
      list.map((course) =>
        course.course_type === PUBLIC_COURSE
          ? openClassCard(call, course)
          : courseCard(call, course),
      ),
      query,
      20,
    );
  }),

  get("api/app/stateSchool/class/index", (call) => {
    const open = Object.values(call.data.classes).filter((item) => isClassOpen(item, call.now));
    const found = chosen(call, open, "name");
    // For classes the number of students takes the part that sales play for courses in the order
    // by popularity.
    const list = sorted(found, call.query.order_by, (item) => item.student_num);
    return paged(
      list.map((item) => classCard(call, item)),
      call.query,
      20,
    );
  }),

  get("api/app/teacher/search/attrs", (call) => {
    const found = chosen(call, Object.values(call.data.teachers), "real_name");
    return paged(found.map(teacherCard), call.query);
  }),

  get("api/app/search", (call) => {
    const { data, query } = call;
    const words = text(query.keywords);
    // Generic over the kind of item, so that each case below supplies just its source, the name to
    // match and the card. The match is a plain substring test in which letter case counts, and an
    // empty keyword finds all items of the source.
    const search = <T>(items: T[], name: (item: T) => string, card: (item: T) => unknown) =>
      paged(items.filter((item) => name(item).includes(words)).map(card), query);
    switch (int(query.type)) {
      case 1:
        return search(
          courses(call, int(query.course_type)),
          (course) => course.title,
          (course) => courseCard(call, course),
        );
      // Teachers with a level_name alone; type 3 searches all teachers with the same name and
      // card.
      case 2:
        return search(
          Object.values(data.teachers).filter((teacher) => teacher.level_name),
          (teacher) => teacher.real_name,
          teacherCard,
        );
      case 3:
        return search(Object.values(data.teachers), (teacher) => teacher.real_name, teacherCard);
      case 4:
        return search(
          Object.values(data.goods),
          (goods) => goods.name,
          (goods) => goodsCard(call, goods),
        );
      case 5:
        return search(
          Object.values(data.coursePackages).filter(isOnSale),
          (item) => item.package_name,
          (item) => packageCard(call, item),
        );
      case 6:
        return search(
          Object.values(data.lessonPacks).filter(isOnSale),
          (item) => item.name,
          packCard,
        );
      // Public courses, which have the list kind 3 and their own card, whatever course_type the
      // query holds.
      case 7:
        return search(
          courses(call, 3),
          (course) => course.title,
          (course) => openClassCard(call, course),
        );
      case 8:
        return search(
          Object.values(data.classes),
          (item) => item.name,
          (item) => classCard(call, item),
        );
      case 9:
        return search(
          Object.values(data.ebooks),
          (ebook) => ebook.name,
          (ebook) => ebookCard(call, ebook),
        );
      // A type without a case is refused, so the app can tell it from a search that found nothing.
      default:
        return refuse("暂不支持该搜索类型");
    }
  }),

  post("api/app/collect", (call) => {
    const { data, body, now } = call;
    const learner = signedIn(call);
    const [ques_id, type] = [int(body.ques_id), int(body.type)];
    // Collecting the same thing twice gives back the id of the first favourite and adds no second
    // row. Both ques_id and type must match, since ids of different kinds can coincide.
    const known = ownedBy(learner, data.favourites).find(
      (favourite) => favourite.ques_id === ques_id && favourite.type === type,
    );
    const fields = { learner_id: learner.id, ques_id, type, created_at: now };
    return (known ?? insert(data.favourites, fields)).id;
  }),

  put("api/app/collect/cancel/:id/:type", (call) => {
    const favourite = find(call.data.favourites, call.params.id, "收藏");
    // Another learner's favourite is refused with words that do not reveal that it exists. refuse
    // throws, so the deletion below is not reached.
    if (favourite.learner_id !== signedIn(call).id) refuse("收藏不存在或已取消");
    delete call.data.favourites[favourite.id];
  }),
];
