/*
 * Takes a learner through the profile, the mobile number, the password, the closing of the account
 * and the messages, as a browser shows them. The school fixture is the other side: it signs the
 * learner in, replaces single answers, and hands out the requests and data it holds, so that a
 * test can compare what the page says with what was sent. Two tests also search the browser's
 * storage for what mustn't stay there.
 */
import type { Page } from "@playwright/test";
import { button, expect, open, test } from "./school";

/** What the browser has stored. */
const kept = (page: Page) => page.evaluate(() => JSON.stringify(localStorage));

test("what is saved of the profile shows on the learner's page, and what is refused doesn't", async ({
  page,
  school,
}) => {
  await school.signIn(page);
  await page.goto("/home/person");
  await open(page.getByText("林小满"), /personal_information/);
  await open(page.getByRole("button", { name: "昵称" }), /set_info/);
  await page.getByLabel("昵称").fill("小满不迟到");
  await page.getByLabel("昵称").press("Enter");
  await expect(page.getByRole("button", { name: "昵称" })).toContainText("小满不迟到");

  const degree = page.getByRole("button", { name: "学历" }).first();
  await school.answer({ path: "api/app/user", code: 201, msg: "暂时不能修改" });
  await degree.click();
  await page.getByRole("dialog").getByText("大专").click();
  await button(page, "确认").click();
  await expect(page.getByText("暂时不能修改")).toBeVisible();
  // The dialog had 大专 chosen and confirmed, so the old value proves that a refused choice isn't
  // left standing on the page.
  await expect(degree).toContainText("本科");

  // The profile is held back for five seconds, so the new nickname is looked for while the
  // learner's page can't yet have it from a fresh answer.
  await school.answer({ path: "api/app/getUCenterInfo", delay: 5000 });
  await page.goBack();
  await expect(button(page, "小满不迟到")).toBeVisible();
});

test("after a change of the mobile number every code goes to the new one", async ({
  page,
  school,
}) => {
  await school.signIn(page);
  await page.goto("/h5/current_Phone");
  await open(button(page, "更换手机号"), /verify_current_Phone/);
  await expect(page.getByText("秒后可重新获取")).toBeVisible();
  // No field is clicked first: the keys arrive only if the page puts the focus on the code itself.
  // The same goes for the second code, for which the wrong one has to make room.
  await page.keyboard.type("111111");
  await button(page, "下一步").click();
  await expect(page.getByText("验证码错误")).toBeVisible();
  await page.keyboard.type("123456");
  await open(button(page, "下一步"), /modify_Phone/);

  // The code is in no address, so it has to be asked for once more.
  await page.reload();
  await page.getByRole("textbox", { name: "验证码" }).fill("123456");
  await button(page, "下一步").click();
  await page.getByPlaceholder("请输入手机号").fill("13911112222");
  await button(page, "获取验证码").click();
  await expect(page.getByText("秒后可重新获取").last()).toBeVisible();
  await page.getByRole("textbox", { name: "验证码" }).fill("123456");
  await button(page, "下一步").click();
  await expect(page.getByText("手机号修改成功")).toBeVisible();

  await page.goto("/h5/password?setPwd=true");
  await expect(page.getByText("139****2222")).toBeVisible();
  await button(page, "获取验证码").click();
  await expect(page.getByText("秒后可重新获取")).toBeVisible();
  const sent = await school.requests("POST", "/api/app/smsCode");
  // The page shows the number masked, so the whole of it can be checked only in the request. The
  // last one counts, since the change of number asked for codes as well.
  expect(sent.at(-1)?.body).toEqual({ mobile: "13911112222", sms_type: "getPassword" });
});

test("who has forgotten the password sets a new one and signs in with it", async ({ page }) => {
  await page.goto("/h5/login");
  await button(page, "密码登录").click();
  await page.getByPlaceholder("请输入手机号").fill("13800000002");
  // The pattern ends right after the path, so the number typed here may not travel in the address.
  // The next page is never given it by the test, yet has to send a code to it.
  await open(button(page, "忘记密码?"), /\/h5\/password$/);
  await button(page, "获取验证码").click();
  await page.getByPlaceholder("请输入验证码").fill("123456");
  // A locator is looked up anew at each use, so this one finds the field of the new password here
  // and later the one on the login page.
  const password = page.getByRole("textbox", { name: "请输入密码" });
  await password.fill("Neu-5678");
  await button(page, "确认").click();
  await expect(page.getByText("修改密码成功")).toBeVisible();
  await expect(page).toHaveURL(/login$/);
  await password.fill("Neu-5678");
  await password.press("Enter");
  await expect(page.getByText("您的专属优惠券")).toBeVisible();
  expect(await kept(page)).not.toMatch(/13800000002|Neu-5678|123456/);
});

test("who closes the account is signed out, and nothing of it is left behind", async ({
  page,
  school,
}) => {
  await school.signIn(page);
  await page.goto("/h5/clockin_step?id=9");
  // Click and check are repeated together until the answer is stored. Without this proof that
  // something unsent was there, its absence at the end would mean nothing.
  await expect(async () => {
    await page.getByRole("radio").first().click();
    expect(await kept(page)).toContain("unsent");
  }).toPass();
  await page.goto("/home/person");
  await open(button(page, "设置"), /setting/);
  await open(button(page, "注销账号"), /cancellation/);
  await open(button(page, "我理解并同意，仍要注销"), /mobile_verify/);
  await button(page, "获取验证码").click();
  await page.getByPlaceholder("请输入验证码").fill("123456");
  await button(page, "确认").click();
  await button(page, "确认注销").click();
  await expect(button(page, "登录/注册 登录更精彩")).toBeVisible();
  expect((await school.data()).learners[1]?.mobile).toBe("");
  expect(await kept(page)).not.toMatch(/13800000001|林小满|123456|unsent/);
});

test("a message leads where it says; all are read once the learner says so", async ({
  page,
  school,
}) => {
  await school.signIn(page);
  await page.goto("/home/index");
  await open(button(page, "消息 9"), /message_list/);
  await expect(page.getByText("您有9条未读消息")).toBeVisible();
  await open(page.getByText("课程通知"), /message_detail/);
  await open(button(page, "查看课程"), /course_detail\?id=104/);
  await page.goBack();
  await open(page.getByRole("button", { name: /^查看 您的课程/ }), /study_detail\?course_id=104/);
  await page.goBack();
  // The wheel scrolls what lies under the pointer, so the pointer has to be over the list first.
  await page.mouse.move(180, 500);
  await page.mouse.wheel(0, 1500);
  await expect(page.getByText(/您已连续学习三十天/)).toBeVisible();
  await page.goBack();
  await expect(page.getByText("您有9条未读消息")).toBeVisible();
  await button(page, "清除未读").click();
  await button(page, "确定").click();
  await expect(page.getByText("条未读消息")).toBeHidden();
  await page.goBack();
  await expect(button(page, "消息")).toBeVisible();
});
