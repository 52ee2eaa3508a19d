import { fireEvent, screen } from "@testing-library/react-native";
import { globalRouter } from "../core/router/RouterManager";
import type { RouteName } from "../core/router/routes";
import { CalendarSyncHelper } from "../school/calendar/CalendarSyncHelper";
import { openAsLearner, pressBack, wait } from "./testApp";

jest.spyOn(CalendarSyncHelper, "saveCalendarDatas").mockResolvedValue();

const count = (name: string) => screen.queryAllByLabelText(name).length;

test.each<[RouteName, string, string]>([
  ["schedule", "课次状态", "课次状态"],
  ["smallVideo", "筛选", "知识点"],
  ["study", "课程分类", "课程菜单"],
])("the back key closes what covers %s, and then leaves it", async (page, button, panel) => {
  await openAsLearner(page);
  const before = count(panel);
  await fireEvent.press(screen.queryByText(button) ?? screen.getByLabelText(button));
  await wait(1000);
  expect(count(panel)).toBe(before + 1);
  await pressBack();
  await wait(1000);
  expect([globalRouter.getCurrentRoute()?.name, count(panel)]).toEqual([page, before]);
  await pressBack();
  await wait(1000);
  expect(globalRouter.getCurrentRoute()?.name).not.toBe(page);
});
