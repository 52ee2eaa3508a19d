import { fireEvent, screen } from "@testing-library/react-native";
import { openStores } from "../../../school/testStores";
import { openScreen, shown } from "../../../shell/testApp";

test("phones show the way to the mini programs", async () => {
  const others = Array.from({ length: 13 }, (_, index) => [index + 2, null]);
  await openStores().school.change({ floors: Object.fromEntries(others) });
  await openScreen("home");
  const entry = await screen.findByRole("button", { name: "小程序" });
  expect(screen.getByText("两小时看懂新版初级会计大纲")).toBeVisible();
  await fireEvent.press(entry);
  expect(shown()).toBe("miniProgram");
});
