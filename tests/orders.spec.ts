import { button, expect, test } from "./school.ts";

test.beforeEach(async ({ page, school }) => school.signIn(page));

test("a course is given back, and the order list says so", async ({ page, school }) => {
  await page.goto("/h5/order_refund?order_id=6&order_type=2");
  await page.getByRole("checkbox").click();
  await expect(page.getByText("¥99").last()).toBeVisible();
  await button(page, "申请退款").dblclick();
  await button(page, "返回").click();

  await expect(page).toHaveURL(/order_list/);
  await expect(page.getByText("退款申请中")).toHaveCount(2);
  const { refunds } = await school.data();
  expect(Object.values(refunds).filter(({ order_id }) => order_id === 6)).toMatchObject([
    { status: 1, refund_price: 9900 },
  ]);
});

test("who may not give a course back learns why, also where the school notes it on the course alone", async ({
  page,
}) => {
  await page.goto("/h5/order_detail?order_id=10&order_type=2");
  await button(page, "退款记录").click();
  await expect(page.getByText("课程已学习过半，按协议无法退款")).toBeVisible();
});

test("an order goes to another address, which the order's page then shows", async ({ page }) => {
  await page.goto("/h5/order_detail?order_id=2&order_type=4");
  await button(page, "修改地址").last().click();
  await page.getByRole("textbox", { name: "姓名" }).fill("林爸爸");
  await page.getByRole("textbox", { name: "手机号" }).fill("12800000001");
  await button(page, "保存").click();
  await expect(page.getByText("手机号格式不正确")).toBeVisible();
  await page.getByRole("textbox", { name: "手机号" }).fill("13900000001");
  await button(page, "保存").click();
  await expect(page.getByText("林爸爸")).toBeVisible();
});
