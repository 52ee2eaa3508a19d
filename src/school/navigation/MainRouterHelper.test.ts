/*
 * Checks how address keys become routes and how a route is opened: as a tab, pushed, or
 * redirected. The router's three ways of moving are replaced by one recorder, so each test
 * compares the full list of moves, and a surplus move fails as surely as a missing one.
 */
import { globalRouter } from "../../core/router/RouterManager";
import { TabTable } from "../../core/router/routeTable";
import { globalStore } from "../globalStore";
import { TabBean, TabWrapperBean } from "../main/mainVocabulary";
import { openStores } from "../testStores";
import { MainRouterHelper } from "./MainRouterHelper";
import { RouterMappingHelper } from "./RouterMappingHelper";

// Only routes in this table can become tabs, so these three back the bar that `setTabs` lays out.
for (const path of ["index", "courseList", "news"]) TabTable[path] = { path, screen: () => null };

const opened = jest.fn();

beforeEach(() => {
  opened.mockReset();
  openStores();
  // The recorder drops the params, so the tests compare the kind of move and the route name alone.
  jest.spyOn(globalRouter, "push").mockImplementation((name) => opened("push", name));
  jest.spyOn(globalRouter, "switchTab").mockImplementation((name) => opened("tab", name));
  jest.spyOn(globalRouter, "redirect").mockImplementation((name) => opened("redirect", name));
  setTabs("Index", "Course", "News");
});

function setTabs(...urls: string[]) {
  const tabs = new TabWrapperBean();
  tabs.index = urls.map((url) => Object.assign(new TabBean(), { url }));
  globalStore.mainStore.setNavList(tabs);
}

// The whole address must match a key, so a query makes "Course?type=1" unknown. "constructor"
// guards against a lookup that would find inherited object members.
test.each([
  ["IntegralStore", "integralMall"],
  ["Course", "courseList"],
  ["Course?type=1", ""],
  ["https://school.test", "url"],
  ["constructor", ""],
])("the address key %s names the route %p", (url, route) => {
  expect(RouterMappingHelper.getRouterByUrl(url)).toBe(route);
});

test.each([
  ["a tab", "news", [["tab", "news"]]],
  ["the course list, even where it is a tab", "courseList", [["push", "courseList"]]],
  ["any other screen", "integralMall", [["push", "integralMall"]]],
  ["nothing", "", []],
  ["the sign-in first", "vip", [["redirect", "login"]]],
] as const)("opens %s", (_, name, steps) => {
  MainRouterHelper.route(name);
  expect(opened.mock.calls).toEqual(steps);
});

// No `open` is passed, so these rows pin the default, "redirect".
test.each([
  ["the first tab", "homeTab", ["tab", "index"]],
  ["a tab", "news", ["tab", "news"]],
  ["any other screen, however soon it comes", "messageList", ["redirect", "messageList"]],
] as const)("a push message opens %s", (_, name, step) => {
  MainRouterHelper.pushMessageRouter(name);
  expect(opened.mock.calls).toEqual([step]);
});
