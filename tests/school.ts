// What every browser test imports: a page, and a school of the test's own behind it.
import { test as base, expect, type Page } from "@playwright/test";
import type { CannedAnswer, LoggedRequest } from "../demo-school/control.ts";
import { type SchoolServer, startServer } from "../demo-school/server.ts";

export { expect };

export class School {
  readonly url: string;

  constructor(url: string) {
    this.url = url;
  }

  /** What the app has asked of the school, as in `school.requests("POST", "/api/app/login")`. */
  async requests(method?: string, path?: string): Promise<LoggedRequest[]> {
    const all = (await this.control("GET", "requests")) as LoggedRequest[];
    return all.filter(
      (request) => (!method || request.method === method) && (!path || request.path === path),
    );
  }

  /** Answers the next request of a path in place of the school. */
  async answer(answer: Omit<CannedAnswer, "times"> & { times?: number }): Promise<void> {
    await this.control("POST", "answers", answer);
  }

  /** Changes the school's records: kind → id → fields, null removes. */
  async change(patch: Record<string, unknown>): Promise<void> {
    await this.control("PATCH", "data", patch);
  }

  /** Signs the first learner in, as if the browser had kept an earlier sign-in. */
  async signIn(page: Page): Promise<void> {
    const login = { isLogin: true, isGuest: false, user_id: 1, token: "kept-from-earlier" };
    await this.change({ sessions: { [login.token]: { learner_id: 1, created_at: 0 } } });
    await page.addInitScript((text) => localStorage.setItem("login", text), JSON.stringify(login));
  }

  async reset(): Promise<void> {
    await this.control("POST", "reset");
  }

  private async control(method: string, what: string, body?: unknown): Promise<unknown> {
    const response = await fetch(`${this.url}/demo/${what}`, {
      method,
      headers: { "content-type": "application/json" },
      body: JSON.stringify(body),
    });
    if (!response.ok) throw new Error(`${method} /demo/${what}: ${await response.text()}`);
    return response.json();
  }
}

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
        // The browser itself reports each refused request; what the app makes of it is the test's matter.
        const { url } = message.location();
        const refused = url.includes("/api/");
        if (message.type() === "error" && !refused) errors.push(`${message.text()} ${url}`);
      });
      await use(errors);
      // Whatever the page has reported arrives before its answer.
      if (!page.isClosed()) await page.evaluate(() => undefined);
      expect(errors, "errors of the page").toEqual([]);
    },
    { auto: true },
  ],
});
