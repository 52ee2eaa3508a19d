// What every browser test imports: a page, and a school of the test's own behind it.
import { test as base, expect, type FrameLocator, type Locator, type Page } from "@playwright/test";
import { type SchoolServer, startServer } from "../demo-school/server.ts";
import { TestSchool } from "../demo-school/testSchool.ts";

export { expect };

export class School extends TestSchool {
  /** Signs the first learner in, as if the browser had kept an earlier sign-in. */
  async signIn(page: Page): Promise<void> {
    const token = await this.openSession();
    const login = { isLogin: true, isGuest: false, user_id: 1, token };
    await page.addInitScript((text) => localStorage.setItem("login", text), JSON.stringify(login));
  }

  /** The school's own figure for the last order, in fen. */
  async charged(): Promise<number | undefined> {
    const order = Object.values((await this.data()).orders).at(-1);
    return order && order.order_price + order.ship_price + order.bet_price;
  }
}

export const button = (page: Page | FrameLocator, name: string) =>
  page.getByRole("button", { name, exact: true });

export const tab = (page: Page, name: string) => page.getByRole("tab", { name, exact: true });

/** Signs in on the login screen, which may lie above others. */
export async function signInByHand(
  page: Page | FrameLocator,
  number = "13800000001",
): Promise<void> {
  await page.getByText("密码登录", { exact: true }).last().click();
  await page.getByPlaceholder("请输入手机号").last().fill(number);
  await page.getByPlaceholder("请输入密码").fill("Abc-1234");
  await button(page, "登录").click();
}

/**
 * Presses an entry until its page opens. First it waits: the app takes a press in a page's first second for a slip, and
 * Playwright would scroll towards a page that still slides in.
 */
export async function open(entry: Locator, address: RegExp): Promise<void> {
  const page = entry.page();
  await page.waitForTimeout(1000);
  await expect(async () => {
    if (!address.test(page.url())) await entry.click({ timeout: 2000 });
    await expect(page).toHaveURL(address, { timeout: 500 });
  }).toPass();
}

/** Opens an address as the browser's own buttons do: without loading the app anew. */
export const follow = (page: Page, address: string) =>
  page.evaluate((url) => {
    history.pushState(null, "", url);
    dispatchEvent(new PopStateEvent("popstate"));
  }, address);

/** Sets the device's clock, and the one that the school's answers tell. */
export async function setTime(page: Page, time: string): Promise<void> {
  await page.clock.setFixedTime(time);
  const date = new Date(time).toUTCString();
  await page.route("**/api/**", async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, headers: { ...response.headers(), date } });
  });
}

/** The first row of a list. */
export const firstRow = (page: Page) => page.locator("[data-cell='0']");

/** Scrolls down until the first row is out of sight. */
export async function scrollDown(page: Page): Promise<void> {
  await expect(firstRow(page)).toBeInViewport();
  await page.mouse.move(180, 500);
  await page.mouse.wheel(0, 1500);
  await expect(firstRow(page)).not.toBeInViewport();
}

/** The learner turns to another app, and comes back after an hour. */
export const comeBackLater = (page: Page) =>
  page.evaluate(() => {
    const turn = (value: string) => {
      Object.defineProperty(document, "visibilityState", { value, configurable: true });
      document.dispatchEvent(new Event("visibilitychange"));
    };
    turn("hidden");
    const now = performance.now.bind(performance);
    performance.now = () => now() + 3_600_000;
    turn("visible");
  });

interface TestFixtures {
  school: School;
  /** Errors of the page. A test fails with any that it hasn't taken out, as in `errors.splice(0)`. */
  errors: string[];
}

export const test = base.extend<TestFixtures, { server: SchoolServer }>({
  server: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the fixtures' names from it.
    async ({}, use) => {
      const server = await startServer({ port: 0, webRoot: process.env.WEB_ROOT ?? "dist/web" });
      await use(server);
      await server.close();
    },
    { scope: "worker" },
  ],
  baseURL: ({ server }, use) => use(server.url),
  school: [
    async ({ server }, use) => {
      const school = new School(server.url);
      await school.reset();
      await use(school);
    },
    { auto: true },
  ],
  errors: [
    async ({ context, page }, use) => {
      // Other sites, such as WeChat's, stay out of the tests.
      await context.route(/^https?:\/\/(?!localhost)/, (route) => route.fulfill({ body: "" }));
      const errors: string[] = [];
      context.on("weberror", (error) => errors.push(String(error.error().stack)));
      context.on("console", (message) => {
        // The browser reports each refused request and each script that it stops. Tests see what the app makes of it.
        const { url } = message.location();
        const isExpected =
          /\/api\//.test(url) ||
          message.text().startsWith("Executing inline event handler violates");
        if (message.type() === "error" && !isExpected) errors.push(`${message.text()} ${url}`);
      });
      context.on("response", (response) => {
        // The path of a picture or film that nobody has completed leads to the app's own page.
        const isPage = response.headers()["content-type"]?.startsWith("text/html");
        if (isPage && /\/demo\/media\/.*\.(jpg|png|mp[34])/.test(response.url()))
          errors.push(`A page in place of a file: ${response.url()}`);
      });
      await use(errors);
      // Errors that the page has reported arrive before this answer.
      if (!page.isClosed()) await page.evaluate(() => undefined);
      expect(errors, "errors of the page").toEqual([]);
      // What the test has put between page and school may still be at work.
      await page.unrouteAll({ behavior: "ignoreErrors" });
      // Chromium may never close a page that is just being left.
      await page.goto("about:blank").catch(() => undefined);
    },
    { auto: true },
  ],
});
