/*
 * Checks that the start page draws some text at all.
 */
import { expect, test } from "./school";

test("the app opens", async ({ page }) => {
  await page.goto("/");
  await expect(page.locator("#root")).toContainText(/\S/);
});
