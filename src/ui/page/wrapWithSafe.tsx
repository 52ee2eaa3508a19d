import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { isAndroid, isIOS, isIphoneX, isWeb } from "../../core/platform/platform";

/**
 * A screen whose frame isn't a `TitledPage` returns its content through `wrapWithSafe` or `wrapWithBottomSafe`. They
 * keep it clear of the status bar, the home indicator and Android's buttons. What they add is white, as most headers and
 * buttons are, or has the background of `style`.
 */

interface BottomProps {
  /** By default only on Android, whose buttons would cover the page. An iPhone's line hides next to nothing. */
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
  if (isWeb()) return <View style={[StyleSheet.absoluteFill, style]}>{component}</View>;
  const { backgroundColor = "#fff" } = StyleSheet.flatten(style) ?? {};
  return (
    <View style={[styles.page, style]}>
      {isNeedSafe ? <TopSpacer backgroundColor={backgroundColor} /> : null}
      {component}
      <SafeAreaBottomView
        {...bottomSafeProps}
        style={[{ backgroundColor }, bottomSafeProps?.style]}
      />
    </View>
  );
}

function TopSpacer({ backgroundColor }: Pick<ViewStyle, "backgroundColor">) {
  const { top } = useSafeAreaInsets();
  const notched = isIphoneX() && top < 10 ? 47 : top;
  return <View style={[styles.top, { height: notched, backgroundColor }]} />;
}

/** As tall as what a phone keeps of the window's end for itself. */
export function SafeAreaBottomView({ isBottomSafe = isAndroid(), style }: BottomProps) {
  const { bottom } = useSafeAreaInsets();
  return !isWeb() && isBottomSafe ? (
    <View style={[styles.bottom, { height: bottom }, style]} />
  ) : null;
}

/** Keeps the buttons at the foot of a page clear of an iPhone's line, where the page itself does so on Android alone. */
export const HomeLineSpace = () => (isIOS() ? <SafeAreaBottomView isBottomSafe /> : null);

const styles = StyleSheet.create({
  page: { flex: 1 },
  top: { zIndex: 1 },
  // Below a short page it stands at the window's end, too.
  bottom: { marginTop: "auto", backgroundColor: "#fff" },
});
