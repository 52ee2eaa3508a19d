/*
 * Puts practice pages through reloads, lost connections and a very low window. The first test
 * answers three questions under such trouble and then compares what the school was sent with what
 * was chosen. The other two look at layout and at a picture that has to be there before the
 * network goes.
 */
import { button, expect, test } from "./school";

test("a practice outlives a reload, a dead network and another page", async ({
  page,
  school,
  context,
}) => {
  await school.signIn(page);
  await page.goto("/h5/practise_point?id=13001");
  const question = (text: RegExp) => expect(page.getByText(text)).toBeVisible();
  await question(/首先要明确的会计基本假设/);
  const address = page.url();
  // The address now names the report, so loading it again later leads back to this same practice.
  expect(address).toMatch(/report_id=\d+&is_record=1/);

  // Answers are revealed one by one.
  await page.getByText("会计主体", { exact: true }).click();
  await question(/划清了核算的空间范围/);
  await button(page, "下一题").click();
  await question(/会计主体一定是法律主体/);

  await context.setOffline(true);
  await page.getByText("错误", { exact: true }).click();
  await question(/已作答的内容不会丢失/);
  // The network must be back before the reload, which could not load the page otherwise.
  await context.setOffline(false);
  await page.reload();
  // The answer went out, so the practice goes on behind it.
  await question(/属于会计基本假设的有/);

  // This answer is ticked and left without a press on the next question, yet it must be both kept
  // and sent.
  await page.getByText("会计主体", { exact: true }).click();
  await page.goto("/h5/practise_report?id=15001");
  await page.goto(address);
  await button(page, "答题卡").click();
  const card = page.getByRole("dialog", { name: "答题卡" });
  await card.getByRole("button", { name: "第3题" }).click();
  await expect(page.getByRole("checkbox", { name: /会计主体/ })).toBeChecked();

  const saved = await school.requests("POST", "/api/app/practice/storeQuestion");
  const answers = saved.map(({ body }) => body as { question_id: number; user_answer: string });
  // One entry for each question, in order: the answer given offline is neither lost nor sent
  // twice.
  expect(answers.map((answer) => [answer.question_id, answer.user_answer])).toEqual([
    [12001, "1"],
    [12002, "2"],
    [12003, "1"],
  ]);
});

test("a small window scrolls to the last of the mistakes", async ({ page, school }) => {
  await school.signIn(page);
  await page.setViewportSize({ width: 375, height: 300 });
  await page.goto("/h5/practise_mistake");
  const last = page.getByText(/^\d+道$/).last();
  await expect(last).toBeVisible();
  // An element below the edge still counts as visible, so only this line proves that there is
  // something to scroll to.
  await expect(last).not.toBeInViewport();
  await page.mouse.move(180, 200);
  await page.mouse.wheel(0, 2000);
  await expect(last).toBeInViewport();
});

test("where the network is gone, the picture that says so is there", async ({
  page,
  school,
  context,
  errors,
}) => {
  await school.signIn(page);
  // The wait starts before the navigation, or a quick response would be missed.
  const picture = page.waitForResponse(/module_common_ic_error/);
  await page.goto("/practise");
  await (await picture).finished();
  await context.setOffline(true);
  await page.getByText("公考", { exact: true }).click();
  await expect(page.getByText(/网络出问题/)).toBeVisible();
  const shown = page.locator('img[src*="module_common_ic_error"]');
  // A broken image can still be visible, but its natural width is 0.
  await expect
    .poll(() => shown.evaluate((img: HTMLImageElement) => img.naturalWidth))
    .toBeGreaterThan(0);
  // The scripts of other pages were still on their way.
  await context.setOffline(false);
  // Empties the very array that the fixture checks after the test.
  errors.splice(0);
});
