/*
 * Checks that the app stays usable under the reader's own settings: raised contrast, names and
 * focus for a screen reader, the keyboard of a computer, forced darkening and forced colours. The
 * contrast tests walk a list of pages, let axe judge each and compare the findings, as lines of
 * text, with an empty list. The others drive a page and measure what comes of it: scroll
 * positions, focus, or the pixels of screenshots. Groups that need another browser context set it
 * with `test.use`, so their options stay inside the group.
 */
import { readFileSync } from "node:fs";
import { createRequire } from "node:module";
import type { Locator, Page } from "@playwright/test";
import sharp from "sharp";
import { button, expect, firstRow, open, type School, tab, test } from "./school";

/**
 * Axe's whole source as text, read once when the tests load. It is handed to every page that is
 * judged.
 */
const axe = readFileSync(createRequire(import.meta.url).resolve("axe-core/axe.min.js"), "utf8");

/** The main pages, each with a text that it shows once it is there. */
const pages = [
  ["/", "大家都在学"],
  ["/home/person", "我的订单"],
  ["/home/study", "课程"],
  ["/h5/course_detail?id=102", "立即报名"],
  ["/h5/order_list", "筛选"],
] as const;

/** Pages with more of the school's bright colours. */
const brightPages = [
  ["/home/practise", "专项刷题"],
  ["/h5/courseList", "综合"],
  ["/h5/pay_confirm?id=102&type=1", "提交订单"],
  ["/h5/practise_report?id=15001", "答题卡"],
] as const;

/**
 * Readonly at both levels, so that the `as const` lists above fit.
 */
type Pages = readonly (readonly [address: string, text: string])[];

/**
 * The part of axe's answer that is read here. Checks other than the one for contrast may carry no
 * colours, or no data at all.
 */
interface Violation {
  id: string;
  nodes: { html: string; any: { data?: { fgColor?: string; bgColor?: string } | null }[] }[];
}

/**
 * Gives one line for each element that axe objects to, such as `/home/study color-contrast #f18d00
 * on #ffffff: <span`. The callers filter by the colours in this line, so its form must fit their
 * patterns.
 */
async function faultsOf(page: Page, address: string, text: string): Promise<string[]> {
  await page.goto(address);
  // Axe judges the DOM of the moment, so a page still loading would pass for want of content. The
  // same text may also stand in a hidden part, hence the filter before `first`.
  await expect(page.getByText(text).filter({ visible: true }).first()).toBeVisible();
  // Opening an address throws away the globals of the page before, so axe has to be put in again
  // each time.
  await page.evaluate(axe);
  // Passed as a string because `axe` is the source text in this module, but the library's object
  // in the page.
  const violations = await page.evaluate<Violation[]>("axe.run().then((all) => all.violations)");
  return violations.flatMap(({ id, nodes }) =>
    nodes.map(({ html, any: [check] }) => {
      const { fgColor = "", bgColor = "" } = check?.data ?? {};
      return `${address} ${id} ${fgColor} on ${bgColor}: ${html.slice(0, 200)}`;
    }),
  );
}

/** What axe finds. */
async function faults(page: Page, school: School, wanted: Pages): Promise<string[]> {
  await school.signIn(page);
  const found: string[] = [];
  // One after another, since they share a single page.
  for (const [address, text] of wanted) found.push(...(await faultsOf(page, address, text)));
  // Over a banner axe sees no picture, only the light grey page behind it.
  return found.filter((fault) => !/#ffffff on #(f.)\1\1/.test(fault));
}

test.describe("who asks for more contrast", () => {
  test.use({ contextOptions: { contrast: "more" } });

  test("can read every text of the main pages, and reach and name every control", async ({
    page,
    school,
  }) => {
    expect(await faults(page, school, [...pages, ...brightPages])).toEqual([]);
  });
});

test("of the main pages only the school's own orange and its red of prices are hard to read", async ({
  page,
  school,
}) => {
  const bright = /#f18d00|#ef8a1f|#ff2424|#b6b4be on #ffffff/;
  const found = await faults(page, school, pages);
  expect(found.filter((fault) => !bright.test(fault))).toEqual([]);
});

test("a page that opens is named, an empty one says so, and the way back finds the focus again", async ({
  page,
  school,
}) => {
  await school.signIn(page);
  await page.goto("/home/person");
  const entry = page.getByRole("button", { name: "我的订单" });
  await open(entry, /order_list/);
  // A locator is looked up anew at each use, so this one first finds the focus on the list of
  // orders and later the focus on the page returned to.
  const focused = page.locator(":focus");
  await expect(focused).toHaveAccessibleName("订单");
  await page.goBack();
  await expect(focused).toHaveText("我的订单");

  // Changed between the two visits, so that the same button now leads to an empty list.
  await school.change({ orders: null });
  await open(entry, /order_list/);
  await expect(page.getByRole("status").getByRole("img", { name: "暂无数据" })).toBeAttached();
});

test.describe("on a computer", () => {
  test.use({ viewport: { width: 1280, height: 560 }, isMobile: false, hasTouch: false });

  test("keys scroll what the learner sees, wherever they have clicked, and press and type as ever", async ({
    page,
    school,
  }) => {
    /** Moves down and back to the top. The browser drops a key when a list grows under its last move. */
    const expectScroll = async (key: string) => {
      // Reads the focused element, so a key that scrolls some other box, or a focus that was lost,
      // fails as well.
      const place = () => page.evaluate(() => document.activeElement?.scrollTop);
      await page.keyboard.press(key);
      await expect.poll(place).toBeGreaterThan(0);
      // Presses Home again until the list stays at the top, as a single press may be dropped.
      await expect(async () => {
        await page.keyboard.press("Home");
        await expect.poll(place, { timeout: 1000 }).toBe(0);
      }).toPass();
    };
    await school.signIn(page);
    await page.goto("/home/person");
    const entry = button(page, "我的订单");
    await expect(entry).toBeVisible();
    await expectScroll("End");
    await open(entry, /order_list/);
    await expect(firstRow(page)).toBeVisible();
    await expectScroll("PageDown");
    await tab(page, "交易完成").click();
    await expectScroll("ArrowDown");
    // A click on the bare edge may take the focus from the list. Space has to scroll it all the
    // same.
    await page.mouse.click(3, 300);
    await expectScroll("Space");

    // On a focused button Space must press it and not scroll.
    await button(page, "筛选").focus();
    await page.keyboard.press("Space");
    await expect(page.getByRole("dialog")).toBeVisible();

    await page.goto("/h5/address_edit");
    const name = page.getByRole("textbox", { name: "姓名" });
    await name.click();
    // The blank between the two words is the point: it has to reach the field and not be taken for
    // a scroll key.
    await page.keyboard.type("Lin Yi");
    await expect(name).toHaveValue("Lin Yi");
  });
});

test("a browser that darkens pages by itself leaves the app alone, and the school's own pages in it", async ({
  page,
}) => {
  await page.emulateMedia({ colorScheme: "dark" });
  // Playwright has no option for this darkening, so it is switched on through the browser's own
  // protocol, which Chromium speaks.
  const browser = await page.context().newCDPSession(page);
  await browser.send("Emulation.setAutoDarkModeOverride", { enabled: true });
  const expectLight = async (text: Locator) => {
    await expect(text).toBeVisible();
    // The dominant colour is the one that fills most of the picture. White gives 255 for blue, a
    // darkened page a value near 0.
    const { dominant } = await sharp(await page.screenshot()).stats();
    expect(dominant.b).toBeGreaterThan(200);
  };
  await page.goto("/h5/login");
  await expectLight(page.getByText("密码登录"));
  await page.goto("/h5/custom/1");
  // The school's own page stands in an iframe, a document of its own, which the browser could
  // darken separately.
  await expectLight(page.frameLocator("iframe").getByText("报得早，省得多"));
});

test.describe("where the browser chooses the colours", () => {
  test.use({ contextOptions: { forcedColors: "active" } });

  /** Once nothing moves any more. */
  const lookOf = async (control: Locator) => {
    await control.page().waitForTimeout(1000);
    // Raw bytes keep each pixel at the same index in both pictures, so they can be compared value
    // by value. Compressed files couldn't.
    return sharp(await control.screenshot())
      .raw()
      .toBuffer();
  };
  /** As eyes see it: edges of the same thing may be drawn a shade lighter. */
  const differ = (one: Buffer, other: Buffer) =>
    one.some((value, place) => Math.abs(value - (other[place] ?? 0)) > 50);

  test("a chosen answer, its number on the card and a switch still differ from others", async ({
    page,
    school,
  }) => {
    await school.signIn(page);
    await page.goto("/h5/practise_point?id=13001");
    const answer = page.getByRole("radio").nth(1);
    // The name is matched by its beginning, so it still fits if the rest changes with the answer,
    // and 第10题 doesn't match.
    const number = page.getByRole("button", { name: /^第1题/ });
    const free = await lookOf(answer);
    await button(page, "答题卡").click();
    // The numbers are seen while the card is open, so it is opened, pictured and closed before the
    // answer is chosen.
    const open = await lookOf(number);
    await button(page, "继续答题").click();
    await answer.click();
    expect(differ(await lookOf(answer), free)).toBe(true);
    await button(page, "答题卡").click();
    expect(differ(await lookOf(number), open)).toBe(true);

    await page.goto("/h5/address_edit");
    const off = await lookOf(page.getByRole("switch"));
    await page.getByRole("switch").click();
    expect(differ(await lookOf(page.getByRole("switch")), off)).toBe(true);
  });
});
