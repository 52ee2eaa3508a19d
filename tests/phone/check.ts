// Opens every route in the script of a phone: npm run test:android [-- ROUTE …], after npm run build:android
import { writeFileSync } from "node:fs";
import { links } from "./links.ts";
import type { Platform } from "./modules.ts";
import { Phone } from "./Phone.ts";

const [platform, ...only] = process.argv.slice(2);
const phone = new Phone(platform as Platform);
const count = { passed: 0, failed: 0 };

/** A test: what the phone was asked to do, and whether anything went wrong or is missing from the screen. */
async function test(name: string, act: () => void | Promise<void>, expected?: string) {
  const faults: string[] = [];
  try {
    await act();
    await phone.wait(1000);
    const seen = phone.views.texts();
    if (expected !== undefined && !seen.includes(expected))
      faults.push(`"${expected}" isn't among: ${seen.join(" ")}`);
    if (!phone.views.isDrawn()) faults.push("The screen is empty");
  } catch (error) {
    faults.push(String(error));
  }
  faults.unshift(...phone.takeFaults());
  count[faults.length ? "failed" : "passed"]++;
  if (faults.length) console.log(`✗ ${platform}, ${name}\n  ${faults.join("\n  ")}\n`);
}

async function openRoutes(who: string, links: Record<string, object> = {}) {
  for (const route of phone.navigation.getState().routeNames) {
    if (only.length && !only.includes(route)) continue;
    await test(`${route}, ${who}`, () => phone.navigation.navigate(route, links[route]));
    phone.navigation.navigate("home", undefined, { pop: true });
    await phone.wait(500);
  }
}

await test("the app starts with the advert", () => phone.start());
await test("the advert gives way to the home page", () => phone.wait(5000), "首页");
await test("a tab can be pressed", () => phone.views.press("我的"), "登录/注册");
await openRoutes("by a visitor, without parameters");
await test(
  "one can sign in",
  async () => {
    phone.navigation.navigate("login");
    await phone.wait(1000);
    phone.views.press("密码登录");
    await phone.wait(1000);
    phone.views.type("请输入手机号", "13800000001");
    phone.views.type("请输入密码", "Abc-1234");
    phone.views.press("请阅读并同意");
    await phone.wait(1000);
    phone.views.press("登录");
  },
  "林小满",
);
await openRoutes("by a learner", links);

console.log(`${count.passed} passed, ${count.failed} failed`);
if (process.env.REPORT) writeFileSync(process.env.REPORT, JSON.stringify(count));
process.exit(count.failed ? 1 : 0);
