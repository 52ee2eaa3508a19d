import { button, expect, test } from "./school.ts";

test("a learner finds a class, what it was told, its courses and its days", async ({
  page,
  school,
}) => {
  await school.signIn(page);
  await page.goto("/h5/my_classes");
  await page.getByText("新教师试讲陪练班").first().click();
  await page.getByText("本周六试讲改到二号教室").first().click();
  await page.getByText("本周六试讲改到二号教室").last().click();
  await expect(page.getByText("讲完当场点评")).toBeVisible();
  await page.goBack();
  await page.goBack();

  await button(page, "班级课程").click();
  // The app takes a second press within a second for a double one.
  await expect(async () => {
    await page.getByText("教学技能综合课", { exact: true }).click();
    await expect(page).toHaveURL(/study_detail/, { timeout: 500 });
  }).toPass();
  await expect(page.getByText("双师直播")).toBeVisible();
  await page.goBack();
  await page.goBack();

  await button(page, "下一页").first().click();
  await expect(page.getByText(/^\d\d月01号 +当天\d+节课$/)).toBeVisible();
});

test("a long announcement is still there after a reload", async ({ page, school }) => {
  await school.signIn(page);
  const content = `<p>${"先写教案，再上台。".repeat(300)}</p><p>完</p>`;
  await school.change({ announcements: { 2: { content } } });
  await page.goto("/h5/my_classes_annoucement?id=205");
  await page.getByText("板书练习从第三课开始交").click();
  await expect(page.getByText("完", { exact: true })).toBeAttached();
  await page.reload();
  await expect(page.getByText("完", { exact: true })).toBeAttached();
});
