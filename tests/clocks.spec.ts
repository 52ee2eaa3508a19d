/*
 * Sets the device's clock and the school's against each other and expects countdowns to follow the
 * school's. The first tests shift the browser's clock, the last one falsifies the Date header of
 * some answers.
 */
import { button, expect, test } from "./school.ts";

for (const minutes of [-15, 11, 1440]) {
  test(`a device whose clock is off by ${minutes} minutes shows the school's time`, async ({
    page,
    school,
  }) => {
    // Only the browser's clock is moved, before the app loads; the school keeps real time.
    await page.clock.install({ time: Date.now() + minutes * 60_000 });
    await school.signIn(page);
    await page.goto("/");
    await expect(page.getByText("直播中", { exact: true })).toHaveCount(1);
    await page.goto("/h5/order_detail?order_id=1");
    await expect(page.getByText(/请在1\d分\d\d秒内完成支付/)).toBeVisible();
    await page.goto("/h5/practise_exam_detail?id=907");
    await button(page, "继续考试").click();
    // It closes ten minutes after the school's start.
    await expect(page.getByRole("timer")).toHaveText(/^00:0\d:/);
  });
}

test("one of the school's servers whose clock is ahead takes no time from an exam", async ({
  page,
  school,
}) => {
  let answers = 0;
  await page.route("**/api/**", async (route) => {
    const response = await route.fetch();
    // Answers 0, 4, 8 and so on claim to be five minutes ahead, the very first among them. An app
    // that believed them would show about five of the ten minutes, which the pattern at the end
    // refuses.
    const ahead = answers++ % 4 ? 0 : 5 * 60_000;
    const date = new Date(Date.now() + ahead).toUTCString();
    await route.fulfill({ response, headers: { ...response.headers(), date } });
  });
  await school.signIn(page);
  await page.goto("/h5/practise_exam_detail?id=907");
  await button(page, "继续考试").click();
  // It closes ten minutes after the school's start.
  await expect(page.getByRole("timer")).toHaveText(/^00:0[6-9]:/);
});
