/*
 * Follows a learner through exams and the study calendar against the demo school, from signing up
 * to score and paper. Most tests sign in, open one address and press the buttons a learner would.
 * Some bend the surroundings first: a clock moved by hand, a low or a wide window, an answer that
 * gets lost. These changes come before the page is opened, so the app meets them from its start.
 */
import { button, expect, test } from "./school.ts";

test("a learner signs up, sits an exam, and reads score, ranking and paper", async ({
  page,
  school,
}) => {
  await school.signIn(page);
  await page.goto("/h5/practise_exam_detail?id=915");
  await button(page, "立即报名").click();
  await button(page, "开始考试").click();
  await page.getByText("请点击继续作答").click();
  await page.getByText("A", { exact: true }).click();
  await button(page, "交卷").click();
  await button(page, "确定").click();

  await expect(page).toHaveURL(/practise_exam_report/);
  await expect(page.getByText(/10人参与考试/)).toBeVisible();
  await button(page, "查看试卷").click();
  await expect(page.getByText("解析", { exact: true })).toBeVisible();
  // Two steps back, past the report, must end where the exam can be taken again, and not in the
  // sitting that is over.
  await page.goBack();
  await page.goBack();
  await expect(button(page, "重新考试")).toBeVisible();
});

test("the paper is taken in when the exam ends", async ({ page, school }) => {
  // Has to come before the page loads, so that the countdown runs on this clock and ten minutes
  // pass at once.
  await page.clock.install();
  await school.signIn(page);
  await page.goto("/h5/practise_exam_detail?id=907");
  await button(page, "继续考试").click();
  await expect(button(page, "交卷")).toBeVisible();
  // It closes ten minutes after the school's start; seven had been used before.
  await page.clock.runFor("10:05");
  await expect(page).toHaveURL(/practise_exam_report/);
  // Seven minutes from before and ten now make 17. The pattern lets 16 pass too, for seconds lost
  // in rounding.
  await expect(page.getByText(/^作答时长：1[67]分/)).toBeVisible();
});

test("the calendar shows a day's lessons and leads into them", async ({ page, school }) => {
  await school.signIn(page);
  await page.goto("/h5/study_calendar");
  await expect(page.getByText("月末复盘班会")).toBeVisible();
  const room = page.frameLocator("iframe");
  await page.getByText("当堂练：提问与追问").click();
  await expect(room.getByText("直播中")).toBeVisible();
  // The meeting of a class, and a lesson that the school has arranged.
  for (const lesson of ["随堂答疑", "编程"]) {
    // Each round starts inside the lesson opened last, so it first goes back to the calendar.
    await page.goBack();
    // A second lesson within two seconds counts as a slip.
    await page.waitForTimeout(2000);
    await page.getByText(lesson, { exact: true }).click();
    await expect(room.getByText(lesson)).toBeVisible();
  }
});

test("in a low window the calendar gives way to the lessons under it", async ({ page, school }) => {
  await page.setViewportSize({ width: 375, height: 300 });
  await school.signIn(page);
  await page.goto("/h5/study_calendar");
  const lesson = page.getByText("月末复盘班会");
  await expect(async () => {
    // The wheel acts on what lies under the pointer, so the pointer is put over the lower part of
    // the window first.
    await page.mouse.move(180, 200);
    // In the evening others stand below it, so no step may jump over it.
    await page.mouse.wheel(0, 150);
    await expect(lesson).toBeInViewport({ timeout: 500 });
  }).toPass();
});

test("whoever finds an exam taken down gets to the others, also in a low window", async ({
  page,
  school,
}) => {
  await page.setViewportSize({ width: 375, height: 300 });
  await school.signIn(page);
  await page.goto("/h5/practise_exam_detail?id=913");
  await button(page, "看看其他考试").click();
  await expect(page).toHaveURL(/practise_exam_mine/);
});

test("whoever is signed up, though no answer came, can begin", async ({ page, school }) => {
  await page.route("**/applyPublicTest/*", async (route) => {
    // The request really reaches the school, which signs the learner up. The abort then keeps the
    // answer from the page, so the app has to find out by itself.
    await route.fetch();
    await route.abort();
  });
  await school.signIn(page);
  await page.goto("/h5/practise_exam_detail?id=915");
  await button(page, "立即报名").click();
  await expect(button(page, "开始考试")).toBeVisible();
});

test("on a wide window the buttons of exams side by side stand in line", async ({
  page,
  school,
}) => {
  await page.setViewportSize({ width: 1180, height: 820 });
  await school.signIn(page);
  await page.goto("/h5/practise_exam_mine");
  const buttons = button(page, "查看详情");
  // Waits for the third button before measuring. Buttons without a box would both give undefined,
  // and the comparison below would hold for nothing.
  await expect(buttons.nth(2)).toBeVisible();
  const top = async (place: number) => (await buttons.nth(place).boundingBox())?.y;
  await expect.poll(async () => (await top(2)) === (await top(0))).toBe(true);
});
