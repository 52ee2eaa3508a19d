/*
 * Searches by a name on two routes as a learner, and expects the route to stay while the heading
 * of the results quotes the name.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { openAsLearner, press, shown } from "../../shell/testApp";

test.each([
  ["appointment", "搜索名师"],
  ["periodAppointment", "搜索约课讲师"],
] as const)("%s is filtered by a name", async (route, box) => {
  await openAsLearner(route);
  await press(box);
  await fireEvent.changeText(screen.getByPlaceholderText("请输入内容"), "周");
  await press("搜索");
  expect(shown()).toBe(route);
  expect(screen.getByText('"周"搜索结果')).toBeTruthy();
});
