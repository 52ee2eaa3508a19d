import { fireEvent, screen } from "@testing-library/react-native";
import { registerFeature } from "../../../core/feature";
import { globalRouter } from "../../../core/router/RouterManager";
import { features } from "../../../shell/features";
import { openHome } from "../testHome";
import IndexHomeScreen from "./IndexHomeScreen";

beforeAll(() => features.forEach(registerFeature));
afterEach(() => jest.useRealTimers());

test("phones show the way to the mini programs", async () => {
  const others = Array.from({ length: 13 }, (_, index) => [index + 2, null]);
  await openHome({ floors: Object.fromEntries(others) }, { index: IndexHomeScreen });
  const push = jest.spyOn(globalRouter, "push").mockReturnValue();
  const entry = await screen.findByRole("button", { name: "小程序" }, { timeout: 9000 });
  expect(screen.getByText("两小时看懂新版初级会计大纲")).toBeVisible();
  await fireEvent.press(entry);
  expect(push).toHaveBeenCalledWith("miniProgram");
});
