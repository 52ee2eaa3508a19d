import { useFocusEffect } from "@react-navigation/native";
import { type ReactNode, useCallback } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { type EventName, sendEvent } from "../../core/events/EventListenerHelper";
import {
  getStatusBarHeight,
  isAndroid,
  isIOS,
  isIphoneX,
  isWeb,
} from "../../core/platform/platform";
import { navigationRef } from "../../core/router/navigationRef";
import { globalRouter } from "../../core/router/RouterManager";
import type { RouteName, RouteParams } from "../../core/router/routes";
import { globalStore } from "../../school/globalStore";

/**
 * Every screen returns its content through `wrapWithSafe` or `wrapWithBottomSafe`. They keep it clear of the status
 * bar and the home indicator, and refresh the screen after a sign-in that started on it.
 */

interface BottomProps {
  isBottomSafe?: boolean;
  style?: StyleProp<ViewStyle>;
}

interface WrapProps {
  component: ReactNode;
  isNeedSafe?: boolean;
  style?: StyleProp<ViewStyle>;
  bottomSafeProps?: BottomProps;
}

export const wrapWithSafe = (
  component: ReactNode,
  isNeedSafe = true,
  style?: StyleProp<ViewStyle>,
) => <WrapWithSafeImpl component={component} isNeedSafe={isNeedSafe} style={style} />;

export const wrapWithBottomSafe = (
  component: ReactNode,
  bottomSafeProps: BottomProps = { isBottomSafe: true },
  isNeedSafe = true,
  style?: StyleProp<ViewStyle>,
) => <WrapWithSafeImpl {...{ component, bottomSafeProps, isNeedSafe, style }} />;

export function WrapWithSafeImpl({
  component,
  isNeedSafe = true,
  style,
  bottomSafeProps,
}: WrapProps) {
  useFocusEffect(useCallback(refreshAfterLogin, []));
  if (isWeb()) return <View style={StyleSheet.absoluteFill}>{component}</View>;
  return (
    <View style={[styles.page, style]}>
      {isNeedSafe ? <TopSpacer /> : null}
      {component}
      {isIOS() ? <SafeAreaBottomView {...bottomSafeProps} /> : null}
    </View>
  );
}

function TopSpacer() {
  const { top } = useSafeAreaInsets();
  const notched = isIphoneX() && top < 10 ? 47 : top;
  return <View style={[styles.top, { height: isAndroid() ? getStatusBarHeight() : notched }]} />;
}

/** Keeps clear of the home indicator of an iPhone. */
export function SafeAreaBottomView({ isBottomSafe, style }: BottomProps) {
  const { bottom } = useSafeAreaInsets();
  return isIOS() && isBottomSafe ? (
    <View style={[styles.bottom, { height: bottom }, style]} />
  ) : null;
}

function refreshAfterLogin(): void {
  if (!navigationRef.isReady()) return;
  const route = navigationRef.getCurrentRoute();
  const options = navigationRef.getCurrentOptions() as {
    loginBackRefresh?: true | EventName;
    tabBarLabel?: unknown;
  };
  if (!route || !options?.loginBackRefresh) return;

  const waiting = globalStore.loginStore.loginBackRouteName;
  const index = waiting.findIndex(({ name }) => name === route.name);
  const record = waiting[index];
  if (!record) return;

  const isTab = Boolean(options.tabBarLabel);
  if (isTab !== record.tabBar) return;
  waiting.splice(index, 1);
  if (options.loginBackRefresh !== true) sendEvent(options.loginBackRefresh);
  else
    globalRouter.follow(
      route.name as RouteName,
      { ...(route.params as RouteParams | undefined) },
      "replace",
    );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  top: { zIndex: 1, backgroundColor: "#fff" },
  bottom: { backgroundColor: "#fff" },
});
