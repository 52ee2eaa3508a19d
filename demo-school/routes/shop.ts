/*
 * Lists goods and e-books, shows their details and lets buyers read their books. Both kinds of
 * ware share one function for filtering and sorting and one for the class tree. Their cards,
 * coupons and commissions come from shared helpers. A book's chapters are held back from its
 * detail page and sent by the reader route once ownership is confirmed.
 */
import { couponsFor, courseCard, ebookCard, existing, flag, goodsCard, owns } from "../cards.ts";
import { commissionOn } from "../commissions.ts";
import type { ShopClass } from "../data/shop.ts";
import { type Call, find, get, int, ownedBy, paged, refuse, signedIn } from "../router.ts";

/**
 * The fields that listed needs. Goods and e-books both have them, which lets one function serve
 * both.
 */
interface Ware {
  id: number;
  price: number;
  sales_num: number;
  classify_id: number;
}

/** Those of a class and of the classes below it, in the order that is asked for: the newest first as a rule. */
function listed<T extends Ware>(
  wares: T[],
  classes: Record<string, ShopClass>,
  classId: number,
  { order, sort }: Call["query"],
): T[] {
  // Only one level below the class is looked at. An unknown class has no children here, and the
  // filter then compares its id alone.
  const children = classes[classId]?.child.map(({ id }) => id) ?? [];
  // Class 0 lets all wares through. With class 3 and children 31 and 32, wares filed under 3, 31
  // or 32 are kept.
  const chosen = wares.filter(
    ({ classify_id }) => !classId || classify_id === classId || children.includes(classify_id),
  );
  // Values other than price and hot fall back to the id, where a higher id is taken as newer.
  const by = order === "price" ? "price" : order === "hot" ? "sales_num" : "id";
  // Descending unless asc is asked for, so a price order without a direction starts with the
  // dearest.
  const sign = sort === "asc" ? 1 : -1;
  // Makes a new array, so the caller's list keeps its order. By id and without a direction, 3, 7,
  // 5 becomes 7, 5, 3.
  return chosen.toSorted((left, right) => sign * (left[by] - right[by]));
}

/** The classes as the app lists them; the id 0 stands for a whole class. */
export const classTree = (classes: Record<string, ShopClass>, name: "name" | "title") =>
  Object.values(classes).map(({ id, name: text, child }) => ({
    id,
    [name]: text,
    child: child.length
      ? [{ id: 0, name: "全部" }, ...child].map((each) => ({ id: each.id, [name]: each.name }))
      : [],
  }));

function ebookDetail(call: Call, id: unknown) {
  // The chapters are taken out so that they don't go along with the other fields: they are what a
  // buyer pays for, and this page is open to others too.
  const { detail, classify_id, chapters: _, ...fields } = find(call.data.ebooks, id, "电子书");
  const isOwn = owns(call, "ebook", fields.id);
  const classes = Object.values(call.data.ebookClasses);
  // A book may be filed under a top class or one of its children, so both are searched for the top
  // class.
  const parent = classes.find(
    (each) => each.id === classify_id || each.child.some((child) => child.id === classify_id),
  );
  // For a book filed directly under a top class no child matches, and that class serves as both
  // own class and parent. If no class matches, the title is empty and the parent null.
  const own = parent?.child.find((child) => child.id === classify_id) ?? parent;
  // Coupons are looked up just for a book that costs something and isn't owned yet.
  return {
    ...fields,
    introduction: detail,
    classify: {
      id: classify_id,
      title: own?.name ?? "",
      parent: parent ? { id: parent.id, title: parent.name } : null,
    },
    is_buy: flag(isOwn),
    couponList: fields.price && !isOwn ? couponsFor(call, 6, fields.id) : [],
    distribute_item: commissionOn(call.data, fields.id, call.learner?.id),
  };
}

export const shopRoutes = [
  get("api/app/goods/classify", ({ data }) => classTree(data.goodsClasses, "name")),

  get("api/app/goods/list/:class", (call) => {
    const { data, params, query } = call;
    // An unknown floor gives undefined and switches its filter off, whereas a floor with an empty
    // list lets nothing through. When both floors are given, goods must stand on both.
    const floor = data.floors[int(query.recommend)]?.item_ids;
    const books = data.bookFloors[int(query.floor_id)]?.goods_ids;
    const goods = Object.values(data.goods).filter(
      ({ id }) => (!floor || floor.includes(id)) && (!books || books.includes(id)),
    );
    return paged(
      listed(goods, data.goodsClasses, int(params.class), query).map((each) =>
        goodsCard(call, each),
      ),
      query,
    );
  }),

  get("api/app/goods/detail/:id", (call) => {
    const { data, params } = call;
    // Affiliates share e-books as goods.
    if (data.ebooks[params.id ?? ""]) return ebookDetail(call, params.id);
    // Reached only for ids that no e-book has. Name and detail go out under the names goods and
    // details.
    const { name, detail, ...fields } = find(data.goods, params.id, "商品");
    return {
      ...fields,
      goods: name,
      details: detail,
      coupon: [],
      couponList: fields.price ? couponsFor(call, 2, fields.id) : [],
      distribute_item: commissionOn(data, fields.id, call.learner?.id),
    };
  }),

  get("api/app/homeFloorInfo/:id", (call) => {
    // The floor's goods ids are left out of the answer; the goods list route finds the goods by
    // floor_id instead.
    const {
      course_ids,
      goods_ids: _,
      banners,
      ...fields
    } = find(call.data.bookFloors, call.params.id, "图书");
    // Banners are stored as bare addresses and numbered from 0 by their place in the list.
    return {
      ...fields,
      wap_banner: banners.map((banner_img, sort) => ({ type: 1, banner_img, sort })),
      classify: [],
      course: existing(call.data.courses, course_ids).map((course) => courseCard(call, course)),
    };
  }),

  get("api/app/ebook/classify", ({ data }) => classTree(data.ebookClasses, "title")),

  get("api/app/ebook", (call) => {
    const { data, query } = call;
    const books = listed(
      Object.values(data.ebooks),
      data.ebookClasses,
      int(query.classify_id),
      query,
    );
    return paged(
      books.map((ebook) => ebookCard(call, ebook)),
      query,
    );
  }),

  get("api/app/ebook/:id", (call) => ebookDetail(call, call.params.id)),

  get("api/app/myEbook", (call) => {
    const own = ownedBy(signedIn(call), call.data.purchases).filter(({ kind }) => kind === "ebook");
    // Turned round so that the latest purchase leads, given that purchases are stored oldest
    // first. The set keeps the first of any repeats: books bought as 5, 8, 5 give 5, 8. Reversing
    // in place touches just the filtered copy.
    const ids = new Set(own.reverse().map(({ item_id }) => item_id));
    return paged(
      existing(call.data.ebooks, [...ids]).map(({ id, name, cover_img, author, brief }) => ({
        ...{ id, name, cover_img, author, brief },
        ...{ last_read_time: 0, progress: 0, is_complete: 0 },
      })),
      call.query,
    );
  }),

  // What the reader shows: media/read-book.html.
  get("api/book/:id", (call) => {
    // Called for its refusal of guests; the learner it returns isn't needed.
    signedIn(call);
    const { id, name, author, chapters } = find(call.data.ebooks, call.params.id, "电子书");
    // The chapters leave the server here, so ownership must be checked before the return.
    if (!owns(call, "ebook", id)) refuse("购买后才能阅读这本书");
    return { name, author, chapters };
  }),
];
