// Prints what the web build costs a learner: the script of the first load, and the times on a slow phone until the
// outline and the largest thing of the home page stand, until it can be read and until a screen opens, beside an empty
// app of the same tools. npm run measure -- "/h5/course_detail?id=114" … also tells of these pages.
import { mkdtempSync, readFileSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { gzipSync } from "node:zlib";
import { type Browser, chromium } from "@playwright/test";
import { build } from "vite";
import { startServer } from "../demo-school/server.ts";
import { browserPath } from "../tests/chromium.ts";

const RUNS = 7;
const SLOWDOWN = 4;
/** 1.6 Mbit/s down, 150 ms there and back. */
const NETWORK = { offline: false, latency: 150, downloadThroughput: 2e5, uploadThroughput: 1e5 };

const folder = mkdtempSync(join(tmpdir(), "school-measure-"));
const output = (name: string) => ({
  logLevel: "error" as const,
  configFile: join(import.meta.dirname, "../vite.config.ts"),
  build: { outDir: join(folder, name), emptyOutDir: true },
});

async function open(browser: Browser, url: string) {
  const context = await browser.newContext({
    viewport: { width: 375, height: 812 },
    hasTouch: true,
  });
  const page = await context.newPage();
  const phone = await context.newCDPSession(page);
  await phone.send("Emulation.setCPUThrottlingRate", { rate: SLOWDOWN });
  await phone.send("Network.enable");
  await phone.send("Network.emulateNetworkConditions", NETWORK);

  await page.addInitScript(() => {
    new PerformanceObserver((list) => {
      for (const { startTime } of list.getEntries()) performance.mark("largest", { startTime });
    }).observe({ type: "largest-contentful-paint", buffered: true });
    new MutationObserver((_, observer) => {
      if (!document.querySelector("#root :is(h1, h2, h3, [role=heading])")) return;
      observer.disconnect();
      requestAnimationFrame(() => performance.mark("read"));
    }).observe(document, { childList: true, subtree: true });
    // A blank screen has nothing that could be the largest.
    new MutationObserver((_, observer) => {
      if (!document.querySelector("#root > *")) return;
      observer.disconnect();
      requestAnimationFrame(() => performance.mark("home"));
    }).observe(document, { childList: true, subtree: true });
  });
  const reached = (mark: string, timeout?: number) =>
    page.waitForFunction((name) => performance.getEntriesByName(name).length > 0, mark, {
      timeout,
    });
  await page.goto(url);
  await reached("home");
  await page.waitForLoadState("networkidle");
  // On a busy machine the heading is drawn only now; some pages have none.
  await reached("read", 3000).catch(() => {});
  const times = await page.evaluate(() => {
    const last = (name: string) => performance.getEntriesByName(name).at(-1)?.startTime ?? 0;
    const stands = last("largest") || last("home");
    const read = last("read");
    const scripts = performance
      .getEntriesByType("resource")
      .filter(({ name, startTime }) => name.endsWith(".js") && startTime < read);
    const names = scripts.map(({ name }) => new URL(name).pathname);
    return { outline: last("first-paint"), stands, read, scripts: names };
  });
  return { page, times };
}

/** Asks for the messages as a visitor, and waits for the sign-in page. */
async function openScreen(page: Awaited<ReturnType<typeof open>>["page"]): Promise<number> {
  const messages = page.getByRole("button", { name: "消息" });
  await messages.waitFor();
  await page.waitForLoadState("networkidle");
  const started = Date.now();
  await messages.tap();
  await page.getByPlaceholder("请输入手机号").waitFor();
  return Date.now() - started;
}

interface Times {
  /** The largest thing. */
  stands: number[];
  /** The first heading; 0 where there is none. */
  read: number[];
}

const median = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1] ?? 0;
const timesOf = ({ stands, read }: Times) =>
  `after ${inMs(stands)}, and ${median(read) ? `can be read after ${inMs(read)}` : "has no heading"}`;
const inMs = (values: number[]) => `${Math.round(median(values))} ms`;

try {
  await build(output("app"));
  await build({ ...output("empty"), root: join(import.meta.dirname, "empty-app") });
  const [app, empty] = await Promise.all(
    ["app", "empty"].map((name) => startServer({ port: 0, webRoot: join(folder, name) })),
  );
  if (!app || !empty) throw new Error("No server");
  const browser = await chromium.launch({ executablePath: browserPath() });

  const outlineTimes: number[] = [];
  const appTimes: Times = { stands: [], read: [] };
  const emptyTimes: number[] = [];
  const screenTimes: number[] = [];
  const others = process.argv.slice(2).map((address) => ({
    address,
    times: { stands: [], read: [] } as Times,
  }));
  let scripts: string[] = [];
  for (let run = 0; run < RUNS; run++) {
    const nothing = await open(browser, empty.url);
    emptyTimes.push(nothing.times.stands);
    await nothing.page.context().close();

    const home = await open(browser, app.url);
    appTimes.stands.push(home.times.stands);
    appTimes.read.push(home.times.read);
    outlineTimes.push(home.times.outline);
    scripts = home.times.scripts;
    screenTimes.push(await openScreen(home.page));
    await home.page.context().close();

    for (const { address, times } of others) {
      const other = await open(browser, app.url + address);
      times.stands.push(other.times.stands);
      times.read.push(other.times.read);
      await other.page.context().close();
    }
  }
  await browser.close();
  await Promise.all([app.close(), empty.close()]);

  const sizes = scripts.map((name) => gzipSync(readFileSync(join(folder, "app", name))).length);
  const bytes = sizes.reduce((sum, size) => sum + size, 0);
  console.log(`Script until the home page stands: ${(bytes / 1000).toFixed(0)} KB gzipped`);
  console.log(`On a slow phone, the median of ${RUNS}:`);
  console.log(`  the outline of the home page stands after ${inMs(outlineTimes)}`);
  console.log(`  its largest thing ${timesOf(appTimes)}; an empty app after ${inMs(emptyTimes)}`);
  console.log(`  a screen opens in ${inMs(screenTimes)}`);
  for (const { address, times } of others) console.log(`  ${address} ${timesOf(times)}`);
} finally {
  rmSync(folder, { recursive: true });
}
