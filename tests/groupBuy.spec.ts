/*
 * Takes a group purchase through from both sides: the learner who opens a group, and the friend
 * who fills it from an invitation. Both pay through the same helper, then check what the group's
 * page says. Everyone is signed in before each test.
 */
import type { Page } from "@playwright/test";
import { button, expect, test } from "./school.ts";

test.beforeEach(({ page, school }) => school.signIn(page));

/**
 * Expects the order page to be open and ends after the return from the cashier. The bare price,
 * 459, is looked for on the order page, and ¥459.00 on the cashier's.
 */
async function pay(page: Page, price: string): Promise<void> {
  await expect(page.getByText(price).last()).toBeVisible();
  await button(page, "提交订单").click();
  await page.getByRole("radio", { name: "微信支付" }).click();
  await button(page, "提交订单").click();
  await expect(page.getByText(`¥${price}.00`)).toBeVisible();
  await button(page, "确认付款").click();
  await expect(page.getByText("付款成功")).toBeVisible();
  await button(page, "返回商家").click();
}

test("whoever opens a group and pays learns how many are missing, and until when", async ({
  page,
}) => {
  await page.goto("/h5/course_detail?id=108");
  await page.getByText("我要开团").click();
  await pay(page, "459");
  await expect(page.getByText("仅差1 人拼团成功")).toBeVisible();
  // A group just opened has a day less some seconds, so the hours already read 23. Minutes and
  // seconds are left open.
  await expect(page.getByText(/^拼团剩余时间23 : /)).toBeVisible();
  await button(page, "邀请好友拼团").click();
  await expect(page.getByText("长按图片保存")).toBeVisible();
});

test("a friend follows the invitation, pays and fills the group", async ({ page }) => {
  await page.goto("/group_detail?group_id=3&invite_uid=4&join_from=7&share_source=4");
  await expect(page.getByText("仅剩1人，快加入我的团吧")).toBeVisible();
  await button(page, "立即参团").click();
  await pay(page, "499");
  await expect(page.getByText("恭喜，拼团成功，赶快前往学习吧~")).toBeVisible();
  await page.goBack();
  await expect(page.getByText("你已经参团了~")).toBeVisible();
  await page.goForward();
  await button(page, "前往学习").click();
  await expect(page).toHaveURL(/study_detail/);
});
