/*
 * Builds the gallery of controls, serves it from a demo school of its own, and works the controls
 * by mouse and keyboard. The fixture does the costly part once per worker: build, start, hand
 * over, then clean up. The tests each open one page of the gallery by its hash and need nothing
 * from one another. Drags go through one helper that sends real mouse events.
 */
import { mkdtemp, rm } from "node:fs/promises";
import { tmpdir } from "node:os";
import { join } from "node:path";
import type { Locator, Page } from "@playwright/test";
import { build } from "vite";
import { type SchoolServer, startServer } from "../demo-school/server.ts";
import { test as base, expect } from "./school";

/** The controls in a browser, where they are used by mouse and keyboard too. They stand in the gallery. */
const test = base.extend<object, { server: SchoolServer }>({
  server: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the fixtures' names from it.
    async ({}, use) => {
      // A fresh folder for each worker, so that builds running side by side don't overwrite each
      // other.
      const folder = await mkdtemp(join(tmpdir(), "school-gallery-"));
      await build({
        configFile: "gallery/vite.config.ts",
        build: { outDir: folder, emptyOutDir: true },
        logLevel: "error",
      });
      // With port 0 the system picks a free one, so several workers can serve at the same time.
      const server = await startServer({ port: 0, webRoot: folder });
      // Holds until the worker has no more tests. What follows is the cleaning up, the server
      // before the folder it serves.
      await use(server);
      await server.close();
      await rm(folder, { recursive: true });
    },
    { scope: "worker", timeout: 180_000 },
  ],
});
// Keeps the tests in one worker, so the gallery isn't built for each of them. After a failure the
// rest are skipped.
test.describe.configure({ mode: "serial" });
test.use({ hasTouch: false, isMobile: false });

/**
 * Drags from the middle of an element by x and y pixels. Negative x pulls to the left.
 */
async function drag(page: Page, on: Locator, x: number, y: number): Promise<void> {
  // Once it has come in and stands still.
  await expect(on).toBeInViewport({ ratio: 1 });
  // Hovering waits until the element has stopped moving, so the box read next is still true when
  // the button goes down.
  await on.hover();
  const box = await on.boundingBox();
  if (!box) throw new Error("Nothing to drag");
  const [left, top] = [box.x + box.width / 2, box.y + box.height / 2];
  await page.mouse.move(left, top);
  await page.mouse.down();
  // Several moves, as a hand makes them: 150 pixels come as 8 steps of about 19. A single jump
  // would give the control nothing to follow.
  await page.mouse.move(left + x, top + y, { steps: 8 });
  await page.mouse.up();
}

test("tabs follow the arrow keys and a drag of the mouse", async ({ page }) => {
  await page.goto("/#/kit/Tabs");
  const tab = (name: string) => page.getByRole("tab", { name }).first();
  await tab("全部").focus();
  await page.keyboard.press("ArrowRight");
  await expect(tab("待付款")).toBeFocused();
  await expect(tab("待付款")).toHaveAttribute("aria-selected", "true");

  const course = page.getByText("教师资格证笔试通关班").locator("visible=true").last();
  // Pulling to the left brings the next tab, to the right the one before. The 10 pixels downwards
  // stand for a hand that isn't quite level.
  await drag(page, course, -150, 10);
  await expect(tab("已完成")).toHaveAttribute("aria-selected", "true");
  await drag(page, page.getByText("界面设计六周实战").last(), 200, 10);
  await expect(tab("待付款")).toHaveAttribute("aria-selected", "true");
});

test("a picker turns by mouse and keyboard, and keeps the focus until it closes", async ({
  page,
}) => {
  await page.goto("/#/kit/Pickers");
  const row = page.getByRole("button", { name: "报考科目" });
  const sheet = page.getByRole("dialog", { name: "报考科目" });
  await row.press("Enter");
  // A dialog takes nothing in its first moment.
  await page.waitForTimeout(500);
  // Pulling the column down brings the row above into the middle, so 中级 gives way to 初级.
  await drag(page, sheet.getByText("中级会计师"), 0, 40);
  await expect(sheet.getByRole("radio", { name: "初级会计师" })).toBeChecked();
  await sheet.getByRole("radiogroup").first().press("ArrowDown");
  await expect(sheet.getByRole("radio", { name: "幼儿园" })).toBeChecked();

  // Enough presses to go past the last control of the sheet. Each time the focus may not be on an
  // element outside the dialog.
  for (let stop = 0; stop < 6; stop++) {
    await page.keyboard.press("Tab");
    await expect(page.locator(":focus:not([role=dialog] *)")).toHaveCount(0);
  }
  await page.keyboard.press("Escape");
  await expect(sheet).toBeHidden();
  await expect(row).toBeFocused();
  // Escape drops what was turned: the row still shows 中级会计师, although the picker stood on 幼儿园.
  await expect(row).toContainText("中级会计师");
});

test("the space bar ticks a box", async ({ page }) => {
  await page.goto("/#/kit/Checkbox, Switch");
  const box = page.getByRole("checkbox", { name: "可选", exact: true });
  await box.press("Space");
  await expect(box).toBeChecked();
});

test("a wide window shows a list's rows side by side, below heads of full width", async ({
  page,
}) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  await page.goto("/#/lists/Sections");
  const place = (text: string) => page.getByText(text, { exact: true }).first().boundingBox();
  await expect(page.getByText("第2讲 易错点", { exact: true }).first()).toBeVisible();
  const [head, first, second] = [
    await place("第一章 会计概述（1）"),
    await place("第1讲 例题精讲"),
    await place("第2讲 易错点"),
  ];
  // The same height and a greater x mean that the second row stands to the right of the first. The
  // head must lie above both.
  expect(second?.y).toBe(first?.y);
  expect(second?.x).toBeGreaterThan(first?.x ?? 0);
  expect(head?.y).toBeLessThan(first?.y ?? 0);
});
