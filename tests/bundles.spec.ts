/*
 * Buys bundles through the checkout and compares what the pages show with what the school has
 * stored, then checks that a filtered list survives a visit to one of its items. The hook signs
 * the learner in and clears the orders before each test, because the price test expects its own
 * order to be the only one.
 */
import { button, expect, test } from "./school.ts";

test.beforeEach(async ({ page, school }) => {
  await school.signIn(page);
  await school.change({ orders: null });
});

const offers = [
  { what: "a class in a flash sale", address: "classes_detail?id=202", due: 158000 },
  {
    what: "a package with a course already owned",
    address: "packageCourseDetail?id=302",
    due: 10765,
  },
  { what: "a joint enrolment", address: "discount_detail?course_id=102&discount_id=1", due: 41700 },
];
for (const { what, address, due } of offers) {
  test(`${what} costs on its page what the school charges`, async ({ page, school }) => {
    await page.goto(`/h5/${address}`);
    // The amounts are in fen: 10765 becomes 107.65 and is split into "107" and "65", while 158000
    // becomes 1580, which has no second part, so the bare yuan are looked for.
    const [yuan = "", cents] = String(due / 100).split(".");
    const price = page.getByText(cents ? `${yuan}.${cents}` : yuan, { exact: true }).first();
    await expect(price).toBeVisible();
    await button(page, "立即报名").click();
    await expect(page).toHaveURL(/pay_confirm/);
    // The locator is evaluated anew here, so the same text has to stand on the checkout as well.
    await expect(price).toBeVisible();
    await button(page, "提交订单").click();
    await expect(page).toHaveURL(/h5\/pay\?/);
    const { orders } = await school.data();
    // Against an array, toMatchObject also compares the length, so a second order would fail the
    // test.
    expect(Object.values(orders)).toMatchObject([{ order_price: due }]);
  });
}

test("a class is bought, and is the learner's own wherever it stands", async ({ page }) => {
  await page.goto("/h5/classes_detail?id=203");
  await button(page, "立即报名").click();
  await button(page, "提交订单").click();
  await page.getByRole("radio", { name: "微信支付" }).click();
  await button(page, "提交订单").click();
  await button(page, "确认付款").click();
  await button(page, "返回商家").click();
  await expect(page).toHaveURL(/pay_success/);
  await page.goto("/h5/classes_detail?id=203");
  await expect(page.getByText("93人报名")).toBeVisible();
  await button(page, "立即学习").click();
  await expect(page).toHaveURL(/my_classes_detail\?id=7000203/);
});

test("going back shows a filtered list as it was left", async ({ page, school }) => {
  await page.goto("/h5/periods");
  await page.getByText("授课类型").click();
  await page.getByText("班课", { exact: true }).last().click();
  await expect(page.getByText("考研英语一对一")).toHaveCount(0);
  await page.getByText("教资试讲面授班课").click();
  await expect(page.getByText("课时明细")).toBeVisible();
  // From here on only requests made by going back are counted. None for the list means that it was
  // kept with its filter, not loaded again.
  await school.forgetRequests();
  await page.goBack();
  await expect(page.getByText("课时明细")).toHaveCount(0);
  await expect(page.getByText("教资试讲面授班课")).toBeVisible();
  await expect(page.getByText("考研英语一对一")).toHaveCount(0);
  expect(await school.requests("GET", "/api/app/classpack/packlist/index")).toHaveLength(0);
});
