/*
 * Drives the overviews of mistakes and favourites against a simulated school and checks both the
 * requests sent and what the learner sees. Most tests open a page as a signed-in learner and press
 * texts on it; one works on the store alone to control the order of answers. Delayed or failing
 * answers are set up before the action that meets them.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { overlays } from "../../../core/dialogs/overlays";
import { globalRouter } from "../../../core/router/RouterManager";
import { openStores, signIn } from "../../../school/testStores";
import { openAsLearner, press, shown, wait } from "../../../shell/testApp";
import { PractiseMistakeStore } from "./PractiseMistakeStore";

/**
 * The wait outlasts the 1500 ms count and the 2000 ms spin, so tests find the final numbers.
 */
async function open(name: "practiseMistake" | "practiseCollection") {
  const school = await openAsLearner(name);
  await wait(2500);
  return school;
}

test("mistakes are grouped as the learner likes, and opened by group", async () => {
  const school = await open("practiseMistake");
  // Returns the bodies of all grouping requests so far, so the list grows from one check to the
  // next.
  const asked = async () => {
    const requests = await school.requests("POST", "/api/app/myExam/errorRecord");
    return requests.map(({ body }) => body);
  };
  await press("按知识点分类", "按真题套卷");
  expect(await asked()).toEqual([{ type: 1 }, { type: 2 }]);
  // The bar and the menu now carry the same text: the first press opens the menu, the second picks
  // the present grouping. The count stays at 2 because the store ignores that choice.
  await press("按真题套卷", "按真题套卷");
  expect(await asked()).toHaveLength(2);
  await press("省考行测真题精编");
  expect(globalRouter.getCurrentRoute()).toMatchObject({
    name: "practiseMistakeQuestion",
    params: { id: 14004, data_type: 2 },
  });
});

test("where another grouping can't be loaded, the present one stays", async () => {
  const school = await open("practiseMistake");
  // Set up after the page has opened, so it is the regrouping that fails. The store then returns
  // to the grouping on display, and the bar shows its former label again.
  await school.answer({ path: "/api/app/myExam/errorRecord", code: 201, msg: "请稍后再试" });
  await press("按知识点分类", "按真题套卷");
  expect(screen.getByText("按知识点分类")).toBeTruthy();
});

test("the learner can have mistakes removed once they are answered right", async () => {
  const school = await open("practiseMistake");
  // The button holds just an icon, so it is found by its label.
  await fireEvent.press(screen.getByLabelText("移除设置"));
  await wait(500);
  await press("巩固作答正确后，自动移除");
  expect(overlays.toast?.text).toBe("设置成功");
  const [saved] = await school.requests("POST", "/api/app/myExam/rightRemove");
  expect(saved?.body).toEqual({ auto_remove_qb_wrong: 2 });
});

test("late answers replace neither newer ones nor what the learner has chosen since", async () => {
  const { school } = openStores();
  await signIn(school);
  // Slow enough for a later request to overtake. The setting's answer overrides `times` with 2, as
  // both loads ask for it.
  const late = { delay: 100, times: 1 };
  const data = { auto_remove_qb_wrong: 1 };
  await school.answer({
    method: "GET",
    path: "api/app/myExam/rightRemove",
    data,
    ...late,
    times: 2,
  });
  // Only the first request for groups gets the late 99. The second one gets the school's usual
  // answer, 11.
  await school.answer({ path: "api/app/myExam/errorRecord", data: { question_num: 99 }, ...late });
  const store = new PractiseMistakeStore();
  const first = store.load();
  // Saving starts while the first load is under way, and the second load asks before the saving is
  // done. Both late answers say 1 and must not replace the chosen 2.
  await Promise.all([store.setCurRemoveConfig(2), store.load()]);
  await first;
  // `load` doesn't wait for the setting, so its late answers have to be awaited separately before
  // the check.
  await school.settled();
  expect([store.curRemoveConfig, store.data.question_num]).toEqual([2, 11]);
});

test("cleared favourites are gone at once", async () => {
  await open("practiseCollection");
  expect(screen.getByText("6")).toBeTruthy();
  await press("清空收藏", "确定");
  // Leaves time for the number to count down from 6 to 0.
  await wait(2000);
  expect(screen.getByText("0")).toBeTruthy();
  expect(screen.getByText("暂无收藏")).toBeTruthy();
  // With nothing left to open, the button leads nowhere and the same page stays.
  await press("查看收藏");
  expect(shown()).toBe("practiseCollection");
});

test("a mistake leaves the list even if the school removes it only after the learner has gone back", async () => {
  const school = await open("practiseMistake");
  await press("巩固错题");
  // The removal takes 3000 ms, so the learner is back on the overview before it is done. After
  // 1000 ms the group still has 4 questions; another 3000 ms later the page has renewed itself and
  // shows 3.
  await school.answer({ path: "/api/app/myExam/quesRemove", delay: 3000 });
  await fireEvent.press(screen.getByLabelText("移出错题集"));
  await act(async () => globalRouter.goBack());
  await wait(1000);
  expect(screen.getByText("4道")).toBeTruthy();
  await wait(3000);
  expect(screen.getByText("3道")).toBeTruthy();
});
