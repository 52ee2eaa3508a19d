/*
 * Buys goods, group offers and an e-book as a signed-in learner, and walks the lists that lead to
 * them. Each purchase goes through pay, which starts at the checkout and ends where the school
 * takes over again after the payment. The tests then go back in the browser's history, because the
 * page left behind has to show what was bought. Pages below the current one can remain in the
 * document, which is why some texts are counted or picked by position.
 */
import type { Page } from "@playwright/test";
import { button, expect, open, type School, test } from "./school.ts";

/** Pays an amount (in fen) that the checkout shows and the school charges, and comes back to the school. */
async function pay(page: Page, school: School, amount: number): Promise<void> {
  // Amounts are whole fen, and the division drops zeros at the end: 2200 is looked for as ¥22 and
  // 1590 as ¥15.9.
  await expect(page.getByText(`应付金额：¥${amount / 100}`)).toBeVisible();
  // This button is pressed twice: now to get to the means of payment, and again below once one is
  // chosen. The charge is read in between, before anything is paid.
  await button(page, "提交订单").click();
  await page.getByRole("radio", { name: "微信支付" }).click();
  expect(await school.charged()).toBe(amount);
  await button(page, "提交订单").click();
  await button(page, "确认付款").click();
  await button(page, "返回商家").click();
}

test.beforeEach(async ({ page, school }) => school.signIn(page));

test("goods are found on the home page and bought with a coupon, and their page knows it", async ({
  page,
  school,
}) => {
  // Changed before the page is opened, so that its first load already gets these goods on the
  // floor.
  await school.change({ couponClaims: null, floors: { 13: { item_ids: [608] } } });
  await page.goto("/");
  await page.getByText("静音番茄钟").click();
  await page.getByText("满59减10").click();
  await button(page, "立即领取").click();
  await expect(page.getByText("领取成功")).toBeVisible();
  await page.keyboard.press("Escape");
  await button(page, "立即购买").click();
  await button(page, "增加").click();
  await pay(page, school, 11400);

  await expect(page).toHaveURL(/order_list/);
  await page.goBack();
  // Reached by going back, not by a new visit, so the page has to take up the new numbers itself.
  // Playwright folds runs of spaces, so their count doesn't matter.
  await expect(page.getByText("942人已购买   库存：318")).toBeVisible();
});

test("whoever opens a group finds it again on the page of the goods", async ({ page, school }) => {
  await page.goto("/h5/goods_detail?id=609");
  await page.getByText("我要开团").click();
  // Opening a group costs ¥22 here, while joining one in the next test costs ¥26 for the same
  // goods.
  await pay(page, school, 2200);
  await expect(page).toHaveURL(/group_detail/);
  await page.goBack();
  await page.getByText("查看我的团").click();
  await expect(page).toHaveURL(/group_detail/);
});

test("a group is joined from the page of the goods, and is full then", async ({ page, school }) => {
  await page.goto("/h5/goods_detail?id=609");
  await button(page, "我要参团").click();
  await pay(page, school, 2600);
  await expect(page).toHaveURL(/group_detail/);
  await page.goBack();
  await expect(page.getByText("查看我的团")).toBeVisible();
  // Checked once the learner's own group is shown, as a page still loading wouldn't have this text
  // either.
  await expect(page.getByText("还差")).toHaveCount(0);
});

test("an e-book is bought from a shared link, and then read", async ({ page, school }) => {
  await page.goto("/h5/ebooks_detail?id=706&share_source=5");
  await button(page, "立即购买").click();
  await pay(page, school, 1590);
  await expect(page).toHaveURL(/order_list/);
  // Above it are the coupons that come with the order.
  await expect(page.getByText("支付优惠")).toBeVisible();
  await button(page, "关闭").click();
  await page.goBack();
  await button(page, "立即阅读").click();
  await expect(page.getByRole("heading", { name: "第一课 认识分数" })).toBeVisible();
});

test("the home page and a coupon lead to their goods, and back", async ({ page }) => {
  await page.goto("/");
  await button(page, "更多学习好物").click();
  // The home page, which lies below, has one too.
  const lamps = page.getByText("护眼学习台灯");
  await expect(lamps).toHaveCount(2);
  await page.getByText("分类", { exact: true }).click();
  await page.getByText("文具", { exact: true }).click();
  // The category takes the lamp out of the list, and the one that is left belongs to the home
  // page.
  await expect(lamps).toHaveCount(1);
  // Until the list has come, the home page has the last one.
  await open(page.getByText("禾屿错题本").last(), /goods_detail\?id=602/);
  await page.goBack();
  await expect(page).toHaveURL(/h5\/goods/);
  // Still one and not two: the chosen category has to survive the visit to the goods.
  await expect(lamps).toHaveCount(1);
  await page.goBack();
  await open(button(page, "主题书单 1"), /home_floor_detail/);
  await open(button(page, "图书购买"), /floor_id=1/);
  await expect(page.getByText("考场专用计算器")).toBeVisible();
  await expect(lamps).toHaveCount(1);
  await page.goBack();
  await expect(page.getByRole("heading", { name: "会计入门" })).toBeVisible();

  await page.goto("/h5/coupon_list");
  // Positions count from zero, so this is the second coupon that can be used.
  await button(page, "立即使用").nth(1).click();
  await expect(page.getByText("经济法考点速查卡")).toBeVisible();
});

test("the learner's own e-books stand on a shelf, and open", async ({ page }) => {
  await page.goto("/home/person");
  await page.getByText("我的电子书").click();
  await page.getByText("奶茶店里的会计学").click();
  await button(page, "下一章").click();
  await expect(page.getByRole("heading", { name: "第二章 一杯奶茶赚多少" })).toBeVisible();
  await button(page, "返回").click();
  await expect(page.getByText("申论好句一百条")).toBeVisible();
});
