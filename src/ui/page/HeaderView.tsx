import { NavigationContext, NavigationRouteContext } from "@react-navigation/native";
import { type ReactNode, type Ref, useContext, useEffect, useRef } from "react";
import {
  AccessibilityInfo,
  type StyleProp,
  StyleSheet,
  type TextInstance,
  View,
  type ViewInstance,
  type ViewStyle,
} from "react-native";
import { sendEvent } from "../../core/events/EventListenerHelper";
import { isWeb } from "../../core/platform/platform";
import { globalRouter } from "../../core/router/RouterManager";
import type { RouteParams } from "../../core/router/routes";
import { RouteTable, type ScreenProps } from "../../core/router/routeTable";
import { globalColors, globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Image } from "../kit/Image";
import { SplitLinePosition } from "../kit/SplitLine";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";

/** A page opened from the launch advert goes back. */
export const APP_LAUNCH_ACTION = "app_launch_action";

declare module "../../core/events/EventListenerHelper" {
  interface Events {
    [APP_LAUNCH_ACTION]: undefined;
  }
}

export const HEAD_VIEW_HEIGHT = 44;

interface Props {
  /** By default the route's. A `title` among its parameters wins over both. */
  title?: string;
  isShowBackText?: boolean;
  /** Stands after the arrow in place of "返回". */
  back?: string;
  /** Widens both side areas, so that the title stays in the middle beside a wide `rightView`. */
  edgeWidth?: number;
  isHideBack?: boolean;
  onBack?: () => void;
  rightView?: ReactNode;
  /** Shows the bar also on a tab and in a browser. */
  isShowHeadForce?: boolean;
  /** Starts invisible; the page fades it in through `_ref`. */
  isTransparent?: boolean;
  isShowBottomLine?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  _ref?: Ref<ViewInstance>;
  children?: ReactNode;
}

/** The title bar of a page. The tabs have none, and in a browser the browser's own bar does. */
export function HeaderView({
  title,
  isShowBackText = false,
  back = isShowBackText ? "返回" : "",
  edgeWidth = 0,
  isHideBack = false,
  onBack,
  rightView,
  isShowHeadForce = false,
  isTransparent = false,
  isShowBottomLine = false,
  containerStyle,
  _ref,
  children,
}: Props) {
  const params = useOwnParams();
  const { name = "" } = useContext(NavigationRouteContext) ?? {};
  const hasTitleBar = useHasTitleBar();
  if (!isShowHeadForce && !hasTitleBar) return null;

  const side = { minWidth: Math.max(45, edgeWidth) };
  return (
    <View ref={_ref} style={[styles.bar, isTransparent && styles.transparent, containerStyle]}>
      {isHideBack ? (
        <View style={[styles.back, side]} />
      ) : (
        <Touchable
          style={[styles.back, side]}
          onPress={onBack ?? (() => leavePage(params))}
          label="返回"
        >
          <Image picture="module_common_back" style={styles.arrow} />
          {back ? <Text style={styles.backText}>{back}</Text> : null}
        </Touchable>
      )}
      <Title>
        {typeof params.title === "string" && params.title
          ? params.title
          : (title ?? RouteTable[name]?.title ?? "")}
      </Title>
      <View style={[styles.right, side]}>{rightView}</View>
      {children}
      {isShowBottomLine ? <SplitLinePosition /> : null}
    </View>
  );
}

/** When a page opens, a phone's screen reader begins here. */
function Title({ children }: { children: string }) {
  const view = useRef<TextInstance>(null);
  useEffect(() => {
    if (view.current && !isWeb()) AccessibilityInfo.sendAccessibilityEvent(view.current, "focus");
  }, []);
  return (
    <Text ref={view} style={styles.title} numberOfLines={1} role="heading">
      {children}
    </Text>
  );
}

/** Goes back; from a page that the launch advert opened, on to the home page. */
export function leavePage({ jumpToHome }: RouteParams): void {
  globalRouter.goBack();
  if (jumpToHome === "1") sendEvent(APP_LAUNCH_ACTION);
}

/** The screen's own route is read, not the focused one: a bar may be drawn again while another screen covers it. */
export function useOwnParams(): RouteParams {
  const route = useContext(NavigationRouteContext);
  return route ? globalRouter.getParams({ route: route as ScreenProps["route"] }) : {};
}

/**
 * Whether the screen has a bar: none in a browser, in the tab host and on its tabs. Outside of any screen the one on top
 * decides.
 */
export function useHasTitleBar(): boolean {
  const route = useContext(NavigationRouteContext);
  const navigation = useContext(NavigationContext);
  if (isWeb()) return false;
  if (!route) return !globalRouter.isCurrentRouteTop();
  return route.name !== "home" && navigation?.getParent() === undefined;
}

const styles = {
  // The bar keeps its height on every phone, since the detail pages reckon with it.
  ...StyleSheet.create({
    bar: {
      ...globalStyles.rowItemBetweenCenter,
      height: HEAD_VIEW_HEIGHT,
      zIndex: 11,
      backgroundColor: "#fff",
    },
    transparent: { opacity: 0 },
  }),
  ...ScaledStyleSheet.create({
    back: { ...globalStyles.rowItemCenter, height: "100%", marginLeft: 15 },
    arrow: { width: 9.5, height: 17 },
    backText: { marginLeft: 5, fontSize: 14, color: globalColors.titleColor },
    title: {
      flex: 1,
      marginHorizontal: 10,
      textAlign: "center",
      fontSize: 17,
      fontWeight: "bold",
      color: globalColors.titleColor,
    },
    right: { ...globalStyles.center, marginRight: 15 },
  }),
};
