/*
 * Gives the app input that it can't use and expects it to stay usable: garbage in the browser's
 * storage, an API that fails or answers nonsense, links that name no page, and a school that
 * refuses an item. The loops at the top level register one test per case, so a failure names its
 * case, while the dead links share a single test. After a bad answer the test presses 重试 and
 * expects the real content.
 */
import type { Route } from "@playwright/test";
import { button, expect, tab, test } from "./school";

/** Where the app keeps things in the browser. */
const KEYS = [
  ..."login login_info msg_notice currentSchool system_webConfig app_download_info".split(" "),
  ..."app_show_coupon app_login_coupon1 NAVIGATION_STATE distribute_uid".split(" "),
  ..."SP_SEARCH_RESULT sp_is_switch_school".split(" "),
];

// The first text isn't valid JSON. The other two parse, but to an array and to an object with
// fields such as an id that is itself an object.
for (const text of [
  "{",
  "[null,5,{}]",
  '{"isLogin":true,"token":"坏","currentSchool":{"id":{}},"date":{},"count":[]}',
]) {
  test(`the app opens when all that it has stored is ${text}`, async ({ page }) => {
    // An init script runs before the page's own scripts, so the garbage is there when the app
    // first reads its storage. The function runs in the browser and can't see this module's
    // variables, hence the keys and the text are passed as an argument.
    await page.addInitScript(
      ([keys, garbage]) => {
        for (const key of keys) localStorage.setItem(key, garbage);
      },
      [KEYS, text] as const,
    );
    await page.goto("/home/person");
    await expect(page.getByText("登录/注册")).toBeVisible();
    await tab(page, "首页").click();
    await expect(page.getByRole("heading", { name: "大家都在学" })).toBeVisible();
  });
}

const json = (body: unknown) => (route: Route) => route.fulfill({ json: body });

for (const [name, answer] of Object.entries({
  "can't be reached": (route: Route) => route.abort("connectionrefused"),
  "sends an error page": (route: Route) => route.fulfill({ status: 502, body: "<html>" }),
  "sends what nobody asked for": json({ code: 200, data: ["?", null, { index: 5 }] }),
  "refuses without a text": json({ code: 301, msg: { text: "?" } }),
})) {
  test(`a server that ${name} can be asked again`, async ({ page }) => {
    await page.route("**/api/**", answer);
    await page.goto("/");
    const retry = button(page, "重试");
    await expect(retry).toBeVisible();
    await page.unroute("**/api/**");
    await retry.click();
    await expect(page.getByRole("heading", { name: "大家都在学" })).toBeVisible();
    await expect(button(page, "客服/答疑")).toBeVisible();
  });
}

test("a link that names no page leads home", async ({ page }) => {
  // A lookup in a plain object finds __proto__ although nobody has put it there, and the last link
  // ends in a cut-off percent escape, on which decodeURIComponent throws.
  for (const link of ["/h5/gone?id=1", "/home/__proto__", "/%E0%A4%A"]) {
    await page.goto(link);
    await expect(tab(page, "首页")).toBeVisible();
    await expect(page).toHaveURL("/");
  }
});

for (const [address, path, offer] of [
  ["/h5/practise_exam_detail?id=915", "api/app/test/testPublicInfo/915", "立即报名"],
  ["/h5/goods_detail?id=608", "api/app/goods/detail/608", "立即购买"],
] as const) {
  test(`${address} offers nothing while the school refuses it`, async ({ page, school }) => {
    await school.signIn(page);
    await school.answer({ path, code: 203, msg: "本校暂不开放" });
    await page.goto(address);
    await expect(page.getByText("本校暂不开放")).toBeVisible();
    // A count of zero also holds on a page that is still empty, so this check has to follow the
    // one for the message.
    await expect(page.getByText(/免费|报名|购买/)).toHaveCount(0);
    await button(page, "重试").click();
    await expect(page.getByText(offer)).toBeVisible();
  });
}
