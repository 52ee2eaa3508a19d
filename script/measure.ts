// Prints what the web build costs a learner: the script of the first load, and the times on a slow phone until the
// outline and the largest thing of the home page stand, until it can be read and until a screen opens, beside an empty
// app of the same tools. Then what grows in a large school, whose lists have thousands of rows.
// npm run measure -- "/h5/course_detail?id=114" … also tells of these pages.
import { mkdtempSync, readFileSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { gzipSync } from "node:zlib";
import { type Browser, chromium } from "@playwright/test";
import { build } from "vite";
import { type LongList, lengthen, longLists } from "../demo-school/longLists.ts";
import { startServer } from "../demo-school/server.ts";
import { browserPath } from "../tests/chromium.ts";
import { School } from "../tests/school.ts";

const RUNS = 7;
const SLOWDOWN = 4;
/** The rows of a list in a small school and in a large one, and how often each is measured. */
const ROWS = [50, 5000];
const LIST_RUNS = 3;
/** 1.6 Mbit/s down, 150 ms there and back. */
const NETWORK = { offline: false, latency: 150, downloadThroughput: 2e5, uploadThroughput: 1e5 };

const folder = mkdtempSync(join(tmpdir(), "school-measure-"));
const output = (name: string) => ({
  logLevel: "error" as const,
  configFile: join(import.meta.dirname, "../vite.config.ts"),
  build: { outDir: join(folder, name), emptyOutDir: true },
});

async function takePhone(browser: Browser) {
  const context = await browser.newContext({
    viewport: { width: 375, height: 812 },
    hasTouch: true,
  });
  const page = await context.newPage();
  const phone = await context.newCDPSession(page);
  await phone.send("Emulation.setCPUThrottlingRate", { rate: SLOWDOWN });
  return { page, phone };
}

async function open(browser: Browser, url: string) {
  const { page, phone } = await takePhone(browser);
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

/** Opens a list of so many rows and scrolls through it. The network isn't slowed, since only the processor's work grows. */
async function readList(browser: Browser, url: string, list: LongList, rows: number) {
  const school = new School(url);
  await school.reset();
  await lengthen(school, list, rows);
  const { page } = await takePhone(browser);
  await school.signIn(page);
  await page.addInitScript(() => {
    new PerformanceObserver((tasks) => {
      for (const { startTime: start, duration } of tasks.getEntries())
        performance.measure("task", { start, duration });
    }).observe({ type: "longtask" });
  });
  const started = Date.now();
  await page.goto(url + list.page);
  if (list.press) await page.getByText(list.press, { exact: true }).tap();
  await page.getByText("第2行").first().waitFor();
  const read = Date.now() - started;
  await page.waitForLoadState("networkidle");

  await page.mouse.move(180, 500);
  for (let step = 0; step < 30; step++) {
    await page.mouse.wheel(0, 200);
    await page.waitForTimeout(50);
  }
  const { task, elements } = await page.evaluate(() => ({
    task: Math.max(0, ...performance.getEntriesByName("task").map(({ duration }) => duration)),
    elements: document.querySelectorAll("*").length,
  }));
  await page.context().close();
  return { read, task, elements };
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

  const lists: string[] = [];
  for (const [name, list] of Object.entries(longLists)) {
    const costs = { read: [] as string[], task: [] as string[], elements: [] as number[] };
    for (const rows of ROWS) {
      const runs: Awaited<ReturnType<typeof readList>>[] = [];
      for (let run = 0; run < LIST_RUNS; run++)
        runs.push(await readList(browser, app.url, list, rows));
      costs.read.push(inMs(runs.map(({ read }) => read)));
      costs.task.push(inMs(runs.map(({ task }) => task)));
      costs.elements.push(median(runs.map(({ elements }) => elements)));
    }
    const [read, task, elements] = Object.values(costs).map((values) => values.join(" → "));
    lists.push(`  ${name}: ${read}, longest task ${task}, elements ${elements}`);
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
  console.log(
    `Until a list of ${ROWS.join(" and of ")} rows can be read, with a slow processor alone:`,
  );
  for (const line of lists) console.log(line);
} finally {
  rmSync(folder, { recursive: true });
}
