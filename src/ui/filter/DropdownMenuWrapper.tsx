import { Children, type ReactNode, useMemo } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { globalStyles } from "../../core/style/colors";
import { FilterBar, type Selections } from "./FilterBar";
import { type FilterTab, foldTabs, type QueryParams, type SingleTab } from "./filterTabs";
import { TabStrip, type TabStripOptions } from "./TabStrip";

interface Props extends TabStripOptions {
  /** May come later than the list. The choices are written into these records; a new list starts the bar anew. */
  data?: readonly FilterTab[];
  /** Called after every choice, with those of the whole bar and the request parameters that they make. */
  onSelectCallBack: (selections: Selections, params: QueryParams) => void;
  /** More tabs than this are folded into one. */
  tabLimit?: number;
  MenuTabStyle?: StyleProp<ViewStyle>;
  /** The list, or for a single tab a page for each of its options. */
  children?: ReactNode;
}

const NONE: readonly FilterTab[] = [];

/** The filter over a list. A single tab shows its options side by side. */
export function DropdownMenuWrapper({
  data = NONE,
  tabLimit,
  onSelectCallBack,
  MenuTabStyle,
  children,
  ...stripOptions
}: Props) {
  const tabs = useMemo(() => foldTabs(data, tabLimit), [data, tabLimit]);
  const strip = isStrip(tabs) ? tabs : undefined;
  const isOneList = Children.count(children) === 1;
  const bar = strip ? (
    <TabStrip {...stripOptions} tabs={strip} onSelectCallBack={onSelectCallBack}>
      {isOneList ? null : children}
    </TabStrip>
  ) : null;
  if (bar && !isOneList) return bar;

  // The list keeps its place, so that it doesn't load again when the tabs arrive.
  return (
    <View style={globalStyles.flex}>
      {bar}
      <FilterBar
        tabs={strip ? NONE : tabs}
        onSelectCallBack={onSelectCallBack}
        MenuTabStyle={MenuTabStyle}
      >
        {children}
      </FilterBar>
    </View>
  );
}

const isStrip = (tabs: readonly FilterTab[]): tabs is readonly [SingleTab] =>
  tabs.length === 1 && tabs[0]?.tabType === "single";
