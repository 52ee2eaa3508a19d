/*
 * Opens a page as a learner, presses through it by the names a learner reads or hears, and checks
 * that the page itself shows the outcome. The first table expects texts after its last step, the
 * second a marked tab or radio button. Both go through the same finder, and both wait after a
 * press before going on, since a later step may need what an earlier one has opened.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import type { RouteName, RouteParams } from "../core/router/routes";
import { schoolToday } from "../ui/calendar/calendarDates";
import { openAsLearner, wait } from "./testApp";

/** The topmost control of this name, or the topmost text. */
function find(name: string | RegExp) {
  const own = { includeHiddenElements: true };
  // Labels are listed after texts, so a matching label wins over any text, and the last of several
  // labels wins.
  const found = [...screen.queryAllByText(name, own), ...screen.queryAllByLabelText(name, own)];
  return found.at(-1) ?? screen.getByText(name);
}

/**
 * A day other than today, so that the press has something to change: on the 15th it is 16,
 * otherwise 15.
 */
const OTHER_DAY = schoolToday().endsWith("15") ? 16 : 15;

type Step = string | RegExp | { into: string; text: string };

/** A store's test reads what is always fresh. Here somebody looks at the page, which has to hear of each change. */
test.each<[string, RouteName, RouteParams, Step[], (string | RegExp)[]]>([
  [
    "room and seat of an exam",
    "payConfirm",
    { id: 902, type: 24 },
    [
      "参加线下考场",
      "未选择考点-座位  >",
      "杭州滨江校区",
      "下一步",
      "阶梯教室",
      "1-3 可选",
      "1-4 可选",
    ],
    ["1-3 可选", "1-4 已选", "阶梯教室 • 1排4列"],
  ],
  [
    "the area of an address",
    "addressEdit",
    {},
    ["请选择省/市/区/街道", "确定"],
    ["浙江省杭州市上城区"],
  ],
  [
    "the numbers of a composed paper",
    "practiseFreedom",
    { attr_val_id: "11" },
    [
      { into: "试卷名称", text: "周末小测" },
      { into: "答题时间（分钟）", text: "30" },
      "自定义题量与题型",
      "下一步",
      { into: "单选题的题数", text: "2" },
      { into: "判断题的题数", text: "1" },
    ],
    ["共计：3道"],
  ],
  ["the courses of another membership", "vip", {}, ["金穗会员"], ["考研政治冲刺串讲"]],
  [
    "the controls of a film",
    "videoPlay",
    { url: "https://school.test/a.mp4" },
    ["暂停", "静音"],
    ["播放", "打开声音"],
  ],
  [
    "the day of a class",
    "myClassDetail",
    { id: 7_000_205 },
    [new RegExp(`月${OTHER_DAY}日$`)],
    [new RegExp(`^\\d\\d月${OTHER_DAY}号`)],
  ],
])("a press shows at once: %s", async (_, name, params, steps, shown) => {
  await openAsLearner(name, params);
  for (const step of steps) {
    // A regular expression is an object, too, so only the field "into" tells a text to type from a
    // name to press.
    if (typeof step === "object" && "into" in step)
      await fireEvent.changeText(screen.getByLabelText(step.into), step.text);
    else await fireEvent.press(find(step));
    await wait(800);
  }
  for (const text of shown) expect(find(text)).toBeTruthy();
});

test.each<[string, RouteName, RouteParams, string[], "tab" | "radio", RegExp]>([
  ["the day of a booking", "appointment_plan", { id: 2 }, [], "tab", /周日/],
  ["what a teacher teaches", "appointment", {}, ["选择老师条件"], "radio", /财会/],
  ["what is taught by lesson hours", "periodAppointment", {}, ["筛选"], "radio", /阅读/],
  ["a teacher's other reviews", "teacherDetail", { id: 1 }, ["学员评价"], "radio", /计费约课/],
])("a choice is marked at once: %s", async (_, route, params, steps, role, name) => {
  await openAsLearner(route, params);
  for (const step of steps) {
    await fireEvent.press(find(step));
    await wait(800);
  }
  await fireEvent.press(screen.getAllByRole(role, { name }).at(-1) as never);
  await wait(800);
  // Tabs may be marked as selected and radio buttons as checked, so both states are looked up and
  // added together. One match in all is right: none means that the press left no mark.
  const marked = [{ selected: true }, { checked: true }];
  expect(marked.flatMap((state) => screen.queryAllByRole(role, { name, ...state }))).toHaveLength(
    1,
  );
});
