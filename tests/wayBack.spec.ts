/*
 * Drives the app in a browser and checks where Back and Forward lead once a sheet, a payment or a
 * sign-in form has been open. The tests build up a history by opening pages, step through it with
 * `go`, and then let expectations on the address and the number of dialogs wait until the app has
 * settled. Page loads are mixed in on purpose: they drop what the script held in memory, while the
 * browser keeps its history. What a test needs from the school is set through `school` before the
 * page that uses it is opened.
 */
import type { Page } from "@playwright/test";
import { button, expect, open, signInByHand, tab, test } from "./school.ts";

/** Presses the browser's Back or Forward. Playwright's own would wait for a page to load. */
const go = (page: Page, step: number) =>
  page.evaluate((by) => void setTimeout(() => history.go(by)), step);

const dialogs = (page: Page) => page.locator("[role=dialog], [role=alertdialog]");

test("after a reload Back closes a sheet and leaves the page next, and Forward takes a sheet along", async ({
  page,
  school,
}) => {
  await school.signIn(page);
  await page.goto("/h5/my_community");
  await open(button(page, "查看帖子：第 12 天：终于分清了资产和费用"), /post_detail/);
  await page.reload();
  await button(page, "更多操作").first().click();
  // Has to come before Back. Otherwise the count of 0 below could pass before the sheet had opened
  // at all.
  await expect(dialogs(page)).toHaveCount(1);
  await go(page, -1);
  await expect(dialogs(page)).toHaveCount(0);
  await expect(page).toHaveURL(/post_detail/);
  await go(page, -1);
  await expect(page).toHaveURL(/my_community/);

  // Playwright would scroll the tabs to a button that still slides in.
  await page.waitForTimeout(1000);
  await button(page, "更多操作").first().click();
  await expect(dialogs(page)).toHaveCount(1);
  // Forward still has somewhere to go only if the sheet opened without a new history entry, since
  // pushing one would drop the post that lies ahead.
  await go(page, 1);
  await expect(dialogs(page)).toHaveCount(0);
  await expect(page).toHaveURL(/post_detail/);
  await expect(page).toHaveTitle("帖子详情");
});

test("Back closes a filter before it leaves the tab", async ({ page }) => {
  await page.goto("/");
  await tab(page, "选课").click();
  await expect(page).toHaveURL(/courseClassifyList/);
  await page.getByText("筛选", { exact: true }).click();
  await expect(dialogs(page)).toHaveCount(1);
  await go(page, -1);
  await expect(dialogs(page)).toHaveCount(0);
  await expect(page).toHaveURL(/courseClassifyList/);
  await go(page, -1);
  await expect(page).toHaveURL("/");
});

test("after a payment Back closes what the learner is told, and leads to the course", async ({
  page,
  school,
}) => {
  await school.signIn(page);
  // Coupons would open a dialog of their own.
  await school.change({ coupons: null });
  await page.goto("/h5/course_detail?id=114");
  await open(button(page, "立即报名"), /pay_confirm/);
  await button(page, "提交订单").click();
  await page.getByRole("radio", { name: "微信支付" }).click();
  await button(page, "提交订单").click();
  await button(page, "确认付款").click();
  await button(page, "返回商家").click();
  // Waits for the notice after the payment, so that the next Back has something to close.
  await expect(page.getByRole("button", { name: /^二维码/ })).toBeVisible();
  await go(page, -1);
  await expect(dialogs(page)).toHaveCount(0);
  await expect(page).toHaveURL(/study/);
  // One more step has to reach the course, so neither the order nor the payment may be left in
  // between.
  await go(page, -1);
  await expect(page).toHaveURL(/course_detail/);
});

for (const [address, entry] of [
  ["/home/person", "登录/注册"],
  ["/h5/course_detail?id=114", "立即报名"],
] as const) {
  test(`a sign-in that was loaded anew leads back to ${address}, and Forward shows no form`, async ({
    page,
  }) => {
    await page.goto("/");
    await page.goto(address);
    await open(page.getByText(entry, { exact: true }), /login/);
    await page.reload();
    await signInByHand(page);
    await expect(page).toHaveURL(address);
    // There and back again.
    await page.evaluate(async () => {
      const arrival = () =>
        new Promise((done) => addEventListener("popstate", done, { once: true }));
      // `forward` returns at once and `popstate` follows later, so listening afterwards is early
      // enough. The first arrival is the step forward, the second the app's own way back. Without
      // that second one the test would hang here until it times out.
      history.forward();
      await arrival();
      await arrival();
    });
    await expect(page).toHaveURL(address);
    await expect(page.getByPlaceholder("请输入手机号")).toHaveCount(0);
    await go(page, -1);
    await expect(page).toHaveURL("/");
  });
}

test("Back leads past the form over which a link was opened", async ({ page }) => {
  await page.goto("/home/person");
  await open(page.getByText("登录/注册", { exact: true }), /login/);
  await page.goto("/h5/course_detail?id=114");
  await open(button(page, "立即报名"), /login/);
  await signInByHand(page);
  await expect(page).toHaveURL(/course_detail/);
  // The pages opened were person, form, course, form. A single step from the course must therefore
  // skip the first form, too.
  await go(page, -1);
  await expect(page).toHaveURL("/home/person");
  await expect(page.getByText("林小满")).toBeVisible();
});

for (const [before, after] of [
  ["/h5/news", "/h5/news"],
  ["about:blank", "/"],
  // A page of the school's own beside the app.
  ["/demo/media/pay.html", "/"],
] as const) {
  test(`a sign-in form that was opened twice isn't shown once more, after ${before}`, async ({
    page,
  }) => {
    await page.goto(before);
    await page.goto("/h5/login");
    // The doubled slash isn't in the address asked for, so it shows that the app has started
    // before the next load.
    await expect(page).toHaveURL(/h5\/\/login/);
    // The query makes this a different address. Loading the same one again would replace the
    // history entry instead of adding a second form.
    await page.goto("/h5/login?again=1");
    await signInByHand(page);
    await expect(page).toHaveURL(after);
  });
}

test.describe(() => {
  test.use({
    userAgent: "Mozilla/5.0 (iPhone; CPU iPhone OS 18_0 like Mac OS X) MicroMessenger/8.0",
  });

  for (const [way, below] of [
    ["a page", "/home/person"],
    ["its address", "/"],
  ] as const) {
    test(`whoever has signed in through WeChat finds no form on the way back, opened by ${way}`, async ({
      page,
      context,
      school,
    }) => {
      await context.route(/oauth2\/authorize/, (route) => {
        const { searchParams } = new URL(route.request().url());
        const target = new URL(searchParams.get("redirect_uri") ?? "");
        // Replaces the whole query of the return address and hands back the caller's state: a
        // state of `x` gives `?code=C1&state=x`.
        target.search = `${new URLSearchParams({ code: "C1", state: searchParams.get("state") ?? "" })}`;
        return route.fulfill({ contentType: "text/html", body: `<a href="${target}">agree</a>` });
      });
      await school.change({ learners: { 2: { wx_openid: "openid-C1" } } });
      await page.goto(way === "a page" ? "/home/person" : "/h5/login");
      if (way === "a page") await open(page.getByText("登录/注册"), /login/);
      await button(page, "微信登录").click();
      await page.getByText("agree").click();
      await expect(page).toHaveURL("/home/person");
      // Past the first tab and WeChat's page.
      await go(page, -3);
      // When the form was opened by its address, the test itself never visited `/`, so the app has
      // to have put it below the form.
      await expect(page).toHaveURL(below);
      await expect(button(page, "微信登录")).toHaveCount(0);
    });
  }
});
