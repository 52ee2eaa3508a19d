/*
 * Tests the class page within the running app, against a test school whose answers and data each
 * test can change. Most tests open the page, press or come back to it, and then compare the page
 * in front, the toast or the visible text. Answers that the page needs on opening have to be set
 * before it opens.
 */
import { act, screen } from "@testing-library/react-native";
import { overlays } from "../../../core/dialogs/overlays";
import { sendEvent } from "../../../core/events/EventListenerHelper";
import { globalRouter } from "../../../core/router/RouterManager";
import { LoginEvent } from "../../../school/login/loginVocabulary";
import { openStores } from "../../../school/testStores";
import {
  comeBack,
  has,
  openAsLearner,
  openScreen,
  press,
  pressBack,
  shown,
  wait,
} from "../../../shell/testApp";

/**
 * The route parameters expected for a class in a flash sale: `id` is the class, `time_discount_id`
 * the sale.
 */
const SALE = { id: 202, type: 19, is_limit_time: 1, time_discount_id: 2 };

// One row for each way the button can go. Classes 206 and 207 stay on their page, and only 207
// explains itself with a toast.
test.each([
  [201, "立即报名", "payConfirm", { id: 201, type: 19, is_limit_time: 0 }, undefined],
  [202, "立即报名", "payConfirm", SALE, undefined],
  [204, "立即学习", "myClassDetail", { id: 7_000_204 }, undefined],
  [206, "售罄", "classesDetail", { id: 206 }, undefined],
  [207, "联系客服报名", "classesDetail", { id: 207 }, "请联系客服购买"],
])("the button of class %d, %s, leads to %s", async (id, text, name, params, toast) => {
  await openAsLearner("classesDetail", { id });
  await press(text);
  // `toMatchObject` compares just the parameters listed, so further ones such as `isEntityGoods`
  // don't fail the test.
  expect(globalRouter.getCurrentRoute()).toMatchObject({ name, params });
  expect(overlays.toast?.text).toBe(toast);
});

test("a learner whose study group isn't known yet finds it among their classes", async () => {
  const school = await openAsLearner("home");
  // Bought, but with a `min_class_id` of 0: there is no study group to open, so the button has to
  // fall back to the list.
  const info = { id: 204, name: "冲刺班", has_buy: 1, min_class_id: 0 };
  await school.answer({ path: "api/app/stateSchool/class/show/204", data: { info } });
  await act(async () => globalRouter.redirect("classesDetail", { id: 204 }));
  await wait(1000);
  await press("立即学习");
  expect(shown()).toBe("myClasses");
});

test("the page of a class that is over closes, unless the learner has gone on meanwhile", async () => {
  const school = await openAsLearner("classesDetail", { id: 208 });
  expect([shown(), overlays.toast?.text]).toEqual(["index", "该班级已过期 ~"]);

  // The answer takes 3000 ms and the learner leaves after 1000. The last wait ends at about 4000,
  // when the late answer is in and must not move the learner away from the messages.
  await school.answer({ path: "api/app/stateSchool/class/show/208", delay: 3000 });
  await act(async () => globalRouter.redirect("classesDetail", { id: 208 }));
  await wait(1000);
  await act(async () => globalRouter.redirect("messageList"));
  await wait(3000);
  expect(shown()).toBe("messageList");
});

test("a class that ends below another page closes when the learner comes back to it, and the other page stays", async () => {
  const { school } = openStores();
  await openScreen("classesDetail", { id: 202 });
  await act(async () => globalRouter.redirect("courseDetail", { id: 114 }));
  await wait(1000);
  // With `valid_type` 2 the class lasts until `valid_time`, and second 1 of Unix time is long
  // past. The class thus ends while the course page lies above it.
  await school.change({ classes: { 202: { valid_type: 2, valid_time: 1 } } });
  await act(async () => sendEvent(LoginEvent.LoginSuccess));
  await wait(1000);
  // The class page mustn't navigate while it is covered; it closes after the way back, as the last
  // check shows.
  expect(shown()).toBe("courseDetail");
  await act(async () => globalRouter.goBack());
  await wait(1000);
  expect([shown(), overlays.toast?.text]).toEqual(["index", "该班级已过期 ~"]);
});

// Opens the stores without a learner. Class 206 is the sold-out one, whose button does nothing for
// somebody signed in.
test("a visitor signs in first, even if all places are taken", async () => {
  openStores();
  await openScreen("classesDetail", { id: 206 });
  await press("售罄");
  expect(shown()).toBe("login");
});

test("a page stays when the school doesn't answer any more, and says when the class is gone", async () => {
  // The page must be loaded before the school fails, since the test is about content that is
  // already there.
  const school = await openAsLearner("classesDetail", { id: 201 });
  await school.answer({
    path: "api/app/stateSchool/class/show/201",
    status: 502,
    text: "Bad gateway",
  });
  await comeBack();
  expect(screen.getByText("初级会计全科无忧班")).toBeTruthy();

  // The class is now gone from the school. The reason appears, yet the content loaded before stays
  // readable beside it.
  await school.change({ classes: { 201: null } });
  await comeBack();
  expect(screen.getByText("班级不存在或已下架")).toBeTruthy();
  expect(screen.getByText("初级会计全科无忧班")).toBeTruthy();
});

// For code 203 the page shows its own wording and not the school's `no`; a 502 is reported as a
// network problem.
test.each([
  [{ code: 203, msg: "no" }, "班级不存在"],
  [{ status: 502, text: "" }, "你的手机网络出问题啦~"],
])("a class that isn't shown since the school answers %j says why", async (reply, reason) => {
  const { school } = openStores();
  await school.answer({ path: "api/app/stateSchool/class/show/201", ...reply });
  await openScreen("classesDetail", { id: 201 });
  expect(screen.getByText(reason)).toBeVisible();
});

test("a class that only learners may see asks for the sign-in", async () => {
  const { school } = openStores();
  const path = "api/app/stateSchool/class/show/201";
  await school.answer({ path, code: 202, msg: "登录已过期", times: 9 });
  await openScreen("classesDetail", { id: 201 });
  // Leaves the sign-in page without signing in. The class page below must then ask for the sign-in
  // and not claim that the class doesn't exist.
  await pressBack();
  await wait(1000);
  expect([shown(), has("班级不存在"), has("请先登录")]).toEqual(["classesDetail", false, true]);
});
