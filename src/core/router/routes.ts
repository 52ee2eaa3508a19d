import type { Id } from "../beans";

/**
 * Every screen by its route name, with the parameters that it may be opened with. Each feature adds its own in a
 * `routes.ts` beside its `register.ts`, so that a misspelt name or a foreign parameter doesn't compile.
 */
// biome-ignore lint/suspicious/noEmptyInterface: the features fill it
export interface Routes {}

/** The pages of the tab bar that are no screens of their own, in the same way. */
// biome-ignore lint/suspicious/noEmptyInterface: the features fill it
export interface Tabs {}

export type RouteParams = Record<string, unknown>;

export type RouteName = keyof Routes;
/** What the tab bar may hold: a page of its own, or a screen. */
export type TabName = keyof Tabs | RouteName;

/** What any page may be given. */
interface PageParams {
  /** Replaces the title of the route. */
  title?: string;
  /** "1" when the launch advert opened the page; leaving it leads on to home. */
  jumpToHome?: string;
  /** Who shared the link that opened the page. */
  share_source?: Id;
}

export type ParamsOf<Name extends RouteName> = Routes[Name] & PageParams;

/** The parameters as a screen gets them: from an address each may be missing, and all are texts without HTML. */
export type Received<Name extends TabName> = Name extends RouteName
  ? { [Key in keyof ParamsOf<Name>]?: ParamsOf<Name>[Key] | string }
  : RouteParams;

/** The parameters of a call that opens a screen; they may be left out where the screen needs none. */
export type Sent<Name extends RouteName> =
  Record<never, never> extends Routes[Name] ? [params?: ParamsOf<Name>] : [params: ParamsOf<Name>];
