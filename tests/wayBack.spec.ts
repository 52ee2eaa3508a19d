import type { Page } from "@playwright/test";
import { button, expect, open, tab, test } from "./school.ts";

/** Presses the browser's Back or Forward. Playwright's own would wait for a page to load. */
const go = (page: Page, step: -1 | 1) =>
  page.evaluate((by) => void setTimeout(() => history.go(by)), step);

const dialogs = (page: Page) => page.locator("[role=dialog], [role=alertdialog]");

test("after a reload Back closes a sheet and leaves the page next, and Forward takes a sheet along", async ({
  page,
  school,
}) => {
  await school.signIn(page);
  await page.goto("/h5/my_community");
  await open(button(page, "查看帖子：第 12 天：终于分清了资产和费用"), /post_detail/);
  await page.reload();
  await button(page, "更多操作").first().click();
  await expect(dialogs(page)).toHaveCount(1);
  await go(page, -1);
  await expect(dialogs(page)).toHaveCount(0);
  await expect(page).toHaveURL(/post_detail/);
  await go(page, -1);
  await expect(page).toHaveURL(/my_community/);

  await button(page, "更多操作").first().click();
  await expect(dialogs(page)).toHaveCount(1);
  await go(page, 1);
  await expect(dialogs(page)).toHaveCount(0);
  await expect(page).toHaveURL(/post_detail/);
  await expect(page).toHaveTitle("帖子详情");
});

test("Back closes a filter before it leaves the tab", async ({ page }) => {
  await page.goto("/");
  await tab(page, "选课").click();
  await expect(page).toHaveURL(/courseClassifyList/);
  await page.getByText("筛选", { exact: true }).click();
  await expect(dialogs(page)).toHaveCount(1);
  await go(page, -1);
  await expect(dialogs(page)).toHaveCount(0);
  await expect(page).toHaveURL(/courseClassifyList/);
  await go(page, -1);
  await expect(page).toHaveURL("/");
});

test("after a payment Back closes what the learner is told, and leads to the course", async ({
  page,
  school,
}) => {
  await school.signIn(page);
  // They would come before or after the notice.
  await school.change({ coupons: null });
  await page.goto("/h5/course_detail?id=114");
  await open(button(page, "立即报名"), /pay_confirm/);
  await button(page, "提交订单").click();
  await page.getByRole("radio", { name: "微信支付" }).click();
  await button(page, "提交订单").click();
  await button(page, "确认付款").click();
  await button(page, "返回商家").click();
  await expect(page.getByRole("img", { name: "二维码" })).toBeVisible();
  await go(page, -1);
  await expect(dialogs(page)).toHaveCount(0);
  await expect(page).toHaveURL(/study/);
  await go(page, -1);
  await expect(page).toHaveURL(/course_detail/);
});
