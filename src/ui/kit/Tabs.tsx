import { Children, type ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Pager } from "./Pager";
import { SvlDefaultTabBar, type Tab, type TabBarStyle } from "./SvlDefaultTabBar";
import { useStateFrom } from "./useStateFrom";

export interface TabsProps<T extends Tab> extends TabBarStyle {
  tabs: readonly T[];
  /** One page for each tab; without pages there is the bar alone. */
  children?: ReactNode;
  initialPage?: number;
  /** The place or the key of the tab on show. The learner can still go on to another, which `onChange` tells. */
  page?: number | string;
  onChange?: (tab: T, index: number) => void;
  swipeable?: boolean;
  animated?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Pages under a row of titles. */
export function Tabs<T extends Tab>({
  tabs,
  children,
  initialPage = 0,
  page,
  onChange,
  swipeable = true,
  animated = true,
  style,
  ...bar
}: TabsProps<T>) {
  const placeOf = (wanted: number | string) =>
    typeof wanted === "number" ? wanted : tabs.findIndex(({ key }) => key === wanted);
  const wanted = page === undefined ? undefined : placeOf(page);
  const [current, setCurrent] = useStateFrom(wanted ?? (Number(initialPage) || 0), String(wanted));
  const shown = Math.max(0, Math.min(current, tabs.length - 1));

  const goToTab = (index: number) => {
    const tab = tabs[index];
    if (index === shown || !tab) return;
    setCurrent(index);
    onChange?.(tab, index);
  };
  const pages = Children.toArray(children);
  return (
    <View style={[pages.length > 0 && styles.pages, style]}>
      <SvlDefaultTabBar tabs={tabs} activeTab={shown} goToTab={goToTab} {...bar} />
      {pages.length > 0 ? (
        <Pager index={shown} onRest={goToTab} swipeable={swipeable} animated={animated}>
          {pages}
        </Pager>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ pages: { flex: 1 } });
