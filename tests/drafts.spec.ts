/*
 * Follows text that is written but not yet sent, through sign-ins, reloads, steps back and second
 * tabs. Comments, ratings, addresses, posts, feedback and reports each have to come back to their
 * writer, and to be gone once they were sent or the writer has moved on. Most tests write,
 * interrupt and return, then reopen the field to see what it holds. Tabs opened from one context
 * share their storage, which is how one of them can see what another has written or sent.
 */
import type { Page } from "@playwright/test";
import {
  button,
  comeBackLater,
  expect,
  follow,
  type School,
  signInByHand,
  tab,
  test,
} from "./school";

const WECHAT = "Mozilla/5.0 (Linux; Android 14) Chrome/130 Mobile MicroMessenger/8.0";
const ARTICLE = "/h5/news_detail?id=801";
const TEXT = "今天就报名";

/**
 * The button that opens the editor bears the same words as the field inside it, so this looks for
 * the placeholder and openEditor for the role.
 */
const field = (page: Page) => page.getByPlaceholder("快来立个FLAG吧");

const openEditor = async (page: Page) => {
  await button(page, "快来立个FLAG吧").click();
  await expect(field(page)).toBeVisible();
};

/** A visitor comments on an article, and is asked to sign in. */
async function comment(page: Page) {
  await page.goto(ARTICLE);
  await openEditor(page);
  await field(page).fill(TEXT);
  await button(page, "发送").click();
  await expect(page).toHaveURL(/login/);
  await expect(button(page, "密码登录")).toBeVisible();
}

/**
 * The button's name is passed in because the sign-in form says 登录/注册 and the form that binds a
 * number says 确定.
 */
async function typeCode(page: Page, submit: string) {
  await page.getByPlaceholder("请输入手机号").last().fill("13800000001");
  await button(page, "获取验证码").last().click();
  await page.getByPlaceholder("请输入验证码").last().fill("123456");
  await button(page, submit).click();
}

async function byWeChat(page: Page, school: School) {
  // Ties the account behind the code WX1 to learner 1 first. Without this the same press ends at
  // the form that asks for a phone number, as in the last of the ways below.
  await school.change({ learners: { 1: { wx_openid: "openid-WX1" } } });
  await button(page, "微信登录").click();
}

const waysIn: Record<string, (page: Page, school: School) => Promise<void>> = {
  "a password": (page) => signInByHand(page),
  "an SMS code, looked up while the browser loads the form anew": async (page) => {
    // The comment and the way back to the article have to outlast a full load of the sign-in page.
    await page.reload();
    await typeCode(page, "登录/注册");
  },
  "a WeChat account": byWeChat,
  "a new WeChat account, with a number": async (page) => {
    await button(page, "微信登录").click();
    await expect(page.getByText("请绑定手机号")).toBeVisible();
    await page.reload();
    await typeCode(page, "确定");
  },
};

test.describe("inside WeChat", () => {
  test.use({ userAgent: WECHAT });

  test.beforeEach(async ({ page }) => {
    // WeChat's consent page is never reached: the route sends the browser straight back with a
    // code, as if the visitor had agreed.
    await page.route("https://open.weixin.qq.com/**", (route) => {
      const asked = new URL(route.request().url()).searchParams;
      // The state goes back unchanged, so that the page can match the answer with its own request.
      const answer = new URLSearchParams({ code: "WX1", state: asked.get("state") ?? "" });
      // searchParams has already decoded the address. The query is joined with a question mark, so
      // the address must not bring a query of its own.
      const location = `${asked.get("redirect_uri")}?${answer}`;
      return route.fulfill({ status: 302, headers: { location } });
    });
  });

  for (const [way, signIn] of Object.entries(waysIn))
    test(`a comment waits for the visitor who signs in with ${way}, until it is sent`, async ({
      page,
      school,
    }) => {
      await comment(page);
      await signIn(page, school);
      await expect(page).toHaveURL(ARTICLE);
      // The editor may stand open or closed after the return, and is opened only where it is
      // closed.
      if (!(await field(page).isVisible())) await openEditor(page);
      await expect(field(page)).toHaveValue(TEXT);
      await button(page, "发送").click();
      await expect(field(page)).toHaveCount(0);
      await openEditor(page);
      await expect(field(page)).toHaveValue("");
      // An empty field before the reload could be due to memory alone; after it, the text must be
      // gone from what the browser keeps, too.
      await page.reload();
      await openEditor(page);
      await expect(field(page)).toHaveValue("");
    });

  test("a comment doesn't wait in the tab once it is the learner's", async ({ page, school }) => {
    await comment(page);
    await byWeChat(page, school);
    await expect(page).toHaveURL(ARTICLE);
    await page.goto("/h5/setting");
    await button(page, "退出登录").click();
    // Waits until signing out has led away from the settings, so that the next page load can't cut
    // it short.
    await expect(page).not.toHaveURL(/setting/);
    await page.goto(ARTICLE);
    await page.reload();
    await openEditor(page);
    await expect(field(page)).toHaveValue("");
  });
});

test("a comment waits for the visitor who gives up the sign-in, and for nobody after them", async ({
  page,
}) => {
  await comment(page);
  await page.reload();
  await expect(button(page, "密码登录")).toBeVisible();
  // Going back without signing in must give the text back, even though the sign-in page was loaded
  // anew.
  await page.goBack();
  await openEditor(page);
  await expect(field(page)).toHaveValue(TEXT);

  await page.keyboard.press("Escape");
  await expect(field(page)).toHaveCount(0);
  // Moving on to another page ends the wait for the sign-in, so the text must not be there for
  // whoever opens the article next.
  await follow(page, "/");
  await expect(tab(page, "首页")).toBeVisible();
  await page.goBack();
  await openEditor(page);
  await expect(field(page)).toHaveValue("");
});

test("a comment that one tab has sent doesn't wait in another", async ({
  page,
  context,
  school,
}) => {
  await school.signIn(page);
  await page.goto(ARTICLE);
  const other = await context.newPage();
  await other.goto(ARTICLE);
  await openEditor(page);
  await field(page).fill(TEXT);
  await openEditor(other);
  await expect(field(other)).toHaveValue(TEXT);
  // Closed here so that opening it again below shows what is kept after the sending, not what the
  // field held before.
  await other.keyboard.press("Escape");
  await button(page, "发送").click();
  await expect(field(page)).toHaveCount(0);
  await openEditor(other);
  await expect(field(other)).toHaveValue("");
});

test("every tab shows a rating as it is being written, with its stars, until one of them has sent it", async ({
  page,
  context,
  school,
}) => {
  const text = (tab: Page) => tab.getByPlaceholder("请输入评价内容！");
  const stars = (tab: Page, count: number) => tab.getByRole("radio", { name: `${count}星` });
  const openRating = async (tab: Page) => {
    await tab.goto("/h5/study_detail?course_id=101");
    await tab.getByText("评价").first().click();
    // The empty field shows that the form is ready before anything is written in either tab.
    await expect(text(tab)).toHaveValue("");
  };
  await school.signIn(page);
  await openRating(page);
  const other = await context.newPage();
  await openRating(other);
  await stars(page, 2).click();
  await text(page).fill("老师一直在念讲义");
  await expect(text(other)).toHaveValue("老师一直在念讲义");
  // Typing a character and deleting it leaves the words as they were but makes this tab the last
  // to write. The two stars chosen in the first tab must outlast that and be sent from here.
  await text(other).press("End");
  await text(other).press("!");
  await text(other).press("Backspace");
  await expect(stars(other, 2)).toBeChecked();
  await button(other, "发布").click();
  await expect(text(page)).toHaveValue("");
  const [sent] = await school.requests("POST", "/api/app/myStudy/comment");
  expect(sent?.body).toMatchObject({ grade: 2, content: "老师一直在念讲义" });
});

test("a learner who comes back to an address finds what another tab has saved, below what they have written", async ({
  page,
  context,
  school,
}) => {
  const field = (tab: Page, label: string) => tab.getByRole("textbox", { name: label });
  await school.signIn(page);
  await page.goto("/h5/address_list");
  await follow(page, "/h5/address_edit?id=1");
  const other = await context.newPage();
  await other.goto("/h5/address_edit?id=1");
  // The old name has to be loaded in this tab before the other one saves, or the test would not
  // show that it is brought up to date.
  await expect(field(other, "姓名")).toHaveValue("林小满");
  await field(page, "姓名").fill("林大满");
  await button(page, "保存").click();
  await expect(page).toHaveURL(/address_list/);
  // Only the phone number is written here. On return the untouched name follows what was saved,
  // and the number stays as typed.
  await field(other, "手机号").fill("13900002222");
  await comeBackLater(other);
  await expect(field(other, "姓名")).toHaveValue("林大满");
  await expect(field(other, "手机号")).toHaveValue("13900002222");
});

test("a picture that comes once its post was sent isn't in the next one", async ({
  page,
  school,
}) => {
  const field = (label: string) => page.getByPlaceholder(label).filter({ visible: true });
  const write = () => follow(page, "/h5/community_post?groupType=2&groupId=1&type=1&is_text=1");
  await school.signIn(page);
  await page.goto("/h5/community_group_detail?id=1");
  await write();
  await field("帖子标题不超过100字").fill("考试通过了");
  await field("描述一下分享内容...").fill("谢谢大家。");
  // The promise below puts its own resolve in this place at once, so calling arrive later lets the
  // held upload go on.
  let arrive = () => {};
  const arrival = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  await page.route("**/public/images", async (route) => {
    await arrival;
    await route.continue();
  });
  const chooser = page.waitForEvent("filechooser");
  await page.getByLabel(/^添加图片/).click();
  await button(page, "从手机相册选择").click();
  const upload = page.waitForRequest(/public\/images/);
  await (await chooser).setFiles("demo-school/media/snap-desk.jpg");
  // The upload must have set out before the page is left, or there would be no late picture.
  await upload;
  await page.goBack();
  await write();
  await button(page, "发布").click();
  await expect(field("帖子标题不超过100字")).toHaveCount(0);
  await write();
  await expect(field("帖子标题不超过100字")).toHaveValue("");
  arrive();
  // Waits for the whole answer to the upload, so that a picture wrongly kept would be in the next
  // post by the time it is sent.
  await (await (await upload).response())?.finished();
  await field("帖子标题不超过100字").fill("求笔记");
  await field("描述一下分享内容...").fill("有人记了吗？");
  await button(page, "发布").click();
  await expect(field("帖子标题不超过100字")).toHaveCount(0);
  // Skips the first post and checks the second, whose resources must be empty.
  const [, next] = await school.requests("POST", "/api/app/community/post");
  expect(next?.body).toMatchObject({ title: "求笔记", resources: [] });
});

test("what is written after a session has ended is sent in its place, and the older text stands there again", async ({
  page,
  school,
}) => {
  const text = page.getByPlaceholder("请输入您的问题或反馈").filter({ visible: true });
  await school.signIn(page);
  await page.goto("/h5/myFeedback");
  await button(page, "意见反馈").click();
  await text.fill("第一段，写了很久");
  // Ends the sessions at the school while the page still takes the learner for signed in, so the
  // next sending leads to the sign-in.
  await school.change({ sessions: null });
  await button(page, "提交反馈").click();
  await expect(button(page, "密码登录")).toBeVisible();
  await page.goBack();
  // The first text is still waiting for its sign-in, so the form begins empty and the second text
  // doesn't overwrite it.
  await expect(text).toHaveValue("");
  await text.fill("第二段");
  await button(page, "提交反馈").filter({ visible: true }).click();
  await signInByHand(page);
  await expect(text).toHaveValue("第二段");
  await button(page, "提交反馈").click();
  await expect(page.getByText("反馈成功")).toBeVisible();
  const sent = await school.requests("POST", "/api/app/feedback");
  // Attempts made without a session may be recorded as well, so only the last request is looked
  // at.
  expect(sent.at(-1)?.body).toMatchObject({ content: "第二段" });
  await follow(page, "/h5/feedback");
  // The older text comes back only now that the newer one has been sent.
  await expect(text).toHaveValue("第一段，写了很久");
});

test("a report waits below a sign-in that is loaded anew, and is gone once it is sent", async ({
  page,
}) => {
  const reason = page.getByPlaceholder("详细描述举报理由....");
  await page.goto("/h5/tip?id=7&type=1");
  await page.getByText("广告或垃圾信息").click();
  await reason.fill("一直在发广告");
  await button(page, "提交").click();
  await expect(button(page, "密码登录")).toBeVisible();
  await page.reload();
  await signInByHand(page);
  await expect(reason).toHaveValue("一直在发广告");
  // The reason isn't picked again after the reload, so the choice made at the start has to have
  // been kept along with the text.
  await button(page, "提交").click();
  await expect(page.getByText("成功", { exact: true })).toBeVisible();
  await expect(page).not.toHaveURL(/tip/);
  await page.goto("/h5/tip?id=7&type=1");
  await expect(reason).toHaveValue("");
});
