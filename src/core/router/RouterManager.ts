import {
  CommonActions,
  findFocusedRoute,
  type NavigationState,
  StackActions,
} from "@react-navigation/native";
import { atMost } from "../atMost";
import { isRecord } from "../beans";
import { isWeb } from "../platform/platform";
import { addressBefore, leaveNote, readNote } from "../platform/webEnvironment";
import { isOfApp, pathOf, resolvePath } from "./linkPaths";
import { ModalManager } from "./ModalManager";
import { navigationRef } from "./navigationRef";
import type { Received, RouteName, RouteParams, Sent, TabName } from "./routes";
import { RouteTable, type ScreenProps } from "./routeTable";

/** The one way from screen to screen. Screens never touch the navigator themselves. */

type ResetState = Parameters<typeof CommonActions.reset>[0];
type StackRoute = NavigationState["routes"][number];

export interface CurrentRoute {
  key: string;
  name: string;
  params?: RouteParams;
}

export interface FirstPage {
  name: RouteName;
  params?: RouteParams;
}

const GUARD = 1000;
/** How long (ms) a page takes to slide in. */
const SLIDE = 400;
/** How long (ms) its code may keep the control busy that has opened it. */
const PATIENCE = 3000;
let lastCall = Number.NEGATIVE_INFINITY;

/** True for the second call of a double tap. Every call starts the time anew, dropped ones too. */
function isFastClick(): boolean {
  const now = Date.now();
  const fast = now - lastCall < GUARD && now >= lastCall;
  lastCall = now;
  return fast;
}

/** The page that the app opens with. It is asked for while it is first drawn, before there is a navigator. */
let firstPage: StackRoute | undefined;
const FIRST_KEY = "first";

const stackRoutes = (): StackRoute[] =>
  (navigationRef.isReady() ? navigationRef.getRootState()?.routes : firstPage && [firstPage]) ?? [];

/** The name of a route, or of the tab that is open in it. */
const shows = (route: StackRoute, name: string) =>
  route.name === name ||
  (route.state !== undefined && findFocusedRoute(route.state)?.name === name);

const addressOf = ({ name, params }: { name: string; params?: object }) =>
  pathOf(name, params as RouteParams) + name;

const thingOf = (name: string, params?: object) => `${name} ${(params as RouteParams)?.id}`;

/** What the page or tab under the topmost one shows, also after the browser has come back from another site. */
function coveredThing(): string {
  const below = stackRoutes().at(-2);
  if (!below) {
    const before = resolvePath(addressBefore(1));
    return readNote() || (before ? thingOf(before.name, before.params) : "");
  }
  const { name, params } = (below.state && findFocusedRoute(below.state)) ?? below;
  return thingOf(name, params);
}

/** Before the navigator stands there is nowhere to go. */
function go(action: Parameters<typeof navigationRef.dispatch>[0]): void {
  if (navigationRef.isReady()) navigationRef.dispatch(action);
}

/** There is only one tab host: to open it is to go back to it. */
const toHome = (params?: object) => CommonActions.navigate("home", params, { pop: true });

/** Two tabs show the same screen. */
const screenOf = (name: string) => (name === "openCourseList" ? "courseList" : name);

function open(name: string, params?: object): void {
  const key = screenOf(name);
  go(key === "home" ? toHome(params) : StackActions.push(key, params));
}

/**
 * How many pages can be closed. The tabs stay, and on a phone the page that the app has begun with: without them nothing
 * leads on, and nobody hears the host.
 */
function countClosable(): number {
  const routes = stackRoutes();
  const tabs = routes.findLastIndex(({ name }) => name === "home");
  return routes.length - 1 - Math.max(tabs, 0);
}

/** With these the app begins anew, in the place of the old tabs. */
const BEGINNINGS: readonly string[] = ["home", "launch"] satisfies RouteName[];

/** Back to the nearest such route. Where there is none it gives false, and closes all that can be closed. */
function uncover(name: string): boolean {
  const routes = stackRoutes();
  const index = routes.findLastIndex((route) => shows(route, name));
  const above = index === -1 ? countClosable() : routes.length - 1 - index;
  if (above > 0) go(StackActions.pop(above));
  return index !== -1;
}

class RouterManager {
  /** Screens call `routeTo`. */
  push<Name extends RouteName>(name: Name, ...[params]: Sent<Name>): void {
    if (!isFastClick()) open(name, params);
  }

  /**
   * A push that no tap asked for, such as the login screen after a session has ended. It is never dropped, and takes
   * away what the page before has opened.
   */
  redirect<Name extends RouteName>(name: Name, ...[params]: Sent<Name>): void {
    lastCall = Date.now();
    // What the school tells while the app starts stays open above the home page.
    if (name !== "home") ModalManager.closeAllOf(this.getPageKey());
    open(name, params);
  }

  /** Opens a screen out of a table or a link, whose parameters the compiler can't know. */
  follow(name: TabName, params?: RouteParams, how: "push" | "redirect" | "replace" = "push"): void {
    const top = stackRoutes().at(-1);
    // A link or a message that is tapped twice opens one page.
    if (how === "redirect" && top && addressOf(top) === addressOf({ name, params })) return;
    (this[how] as (name: TabName, params?: RouteParams) => void)(name, params);
  }

  navigate<Name extends RouteName>(name: Name, ...[params]: Sent<Name>): void {
    if (!isFastClick()) go(name === "home" ? toHome(params) : CommonActions.navigate(name, params));
  }

  /** The tabs stay, below the new page. */
  replace<Name extends RouteName>(name: Name, ...[params]: Sent<Name>): void {
    const stays = this.isCurrentRouteTop() || (!isWeb() && countClosable() === 0);
    if (stays && !BEGINNINGS.includes(name)) open(name, params);
    else go(StackActions.replace(name, params));
  }

  /**
   * Takes the topmost screens with these names off the stack, and opens the target in their place, unless that is the
   * page which they covered. Gives false where there was neither.
   */
  leave(names: readonly string[], target?: { name: RouteName; params?: RouteParams }): boolean {
    const routes = stackRoutes();
    const below = routes.slice(0, routes.findLastIndex(({ name }) => !names.includes(name)) + 1);
    const covered = below.at(-1);
    let count = routes.length - below.length;
    if (covered && (!target || addressOf(covered) === addressOf(target))) {
      // In a browser this goes back in the history, too; a new state would add the page there a second time.
      this.pop(count);
      return true;
    }
    // After a reload only the browser's history knows what these screens covered, perhaps more of them.
    while (!covered && names.includes(resolvePath(addressBefore(count))?.name ?? "")) count++;
    const address = covered ? "" : addressBefore(count);
    if (target ? address === pathOf(target.name, target.params) : isOfApp(address)) {
      window.history.go(-count);
      return true;
    }
    if (!target) return false;
    const next = [...below, target];
    go(CommonActions.reset({ index: next.length - 1, routes: next } as ResetState));
    return true;
  }

  /** Removes the screens with these names from below the topmost one, on a phone. */
  forget(names: readonly string[]): void {
    const routes = stackRoutes();
    const left = routes.filter((route) => route === routes.at(-1) || !names.includes(route.name));
    const [below, top] = left.slice(-2);
    // A link that was tapped before may have opened the same page below them.
    if (below && top && addressOf(below) === addressOf(top)) left.splice(-2, 1);
    if (left.length < routes.length)
      go(CommonActions.reset({ index: left.length - 1, routes: left } as ResetState));
  }

  goBack(): void {
    if (this.canGoBack()) navigationRef.goBack();
    else if (isWeb() && window.history.length > 1) window.history.back();
    // A link has opened a window of its own for this page.
    else if (isWeb()) this.replace("home");
  }

  /** Ends when a browser's history has followed, too: `leave` counts from where that stands. */
  async goneBack(): Promise<void> {
    const arrival = new Promise<void>((done) => {
      // Whoever else listens to the browser's Back goes first.
      if (isWeb()) window.addEventListener("popstate", () => setTimeout(done), { once: true });
      else done();
    });
    this.goBack();
    await atMost(PATIENCE, arrival).catch(() => undefined);
  }

  canGoBack(): boolean {
    // On a phone the launch screen lies below the tabs.
    const isAtStart = !isWeb() && countClosable() === 0;
    return navigationRef.isReady() && navigationRef.canGoBack() && !isAtStart;
  }

  pop(count = 1): void {
    const closed = Math.min(count, countClosable());
    if (closed > 0) go(StackActions.pop(closed));
  }

  popToTop(): void {
    this.pop(countClosable());
  }

  /** Back to the nearest such route; without one, it opens above the tabs. */
  popToRoute<Name extends RouteName>(name: Name, ...params: Sent<Name>): void {
    if (!uncover(name)) this.replace(name, ...params);
  }

  /** Back to the start; a browser loads the site's first page anew. */
  popToRoot(name: TabName): void {
    if (isWeb()) {
      window.location.assign("/");
      return;
    }
    const isTab = stackRoutes().some(({ state }) => state?.routes.some((tab) => tab.name === name));
    if (isTab) this.switchTab(name);
    else uncover(name);
  }

  /** The school's tab bar may give a tab any name; one that the code names must exist. */
  switchTab<Name extends string>(
    name?: string extends Name ? Name : Name & TabName,
    params?: RouteParams,
  ): void {
    go(toHome({ screen: name, params }));
  }

  getParams<Name extends TabName>({ route }: Pick<ScreenProps<Name>, "route">): Received<Name> {
    const { params } = route;
    const own = isRecord(params?.initialParams) ? params.initialParams : params;
    return { ...own } as Received<Name>;
  }

  getParamsByKey<Name extends TabName>(
    screen: Pick<ScreenProps<Name>, "route">,
    key: keyof Received<Name>,
    initial: unknown = "",
  ): unknown {
    return this.getParams(screen)[key] ?? initial;
  }

  /** Adds to the parameters of a screen, and so to its address, what it needs to come back after a reload. */
  setParams<Name extends TabName>(
    { navigation }: Pick<ScreenProps<Name>, "navigation">,
    params: Partial<Received<Name>>,
  ): void {
    navigation.setParams(params);
  }

  /** An empty title leaves the one that the screen has. */
  setTitle({ navigation }: Pick<ScreenProps, "navigation">, title: string): void {
    if (title) navigation.setOptions({ title });
  }

  getCurrentRoute(): CurrentRoute | undefined {
    const route = navigationRef.isReady() ? navigationRef.getCurrentRoute() : firstPage;
    return route as CurrentRoute | undefined;
  }

  /** The key of the topmost page, of which the tabs are parts. */
  getPageKey(): string | undefined {
    return stackRoutes().at(-1)?.key;
  }

  /** True while the page is on top with which the app, or a browser's reload, has begun. */
  isFirstPage(): boolean {
    return this.getPageKey() === FIRST_KEY;
  }

  /** Gives the state with which the navigator begins. */
  begin(page: FirstPage): { routes: StackRoute[] } {
    firstPage = { ...page, key: FIRST_KEY };
    return { routes: [firstPage] };
  }

  /** Gives a function that tells later whether the learner is still on this page. */
  followPage(): () => boolean {
    // Until the navigator stands, the tab that the app opens with goes by the key of the tab host.
    const pageKeys = () => [this.getCurrentRoute()?.key ?? FIRST_KEY, stackRoutes().at(-1)?.key];
    const [page] = pageKeys();
    return () => pageKeys().includes(page);
  }

  /** Ends when the page that has just been opened is there: its code has come, and it has slid in. */
  async pageStands(): Promise<void> {
    const { name = "" } = this.getCurrentRoute() ?? {};
    const screen = RouteTable[name]?.screen as { prepare?: () => Promise<unknown> } | undefined;
    // If the code never comes, the learner can go back and press again.
    await atMost(PATIENCE, Promise.resolve(screen?.prepare?.())).catch(() => undefined);
    await new Promise((resolve) => setTimeout(resolve, SLIDE));
  }

  /** True while the tab host is on top. */
  isCurrentRouteTop(): boolean {
    return stackRoutes().at(-1)?.name === "home";
  }

  /** True while the page under the topmost one is of the same thing, by its name and id. */
  covers(name: TabName, params?: RouteParams): boolean {
    return coveredThing() === thingOf(name, params);
  }

  /** Before the browser leaves for another site: it will come back without the pages below. */
  rememberCovered(): void {
    leaveNote(coveredThing());
  }

  /** Gives a function that tells later whether the learner is on one of the pages that are open now. */
  followStack(): () => boolean {
    const keys = stackRoutes().map(({ key }) => key);
    return () => keys.includes(stackRoutes().at(-1)?.key ?? "");
  }

  /** Gives a function that tells later whether any page that is open now still is; the tabs don't count. */
  followPages(): () => boolean {
    const pages = stackRoutes().filter(({ name }) => name !== "home");
    return () => stackRoutes().some(({ key }) => pages.some((page) => page.key === key));
  }

  /** Gives a function that tells later whether this page is still open, covered by others or not. */
  followOpenPage(): () => boolean {
    const page = this.getPageKey();
    return () => page === this.getPageKey() || stackRoutes().some(({ key }) => key === page);
  }

  /** True while such a screen is open, covered by others or not. */
  isInStack(name: RouteName): boolean {
    return stackRoutes().some((route) => route.name === name);
  }

  getNavigation(): typeof navigationRef {
    return navigationRef;
  }
}

export const globalRouter = new RouterManager();

export const routeTo = <Name extends RouteName>(name: Name, ...params: Sent<Name>): void =>
  globalRouter.push(name, ...params);
