// Opens every screen in the script of a phone, looks at how it is laid out, presses its buttons, and reads it once more
// from schools that are silent, write in another manner or much more:
// npm run build:android && npm run test:android [-- ROUTE …]
import { writeFileSync } from "node:fs";
import { type DialectName, dialects } from "../../demo-school/dialects.ts";
import { links } from "./links.ts";
import type { Platform } from "./native/device.ts";
import type { Button } from "./native/views.ts";
import { Phone } from "./Phone.ts";

const [platform, ...only] = process.argv.slice(2);
let phone = new Phone(platform as Platform);
const count = { passed: 0, failed: 0 };

async function test(name: string, act: () => Promise<void>): Promise<void> {
  const faults: unknown[] = [];
  await act().catch((error) => faults.push(error));
  phone.line.delay = 0;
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
    phone.look();
    await phone.goHome();
  });
}

await test("a learner can sign in", async () => {
  await phone.signIn();
  phone.expect("林小满");
});

const params: Record<string, object> = links;
for (const route of routes) {
  await test(`${route}, opened by a learner`, async () => {
    await phone.open(route, params[route]);
    phone.look();
    await phone.closeCertificates();
    phone.look();
    await phone.goHome();
  });
}

/** Presses the buttons of every screen, on a phone that is new. One of each kind will do: most stand on many screens. */
async function pressAll(manner: string, press: (button: Button) => Promise<void>): Promise<void> {
  await startAnew();
  const pressed = new Set<string>();
  for (const route of routes) {
    for (;;) {
      // Its faults were found above.
      await phone.open(route, params[route]).catch(() => undefined);
      const find = () => phone.views.buttons().find(({ action }) => !pressed.has(action));
      const button = find() ?? (await phone.closeCertificates().then(find));
      if (!button) break;
      pressed.add(button.action);
      await test(`${route}, "${button.name}" ${manner}`, async () => {
        await press(button);
        await phone.goHome();
      });
      // The other screens want a learner, and no dialog above them.
      if (phone.views.dialogs().length || /^(退出登录|确认注销)$/.test(button.name))
        await startAnew();
    }
  }
}

async function startAnew(dialect?: DialectName): Promise<void> {
  // Yoga would keep the old phone in memory, with its app.
  phone.views.root = [];
  phone.views.layout();
  phone = new Phone(platform as Platform, dialect);
  await phone.start();
  await phone.wait(5000);
  await phone.press("我的");
  await phone.signIn();
}

await pressAll("pressed", async (button) => {
  button.press();
  await phone.wait();
  phone.look();
});

/** Requests that only read, though they aren't sent by GET: they may go out twice. */
const READS = /classifyMessage|teacher\/invite|myOrder/;

await pressAll("pressed twice on a slow line, and left", async ({ press, name, action }) => {
  await phone.takeChanges();
  phone.line.delay = 3000;
  press();
  await phone.wait(150);
  const again = phone.views.buttons().find((one) => one.name === name && one.action === action);
  again?.press();
  await phone.wait(300);
  const changes = (await phone.takeChanges()).filter((change) => !READS.test(change));
  await phone.goHome();
  const left = phone.standing();
  await phone.wait(7000);
  const now = phone.standing();
  if (now !== left) throw new Error(`The learner was at ${left}, and then at ${now}`);
  const twice = changes.filter((change, index) => changes.indexOf(change) < index);
  if (twice.length) throw new Error(`Asked twice: ${twice.join(", ")}`);
});

await startAnew();
for (const route of routes) {
  await test(`${route}, opened while the school is silent`, async () => {
    phone.line.delay = Number.POSITIVE_INFINITY;
    // A screen that shows only its outline counts as empty.
    await phone.open(route, params[route]).catch(() => undefined);
    phone.look();
    await phone.wait(35_000);
    phone.look();
    phone.line.delay = 0;
    if (phone.views.isWaiting()) throw new Error("The learner waits for ever");
    await phone.goHome();
  });
}

/** What a screen says. Its clocks go on, so numbers don't count. */
async function wordsOf(route: string): Promise<string> {
  await phone.open(route, params[route]);
  const words = phone.views
    .texts()
    .join(" ")
    .replace(/\d+(\.\d+)?/g, "0");
  await phone.goHome();
  return words;
}

// Otherwise each school would choose other questions, and the words would differ.
Math.random = () => 0.5;
await startAnew();
const said = new Map<string, string | undefined>();
// Its faults were found above.
for (const route of routes) said.set(route, await wordsOf(route).catch(() => undefined));
for (const dialect of Object.keys(dialects) as DialectName[]) {
  await startAnew(dialect);
  for (const route of routes) {
    await test(`${route} says the same of a school that writes ${dialect}`, async () => {
      const words = await wordsOf(route);
      const before = said.get(route) ?? words;
      if (words === before) return;
      let from = 0;
      while (words[from] === before[from]) from++;
      const cut = (text: string) => text.slice(Math.max(0, from - 10), from + 40);
      throw new Error(`"${cut(words)}" in place of "${cut(before)}"`);
    });
  }
}

await startAnew("texts of 1,500 characters");
for (const route of routes) {
  // Other screens say nothing that can be so long.
  if (!said.get(route)?.includes("。")) continue;
  await test(`${route}, where the school writes long texts`, async () => {
    await phone.open(route, params[route]);
    phone.views
      .buttons()
      .find(({ name }) => name === "更多")
      ?.press();
    await phone.wait();
    phone.look();
    await phone.goHome();
  });
}

end();
