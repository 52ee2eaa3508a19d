// Opens every route in the script of a phone: npm run test:android [-- ROUTE …], after npm run build:android
import { writeFileSync } from "node:fs";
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

/** What a link to a screen may carry. The first digits of an id tell the demo school's kind of thing. */
const KINDS: [RegExp, number][] = [
  [/period|classPackage/i, 401],
  [/package/i, 301],
  [/class/i, 201],
  [/video|lesson/i, 501],
  [/integralGoods|goods/i, 601],
  [/book/i, 701],
  [/news|information/i, 801],
  [/exam/i, 901],
  [/coupon/i, 1001],
  [/course|study|appointment|schedule/i, 101],
];

function paramsOf(route: string): object {
  const id = String(KINDS.find(([name]) => name.test(route))?.[1] ?? 1);
  const names = ["id", "course_id", "class_id", "goods_id", "order_id", "teacher_id", "type"];
  return Object.fromEntries(names.map((name) => [name, name === "type" ? "1" : id]));
}

async function openRoutes(who: string, params: (route: string) => object | undefined) {
  for (const route of phone.navigation.getState().routeNames) {
    if (only.length && !only.includes(route)) continue;
    await test(`${route}, ${who}`, () => phone.navigation.navigate(route, params(route)));
    phone.navigation.navigate("home", undefined, { pop: true });
    await phone.wait(500);
  }
}

await test("the app starts with the advert", () => phone.start());
await test("the advert gives way to the home page", () => phone.wait(5000), "首页");
await test("a tab can be pressed", () => phone.views.press("我的"), "登录/注册");
await openRoutes("without parameters, as a visitor", () => undefined);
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
await openRoutes("as a learner", paramsOf);

console.log(`${count.passed} passed, ${count.failed} failed`);
if (process.env.REPORT) writeFileSync(process.env.REPORT, JSON.stringify(count));
process.exit(count.failed ? 1 : 0);
