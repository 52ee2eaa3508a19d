/*
 * Follows a signed-in learner through a class: its announcements, courses and calendar, and a
 * request for leave. Texts and lesson times are changed at the school before the page that shows
 * them is opened.
 */
import { button, expect, open, test } from "./school.ts";

test("a learner finds a class, what it was told, its courses and its days", async ({
  page,
  school,
}) => {
  await school.signIn(page);
  await page.goto("/h5/my_classes");
  await open(page.getByText("新教师试讲陪练班").first(), /my_classes_detail/);
  // Announcements take turns in the strip, each with its day.
  const strip = page.getByRole("button", { name: /\d{4}\/\d\d\/\d\d$/ });
  await open(strip, /my_classes_annoucement/);
  await open(page.getByText("试讲日改到二号教室").last(), /my_annoucement_detail/);
  await expect(page.getByText("讲完当场点评")).toBeVisible();
  // Two steps: from the announcement to the list, and from there to the class.
  await page.goBack();
  await page.goBack();

  await open(button(page, "班级课程"), /my_classes_course/);
  await open(page.getByText("教学技能综合课", { exact: true }), /study_detail/);
  await expect(page.getByText("双师直播")).toBeVisible();
  await page.goBack();
  await page.goBack();

  await button(page, "下一页").first().click();
  // The calendar selects the first day of the month it turns to, so the text is known whatever
  // today is; only month and count vary.
  await expect(page.getByText(/^\d\d月01号 +当天\d+节课$/)).toBeVisible();
});

test("a long announcement is still there after a reload", async ({ page, school }) => {
  await school.signIn(page);
  // Nine characters, 300 times, make 2700. The short last paragraph shows that nothing was cut
  // off, neither at first nor after the reload.
  const content = `<p>${"先写教案，再上台。".repeat(300)}</p><p>完</p>`;
  await school.change({ announcements: { 2: { content } } });
  await page.goto("/h5/my_classes_annoucement?id=7000205");
  await page.getByText("板书练习从第三课开始交").click();
  await expect(page.getByText("完", { exact: true })).toBeAttached();
  await page.reload();
  await expect(page.getByText("完", { exact: true })).toBeAttached();
});

test("a lesson of the class calendar says that leave was asked for", async ({ page, school }) => {
  await school.signIn(page);
  // Tomorrow, at the school.
  const start_play = Math.floor(Date.now() / 1000) + 86400;
  await school.change({ lessons: { 13005: { start_play, end_play: start_play + 3600 } } });
  await page.goto("/h5/my_classes_detail?id=7000205");
  // The machine that runs the test may be in another time zone, where tomorrow could be a
  // different date.
  const days = new Intl.DateTimeFormat("zh-CN", { dateStyle: "long", timeZone: "Asia/Shanghai" });
  // Date wants milliseconds, the lesson seconds. The text ends like 5月1日, and the 月 in the check
  // below keeps 11日, 21日 and 31日 from passing for a first day.
  const tomorrow = days.format(start_play * 1000);
  // The first day of a month is selected as soon as the calendar turns to it.
  if (tomorrow.endsWith("月1日")) await button(page, "下一页").first().click();
  else await button(page, tomorrow).click();
  await page.getByText("去请假").first().click();
  await page.getByPlaceholder("请输入请假原因").fill("生病");
  await button(page, "提交").click();
  await expect(page).toHaveURL(/my_classes_detail/);
  await expect(page.getByText("已请假，待审批")).toBeVisible();
});
