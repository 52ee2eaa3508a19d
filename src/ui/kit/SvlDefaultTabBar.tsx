import { isValidElement, type ReactNode, useEffect, useRef, useState } from "react";
import {
  type KeyDownEvent,
  ScrollView,
  type ScrollViewInstance,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewInstance,
  type ViewStyle,
} from "react-native";
import { isAndroid } from "../../core/platform/platform";
import { globalColors, globalStyles } from "../../core/style/colors";
import { adapterSize, ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { GradientView } from "./GradientView";
import { Image } from "./Image";
import { Text } from "./Text";
import { Touchable } from "./Touchable";
import { useMouseScroll } from "./useMouseScroll";

export interface Tab {
  title: ReactNode;
  key?: string;
}

export interface TabBarStyle {
  /** How many tabs share the width; more of them scroll. */
  maxPages?: number;
  /** Kept free at the right end, for a button of the screen's own. */
  tabWrapMarginRight?: number;
  /** Tabs with long titles are wider than the others. */
  showDynamicTabWidth?: boolean;
  /** A picture under the active title in place of the line. */
  showBottomIcon?: boolean;
  /** The row scrolls until the tab before the active one comes first. */
  isPreviousFirst?: boolean;
  tabBarActiveTextColor?: string;
  tabBarInactiveTextColor?: string;
  tabBarBackgroundColor?: string;
  tabBarTextStyle?: StyleProp<TextStyle>;
  tabStyle?: StyleProp<ViewStyle>;
}

interface Props<T extends Tab> extends TabBarStyle {
  tabs: readonly T[];
  /** -1 for none. */
  activeTab: number;
  goToTab: (index: number) => void;
}

/** The row of titles above the pages. By default the active one stands in the middle as far as the row can scroll. */
export function SvlDefaultTabBar<T extends Tab>({
  tabs,
  activeTab,
  goToTab,
  maxPages = 4,
  tabWrapMarginRight = 0,
  showDynamicTabWidth = true,
  showBottomIcon = false,
  isPreviousFirst = false,
  tabBarActiveTextColor = globalColors.titleColor,
  tabBarInactiveTextColor = globalColors.contentColor,
  tabBarBackgroundColor = "#fff",
  tabBarTextStyle,
  tabStyle,
}: Props<T>) {
  const row = useRef<ScrollViewInstance>(null);
  useMouseScroll(row);

  const window = useWindowDimensions();
  const margin = adapterSize(tabWrapMarginRight);
  const widest = Math.min(window.width, window.height) - margin;
  const [barWidth, setBarWidth] = useState(widest);
  const sharing = Math.min(maxPages, tabs.length);
  const share = (Math.min(barWidth, widest) - 10) / sharing;

  // The first measure of a title counts, so that the row stays still when it turns bold.
  const [titles, setTitles] = useState<Record<string, number>>({});
  const keyOf = ({ title }: T, index: number) =>
    `${typeof title === "string" ? title : ""}_${index}`;
  const measure = (key: string, width: number) =>
    setTitles((known) => (key in known ? known : { ...known, [key]: width }));
  const widthOf = (key: string): ViewStyle => {
    if (!showDynamicTabWidth) return { width: barWidth / sharing };
    const title = titles[key];
    if (title === undefined) return { minWidth: share };
    // One that all but fills its share would stand too close to its neighbours.
    return { width: title + 10 < share ? share : title + 30 };
  };

  // Places are summed up from widths, since a browser doesn't tell when a tab is pushed aside by its neighbours.
  const [drawnWidths, setDrawnWidths] = useState<Record<number, number>>({});
  const reachable = Math.max(activeTab, 0);
  const before = tabs.slice(0, reachable).reduce((sum, _, tab) => sum + (drawnWidths[tab] ?? 0), 0);
  const start = isPreviousFirst
    ? before - (drawnWidths[activeTab - 1] ?? 0)
    : before + (drawnWidths[activeTab] ?? 0) / 2 - barWidth / 2;
  useEffect(() => {
    row.current?.scrollTo({ x: Math.max(start, 0), animated: false });
  }, [start]);

  const views = useRef<(ViewInstance | null)[]>([]).current;
  const onKeyDown = (event: KeyDownEvent) => {
    const step = { ArrowLeft: -1, ArrowRight: 1 }[event.nativeEvent.key];
    const next = activeTab + (step ?? 0);
    if (!step || !(next in tabs)) return;
    event.preventDefault();
    goToTab(next);
    views[next]?.focus();
  };

  // Android's letters are wider. They get more room where the tab's share has it.
  const minWidth = Math.max(
    styles.title.minWidth,
    isAndroid() ? Math.min(adapterSize(80), share - 12) : 0,
  );
  const { fontSize } = { ...styles.title, ...StyleSheet.flatten(tabBarTextStyle) };
  return (
    <View
      style={[styles.bar, { marginRight: margin, backgroundColor: tabBarBackgroundColor }]}
      onLayout={({ nativeEvent }) => setBarWidth(nativeEvent.layout.width)}
    >
      <ScrollView
        ref={row}
        horizontal
        nestedScrollEnabled
        bounces={false}
        scrollsToTop={false}
        directionalLockEnabled
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={[
          styles.row,
          margin > 0 && tabs.length > maxPages && styles.beforeButton,
        ]}
        role="tablist"
        onKeyDown={onKeyDown}
      >
        {tabs.map((tab, index) => {
          const key = keyOf(tab, index);
          const isActive = index === activeTab;
          return (
            <Touchable
              key={key}
              ref={(view) => {
                views[index] = view;
              }}
              role="tab"
              aria-selected={isActive}
              tabIndex={index === reachable ? 0 : -1}
              activeOpacity={1}
              onPress={() => goToTab(index)}
              onLayout={({ nativeEvent }) =>
                setDrawnWidths((known) => ({ ...known, [index]: nativeEvent.layout.width }))
              }
              style={[globalStyles.center, styles.tab, tabStyle, widthOf(key)]}
            >
              {isActive ? <Underline isPicture={showBottomIcon} /> : null}
              {isValidElement(tab.title) ? (
                tab.title
              ) : (
                <Text
                  numberOfLines={1}
                  onLayout={({ nativeEvent }) => measure(key, nativeEvent.layout.width)}
                  style={[
                    styles.title,
                    { minWidth },
                    tabBarTextStyle,
                    { color: tabBarInactiveTextColor },
                    isActive && {
                      color: tabBarActiveTextColor,
                      fontWeight: "bold",
                      fontSize: fontSize + 1,
                    },
                  ]}
                >
                  {tab.title}
                </Text>
              )}
            </Touchable>
          );
        })}
      </ScrollView>
    </View>
  );
}

const Underline = ({ isPicture }: { isPicture: boolean }) => (
  <View style={styles.underline} pointerEvents="none">
    {isPicture ? (
      <Image picture="module_common_ic_tab_line" style={styles.picture} />
    ) : (
      <GradientView
        style={styles.line}
        colors={[globalColors.gradientStartColor, globalColors.gradientEndColor]}
        angle={270}
      />
    )}
  </View>
);

const styles = ScaledStyleSheet.create({
  bar: { height: 44 },
  row: { flexGrow: 1, justifyContent: "center" },
  // The last tab scrolls clear of the button's edge, where those that are cut off fade out.
  beforeButton: { paddingRight: 16 },
  tab: { height: 44 },
  title: { minWidth: 60, fontSize: 15, textAlign: "center" },
  underline: { position: "absolute", bottom: 5, width: "100%", alignItems: "center" },
  line: { width: 22, height: 4, borderRadius: 2 },
  picture: { width: 32, height: 10 },
});
