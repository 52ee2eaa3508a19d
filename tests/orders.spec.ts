/*
 * Follows orders after they are placed: refunds, a change of address and a cancellation. Each test
 * starts signed in, goes straight to a page by its address and acts there; the refund is also
 * checked in the school's own data.
 */
import { button, expect, scrollDown, test } from "./school.ts";

test.beforeEach(async ({ page, school }) => school.signIn(page));

test("a course is given back, and the order list says so", async ({ page, school }) => {
  await page.goto("/h5/order_refund?order_id=6&order_type=2");
  await page.getByRole("checkbox").click();
  await expect(page.getByText("¥99").last()).toBeVisible();
  // Two quick presses must still make one refund: `toMatchObject` also checks an array's length,
  // so the list compared below has to hold exactly one entry for order 6.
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

// A refusal leaves the order unpaid. In the second case the reply is an empty 502, yet the order
// is expected to be closed, so the page can't go by the reply alone.
for (const [outcome, answer, state] of [
  ["is refused", { code: 201, msg: "请稍后再试" }, "待支付"],
  ["gets no answer", { acts: true, status: 502, text: "" }, "交易关闭"],
] as const)
  test(`who cancels an order far down the list and ${outcome} reads there what has become of it`, async ({
    page,
    school,
  }) => {
    const { orders } = await school.data();
    // Forty copies of order 1 with the ids 500 to 539, each with a number of its own to be found
    // by.
    const unpaid = Array.from({ length: 40 }, (_, index) => {
      const id = 500 + index;
      return [id, { ...orders[1], id, order_number: `HY${id}` }];
    });
    await school.change({ orders: Object.fromEntries(unpaid) });
    await school.answer({ path: "api/app/myOrder/cancel", ...answer });
    await page.goto("/h5/order_list");
    await scrollDown(page);
    const order = page.locator("[data-cell]", { hasText: "HY508" });
    await expect(async () => {
      await page.mouse.wheel(0, 500);
      await expect(order).toBeInViewport({ timeout: 300 });
    }).toPass({ intervals: [100] });
    await order.getByRole("button", { name: "取消订单" }).click();
    await button(page, "确定").click();
    await expect(page.getByText(/请稍后再试|没有收到回复/)).toBeVisible();
    // The list may be read again after the notice, and looking earlier could find the old place
    // and state.
    await page.waitForLoadState("networkidle");
    await expect(order).toBeInViewport();
    await expect(order).toContainText(state);
  });
