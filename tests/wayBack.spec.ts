import type { Page } from "@playwright/test";
import { button, expect, open, test } from "./school.ts";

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
