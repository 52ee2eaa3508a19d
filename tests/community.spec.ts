/*
 * Covers posts, comments, groups and news where something gets in the way: a lost or late answer,
 * a session that ends, a sign-in halfway, hostile text or a quick press of Back. Most tests change
 * the school's data or its next answer, act in the page, and then look at the counts, the history
 * or the requests that were sent. Several depend on order: a waiter is set up before the press
 * that sets it off, and requests are forgotten just before the step whose requests are to be
 * counted.
 */
import sharp from "sharp";
import {
  button,
  comeBackLater,
  expect,
  firstRow,
  open,
  scrollDown,
  signInByHand,
  test,
} from "./school.ts";

test("a learner joins a group, posts a picture and finds the post again", async ({
  page,
  school,
}) => {
  await school.signIn(page);
  await page.goto("/h5/community");
  await open(button(page, "公考晨读会"), /community_group_detail/);
  await button(page, "加入").click();
  await button(page, "发布帖子").click();
  // The wait begins before the press, since the event could otherwise have passed by the time
  // anyone listens.
  const chooser = page.waitForEvent("filechooser");
  await button(page, "选择图片").click();
  // Writes a place into the picture's metadata; the later look at this buffer proves that it was
  // there to be removed.
  const buffer = await sharp("demo-school/media/snap-desk.jpg")
    .withExif({ IFD3: { GPSLatitudeRef: "N", GPSMapDatum: "Hangzhou" } })
    .toBuffer();
  await (await chooser).setFiles({ name: "desk.jpg", mimeType: "image/jpeg", buffer });
  await expect(page).toHaveURL(/community_post/);
  const stored = await page.locator("img[src*='/uploads/']").getAttribute("src");
  const photo = await (await school.fetch(String(stored))).bytes();
  // The stored file is exactly as long as the chosen one, although the place is gone. Cutting the
  // metadata out would make it shorter.
  expect(photo).toHaveLength(buffer.length);
  // Strangers could read where the photo was taken.
  expect([buffer, Buffer.from(photo)].map((file) => file.includes("Hangzhou"))).toEqual([
    true,
    false,
  ]);

  await page.getByPlaceholder("帖子标题不超过100字").fill("第一次晨读");
  await page.getByPlaceholder("描述一下分享内容...").fill("抄了一句，想了十分钟。");
  // The posts are asked for anew, and this answer is lost.
  const path = "/api/app/community/post";
  // Posting uses the same path, so the method limits the failure to the list. The new post has to
  // show although the list can't be fetched again.
  await school.answer({ method: "GET", path, status: 502, text: "" });
  await button(page, "发布").click();
  await expect(page).toHaveURL(/community_group_detail/);
  await expect(button(page, "查看帖子：第一次晨读")).toBeVisible();
  await page.goto("/h5/my_community");
  await expect(page.getByText("抄了一句，想了十分钟。")).toBeVisible();
  await expect(button(page, "图片1")).toHaveCount(2);
});

test("a comment survives the end of the session", async ({ page, school }) => {
  await school.signIn(page);
  await page.goto("/h5/community_post_detail?postId=12&groupId=1");
  await button(page, "评论 2").click();
  await page.getByPlaceholder("说点什么吧...").fill("我也分不清");
  // The session ends after the text was typed, so it is the sending that leads to the sign-in.
  await school.change({ sessions: null });
  await button(page, "发送").click();
  await expect(page).toHaveURL(/login/);
  await signInByHand(page);

  await expect(page).toHaveURL(/community_post_detail/);
  await button(page, "评论 2").click();
  // Nothing is typed a second time: the draft has to be in the field again, and the count rises
  // from 2 to 3 only if it is sent.
  await button(page, "发送").click();
  await expect(button(page, "评论 3")).toBeVisible();
});

test("who signs in to like a post is back where they read, and it is asked for once", async ({
  page,
  school,
}) => {
  await page.goto("/h5/community_post_detail?postId=2&groupId=1");
  const like = button(page, "点赞 6");
  await like.scrollIntoViewIfNeeded();
  await like.click();
  await expect(page).toHaveURL(/login/);
  // Leaves out what was asked before the sign-in, so that the count covers the return alone.
  await school.forgetRequests();
  await signInByHand(page);
  await expect(page).toHaveURL(/community_post_detail/);
  // This learner had liked it before.
  await expect(button(page, "取消点赞 6")).toBeInViewport();
  expect(await school.requests("GET", "/api/app/community/post/2")).toHaveLength(1);
});

test("who signs in to join a group is back on its page, which is asked for once", async ({
  page,
  school,
}) => {
  await page.goto("/h5/community_group_detail?id=8");
  await page.getByText("加入", { exact: true }).click();
  await expect(page).toHaveURL(/login/);
  await school.forgetRequests();
  await signInByHand(page);
  await expect(page).toHaveURL(/community_group_detail/);
  // A needless second request might follow a little later, so the count waits for it.
  await page.waitForTimeout(1000);
  expect(await school.requests("GET", "/api/app/community/group/detail/8")).toHaveLength(1);
  expect(await school.requests("GET", "/api/app/community/post")).toHaveLength(1);
});

test("the page stays in its place while an editor slides in", async ({ page, school }) => {
  await school.signIn(page);
  await page.goto("/h5/community_post_detail?postId=12&groupId=1");
  await page.evaluate(() => {
    // The mark stays on the body even if the page jumps and returns at once, which comparing
    // positions before and after would miss.
    document.addEventListener("scroll", () => document.body.setAttribute("data-moved", ""));
  });
  await button(page, "评论 2").click();
  await expect(page.getByPlaceholder("说点什么吧...")).toBeFocused();
  await expect(page.locator("body[data-moved]")).toHaveCount(0);
});

test("what strangers write is shown, and nothing of it runs", async ({ page, school }) => {
  // The picture can't load, so its onerror would change the title if the text were taken as
  // markup, and the bold character tells the two cases apart.
  const script = `<img src=x onerror="document.title='ran'"><b>粗</b>`;
  await school.change({
    posts: { 2: { title: script, content: script, resources: ["javascript:alert(1)"] } },
    postComments: { 1: { content: script } },
    learners: { 5: { nickname: script } },
    articles: { 801: { title: script, content: `<p>${script}</p>` } },
    articleComments: { 1: { content: script } },
  });
  await page.goto("/h5/community_post_detail?postId=2&groupId=1");
  // On the post's page the text has to stand literally, tags included, wherever it appears.
  await expect(page.getByText(script)).toHaveCount(5);
  await page.goto("/h5/news_detail?id=801");
  // An article's content is rendered as markup, so here the bold character stands alone. Seeing it
  // first makes sure that the content is there before the attribute is counted.
  await expect(page.getByText("粗", { exact: true })).toBeVisible();
  // The demo school's pages refuse such a script in any case; other schools' may run it.
  await expect(page.locator("[onerror]")).toHaveCount(0);
  await expect(page).not.toHaveTitle("ran");
});

test("posts in another order begin under the boards, and without an answer the order stays", async ({
  page,
  school,
}) => {
  await page.goto("/h5/community");
  const order = (name: string) => page.getByRole("radio", { name, exact: true });
  const first = firstRow(page);
  await scrollDown(page);
  await order("最新").tap();
  await expect(first).toBeInViewport();
  await expect(order("最新")).toBeInViewport();

  await scrollDown(page);
  // The failed change has to leave things as they were: the old order stays chosen and the list
  // stays where it was scrolled to.
  await school.answer({ path: "/api/app/community/post", status: 502, text: "" });
  await order("最热").tap();
  await expect(page.getByText("请检查网络设置")).toBeVisible();
  await expect(order("最新")).toBeChecked();
  await expect(first).not.toBeInViewport();
});

for (const way of ["the list", "its address"]) {
  test(`the browser's Back closes what covers an article from ${way} before it leaves it`, async ({
    page,
  }) => {
    await page.goto("/h5/news");
    if (way === "the list")
      await open(page.getByText("初级会计报名本月开始").first(), /news_detail/);
    else await page.goto("/h5/news_detail?id=801");
    const dialogs = page.getByRole("dialog");
    await button(page, "查看陈陈子的评论：照片 30 KB 怎么压？我试了三个软件都糊了。").press(
      "Enter",
    );
    await dialogs.getByText("快来立个FLAG吧").click();
    // Two dialogs are open at first. Each press takes one away while the article stays, and the
    // third press, with none left, goes to the list.
    for (const open of [2, 1, 0]) {
      await expect(dialogs).toHaveCount(open);
      await expect(page).toHaveURL(/news_detail/);
      // The timer lets evaluate return before the step back begins, which could otherwise end the
      // page's context during the call.
      await page.evaluate(() => void setTimeout(() => history.back()));
    }
    await expect(page).toHaveURL(/news$/);
  });
}

for (const [where, text] of [
  ["in the middle", "从 38 分到 91 分"],
  ["at the end", "灯还亮着的举手"],
] as const) {
  test(`who comes back later reads on ${where} of a list, though new posts stand above`, async ({
    page,
    school,
  }) => {
    await page.goto("/h5/community");
    await scrollDown(page);
    if (where === "at the end")
      await expect(async () => {
        // Further posts load while scrolling, so the wheel is turned again until the closing line
        // is in view.
        await page.mouse.wheel(0, 1e5);
        await expect(page.getByText("没有更多了")).toBeInViewport({ timeout: 500 });
      }).toPass();
    const post = page.locator("[data-cell]").filter({ hasText: text });
    await expect(post).toBeInViewport();
    const place = async () => Math.round((await post.boundingBox())?.y ?? 0);
    await page.waitForTimeout(500);
    const before = await place();
    const { posts } = await school.data();
    // More than a page of the list holds.
    const ids = Array.from({ length: 12 }, (_, index) => 91 + index);
    const news = ids.map((id) => [id, { ...posts[1], id, content: "新的帖子" }]);
    await school.change({ posts: Object.fromEntries(news) });

    const answer = page.waitForResponse(/community\/post/);
    await comeBackLater(page);
    await answer;
    await page.waitForTimeout(1000);
    // The post may shift by less than five pixels, although twelve others now stand above it.
    expect(Math.abs((await place()) - before)).toBeLessThan(5);
  });
}

test("Back closes two dialogs however quickly it is pressed", async ({ page }) => {
  await page.goto("/h5/news");
  await open(page.getByText("初级会计报名本月开始").first(), /news_detail/);
  const dialogs = page.getByRole("dialog");
  await button(page, "查看陈陈子的评论：照片 30 KB 怎么压？我试了三个软件都糊了。").press("Enter");
  await dialogs.getByText("快来立个FLAG吧").click();
  await expect(dialogs).toHaveCount(2);
  await page.evaluate(() => {
    // The page returns to its address first. A browser that is busy with that takes no other step.
    let steps = 0;
    // The second popstate marks the end of the app's return to its address, and Back is pressed
    // again right then. Doing this inside the page is quicker than a separate call from the test
    // could be.
    addEventListener("popstate", () => {
      steps += 1;
      if (steps === 2) setTimeout(() => history.back());
    });
    setTimeout(() => history.back());
  });
  await expect(dialogs).toHaveCount(0);
  await expect(page).toHaveURL(/news_detail/);
});

test("Forward closes what covers a page, and Back doesn't leave a question unanswered", async ({
  page,
  school,
}) => {
  await school.signIn(page);
  await page.goto("/h5/my_community");
  await open(button(page, "查看帖子：第 12 天：终于分清了资产和费用"), /post_detail/);
  const dialogs = page.locator("[role=dialog], [role=alertdialog]");
  // Going back leaves the post's page as the forward entry, which the later step needs.
  await page.goBack();
  await page.waitForTimeout(1000);
  await button(page, "更多操作").first().click();
  await expect(dialogs).toHaveCount(1);
  await page.goForward();
  await expect(page).toHaveURL(/post_detail/);
  await expect(dialogs).toHaveCount(0);

  await page.waitForTimeout(1000);
  await button(page, "更多操作").last().click();
  await page.getByText("删除", { exact: true }).click();
  // Unlike the menu before, the question has to withstand Back. The press on 取消 below works only
  // if it is still open.
  await page.evaluate(() => void setTimeout(() => history.back()));
  await page.waitForTimeout(500);
  await expect(page).toHaveURL(/post_detail/);
  await button(page, "取消").click();
  await expect(dialogs).toHaveCount(0);
});

test("a post or comment whose answer was lost counts once, and a deleted post no more", async ({
  page,
  school,
}) => {
  // The school carries the request out, but the app gets an empty 502 in place of the answer and
  // can't tell whether it worked.
  const lose = (method: string, path: string) =>
    school.answer({ method, path, acts: true, status: 502, text: "" });
  await school.signIn(page);
  await page.goto("/h5/community_group_detail?id=1");
  const posts = page.getByText(/^帖子\d/);
  await expect(posts).toHaveText("帖子5");
  await button(page, "发布帖子").click();
  await page.getByText("文字", { exact: true }).click();
  await page.getByPlaceholder("帖子标题不超过100字").fill("第一次晨读");
  await page.getByPlaceholder("描述一下分享内容...").fill("想了十分钟。");
  await lose("POST", "/api/app/community/post");
  await button(page, "发布").click();
  // Five would mean that the app took the post for failed, seven that it was counted twice.
  await expect(posts).toHaveText("帖子6");

  const post = page.locator("[data-cell]").filter({ hasText: "想了十分钟。" });
  await post.getByRole("button", { name: "评论 0" }).click();
  await page.getByPlaceholder("说点什么吧...").fill("补一句");
  await lose("POST", "/api/app/community/comment");
  await button(page, "发送").click();
  await expect(post.getByRole("button", { name: "评论 1" })).toBeVisible();

  // Object.values lists numeric keys in ascending order, so the last post is the one with the
  // highest id, the one just written.
  const { id } = Object.values((await school.data()).posts).at(-1) ?? {};
  await lose("DELETE", `/api/app/community/post/${id}`);
  await post.getByRole("button", { name: "更多操作" }).click();
  await page.getByText("删除", { exact: true }).click();
  await button(page, "确定").click();
  await expect(posts).toHaveText("帖子5");
});

test("a news comment that is taken in after Back counts in the list", async ({ page, school }) => {
  await school.signIn(page);
  await page.goto("/h5/news");
  const article = page.locator("[data-cell]").filter({ hasText: "初级会计报名本月开始" });
  await expect(article.getByText("10", { exact: true })).toBeVisible();
  await open(article.getByText("初级会计报名本月开始"), /news_detail/);
  await button(page, "快来立个FLAG吧").click();
  await page.getByPlaceholder("快来立个FLAG吧").fill("今天就报名");
  // Two seconds are enough to close the editor and leave the article while the comment is still on
  // its way, so the rise from 10 to 11 has to reach a list that is already on screen.
  await school.answer({ path: "/api/app/informationAddComment", delay: 2000 });
  await button(page, "发送").click();
  await page.keyboard.press("Escape");
  await expect(page.getByRole("dialog")).toHaveCount(0);
  await page.goBack();
  await expect(article.getByText("11", { exact: true })).toBeVisible();
});
