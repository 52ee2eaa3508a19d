import type { StackNavigationProp } from "@react-navigation/stack";
import type { ComponentType } from "react";
import type { RouteName, RouteParams, TabName } from "./routes";

/** The route table: every screen by its route name. Features bring their entries; start-up joins them. */

/** What a screen is given. With the name of its route, `getParams` knows its parameters. */
export interface ScreenProps<Name extends TabName = TabName> {
  navigation: StackNavigationProp<Record<string, RouteParams | undefined>>;
  route: { key: string; name: Name; params?: RouteParams };
}

export interface RouteEntry {
  /** The address under which links and the page address name the screen. */
  path?: string;
  title?: string;
  // biome-ignore lint/suspicious/noExplicitAny: each screen declares the parameters that it reads
  screen: ComponentType<any>;
  /** The back-swipe; on unless false. */
  gestureEnabled?: boolean;
  /** Fades in instead of sliding. */
  disableSlider?: boolean;
}

export interface TabEntry {
  path: string;
  screen: RouteEntry["screen"];
}

export const RouteTable: Record<string, RouteEntry> = {};

/** The screens of the tab host, by tab route key. */
export const TabTable: Record<string, TabEntry> = {};

/** Whether a text from outside names a screen. */
export const isRoute = (name: string): name is RouteName => Object.hasOwn(RouteTable, name);

/** The same for whatever can be opened, the tab bar's own pages too. */
export const isPage = (name: string): name is TabName =>
  isRoute(name) || Object.hasOwn(TabTable, name);

export type FeatureRoutes = { [Name in RouteName]?: RouteEntry };
export type FeatureTabs = { [Name in TabName]?: TabEntry };

export function addRoutes(routes: FeatureRoutes): void {
  for (const key of Object.keys(routes)) {
    if (key in RouteTable) console.warn(`The route ${key} is registered twice`);
  }
  Object.assign(RouteTable, routes);
}
