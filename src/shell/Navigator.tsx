/*
 * Draws the stack of all screens from `RouteTable` and passes on where the learner is.
 * `prepareNavigator` has to run first, because `Navigator` takes the state it returns as its
 * `first`. After that the container reports back through `onReady` and `onStateChange`, which give
 * `ModalManager` the keys of the open routes; the second also saves the state for storage,
 * stripped of parameters.
 */
import {
  NavigationContainer,
  type NavigationState,
  type PartialState,
} from "@react-navigation/native";
import { createStackNavigator, type StackNavigationOptions } from "@react-navigation/stack";
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { NativeAction } from "../core/host/NativeAction";
import { isWeb } from "../core/platform/platform";
import { pageUrl } from "../core/platform/webEnvironment";
import { deriveLinkPaths } from "../core/router/linkPaths";
import { ModalManager } from "../core/router/ModalManager";
import { navigationRef } from "../core/router/navigationRef";
import { ReadMapConst, readMapManager } from "../core/router/ReadMapManager";
import { globalRouter } from "../core/router/RouterManager";
import type { RouteParams } from "../core/router/routes";
import { type RouteEntry, RouteTable } from "../core/router/routeTable";
import { saveData } from "../core/storage/StorageHelper";
import { globalColors, globalStyles } from "../core/style/colors";
import { takeOverTab } from "../school/drafts";
import { globalStore } from "../school/globalStore";
import { ShareWxHelper } from "../school/share/ShareWxHelper";
import { HttpUpdateUrl } from "../school/sites/HttpUpdateUrl";
import { tellHostOfApp } from "./hostServices";
import { firstPage, linking, listenForLinks } from "./links";
import { pageLayout } from "./pageLayout";
import { transitionOf } from "./transitions";

/** The stack of all screens. */

const Stack = createStackNavigator<Record<string, RouteParams | undefined>>();

const theme = {
  dark: false,
  colors: {
    background: globalColors.backgroundColor,
    primary: "rgb(0, 122, 255)",
    card: "rgb(255, 255, 255)",
    text: "rgb(28, 28, 30)",
    border: "rgb(216, 216, 216)",
    notification: "rgb(255, 59, 48)",
  },
  fonts: {
    regular: { fontFamily: "System", fontWeight: "400" },
    medium: { fontFamily: "System", fontWeight: "500" },
    bold: { fontFamily: "System", fontWeight: "600" },
    heavy: { fontFamily: "System", fontWeight: "700" },
  },
} as const;

/**
 * A `title` among the parameters wins over the one in the route table, unless it is empty or no
 * text. With neither, the title is an empty text, and the container's formatter then falls back to
 * the school's name.
 */
function optionsOf(entry: RouteEntry, params: RouteParams | undefined): StackNavigationOptions {
  const title = typeof params?.title === "string" ? params.title : "";
  return {
    headerShown: false,
    // A card in a browser grows with its screen otherwise, and nothing on it scrolls.
    cardStyle: globalStyles.flex,
    animation: "default",
    gestureEnabled: entry.gestureEnabled ?? true,
    title: title || (entry.title ?? ""),
    cardStyleInterpolator: transitionOf(entry),
  };
}

/** What a window is called while its page has no title. */
function schoolName(): string {
  // The group may be absent from the configs, hence the empty object. An empty `web_title` counts
  // as none.
  const { web_title } = globalStore.configStore.configs.system_webConfig ?? {};
  return web_title || (NativeAction.isSaasSchool() ? HttpUpdateUrl.baseAppSiteName : "网校");
}

/** The state without the parameters of its routes, which may hold what a learner typed. */
function withoutParams(state: NavigationState | PartialState<NavigationState>): object {
  // Goes down into nested states, since their routes have parameters too. `path` goes as well,
  // because it holds the address that opened the route, query included. A route `{ key, name,
  // params: { id: 5 } }` is kept as `{ key, name }`.
  return {
    ...state,
    routes: state.routes.map(({ params: _, path: __, state: inner, ...route }) => ({
      ...route,
      ...(inner ? { state: withoutParams(inner) } : {}),
    })),
  };
}

/**
 * The first screen is no change of state, so its key is handed over here; `onStateChange` does it
 * from then on.
 */
function onReady(): void {
  ShareWxHelper.begin();
  ModalManager.setRouteKeys([globalRouter.getPageKey() ?? ""]);
  tellHostOfApp();
}

function onStateChange(state: NavigationState | undefined): void {
  ShareWxHelper.config();
  // A school that refuses everything would tell it over the choice of another one, or lead back from there.
  if (globalRouter.getCurrentRoute()?.name !== "school") void globalStore.configStore.loadMissing();
  // Without a state, the route keys and the saved copy stay as they were.
  if (!state) return;
  ModalManager.setRouteKeys(state.routes.map(({ key }) => key));
  saveData("NAVIGATION_STATE", JSON.stringify(withoutParams(state)));
}

type FirstState = ReturnType<typeof globalRouter.begin>;

/** What must stand before the first screen is drawn. */
export function prepareNavigator(isSwitchSchool: boolean): FirstState {
  // Clearing comes before the two flags are set, or it would wipe them out again.
  readMapManager.clearMap();
  readMapManager.set(ReadMapConst.POST_TYPE_ENABLE, true);
  // In a browser this flag stays unset, whatever `isSwitchSchool` says.
  if (!isWeb()) readMapManager.set(ReadMapConst.SWITCH_SCHOOL_ENABLE, isSwitchSchool);
  const tabPaths = globalStore.configStore.tabBarData.map(({ path }) => path);
  // The last part of the page's address, without query and fragment: one that ends in
  // `/app/index.html?id=5#top` gives `index.html`, and one that ends in a slash gives an empty
  // text.
  const pageSegment = pageUrl().split(/[?#]/)[0]?.split("/").pop() ?? "";
  deriveLinkPaths(tabPaths, pageSegment);
  const first = globalRouter.begin(firstPage(isSwitchSchool));
  takeOverTab();
  return first;
}

export const Navigator = observer(function Navigator({ first }: { first: FirstState }) {
  // Read here and not within the formatter, which runs outside the render: `observer` tracks only
  // what is read while rendering. `first` differs in that the container uses it just once, when it
  // mounts; a later value would change nothing.
  const school = schoolName();
  useEffect(listenForLinks, []);
  return (
    <NavigationContainer
      ref={navigationRef}
      theme={theme}
      initialState={first}
      linking={linking}
      documentTitle={{ formatter: (options) => options?.title || school }}
      onReady={onReady}
      onStateChange={onStateChange}
    >
      <Stack.Navigator screenLayout={pageLayout}>
        {Object.entries(RouteTable).map(([key, entry]) => (
          <Stack.Screen
            key={key}
            name={key}
            component={entry.screen}
            options={({ route }) => optionsOf(entry, route.params)}
          />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
});
