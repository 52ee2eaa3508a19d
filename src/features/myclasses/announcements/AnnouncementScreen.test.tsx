/*
 * Opens an announcement whose content is an empty string and expects the empty-state text.
 */
import { screen } from "@testing-library/react-native";
import { openAsLearner } from "../../../shell/testApp";

test("an announcement without a text says so", async () => {
  await openAsLearner("myAnnoucementDetail", { title: "停课通知", content: "" });
  expect(screen.getByText("暂无数据")).toBeTruthy();
});
