/*
 * Covers a distributor's earnings and the tie between a learner and the distributor whose link
 * they followed. Both tests work through the pages and then check the result on the school's side,
 * in its requests or its data.
 */
import { button, expect, open, signInByHand, test } from "./school.ts";

test("all that was earned is withdrawn to the fen and once, however often one presses", async ({
  page,
  school,
}) => {
  await school.signIn(page);
  await page.goto("/h5/distribute_withdraw");
  await open(button(page, "立即提现"), /distribute_payment/);
  await button(page, "全部提现").click();
  await expect(page.getByLabel("提现金额")).toHaveValue("1298.26");
  await button(page, "提现").dblclick();
  await button(page, "获取验证码").click();
  await page.getByPlaceholder("请输入验证码").fill("123456");
  // The delay keeps the first request open while the second press of the double click arrives. The
  // single entry expected below fails if both were sent.
  await school.answer({ path: "api/app/distribute/incarnate", method: "POST", delay: 500 });
  await button(page, "确定").dblclick();

  await expect(page).toHaveURL(/distribute_withdraw/);
  await expect(page.getByText("待审核")).toBeVisible();
  const sent = await school.requests("POST", "/api/app/distribute/incarnate");
  expect(sent.map(({ body }) => body)).toMatchObject([{ amount: "1298.26" }]);
});

test("who follows a distributor's link and signs in to buy belongs to them", async ({
  page,
  school,
}) => {
  const distributorOf = async (learner: number) =>
    Object.values((await school.data()).customers).find(
      ({ learner_id, status }) => learner_id === learner && status === 1,
    )?.distributor_id;
  await page.goto("/h5/course_detail?id=114&distribute_uid=7");
  await expect(button(page, "立即报名")).toBeVisible();
  // Also by a page that the visitor opens afterwards.
  await page.goto("/h5/course_detail?id=102");
  await open(button(page, "立即报名"), /login/);
  // The learner belongs to distributor 1 beforehand, so the 7 below can only come from the link.
  expect(await distributorOf(2)).toBe(1);
  await signInByHand(page, "13800000002");
  // The tie may be made shortly after the sign-in, so it is polled.
  await expect.poll(() => distributorOf(2)).toBe(7);
});
