/*
 * Checks what stays and what disappears when a session ends, a learner signs in again or somebody
 * else takes their place. Sessions end in two ways: the school drops them all, which a page learns
 * later, or a log-out in one tab, which the others must follow. After that the tests go on by
 * sign-in, Back, Forward, reload or a page kept by the browser. The same learner should find their
 * place and their typing again, and anybody else nothing of them. Pages of one context share their
 * storage, which is how the tabs belong together.
 */
import type { Page } from "@playwright/test";
import { browserPath } from "./chromium";
import {
  button,
  comeBackLater,
  expect,
  follow,
  open,
  type School,
  scrollDown,
  signInByHand,
  tab,
  test,
} from "./school";

// Pages that the browser keeps for the way back. `page.goBack()` would wait for ever for such a one to load.
test.use({
  launchOptions: {
    executablePath: browserPath(),
    ignoreDefaultArgs: ["--disable-back-forward-cache"],
  },
});

const name = (page: Page) => page.getByRole("textbox", { name: "姓名" });

/** The first learner writes an address, above the list of those that they have, and the school forgets them. */
async function loseSession(page: Page, school: School) {
  await school.signIn(page);
  await page.goto("/h5/address_list");
  await button(page, "添加新地址").click();
  await name(page).fill("林小满的朋友");
  await page.getByRole("textbox", { name: "手机号" }).fill("13900001111");
  // Only the school forgets. The browser still holds its login, so the page learns of it when the
  // save is refused.
  await school.change({ sessions: null });
  await button(page, "保存").click();
  await expect(page).toHaveURL(/login/);
  await expect(button(page, "密码登录")).toBeVisible();
}

test("who signs in again goes on with what was typed", async ({ page, school }) => {
  await loseSession(page, school);
  await signInByHand(page);
  // The form was never saved, so the name can only come from what the app kept across the sign-in.
  await expect(name(page)).toHaveValue("林小满的朋友");
});

/** The learner is away while the school forgets them, and signs in again. */
async function returnTooLate(page: Page, school: School) {
  await school.change({ sessions: null });
  // Nothing is pressed here: turning back to the page after an hour must be enough for the app to
  // notice the lost session.
  await comeBackLater(page);
  await expect(page).toHaveURL(/login/);
  await signInByHand(page);
  await expect(page).not.toHaveURL(/login/);
}

test("who signs in again reads on in the middle of a long list", async ({ page, school }) => {
  await school.signIn(page);
  const { posts } = await school.data();
  // Makes an entry of id and post for `Object.fromEntries`, with post 1 as the pattern and the
  // first learner as its writer.
  const write = (id: number) => [id, { ...posts[1], id, user_id: 1, title: `第${id}篇` }];
  // Ids 200 to 259, so post 220 stands far from both ends of the list.
  const ids = Array.from({ length: 60 }, (_, index) => 200 + index);
  await school.change({ posts: Object.fromEntries(ids.map(write)) });
  await page.goto("/h5/my_community");
  await scrollDown(page);
  const post = page.getByText("第220篇");
  // Scrolls by 500 pixels a round until the post is in sight, since its distance from the top
  // isn't known beforehand.
  await expect(async () => {
    await page.mouse.wheel(0, 500);
    await expect(post).toBeInViewport({ timeout: 300 });
  }).toPass({ intervals: [100] });
  // The list must have come to rest, or the box measured next would be that of a moving post.
  await page.waitForTimeout(500);
  const before = await post.boundingBox();

  await returnTooLate(page, school);
  await expect(post).toBeInViewport();
  // Late answers could still move the list, so the place is compared only after the network is
  // quiet.
  await page.waitForLoadState("networkidle");
  await page.waitForTimeout(500);
  // The whole box is compared, so the post must stand at the same height as before, not just
  // somewhere in sight.
  expect(await post.boundingBox()).toEqual(before);
});

test("who signs in again finds the tab of their courses that they had chosen", async ({
  page,
  school,
}) => {
  const classes = tab(page, "班级");
  await school.signIn(page);
  await page.goto("/h5/study");
  await classes.click();
  await expect(classes).toHaveAttribute("aria-selected", "true");
  await returnTooLate(page, school);
  await expect(tab(page, "课程")).toBeVisible();
  // Checked after the last answers, which might otherwise set the tab back unnoticed.
  await page.waitForLoadState("networkidle");
  await expect(classes).toHaveAttribute("aria-selected", "true");
});

test("who doesn't sign in, or is somebody else, sees nothing of the learner before", async ({
  page,
  school,
}) => {
  // Screens that lie below another may stay in the document, so only what can be seen counts.
  const own = page.getByText("林小满").filter({ visible: true });
  await loseSession(page, school);
  await page.goBack();
  await expect(page).toHaveURL(/address_edit/);
  // The form is the one just filled in, but nobody has signed in since, so it must be empty.
  await expect(name(page).filter({ visible: true })).toHaveValue("");

  await page.goBack();
  await button(page, "请先登录").click();
  // The second learner signs in from the first one's address list and must get that page with none
  // of the first one's addresses.
  await signInByHand(page, "13800000002");
  await expect(page).toHaveURL(/address_list/);
  await expect(button(page, "添加新地址")).toBeVisible();
  await expect(own).toHaveCount(0);
});

for (const where of ["here", "in another tab"])
  test(`who signs in over the order of a learner whose session has ended ${where} begins at the front page, and Back leads to no order`, async ({
    page,
    context,
    school,
  }) => {
    await school.signIn(page);
    // Gives the history a page before the order, so that Back has somewhere harmless to lead at
    // the end.
    await page.goto("/h5/news");
    await page.goto("/h5/order_refund?order_id=6&order_type=2");
    await page.getByRole("checkbox").click();
    if (where === "here") {
      await school.change({ sessions: null });
      await button(page, "申请退款").click();
    } else {
      // Here nothing is pressed on the order's page; it has to follow the log-out of the other tab
      // by itself.
      await logOutAt(await context.newPage());
    }
    await expect(page).toHaveURL(/login/);
    await signInByHand(page, "13800000002");
    await expect(page).toHaveURL("/");
    await expect(page.getByText("您的专属优惠券")).toBeVisible();
    await button(page, "关闭").click();
    // The timer lets `evaluate` return before the page is left, as going back may destroy the
    // context that it runs in.
    await page.evaluate(() => void setTimeout(() => history.back()));
    await expect(page).toHaveURL(/news/);
  });

for (const [number, address] of [
  ["13800000001", /order_detail/],
  ["13800000002", /^[^?]*\/$/],
] as const)
  test(`over an order whose learner's session has ended ${number} finds the right page after a reload of the sign-in`, async ({
    page,
    school,
  }) => {
    // Signed in by hand, because the script of `school.signIn` runs at each load and would put the
    // old login back at the reload below.
    await signInAt(page);
    await page.goto("/h5/order_detail?order_id=6&order_type=2");
    await expect(button(page, "申请退款")).toBeVisible();
    await school.change({ sessions: null });
    await comeBackLater(page);
    await expect(page).toHaveURL(/login/);
    // The reload clears the page's memory, so the way back to the order has to be kept elsewhere.
    await page.reload();
    await signInByHand(page, number);
    await expect(page).toHaveURL(address);
  });

test("the course that a visitor has signed in for is asked for once, and so is the list below", async ({
  page,
  school,
}) => {
  await page.goto("/courseList");
  await open(page.getByText("考研英语（一）阅读真题精讲").first(), /course_detail/);
  await open(page.getByRole("button", { name: "我要开团" }), /login/);
  // The count starts here, so requests made as a visitor don't add to it.
  await school.forgetRequests();
  await signInByHand(page);
  await expect(page).toHaveURL(/course_detail/);
  // Waits for the coupon request first. The two counts after it are taken once, without a retry,
  // and fail on none as well as on two.
  await expect.poll(() => school.requests("GET", "/api/app/loginCoupon")).toHaveLength(1);
  expect(await school.requests("GET", "/api/app/courseInfo/basis_id=108")).toHaveLength(1);
  expect(await school.requests("GET", "/api/app/courseBasis")).toHaveLength(1);
});

/**
 * Returns the promise of the check, so callers must await it.
 */
const signedInAs = (page: Page, name: string) =>
  expect(page.getByText(name, { exact: true }).filter({ visible: true })).toBeVisible();

/** Signs in on a page of its own, as a visitor does or in place of whoever is signed in. */
async function signInAt(page: Page, number?: string) {
  // Unlike `school.signIn`, this leaves no script behind that would restore the login at later
  // loads, so a log-out lasts. Without a number it is the first learner.
  await page.goto("/h5/login");
  await signInByHand(page, number);
  await expect(page).toHaveURL("/");
}

async function logOutAt(page: Page) {
  await page.goto("/h5/setting");
  await button(page, "退出登录").click();
  // Waits until the settings are left, so that the next step doesn't overtake the log-out.
  await expect(page).not.toHaveURL(/setting/);
}

/** Leaves for a page of another kind, from which the browser can bring the app's back as it was. */
async function leaveSite(page: Page) {
  // Marks this very window. A page loaded anew gets a fresh one without the mark, so `comeBack`
  // can tell the two apart.
  await page.evaluate(() => Object.assign(window, { isKept: true }));
  await page.goto("/demo/media/pay.html");
}

async function comeBack(page: Page) {
  await page.evaluate(() => window.history.back());
  // Until the way back is complete, the question may reach the page being left or fail with its
  // context, so it is asked again.
  await expect(async () => {
    expect(await page.evaluate(() => "isKept" in window)).toBe(true);
  }).toPass();
}

test("every tab follows a log-out and the next sign-in", async ({ page, context, school }) => {
  await signInAt(page);
  const other = await context.newPage();
  await other.goto("/home/person");
  await signedInAs(other, "林小满");

  await logOutAt(page);
  // The other tab isn't touched between log-out and sign-in: it has to follow both unasked.
  await signedInAs(other, "登录/注册");
  await signInAt(page, "13800000002");
  await signedInAs(other, "木易");

  // The tab that has followed speaks for the new learner alone, and has ended nobody's session.
  await school.forgetRequests();
  await button(other, "我的订单").click();
  await expect(other).toHaveURL(/order_list/);
  await page.goto("/home/person");
  await signedInAs(page, "木易");
  const senders = (await school.requests()).map(({ headers }) => headers.authorization);
  // Both tabs must send the same token. A request with the former one, or with none, would make a
  // second entry in the set.
  expect(new Set(senders).size).toBe(1);
});

test("a search page in another tab offers nothing that the learner before has searched for", async ({
  page,
  context,
}) => {
  const searched = page.getByText("会计", { exact: true }).filter({ visible: true });
  await signInAt(page);
  // Writes the search history straight into the storage, which saves a search through the page.
  await page.evaluate(() => localStorage.setItem("COURSEHISTORYSEARCH", '["会计"]'));
  await page.goto("/h5/course_search?type=1&courseType=1");
  await expect(searched).toBeVisible();
  await logOutAt(await context.newPage());
  // The page isn't reloaded, so the word must vanish from a screen that is already drawn.
  await expect(searched).toHaveCount(0);
});

/** Presses the browser's button, and waits until the app has followed. */
const turn = (page: Page, way: "back" | "forward") =>
  page.evaluate(
    (to) =>
      new Promise((done) => {
        // Listens before the history moves, or the event could pass unheard. The half second after
        // it is for the app to draw.
        window.addEventListener("popstate", () => setTimeout(done, 500), { once: true });
        window.history[to]();
      }),
    way,
  );

/** Pages that show what the list before has handed over: the list, what is pressed there, and what only the page has. */
const READ = [
  ["/h5/consulting_center?myConsult=1", "课后练习第三题没看懂", "删除"],
  ["/h5/my_classes_annoucement?id=7000205", "试讲日改到二号教室", "九点整开始抽题"],
  ["/h5/certificate", "查看证书", "保存图片"],
] as const;

for (const next of ["a visitor", "somebody else"])
  test(`in other tabs ${next} finds nothing that the learner before was reading`, async ({
    page,
    context,
  }) => {
    await signInAt(page);
    // The tabs are opened side by side, each with a page of its own, and `Promise.all` gathers
    // them before the learner changes.
    const readers = READ.map(async ([address, entry, text]) => {
      const reader = await context.newPage();
      await reader.goto(address);
      await open(reader.getByRole("button", { name: entry }).first(), /detail|show/);
      const own = reader.getByText(text).filter({ visible: true });
      // The text must have been there once, or its absence later would prove nothing.
      await expect(own.first()).toBeVisible();
      return { reader, own };
    });
    const tabs = await Promise.all(readers);
    // A visitor comes about by a log-out; somebody else signs in directly over the first learner.
    if (next === "a visitor") await logOutAt(page);
    else await signInAt(page, "13800000002");
    for (const { reader, own } of tabs) {
      await expect(own).toHaveCount(0);
      if (next === "a visitor") continue;
      await signedInAs(reader, "木易");
      // Forward must not bring the text back either, even where the tab has left the page that
      // showed it.
      await turn(reader, "forward");
      await expect(own).toHaveCount(0);
    }
  });

/** Opens a private question out of the list of the learner's own. */
async function readQuestion(page: Page) {
  const [, entry] = READ[0];
  await signInAt(page);
  await page.goto("/home/person");
  await open(button(page, "我的咨询"), /consulting_center/);
  await open(page.getByRole("button", { name: entry }), /detail/);
  // The locator is looked up anew at each use, so it finds the question in the list as well as on
  // its own page.
  return page.getByText(entry).filter({ visible: true });
}

test("Forward leads nobody to a question that the learner before has closed", async ({
  page,
  context,
}) => {
  const question = await readQuestion(page);
  // Two steps back, from the question over the list to the person page; the two steps forward
  // below retrace them for the second learner.
  await turn(page, "back");
  await turn(page, "back");
  await signInAt(await context.newPage(), "13800000002");
  await signedInAs(page, "木易");
  await turn(page, "forward");
  await turn(page, "forward");
  await expect(question).toHaveCount(0);
});

test("who goes back from the sign-in finds no question of the learner whose session has ended", async ({
  page,
  school,
}) => {
  const question = await readQuestion(page);
  await school.change({ sessions: null });
  // The deletion is what meets the lost session, and the refusal leads to the sign-in.
  await button(page, "删除").click();
  await button(page, "确认").click();
  await expect(page).toHaveURL(/login/);
  await turn(page, "back");
  await expect(page).toHaveURL(/consulting_center/);
  await expect(question).toHaveCount(0);
  // Both directions are tried, since the list and the page around the sign-in could each still
  // hold the question.
  await turn(page, "forward");
  await expect(question).toHaveCount(0);
});

test("the sign-in closes once a slow school has told whom the app around the page has signed in", async ({
  page,
  school,
}) => {
  const token = await school.openSession();
  // The token goes into a cookie before the page's own scripts run, and `localStorage` gets no
  // login from the test.
  await page.addInitScript((text) => {
    // biome-ignore lint/suspicious/noDocumentCookie: as the app's web view sets it
    document.cookie = `ZR-Token=${text}; path=/`;
  }, token);
  // Whom the token belongs to is told only after twelve seconds, so the press below comes first
  // and opens the sign-in.
  await school.answer({ path: "api/app/userInfo", delay: 12_000 });
  await page.goto("/h5/course_detail?id=102");
  await open(button(page, "立即报名"), /login/);
  // Nothing is typed: the sign-in must close by itself and uncover the course.
  await expect(page).toHaveURL(/course_detail/);
});

test("a page that the browser has kept shows nothing of the learner before", async ({
  page,
  context,
}) => {
  await signInAt(page);
  await page.goto("/h5/address_list");
  await button(page, "添加新地址").click();
  await name(page).fill("林小满的朋友");
  await leaveSite(page);

  const other = await context.newPage();
  await logOutAt(other);
  // Log-out and sign-in both happen while the first page is put away and runs no code, so it can
  // only catch up on its return.
  await signInAt(other, "13800000002");
  await comeBack(page);
  await signedInAs(page, "木易");
  // Not limited to what is visible: the name may not even stand hidden in the document.
  await expect(page.getByText("林小满")).toHaveCount(0);
});

test("what a visitor writes outlives a reload of its page, but not the page", async ({ page }) => {
  const answer = page.getByRole("textbox", { name: "怎么称呼你？" });
  await page.goto("/h5/questionnaire?code=plan");
  await answer.fill("李娜");
  await page.reload();
  await expect(answer).toHaveValue("李娜");

  // The next visitor begins at the school's first page, and may press the browser's buttons, too.
  await follow(page, "/");
  await expect(tab(page, "首页")).toBeVisible();
  // The front page was reached by `pushState`, so this step back stays within one document and
  // loads nothing.
  await page.goBack();
  await expect(answer).toHaveValue("");

  await answer.fill("李娜");
  // The second round leaves by a real load instead, and the reload adds one more, after which the
  // answer must still be gone.
  await page.goto("/");
  await page.reload();
  await expect(tab(page, "首页")).toBeVisible();
  await follow(page, "/h5/questionnaire?code=plan");
  await expect(answer).toHaveValue("");
});

test("whoever leaves the details form is signed out, and neither Back nor Forward shows it again", async ({
  page,
}) => {
  const form = page.getByText("学历", { exact: true });
  // The third learner is led to the details form right after signing in. Each of the three rounds
  // below starts from there and leaves in another way.
  const signIn = async () => {
    await page.goto("/h5/login");
    await signInByHand(page, "13800000003");
    await expect(form).toBeVisible();
  };
  await signIn();
  // A reload isn't leaving: the form must still be there before Back is tried.
  await page.reload();
  await expect(form).toBeVisible();
  await page.goBack();
  await expect(button(page, "密码登录")).toBeVisible();
  await page.goForward();
  await expect(page.getByText("请先登录").first()).toBeVisible();

  await signIn();
  await leaveSite(page);
  // The browser brings the page back with its old state, so the app itself has to turn it to an
  // empty sign-in.
  await comeBack(page);
  await expect(page).toHaveURL(/login/);
  await expect(page.getByPlaceholder("请输入手机号")).toHaveValue("");

  await signIn();
  // Loading the form's own address counts as leaving too, and must end at the sign-in.
  await page.goto("/h5/collect_user_info");
  await expect(button(page, "密码登录")).toBeVisible();
  await expect(form).toHaveCount(0);
});
