/*
 * Follows presses in the library list, first to the login screen or the host's page, then through
 * the filters to the requests they cause.
 */
import { act } from "@testing-library/react-native";
import { openStores, signIn } from "../../school/testStores";
import { openScreen, press, shown, wait } from "../../shell/testApp";

test("the Android host has a page of its own for documents, for learners who have signed in", async () => {
  const { host, school } = openStores();
  const views = async () => (await school.requests("PUT")).map(({ path }) => path);
  await openScreen("library");
  await wait(300);
  await press("课堂笔记示例");
  // Without a sign-in the press stops before the row's open runs, so no view is counted.
  expect([shown(), await views()]).toEqual(["login", []]);

  await act(() => signIn(school));
  await openScreen("library");
  await wait(300);
  await press("课堂笔记示例");
  expect(host.callsOf("AppActionModule.toPage")).toEqual([["library/detail", { id: 20012 }]]);
  expect(await views()).toEqual(["/api/app/library/pv/20012"]);
});

test("the most read documents of a class", async () => {
  const { school } = openStores();
  await openScreen("library");
  await wait(300);
  await press("最热", "分类", "学习方法与生活");
  const asked = (await school.requests("GET")).filter(
    ({ path, query }) => path.includes("library/list") && query.page === "1",
  );
  // One first page for each change: the opening, the order, then the class, whose id 3 ends the
  // path.
  expect(asked.map(({ path, query }) => [path.split("/").at(-1), query.order])).toEqual([
    ["0", "id"],
    ["0", "hot"],
    ["3", "hot"],
  ]);
});
