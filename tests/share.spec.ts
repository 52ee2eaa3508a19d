import { readFile } from "node:fs/promises";
import type { Page } from "@playwright/test";
import { button, expect, test } from "./school";

const course = {
  id: "101",
  shareUrl: "https://school.test/h5/course_detail?id=101",
  shareTitle: "初级会计实务",
  abstract: "一起来学吧",
};

async function open(page: Page, params: Record<string, string>) {
  await page.goto("/");
  await page.goto(`/h5/share?${new URLSearchParams(params)}`);
}

test("a learner chooses a poster and takes it along as a picture", async ({ page, school }) => {
  await school.signIn(page);
  await open(page, course);
  await expect(page.getByText("初级会计实务").first()).toBeVisible();
  const codes = await school.requests("POST", "/api/app/getBase64");
  expect(codes.map(({ body }) => body)).toEqual([{ url: course.shareUrl }]);

  const second = page.locator("img[src$='poster-2.jpg']");
  await expect(second).not.toBeInViewport();
  await button(page, "第2张海报").click();
  await expect(second).toBeInViewport({ ratio: 1 });

  const saved = page.waitForEvent("download");
  await button(page, "朋友圈").click();
  const file = await saved;
  expect(file.suggestedFilename()).toBe("初级会计实务.png");
  const picture = await readFile(await file.path());
  // Twice the poster's own width on the page.
  expect(picture.readUInt32BE(16)).toBe(690);
  await expect(page.getByText("海报已保存，去微信或QQ发给好友吧")).toBeVisible();

  await button(page, "关闭").first().click();
  await expect(page).not.toHaveURL(/share/);
});

test.describe(() => {
  test.use({ userAgent: "Mozilla/5.0 (Linux; Android 15) MicroMessenger/8.0" });

  test("WeChat's browser saves no pictures, and the learner is told so", async ({ page }) => {
    await open(page, course);
    await expect(page.getByText("初级会计实务").first()).toBeVisible();
    await button(page, "微信好友").click();
    await expect(page.getByText("微信里无法保存图片，请截屏后发给好友")).toBeVisible();
  });
});

test("without a QR code a poster is its background alone", async ({ page, school }) => {
  await school.answer({ path: "/api/app/getBase64", data: { base64: "" } });
  await open(page, course);
  await expect(page.locator("img[src$='poster-1.jpg']")).toBeInViewport();
  await expect(page.getByText("初级会计实务")).toHaveCount(0);
});

test("the poster of a challenge tells what there is to win", async ({ page }) => {
  await open(page, { id: "2", punchClock: "true" });
  for (const text of ["奖金：2000元", /^\d{4}-\d\d-\d\d ~ \d{4}-\d\d-\d\d$/, "已参与174人"])
    await expect(page.getByText(text)).toBeVisible();
});

test("posters that didn't come can be asked for again", async ({ page, school }) => {
  await school.answer({ path: "/api/app/shareTemplate/list", status: 500 });
  await open(page, course);
  await button(page, "重试").click();
  await expect(page.getByText("初级会计实务").first()).toBeVisible();
});
