import type { StackNavigationProp } from "@react-navigation/stack";
import type { ComponentType } from "react";

/** The route table: every screen by its route key. Features bring their entries; start-up joins them. */

export type RouteParams = Record<string, unknown>;

export interface ScreenProps<Params extends RouteParams = RouteParams> {
  navigation: StackNavigationProp<Record<string, RouteParams | undefined>>;
  route: { key: string; name: string; params?: Params };
}

export interface RouteEntry {
  /** The address under which links and the page address name the screen. */
  path?: string;
  /** A key of the dictionary, or the title itself. */
  title?: string;
  // biome-ignore lint/suspicious/noExplicitAny: each screen declares the parameters that it reads
  screen: ComponentType<any>;
  /** The back-swipe; on unless false. */
  gestureEnabled?: boolean;
  /** Fades in instead of sliding. */
  disableSlider?: boolean;
  /** After a sign-in from here: true opens the screen anew, a text is the event that refreshes a tab. */
  loginBackRefresh?: true | string;
}

export interface TabEntry {
  path: string;
  screen: RouteEntry["screen"];
  loginBackRefresh?: string;
}

export const RouteTable: Record<string, RouteEntry> = {};

/** The screens of the tab host, by tab route key. */
export const TabTable: Record<string, TabEntry> = {};

export function addRoutes(routes: Record<string, RouteEntry>): void {
  for (const key of Object.keys(routes)) {
    if (key in RouteTable) console.warn(`The route ${key} is registered twice`);
  }
  Object.assign(RouteTable, routes);
}
