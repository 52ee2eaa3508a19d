/*
 * Runs `mainTabs` on a list of its own instead of the store's, with three screens in the tab
 * table.
 */
import { listOf } from "../../core/beans";
import { TabTable } from "../../core/router/routeTable";
import { TabBean } from "../main/mainVocabulary";
import { mainTabs } from "./mainTabs";

for (const path of ["index", "courseList", "url"]) TabTable[path] = { path, screen: () => null };

test("each tab has a name of its own, and entries without a screen have no tab", () => {
  // Entry 2 maps to a route that has no screen here, and "?" leaves an empty key, so both drop
  // out. Entry 7 is a second plain "Course": its name is taken, so it gets an underscore.
  const entries = [
    { id: 1, url: "Index" },
    { id: 2, url: "CouponList" },
    { id: 3, url: "https://school.test" },
    { id: 4, url: "https://school.test?from=app" },
    { id: 5, url: "Course" },
    { id: 6, url: "Course?type=2" },
    { id: 7, url: "Course" },
    { id: 9, url: "Index", is_outer: 1 },
    { url: "?" },
  ];
  expect(mainTabs(listOf(TabBean, entries)).map(({ name, entry }) => [entry.id, name])).toEqual([
    [1, "index"],
    [3, "url"],
    [4, "url4"],
    [5, "courseList"],
    [6, "courseList6"],
    [7, "courseList_"],
    [9, "index9"],
  ]);
});
