/*
 * Takes files of the app away while a page is open, as a release does, and checks that learners
 * can still sign in, register and go on. Each test first lets the page fetch what it should have
 * by then, and afterwards answers requests for the missing files with 404. Tests that expect
 * failed loads empty errors at their end.
 */
import type { Page } from "@playwright/test";
import { button, expect, signInByHand, tab, test } from "./school.ts";

/** Puts a new version in place: the files of the open page are gone, and a reload finds its own. */
async function replaceApp(page: Page): Promise<void> {
  let isOld = true;
  // The request for the new document comes before those for its files, so these already find isOld
  // set to false.
  page.on("request", (request) => {
    if (request.isNavigationRequest()) isOld = false;
  });
  // Fallback hands the request to handlers set up earlier. With continue, a file that a test has
  // blocked on its own would load after all.
  await page.route("**/assets/*", (route) =>
    isOld ? route.fulfill({ status: 404 }) : route.fallback(),
  );
}

test.beforeEach(async ({ page }) => {
  // Data is dear, so that the page fetches little beforehand.
  await page.addInitScript(() =>
    Object.defineProperty(navigator, "connection", { value: { saveData: true } }),
  );
});

test("a learner who had the sign-in page open can still sign in", async ({ page }) => {
  // Set up before the visit, or a quick response would be missed. Its body must have arrived, too,
  // before the files go away.
  const cipher = page.waitForResponse(/passwordCipher/);
  await page.goto("/h5/login");
  await (await cipher).finished();
  await replaceApp(page);
  await signInByHand(page);
  await expect(page).toHaveURL("/");
});

test("a new learner can still register, also where the notice of their password is gone", async ({
  page,
  errors,
}) => {
  // Stays missing in the new version as well. The registration must end at the start page even
  // though the notice can't be shown.
  await page.route("**/assets/loginDialogs*", (route) => route.fulfill({ status: 404 }));
  const campuses = page.waitForResponse(/CampusScreen/);
  await page.goto("/h5/login");
  await (await campuses).finished();
  await replaceApp(page);
  await page.getByPlaceholder("请输入手机号").fill("13900000001");
  await button(page, "获取验证码").click();
  await page.getByPlaceholder("请输入验证码").fill("123456");
  await button(page, "登录/注册").click();
  await button(page, "确定").click();
  await expect(page).toHaveURL("/");
  expect(await page.evaluate(() => localStorage.getItem("login"))).toContain('"isLogin":true');
  errors.length = 0;
});

test("a page loads anew when a part of it is gone, and keeps what was typed, but no password", async ({
  page,
  errors,
}) => {
  await page.route("**/assets/passwordCipher*", (route) => route.fulfill({ status: 404 }));
  // The page soon forgets what it finds at its start.
  await page.addInitScript(() => {
    // Runs at each load ahead of the page's own scripts, and window.name outlives both the reload
    // and the page's tidying up.
    window.name = JSON.stringify([history.state, localStorage, sessionStorage]);
  });
  await page.goto("/h5/login");
  const number = page.getByPlaceholder("请输入手机号").last();
  // The visit above has already waited for the first load, so this one is the reload that the
  // missing file sets off.
  const start = page.waitForEvent("load");
  await page.getByText("密码登录", { exact: true }).click();
  // Makes the password readable on the page like the number. It must still not be kept.
  await button(page, "显示密码").click();
  await number.fill("13800000001");
  await page.getByPlaceholder("请输入密码").fill("Abc-1234");
  await button(page, "登录").click();
  await start;
  await expect(number).toHaveValue("13800000001");
  const kept = await page.evaluate(() => window.name);
  expect(kept).toContain("13800000001");
  expect(kept).not.toContain("Abc-1234");
  errors.length = 0;
});

test("a part that is gone after that, too, comes when the learner tries again", async ({
  page,
  errors,
}) => {
  let loads = 0;
  page.on("load", () => loads++);
  await page.goto("/");
  await page.route("**/assets/PersonScreen*", (route) => route.fulfill({ status: 404 }));
  await tab(page, "我的").click();
  await expect(button(page, "重试")).toBeVisible();
  // The first visit and one reload by the app itself. A third would mean that it keeps reloading
  // for a file that doesn't come back.
  expect(loads).toBe(2);
  await page.unroute("**/assets/PersonScreen*");
  await button(page, "重试").click();
  await expect(page.getByText("我的订单").first()).toBeVisible();
  errors.length = 0;
});
