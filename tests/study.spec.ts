/*
 * Covers what a learner meets while studying: films, live rooms, micro-lessons, links to lessons
 * and new certificates. Films are judged by the state of the video element itself, and the
 * school's record of requests tells what was reported or asked for, and how often. Several tests
 * are made from tables of cases, which run the same steps with other addresses, answers or window
 * sizes.
 */
import { button, comeBackLater, expect, signInByHand, test } from "./school.ts";

test("a film goes on where the learner left it, and the outline tells how far that is", async ({
  page,
  school,
}) => {
  await school.signIn(page);
  await page.goto("/h5/study_detail?course_id=101");
  await button(page, "借和贷到底是什么意思").click();

  const film = page.locator("video");
  const position = () => film.evaluate((video: HTMLVideoElement) => video.currentTime);
  // From the beginning a film would need eight seconds to get here, longer than a poll waits by
  // default, so it must have started further on.
  await expect.poll(position).toBeGreaterThan(8);
  await film.evaluate((video: HTMLVideoElement) => {
    video.currentTime = 18;
  });
  // A little more than the 18 just set, which shows that the film plays on after the jump and
  // doesn't merely stand there.
  await expect.poll(position).toBeGreaterThan(18.2);
  await page.goBack();
  await expect(page.getByText("已观看100%")).toHaveCount(3);
  const reports = await school.requests("POST", "/api/app/remember/video/time");
  // The last report is the one that counts, as earlier ones may tell of earlier positions.
  expect(reports.at(-1)?.body).toMatchObject({ chapter_id: 10103, time: 20 });
});

test("a lesson on air opens the school's web room", async ({ page, school }) => {
  await school.signIn(page);
  await page.goto("/h5/study_detail?course_id=130");
  await page.getByText("双师直播").click();
  await button(page, "当堂练：提问与追问").click();
  const room = page.frameLocator("iframe");
  await expect(room.getByText("直播中")).toBeVisible();
  const [asked] = await school.requests(
    "GET",
    "/api/app/getPcRoomCode/course_id=130/chapter_id=13005",
  );
  // Course and chapter are in the path, so the type is all that may be in the query, and it
  // arrives as text.
  expect(asked?.query).toEqual({ type: "2" });
});

for (const [kind, address, player, path] of [
  ["film", "/h5/video?course_id=101&chapter_id=10103", "video", /getPlayToken/],
  ["live room", "/h5/live_play?course_id=130&chapter_id=13005&type=2", "iframe", /getPcRoomCode/],
] as const) {
  test(`a ${kind} goes on when the learner comes back after an hour`, async ({ page, school }) => {
    await school.signIn(page);
    await page.goto(address);
    await expect(page.locator(player)).toBeVisible();
    await comeBackLater(page);
    // A second request that never comes gives nothing to wait for, so the page simply gets a
    // second in which it could make one.
    await page.waitForTimeout(1000);
    // Each answer has a new address, with which it would begin anew.
    const asked = (await school.requests()).filter((request) => path.test(request.path));
    expect(asked).toHaveLength(1);
  });
}

test("a film stops when the session ends, and goes on after the sign-in", async ({
  page,
  school,
}) => {
  await school.signIn(page);
  await page.goto("/h5/study_detail?course_id=101");
  await button(page, "借和贷到底是什么意思").click();
  const film = page.locator("video");
  await expect.poll(() => film.evaluate((video: HTMLVideoElement) => video.paused)).toBe(false);
  // Ended on the school's side while the film runs. The page has to find out by itself, hence the
  // longer wait for the login page.
  await school.change({ sessions: null });
  await expect(page).toHaveURL(/login/, { timeout: 15_000 });
  // Counts over the whole document, so it makes no difference whether the film's page is still
  // there beneath the login or gone. After the sign-in exactly one may play, not an old and a new
  // one together.
  const playing = () =>
    page.evaluate(
      () => [...document.querySelectorAll("video")].filter((one) => !one.paused).length,
    );
  // Later the film would end by itself.
  await expect.poll(playing, { timeout: 2000 }).toBe(0);

  await signInByHand(page);
  await expect(page).toHaveURL(/video/);
  await expect.poll(playing).toBe(1);
});

test("a micro-lesson that was opened on a free view goes on after a reload", async ({
  page,
  school,
}) => {
  await school.signIn(page);
  await page.goto("/h5/lesson_detail?id=503");
  await button(page, "免费试看(剩余1次)").click();
  const film = page.locator("video");
  // Above zero the browser knows at least the film's length and size, so the address it was given
  // works.
  const isPlayable = () => film.evaluate((video: HTMLVideoElement) => video.readyState > 0);
  await expect.poll(isPlayable).toBe(true);
  await page.reload();
  await expect.poll(isPlayable).toBe(true);
  // The button offered one last view. A second token after the reload would have needed another,
  // so the one request has to serve both times.
  const views = await school.requests("GET", "/api/app/smallCourse/getPlayToken/503");
  expect(views).toHaveLength(1);
});

// A refusal with a reason is final, and the address must end with the port and a slash, as the
// home page's does. A failed answer says nothing about the lesson, so the learner stays.
for (const [reply, answer, address] of [
  ["refuses leads home", { code: 201, msg: "课时已下架" }, /:\d+\/$/],
  ["is silent about stays, to try again", { status: 502, text: "" }, /study_detail/],
] as const)
  test(`a link to a lesson that the school ${reply}`, async ({ page, school }) => {
    await school.signIn(page);
    await school.answer({ path: "/api/app/periodsCode", ...answer });
    await page.goto("/h5/study_detail?periods_id=1010103");
    // In the second case the address is right from the start, so only after a while does it prove
    // that nobody was sent away.
    await page.waitForTimeout(1500);
    await expect(page).toHaveURL(address);
  });

for (const [place, address] of [
  ["a lesson", "/h5/video?course_id=101&chapter_id=10103"],
  ["an article", "/h5/news_detail?id=808"],
  ["a challenge", "/h5/clockin_step?id=4"],
] as const) {
  test(`the film of ${place} is whole in the window of a phone held sideways`, async ({
    page,
    school,
  }) => {
    await school.signIn(page);
    await page.setViewportSize({ width: 812, height: 375 });
    await page.goto(address);
    const film = page.locator("video");
    // Scrolling brings the film into view but can't make it smaller: it passes only if its height
    // fits into the 375 pixels of the window.
    await film.scrollIntoViewIfNeeded();
    // Its edges may lie between two pixels.
    await expect(film).toBeInViewport({ ratio: 0.99 });
  });
}

for (const [name, width, height] of [
  ["low", 640, 360],
  ["phone's zoomed", 288, 492],
] as const) {
  test(`a new certificate can be read and put away in a ${name} window`, async ({
    page,
    school,
  }) => {
    await school.signIn(page);
    await page.setViewportSize({ width, height });
    await page.goto("/h5/study_detail?course_id=110");
    // Checked before any scrolling, so the way out has to be in sight as soon as the certificate
    // appears.
    await expect(button(page, "关闭")).toBeInViewport({ ratio: 1 });
    // Playwright scrolls to what is out of sight, as a learner would.
    const all = button(page, "我的证书");
    await all.scrollIntoViewIfNeeded();
    await expect(all).toBeInViewport({ ratio: 1 });
    await button(page, "关闭").click();
    await expect(page.getByRole("dialog")).toBeHidden();
  });
}
