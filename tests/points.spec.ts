/*
 * Follows a learner's points from the daily sign-in to an exchanged article and its parcel, and
 * also covers the address sheet, the rules, study cards and library documents. The hook puts the
 * first learner's login in place before a test loads its first address. The steps go through the
 * page, while `school.data()` and `school.requests()` tell what the school has recorded of them.
 */
import { button, expect, open, tab, test } from "./school.ts";

test.beforeEach(async ({ page, school }) => school.signIn(page));

test("the day's points are earned on the way to what they buy, and a parcel is followed", async ({
  page,
  school,
}) => {
  await page.goto("/");
  await button(page, "签到").first().click();
  await expect(page.getByText("恭喜获得5积分")).toBeVisible();
  await button(page, "关闭").click();
  await open(button(page, "更多热门商品"), /integral_mall/);
  await expect(tab(page, "热门实物")).toHaveAttribute("aria-selected", "true");
  await page.goBack();
  await open(button(page, "去兑换 “慢慢来”帆布袋"), /integral_goods/);
  await button(page, "立即兑换").click();
  // Two quick presses must make one exchange; the sum below would show a second.
  await page.getByRole("dialog").getByRole("button", { name: "立即兑换" }).dblclick();

  await expect(page).toHaveURL(/exchange_record/);
  const { learners, pointExchanges } = await school.data();
  // 1280 and the 5 earned, less 200 for one bag, leave 1085, the figure that the person page must
  // show too. A second exchange would leave 885.
  expect(learners[1]?.points).toBe(1280 + 5 - 200);
  expect(Object.values(pointExchanges).at(-1)?.mall_item_id).toBe(19006);
  await expect(page.getByText("兑换成功")).toBeHidden();
  await open(button(page, "物流详情"), /logistics/);
  await expect(page.getByText("运输中")).toBeVisible();
  await page.goto("/home/person");
  await expect(button(page, "1085 我的积分")).toBeVisible();
  await expect(button(page, "已签到")).toBeVisible();
});

test("a double press asks where a thing is to be sent, and sends nothing yet", async ({
  page,
  school,
}) => {
  await page.clock.install();
  await page.goto("/h5/integral_goods?id=19006");
  await expect(button(page, "立即兑换")).toBeVisible();
  // From here the page's timers run only by `runFor`, so the second press comes a known 300 ms
  // after the first.
  await page.clock.pauseAt(Date.now() + 1000);
  await button(page, "立即兑换").click();
  const sheet = page.getByRole("dialog");
  await expect(sheet.getByText("林小满")).toBeAttached();
  await page.clock.runFor(300);
  // The mouse still lies where the button was pressed. A raw press hits whatever is there by now,
  // without Playwright's wait for a target.
  await page.mouse.down();
  await page.mouse.up();
  await page.clock.runFor(300);
  await expect(sheet).toBeVisible();
  expect(await school.requests("POST", "/api/app/order/downOrder")).toEqual([]);
});

test("the rules of points open from their whole button", async ({ page }) => {
  await page.goto("/h5/integral");
  const rules = button(page, "积分规则");
  // Measured from the button's top left corner; a plain click would only try its middle.
  await rules.click({ position: { x: 30, y: 27 } });
  await expect(page).toHaveURL(/integral_rule/);
});

test("a study card brings its course into the study centre", async ({ page }) => {
  await page.goto("/home/person");
  await button(page, "学习卡").click();
  await open(button(page, "学习卡兑换"), /study_card_exchange/);
  await page.getByLabel("卡号").fill("HY20260001");
  await page.getByLabel("密码").fill("heyu1111");
  await page.getByLabel("密码").press("Enter");
  await expect(page.getByText("兑换成功")).toBeVisible();
  await page.goto("/home/study");
  await expect(page.getByText("经济法基础·考点串讲")).toBeVisible();
});

test("a browser leaves for a document once, and comes back to its page", async ({ page }) => {
  await page.goto("/");
  await button(page, "文库").click();
  await open(page.getByText("课堂笔记示例"), /document-20012.txt/);
  await page.goto("/h5/library_detail?id=20012");
  await expect(page).toHaveURL(/document-20012.txt/);
  // Back must rest on the detail page, though opening that page by its address has just led
  // straight to the document.
  await page.goBack();
  await expect(page.getByRole("heading", { name: "课堂笔记示例" })).toBeVisible();
  await button(page, "打开文档").click();
  await expect(page).toHaveURL(/document-20012.txt/);
});
