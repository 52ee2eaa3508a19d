/*
 * Checks booked lessons and calendars from a browser in New York, where the school's hours must
 * still be shown. One test books a period, finds it in the schedule and takes leave from it, with
 * the booking's answer lost on the way. The other sets clock and lesson so that the two places
 * disagree about the day.
 */
import { button, expect, setTime, tab, test } from "./school.ts";

// The hours are the school's, wherever the learner is.
test.use({ timezoneId: "America/New_York" });

test("a booked period stands in the schedule until the learner asks for leave", async ({
  page,
  school,
}) => {
  await school.signIn(page);
  await page.goto("/h5/periods_teacher_detail?teacher_id=5");
  await button(page, "下一周").click();
  // No day lacks both.
  await expect(page.getByText(/^(第一节 .*09:00|第二节 .*10:30)$/).first()).toBeVisible();
  await page.getByText("立即预约").first().click();
  for (const field of ["课时包", "年级", "教学分类", "科目"]) {
    await page.getByText(field, { exact: true }).click();
    await button(page, "确认").click();
  }
  // The booking goes through, though its answer is lost.
  const path = "api/app/inviteTeacher/inviteTeacherCourse";
  // The school carries the booking out but answers 502, so the page cannot tell from the answer
  // that it worked.
  await school.answer({ path, acts: true, status: 502, text: "" });
  await button(page, "确定").click();
  await page.getByRole("link", { name: "我的排课" }).click();

  const lesson = page.getByRole("button", { name: /一对一.*阅读/ });
  // Exactly one: the lost answer must lead neither to a missing lesson nor to a second booking.
  await expect(lesson).toHaveCount(1);
  // Which hour is the first free one depends on the day.
  const { start_at = 0 } = Object.values((await school.data()).arrangedLessons).at(-1) ?? {};
  const time = { timeZone: "Asia/Shanghai", hour: "2-digit", minute: "2-digit" } as const;
  // `start_at` counts seconds and `Date` takes milliseconds. The zone is named because the test
  // itself may run in any other.
  const start = new Date(start_at * 1000).toLocaleTimeString("zh-CN", time);
  await expect(page.getByText(` ${start} - `).first()).toBeVisible();
  await tab(page, "我的课时包").click();
  await expect(page.getByText("可用：11")).toBeVisible();

  await tab(page, "一对一").click();
  await expect(lesson).toBeVisible();
  await page.getByText("课次状态").click();
  await page.getByRole("radio", { name: "未开始" }).click();
  const more = button(page, "更多");
  // Many nested boxes hold both the lesson and a menu button. The last in document order is the
  // innermost, which is the lesson's own.
  const menu = page
    .locator("div")
    .filter({ has: lesson })
    .filter({ has: more })
    .last()
    .locator(more);
  // The menu is opened by keyboard and closed by Escape first, then opened by mouse for the real
  // request.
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

test("both calendars begin with the school's day, and a lesson has the same hour on all pages", async ({
  page,
  school,
}) => {
  // It is Sunday in New York, and Monday at the school.
  await setTime(page, "2027-01-03T16:30:00Z");
  // 07:05 on Monday at the school is 18:05 on Sunday in New York, so a page that used the device's
  // zone would show another day and hour.
  const start_play = Date.parse("2027-01-04T07:05+08:00") / 1000;
  await school.change({ lessons: { 13005: { start_play, end_play: start_play + 3600 } } });
  await school.signIn(page);
  for (const address of ["study_calendar", "my_classes_detail?id=7000205"]) {
    await page.goto(`/h5/${address}`);
    // `pressed` makes sure that this day is the chosen one, not merely one on show.
    const today = page.getByRole("button", { name: "2027年1月4日", exact: true, pressed: true });
    await expect(today).toBeVisible();
    await expect(page.getByText("07:05", { exact: true })).toBeVisible();
    await expect(page.getByText("北京时间", { exact: true }).first()).toBeVisible();
  }
  for (const address of ["study_detail?course_id=130", "course_detail?id=130"]) {
    await page.goto(`/h5/${address}`);
    await page.getByText("双师直播", { exact: true }).click();
    await expect(page.getByText(/北京时间 .*07:05/)).toBeVisible();
  }
});
