import type { Page } from "@playwright/test";
import { button, expect, signInByHand, tab, test } from "./school.ts";

/** A new version takes the files of the open page away. What it loads when it starts anew is there. */
async function replaceApp(page: Page): Promise<void> {
  let isOld = true;
  page.on("request", (request) => {
    if (request.isNavigationRequest()) isOld = false;
  });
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

test("whoever had the page open signs in as ever", async ({ page }) => {
  const cipher = page.waitForResponse(/passwordCipher/);
  await page.goto("/h5/login");
  await (await cipher).finished();
  await replaceApp(page);
  await signInByHand(page);
  await expect(page).toHaveURL("/");
});

test("where a part can't be had any more the page starts anew, and keeps what was typed", async ({
  page,
  errors,
}) => {
  await page.route("**/assets/passwordCipher*", (route) => route.fulfill({ status: 404 }));
  await page.goto("/h5/login");
  const number = page.getByPlaceholder("请输入手机号").last();
  const start = page.waitForEvent("load");
  await signInByHand(page);
  await start;
  await expect(number).toHaveValue("13800000001");
  errors.length = 0;
});

test("where that doesn't help the page tells so, and tries again when the learner wants it", async ({
  page,
  errors,
}) => {
  let loads = 0;
  page.on("load", () => loads++);
  await page.goto("/");
  await page.route("**/assets/PersonScreen*", (route) => route.fulfill({ status: 404 }));
  await tab(page, "我的").click();
  await expect(button(page, "重试")).toBeVisible();
  expect(loads).toBe(2);
  await page.unroute("**/assets/PersonScreen*");
  await button(page, "重试").click();
  await expect(page.getByText("我的订单").first()).toBeVisible();
  errors.length = 0;
});
