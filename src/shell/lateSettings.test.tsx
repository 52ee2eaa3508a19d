import { act, screen } from "@testing-library/react-native";
import { globalRouter } from "../core/router/RouterManager";
import { configGroups } from "../school/config/ConfigStore";
import { openStores, signIn } from "../school/testStores";
import { openApp, wait } from "./testApp";

test.each([
  ["the list of courses", "会员免费", () => globalRouter.redirect("courseList")],
  ["an order", "查看物流", () => globalRouter.redirect("orderDetail", { order_id: 3 })],
  ["what may be promoted", "热门班级", () => globalRouter.redirect("distributeGoods")],
  ["its filter", "类型", () => globalRouter.redirect("distributeGoodsList", { type: 0 })],
])("%s shows %s, though the settings that bring it come last", async (_, text, open) => {
  const { school } = openStores();
  await signIn(school);
  const path = `api/app/config/${configGroups()}`;
  await school.answer({ path, delay: 5000 });
  await openApp();
  await wait(1000);
  await act(async () => globalRouter.replace("home"));
  await wait(100);
  await act(async () => open());
  await wait(2000);
  expect(screen.queryByText(text)).toBeNull();
  await wait(3000);
  expect(screen.getAllByText(text).length).toBeGreaterThan(0);
  expect(await school.requests("GET", `/${path}`)).toHaveLength(1);
});
