/*
 * Checks how a package's sale state shapes its page: the mark on the paper, the footer, and where
 * a press leads. The first tests replace the school's answer with a package of a given state; the
 * later ones use packages the simulated school already has and go through unlocking or on to the
 * checkout.
 */
import { screen } from "@testing-library/react-native";
import { globalRouter } from "../../../core/router/RouterManager";
import { openStores, signIn } from "../../../school/testStores";
import { openAsLearner, openScreen, press, shown } from "../../../shell/testApp";

/**
 * Opens a package with a single paper, in which only `show` differs from test to test.
 */
async function openPackage(show: object) {
  const { school } = openStores();
  await signIn(school);
  const exam = [{ id: 14002, name: "考前十题", practiceNum: 7 }];
  const data = { id: 1104, name: "热身", description: "每晚十题", exam, show };
  await school.answer({ path: "/api/app/practice/package/1104", data });
  await openScreen("practisePaperDetail", { id: 1104 });
  return school;
}

test.each([
  [1, "尚未解锁", "立即解锁"],
  [2, "尚未解锁", "立即解锁"],
  [3, "尚未解锁", "19.9元 立即解锁"],
  [4, "立即练习", null],
  [5, "暂不开放", null],
  [6, "尚未解锁", "立即解锁"],
  [7, "立即练习", null],
  [8, null, null],
])("sale state %i: the paper says %s, the footer %s", async (type, paper, footer) => {
  await openPackage({ type, price: 990, original_price: 1990 });
  // Each of the two marks must appear once if it is the expected one and otherwise not at all. In
  // states 5 and 8 neither appears.
  for (const text of ["尚未解锁", "立即练习"])
    expect(screen.queryAllByText(text)).toHaveLength(text === paper ? 1 : 0);
  // The pattern is tied to the end of the text, so it finds the button with or without a price
  // before it. Where there is no footer the result is null.
  expect(screen.queryByText(/立即解锁$/)?.props.children ?? null).toBe(footer);
  await press("考前十题");
  // The paper opens only where it can be practised. In the other states the press leaves the
  // learner on the package's page.
  expect(shown()).toBe(paper === "立即练习" ? "practisePaperInfo" : "practisePaperDetail");
});

test.each([
  [990, "会员价"],
  [0, "会员免费"],
])("a package that costs members %i says so", async (price, mark) => {
  await openPackage({ type: 6, price, original_price: 1990 });
  // The pattern matches both marks, so a list of exactly one also proves that the other is
  // missing.
  expect(
    screen.getAllByLabelText(/^会员(价|免费)$/).map(({ props }) => props["aria-label"]),
  ).toEqual([mark]);
});

test("a free package is the learner's at once, and leads to its papers", async () => {
  await openAsLearner("practisePaperDetail", { id: 1102 });
  await press("立即解锁");
  // This press works only because the package was loaded again after unlocking; a locked paper
  // wouldn't open.
  await press("初级会计实务·考前十题");
  expect(screen.getByText("作答时长：不限")).toBeTruthy();
  await press("进入练习");
  // A `limit_time` of 0 goes with the unlimited time shown before. The report's id comes from the
  // school, so just its type is checked.
  expect(globalRouter.getCurrentRoute()).toMatchObject({
    name: "practisePaperQuestion",
    params: { limit_time: 0, report_id: expect.any(Number) },
  });
});

test("any other package goes to the checkout", async () => {
  await openAsLearner("practisePaperDetail", { id: 1103 });
  // The same kind of button press as for a free package, but here it leads to the payment page
  // with the package's id.
  await press("19.9元 立即解锁");
  expect(globalRouter.getCurrentRoute()).toMatchObject({
    name: "payConfirm",
    params: { id: 1103, type: 21 },
  });
});
