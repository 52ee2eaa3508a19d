import type { Page } from "@playwright/test";
import { button, expect, open, type School, signInByHand, test } from "./school";

const name = (page: Page) => page.getByRole("textbox", { name: "姓名" });

/** The first learner writes an address, above the list of those that they have, and the school forgets them. */
async function loseSession(page: Page, school: School) {
  await school.signIn(page);
  await page.goto("/h5/address_list");
  await button(page, "添加新地址").click();
  await name(page).fill("林小满的朋友");
  await page.getByRole("textbox", { name: "手机号" }).fill("13900001111");
  await school.change({ sessions: null });
  await button(page, "保存").click();
  await expect(page).toHaveURL(/login/);
  await expect(button(page, "密码登录")).toBeVisible();
}

test("who signs in again goes on with what was typed", async ({ page, school }) => {
  await loseSession(page, school);
  await signInByHand(page);
  await expect(name(page)).toHaveValue("林小满的朋友");
});

test("who doesn't sign in, or is somebody else, sees nothing of the learner before", async ({
  page,
  school,
}) => {
  const own = page.getByText("林小满").filter({ visible: true });
  await loseSession(page, school);
  await page.goBack();
  await expect(page).toHaveURL(/address_edit/);
  await expect(name(page).filter({ visible: true })).toHaveValue("");

  await page.goBack();
  await button(page, "请先登录").click();
  await signInByHand(page, "13800000002");
  await expect(page).toHaveURL(/address_list/);
  await expect(button(page, "添加新地址")).toBeVisible();
  await expect(own).toHaveCount(0);
});

test("the course that a visitor has signed in for is asked for once, and so is the list below", async ({
  page,
  school,
}) => {
  await page.goto("/courseList");
  await open(page.getByText("考研英语（一）阅读真题精讲").first(), /course_detail/);
  await open(page.getByRole("button", { name: "我要开团" }), /login/);
  await school.forgetRequests();
  await signInByHand(page);
  await expect(page).toHaveURL(/course_detail/);
  await expect.poll(() => school.requests("GET", "/api/app/loginCoupon")).toHaveLength(1);
  expect(await school.requests("GET", "/api/app/courseInfo/basis_id=108")).toHaveLength(1);
  expect(await school.requests("GET", "/api/app/courseBasis")).toHaveLength(1);
});
