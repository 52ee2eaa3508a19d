/*
 * Checks the posters a learner shares, from the QR code the page asks for to the picture it saves,
 * and the cards that WeChat forwards. Most tests go through the local open, which builds the
 * address of the share page from its parameters. Requests recorded by the school show which codes
 * and signatures were asked for. What can't be had in a test browser is imitated: WeChat by its
 * user agent and a small script of its own, a picture that can't be read by a route.
 */
import { createHash } from "node:crypto";
import { readFile } from "node:fs/promises";
import type { Page } from "@playwright/test";
import { button, expect, follow, test } from "./school";

const course = { id: "101", shareTitle: "初级会计实务", abstract: "一起来学吧" };

async function open(page: Page, params: Record<string, string>) {
  // The start page is opened first because its address gives the origin, with the slash at its
  // end. The parameters are spread after shareUrl, so a test can put an address of its own in its
  // place.
  await page.goto("/");
  const shareUrl = `${page.url()}h5/course_detail?id=101`;
  await page.goto(`/h5/share?${new URLSearchParams({ shareUrl, ...params })}`);
}

test("a learner chooses a poster and takes it along as a picture", async ({ page, school }) => {
  await school.signIn(page);
  await open(page, course);
  await expect(page.getByText("初级会计实务").first()).toBeVisible();
  const codes = await school.requests("POST", "/api/app/getBase64");
  // The whole list is compared, so a second request for the same code would fail here too.
  expect(codes.map(({ body }) => body)).toEqual([{ url: `${school.url}/h5/course_detail?id=101` }]);

  const second = page.locator("img[src$='poster-2.jpg']");
  await expect(second).not.toBeInViewport();
  await button(page, "第2张海报").click();
  await expect(second).toBeInViewport({ ratio: 1 });

  // The waiting begins before the click, or a quick download could be missed.
  const saved = page.waitForEvent("download");
  await button(page, "朋友圈").click();
  const file = await saved;
  expect(file.suggestedFilename()).toBe("初级会计实务.png");
  // A PNG begins with 8 bytes of signature, then 4 of length and 4 of type for its first chunk, so
  // the width stands at byte 16, high byte first. A poster 345 pixels wide on the page gives 690.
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

  test("a long press on a poster opens WeChat's own menu, which saves it", async ({
    page,
    school,
  }) => {
    await school.signIn(page);
    await page.goto("/h5/distribute_invite_post?id=101&dis_type=0&source=1");
    const poster = page.getByRole("img", { name: "第1张海报，长按保存" }).locator("img");
    // Touch points are counted from the corner of the window, as this rectangle is. Fifty pixels
    // further in, the finger is on the picture and not on its edge.
    const { x, y } = await poster.evaluate((picture) => picture.getBoundingClientRect());
    const phone = await page.context().newCDPSession(page);
    const touchPoints = [{ x: x + 50, y: y + 50 }];
    await phone.send("Input.dispatchTouchEvent", { type: "touchStart", touchPoints });
    // dispatchEvent returns false if a listener has prevented the default, so true means the menu
    // may open. No touchEnd is sent, so the finger is still down at this moment.
    const opens = await poster.evaluate((picture) =>
      picture.dispatchEvent(new MouseEvent("contextmenu", { bubbles: true, cancelable: true })),
    );
    expect(opens).toBe(true);
  });
});

test("a poster whose picture the page may only show isn't saved without it", async ({
  page,
  school,
  errors,
}) => {
  const picture = "http://pictures.test/poster.jpg";
  await school.answer({ path: "/api/app/shareTemplate/list", data: [{ img: picture }] });
  // An img element gets its picture, while a request by script for the same address fails. That is
  // how a picture behaves that may be shown but not read.
  await page.route(picture, (route) =>
    route.request().resourceType() === "image"
      ? route.fulfill({ path: "demo-school/media/poster-1.jpg" })
      : route.abort(),
  );
  await open(page, course);
  await expect(page.getByText("初级会计实务").first()).toBeVisible();
  await button(page, "朋友圈").click();
  await expect(page.getByText("海报的图片无法读取，没有保存，请截屏后发给好友")).toBeVisible();
  await expect(page.getByText(/海报已保存/)).toHaveCount(0);
  // The failed request is part of this test. The array is emptied in place, so whoever else holds
  // it finds it empty too.
  errors.splice(0);
});

test.describe(() => {
  test.use({
    userAgent: "Mozilla/5.0 (iPhone; CPU iPhone OS 18_5 like Mac OS X) MicroMessenger/8.0",
  });

  test("on iPhones, too, each page is forwarded with its own card", async ({ page, school }) => {
    // Undefined until a card has been accepted, which is why it is polled.
    const shown = () => page.evaluate(() => (globalThis as { card?: { link: string } }).card?.link);
    const first = `${school.url}/h5/news?from=friend`;
    // The script is built by a constant further down. That works because this line runs with the
    // test, when the whole module has been loaded.
    await page.route(/jweixin/, (route) => route.fulfill({ body: weChatOnIPhones(first) }));

    await page.goto(first);
    await expect.poll(shown).toBe(`${first}&share_source=1`);
    await school.forgetRequests();
    // The second page's signature is refused only when the learner is on the third.
    await follow(page, "/h5/teacher");
    await expect.poll(() => school.requests("POST", "/api/app/getWechatSign")).toHaveLength(1);
    for (const address of ["/h5/course_detail?id=114", "/h5/news?page=2"]) {
      await follow(page, address);
      // The link has to be that of the page now shown, though the script accepts the signature of
      // the first address alone. /h5/news?page=2 becomes /h5/news?page=2&share_source=1.
      await expect.poll(shown).toBe(`${school.url}${address}&share_source=1`);
    }
    const signed = await school.requests("POST", "/api/app/getWechatSign");
    // Three pages were opened since the requests were forgotten. At most five signatures leave
    // room for a second try, but not for asking again without end.
    expect(signed.length).toBeLessThan(6);
  });
});

/**
 * WeChat's page script there: it takes the signature of the address that was loaded first, and no other. After the first
 * signature it is "ready" at once, though cards are refused while the next one is checked.
 */
const weChatOnIPhones = (address: string) => `{
  let refuse = () => {};
  let isAllowed = false;
  let isReady = false;
  const waiting = [];
  const end = (signature) => {
    isAllowed = signature === "${createHash("sha1").update(address).digest("hex")}";
    isReady = true;
    if (!isAllowed) refuse({ errMsg: "config:invalid signature" });
    for (const callback of waiting.splice(0)) callback();
  };
  globalThis.wx = {
    config: ({ signature }) => { isAllowed = false; setTimeout(end, 500, signature); },
    ready: (callback) => isReady ? callback() : waiting.push(callback),
    error: (callback) => { refuse = callback; },
    updateAppMessageShareData: (card) => isAllowed ? globalThis.card = card : card.fail("permission denied"),
    updateTimelineShareData() {},
  };
}`;

test("without a QR code a poster is its background alone", async ({ page, school }) => {
  await school.answer({ path: "/api/app/getBase64", data: { base64: "" } });
  await open(page, course);
  await expect(page.locator("img[src$='poster-1.jpg']")).toBeInViewport();
  // Asked only after the background is in view. Earlier it would also hold for a page that has
  // drawn nothing yet.
  await expect(page.getByText("初级会计实务")).toHaveCount(0);
});

test("a link puts nobody else's QR code on the school's posters", async ({ page, school }) => {
  const foreign = "https://evil.example/";
  // The second address is the school's own, but its uri parameter leads to the foreign one, so
  // comparing the origin isn't enough.
  for (const shareUrl of [foreign, `${school.url}/h5/webView?uri=${foreign}`]) {
    await open(page, { ...course, shareUrl });
    await expect(page.getByText("暂无数据")).toBeVisible();
  }
  expect(await school.requests("POST", "/api/app/getBase64")).toEqual([]);
});

test("the poster of a challenge tells what there is to win", async ({ page }) => {
  await open(page, { id: "2", punchClock: "true" });
  for (const text of ["奖金：2000元", /^\d{4}-\d\d-\d\d ~ \d{4}-\d\d-\d\d$/, "已参与174人"])
    await expect(page.getByText(text)).toBeVisible();
});

test("posters that didn't come can be asked for again", async ({ page, school }) => {
  // The retry has to succeed, so this failure may not last beyond the first request.
  await school.answer({ path: "/api/app/shareTemplate/list", status: 500 });
  await open(page, course);
  await button(page, "重试").click();
  await expect(page.getByText("初级会计实务").first()).toBeVisible();
});
