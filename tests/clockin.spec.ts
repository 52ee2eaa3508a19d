/*
 * Follows a learner through a challenge: paying for it and landing on its page again, then
 * answering the questions of one step and sending them. The second test counts the requests that
 * reach the school, so it notices both a punch sent too early and one sent twice. Options are
 * ticked through the helper at the end, which repeats a tap until it has taken.
 */
import type { Locator } from "@playwright/test";
import { button, expect, open, test } from "./school.ts";

test.beforeEach(async ({ page, school }) => school.signIn(page));

test("whoever has paid for a challenge comes back to it, and can do its steps", async ({
  page,
  school,
}) => {
  await school.change({ orders: null });
  await page.goto("/h5/clockin_detail?id=2");
  await open(button(page, "立即参加"), /pay_confirm/);
  await button(page, "提交订单").click();
  await page.getByRole("radio", { name: "微信支付" }).click();
  await button(page, "确认支付").click();
  await button(page, "确认付款").click();
  await button(page, "返回商家").click();

  await expect(page).toHaveURL(/clockin_detail\?.*id=2/);
  await expect(button(page, "立即打卡")).toBeVisible();
});

test("what was answered outlives a reload, and is punched once", async ({ page, school }) => {
  const punches = () => school.requests("POST", "/api/app/clockIn/take");
  await page.goto("/h5/clockin_step?id=3");
  await page.getByRole("tab", { name: "第3次" }).click();
  await choose(page.getByRole("radio", { name: "正确" }));
  await choose(page.getByRole("checkbox").first());
  await page.reload();
  await page.getByRole("tab", { name: "第3次" }).click();
  await expect(page.getByRole("radio", { name: "正确" })).toBeChecked();
  await button(page, "立即打卡").click();
  await expect(page.getByText("请回答第3题")).toBeVisible();
  // The third question is still open, so the press may only bring up the message and send nothing.
  expect(await punches()).toHaveLength(0);
  await choose(page.getByRole("radio", { name: "11 400" }));
  // The slow answer keeps the first request under way while the second click of the double press
  // arrives.
  await school.answer({ path: "api/app/clockIn/take", delay: 500 });
  await button(page, "立即打卡").dblclick();
  await expect(page.getByText("打卡成功")).toBeVisible();
  expect(await punches()).toHaveLength(1);
});

/** An option that has only just appeared takes no tap. */
const choose = (option: Locator) =>
  expect(async () => {
    // Each try looks first, because tapping a checkbox that is already ticked would clear it
    // again.
    if (!(await option.isChecked())) await option.click();
    await expect(option).toBeChecked({ timeout: 300 });
  }).toPass();
