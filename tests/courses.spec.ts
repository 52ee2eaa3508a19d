/*
 * Drives the course list, a course page and a class page in a browser and checks what is visible,
 * selected or requested afterwards. The order of steps matters within each test, because the later
 * checks compare the page with the state that earlier taps and scrolling have left. What the pages
 * ask for is slowed, recorded or forgotten through the school fixture.
 */
import { button, expect, firstRow, scrollDown, tab, test } from "./school.ts";

test("a learner finds a course, looks at it, and comes back to the list as it was", async ({
  page,
  school,
}) => {
  await school.signIn(page);
  await page.goto("/");
  await page.getByText("选课", { exact: true }).tap();
  await tab(page, "考研").tap();
  await button(page, "价格").tap();
  // A locator is looked up anew at each use, so after going back this one finds the row in the
  // list as it stands then.
  const course = page.getByText("考研英语（一）阅读真题精讲").filter({ visible: true }).last();
  await course.tap();
  await expect(page.getByText("拼团名额剩余")).toBeVisible();
  await expect(page.getByRole("button", { name: "我要开团" })).toBeVisible();

  // Only requests made from here on count, so the empty list at the end shows that going back
  // didn't load the courses again.
  await school.forgetRequests();
  await page.goBack();
  await expect(course).toBeVisible();
  await expect(tab(page, "考研")).toHaveAttribute("aria-selected", "true");
  await expect(button(page, "价格")).toHaveAttribute("aria-pressed", "true");
  expect(await school.requests("GET", "/api/app/courseBasis")).toEqual([]);
});

test("the tabs of a course lead to its sections and follow the scrolling", async ({ page }) => {
  await page.goto("/h5/course_detail?id=101");
  await page.getByText("适合谁学").scrollIntoViewIfNeeded();
  await page.mouse.move(180, 400);
  await page.mouse.wheel(0, 500);
  await tab(page, "课程评价").tap();
  await expect(page.getByText("四十岁才开始学会计", { exact: false })).toBeInViewport();
  await tab(page, "课程大纲").tap();
  await expect(page.getByText("第一章 会计的基本逻辑")).toBeInViewport();
  await expect(tab(page, "课程大纲")).toHaveAttribute("aria-selected", "true");

  // They follow again once the page has come to rest.
  await expect(async () => {
    await page.mouse.wheel(0, 5000);
    await expect(tab(page, "课程评价")).toHaveAttribute("aria-selected", "true", { timeout: 500 });
  }).toPass();
});

test("who has gone on from the page of a link isn't led back by its late answer", async ({
  page,
  school,
}) => {
  const path = "/api/app/stateSchool/class/show/208";
  await school.answer({ path, delay: 2000 });
  // The wait starts before the page is opened, so the answer can't slip by unseen.
  const answer = page.waitForResponse((response) => response.url().endsWith(path));
  await page.goto("/h5/classes_detail?id=208&share_source=1");
  await page.getByText("返回首页").click();
  await expect(page.getByText("全部课程")).toBeVisible();
  await answer;
  // A wrong jump back would give no sign to wait for, so the page gets half a second to make it.
  await page.waitForTimeout(500);
  await expect(page).toHaveURL(/\/$/);
});

test("courses in another order begin under their bar, and a tab is as it was left", async ({
  page,
}) => {
  await page.goto("/h5/courseList");
  const first = firstRow(page);
  await scrollDown(page);
  await button(page, "价格").tap();
  await expect(first).toHaveText(/时间管理/);
  await expect(first).toBeInViewport({ ratio: 1 });

  await scrollDown(page);
  await tab(page, "考研").tap();
  await expect(page.getByText("考研英语（一）阅读真题精讲").last()).toBeInViewport();
  await tab(page, "全部").tap();
  // The tab 全部 was left scrolled down, so its top rows have to be out of sight on return.
  await expect(page.getByText("考研英语（一）阅读真题精讲").last()).not.toBeInViewport();
  // The other tabs may have a first row, too.
  await expect(first.filter({ hasText: "时间管理" })).not.toBeInViewport();
});
