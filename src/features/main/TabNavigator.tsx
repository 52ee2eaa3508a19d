import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type NavigationHelpers,
  type ParamListBase,
  type TabActionHelpers,
  type TabNavigationState,
  useNavigationBuilder,
} from "@react-navigation/native";
import { type ComponentType, type ReactNode, useDeferredValue, useMemo, useState } from "react";
import { StyleSheet, View } from "react-native";
import { SafeAreaInsetsContext, useSafeAreaInsets } from "react-native-safe-area-context";
import type { RouteParams } from "../../core/router/routes";
import type { TabEntry } from "../../core/router/routeTable";
import { globalStyles } from "../../core/style/colors";
import { KeptPage } from "../../ui/page/KeptPage";
import { tabRouter } from "./tabRouter";

/**
 * Draws the open tab and keeps those that the learner has seen. The library's own tab navigator brings a tab bar and
 * transitions that nobody uses here, and its weight would hold up the first page.
 */

export interface TabOptions {
  title: string;
  headerShown: false;
}

type TabState = TabNavigationState<ParamListBase>;
type TabEvents = { tabPress: { data: undefined; canPreventDefault: true } };

/** What the tab bar gets to know of the navigator. */
export interface TabBarProps {
  state: TabState;
  navigation: NavigationHelpers<ParamListBase, TabEvents>;
}

interface Props
  extends DefaultNavigatorOptions<
    ParamListBase,
    undefined,
    TabState,
    TabOptions,
    TabEvents,
    unknown
  > {
  tabBar: (props: TabBarProps) => ReactNode;
}

function Tabs({ tabBar, ...options }: Props) {
  const { state, descriptors, navigation, render } = useNavigationBuilder<
    TabState,
    object,
    TabActionHelpers<ParamListBase>,
    TabOptions,
    TabEvents
  >(tabRouter, options);
  const chosen = state.routes[state.index]?.key ?? "";
  // The tab bar answers the finger before the page is drawn.
  const drawn = useDeferredValue(chosen);
  const open = state.routes.some(({ key }) => key === drawn) ? drawn : chosen;
  const [seen, setSeen] = useState([open]);
  if (!seen.includes(open)) setSeen([...seen, open]);

  // Below the screens stands the tab bar, which keeps clear of the home indicator itself.
  const insets = useSafeAreaInsets();
  const above = useMemo(() => ({ ...insets, bottom: 0 }), [insets]);

  return render(
    <View style={globalStyles.flex}>
      <SafeAreaInsetsContext value={above}>
        <View style={styles.screens}>
          {state.routes.map(({ key }) =>
            seen.includes(key) ? (
              <KeptPage key={key} isOpen={key === open}>
                {descriptors[key]?.render()}
              </KeptPage>
            ) : null,
          )}
        </View>
      </SafeAreaInsetsContext>
      {tabBar({ state, navigation })}
    </View>,
  );
}

interface ScreenProps {
  name: string;
  component: TabEntry["screen"];
  options: TabOptions;
  initialParams: RouteParams;
}

export const { Navigator: TabNavigator, Screen: TabScreen } = createNavigatorFactory(Tabs)() as {
  Navigator: ComponentType<Props>;
  Screen: ComponentType<ScreenProps>;
};

const styles = StyleSheet.create({ screens: { flex: 1, overflow: "hidden" } });
