/*
 * Walks two learners' whole paths, an order and an exam, through the app inside a sandboxed frame.
 * Both are stopped halfway to sign in by hand, and then press 立即报名 a second time to go on.
 */
import type { FrameLocator, Page } from "@playwright/test";
import { button, expect, signInByHand, test } from "./school.ts";

/** Opens a page in another site's frame, where the browser allows neither cookies nor storage. */
async function openFramed(page: Page, address: string): Promise<FrameLocator> {
  const style = "position: fixed; inset: 0; width: 100%; height: 100%; border: 0";
  // The sandbox grants scripts but not `allow-same-origin`, so the framed page gets an opaque
  // origin. With that second word the browser would give storage back, and the tests would prove
  // nothing.
  await page.setContent(
    `<meta name="viewport" content="width=device-width"><iframe sandbox="allow-scripts" style="${style}" src="${address}">`,
  );
  return page.frameLocator("iframe");
}

test("without cookies and storage a learner finds a course, signs in and orders it", async ({
  page,
  school,
  baseURL,
}) => {
  const frame = await openFramed(page, `${baseURL}/`);
  await frame.getByText("行测提速 30 天训练营").first().click();
  await button(frame, "立即报名").click();
  await signInByHand(frame);
  await button(frame, "立即报名").click();
  await button(frame, "提交订单").click();
  await expect(frame.getByText("应付金额：")).toBeVisible();
  expect(await school.charged()).toBe(26900);
});

test("without cookies and storage a learner sits an exam", async ({ page, baseURL }) => {
  const frame = await openFramed(page, `${baseURL}/h5/practise_exam_detail?id=915`);
  await button(frame, "立即报名").click();
  await signInByHand(frame);
  await button(frame, "立即报名").click();
  await button(frame, "开始考试").click();
  await frame.getByText("请点击继续作答").click();
  // Without `exact`, a text with an "a" anywhere in it, large or small, would match.
  await frame.getByText("A", { exact: true }).click();
  await button(frame, "交卷").click();
  await button(frame, "确定").click();
  await expect(frame.getByText(/10人参与考试/)).toBeVisible();
});
