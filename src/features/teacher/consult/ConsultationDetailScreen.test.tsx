/*
 * Tests that the page of a question works when it is opened from an address. One test turns the
 * route of an opened question into a path and back and follows the result; the other follows a
 * link that carries a false record.
 */
import { act, screen } from "@testing-library/react-native";
import { pathOf, resolvePath } from "../../../core/router/linkPaths";
import { globalRouter } from "../../../core/router/RouterManager";
import { openAsLearner, press, wait } from "../../../shell/testApp";

test("a question that is too long for an address is there when a browser loads its page anew", async () => {
  // 7 characters times 43 make 301, and percent-encoded each takes nine, so the text alone would
  // add 2709 to an address.
  const details = "如何准备考试？".repeat(43);
  const school = await openAsLearner("home");
  await school.change({ consultations: { 7: { details } } });
  await act(async () => globalRouter.redirect("consultingCenter", { id: 2 }));
  await wait(1000);
  await press(details);
  const { name = "", params } = globalRouter.getCurrentRoute() ?? {};
  const kept = resolvePath(pathOf(name, params));
  // An id read out of a path is text, hence "7" and not 7.
  expect(kept).toMatchObject({ name: "consultationDetail", params: { id: "7" } });
  await act(async () => globalRouter.follow("consultationDetail", kept?.params, "replace"));
  await wait(1000);
  expect(screen.getByText(details)).toBeVisible();
});

test("a link shows the school's question and answer, not its own", async () => {
  await openAsLearner("home");
  // Older links hold the whole record, and no ids beside it.
  const data = { id: 1, teacher_id: 1, is_recover: 2, details: "假的问题" };
  const link = `h5/consultation_detail?data=${encodeURIComponent(JSON.stringify(data))}`;
  const { params } = resolvePath(link) ?? {};
  await act(async () => globalRouter.follow("consultationDetail", params));
  await wait(1000);
  expect(screen.getByText(/^先学实务。/)).toBeVisible();
  // The link's record may only say which question to look up; its own text must not appear.
  expect(screen.queryByText("假的问题")).toBeNull();
});
