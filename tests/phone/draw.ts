// Draws screens as a phone lays them out. Each argument gives a picture: a route, with other parameters than those of
// links.ts if need be, or what is pressed next ("+↓" goes to the foot of the page):
// npm run build:android && npm run draw:android -- home courseDetail?id=104 +立即购买 +↓
// Without any, all screens are drawn. WINDOW=820x1180 is a tablet; SILENT=1 shows what stands while no answer comes,
// VISITOR=1 what somebody sees who hasn't signed in.
import { mkdirSync } from "node:fs";
import { chromium, type Page } from "@playwright/test";
import { browserPath } from "../chromium.ts";
import { fitLetters, htmlOf, phoneAddress } from "./layout/html.ts";
import { links } from "./links.ts";
import { type Platform, window } from "./native/device.ts";
import { Phone } from "./Phone.ts";

const { SILENT, VISITOR } = process.env;
const platform = process.argv[2] as Platform;
const manner = `${SILENT ? "-silent" : ""}${VISITOR ? "-visitor" : ""}`;
const folder = `dist/drawn/${platform}-${window.width}x${window.height}${manner}`;
mkdirSync(folder, { recursive: true });

const browser = await chromium.launch({ executablePath: browserPath() });
const paper = await openPage();
let phone = new Phone(platform);
await start();

async function start(): Promise<void> {
  phone.media.showPage = readPage;
  await phone.start();
  await phone.wait(5000);
  if (!VISITOR) await phone.signIn();
}

/** A page of the browser that finds the phone's pictures, and keeps what is sent to the app. */
async function openPage(): Promise<Page> {
  const page = await browser.newPage({ viewport: window, deviceScaleFactor: 2, locale: "zh-CN" });
  await page.route("**/*", async (route) => {
    const url = phoneAddress(route.request().url());
    const isThere = !SILENT || url.startsWith("file:");
    const body = isThere && (await phone.media.load(url).catch(() => undefined));
    return body ? route.fulfill({ body }) : route.abort();
  });
  await page.addInitScript(() => {
    const sent: string[] = [];
    const ReactNativeWebView = { postMessage: (message: string) => void sent.push(message) };
    Object.assign(globalThis, { sent, ReactNativeWebView });
  });
  return page;
}

/** Each in a page of its own, since several load at once. */
async function readPage(html: string, width: number): Promise<string[]> {
  const web = await openPage();
  // The script that keeps what is sent runs only at a navigation.
  await web.goto("about:blank");
  await web.setViewportSize({ width: Math.round(width), height: 10 });
  await web.setContent(html, { waitUntil: "load" });
  // Some pages are measured a little later.
  await web.waitForTimeout(200);
  const sent = await web.evaluate(() => (globalThis as unknown as { sent: string[] }).sent);
  await web.close();
  return sent;
}

async function draw(name: string, faults: unknown[]): Promise<void> {
  await phone.wait(2000);
  await paper.setContent(htmlOf(phone.views.layout().roots), { waitUntil: "load" });
  await paper.evaluate(fitLetters);
  phone.look();
  const path = `${folder}/${name.replace(/[/\\:*?"<>|]/g, "-")}.png`;
  await paper.screenshot({ path });
  console.log([path, ...faults, ...phone.takeFaults()].join("\n  "));
}

/** Parameters in an address are texts; most routes want numbers. */
function readValue(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

const params: Record<string, object> = links;

async function open(address: string): Promise<void> {
  phone.line.delay = 0;
  // What stands above a page would stay above the next one.
  if (phone.views.dialogs().length) {
    phone = new Phone(platform);
    await start();
  }
  await phone.goHome();
  const [route = "", query] = address.split(/\?(.*)/s);
  const given = [...new URLSearchParams(query)].map(([key, value]) => [key, readValue(value)]);
  if (SILENT) phone.line.delay = Number.POSITIVE_INFINITY;
  const opened = phone.open(route, { ...params[route], ...Object.fromEntries(given) });
  // A screen that shows only its outline counts as empty.
  await (SILENT ? opened.catch(() => undefined) : opened);
}

async function press(name: string): Promise<void> {
  if (name === "↓") phone.views.scrollToEnd();
  else await phone.press(name);
}

const steps = process.argv.slice(3);
let name = "";
for (const step of steps.length ? steps : phone.routes()) {
  const isPress = step.startsWith("+");
  name = isPress ? name + step : step;
  const done = isPress ? press(step.slice(1)) : open(step);
  const faults: unknown[] = [];
  await done.catch((error) => faults.push(error));
  await draw(name, faults);
}
await browser.close();
process.exit();
