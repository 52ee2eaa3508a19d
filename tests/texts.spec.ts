/*
 * Puts markup written elsewhere into articles and question options and checks what the app makes
 * of it on a phone. Each test of a text follows the same order: it changes the school's data,
 * opens the page and measures or clicks what is drawn, since the data has to be in place before
 * the page asks for it. The last test is about the app's own pages, whose texts are replaced as a
 * translating browser would do it.
 */
import type { Page } from "@playwright/test";
import { button, expect, test } from "./school";

const LINE = "从看懂一张发票开始，用八周时间拿下初级实务，两位老师陪学，错题随时复习。";
/**
 * The tag is left open on purpose: each use adds its own attributes and the closing bracket.
 */
const PICTURE = '<img src="/demo/media/course-101.jpg"';

test("what was written for a wide page fits a phone", async ({ page, school }) => {
  const content = `<p style="white-space: nowrap">${LINE}</p>
    <section style="width: 677px; padding: 20px">${LINE}</section>
    <table border="1" width="677"><tr><td width="300">内容</td><td>${LINE}</td></tr></table>
    <div style="height: 20px">${LINE}</div><svg width="677" viewBox="0 0 9 1"></svg>
    <p>${PICTURE} height="400"></p><p style="text-align: center">${PICTURE} width="100"></p>
    <iframe src="http://films.test/1" width="677" height="500"></iframe>`;
  await school.change({ articles: { 801: { content } } });
  await page.goto("/h5/news_detail?id=801");
  // Gives left edge, width and height of each match, rounded because the layout may end between
  // two pixels.
  const sizes = (selector: string) =>
    page
      .locator(`.rich-text ${selector}`)
      .evaluateAll((all) => all.map((one) => one.getBoundingClientRect()))
      .then((boxes) => boxes.map(({ x, width, height }) => [x, width, height].map(Math.round)));
  // Polled, as a picture has its height only once it is loaded. The first fills the 345 pixels
  // between the margins and keeps its shape, 345 / 1.5 = 230, whatever its height attribute says.
  // The second keeps its 100 pixels and is centred: 15 + (345 - 100) / 2 = 137.5, rounded to 138.
  await expect
    .poll(() => sizes("img"))
    .toEqual([
      [15, 345, 230],
      [138, 100, 67],
    ]);
  // A frame gets the shape of a film, 345 × 9 / 16 ≈ 194. Its own 677 by 500 would have given
  // about 255.
  expect(await sizes("iframe")).toEqual([[15, 345, 194]]);
  // Finds elements whose content is larger than they are, so it would be cut off or stick out.
  // Inline elements report a clientWidth of 0 and are left out. The markup is returned so that a
  // failure names the element.
  const overfull = await page.locator(".rich-text, .rich-text *").evaluateAll((all) =>
    all
      .filter((one) => one.scrollWidth > one.clientWidth || one.scrollHeight > one.clientHeight)
      .filter(({ clientWidth }) => clientWidth > 0)
      .map(({ outerHTML }) => outerHTML),
  );
  expect(overfull).toEqual([]);
});

test("films in a text are silent while another page covers them", async ({ page, school }) => {
  let loads = 0;
  // The text says http, but the route listens on https: frames are counted only if the app has
  // changed their addresses.
  await page.route("https://films.test/*", (route) => {
    loads++;
    return route.fulfill({
      contentType: "text/html; charset=utf-8",
      body: "<button>播放</button>",
    });
  });
  const content = `<video src="/demo/media/lesson-11.mp4" loop controls></video>
    <iframe src="http://films.test/1"></iframe><iframe src="http://films.test/2"></iframe>`;
  await school.change({ articles: { 801: { content } } });
  await page.goto("/h5/news_detail?id=801&share_source=1");
  const film = page.locator(".rich-text video");
  await film.evaluate((video: HTMLVideoElement) => {
    // Browsers may refuse to start a film with sound before the learner has touched the page, but
    // let a muted one play.
    video.muted = true;
    return video.play();
  });
  await page.frameLocator("iframe").first().getByText("播放").click();
  expect(loads).toBe(2);
  await page.getByText("返回首页").click();
  await expect.poll(() => film.evaluate((video: HTMLVideoElement) => video.paused)).toBe(true);
  // From two to three: one of the two frames is loaded again, not both. A film in a frame of
  // another origin can't be paused from outside, but a new load ends it.
  await expect.poll(() => loads).toBe(3);
});

test("a formula beside a long text in a table can be read", async ({ page, school }) => {
  const formula = '<svg width="130" height="20" viewBox="0 0 130 20"></svg>';
  const content = `<table><tr><td>${formula}</td><td>${LINE}</td></tr></table>`;
  await school.change({ articles: { 801: { content } } });
  await page.goto("/h5/news_detail?id=801");
  // The long text beside it claims the width of the table, and the drawing must not be squeezed
  // for it.
  await expect(page.locator(".rich-text svg")).toHaveCSS("width", "130px");
});

test("a copied formula is drawn once, and any class may stand in a text", async ({
  page,
  school,
}) => {
  const math = "<math><mi>x</mi></math>";
  const content = `<svg width="20" height="20"><defs><path id="x" d="M0 0h9v9z"/></defs>
    <use xlink:href="#x"/></svg><mjx-assistive-mml>${math}</mjx-assistive-mml>
    <span class="katex-mathml" style="position: absolute; clip-path: inset(50%)">${math}</span><span
      class="katex-html">x</span><div class="page"><i>斜体</i></div>`;
  await school.change({ articles: { 801: { content } } });
  await page.goto("/h5/news_detail?id=801");
  const text = page.locator(".rich-text");
  // The path is 9 units wide and the drawing has no viewBox, so one unit is one pixel. The width
  // appears only if the xlink:href still leads to the path.
  await expect.poll(async () => (await text.locator("use").boundingBox())?.width).toBe(9);
  await expect(text.locator("mjx-assistive-mml")).toHaveCSS("width", "1px");
  // The copy meant for screen readers is uncovered and the drawn one hidden, so one of the two is
  // seen and not both.
  await expect(text.locator(".katex-mathml")).toHaveCSS("clip-path", "none");
  await expect(text.locator(".katex-html")).toBeHidden();
  await expect(text.getByText("斜体")).toHaveCSS("display", "inline");
});

test("the places of a picture's map are where the narrowed picture shows them", async ({
  page,
  school,
}) => {
  // The picture is 690 wide and shown at 345, so the places have to be halved. The click at 200 is
  // at 400 in the original, within the second area. With the places as written, 200 would fall
  // into the first.
  const content = `${PICTURE} width="690" height="460" usemap="#places"><map name="places">
    <area coords="0,0,345,460" href="films.com/1"><area coords="345,0,690,460" href="films.com/2"></map>`;
  await school.change({ articles: { 801: { content } } });
  await page.goto("/h5/news_detail?id=801");
  const opened = page.waitForEvent("popup");
  await page.locator(".rich-text img").click({ position: { x: 200, y: 100 } });
  // The address was written without a scheme, and must not be taken for a path below the article.
  expect((await opened).url()).toBe("https://films.com/2");
  await expect(page).toHaveURL(/news_detail/);
});

for (const [kind, link] of [
  ["link", '<a href="films.com/1">讲义</a>'],
  ["link in a drawing", '<svg><a xlink:href="films.com/1"><text y="20">讲义</text></a></svg>'],
] as const) {
  test(`a ${kind} in an option opens beside the question and answers nothing`, async ({
    page,
    school,
  }) => {
    const ques_option = [{ id: 1, content: `<p>见${link}</p>` }];
    await school.change({ questions: { 12001: { ques_option } } });
    await school.signIn(page);
    await page.goto("/h5/practise_point?id=13001");
    const opened = page.waitForEvent("popup");
    await page.getByRole("link", { name: "讲义" }).click();
    expect((await opened).url()).toBe("https://films.com/1");
    await expect(page.getByRole("radio")).not.toBeChecked();
    // The link lies inside the option, so its click could also choose the answer. Neither the
    // radio nor the school may notice it.
    expect(await school.requests("POST", "/api/app/practice/storeQuestion")).toEqual([]);
  });
}

/** Does what a browser does that translates the page: elements of its own take the place of each text. */
const translate = (page: Page) =>
  page.locator("#root").evaluate((root) => {
    const walker = document.createTreeWalker(root, NodeFilter.SHOW_TEXT);
    const texts: Text[] = [];
    while (walker.nextNode()) texts.push(walker.currentNode as Text);
    // The texts were gathered beforehand, because replacing them during the walk would disturb the
    // walker.
    for (const text of texts) {
      const outer = document.createElement("font");
      outer.appendChild(document.createElement("font")).append(text.data);
      // The old node leaves the page. Code that kept hold of it and writes to it later changes
      // nothing the learner can see.
      text.replaceWith(outer);
    }
  });

test("a translated page still shows what changes", async ({ page, school }) => {
  await school.signIn(page);
  const all = page.locator("#root");
  await page.goto("/h5/order_refund?order_id=6&order_type=2");
  // Each page is awaited before it is translated, since only texts that are already there get
  // replaced.
  await expect(all).toContainText("退款金额：¥0");
  await translate(page);
  await page.getByRole("checkbox").click();
  await expect(all).toContainText("退款金额：¥99");

  await page.goto("/h5/pay_confirm?id=602&type=12");
  await expect(all).toContainText("应付金额：¥35.90");
  await translate(page);
  await button(page, "增加").click();
  // One more piece adds ¥19.90 to the ¥35.90 shown before.
  await expect(all).toContainText("应付金额：¥55.80");

  await page.goto("/h5/order_detail?order_id=1&order_type=2");
  await expect(all).toContainText("您的订单已提交");
  await translate(page);
  await button(page, "取消订单").click();
  await button(page, "确定").click();
  await expect(all).toContainText("交易关闭");
});
