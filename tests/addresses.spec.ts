import { globSync, readFileSync } from "node:fs";
import { expect, test } from "./school";

/** Every address that a link may name. */
const paths = globSync(["src/features/*/register.ts", "src/demos/register.ts"]).flatMap((file) =>
  [...readFileSync(file, "utf8").matchAll(/\bpath: "([^"]+)"/g)].map(([, path]) => String(path)),
);

/** What a screen may be given by somebody who means harm, under the names that screens read. */
const hostile = new URLSearchParams(
  "id course_id order_id group_id type index title url uri list data params content video returnParams"
    .split(" ")
    .map((name) => [name, `"><img src=x onerror="window.harmed=1">javascript:window.harmed=1`]),
);

const SIDE_BY_SIDE = 6;

for (const [name, query] of [
  ["without parameters", ""],
  ["with hostile parameters", `?${hostile}`],
]) {
  for (let start = 0; start < paths.length; start += SIDE_BY_SIDE) {
    const some = paths.slice(start, start + SIDE_BY_SIDE);
    test(`${some[0]} … ${some.at(-1)} open ${name}`, async ({ context }) => {
      await Promise.all(
        some.map(async (path) => {
          const page = await context.newPage();
          // Some pages go on to the phone app's own address, which would end a longer wait.
          await page.goto(`/h5/${path.replace(/^\//, "")}${query}`, { waitUntil: "commit" });
          await page.waitForLoadState("networkidle");
          await expect(page.locator("#root > *").first(), path).toBeAttached();
          await expect(page.getByText("页面出了点问题"), path).toHaveCount(0);
          expect(await page.evaluate(() => "harmed" in window), path).toBe(false);
          await page.close();
        }),
      );
    });
  }
}
