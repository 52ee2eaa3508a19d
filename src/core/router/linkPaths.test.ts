/*
 * Registers a small route table and fixes its addresses while the module loads, then checks the
 * translation between addresses and routes in both directions. The route table, the tab table and
 * the derived addresses are shared by the cases and not reset between them. `addRoutes` has to run
 * before `deriveLinkPaths`, which reads the table.
 */
import { deriveLinkPaths, linkPath, pathOf, resolvePath, tabOfAddress } from "./linkPaths";
import { addRoutes, TabTable } from "./routeTable";

const screen = () => null;

addRoutes({
  goods: { path: "goods", screen },
  goodsDetail: { path: "goods_detail", screen },
  groupDetail: { path: "group_detail", screen },
  login: { path: "/login", screen },
  loginMiddle: { path: "/login_middle", screen },
  landing: { path: "landing/:id/:channel?", screen },
  questionnaire: { path: "questionnaire", screen },
  web: { screen },
});
deriveLinkPaths([], "17");
// Changes nothing, since a key that already has an address is skipped: the questionnaire stays at
// questionnaire/17 instead of moving to questionnaire/other.
deriveLinkPaths(["goodsDetail"], "other");

test.each([
  ["goods", "goods"],
  ["goodsDetail", "h5/goods_detail"],
  ["login", "h5//login"],
  ["questionnaire", "questionnaire/17"],
  ["web", ""],
])("the address of %s is %s, and stays", (key, path) => {
  expect(linkPath(key)).toBe(path);
});

// Empty segments are dropped, so "h5//login" matches. questionnaire/4 misses the derived
// questionnaire/17 and is caught by the rule for two segments. In landing/4/wx?id=9 the path's id
// overrides the query's.
test.each([
  ["/h5/goods_detail?id=5&name=%E4%B9%A6", "goodsDetail", { id: "5", name: "书" }],
  ["h5//login", "login", {}],
  ["h5/login/", "login", {}],
  ["group_detail?group_id=3", "groupDetail", { group_id: "3" }],
  ["/goodsDetail?id=5", "goodsDetail", { id: "5" }],
  ["h5/login-middle?code=1", "loginMiddle", { code: "1" }],
  ["h5/course-detail?id=5", "courseDetail", { id: "5" }],
  ["h5/landing/4", "landing", { id: "4" }],
  ["questionnaire/4?code=plan", "questionnaire", { code: "plan" }],
  ["h5/landing/4/wx?id=9#top", "landing", { id: "4", channel: "wx" }],
  ["h5/goods?id=1", "goods", { id: "1" }],
  ["goods?id=%E0%A4%A&__proto__=x&toString=y", "goods", { id: "%E0%A4%A", toString: "y" }],
])("%s opens %s", (address, name, params) => {
  expect(resolvePath(address)).toEqual({ name, params });
});

test("a link brings words, no HTML and nothing that passes for the school's own text", () => {
  const record = { text: "<b>粗</b>" };
  const sent = {
    title: "成绩<60",
    name: "<img src=x>",
    content: "停课",
    data: JSON.stringify(record),
  };
  const { params = {} } = resolvePath(`goods?${new URLSearchParams(sent)}`) ?? {};
  expect(params).toEqual({ title: "成绩<60", data: expect.not.stringContaining("<") });
  expect(JSON.parse(params.data ?? "")).toEqual(record);
  expect(pathOf("goods", { id: 5, content: "停课" })).toBe("/goods?id=5");
});

// "h5/landing" lacks its required id, and "h5/goods_detail/5" has one segment too many.
test.each(["", "/", "nowhere", "constructor", "web", "h5/landing", "h5/goods_detail/5"])(
  "%p opens nothing",
  (address) => {
    expect(resolvePath(address)).toBeNull();
  },
);

test.each([
  ["/home/person?from=ad", "person"],
  ["home/courseList12", "courseList12"],
  ["home/place_holder", "url"],
  ["/home/", ""],
  ["/home", ""],
  ["h5/web?uri=https://school.test/home/person", ""],
])("%s names the tab %p", (address, tab) => {
  TabTable.url = { path: "place_holder", screen };
  expect(tabOfAddress(address)).toBe(tab);
});

test("writes an address that leads back, without what must stay secret", () => {
  const address = pathOf("landing", {
    id: 4,
    channel: "a/b",
    title: "春 & 秋",
    code: "123456",
    auth_num: "11",
  });
  // The slash in "a/b" travels as %2F, so the channel stays one segment; the number 4 comes back
  // as text.
  expect(resolvePath(address)).toEqual({
    name: "landing",
    params: { id: "4", channel: "a/b", title: "春 & 秋" },
  });
  expect(address).not.toMatch(/123456|auth_num/);
  const returning = pathOf("login", { returnParams: JSON.stringify({ id: 5, code: "123456" }) });
  expect(resolvePath(returning)?.params).toEqual({ returnParams: '{"id":5}' });
});
