/*
 * Builds the filter tabs for order and class, and turns the choices made in them into the school's
 * parameters. The tabs carry the query keys `order` and `id`, the names that `shopQuery` reads, so
 * the two must change together.
 */
import { itn } from "../../core/text/dictionary";
import type { ShopClassesBean } from "../../school/shop/shopBeans";
import { CheckedInfo } from "../filter/CheckedInfo";
import type { FilterOption, FilterTab, QueryParams } from "../filter/filterTabs";

/** The filter over the goods and over the e-books, and what it asks the school for. */

export const shopOrders = (): FilterOption[] => [
  { id: "id", title: itn("new") },
  { id: "hot", title: itn("hot") },
  { id: "asc", title: "价格升序" },
  { id: "desc", title: "价格降序" },
];

export const shopFilter = (
  order: { title: string; data: FilterOption[]; selectIndex: number },
  classes: readonly ShopClassesBean[],
): FilterTab[] => [{ tabType: "single", queryKey: "order", ...order }, classTab(classes)];

export const classTab = (classes: readonly ShopClassesBean[]): FilterTab => ({
  tabType: "double",
  queryKey: "id",
  title: "分类",
  selectIndex: new CheckedInfo(),
  data: classes.map(({ id, name, child }) => ({
    id,
    title: name,
    children: child.map((each) => ({ id: each.id, title: each.name })),
  })),
});

/** Until an order is chosen, the school's own holds. */
export function shopQuery({ id = 0, order = "" }: QueryParams) {
  // Both price choices are one order with two directions: "asc" becomes order "price" with sort
  // "asc".
  if (order === "asc" || order === "desc") return { id, order: "price", sort: order };
  // Other choices go out under their own id, falling: "hot" gives order "hot" with sort "desc".
  return order ? { id, order: String(order), sort: "desc" } : { id, order: "id", sort: "" };
}
