/*
 * Books and cancels lessons in a browser set to New York time, against a school whose requests can
 * be counted and whose answers can be replaced. Each test starts signed in. Between them they
 * cover the week shown, a booking made once, a cancellation whose answer is lost, and a slot
 * refused at either of two steps.
 */
import { button, expect, setTime, tab, test } from "./school.ts";

// The hours are the school's, wherever the learner is.
test.use({ timezoneId: "America/New_York" });

test.beforeEach(async ({ page, school }) => school.signIn(page));

test("while it is Sunday morning in New York, the week to book has begun in Beijing", async ({
  page,
}) => {
  // Sunday 11:30 in New York, but Monday 00:30 in Beijing, 8 hours ahead of UTC.
  await setTime(page, "2027-01-03T16:30:00Z");
  await page.goto("/h5/appointment_plan?id=2");
  await expect(page.getByRole("tab", { selected: true })).toHaveText("周一01/04");
  await expect(page.getByRole("tab").first()).toHaveText("周一01/04");
});

test("a free lesson is booked once, and can be cancelled", async ({ page, school }) => {
  await page.goto("/h5/appointment_plan?id=2");
  await page.getByRole("tab").last().click();
  await page.getByRole("radio", { name: /^09:00.*可预约/ }).click();
  await button(page, "立即预约").click();
  await expect(page.getByText(/预约时间：北京时间 [\d.]+ \(周日\) 09:00/)).toBeVisible();
  // A double click must still send one order, as the count of requests shows below.
  await button(page, "确认").dblclick();
  await expect(page.getByRole("radio", { name: /已预约/ })).toHaveCount(1);
  expect(await school.requests("POST", "/api/app/order/downOrder")).toHaveLength(1);

  await page.goto("/h5/appointment_record_list");
  await expect(page.getByText("周砚（60分钟）")).toBeVisible();
  await button(page, "取消约课").last().click();
  await button(page, "确定").click();
  await expect(page.getByText("周砚（60分钟）")).toBeHidden();
  await tab(page, "已取消").click();
  await expect(page.getByText("周砚（60分钟）")).toBeVisible();
});

test("a lesson that was cancelled, though no answer came, stands among the cancelled ones", async ({
  page,
}) => {
  await page.route("**/oto/cancelInvite/*/0", async (route) => {
    // The request does reach the server, which cancels the lesson; the abort below only withholds
    // its answer.
    await route.fetch();
    // A list that was asked for less than a second ago isn't asked for again.
    await page.waitForTimeout(1000);
    await route.abort();
  });
  await page.goto("/h5/appointment_record_list");
  await button(page, "取消约课").click();
  await button(page, "确定").click();
  await expect(page.getByText("还没有待上课记录哦")).toBeVisible();
  await tab(page, "已取消").click();
  await expect(page.getByText("林若溪（60分钟）")).toBeVisible();
});

for (const [path, last] of [
  ["api/app/oto/inviteConfirm", "立即预约"],
  ["api/app/order/downOrder", "确认"],
] as const)
  test(`a slot that somebody else has taken is refused at "${last}", and the others are offered`, async ({
    page,
    school,
  }) => {
    await page.goto("/h5/appointment_plan?id=2");
    await page.getByRole("tab").last().click();
    const free = page.getByRole("radio", { name: /可预约/ });
    await expect(free).toHaveCount(5);
    const msg = "这个时段刚被约走了";
    // When an order is refused, `msg` is itself JSON text with the message inside, and the page
    // must show the inner one.
    const order = JSON.stringify({ msg, data: { order_id: 7 } });
    await school.answer({ path, code: 203, msg: last === "确认" ? order : msg });
    await free.first().click();
    await button(page, "立即预约").click();
    // `inviteConfirm` already refuses at the first button, so then there is no second one to
    // press.
    if (last === "确认") await button(page, last).click();
    await expect(page.getByText(msg)).toBeVisible();
    await expect(page.getByText("您已选择")).toBeHidden();
    // Polled, because a request may still follow when the message already shows.
    await expect.poll(() => school.requests("POST", "/api/app/teacher/invite")).toHaveLength(3);
  });
