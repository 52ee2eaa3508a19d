import { globSync, readFileSync } from "node:fs";
import type { Page } from "@playwright/test";
import { expect, test } from "./school";

/** Every address that a link may name. */
const paths = globSync(["src/features/*/register.ts", "src/demos/register.ts"]).flatMap((file) =>
  [...readFileSync(file, "utf8").matchAll(/\bpath: "([^"]+)"/g)].map(([, path]) => String(path)),
);

const HARM = "document.documentElement.id='harmed'";

/** What a screen may be given by somebody who means harm, under the names that screens read. */
const hostile = new URLSearchParams(
  "id course_id order_id group_id type index title url uri list data params content video returnParams"
    .split(" ")
    .map((name) => [name, `"><img src=x onerror="${HARM}">javascript:${HARM}`]),
);

const AT_ONCE = 30;

for (let start = 0; start < paths.length; start += AT_ONCE) {
  const some = paths.slice(start, start + AT_ONCE);
  test(`${some[0]} … ${some.at(-1)} open with any parameters`, async ({ context, page }) => {
    const left = some.flatMap((path) => [path, `${path}?${hostile}`]);
    // Two tabs get through them sooner than one.
    await Promise.all([follow(page, left), follow(await context.newPage(), left)]);
  });
}

/** Opens one address after the other, as long as there are any. */
async function follow(page: Page, addresses: string[]): Promise<void> {
  await page.goto("/");
  for (let path = addresses.shift(); path !== undefined; path = addresses.shift()) {
    await open(page, `/h5/${path.replace(/^\//, "")}`);
    await expect(page.locator("#root > *").first(), path).toBeAttached();
    await expect(page.getByText("页面出了点问题"), path).toHaveCount(0);
    await expect(page.locator("#harmed"), path).toHaveCount(0);
  }
}

/** Follows an address as the browser's own buttons do, which is much quicker than loading the app anew. */
async function open(page: Page, address: string): Promise<void> {
  const opened = page.evaluate(async (url) => {
    performance.clearResourceTimings();
    history.pushState(null, "", url);
    dispatchEvent(new PopStateEvent("popstate"));
    for (let loaded = -1, quiet = 0; quiet < 3; ) {
      await new Promise((done) => setTimeout(done, 30));
      const now = performance.getEntriesByType("resource").length;
      quiet = now === loaded ? quiet + 1 : 0;
      loaded = now;
    }
  }, address);
  // Some pages lead on to another at once, which loads the app anew.
  await opened.catch(() => page.waitForLoadState("networkidle"));
}
