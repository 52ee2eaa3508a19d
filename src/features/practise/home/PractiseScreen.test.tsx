/*
 * Runs the practice home inside the whole app against a school whose answers each test can change,
 * delay or refuse. Most tests go through open, which signs in, applies the changes and then shows
 * the page; they go on by tapping texts and looking at the screen, the route or the requests that
 * the school received. Waits let delayed answers and page changes happen before anything is
 * checked.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { overlays } from "../../../core/dialogs/overlays";
import { sendEvent } from "../../../core/events/EventListenerHelper";
import { globalRouter } from "../../../core/router/RouterManager";
import { CampusBean } from "../../../school/campus/CampusStore";
import { globalStore } from "../../../school/globalStore";
import { LoginEvent } from "../../../school/login/loginVocabulary";
import { openStores, signIn } from "../../../school/testStores";
import { has, openScreen, shown, wait } from "../../../shell/testApp";

/**
 * Taps the texts one after another, with a second after each so that its effect is there before
 * the next is looked for.
 */
const press = async (...texts: string[]) => {
  for (const text of texts) {
    // A value such as "公考" can stand both in the strip and in the opened filter; the last match is
    // the one in the filter. Without any match getAllByText throws, and the test fails there.
    await fireEvent.press(screen.getAllByText(text).at(-1) ?? screen.getByText(text));
    await wait(1000);
  }
};

type School = ReturnType<typeof openStores>["school"];

/**
 * The order matters: prepare runs before the page opens, so that its answers already meet the
 * first requests.
 */
async function open(prepare?: (school: School) => Promise<unknown>) {
  const { school } = openStores();
  await signIn(school);
  await prepare?.(school);
  await openScreen("practise");
  // Drops what was asked while opening, so that later checks see just the requests that the test
  // itself causes.
  await school.forgetRequests();
  return school;
}

/**
 * Names all three keys, since a mode with a key that the settings leave out isn't offered:
 * setting("point_practise") gives "1" to that one and 0 to the other two.
 */
const setting = (...on: string[]) => ({
  practice_setting: {
    module_setting: ["random_practise", "special_practise", "point_practise"].map((module_key) => ({
      module_key,
      status: on.includes(module_key) ? "1" : 0,
    })),
  },
});

// The last column is a text that must be visible without a tap. With points alone the store
// changes to that tree by itself, hence "会计基础"; with neither tree it asks for none and the list is
// empty.
test.each([
  ["nothing said", {}, ["AI刷题", "AI组卷", "真题套卷", "分阶刷题", "专项刷题"], "第一阶段 打基础"],
  ["points alone", setting("point_practise"), ["专项刷题"], "会计基础"],
  ["nothing switched on", { practice_setting: { module_setting: [] } }, [], "暂无刷题"],
  ["no tree", setting("random_practise"), ["AI刷题"], "暂无刷题"],
])("the school decides on the modes: %s", async (_, data, offered, row) => {
  await open((school) => school.answer({ path: "/api/app/config/practice_setting", data }));
  const modes = ["AI刷题", "AI组卷", "真题套卷", "错题集", "收藏夹", "分阶刷题", "专项刷题"];
  // The wrong answers and the favourites are expected in every case, whatever the settings say.
  expect(modes.filter(has)).toEqual(
    modes.filter((mode) => offered.includes(mode) || mode === "错题集" || mode === "收藏夹"),
  );
  expect(has(row)).toBe(true);
});

test.each([0, 1])("a campus that can be changed (%d) shows it", async (is_cross_school_buy) => {
  await open((school) => school.change({ config: { common_setting: { is_cross_school_buy } } }));
  expect(screen.getByText(/校区/).props.children).toMatch(is_cross_school_buy ? / >$/ : /校区$/);
  // The flag doubles as the number of buttons: 0 leaves a plain name, 1 makes it one that can be
  // pressed.
  expect(screen.queryAllByRole("button", { name: /校区/ })).toHaveLength(is_cross_school_buy);
});

test("late answers replace neither the questions of a campus chosen since nor the learner's choice", async () => {
  const path = "/api/app/attribute/4";
  const { school } = openStores();
  await signIn(school);
  // Comes after 3 seconds, when the campus has already changed; the wait of 4 seconds below
  // outlasts it.
  const data = [{ attr: "科目", value: [{ id: 99, name: "旧校区的题" }] }];
  await school.answer({ path, data, delay: 3000 });
  await openScreen("practise");
  const { campusStore } = globalStore;
  await act(async () => campusStore.setCurrentSchool(Object.assign(new CampusBean(), { id: 2 })));
  await wait(4000);
  expect(has("旧校区的题")).toBe(false);

  // A sign-in asks once more.
  await school.answer({ path, delay: 3000 });
  await act(async () => sendEvent(LoginEvent.LoginSuccess));
  await press("公考");
  await wait(4000);
  expect(screen.getByRole("tab", { name: "公考", selected: true })).toBeTruthy();
  // Had the late attributes been applied again, the choice would have fallen back to the first
  // value and the last query would not be "13".
  const asked = await school.requests("GET", "/api/app/special/second");
  expect(asked.at(-1)?.query).toEqual({ attr_val_id: "13" });
});

test("the strip and the filter ask for each attribute that is chosen", async () => {
  const school = await open();
  const asked = async () => (await school.requests("GET", "/api/app/special/second")).at(-1)?.query;
  await press("筛选", "历年真题", "确定");
  // The first value, 11, is chosen from the start, and the filter adds 31 from another attribute.
  expect(await asked()).toEqual({ attr_val_id: "11,31" });
  await press("公考");
  // The strip replaces the value of its own attribute alone, so 31 stays.
  expect(await asked()).toEqual({ attr_val_id: "13,31" });
  // A second tap takes the choice back.
  await press("筛选", "公考", "确定");
  expect(await asked()).toEqual({ attr_val_id: "31" });
  // The strip has no selected value any more; the one that is left belongs to the choice between
  // the two trees.
  expect(screen.queryAllByRole("tab", { selected: true })).toHaveLength(1);
});

test.each([
  ["分阶刷题", "第一阶段 打基础", "practiseSpecial"],
  ["专项刷题", "会计基础", "practisePoint"],
])("%s leads to the questions of its own tree", async (mode, name, page) => {
  await open();
  await press(mode);
  await fireEvent.press(screen.getByLabelText(`进入${name}`));
  await wait(1000);
  expect(shown()).toBe(page);
});

test("where the other tree can't be loaded, the former one isn't shown in its place", async () => {
  const school = await open();
  // The refusal is used up by the first request, so the retry below gets the tree. The error shows
  // because the nodes at hand belong to the stages, not to the points now wanted.
  await school.answer({ path: "/api/app/point/pointList", code: 201, msg: "请稍后再试" });
  await press("专项刷题");
  expect(has("第一阶段 打基础")).toBe(false);
  await press("重试");
  expect(has("会计基础")).toBe(true);
});

// Unlike the failure above, code 203 counts as an answer: the tree is empty, the message becomes a
// toast and no retry is offered.
test("questions that the school doesn't give to this learner say why", async () => {
  await open((school) =>
    school.answer({ path: "/api/app/special/second", code: 203, msg: "请先报名课程" }),
  );
  expect([overlays.toast?.text, has("暂无刷题")]).toEqual(["请先报名课程", true]);
});

test("a question bank without attributes has nothing to show", async () => {
  await open((school) => school.answer({ path: "/api/app/attribute/4", data: [] }));
  expect(has("未配置练习")).toBe(true);
});

test("two quick taps on a mode open one practice", async () => {
  // The delay keeps the first tap's check pending while the second tap arrives.
  const school = await open((slow) =>
    slow.answer({ path: "/api/app/question/checkUserAnswerCount", delay: 300 }),
  );
  const mode = screen.getByText("AI刷题");
  // Pressed directly, because the press helper would wait a second between the taps.
  await fireEvent.press(mode);
  await fireEvent.press(mode);
  await wait(1000);
  const reports = await school.requests("POST", "/api/app/practice/report");
  expect(reports.map(({ body }) => body)).toEqual([{ type: 1, attr_val_id: "11" }]);
  expect(globalRouter.getCurrentRoute()).toMatchObject({
    name: "practiseRandom",
    params: { attr_val_id: "11", report_id: expect.any(Number) },
  });
});

test.each([
  ["AI刷题", "practice/report", []],
  ["AI组卷", "freedom/getQuestionInfo", { question_count_detail: { judge: 0 } }],
])("%s without questions tells so and stays", async (mode, path, data) => {
  await open((school) => school.answer({ path: `/api/app/${path}`, data }));
  await press(mode);
  expect(overlays.toast?.text).toBe("当前没有题目可以练习");
  // Gives a page that opens late the time to show itself.
  await wait(3000);
  expect(shown()).toBe("practise");
});

test("without free answers the modes offer a membership", async () => {
  await open((school) =>
    school.answer({ path: "/api/app/question/checkUserAnswerCount", code: 203, times: 3 }),
  );
  // Each of the three entries uses up one of the three refusals. The stage is entered by the label
  // of its button, the modes by their text.
  for (const mode of ["错题集", "AI组卷", "第三阶段 冲刺"]) {
    await fireEvent.press(
      mode.startsWith("第") ? screen.getByLabelText(`进入${mode}`) : screen.getByText(mode),
    );
    await wait(1000);
    expect(shown()).toBe("practise");
    // Closes the offer, so that the next entry can be tapped.
    await press("取消");
  }
});

test("the last rule of a composed paper is offered again", async () => {
  await open((school) => school.answer({ path: "/api/app/freedom/IsExistRemedied", data: 2 }));
  // Declining the offer still opens the page, with useRule 0.
  await press("AI组卷", "取消");
  expect(globalRouter.getCurrentRoute()).toMatchObject({
    name: "practiseFreedom",
    params: { attr_val_id: "11", useRule: 0 },
  });
});
