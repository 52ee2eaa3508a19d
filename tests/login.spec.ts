/*
 * Drives the sign-in form in a browser against the school's server: by SMS code, by password and
 * through WeChat, with registration and the choice of a campus. Most tests arrive from some page,
 * sign in, and then check the address, the typed text or the way back. The school fixture prepares
 * the server with answer, for one canned reply, and change, for its data; requests tells
 * afterwards what has reached it. Many tests end in expectSignedIn, which asks the server who the
 * browser is and looks for secrets left behind.
 */
import type { Page } from "@playwright/test";
import { button, expect, open, signInByHand, test } from "./school";

/**
 * A locator looks its field up anew at each use, so these two still work after a reload, and a
 * count of 0 tells that the form is gone.
 */
const mobile = (page: Page) => page.getByPlaceholder("请输入手机号");
const smsCode = (page: Page) => page.getByPlaceholder("请输入验证码");

/**
 * Replaces what the field holds, so a test may call it again with a corrected number. It doesn't
 * wait for the outcome: the caller checks for the countdown or the error text.
 */
async function askForCode(page: Page, number: string) {
  await mobile(page).fill(number);
  await button(page, "获取验证码").click();
}

/** The school knows the learner by what the browser has kept of the sign-in. That is no password and no code. */
async function expectSignedIn(page: Page, number: string) {
  // Runs inside the page, so it can use nothing from the test around it. Without a kept sign-in
  // the token is undefined, the school names no learner, and the poll below asks again.
  const whoAmI = async () => {
    const { token } = JSON.parse(localStorage.getItem("login") ?? "{}");
    const headers = { Authorization: `Bearer ${token}` };
    return (await (await fetch("/api/app/userInfo", { headers })).json()).data?.mobile;
  };
  // Signing in goes on after the click that started it, hence the poll instead of a single
  // question.
  await expect.poll(() => page.evaluate(whoAmI)).toBe(number);
  // Storage objects turn into JSON with their entries. The addresses come from the tab's history
  // too, as a code could linger in an earlier entry and not only in the open one.
  const kept = await page.evaluate(() => {
    const addresses = navigation.entries().map(({ url }) => url);
    return JSON.stringify([localStorage, sessionStorage, document.cookie, addresses]);
  });
  // Covers the passwords typed in these tests, the one shown after a registration, the SMS code,
  // and a code in an address. A test that uses another password or code has to extend the pattern,
  // or this check passes without having looked for it.
  expect(kept).not.toMatch(/Abc-|Hy-|123456|code=/);
}

test("a session that has ended leads through an SMS code back to the page", async ({
  page,
  school,
}) => {
  // Has to be in place before the page asks for its tags. The reply's own code, 202, tells the app
  // that the session is over.
  await school.answer({ path: "api/app/complaint/tags", code: 202, msg: "登录已过期，请重新登录" });
  // Gives the history an entry before the complaint page, which the step back at the end has to
  // reach.
  await page.goto("/");
  await page.goto("/h5/tip?id=7&type=1");
  await expect(page.getByRole("status")).toHaveText("登录已过期，请重新登录");

  // Ten digits, one short of a mobile number. The form itself turns it down, so the school must
  // see no request for a code.
  await askForCode(page, "1380000000");
  await expect(page.getByText("手机号格式不正确")).toBeVisible();
  expect(await school.requests("POST", "/api/app/smsCode")).toEqual([]);

  await askForCode(page, "13800000001");
  await expect(page.getByText("60秒后可重新获取")).toBeVisible();
  // A wrong code first: after it the form also wants the picture captcha, which is filled in below
  // together with the right code.
  await smsCode(page).fill("654321");
  await smsCode(page).press("Enter");
  await expect(page.getByText("验证码错误，请重新输入")).toBeVisible();

  await page.getByPlaceholder("请输入图形验证码").fill("1234");
  await smsCode(page).fill("123456");
  await button(page, "登录/注册").click();
  // This reason comes with the tags that were refused at first, so seeing it means that the page
  // has asked again after the sign-in.
  await expect(page.getByText("广告或垃圾信息")).toBeVisible();
  await expect(page).toHaveURL(/\/h5\/tip\?id=7&type=1$/);
  await expectSignedIn(page, "13800000001");
  // One step back must reach the first page. An entry left behind by the sign-in would show up
  // here.
  await page.goBack();
  await expect(page).toHaveURL("/");
});

test("whoever reads the agreements finds the form as it was left", async ({ page, school }) => {
  // The doubled slash still has to lead to the form.
  await page.goto("/h5//login");
  await mobile(page).fill("13800000001");
  // A gateway's error page is no JSON. It has to end in an offer to try again, and the second try
  // gets the real text because the canned reply is used up.
  await school.answer({ path: "api/contract/get", status: 502, text: "<html>" });
  await open(page.getByRole("link", { name: "《隐私政策》" }), /agreement/);
  await button(page, "重试").click();
  await expect(page.getByText("不出售您的个人信息")).toBeVisible();
  await expect(page).toHaveTitle("隐私政策");
  await page.goBack();
  await expect(mobile(page)).toHaveValue("13800000001");
});

test("a tab whose session has ended goes on with that of another tab", async ({ page, school }) => {
  // Opens a session at the school and writes the browser's record of it, as another tab would. The
  // page that is open hears nothing of it, since a storage event goes only to other documents.
  const signIn = async (token: string) => {
    await school.change({ sessions: { [token]: { learner_id: 1, created_at: 0 } } });
    const login = { isLogin: true, isGuest: false, user_id: 1, token };
    await page.evaluate((text) => localStorage.setItem("login", text), JSON.stringify(login));
  };
  await page.goto("/");
  await signIn("first");
  await page.goto("/home/person");
  await expect(page.getByText("林小满")).toBeVisible();
  // The second token is stored before the first session ends, so that the page finds a valid one
  // as soon as the school turns down the one it started with.
  await signIn("second");
  await school.change({ sessions: { first: null } });
  await button(page, "我的订单").click();
  await expect(page.getByText("给家人的健康小册子")).toBeVisible();
  await expect(page).toHaveURL(/order_list/);
  await expectSignedIn(page, "13800000001");
});

test("who came by a link while the school was away can still register", async ({ page }) => {
  // Cuts off every call to the school, while the app's own files still load. The block has to be
  // lifted before 重试 is pressed.
  await page.route("**/api/**", (route) => route.abort());
  await page.goto("/h5/course_detail?id=114");
  await expect(button(page, "重试")).toBeVisible();
  await page.unroute("**/api/**");
  await button(page, "重试").click();
  await button(page, "立即报名").click();
  await expect(button(page, "登录/注册")).toBeVisible();
});

test("what a visitor has written waits below the sign-in, and coupons stay open", async ({
  page,
  school,
}) => {
  await page.goto("/");
  const coupons = [{ id: 1001, is_draw: 1, dis_type: 1, scope_type: 1 }];
  await school.answer({ path: "api/app/newUserCoupon", data: coupons });
  await page.goto("/h5/tip?id=7&type=1");
  await page.getByText("广告或垃圾信息").click();
  await page.getByPlaceholder("详细描述举报理由....").fill("一直在发广告");
  // A visitor can't hand this in yet: the press brings up the sign-in, with the written text
  // waiting underneath.
  await button(page, "提交").click();

  await button(page, "密码登录").click();
  await mobile(page).fill("13800000001");
  await page.getByPlaceholder("请输入密码").fill("Abc-1234");
  // The school gets one sign-in, however often the button is pressed.
  await button(page, "登录").dblclick();
  await expectSignedIn(page, "13800000001");
  expect(await school.requests("POST", "/api/app/login")).toHaveLength(1);

  // The coupon notice must outlast the end of the sign-in. Checked at once, a notice that closes a
  // moment later would pass.
  await page.waitForTimeout(1500);
  await expect(page.getByRole("dialog")).toContainText("您的优惠已到账");
  await page.keyboard.press("Escape");
  // Escape may close the notice alone: the text is still there, and the sign-in form is gone.
  await expect(page.getByPlaceholder("详细描述举报理由....")).toHaveValue("一直在发广告");
  await expect(mobile(page)).toHaveCount(0);
  // The first press only led to the sign-in, so the complaint has to be handed in again.
  await button(page, "提交").click();
  await expect(page.getByText("成功", { exact: true })).toBeVisible();
  await expect(page).toHaveURL("/");
});

/**
 * Names a page on another host as the place to return to. The last two addresses below carry it.
 */
const EVIL = 'returnParams={"uri":"https://evil.test/login"}';

// Pairs an address with a text that must show after the sign-in. A return to the login page itself
// or to another host ends at the page with 全部课程.
for (const [address, found] of [
  ["/h5/order_list", "联系客服"],
  ["/h5/login?returnName=login&returnParams={}", "全部课程"],
  [`/h5/login?returnName=web&${EVIL}`, "全部课程"],
  [`/h5/login?returnName=webView&${EVIL}`, "全部课程"],
] as const) {
  test(`a sign-in at ${address} shows what the visitor came for`, async ({ page }) => {
    await page.goto(address);
    await button(page, "密码登录").click();
    await mobile(page).fill("13800000001");
    await page.getByPlaceholder("请输入密码").fill("Abc-1234");
    await button(page, "登录").click();
    // The text may stand in the page more than once, and a check on several matches would fail
    // without first.
    await expect(page.getByText(found).first()).toBeVisible();
    await expect(mobile(page)).toHaveCount(0);
  });
}

test("a pasted number keeps its end, and can be corrected in its middle", async ({ page }) => {
  await page.goto("/h5/login");
  await mobile(page).focus();
  // Arrives as one input without key presses, as a paste does. It has 13 digits, 8613800000001,
  // and the field keeps the last 11. Cutting at the end would leave 86138000000.
  await page.keyboard.insertText("+86 138 0000 0001");
  await expect(mobile(page)).toHaveValue("13800000001");
  // Eight steps to the left, one for each character of the string, put the caret right after 138.
  for (const _ of "00000001") await page.keyboard.press("ArrowLeft");
  // The field is full, so this key does nothing.
  await page.keyboard.type("7");
  // Takes out the 8 before the caret and leaves 13 and 00000001; the 9 then goes between them. A
  // caret that had jumped to the end would change the last digit instead.
  await page.keyboard.press("Backspace");
  await page.keyboard.type("9");
  await expect(mobile(page)).toHaveValue("13900000001");
});

test("a password signs in", async ({ page }) => {
  await page.goto("/h5/login");
  await button(page, "密码登录").click();
  await mobile(page).fill("13800000001");
  const password = page.getByPlaceholder("请输入密码");
  await password.fill("Abc-4321");
  await password.press("Enter");
  await expect(page.getByText("手机号或密码错误")).toBeVisible();

  await password.fill("Abc-1234");
  await password.press("Enter");
  await expectSignedIn(page, "13800000001");
  // No page to return to was named, so the sign-in ends at the start page.
  await expect(page).toHaveURL("/");
});

test("a school may want a picture captcha before each SMS code", async ({ page, school }) => {
  // Switches the captcha on before the form is loaded. With it, the button for a code opens a
  // dialog first.
  await school.change({ config: { common_setting: { is_send_sms: 1 } } });
  await page.goto("/h5/login");
  await askForCode(page, "13800000001");
  const digits = page.getByLabel("请输入图形验证码");
  await digits.fill("4321");
  await button(page, "确定").click();
  await expect(page.getByRole("alert").getByText("图形验证码错误，请重新输入")).toBeVisible();
  // A refused captcha leaves the dialog open with an empty field, ready for the next try.
  await expect(digits).toHaveValue("");
  await digits.fill("1234");
  await button(page, "确定").click();
  await expect(page.getByText("60秒后可重新获取")).toBeVisible();
});

test("a new learner chooses where to register", async ({ page, school }) => {
  await page.goto("/h5/login");
  // The school has no learner with this number, so a right code leads to the choice of a campus
  // instead of a sign-in.
  await askForCode(page, "13900000000");
  await smsCode(page).fill("123456");
  await button(page, "登录/注册").click();
  await page.getByRole("radio", { name: "成都高新校区" }).click();
  await expect(page.getByText("您当前选择成为成都高新校区的学员")).toBeVisible();
  await button(page, "确定").click();

  await expect(page.getByText("Hy-000000")).toBeVisible();
  await button(page, "确定").click();
  await expectSignedIn(page, "13900000000");
  // The chosen campus travels in a header, not in the address, so the request itself has to be
  // looked at. Header values are strings, hence "4".
  const [registration] = await school.requests("POST", "/api/app/login");
  expect(registration?.headers.schoolid).toBe("4");
});

test("a new learner whose browser has loaded the choice of a campus anew goes back to the form", async ({
  page,
  school,
}) => {
  await page.goto("/h5//login");
  await askForCode(page, "13900000001");
  await smsCode(page).fill("123456");
  await button(page, "登录/注册").click();
  await expect(page).toHaveURL(/campus/);
  // The reload drops the number and the code that a registration needs. Choosing a campus must
  // then lead back to the form, without any login request.
  await page.reload();
  await page.getByText("成都高新校区").click();
  await button(page, "确定").click();
  await expect(page.getByText("请输入手机号")).toBeVisible();
  await expect(page).toHaveURL(/login/);
  expect(await school.requests("POST", "/api/app/login")).toEqual([]);
});

test("a school with one campus registers at once", async ({ page, school }) => {
  // Null takes an entry out. One campus is left, so there is nothing to choose.
  await school.change({ campuses: { 2: null, 3: null, 4: null, 5: null, 6: null } });
  await page.goto("/h5/login");
  await askForCode(page, "13900000000");
  await smsCode(page).fill("123456");
  await smsCode(page).press("Enter");
  await expect(page.getByText("Hy-000000")).toBeVisible();
});

test("a learner visits another campus", async ({ page, school }) => {
  await page.goto("/");
  await page.goto("/h5/campus");
  await page.getByText("宁波鄞州校区").click();
  await expect(page).toHaveURL("/");
  // Requests that follow the change of campus arrive a little later, so the latest one is looked
  // at until it bears the new campus.
  await expect.poll(async () => (await school.requests()).at(-1)?.headers.schoolid).toBe("3");
});

test("where many schools share WeChat's sign-in, its code goes on to the learner's school alone", async ({
  page,
}) => {
  await page.goto("/h5/news");
  // Builds the address to which WeChat would send the browser back, with the school's own login
  // page as the target to pass the code on to.
  const relay = (target: string) => `/h5/login-middle?saas_redirect_url=${target}&code=WX1&state=1`;
  // Starts to listen before the visit, as the request could otherwise be missed. The pattern ends
  // after the code, so the state must not be passed on.
  const school = page.waitForRequest(/\/h5\/login\?code=WX1$/);
  await page.goto(relay(encodeURIComponent(new URL("/h5/login", page.url()).href)));
  await school;
  await expect(mobile(page)).toBeVisible();
  // A single step leads back to the news: neither the relay nor the address with the code may stay
  // in the history.
  await page.goBack();
  await expect(page).toHaveURL("/h5/news");

  // A target on another host must get a message in place of the code.
  await page.goto(relay("https://evil.test/login"));
  await expect(page.getByText("无法打开该链接")).toBeVisible();
});

test.describe("inside WeChat", () => {
  // MicroMessenger in the user agent is how a page can tell that it runs inside WeChat.
  test.use({ userAgent: "Mozilla/5.0 (Linux; Android 14) Chrome/130 Mobile MicroMessenger/8.0" });

  // Stands for /h5/tip?id=7, the address that the tests below expect in the end.
  const target = new URLSearchParams({ returnName: "tip", returnParams: '{"id":7}' });

  test.beforeEach(async ({ page }) => {
    // Plays WeChat's part: it sends the browser straight back to the address asked for, with a
    // code and the same state that came in.
    await page.route("https://open.weixin.qq.com/**", (route) => {
      const asked = new URL(route.request().url()).searchParams;
      const answer = new URLSearchParams({ code: "WX1", state: asked.get("state") ?? "" });
      const location = `${asked.get("redirect_uri")}?${answer}`;
      return route.fulfill({ status: 302, headers: { location } });
    });
    // With slow answers the form's script is there before them, and hands in WeChat's code while it is first drawn.
    await page.route("**/api/**", async (route) => {
      await new Promise((done) => setTimeout(done, 600));
      await route.continue();
    });
  });

  test("a WeChat account gets a mobile number and leads back to the page", async ({ page }) => {
    await page.goto(`/h5/login?${target}`);
    await button(page, "微信登录").click();
    await expect(page.getByText("请绑定手机号")).toBeVisible();
    // A phone may load the page anew after the learner has looked up the code.
    await page.reload();
    await askForCode(page, "13800000001");
    await smsCode(page).fill("123456");
    await button(page, "确定").click();
    await expect(page).toHaveURL(/\/h5\/tip\?id=7$/);
    await expectSignedIn(page, "13800000001");
  });

  test("whoever registers there and chooses a campus comes back to the page", async ({ page }) => {
    // No return page is named here, so the way back has to come from the visit to the news.
    await page.goto("/h5/news");
    await page.goto("/h5/login");
    await button(page, "微信登录").click();
    await expect(page.getByText("请绑定手机号")).toBeVisible();
    // The form slides out.
    await expect(mobile(page)).toHaveCount(1);
    await askForCode(page, "13900000001");
    await smsCode(page).fill("123456");
    await button(page, "确定").click();
    await page.getByRole("radio", { name: "成都高新校区" }).click();
    // The form for the number has a 确定 as well; last takes the one further down in the page.
    await button(page, "确定").last().click();
    await expect(page).toHaveURL("/h5/news");
    await expectSignedIn(page, "13900000001");
  });

  test("a code that the school refuses doesn't lose the way back", async ({ page, school }) => {
    const refused = { path: "api/app/login", code: 201, msg: "授权信息已失效" };
    await page.goto(`/h5/login?${target}`);
    for (let attempt = 0; attempt < 2; attempt++) {
      // A canned reply serves one request, so each round needs its own.
      await school.answer(refused);
      const refusal = page.waitForResponse("**/api/app/login");
      await button(page, "微信登录").click();
      // The message of the first round may still be on the page in the second. Waiting for the
      // response makes sure that this round's login was refused, too.
      await refusal;
      await expect(page.getByRole("status")).toHaveText(refused.msg);
    }
    await signInByHand(page);
    await expect(page).toHaveURL(/\/h5\/tip\?id=7$/);
  });

  test("the details that a school asks for don't lose the way back", async ({ page, school }) => {
    // Ties learner 3 to the account that the code WX1 stands for, so the sign-in needs no mobile
    // number and goes straight to the form for details.
    await school.change({ learners: { 3: { wx_openid: "openid-WX1" } } });
    await school.answer({ path: "api/app/user/collect", data: { fixed_attr: {}, attrs: [] } });
    await page.goto(`/h5/login?${target}`);
    await button(page, "微信登录").click();
    await button(page, "完成").click();
    await expect(page).toHaveURL(/\/h5\/tip\?id=7$/);
  });

  test("a school may insist on a WeChat account", async ({ page, school }) => {
    await school.change({ config: { common_setting: { is_force_bind_wx: 1 } } });
    await page.goto(`/h5/login?${target}`);
    await signInByHand(page);
    await expect(page).toHaveURL(/\/h5\/tip\?id=7$/);
    await expectSignedIn(page, "13800000001");
    // Learner 1 signed in by hand, yet now has the WeChat account: the app fetched a code from
    // WeChat as well and kept the way back through that detour.
    expect((await school.data()).learners[1]?.wx_openid).toBe("openid-WX1");
  });
});
