// Opens every screen in the script of a phone, and presses its buttons:
// npm run build:android && npm run test:android [-- ROUTE …]
import { writeFileSync } from "node:fs";
import { links } from "./links.ts";
import type { Platform } from "./modules.ts";
import { Phone } from "./Phone.ts";

const [platform, ...only] = process.argv.slice(2);
const phone = new Phone(platform as Platform);
const count = { passed: 0, failed: 0 };

async function test(name: string, act: () => Promise<void>): Promise<void> {
  const faults: unknown[] = [];
  await act().catch((error) => faults.push(error));
  faults.unshift(...phone.takeFaults());
  count[faults.length ? "failed" : "passed"]++;
  if (faults.length) console.log(`✗ ${platform}, ${name}\n  ${faults.join("\n  ")}\n`);
  // Without the app nothing more can be tried.
  if (!phone.views.root.length) end();
}

function end(): never {
  console.log(`${count.passed} passed, ${count.failed} failed`);
  if (process.env.REPORT) writeFileSync(process.env.REPORT, JSON.stringify(count));
  process.exit(count.failed ? 1 : 0);
}

await test("the app opens with an advert, which gives way to the home page", async () => {
  await phone.start();
  phone.expect("3秒跳过");
  await phone.wait(5000);
  phone.expect("首页");
});

await test("the tab 我的 can be pressed", async () => {
  await phone.press("我的");
  phone.expect("登录/注册");
});

const routes = phone.routes().filter((route) => !only.length || only.includes(route));

for (const route of routes) {
  await test(`${route}, opened by a visitor and without parameters`, async () => {
    await phone.open(route);
    await phone.goHome();
  });
}

await test("a learner can sign in", async () => {
  await phone.open("login");
  await phone.press("密码登录");
  phone.views.type("请输入手机号", "13800000001");
  phone.views.type("请输入密码", "Abc-1234");
  await phone.press("请阅读并同意");
  await phone.press("登录");
  phone.expect("林小满");
});

const params: Record<string, object> = links;
for (const route of routes) {
  await test(`${route}, opened by a learner`, async () => {
    await phone.open(route, params[route]);
    await phone.goHome();
  });
}

// Most buttons stand on many screens: one of each kind will do.
const pressed = new Set<string>();
for (const route of routes) {
  for (;;) {
    // Its faults were found above.
    await phone.open(route, params[route]).catch(() => undefined);
    const button = phone.views.buttons().find(({ action }) => !pressed.has(action));
    if (!button) break;
    pressed.add(button.action);
    await test(`${route}, "${button.name}" pressed`, async () => {
      button.press();
      await phone.wait();
      await phone.goHome();
    });
  }
}

end();
