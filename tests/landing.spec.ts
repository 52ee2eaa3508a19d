/*
 * Tests the pages that a school makes for itself: the advert with its form, free pages with their
 * own text or design, and the ways to download the app. The form tests compare what a visitor sees
 * with what the school received, because a press too many or a lost answer must not leave a number
 * twice unasked. The pages of the school's own are shown in an iframe, so those tests look through
 * a `frameLocator`. Each test first changes the school's data as it needs, then opens the address.
 */
import type { Page } from "@playwright/test";
import { button, expect, test } from "./school";

/** Opens the form of the school's advert and writes into all its fields. */
async function fillForm(page: Page) {
  await button(page, "免费领取备考资料").click();
  await page.getByLabel("姓名").fill("林小满");
  await page.getByPlaceholder("手机号", { exact: true }).fill("13900000000");
  await page.getByPlaceholder("请输入手机验证码").fill("123456");
  // The line break has to arrive at the school unchanged.
  await page.getByLabel("想学什么").fill("会计\n初级");
}

/**
 * The button that opens the form bears the same words, so the search is limited to the dialog.
 */
const submitButton = (page: Page) => page.getByRole("dialog").getByText("免费领取备考资料");

test("a visitor leaves a number that an SMS code has proven", async ({ page, school }) => {
  await school.change({ config: { common_setting: { is_send_sms: 1 } } });
  await page.goto("/h5/landing/1/wx-moments");
  await fillForm(page);
  // Pressed before a code was asked for. The school turns this one down, yet it counts among the
  // leads below.
  await submitButton(page).click();
  await expect(page.getByText("请先获取验证码")).toBeVisible();

  await button(page, "获取验证码").click();
  const digits = page.getByLabel("请输入图形验证码");
  await digits.fill("4321");
  await button(page, "确定").click();
  await expect(page.getByRole("alert").getByText("图形验证码错误，请重新输入")).toBeVisible();
  await digits.fill("1234");
  // The second press comes while the first is under way and may not send another message.
  await button(page, "确定").dblclick();
  await expect(page.getByText("验证码已成功发送！")).toBeVisible();
  await expect(digits).toBeHidden();
  // The text of the countdown isn't meant to be pressed, so `force` skips Playwright's check
  // whether it can be.
  await page.getByText("秒后可重新获取").click({ force: true });
  // One with the wrong digits and one with the right ones. Neither the double click nor the press
  // during the countdown has added a third.
  expect(await school.requests("POST", "/api/app/smsCode")).toHaveLength(2);

  // The delay keeps the first submission under way while the second press of the double click
  // arrives.
  await school.answer({ path: "api/app/linkAttr/add", delay: 300 });
  await submitButton(page).dblclick();
  await expect(page.getByText("提交成功")).toBeVisible();
  await expect(submitButton(page)).toBeHidden();

  // The visit is counted under the page's id and the channel, both taken from the address.
  const visits = await school.requests("POST", "/api/app/linkAttr/setTotal/1/wx-moments");
  expect(visits).toHaveLength(1);
  const leads = await school.requests("POST", "/api/app/linkAttr/add");
  // The first was sent without a code.
  expect(leads).toHaveLength(2);
  // The ids come from the address and so are strings. The fields travel as JSON inside a string,
  // and the code goes along with the number that it proves.
  expect(leads[1]?.body).toEqual({
    land_page_id: "1",
    channel_id: "wx-moments",
    content: JSON.stringify([
      { id: 1, type: 2, content: "林小满" },
      { id: 2, type: 1, content: "13900000000", code: "123456" },
      { id: 3, type: 3, content: "会计\n初级" },
    ]),
  });
});

test("a visitor whose number got no answer says whether to leave it once more, also with a new code", async ({
  page,
  school,
}) => {
  const sent = () => school.requests("POST", "/api/app/linkAttr/add");
  // Puts a code straight into the school's data, without the picture and the message. The key
  // joins number and purpose with a blank, and the time is in seconds, while `Date.now()` gives
  // milliseconds.
  const getCode = async () => {
    const mobile = "13900000000";
    const code = {
      mobile,
      sms_type: "landPageChannelLink",
      code: "123456",
      sent_at: Date.now() / 1000,
    };
    await school.change({ smsCodes: { [`${mobile} ${code.sms_type}`]: code } });
  };
  await page.goto("/h5/landing/1/wx-moments");
  await fillForm(page);
  await getCode();
  // The school takes the number in but answers with an error, so the page can't know whether it
  // has arrived.
  await school.answer({ path: "api/app/linkAttr/add", acts: true, status: 502, text: "" });
  await submitButton(page).click();
  await expect(page.getByText("操作可能已经成功")).toBeVisible();
  // Another code makes the form differ from the one sent before. The question must come all the
  // same, since the number is the same.
  await page.getByPlaceholder("请输入手机验证码").fill("654321");
  await submitButton(page).click();
  await expect(page.getByText("要再提交一次吗？")).toBeVisible();
  await button(page, "不用了").click();
  await expect(page.getByText("操作可能已经成功")).toBeVisible();
  // After 不用了 nothing more has gone out.
  expect(await sent()).toHaveLength(1);

  await getCode();
  await page.getByPlaceholder("请输入手机验证码").fill("123456");
  await submitButton(page).click();
  await button(page, "再次提交").click();
  await expect(page.getByText("提交成功")).toBeVisible();
  expect(await sent()).toHaveLength(2);
});

test("the form names the first field that is missing or wrong", async ({ page, school }) => {
  await page.goto("/h5/landing/1");
  await fillForm(page);
  const mobile = page.getByPlaceholder("手机号", { exact: true });
  // Goes through the form from the bottom to the top and leaves each field wrong. So several are
  // wrong by the second round, and the notice has to name the uppermost: with the code and 想学什么
  // both empty, it asks for the code.
  for (const [field, text, notice] of [
    [page.getByLabel("想学什么"), "", "请输入想学什么"],
    [page.getByPlaceholder("请输入手机验证码"), "", "请输入手机验证码"],
    [mobile, "12345", "请输入正确格式的手机号"],
    [mobile, "", "请输入手机号"],
    [page.getByLabel("姓名"), "", "请输入姓名"],
  ] as const) {
    await field.fill(text);
    await submitButton(page).click();
    await expect(page.getByText(notice, { exact: true })).toBeVisible();
  }
  // Has eleven digits, but begins with 2 instead of 1. Asking for a code must check the number as
  // submitting does.
  await mobile.fill("23900000000");
  await button(page, "获取验证码").click();
  await expect(page.getByText("请输入正确格式的手机号")).toBeVisible();
  const sent = (await school.requests("POST")).map(({ path }) => path);
  // Just the visit was counted: no lead and no request for a code went out. Without a channel in
  // the address the count goes to 0.
  expect(sent).toEqual(["/api/app/linkAttr/setTotal/1/0"]);
});

test("a page of the school's own shows films in proportion and runs no script", async ({
  page,
  school,
  errors,
}) => {
  // Brings an event handler, a script and a frame with a script address, next to a film with fixed
  // sizes that are wider than a phone.
  const content = `<h2>开学季</h2><img src="x" onerror="window.harmed = 1">
    <script>window.harmed = 1</script><iframe src="javascript:parent.harmed = 1"></iframe>
    <video src="/demo/media/lesson-11.mp4" style="width: 1280px; height: 720px"></video>`;
  await school.change({ customPages: { 1: { content } } });
  await page.goto("/h5/custom/1");
  const text = page.frameLocator("iframe");
  await expect(text.getByRole("heading", { name: "开学季" })).toBeVisible();
  await expect(page).toHaveTitle("开学季活动说明");
  // Without it some browsers write the Japanese forms of the characters.
  await expect(text.locator("html")).toHaveAttribute("lang", "zh-CN");
  const film = () =>
    text.locator("video").evaluate(({ clientWidth, clientHeight }) => [clientWidth, clientHeight]);
  // The film shrinks to the 345 pixels that the text has. 345 × 720 / 1280 is 194.06, so it is 194
  // high.
  await expect.poll(film).toEqual([345, 194]);
  expect(await page.evaluate(() => "harmed" in window)).toBe(false);
  // The page's own policy would stop a script that was left in the text.
  await expect(text.locator("[onerror], iframe")).toHaveCount(0);
  // The browser may have reported that it stopped one.
  const others = errors.splice(0).filter((error) => !error.includes("Content Security Policy"));
  expect(others).toEqual([]);
});

test("a page with a design of its own keeps its bars, its places and the way back", async ({
  page,
}) => {
  await page.goto("/h5/custom/2");
  const text = page.frameLocator("iframe");
  const hero = text.getByRole("heading", { name: "初级会计冲刺营" });
  const price = text.getByRole("heading", { name: "价格" });
  const enrol = text.getByRole("link", { name: "立即报名" });
  await expect(hero).toHaveCSS("color", "rgb(255, 255, 255)");
  // A link to a place within the page, so the frame scrolls and the address stays.
  await text.getByRole("link", { name: "价格" }).click();
  await expect(price).toBeInViewport();
  await expect(hero).not.toBeInViewport();
  // The link to enrol belongs to a bar that must stay in full view wherever the text stands.
  await expect(enrol).toBeInViewport({ ratio: 1 });

  await enrol.click();
  await expect(page).toHaveURL("/h5/course_detail?id=101");
  await page.goBack();
  // The way back restores both the place in the text and the focus within the frame.
  await expect(price).toBeInViewport();
  await expect(enrol).toBeFocused();
  // Moving on by keyboard shows that the focus really works there and isn't held fast.
  await page.keyboard.press("Shift+Tab");
  await expect(enrol).not.toBeFocused();
  // Playwright's own way waits for the address to change.
  await page.evaluate(() => history.back());
  // The jump to the prices was a step in the history too, so going back returns to the top on the
  // same page.
  await expect(hero).toBeInViewport();
  await expect(page).toHaveURL("/h5/custom/2");
});

test("a page with a design of its own has its own sizes and films, and other pages open beside it", async ({
  page,
  school,
}) => {
  let loads = 0;
  // Counts how often the film's frame is loaded. The pattern takes https alone while the text says
  // http, so a count also proves that the address was raised.
  await page.route("https://films.test/*", (route) => {
    loads++;
    // The button is written by a script, so it appears only if the film's frame may run scripts.
    const body = "<script>document.write('<button>' + '播放')</script>";
    return route.fulfill({ contentType: "text/html; charset=utf-8", body });
  });
  const content = `<style>html { font-size: 10vw } h1 { font-size: 1rem }</style><h1>开学季</h1>
    <iframe src="http://films.test/1"></iframe><a href="www.films.test/2">讲义</a>
    <svg height="30"><a xlink:href="www.films.test/3"><text y="20">报名</text></a></svg>
    <img class="rich-text-img-preview" src="/demo/media/course-101.jpg">`;
  await school.change({ customPages: { 1: { content } } });
  await page.goto("/h5/custom/1");
  const text = page.frameLocator("iframe");
  // 10vw of a window 375 wide is 37.5, and 1rem follows it. So the page's own root size holds
  // within the frame.
  await expect(text.getByRole("heading")).toHaveCSS("font-size", "37.5px");
  await text.getByRole("heading").click();
  await text.frameLocator("iframe").getByText("播放").click();

  for (const [name, address] of [
    ["讲义", "https://www.films.test/2"],
    ["报名", "https://www.films.test/3"],
  ] as const) {
    // The wait begins before the click, as the new page could otherwise open unnoticed. It is
    // awaited after it.
    const opened = page.waitForEvent("popup");
    await text.getByRole("link", { name }).click();
    // The links were written without a scheme and must not be taken for paths of the app's own
    // site.
    expect((await opened).url()).toBe(address);
  }
  // Opening the two links hasn't loaded the film again, so it went on playing.
  expect(loads).toBe(1);
  await text.locator("img").click();
  await expect(page).toHaveURL(/big_image/);
  // The film behind the picture has ended.
  await expect.poll(() => loads).toBe(2);
});

test("the banner invites to the app until it is closed for the day", async ({ page, school }) => {
  await school.change({ config: { app_download: { h5_banner_open: 1 } } });
  await school.signIn(page);
  await page.goto("/");
  // Leaves out banners inside an inert part, which can't be pressed. Exactly one has to remain
  // within reach.
  const inReach = page.locator("[role=button]:not([inert] *)", { hasText: "下载/打开" });
  await expect(inReach).toHaveCount(1);
  await page.goto("/home/person");
  await button(page, "下载/打开").click();
  await expect(page).toHaveURL("/h5/download");

  await school.change({ config: { app_download: { download_type: 2 } } });
  await page.goto("/home/person");
  // With this setting the button opens another page beside the app, which is closed again so that
  // the test goes on here.
  const landingPage = page.waitForEvent("popup");
  await button(page, "下载/打开").click();
  await (await landingPage).close();
  await button(page, "关闭").click();
  await page.reload();
  // Waits for the learner's name first. Before the page has drawn itself the banner would be
  // missing anyway.
  await expect(page.getByText("林小满")).toBeVisible();
  await expect(button(page, "下载/打开")).toBeHidden();
});

// A null target stands for a browser where the press leads to a hint instead of a download.
for (const [browser, userAgent, target] of [
  ["an iPhone", "Mozilla/5.0 (iPhone; CPU iPhone OS 18_0 like Mac OS X)", "/demo/media/logo.png"],
  ["any other browser", "Mozilla/5.0 (Linux; Android 15)", "/demo/media/logo-wide.png"],
  ["WeChat", "Mozilla/5.0 (iPhone; CPU iPhone OS 18_0 like Mac OS X) MicroMessenger/8.0", null],
] as const) {
  // The user agent belongs to the browser context and can't be set inside a test, so each case
  // gets a group of its own.
  test.describe(() => {
    test.use({ userAgent });

    test(`the app is downloaded where ${browser} can get it`, async ({ page, school }) => {
      // Two different pictures stand in for the downloads, so the address reached tells which of
      // the two was chosen.
      const app_download = {
        ios_url: "/demo/media/logo.png",
        android_url: "/demo/media/logo-wide.png",
      };
      await school.change({ config: { app_download } });
      await page.goto("/h5/download");
      await button(page, "立即下载").click();
      if (target) {
        await expect(page).toHaveURL(target);
        return;
      }
      const hint = page.getByText("1. 请点击右上角");
      await expect(hint).toBeVisible();
      // A press right after the one that opened it is taken for a slip.
      await expect(async () => {
        // A tap beside the text closes the hint. It is repeated until one is accepted.
        await page.touchscreen.tap(180, 60);
        await expect(hint).toBeHidden({ timeout: 500 });
      }).toPass();
      await expect(page).toHaveURL("/h5/download");
    });
  });
}
