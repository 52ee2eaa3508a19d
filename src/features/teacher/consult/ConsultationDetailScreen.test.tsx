import { act, screen } from "@testing-library/react-native";
import { pathOf, resolvePath } from "../../../core/router/linkPaths";
import { globalRouter } from "../../../core/router/RouterManager";
import { openAsLearner, press, wait } from "../../../shell/testApp";

test("a question that is too long for an address is there when a browser loads its page anew", async () => {
  const details = "如何准备考试？".repeat(43);
  const school = await openAsLearner("home");
  await school.change({ consultations: { 7: { details } } });
  await act(async () => globalRouter.redirect("consultingCenter", { id: 2 }));
  await wait(1000);
  await press(details);
  const { name = "", params } = globalRouter.getCurrentRoute() ?? {};
  const kept = resolvePath(pathOf(name, params));
  expect(kept).toMatchObject({ name: "consultationDetail", params: { id: "7" } });
  await act(async () => globalRouter.follow("consultationDetail", kept?.params, "replace"));
  await wait(1000);
  expect(screen.getByText(details)).toBeVisible();
});
