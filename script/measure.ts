// Prints what the web build costs a learner: the script of the first load, and the time on a slow phone until the
// home page stands and until a screen opens, beside an empty app of the same tools.
import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { gzipSync } from "node:zlib";
import { type Browser, chromium } from "@playwright/test";
import { build } from "vite";
import { startServer } from "../demo-school/server.ts";
import { browserPath } from "../tests/chromium.ts";

const RUNS = 7;
const SLOWDOWN = 4;

const folder = mkdtempSync(join(tmpdir(), "school-measure-"));
const output = (name: string) => ({
  logLevel: "error" as const,
  configFile: join(import.meta.dirname, "../vite.config.ts"),
  build: { outDir: join(folder, name), emptyOutDir: true },
});

async function openHome(browser: Browser, url: string) {
  const context = await browser.newContext({
    viewport: { width: 375, height: 812 },
    hasTouch: true,
  });
  const page = await context.newPage();
  const phone = await context.newCDPSession(page);
  await phone.send("Emulation.setCPUThrottlingRate", { rate: SLOWDOWN });

  const scripts: Promise<number>[] = [];
  page.on("response", (response) => {
    if (response.request().resourceType() !== "script") return;
    // One that comes after the page stands may be cut off, and doesn't count.
    const size = response.body().then((body) => gzipSync(body).length);
    scripts.push(size.catch(() => 0));
  });
  await page.addInitScript(() => {
    new MutationObserver((_, observer) => {
      if (!document.querySelector('[data-testid="home"]')) return;
      observer.disconnect();
      requestAnimationFrame(() => performance.mark("home"));
    }).observe(document, { childList: true, subtree: true });
  });
  await page.goto(url);
  const time = await page
    .waitForFunction(() => performance.getEntriesByName("home")[0]?.startTime)
    .then((found) => found.jsonValue());
  const sizes = await Promise.all(scripts);
  return { page, time: Number(time), bytes: sizes.reduce((sum, size) => sum + size, 0) };
}

/** Asks for the messages as a visitor, and waits for the sign-in page. */
async function openScreen(page: Awaited<ReturnType<typeof openHome>>["page"]): Promise<number> {
  const messages = page.getByRole("button", { name: "消息" });
  await messages.waitFor();
  await page.waitForLoadState("networkidle");
  const started = Date.now();
  await messages.tap();
  await page.getByPlaceholder("请输入手机号").waitFor();
  return Date.now() - started;
}

const median = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1] ?? 0;
const inMs = (values: number[]) => `${Math.round(median(values))} ms`;

try {
  await build(output("app"));
  await build({ ...output("empty"), root: join(import.meta.dirname, "empty-app") });
  const [app, empty] = await Promise.all(
    ["app", "empty"].map((name) => startServer({ port: 0, webRoot: join(folder, name) })),
  );
  if (!app || !empty) throw new Error("No server");
  const browser = await chromium.launch({ executablePath: browserPath() });

  const appTimes: number[] = [];
  const emptyTimes: number[] = [];
  const screenTimes: number[] = [];
  let bytes = 0;
  for (let run = 0; run < RUNS; run++) {
    const nothing = await openHome(browser, empty.url);
    emptyTimes.push(nothing.time);
    await nothing.page.context().close();

    const home = await openHome(browser, app.url);
    appTimes.push(home.time);
    bytes = home.bytes;
    screenTimes.push(await openScreen(home.page));
    await home.page.context().close();
  }
  await browser.close();
  await Promise.all([app.close(), empty.close()]);

  console.log(`Script until the home page stands: ${(bytes / 1000).toFixed(0)} KB gzipped`);
  console.log(`With the processor slowed ${SLOWDOWN} times, the median of ${RUNS}:`);
  console.log(`  home page stands after ${inMs(appTimes)}; an empty app after ${inMs(emptyTimes)}`);
  console.log(`  a screen opens in ${inMs(screenTimes)}`);
} finally {
  rmSync(folder, { recursive: true });
}
