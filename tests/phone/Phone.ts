import { readFileSync } from "node:fs";
import { SourceMap } from "node:module";
import { runInThisContext } from "node:vm";
import type { DialectName } from "../../demo-school/dialects.ts";
import { SchoolInMemory } from "../../demo-school/inMemory.ts";
import { faultsOf } from "./layout/faults.ts";
import type { Platform } from "./native/device.ts";
import { Engine, setClock } from "./native/engine.ts";
import { Line } from "./native/line.ts";
import { Media } from "./native/media.ts";
import { installModules } from "./native/modules.ts";
import type { Fiber } from "./native/tree.ts";
import { Views } from "./native/views.ts";

interface Navigation {
  getState(): { routeNames: string[]; routes: { name: string }[] };
  navigate(name: string, params?: object, options?: { pop: boolean }): void;
}

// Phone and school are in China, wherever this machine is.
process.env.TZ = "Asia/Shanghai";

// The school lives in the time of its phone, so that what begins or ends there doesn't depend on this machine's speed.
let { now } = Date;
runInThisContext(setClock)(() => now());

/** A phone with the app on it, and the demo school behind it. */
export class Phone {
  readonly views: Views;
  private readonly platform: Platform;
  readonly media: Media;
  private readonly engine = new Engine((error) => this.note(error));
  private readonly school: SchoolInMemory;
  readonly line: Line;
  private readonly script: string;
  private readonly faults: string[] = [];
  private map?: SourceMap;

  constructor(platform: Platform, dialect?: DialectName) {
    this.platform = platform;
    now = this.engine.now;
    this.school = new SchoolInMemory(dialect);
    this.line = new Line(this.school, this.engine.later);
    this.script = `dist/scripts/${platform}.js`;
    this.views = new Views(platform, this.engine.later);
    this.media = new Media(platform, this.views, this.line);
    installModules(this.engine, this.views, this.media, this.line, platform);
    this.engine.global.RN$handleException = (error: unknown) => {
      this.note(error);
      return true;
    };
    // Its listeners would keep earlier phones in memory, each with its app.
    process.removeAllListeners("unhandledRejection");
    process.on("unhandledRejection", (error) => this.note(error));
  }

  async start(): Promise<void> {
    this.engine.evaluate(readFileSync(this.script, "utf8"), this.script);
    this.engine.evaluate(`RN$AppRegistry.runApplication("BrindolanApp", { rootTag: 1 })`);
    await this.wait(100);
  }

  async wait(milliseconds = 1000): Promise<void> {
    await this.engine.pass(milliseconds, async () => {
      do await this.school.settled();
      while (await this.media.settled());
    });
  }

  /** Every route of the app's table. */
  routes(): string[] {
    return this.navigation.getState().routeNames;
  }

  async open(route: string, params?: object): Promise<void> {
    if (!this.routes().includes(route)) throw new Error(`There is no route "${route}"`);
    await this.closeCertificates();
    this.navigation.navigate(route, params);
    await this.wait();
    // This one has nothing but date pickers, which stand in the gallery.
    const isMeantEmpty = route === "datePicker";
    if (!isMeantEmpty && !this.views.isDrawn()) throw new Error("The screen is empty");
  }

  /** A new certificate covers all pages until it is closed. */
  async closeCertificates(): Promise<void> {
    while (this.views.dialogs().some((words) => words.includes("我的证书")))
      await this.press("关闭");
  }

  async goHome(): Promise<void> {
    this.navigation.navigate("home", undefined, { pop: true });
    await this.wait();
  }

  /** The pages that lie on each other, and the dialogs above them. */
  standing(): string {
    const pages = this.navigation.getState().routes.map(({ name }) => name);
    return [...pages, ...this.views.dialogs()].join(" › ");
  }

  /** What the app has asked of the school since the last call, without what it only reads. */
  async takeChanges(): Promise<string[]> {
    const changes = (await this.school.requests()).filter(({ method }) => method !== "GET");
    await this.school.forgetRequests();
    return changes.map(({ method, path, body }) => `${method} ${path} ${JSON.stringify(body)}`);
  }

  async signIn(): Promise<void> {
    await this.open("login");
    await this.press("密码登录");
    this.views.type("请输入手机号", "13800000001");
    this.views.type("请输入密码", "Abc-1234");
    await this.press("请阅读并同意");
    await this.press("登录");
  }

  async press(name: string): Promise<void> {
    this.views.press(name);
    await this.wait();
  }

  /** Fails unless the text can be read now. */
  expect(text: string): void {
    const texts = this.views.texts();
    if (!texts.includes(text)) throw new Error(`"${text}" isn't among: ${texts.join(" ")}`);
  }

  /** Counts among the faults what can't be right in how the screen is laid out now. */
  look(): void {
    this.faults.push(...faultsOf(this.views.layout().roots, this.platform));
  }

  /** What went wrong since the last call. */
  takeFaults(): string[] {
    return this.faults.splice(0);
  }

  /** The navigator that holds all screens. */
  private get navigation(): Navigation {
    let fiber = this.views.root[0]?.fiber;
    while (fiber?.return) fiber = fiber.return;
    const props = fiber && find(fiber, ({ memoizedProps }) => Boolean(memoizedProps?.descriptors));
    if (!props) throw new Error("The app has no navigator");
    return props.memoizedProps?.navigation as Navigation;
  }

  private note(error: unknown): void {
    const { message = String(error), stack = "" } = (error ?? {}) as Partial<Error>;
    this.faults.push([message, ...this.origins(stack)].join("\n    "));
  }

  /** The lines of the app's sources that a stack names. */
  private origins(stack: string): string[] {
    this.map ??= new SourceMap(JSON.parse(readFileSync(`${this.script}.map`, "utf8")));
    const origins: string[] = [];
    for (const [, line, column] of stack.matchAll(/\.js:(\d+):(\d+)/g)) {
      const origin = this.map.findOrigin(Number(line), Number(column));
      if ("fileName" in origin) origins.push(`${origin.fileName}:${origin.lineNumber}`);
    }
    const own = origins.filter((origin) => !origin.includes("node_modules"));
    return (own.length ? own : origins).slice(0, 5);
  }
}

function find(fiber: Fiber, fits: (fiber: Fiber) => boolean): Fiber | undefined {
  for (let next: Fiber | null = fiber; next; next = next.sibling) {
    const found = fits(next) ? next : next.child && find(next.child, fits);
    if (found) return found;
  }
  return undefined;
}
