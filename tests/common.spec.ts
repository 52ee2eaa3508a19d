/*
 * Tests the screens that other parts of the app lead to: the report form, the embedded web page,
 * the picture viewer, the film player and the handling of keyboard focus. Most are opened directly
 * by an address whose query carries their whole input. Swipes and pinches go to the browser
 * through its debugging protocol, and positions that change during an animation are polled until
 * they settle.
 */
import { button, expect, follow, test } from "./school";

/**
 * URLSearchParams escapes the values, so a whole address or a piece of JSON can travel as one
 * parameter.
 */
const path = (screen: string, params: Record<string, string>) =>
  `/h5/${screen}?${new URLSearchParams(params)}`;

// The same form serves both kinds but sends other fields to another endpoint: the chosen reason
// goes out as tag or type_id, and the text as reason or explain.
for (const [kind, params, endpoint, report] of [
  [
    "a course",
    { id: "31", type: "1" },
    "/api/app/complaint",
    { type: "1", type_id: "31", tag: 2, reason: "一直在骂人" },
  ],
  [
    "news",
    { id: "8", isVideoComment: "1" },
    "/api/app/information/commentReport",
    { comment_id: "8", type_id: 2, explain: "一直在骂人" },
  ],
] as const) {
  test(`a learner reports a comment on ${kind}`, async ({ page, school }) => {
    await school.signIn(page);
    await page.goto("/");
    await expect(button(page, "全部课程")).toBeVisible();
    // Opened without a reload: otherwise going back would reload the app, and the word of success would be gone.
    await follow(page, path("tip", params));
    await button(page, "提交").click();
    await expect(page.getByText("请选择举报原因")).toBeVisible();
    expect(await school.requests("POST", endpoint)).toEqual([]);

    await page.getByText("辱骂、人身攻击").click();
    await page.getByPlaceholder("详细描述举报理由....").fill("一直在骂人");
    await school.answer({ path: endpoint, code: 201, msg: "操作太频繁，请稍后再试" });
    await button(page, "提交").click();
    await expect(page.getByText("操作太频繁，请稍后再试")).toBeVisible();

    await button(page, "提交").click();
    await expect(page.getByText("成功")).toBeVisible();
    const sent = await school.requests("POST", endpoint);
    // The form isn't filled in again after the refusal, so two equal reports show that it has kept
    // the choice and the text.
    expect(sent.map(({ body }) => body)).toEqual([report, report]);
    await expect(page).not.toHaveURL(/tip/);
  });
}

test("a web page opens inside the app, and nothing else does", async ({ page, baseURL }) => {
  await page.goto(path("webView", { uri: `${baseURL}/demo/media/classroom.html` }));
  await expect(page.frameLocator("iframe").getByText("老师好")).toBeVisible();
  // The last of these has no scheme: a browser would take it for another host under the current
  // page's protocol, not for a path.
  for (const uri of ["", "javascript:parent.harmed=1", "data:text/html,<p>x", "//school.test"]) {
    await page.goto(path("webView", { uri }));
    await expect(page.getByText("无法打开该链接")).toBeVisible();
  }
});

test("a foreign page never stands under the school's address", async ({ page, baseURL }) => {
  const foreign = "https://evil.example/login";
  const nested = path("webView", { uri: foreign });
  await page.goto("/");
  // The second address is the app's own web view with the foreign page inside it, and the third is
  // the same with a doubled slash. Each has to end on the foreign page itself, filling the window
  // under its own address, and one step back has to reach the home page.
  for (const uri of [foreign, baseURL + nested, `${baseURL}/${nested}`]) {
    await page.goto(path("webView", { uri }));
    await expect(page).toHaveURL(foreign);
    await page.goBack();
    await expect(page).toHaveURL("/");
  }
});

test("pictures are turned, enlarged, moved and closed", async ({ page }) => {
  const names = ["course-101.jpg", "course-102.jpg", "course-103.jpg"];
  const images = JSON.stringify(names.map((name) => ({ url: `/demo/media/${name}` })));
  await page.goto("/");
  // The index counts from zero, so 2 opens the third picture.
  await page.goto(path("big_image", { images, index: "2" }), { waitUntil: "networkidle" });
  await expect(page.getByText("3/3")).toBeVisible();
  // Playwright's touchscreen only taps, so swipes and pinches are sent through Chromium's
  // debugging protocol.
  const phone = await page.context().newCDPSession(page);
  const swipe = async (distance: number) => {
    // Called without a position, this sends an empty list of points, as the protocol wants it for
    // touchEnd.
    const touch = (type: "touchStart" | "touchMove" | "touchEnd", ...xs: number[]) =>
      phone.send("Input.dispatchTouchEvent", { type, touchPoints: xs.map((x) => ({ x, y: 400 })) });
    await touch("touchStart", 100);
    // The finger moves in ten equal steps: a distance of 250 takes it from 100 by 25 at a time to
    // 350.
    for (let step = 1; step <= 10; step++) await touch("touchMove", 100 + (distance * step) / 10);
    await touch("touchEnd");
  };
  await swipe(250);
  await expect(page.getByText("2/3")).toBeVisible();
  await page.keyboard.press("ArrowLeft");
  await expect(page.getByText("1/3")).toBeVisible();

  // A missing picture counts as zero here, so the polls go on trying instead of throwing.
  const box = async () => {
    const picture = page.locator("img[src$='course-101.jpg']");
    const { x = 0, width = 0 } = (await picture.boundingBox()) ?? {};
    return { x: Math.round(x), width: Math.round(width) };
  };
  await expect.poll(box).toEqual({ x: 0, width: 375 });
  await phone.send("Input.synthesizePinchGesture", {
    x: 190,
    y: 400,
    scaleFactor: 2,
    gestureSourceType: "touch",
  });
  await expect.poll(async () => (await box()).width).toBeGreaterThan(600);
  const { x } = await box();
  // On an enlarged picture the same gesture moves it and doesn't turn to another. More than 30 of
  // the 60 pixels are enough, as the start of a swipe may be spent on recognising it.
  await swipe(60);
  await expect.poll(async () => (await box()).x).toBeGreaterThan(x + 30);
  await expect(page.getByText("1/3")).toBeVisible();

  // Two taps in a row bring the picture back to its normal size; a single one then closes the
  // viewer.
  await page.touchscreen.tap(190, 400);
  await page.touchscreen.tap(190, 400);
  await expect.poll(box).toEqual({ x: 0, width: 375 });
  await page.touchscreen.tap(190, 400);
  await expect(page).not.toHaveURL(/big_image/);
});

test("a film plays, is wound on and ends", async ({ page }) => {
  await page.goto("/");
  await page.goto(path("video_play", { url: "/demo/media/lesson-11.mp4" }));
  const film = page.locator("video");
  // Read from the video element itself, so that the app's buttons can be compared with what the
  // film really does.
  const state = () => film.evaluate((video: HTMLVideoElement) => [video.paused, video.currentTime]);
  const tap = () => page.touchscreen.tap(100, 200);
  await expect(page.getByText("00:20")).toBeVisible();
  // The film is as high as its still.
  await expect.poll(async () => (await film.boundingBox())?.height).toBeCloseTo(211, 0);
  await button(page, "静音").click();
  await expect(button(page, "打开声音")).toBeVisible();

  // Whether it plays by itself is up to the browser, but the button must know.
  await expect
    .poll(async () => (await state())[0] === (await button(page, "播放").isVisible()))
    .toBe(true);
  // The controls hide by themselves, so it may take a tap and another try.
  await expect(async () => {
    // So that it isn't there by itself, however long this takes.
    await film.evaluate((video: HTMLVideoElement) => video.pause());
    const bar = page.getByRole("slider");
    if (await bar.isHidden()) await tap();
    const { x, y, width, height } = await bar.evaluate((view) => view.getBoundingClientRect());
    // Nine tenths of a film of 20 seconds is second 18; asking for more than 17 leaves room for an
    // inexact hit.
    await page.touchscreen.tap(x + width * 0.9, y + height / 2);
    expect((await state())[1]).toBeGreaterThan(17);
  }).toPass();
  await film.evaluate((video: HTMLVideoElement) => video.play());
  // The text stood there once, as the film's length. At the end the time played shows it too.
  await expect(page.getByText("00:20")).toHaveCount(2);

  await button(page, "播放").click();
  await expect.poll(state).toEqual([false, expect.any(Number)]);
  // Played again after its end, the film has to start from the beginning.
  expect((await state())[1]).toBeLessThan(15);
  await button(page, "关闭").click();
  await expect(page).not.toHaveURL(/video_play/);
});

test("the keyboard stays on the topmost page, and finds its place again below", async ({
  page,
}) => {
  await page.goto(path("lesson_detail", { id: "503", vipType: "2" }));
  const prices = page.getByText("会员价:");
  // Pressing a key through a locator puts the focus on that element first, so the page has a place
  // to return to.
  await page.getByRole("button").filter({ has: prices }).press("Enter");
  await button(page, "开通会员").press("Enter");
  await expect(page.getByRole("tab", { name: "青禾会员" })).toBeVisible();
  await expect(page.getByRole("dialog")).toHaveCount(0);
  // The first Tab has to land in the page on top, not in the one beneath it, where the focus was.
  await page.keyboard.press("Tab");
  await expect(page.locator(":focus")).toContainText("登录/注册");
  await page.goBack();
  await expect(page.locator(":focus")).toContainText("会员价:");
});
