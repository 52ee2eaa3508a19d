/*
 * Checks the lists of e-books by what the school is asked for, what the Android host is told, and
 * which footers appear.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { globalStore } from "../../school/globalStore";
import { openStores, signIn } from "../../school/testStores";
import { openScreen, press, shown, wait } from "../../shell/testApp";

test("a class can be chosen before an order", async () => {
  const { school } = openStores();
  await openScreen("ebook");
  await wait(300);
  // The queries of all list requests so far, oldest first. They are read as they arrived, so
  // numbers are text here: page 1 is "1".
  const lists = async () =>
    (await school.requests("GET", "/api/app/ebook")).map(({ query }) => query);
  const asked = async () => (await lists()).at(-1);
  expect((await lists())[0]).toEqual({ page: "1", sort: "", order: "id", classify_id: "" });
  await press("分类", "生活");
  // A choice starts again at page 1. The order chosen next must keep this class.
  expect(await asked()).toEqual({ page: "1", sort: "", order: "id", classify_id: "3" });
  await press("综合", "价格降序");
  expect(await asked()).toEqual({ page: "1", sort: "desc", order: "price", classify_id: "3" });
  expect(screen.queryByText("不加班的 Python")).toBeNull();
});

test("the Android host reads the learner's own e-books itself", async () => {
  const { host, school } = openStores();
  await signIn(school);
  await openScreen("my_ebook");
  await wait(300);
  await press("奶茶店里的会计学");
  // The host gets the title, the address, the session's token and the school's id, in this order
  // and all as text.
  expect(host.callsOf("AppActionModule.toNativeAndroidEBook")).toEqual([
    [
      "奶茶店里的会计学",
      expect.stringMatching(/\/book\/read-book\?book_id=701$/),
      globalStore.accountStore.getToken(),
      expect.stringMatching(/^\d+$/),
    ],
  ]);
  // The host does the reading, so no page of the app is opened on top.
  expect(shown()).toBe("my_ebook");
});

test("among many schools, found goods end with the school's footer and e-books don't", async () => {
  openStores({ "AppActionModule.isSaasSchool": "1" });
  // Goods are the counterpart: they show that the footer does appear in this kind of school.
  for (const [route, footers] of [
    ["goodsSearch", 1],
    ["eBooksSearch", 0],
  ] as const) {
    await openScreen(route);
    await fireEvent.changeText(screen.getByLabelText("请输入内容"), "一");
    await press("搜索");
    expect(screen.queryAllByText("禾屿学堂")).toHaveLength(footers);
  }
});
