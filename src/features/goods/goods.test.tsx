/*
 * Tests the goods list, a floor of books and the two search screens against a test school. Most
 * checks look at what was asked, by path and query, or at the native calls made, and then at what
 * appears. Choices in the list build on each other, so the order of presses within a test matters.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { Linking } from "react-native";
import { overlays } from "../../core/dialogs/overlays";
import { globalRouter } from "../../core/router/RouterManager";
import { openStores } from "../../school/testStores";
import { openScreen, press, shown, wait } from "../../shell/testApp";

test("the list asks for the order and the class that are chosen, and keeps to its floor", async () => {
  const { school } = openStores();
  await openScreen("goods", { floor_id: 2 });
  await wait(300);
  const asked = async () => {
    // Takes the latest list request, since each choice adds another. If none was made, both values
    // are undefined and the comparison fails.
    const [last] = (await school.requests("GET"))
      .filter(({ path }) => path.includes("goods/list"))
      .slice(-1);
    return [last?.path, last?.query];
  };
  // Query values arrive as text, so floor 2 is "2". The empty recommend comes from the screen's
  // default and is sent all the same.
  const query = { page: "1", recommend: "", floor_id: "2" };
  const all = "/api/app/goods/list/0";
  expect(await asked()).toEqual([all, { ...query, order: "id", sort: "" }]);
  await press("排序", "价格升序");
  expect(await asked()).toEqual([all, { ...query, order: "price", sort: "asc" }]);
  await press("排序", "最热");
  expect(await asked()).toEqual([all, { ...query, order: "hot", sort: "desc" }]);
  // The class goes into the path, 0 becoming 31, while the order chosen before and the floor stay
  // in the query.
  await press("分类", "学习用品", "书桌上");
  expect(await asked()).toEqual([
    "/api/app/goods/list/31",
    { ...query, order: "hot", sort: "desc" },
  ]);
  expect(screen.getByText("护眼学习台灯", { exact: false })).toBeTruthy();
  expect(screen.queryByText("禾屿错题本", { exact: false })).toBeNull();
});

test("goods are listed although their classes don't load", async () => {
  const { school } = openStores();
  await school.answer({ path: "api/app/goods/classify", code: 500 });
  await openScreen("goods");
  await wait(300);
  expect(screen.getByText("经济法考点速查卡")).toBeTruthy();
  // The orders are built in the same step as the classes, so when that step fails the whole filter
  // is missing, not just the classes.
  expect(screen.queryByText("排序")).toBeNull();
});

test("a floor of books leads to questions, to a mini program and to its goods", async () => {
  const { host, school } = openStores();
  // Rejects the first call alone, which stands for a device without an app for the link.
  const openURL = jest
    .spyOn(Linking, "openURL")
    .mockRejectedValueOnce(new Error("Nothing opens it"));
  await openScreen("homeFloorDetail", { id: 1 });
  await wait(300);
  await press("专属答疑");
  expect(openURL).toHaveBeenCalledWith(expect.stringContaining("service.html"));
  expect(overlays.toast?.text).toBe("参数异常，请稍后再试");
  await press("打卡带学");
  expect(host.callsOf("WeChatModule.openWXMiniProgram")).toEqual([
    ["gh_5d3e0b7c91af", "pages/daily/index"],
  ]);
  await press("图书购买");
  expect(globalRouter.getCurrentRoute()).toMatchObject({ name: "goods", params: { floor_id: 1 } });

  // This floor has an empty link, so its entries are shown but can't lead on; the goods entry is
  // switched off and must be absent.
  await school.change({ bookFloors: { 2: { tiny_link: "", is_applet: 1, is_good: 0 } } });
  await openScreen("homeFloorDetail", { id: 2 });
  await wait(300);
  expect(screen.queryByText("图书购买")).toBeNull();
  for (const entry of ["专属答疑", "打卡带学"]) {
    // Both entries give the same words, so the pause gives the earlier toast time to go before the
    // next one is checked.
    await wait(3000);
    await press(entry);
    expect(overlays.toast?.text).toBe("参数为空，请稍后再试");
  }
  // The one call is that of the first floor; pressing the entry here has added none.
  expect([host.callsOf("WeChatModule.openWXMiniProgram").length, shown()]).toEqual([
    1,
    "homeFloorDetail",
  ]);
});

test.each([
  ["goodsSearch", "4", "会计", /初级会计真题卷/],
  ["eBooksSearch", "9", "一", /一页纸的简历/],
] as const)("%s asks for its own kind", async (route, type, keywords, found) => {
  const { school } = openStores();
  await openScreen(route);
  await fireEvent.changeText(screen.getByLabelText("请输入内容"), keywords);
  await press("搜索");
  expect(screen.getByText(found)).toBeTruthy();
  // Search requests are told from others by their keywords. Comparing the whole list also proves
  // that a search is sent once.
  const asked = (await school.requests("GET")).filter(({ query }) => "keywords" in query);
  expect(asked.map(({ query }) => query)).toEqual([{ type, keywords, page: "1" }]);
});
