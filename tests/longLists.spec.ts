/*
 * Runs one browser test for each long list. It lengthens the list to 3000 rows, jumps to a hidden
 * row in the middle as the browser's search would, scrolls on to the end, and checks that fewer
 * than 100 rows are drawn.
 */
import { lengthen, longLists } from "../demo-school/longLists.ts";
import { expect, test } from "./school.ts";

const ROWS = 3000;

for (const [name, list] of Object.entries(longLists)) {
  test(`of ${name} a large school's learners see and find every row, and the page draws few`, async ({
    page,
    school,
  }) => {
    await school.signIn(page);
    await lengthen(school, list, ROWS);
    await page.goto(list.page);
    if (list.press) await page.getByText(list.press, { exact: true }).tap();
    // The texts that a search finds stand several in one element.
    const rows = page.getByText(/第\d+行/).filter({ visible: true, hasNotText: /行.*第/s });
    const row = (number: number) => rows.filter({ hasText: `第${number}行` }).first();
    await expect(row(2)).toBeVisible();
    expect(await rows.count()).toBeLessThan(100);

    // As a browser's own search does with what it has found.
    const found = page.locator("[hidden=until-found] > *", { hasText: "第1500行" });
    await found.evaluate((text) => {
      text.parentElement?.dispatchEvent(new Event("beforematch"));
      text.parentElement?.removeAttribute("hidden");
      text.scrollIntoView({ block: "center" });
    });
    await expect(row(1500)).toBeInViewport();
    // Only 90 rows further on: the jump may draw what lies around row 1500, not the rest.
    await expect(page.getByText("第1590行")).toBeHidden();

    await page.mouse.move(180, 500);
    // The end may move away while rows are drawn, so the wheel turns again until the last row
    // shows.
    await expect(async () => {
      await page.mouse.wheel(0, 1e6);
      await expect(row(ROWS)).toBeVisible({ timeout: 1000 });
    }).toPass();
    await expect(row(2)).toHaveCount(0);
    expect(await rows.count()).toBeLessThan(100);
  });
}
