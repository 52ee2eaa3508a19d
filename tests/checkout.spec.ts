/*
 * Takes orders from the checkout through a simulated payment page and back, and checks both what
 * the learner sees and what the school has stored. The tests cover the ways in which a payment
 * goes wrong or is interrupted: double presses, refusals, Back, reloads and a late answer. The
 * hooks sign in and empty the orders before each test, so a test that counts orders or opens order
 * 1 meets its own. The last group runs with WeChat's user agent, where the payment sheet stands in
 * a frame of the page.
 */
import { button, expect, open, tab, test } from "./school.ts";

test.beforeEach(async ({ page, school }) => school.signIn(page));

test.beforeEach(({ school }) => school.change({ orders: null }));

test("a course is ordered for what is shown, paid on WeChat's page and found again", async ({
  page,
  school,
}) => {
  await page.goto("/h5/pay_confirm?id=107&type=2");
  await page.getByText("满 399 减 50").click();
  await page.getByText("立即使用").last().click();
  await expect(page.getByText("满 99 减 15")).toBeVisible();
  // The 484 yuan shown here have to come back as 48400 fen in what the school charges.
  await expect(page.getByText("484").last()).toBeVisible();
  // Two quick presses may place one order only; the list of a single order further down would fail
  // on a second.
  await button(page, "提交订单").dblclick();

  await page.getByRole("radio", { name: "微信支付" }).click();
  expect(await school.charged()).toBe(48400);
  await button(page, "提交订单").click();
  await expect(page.getByText("¥484.00")).toBeVisible();
  await button(page, "确认付款").click();
  await expect(page.getByText("付款成功")).toBeVisible();
  await button(page, "返回商家").click();

  await expect(page).toHaveURL(/study/);
  const { orders, purchases, couponClaims } = await school.data();
  expect(Object.values(orders)).toMatchObject([{ pay_status: 2 }]);
  expect(Object.values(purchases)).toContainEqual(expect.objectContaining({ item_id: 107 }));
  expect(couponClaims[5]?.used_at).toBeGreaterThan(0);
});

test("the second half of the press that has opened the checkout places no order", async ({
  page,
  school,
}) => {
  await school.answer({ path: "api/app/order/shopInfo", delay: 1000 });
  await page.goto("/h5/pay_confirm?id=114&type=1");
  // As soon as the button stands.
  await page.evaluate(async () => {
    // Looks once per frame, from inside the page, so that the click falls in the first frame in
    // which the button can be hit. A button that is missing or has no box yet gives no usable x
    // and y, and elementFromPoint gives null outside the window. The click goes to whatever lies
    // 20 pixels inside the button's corner, as a finger's would, without Playwright's own waiting
    // for a button to be ready.
    for (;;) {
      const all = [...document.querySelectorAll<HTMLElement>("[role=button], button")];
      const found = all.find(({ textContent }) => textContent === "提交订单");
      const { x, y } = found?.getBoundingClientRect() ?? {};
      const there = x && y && document.elementFromPoint(x + 20, y + 20);
      if (there) return there.dispatchEvent(new MouseEvent("click", { bubbles: true }));
      await new Promise(requestAnimationFrame);
    }
  });
  // An order placed by mistake needs a moment to be sent, so counting at once would prove nothing.
  await page.waitForTimeout(500);
  expect(await school.requests("POST", "/api/app/order/downOrder")).toHaveLength(0);
  // A later press does order, so the early one was ignored without leaving the button dead.
  await button(page, "提交订单").click();
  await expect(page).toHaveURL(/pay\?/);
});

test("whoever refuses to pay, or goes back, can still pay the same order once", async ({
  page,
  school,
}) => {
  await page.goto("/h5/pay_confirm?id=602&type=12");
  await button(page, "增加").click();
  await button(page, "提交订单").click();
  await page.getByRole("radio", { name: "支付宝支付" }).click();
  await button(page, "提交订单").click();
  await button(page, "拒绝付款").click();
  await expect(page.getByText("付款失败")).toBeVisible();
  await page.goBack();

  await expect(page.getByText("还没有收到您的付款")).toBeVisible();
  await button(page, "其他方式支付").click();
  // The first payment isn't forgotten when the app is loaded anew.
  await expect(page).toHaveURL(/pay\?/);
  // A reload clears whatever the app held in memory. That 继续支付 is still offered shows that the
  // first payment is remembered elsewhere.
  await page.reload();
  await page.getByRole("radio", { name: "微信支付" }).click();
  await button(page, "提交订单").click();
  await button(page, "继续支付").click();
  await button(page, "确认付款").click();
  await expect(page.getByText("付款成功")).toBeVisible();
  // The site is opened again, at the payment that stood there before.
  await page.goto("/h5/pay?order_id=1");
  await expect(page.getByText("订单已支付")).toBeVisible();
  await expect(page.getByRole("radio")).toHaveCount(0);
  expect(await school.charged()).toBe(5580);
});

test("a membership whose payment was refused doesn't pass for opened", async ({ page }) => {
  await page.goto("/h5/pay_confirm?id=1&type=20&vip_type=3&type_open_number=1");
  await button(page, "提交订单").click();
  await page.getByRole("radio", { name: "微信支付" }).click();
  await button(page, "提交订单").click();
  await button(page, "拒绝付款").click();
  await expect(page.getByText("付款失败")).toBeVisible();
  await page.goBack();
  // The learner claims to have paid, but the page has to go by the school's answer, which is that
  // the order still waits.
  await button(page, "已完成支付").click();
  await expect(page.getByText("等待付款")).toBeVisible();
});

test("the page of an exam that was paid elsewhere stands once, ready to begin", async ({
  page,
}) => {
  // Puts a known page beneath the exam. One step back at the end has to land on it, which fails if
  // the checkout, the payment or a second copy of the exam page is left in the history.
  await page.goto("/h5/order_list");
  await page.goto("/h5/practise_exam_detail?id=904");
  await button(page, "立即报名").click();
  await button(page, "提交订单").click();
  await page.getByRole("radio", { name: "微信支付" }).click();
  await button(page, "提交订单").click();
  await button(page, "确认付款").click();
  await expect(page.getByText("付款成功")).toBeVisible();
  await button(page, "返回商家").click();
  await expect(button(page, "开始考试")).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL(/order_list/);
});

test("a higher membership costs what is left of the lower one less, and holds at once wherever it counts", async ({
  page,
  school,
}) => {
  const badge = page.getByRole("button", { name: "会员", exact: true });
  await page.goto("/home/person");
  await badge.click();
  await expect(page.getByText("有效期至")).toBeVisible();
  await tab(page, "金穗会员").click();
  await page.getByRole("radio", { name: "3个月 ¥ 129" }).click();
  await open(page.getByRole("button", { name: "129元 立即开通" }), /pay_confirm/);
  await button(page, "提交订单").click();
  await page.getByRole("radio", { name: "微信支付" }).click();
  // 146 days are left, or 145 in the last minute of a day, for which 73 fen each were paid.
  const charged = (await school.charged()) ?? 0;
  // Three months cost 12900 fen. Less 146 days at 73 fen, which is 10658, that leaves 2242; less
  // 145 days, or 10585, it leaves 2315.
  expect([2242, 2315]).toContain(charged);
  await button(page, "提交订单").click();
  await expect(page.getByText(`¥${charged / 100}`).last()).toBeVisible();
  await button(page, "确认付款").click();
  await expect(page.getByText("付款成功")).toBeVisible();
  await button(page, "返回商家").click();

  // Above it are the coupons that come with the order.
  await expect(page.getByText("支付优惠")).toBeVisible();
  await button(page, "关闭").click();
  await button(page, "会员专区").click();
  await expect(page.getByText("金穗会员")).toHaveCount(2);
  await page.goBack();
  await expect(page).toHaveURL(/person/);
  // The page was reached by Back, not loaded by goto, so the badge has to change in an app that
  // has been running since before the purchase.
  await expect(badge.locator("img")).toHaveAttribute("src", /vip-2/);
  await page.goto("/h5/course_detail?id=109");
  await expect(page.getByText("您已是金穗会员，可以免费学习该课程")).toBeVisible();
});

test("whoever goes back while an order is placed stays where that leads", async ({ page }) => {
  await page.goto("/h5/course_detail?id=114");
  await open(button(page, "立即报名"), /pay_confirm/);
  // The promise's function runs at once, so answer is already the real resolver when the route
  // handler is set up; the empty function only gives the variable a first value.
  let answer = () => {};
  const isLeft = new Promise<void>((resolve) => {
    answer = resolve;
  });
  await page.route("**/downOrder", async (route) => {
    // The request goes through to the school first and only its answer is held back, so the order
    // exists by the time the learner has left the checkout.
    const response = await route.fetch();
    await isLeft;
    await route.fulfill({ response });
  });
  const order = page.waitForResponse("**/downOrder");
  await button(page, "提交订单").click();
  await page.goBack();
  answer();
  // Waits until the answer has arrived. Checked any earlier, the address would still be right even
  // if the late answer then led the learner on to the payment.
  await order;
  await expect(button(page, "提交订单")).toHaveCount(0);
  await expect(page).toHaveURL(/course_detail/);
});

test.describe("inside WeChat", () => {
  // MicroMessenger in the user agent is the mark by which web pages recognise WeChat's browser.
  // Set inside this group, it leaves the tests above alone.
  test.use({ userAgent: "Mozilla/5.0 (Linux; Android 14) Chrome/130 Mobile MicroMessenger/8.0" });

  test("an order is paid in the page itself, also after a payment that was cancelled", async ({
    page,
    school,
  }) => {
    // A frame locator is resolved at each use, so this one serves every sheet that the test opens,
    // also after a reload.
    const sheet = page.frameLocator("iframe");
    await page.goto("/h5/course_detail?id=114");
    await open(button(page, "立即报名"), /pay_confirm/);
    await button(page, "提交订单").click();
    await page.getByRole("radio", { name: "微信支付" }).click();
    await button(page, "提交订单").click();
    // WeChat has loaded the page anew.
    await button(sheet, "返回商家").click();
    await expect(page.getByRole("status")).toHaveText("支付取消");
    // A code that this browser hasn't asked for pays nothing.
    await page.goto(`${page.url()}&code=stranger&state=1`);
    await page.getByRole("radio", { name: "微信支付" }).click();
    await button(page, "提交订单").click();
    await expect(button(sheet, "确认付款")).toBeVisible();
    // Nobody hears any more how this one ends, so the learner is asked, once.
    await page.reload();
    await page.getByRole("radio", { name: "微信支付" }).click();
    await button(page, "提交订单").click();
    await button(page, "继续支付").click();
    await button(sheet, "确认付款").click();
    await button(sheet, "返回商家").click();
    await expect(page).toHaveURL(/study/);
    const { payments } = await school.data();
    const code = expect.stringMatching(/^WX/);
    // The cancelled payment and the one cut off by the reload stay waiting, and only the third is
    // paid. A further payment would change the length and fail the match.
    expect(Object.values(payments)).toMatchObject([
      { state: "waiting", code },
      { state: "waiting", code },
      { state: "paid", code },
    ]);
    // Back leads to the payment page once more, which has to notice that nothing is left to pay.
    await page.goBack();
    await expect(page.getByText("订单已支付")).toBeVisible();
  });
});
