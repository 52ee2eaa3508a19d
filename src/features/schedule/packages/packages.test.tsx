/*
 * Runs the package list and the outline screen in the test app against prepared school answers,
 * and checks the texts on screen and the requests sent. An answer that a test sets itself must be
 * in place before the screen opens, since opening starts the fetch.
 */
import { screen } from "@testing-library/react-native";
import { openStores, signIn } from "../../../school/testStores";
import { openAsLearner, openScreen, press } from "../../../shell/testApp";

const hours = { periods_num: 10, consume_periods_num: 3, refund_periods_num: 2 };

test("contracts stand above their subjects, and hours without a contract by themselves", async () => {
  const { school } = openStores();
  await signIn(school);
  // One record for each shape: a contract with a subject, a contract without any, and hours with
  // no contract.
  const list = [
    {
      id: 1,
      contracts_number: "A1",
      status: 2,
      items: [{ id: 11, subject_name: "阅读", ...hours }],
    },
    { id: 2, contracts_number: "A2", status: 3, subject_name: "空合同" },
    { id: 3, subject_name: "散课", ...hours, is_set_chapters: 1 },
  ];
  await school.answer({ path: "api/app/arrange/periods", data: { list } });
  await openScreen("schedule");
  await press("我的课时包");
  for (const text of ["A1", "使用中", "阅读", "A2", "已结束", "散课"])
    expect(screen.getByText(text)).toBeTruthy();
  // The second contract has no items, so only its header is drawn, and that does not show
  // `subject_name`.
  expect(screen.queryByText("空合同")).toBeNull();
  // Both 阅读 and 散课 have 10 - 3 = 7 hours left.
  expect(screen.getAllByText("可用：7")).toHaveLength(2);
  // Only the third record sets `is_set_chapters`.
  expect(screen.getAllByText("查看大纲")).toHaveLength(1);

  await press("班课课时包");
  expect(screen.queryByText(/指定讲师/)).toBeNull();
  await press("一对一", "我的课时包");
  const asked = await school.requests("GET", "/api/app/arrange/periods");
  // Going back to the first kind asks again, hence the second "1".
  expect(asked.map(({ query }) => query.type)).toEqual(["1", "3", "1"]);
});

test("an outline tells how far its lessons are, and folds", async () => {
  await openAsLearner("contractOutline", { contracts_id: 41 });
  expect(screen.getByText("[已上课] 第一课时")).toBeTruthy();
  expect(screen.getByText("[已排课] 第三课时")).toBeTruthy();
  expect(screen.getByText("[未排课] 导入与板书")).toBeTruthy();
  expect(screen.getByText("考前模拟 (含0个课时)")).toBeTruthy();
  await press(/^站上讲台/);
  expect(screen.queryByText("[已上课] 第一课时")).toBeNull();
});

test("an outline without chapters holds the lessons themselves", async () => {
  const { school } = openStores();
  await signIn(school);
  // Status 5 is not in the table of states, so the lesson must read 未排课.
  const chapters = [{ title: "导入", status: 5, teacher: "林若溪", start_time: 0, end_time: 0 }];
  await school.answer({ path: "api/app/arrange/contractItem/chapters/7", data: { chapters } });
  await openScreen("contractOutline", { contracts_id: 7 });
  expect(screen.getByText("[未排课] 导入")).toBeTruthy();
  expect(screen.queryByText(/个课时/)).toBeNull();
});
