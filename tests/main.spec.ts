/*
 * Opens the tabs of the start page and follows them through address, title, scroll position and
 * history, also where the school has set other tabs. The last test signs in from a visitor's own
 * page and expects the learner's data in the same place.
 */
import { button, expect, tab, test } from "./school";

test("the tabs keep their place, and the page address names the open one", async ({ page }) => {
  await page.goto("/");
  // The strip of floors above has the name, too.
  const floor = page.getByRole("heading", { name: "为什么选禾屿" });
  await floor.scrollIntoViewIfNeeded();
  await tab(page, "我的").click();
  await expect(page).toHaveURL("/home/person");
  await expect(page).toHaveTitle("我的");
  await expect(floor).toBeHidden();
  await tab(page, "首页").click();
  await expect(page).toHaveURL("/");
  // In view without any scrolling, so the tab has kept its position while the other one was open.
  await expect(floor).toBeInViewport();

  await page.goto("/home/person");
  await expect(page.getByText("登录/注册")).toBeVisible();
  await expect(tab(page, "我的")).toHaveAttribute("aria-selected", "true");
});

test("首页 stays open when it is loaded anew, also where another tab is the first", async ({
  page,
  school,
}) => {
  // With 选课 as the first tab, a reload that fell back to the first one would show.
  await school.change({ tabs: { 1: { name: "选课", url: "CourseClassify" } } });
  await school.change({ tabs: { 2: { name: "首页", url: "Index" } } });
  await page.goto("/");
  await expect(tab(page, "选课")).toHaveAttribute("aria-selected", "true");
  await tab(page, "首页").click();
  await expect(page.getByRole("heading", { name: "大家都在学" })).toBeVisible();
  await page.reload();
  await expect(tab(page, "首页")).toHaveAttribute("aria-selected", "true");
  // The change of tab has an entry of its own in the history, and the reload keeps it.
  await page.goBack();
  await expect(tab(page, "选课")).toHaveAttribute("aria-selected", "true");
});

test("a visitor signs in from the own page and finds everything there", async ({ page }) => {
  await page.goto("/home/person");
  await expect(button(page, "0 我的课程")).toBeVisible();
  await button(page, "0 我的课程").click();
  await button(page, "密码登录").click();
  await page.getByPlaceholder("请输入手机号").fill("13800000001");
  await page.getByPlaceholder("请输入密码").fill("Abc-1234");
  await page.getByPlaceholder("请输入密码").press("Enter");

  await expect(page).toHaveURL("/home/person");
  await expect(page.getByText("林小满")).toBeVisible();
  // The visitor saw 0 here. A count that starts with 1 to 9 must belong to the learner.
  await expect(page.getByRole("button", { name: /^[1-9]\d* 我的课程$/ })).toBeVisible();
  await expect(button(page, "1280 我的积分")).toBeVisible();
  await button(page, "我的订单").click();
  await expect(page).toHaveURL(/order_list/);
});
