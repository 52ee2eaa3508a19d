/*
 * Opens the page of a class against a test school and checks where the learner ends up and what is
 * on the screen. A case sets `school.answer` before the step that makes the page ask, because
 * loading starts as soon as the page opens or the learner comes back. `wait` then moves time on,
 * which lets a case look at the page before and after a delayed answer.
 */
import { act, screen } from "@testing-library/react-native";
import { overlays } from "../../../core/dialogs/overlays";
import { globalRouter } from "../../../core/router/RouterManager";
import { globalStore } from "../../../school/globalStore";
import { contractAlert } from "../../../school/order/contractAlert";
import { OrderTypeEnum } from "../../../school/order/orderVocabulary";
import { openStores, signIn } from "../../../school/testStores";
import { comeBack, openAsLearner, openScreen, press, shown, wait } from "../../../shell/testApp";
import { WAKING } from "../../../ui/states/askPatiently";

const CLOSED = "班级已下架无法继续学习，\n如有疑问请联系班主任～";

// Each row gives the fields of the record, the page expected at the end and the toast, where
// undefined means none. The second row is closed and over at once and still gets the toast,
// because the closed check comes first. `status: 2` alone doesn't shut the class. With
// `valid_type: 3` the 30 isn't read as a moment in time, or the class would be long over.
test.each([
  ["is closed", { is_go_to_study: 2, status: 2 }, "index", CLOSED],
  ["is closed and over", { is_go_to_study: 2, status: 2, valid_type: 2 }, "index", CLOSED],
  ["is over", { valid_type: 2, valid_end_time: 1 }, "index", undefined],
  ["is off sale, but open to its learners", { status: 2 }, "myClassDetail", undefined],
  ["lasts for days", { valid_type: 3, valid_end_time: 30 }, "myClassDetail", undefined],
])("a class that %s", async (_, detail, route, toast) => {
  const { school } = openStores();
  await signIn(school);
  const path = "api/app/user/class/7000205";
  await school.answer({ path, data: { id: 7_000_205, class_name: "试讲班", ...detail } });
  await openScreen("myClassDetail", { id: 7_000_205 });
  expect([shown(), overlays.toast?.text]).toEqual([route, toast]);
});

test("a class that turns out to be closed doesn't close the page to which the learner has gone on", async () => {
  const school = await openAsLearner("myClasses");
  const data = { id: 7_000_205, is_go_to_study: 2, status: 2 };
  await school.answer({ path: "api/app/user/class/7000205", data, delay: 3000 });
  await act(async () => globalRouter.redirect("myClassDetail", { id: 7_000_205 }));
  await wait(1000);
  await act(async () => globalRouter.redirect("messageList"));
  // The answer was due after 3000 ms and 1000 have passed, so it arrives while the message list is
  // shown.
  await wait(3000);
  expect(shown()).toBe("messageList");
});

test("whoever comes back to a class stays on its page while the school is busy, but not when the class is over", async () => {
  const school = await openAsLearner("myClassDetail", { id: 7_000_205 });
  const path = "api/app/user/class/7000205";
  // This refusal fails the load but isn't a `ClosedClass`, so the class already on the screen
  // stays.
  await school.answer({ path, code: 201, msg: "系统繁忙" });
  await comeBack();
  await wait(WAKING);
  expect(screen.getByText("新教师试讲陪练班")).toBeTruthy();
  await school.answer({ path, data: { valid_type: 2, valid_end_time: 1 } });
  await comeBack();
  expect(shown()).toBe("index");
});

test("the pages of a class open with its record; its circle is there only when the school has one", async () => {
  await openAsLearner("myClassDetail", { id: 7_000_205 });
  expect(screen.getByText("班主任：周晓棠/许一鸣")).toBeTruthy();
  await press("班级圈子");
  // The number of the class travels twice, as a number in `classId` and as text in `course_id`.
  expect(globalRouter.getCurrentRoute()?.params).toMatchObject({
    ...{ classId: 7_000_205, course_id: "7000205", className: "新教师试讲陪练班", group_id: 205 },
    classInfo: { valid_type: 2, courses_count: 2 },
  });

  await act(async () => {
    globalRouter.goBack();
    globalStore.configStore.setConfigs({
      project_common_setting: { switch_community_module: "1" },
    });
  });
  await wait(1000);
  // Seeing the homework entry first proves that the page is drawn, so the missing circle isn't
  // just an empty screen.
  expect(screen.getByText("班级作业")).toBeTruthy();
  expect(screen.queryByText("班级圈子")).toBeNull();
});

test("announcements roll past, and the first one stays longer when it comes again", async () => {
  await openAsLearner("myClassDetail", { id: 7_000_205 });
  const titles = [/^试讲日/, "板书练习从第三课开始交", "欢迎加入新教师试讲陪练班"];
  let read = "";
  for (let time = 0; time < 10_000; time += 500) {
    read += titles.findIndex((title) => screen.queryByText(title));
    await wait(500);
  }
  // Each digit is the index of the title seen in one sample, and no title would add "-1", which
  // the pattern refuses. A stay of 2000 ms gives 4 samples of 500 ms. The first title's second
  // stay of 3100 ms gives 6 or 7.
  expect(read).toMatch(/^0+1{4}2{4}0{6,7}1/);
});

test("a class doesn't wait for its announcements, and shows them when they come", async () => {
  const { school } = openStores();
  await signIn(school);
  await school.answer({ path: "api/app/announcement/list", delay: 2500 });
  await openScreen("myClassDetail", { id: 7_000_205 });
  await wait(1000);
  expect([screen.queryByText("班级作业"), screen.queryByText(/^试讲日/)]).toEqual([
    expect.anything(),
    null,
  ]);
  // Now 3000 ms have passed, more than the delay of 2500.
  await wait(2000);
  expect(screen.getAllByText(/^试讲日/)).not.toHaveLength(0);
});

test("after buying a class the learner is asked on its page to sign the contract", async () => {
  const { school } = openStores();
  await signIn(school);
  // The order is sent before the page exists and is handed over once the page takes it.
  contractAlert.send({ order_id: 31, orderType: OrderTypeEnum.CLASSES });
  await openScreen("myClassDetail", { id: 7_000_205 });
  const asked = await school.requests("POST", "/api/app/contract-sign/sign");
  expect(asked.map(({ body }) => body)).toEqual([{ order_id: 31, content_type: 2 }]);
});

test("a class that can't be loaded says so, and the learner can try again", async () => {
  const { school } = openStores();
  await signIn(school);
  // Only the announcements are refused, not the record: the page gives them a moment, and a
  // refusal within it fails the whole load.
  await school.answer({ path: "api/app/announcement/list", code: 201, msg: "班级正在整理" });
  await openScreen("myClassDetail", { id: 7_000_205 });
  await wait(5000);
  expect(screen.getByText("班级正在整理")).toBeTruthy();
  await press("重试");
  expect(screen.getByText("新教师试讲陪练班")).toBeTruthy();
});
