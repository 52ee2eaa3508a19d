/*
 * Opens the study screen in the test app with prepared replies and checks what the learner sees
 * and which requests go out. Most tests start with openCourses, which signs in, prepares the list
 * and opens the screen. The payment tests instead send their message before the screen exists,
 * because they check that it is still received afterwards.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { globalRouter } from "../../../core/router/RouterManager";
import { CalendarSyncHelper } from "../../../school/calendar/CalendarSyncHelper";
import { globalStore } from "../../../school/globalStore";
import { contractAlert } from "../../../school/order/contractAlert";
import { OrderTypeEnum } from "../../../school/order/orderVocabulary";
import { coursePaid } from "../../../school/study/studyVocabulary";
import { openStores, signIn } from "../../../school/testStores";
import { openScreen, press, shown, wait } from "../../../shell/testApp";

/**
 * Replaced for all tests here, so that no real calendar is written. The first test also reads its
 * calls.
 */
const sync = jest.spyOn(CalendarSyncHelper, "saveCalendarDatas").mockResolvedValue();

/**
 * A valid course without an end, from which a test departs through fields. They are spread last,
 * so they win over the defaults.
 */
const course = (id: number, fields: object) => ({
  course_id: id,
  title: `课程${id}`,
  course_type: 1,
  section_num: 3,
  progress_rate: "0.00",
  valid_status: 1,
  valid_end_time: "长期有效",
  is_buy_order: 1,
  ...fields,
});

/**
 * Opens the screen with these courses under kind 1 and no classes. Replies must be prepared before
 * openScreen, which already sets off the loading.
 */
async function openCourses(courses: object[], params?: object) {
  const { school } = openStores();
  await signIn(school);
  const typeNum = [
    { type: 1, name: "课程", num: courses.length },
    { type: 2, name: "班级", num: 0 },
  ];
  // The reply serves two requests, so a second loading of the list still finds the same courses.
  await school.answer({
    path: "api/app/myStudy/1",
    data: { typeNum, courseList: courses },
    times: 2,
  });
  await openScreen("study", { ...params });
  return school;
}

test("only the kinds that the learner owns have tabs, and a course tells how long it lasts", async () => {
  await openCourses([
    course(1, {}),
    course(2, { valid_end_time: "2027.01.02", end_days: 5 }),
    course(3, { valid_end_time: "2027.01.02", end_days: 1 }),
    course(4, { valid_end_time: "2026.01.02", valid_status: 2 }),
  ]);
  // Kind 1 has num 4 and kind 2 has num 0, and the store drops kinds with 0, so one tab is left.
  expect(screen.getAllByRole("tab")).toHaveLength(1);
  // The screen was opened by a signed-in learner, so the calendar is written on mounting, with the
  // announcement on.
  expect(sync).toHaveBeenCalledWith(true);
  expect(screen.getByText("长期有效")).toBeTruthy();
  expect(screen.getByText("2027.01.02 (还有5天到期)")).toBeTruthy();
  // With end_days 1 the text says tomorrow instead of counting days, as it does for 5.
  expect(screen.getByText("2027.01.02 (明天到期)")).toBeTruthy();
  expect(screen.getByText("2026.01.02到期")).toBeTruthy();
});

test("a learner without courses sees that there are none, and is led to those of the school", async () => {
  await openCourses([]);
  // The only kinds have num 0 here, so the store keeps no tabs and the empty state takes the place
  // of the lists.
  expect(screen.queryAllByRole("tab")).toEqual([]);
  expect(screen.getByText("暂无数据")).toBeTruthy();
  await press("去选课");
  expect(shown()).toBe("courseList");
});

test("hidden courses are shown again one by one, and none comes back into the list", async () => {
  // As a text, which it is after a reload in a browser.
  const school = await openCourses([course(116, {}), course(117, {})], { type: "1" });
  expect(screen.getByText("已隐藏课程")).toBeTruthy();
  // Takes the first row back and confirms the question. The rows are looked up anew on each call,
  // since the list may have changed in between.
  const takeBack = async () => {
    const [first] = screen.getAllByText("取消隐藏");
    await fireEvent.press(first as NonNullable<typeof first>);
    await wait(0);
    await press("确定");
  };
  const removal = { path: "api/app/myStudy/course/116", method: "DELETE" };
  // The school refuses with a code of its own, so the course is still hidden and both rows must
  // stay.
  await school.answer({ ...removal, code: 201, msg: "请稍后" });
  await takeBack();
  expect(screen.getAllByText("取消隐藏")).toHaveLength(2);

  // Without an answer the course may no longer be hidden all the same.
  await school.forgetRequests();
  await school.answer({ ...removal, status: 502 });
  const list = { typeNum: [{ type: 1, name: "课程", num: 1 }], courseList: [course(117, {})] };
  // The delay leaves time to see that the row goes at once, before the new list has arrived.
  await school.answer({ path: "api/app/myStudy/1", data: list, delay: 3000 });
  await takeBack();
  expect(screen.getAllByText("取消隐藏")).toHaveLength(1);
  await wait(3000);
  // Checked again after the new list is in, since a reload could bring the removed row back.
  expect(screen.queryByText("课程116")).toBeNull();
  expect(screen.getAllByText("取消隐藏")).toHaveLength(1);
  expect(await school.requests("GET", "/api/app/myStudy/1")).toHaveLength(2);
});

test("the contract of an order that was paid before the page opened is asked for once", async () => {
  const { school } = openStores();
  await signIn(school);
  // Sent while no screen is listening. The screen takes it when it mounts.
  contractAlert.send({ order_id: 31, orderType: OrderTypeEnum.COURSE });
  await openScreen("study");
  const asked = await school.requests("POST", "/api/app/contract-sign/sign");
  // Comparing the whole array also proves that there was exactly one request.
  expect(asked.map(({ body }) => body)).toEqual([{ order_id: 31, content_type: 1 }]);
});

test("after a payment the school's poster shows even if the settings come later", async () => {
  const { school } = openStores();
  // Empty settings at first, so the screen mounts without a poster and doesn't yet take the
  // payment message.
  await school.answer({ path: "api/app/systemSet/available/oauthConfig", data: {} });
  await signIn(school);
  coursePaid.send(undefined);
  await openScreen("study");
  const mpLogin = { mp_switch: 1, mp_poster: "poster.png" };
  // The settings now switch the poster on, which makes the screen's effect run again and take the
  // message that was sent earlier.
  await act(async () => globalStore.configStore.setOAutoConfig({ mpLogin }));
  await wait(1000);
  expect(screen.getByLabelText(/^二维码/)).toBeTruthy();
});

test("the menu opens another list, and does nothing for the one that is open", async () => {
  await openCourses([course(1, {})]);
  await fireEvent.press(screen.getByLabelText("课程分类"));
  const push = jest.spyOn(globalRouter, "push");
  // The text may stand in several places, so each is pressed. Choosing the open list returns
  // before the menu is closed, which is why the next entry can still be pressed.
  for (const text of screen.getAllByText("我的课程")) await fireEvent.press(text);
  expect(push).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByText("过期课程"));
  expect(push).toHaveBeenCalledWith("study", { type: 2 });
  expect(shown()).toBe("study");
});

test("the study tab, which has no title bar, has a menu that leads to the hidden courses, too", async () => {
  const { school } = openStores();
  await signIn(school);
  await openScreen("home");
  await press("学习");
  // The button is there only once the store has taken an answer, because the screen waits for
  // loads to rise above 0.
  await fireEvent.press(screen.getByLabelText("课程菜单"));
  await press("隐藏课程");
  expect(shown()).toBe("study");
  expect(screen.getByText("已隐藏课程")).toBeTruthy();
});
