import { button, expect, tab, test } from "./school.ts";

// The hours are the school's, wherever the learner is.
test.use({ timezoneId: "America/New_York" });

test("a booked period stands in the schedule until the learner asks for leave", async ({
  page,
  school,
}) => {
  await school.signIn(page);
  await page.goto("/h5/periods_teacher_detail?teacher_id=5");
  await button(page, "下一周").click();
  await expect(page.getByText("第一节 09:00")).toBeVisible();
  await page.getByText("立即预约").first().click();
  for (const field of ["课时包", "年级", "教学分类", "科目"]) {
    await page.getByText(field, { exact: true }).click();
    await button(page, "确认").click();
  }
  // It was booked all the same.
  const path = "api/app/inviteTeacher/inviteTeacherCourse";
  await school.answer({ path, acts: true, status: 502, text: "" });
  await button(page, "确定").click();
  await page.getByRole("link", { name: "我的排课" }).click();

  const lesson = page.getByRole("button", { name: /一对一.*阅读/ });
  await expect(lesson).toHaveCount(1);
  await expect(page.getByText(/ 09:00 - /)).toBeVisible();
  await tab(page, "我的课时包").click();
  await expect(page.getByText("可用：11")).toBeVisible();

  await tab(page, "一对一").click();
  await expect(lesson).toBeVisible();
  await page.getByText("课次状态").click();
  await page.getByRole("radio", { name: "未开始" }).click();
  const more = button(page, "更多");
  const menu = page
    .locator("div")
    .filter({ has: lesson })
    .filter({ has: more })
    .last()
    .locator(more);
  await menu.press("Enter");
  await expect(button(page, "请假")).toBeVisible();
  await page.keyboard.press("Escape");
  await expect(button(page, "请假")).toBeHidden();
  await menu.click();
  await button(page, "请假").click();
  await button(page, "确定").click();
  await expect(page.getByText("请假成功！")).toBeVisible();
  await expect(lesson).toBeHidden();
});

test("a day of the calendar holds the same at first and after another one, each lesson at its own time", async ({
  page,
  school,
}) => {
  // It is Sunday in New York, and Monday at the school.
  await page.clock.setFixedTime("2027-01-03T16:30:00Z");
  await school.signIn(page);
  const start_play = Date.parse("2027-01-03T01:00Z") / 1000;
  const path = `api/app/study/live/${Date.parse("2027-01-03") / 1000}`;
  const lesson = { id: 1, course_type: 1, periods_type: 2, title: "晨读", start_play };
  // The school writes its own hours of an exam.
  const exam = { id: 2, periods_type: 20, live_time: "08:00-10:30", start_time: start_play - 3600 };
  await school.answer({ path, data: [{ ...lesson, end_play: start_play + 3600 }, exam], times: 2 });
  await page.goto("/h5/study_calendar");
  await expect(page.getByText("当日课程 当天1节课1场考试")).toBeVisible();
  await expect(page.getByText("01/02", { exact: true })).toHaveCount(2);
  await expect(page.getByText("20:00", { exact: true })).toBeVisible();
  await expect(page.getByText("19:00", { exact: true })).toBeVisible();
});
