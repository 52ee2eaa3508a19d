/*
 * Tests the home page and, with it, how every page starts: what the school is asked, when, and how
 * often. Much rests on delaying or holding back a request, looking at the page meanwhile, then
 * letting go and comparing. The demo school keeps a list of the requests it got, which the tests
 * read to find repeated questions or the campus that was asked for. Delays, stored values and held
 * addresses are set before `goto`, since the page's head sends its first requests before the app
 * runs.
 */
import type { Page } from "@playwright/test";
import { sharedPages } from "../src/shell/sharedPages.ts";
import { button, expect, type School, tab, test } from "./school";

const campus = (page: Page, name: string) => page.getByRole("radio", { name, exact: true });

const floor = (page: Page, name: string) => page.getByRole("heading", { name, exact: true });

test("the tabs lead to their floors and follow the scrolling", async ({ page, school }) => {
  await school.signIn(page);
  await page.goto("/");
  await tab(page, "电子书").tap();
  await expect(floor(page, "电子书")).toBeInViewport();
  await expect(tab(page, "电子书")).toHaveAttribute("aria-selected", "true");
  // Just below the header.
  const top = async () => (await floor(page, "电子书").boundingBox())?.y;
  // Polled because the page glides there. With 0 digits the place may be off by less than half a
  // pixel.
  await expect.poll(top).toBeCloseTo(108, 0);

  // The tabs follow again once the page has come to rest.
  await expect(async () => {
    // Goes to another floor first, so that each try really moves the page. At rest on 公开课 there
    // would be no scrolling for the tabs to follow.
    await floor(page, "电子书").scrollIntoViewIfNeeded();
    await floor(page, "公开课").scrollIntoViewIfNeeded();
    await expect(tab(page, "公开课")).toHaveAttribute("aria-selected", "true", { timeout: 500 });
  }).toPass();
  await button(page, "更多大家都在学").tap();
  await expect(page).toHaveURL(/\/courseList\?.*recommend=2/);
});

/** Holds back the page's requests to an address until the returned function is called. */
async function hold(page: Page, url: string): Promise<() => void> {
  // The promise's executor runs at once, so the real function is in place before anything can call
  // it. The empty one satisfies the compiler.
  let letGo = () => {};
  const isFree = new Promise<void>((resolve) => {
    letGo = resolve;
  });
  // All matching requests wait for the same promise. Once it is resolved, later ones pass without
  // delay.
  await page.route(url, async (route) => {
    await isFree;
    await route.continue();
  });
  return letGo;
}

/** What the school was asked more than once, when nothing is under way any more. */
async function askedAgain(page: Page, school: School): Promise<string[]> {
  // The outline stands in until the app has drawn itself. Looking earlier would miss what the app
  // asks on its own.
  await expect(page.locator("#outline")).toBeHidden();
  await page.waitForLoadState("networkidle");
  const asked = (await school.requests()).map(({ path, query }) => path + JSON.stringify(query));
  // `indexOf` finds the first place of a question, so each later one remains: a, b, a gives a. The
  // query is part of the question, so two pages of one list don't count as a repeat.
  return asked.filter((question, index) => asked.indexOf(question) !== index);
}

/** Tells the app whether data is dear. If so it doesn't fetch the code of other pages ahead. */
const setSaving = (page: Page, isDear: boolean) =>
  page.addInitScript((saveData) => {
    // Runs before the page's own scripts, so `setSaving` must be called before `goto`.
    // `navigator.connection` is read-only, which is why it is defined anew and not assigned.
    Object.defineProperty(navigator, "connection", { value: { saveData } });
  }, isDear);

/**
 * These pages are opened by a learner who is signed in.
 */
const TABS = ["/home/study", "/home/practise", "/home/person"];

for (const address of ["/", "/?school_id=2", "/h5/course_detail?id=102", ...TABS]) {
  test(`the school is asked nothing twice at ${address}`, async ({ page, school }) => {
    if (TABS.includes(address)) await school.signIn(page);
    await page.goto(address);
    expect(await askedAgain(page, school)).toEqual([]);
    // The app has taken every answer that the page's head asked for.
    expect(
      await page.evaluate(() => window.earlyAnswers && [...window.earlyAnswers.keys()]),
    ).toEqual([]);
  });
}

/**
 * An address for each shared page, put straight behind its name. The type takes its keys from
 * `sharedPages`, so a page added there without an entry here fails the type check.
 */
const SHARED: Record<keyof typeof sharedPages, string> = {
  course_detail: "?id=114",
  packageCourseDetail: "?id=302",
  classPackageDetail: "?id=401",
  discount_detail: "?course_id=102&discount_id=1",
  classes_detail: "?id=201",
  goods_detail: "?id=608",
  home_floor_detail: "?id=1",
  ebooks_detail: "?id=706",
  book_detail: "?id=1",
  lesson_detail: "?id=503",
  teacher_detail: "?id=1",
  practise_exam_detail: "?id=915",
  practise_paper_detail: "?id=1101",
  group_detail: "?group_id=3",
  clockin_detail: "?id=1",
  coupon_share: "?id=1001",
  news_detail: "?id=801",
  community_post_detail: "?postId=2",
  library_detail: "?id=20001",
  custom: "/1",
  landing: "/1",
  questionnaire: "/1?code_num=plan&share_source=1&from=singlemessage&isappinstalled=0",
  s: "?n=1",
  practise_scancode: "?question_id=12001",
  exam_scancode: "?exam_id=14003",
  point: "?bank_id=17001",
};

/** What the school is asked on every page. */
const COMMON = 5;

for (const [name, { asks, place }] of Object.entries(sharedPages)) {
  test(`what ${name} needs is asked for beside the app's script, and once`, async ({
    page,
    school,
  }) => {
    // Visitors are led to the sign-in.
    if (name === "clockin_detail") await school.signIn(page);
    // Only what the page's head fetches arrives before the app can run.
    const letGo = await hold(page, "**/assets/index-*.js");
    // These pictures have another height where the window is wider than a phone, or low.
    if (place === "low" || place === "strip")
      await page.setViewportSize({ width: 600, height: 400 });
    // The load event waits for the script that is held back, so `goto` may wait for no more than
    // the first bytes.
    await page.goto(`/h5/${name}${SHARED[name]}`, { waitUntil: "commit" });
    // The app's script is still held, so whatever arrives was asked for by the head. A page with
    // two questions of its own has to reach at least 5 + 2 = 7.
    await expect
      .poll(async () => (await school.requests()).length)
      .toBeGreaterThanOrEqual(COMMON + asks.length);
    // The picture in the outline, drawn before the app runs.
    const early = page.locator("#outline first-thing b");
    if (place) await expect(early).toHaveAttribute("style", /--picture/);
    // Style and box are read before the script is let go, because the outline disappears once the
    // app has drawn.
    const style = await early.getAttribute("style");
    const box = await early.boundingBox();
    letGo();
    expect(await askedAgain(page, school)).toEqual([]);
    if (place) {
      // The app draws the picture where the outline has shown it.
      const address = style?.match(/url\(.*?\)/)?.[0];
      // The address is the whole `url(...)` of the outline's style. It may contain double quotes,
      // hence the single ones around it.
      const own = page.locator(`#root [style*='background-image: ${address}']`);
      // Same place and same size, so nothing jumps when the app takes over.
      expect(await own.first().boundingBox()).toEqual(box);
    }
    // An answer still in the map was fetched for nothing. If there is no map the result is
    // undefined, which fails too.
    expect(
      await page.evaluate(() => window.earlyAnswers && [...window.earlyAnswers.keys()]),
    ).toEqual([]);
  });
}

test("an app that doesn't come can be asked for again", async ({ page, errors }) => {
  const script = "**/assets/index-*.js";
  await page.route(script, (route) => route.abort());
  await page.goto("/");
  const retry = button(page, "重试");
  await expect(retry).toBeVisible();
  // The stopped script has left its errors here. Setting the length empties the shared array
  // itself, so they don't count against the rest of the test.
  errors.length = 0;
  await page.unroute(script);
  await retry.tap();
  await expect(floor(page, "公开课")).toBeVisible();
  await expect(retry).toBeHidden();
});

for (const saveData of [false, true]) {
  test(`the code of other pages ${saveData ? "waits where data is dear" : "comes once the first one rests"}`, async ({
    page,
  }) => {
    await setSaving(page, saveData);
    const scripts = new Set<string>();
    // Keeps the bare name of a script: `/assets/TipScreen-Ab12.js` loses all up to the last slash,
    // then all from the hyphen, and leaves `TipScreen`.
    page.on("requestfinished", (request) => scripts.add(request.url().replace(/.*\/|-.*/g, "")));
    await page.goto("/");
    const isThere = () => scripts.has("TipScreen");
    // That something doesn't come can't be polled for, so this case waits a fixed time. The other
    // ends as soon as the script is there.
    if (saveData) await page.waitForTimeout(5000);
    else await expect.poll(isThere, { timeout: 30_000 }).toBe(true);
    expect(isThere()).toBe(!saveData);
  });
}

for (const [name, target, text, delay] of [
  ["a page of the site", "/h5/goods_detail?id=608", "立即购买", 0],
  ["one that the school names late", "/h5/goods_detail?id=608", "立即购买", 2500],
  ["one of another campus", "/h5/goods_detail?id=608&school_id=2", "立即购买", 0],
  ["a page beside the app", "/demo/media/pay.html", "返回商家", 0],
  ["itself", "/h5/s?n=7", "该链接已失效", 0],
] as const)
  test(`a short link leads to ${name}, and the school is asked nothing twice`, async ({
    page,
    school,
  }) => {
    const url = school.url + target;
    // Each case gives link 7 another target. The last one points to the link's own address and has
    // to end in a notice instead of a circle.
    await school.change({ shortLinks: { 7: { id: 7, url } } });
    await school.answer({ path: "api/app/short/7", delay });
    await page.goto("/h5/s?n=7");
    await expect(page).toHaveURL(url);
    await expect(page.getByText(text)).toBeVisible();
    await page.waitForLoadState("networkidle");
    const asked = (await school.requests()).map(({ path }) => path);
    // Only paths are compared here, so the same question with another query would also count as a
    // second one.
    expect(asked).toEqual([...new Set(asked)]);
  });

for (const [path, address] of [
  ["api/app/getSchool", "/"],
  ["api/app/getSchool", "/?school_id=2"],
  ["api/app/getSchool", "/home/practise?school_id=2"],
  ["api/app/nav/bottom", "/"],
] as const) {
  test(`the school is asked nothing twice at ${address} when ${path} answers late`, async ({
    page,
    school,
  }) => {
    // The code of all other pages would take the test 15 s longer.
    await setSaving(page, true);
    await school.answer({ path, delay: 2500 });
    await page.goto(address);
    expect(await askedAgain(page, school)).toEqual([]);
  });
}

/**
 * The comma belongs to the address: these settings are asked for together with others in one
 * request.
 */
const SETTINGS = "config/system_webConfig,";

for (const [late, address, name] of [
  [SETTINGS, "/", "更多公开课"],
  [SETTINGS, "/home/person", "我的考试"],
  [SETTINGS, "/h5/course_detail?id=103", "立即报名"],
  [SETTINGS, "/h5/course_detail?id=103", "有效期说明"],
  [SETTINGS, "/h5/community_post?type=1&groupType=2&groupId=1", "添加图片，最多30张"],
  [SETTINGS, "/h5/login", "登录/注册"],
  ["discount/course/", "/h5/course_detail?id=102", "课程包 本课程参与课程包活动，一起报名更优惠"],
  ["spellGroup/", "/h5/course_detail?id=108", "拼团玩法"],
] as const)
  test(`${name} at ${address} stays where it is when ${late} answers late`, async ({
    page,
    school,
  }) => {
    // Switches on the banner for the app, which hangs on the late settings and could push
    // everything below it down.
    await school.change({ config: { app_download: { h5_banner_open: 1 } } });
    const letGo = await hold(page, `**/api/app/${late}**`);
    await page.goto(address);
    await expect(button(page, name)).toBeVisible();
    // Measured while the answer is still held back. After it has come, the button must have the
    // same box to the pixel.
    const place = await button(page, name).boundingBox();
    letGo();
    await page.waitForLoadState("networkidle");
    expect(await button(page, name).boundingBox()).toEqual(place);
  });

test("the home page is up to date when it is opened later", async ({ page, school }) => {
  const { data: tabs } = await school.ask("GET", "api/app/nav/bottom");
  // With the order turned round, `/` starts on another tab, as the button 我的课程 shows. The home
  // page is then opened for the first time by the tap.
  tabs.index.reverse();
  await school.answer({ path: "api/app/nav/bottom", code: 200, data: tabs });
  await page.clock.install();
  await page.goto("/");
  await expect(button(page, "0 我的课程")).toBeVisible();
  await page.clock.runFor(30_000);
  // Clears the list after the 30 seconds, so that the count below holds just what the tap has
  // caused.
  await school.forgetRequests();
  await tab(page, "首页").tap();
  await expect(floor(page, "公开课")).toBeVisible();
  // One request shows that the floors are fetched afresh, and not taken from the start or asked
  // for twice.
  expect(await school.requests("GET", "/api/app/recommend/appIndex")).toHaveLength(1);
});

test("no foreign script runs, but what a browser's extension adds to the page shows", async ({
  page,
  errors,
}) => {
  await page.goto("/");
  await expect(floor(page, "公开课")).toBeVisible();
  await page.evaluate(() => {
    // An inline script added from outside, which the page's policy has to stop, while the plain
    // box beside it may stay.
    const script = document.createElement("script");
    script.textContent = "window.isForeign = true";
    const box = document.createElement("div");
    box.textContent = "划词翻译";
    document.body.append(script, box);
  });
  expect(await page.evaluate(() => "isForeign" in window)).toBe(false);
  await expect(page.getByText("划词翻译")).toBeVisible();
  // `splice(0)` hands over the errors and empties the list, so the expected report isn't left
  // behind as a failure.
  expect(errors.splice(0)).toEqual([expect.stringContaining("Content Security Policy")]);
});

test("another campus has other courses", async ({ page, school }) => {
  await page.goto("/");
  await expect(page.getByText("UI 设计线下集训")).toHaveCount(1);
  await button(page, "杭州滨江校区").tap();
  await campus(page, "宁波鄞州校区").tap();
  await expect(page.getByText("UI 设计线下集训")).toHaveCount(0);
  await expect(floor(page, "大家都在学")).toBeVisible();
  // Earlier requests went out for the first campus, so the last one tells which campus the floors
  // now belong to. Headers are strings, hence "3".
  const [last] = (await school.requests("GET", "/api/app/recommend/appIndex")).slice(-1);
  expect(last?.headers.schoolid).toBe("3");
});

/**
 * The campus named in the latest request for the floors, or undefined if there was none yet, so it
 * can be polled.
 */
const askedCampus = async (school: { requests: School["requests"] }) =>
  (await school.requests("GET", "/api/app/recommend/appIndex")).at(-1)?.headers.schoolid;

test("a link to a campus holds until the learner chooses another", async ({ page, school }) => {
  await page.goto("/?school_id=2");
  await expect(floor(page, "公开课")).toBeVisible();
  expect(await askedCampus(school)).toBe("2");
  await button(page, "杭州文三校区").tap();
  await campus(page, "宁波鄞州校区").tap();
  await expect.poll(() => askedCampus(school)).toBe("3");
  // The page was opened with campus 2 in its address. After a reload the learner's choice must
  // still win over it.
  await page.reload();
  await expect(button(page, "宁波鄞州校区")).toBeVisible();
  expect(await askedCampus(school)).toBe("3");
});

test("the chosen campus stays, however late the list of campuses comes", async ({
  page,
  school,
}) => {
  const currentSchool = { type: "school", school: "宁波鄞州校区", id: 3 };
  // Writes the choice into the storage before the app first reads it, as if it had been made on an
  // earlier visit.
  await page.addInitScript(
    (text) => localStorage.setItem("currentSchool", text),
    JSON.stringify({ currentSchool }),
  );
  // The list of campuses comes long after the floors could be asked for, and they must be asked
  // for with the stored id.
  await school.answer({ path: "api/app/getSchool", delay: 6500 });
  await page.goto("/");
  await expect(floor(page, "大家都在学")).toBeVisible();
  expect(await askedCampus(school)).toBe("3");
});

test("a new learner finds coupons", async ({ page, school }) => {
  const claim = {
    id: 99,
    coupon_id: 1006,
    learner_id: 1,
    claimed_at: 1,
    used_at: 0,
    expires_at: 9,
  };
  await school.change({ couponClaims: { 99: claim } });
  await school.signIn(page);
  await page.goto("/");
  await expect(page.getByRole("dialog")).toContainText("您的优惠已到账");
});

test("floors that don't come can be asked for again", async ({ page, school }) => {
  // The page's head asks first, and then the app.
  await school.answer({ path: "api/app/recommend/appIndex", status: 502, text: "", times: 2 });
  await page.goto("/");
  await expect(button(page, "全部课程")).toBeVisible();
  // Both failures are used up by now, so this request gets the real floors.
  await button(page, "重试").tap();
  await expect(floor(page, "大家都在学")).toBeVisible();
});

test("a banner can be pressed from the moment when it begins to slide away", async ({ page }) => {
  await page.goto("/");
  const banner = button(page, "第1张，共3张");
  await expect(banner).toBeInViewport();
  // The waiting is done inside the page, frame by frame. Calls from the test would arrive too late
  // to catch the start of the slide.
  const isMet = await banner.evaluate(async (element) => {
    const { left, top, width, height } = element.getBoundingClientRect();
    const hasMoved = () => element.getBoundingClientRect().left < left;
    while (!hasMoved()) await new Promise(requestAnimationFrame);
    // The point lies a quarter of the width from the old left edge, so the banner still covers it
    // after a small move. What is found there is what a press would meet.
    return element.contains(document.elementFromPoint(left + width / 4, top + height / 2));
  });
  expect(isMet).toBe(true);
});

test("the wheel moves the page also over its header", async ({ page }) => {
  await page.goto("/");
  // Also leaves the mouse over the tab in the header, which is where the wheel is turned below.
  await tab(page, "大家都在学").click();
  await expect(floor(page, "大家都在学")).toBeInViewport();
  await expect(async () => {
    await page.mouse.wheel(0, 900);
    await expect(floor(page, "大家都在学")).not.toBeInViewport({ timeout: 500 });
  }).toPass();
});

test("the home page counts the messages that have come since the start", async ({
  page,
  school,
}) => {
  await school.signIn(page);
  await page.goto("/");
  await expect(page.getByRole("button", { name: /^消息/ })).toContainText("9");
  await tab(page, "学习").click();
  await expect(tab(page, "课程")).toBeVisible();
  // Set once the home page has shown its 9, so the 42 can only come from a new question on the
  // return.
  await school.answer({ path: "api/app/message/classifyMessage", data: [{ not_read: 42 }] });
  await tab(page, "首页").click();
  await expect(page.getByRole("button", { name: /^消息/ })).toContainText("42");
});
