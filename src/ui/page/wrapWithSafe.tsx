import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import {
  getStatusBarHeight,
  isAndroid,
  isIOS,
  isIphoneX,
  isWeb,
} from "../../core/platform/platform";

/**
 * Every screen returns its content through `wrapWithSafe` or `wrapWithBottomSafe`. They keep it clear of the status
 * bar and the home indicator.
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

const styles = StyleSheet.create({
  page: { flex: 1 },
  top: { zIndex: 1, backgroundColor: "#fff" },
  bottom: { backgroundColor: "#fff" },
});
