/*
 * Shows the options of one list as a row of tabs and tells the parent the chosen index with its
 * request parameters. A change in the tabs and a choice on the full-screen page both run through
 * `choose`, which moves the page and then calls the parent. The current page is the strip's own
 * state; the tab's record is read but not written. At the right end there is room for one button,
 * which offers either a separate filter or all options.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { isWeb } from "../../core/platform/platform";
import { globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Image } from "../kit/Image";
import { Tabs } from "../kit/Tabs";
import { Touchable } from "../kit/Touchable";
import { useStateFrom } from "../kit/useStateFrom";
import { type QueryParams, type SingleTab, titleOf } from "./filterTabs";
import {
  PRACTISE_FILTER_WIDTH,
  PractiseFilterButton,
  type PractiseFilterButtonProps,
} from "./PractiseFilterButton";
import { showSingleMore } from "./SingleMoreView";

export interface TabStripOptions {
  /** Offers all options on one page. */
  needFilterButton?: boolean;
  /** Offers `commonFilterData` in its place. */
  needPractiseFilterView?: boolean;
  /**
   * Counts only together with needPractiseFilterView. If it is missing, the strip falls back to
   * the button for all options, unless that is switched off.
   */
  commonFilterData?: PractiseFilterButtonProps["filterData"];
  onFilterCallBack?: PractiseFilterButtonProps["onSelect"];
  tabBarBackgroundColor?: string;
  /** Underlines the chosen option with a picture. */
  showLineIcon?: boolean;
}

interface Props extends TabStripOptions {
  /** The tab alone. A new list starts the strip anew. */
  tabs: readonly [SingleTab];
  /**
   * The parameters are an empty object where the tab has no queryKey.
   */
  onSelectCallBack: (selection: [number], params: QueryParams) => void;
  /** A page for each option. */
  children?: ReactNode;
}

/**
 * Serves as the button's width and as the margin that the tabs keep free for it, so the two stay
 * in step.
 */
const MORE_WIDTH = 40;

/** The options of a filter's only tab, side by side. */
export function TabStrip({
  tabs,
  onSelectCallBack,
  needFilterButton = true,
  needPractiseFilterView = false,
  commonFilterData,
  onFilterCallBack,
  tabBarBackgroundColor,
  showLineIcon,
  children,
}: Props) {
  // The default covers a missing index only. A tab from choiceTab starts at -1, which Math.max
  // raises to 0 below.
  const [{ title, data, queryKey, selectIndex = 0 }] = tabs;
  // Without a choice the strip shows its first option.
  const [page, setPage] = useStateFrom(Math.max(selectIndex, 0), tabs);
  const choose = (index: number) => {
    // An index outside the list finds no option and is dropped, and so is the current page, so the
    // parent hears of real changes only.
    const option = data[index];
    if (index === page || !option) return;
    setPage(index);
    // With the queryKey "grade_id", an option of id 3 at index 2 gives [2] and { grade_id: 3 }.
    onSelectCallBack([index], queryKey ? { [queryKey]: option.id } : {});
  };

  const filter = needPractiseFilterView ? commonFilterData : undefined;
  // Takes the cases in the same order as the buttons below. If the two disagreed, the tabs would
  // run under a button or leave a gap.
  const buttonWidth = filter ? PRACTISE_FILTER_WIDTH : needFilterButton ? MORE_WIDTH : 0;
  return (
    <View style={children ? globalStyles.flex : undefined}>
      {filter ? (
        <PractiseFilterButton
          filterData={filter}
          tabBarBackgroundColor={tabBarBackgroundColor}
          onSelect={(selection, params) => onFilterCallBack?.(selection, params)}
        />
      ) : needFilterButton ? (
        <Touchable
          label="更多"
          onPress={() => showSingleMore({ title, list: data, selectIndex: page, onSelect: choose })}
          style={[styles.more, { backgroundColor: tabBarBackgroundColor ?? "#fff" }]}
        >
          <Image picture="module_common_icon_tab_select" style={styles.picture} />
        </Touchable>
      ) : null}
      <Tabs
        tabs={data.map((option) => ({ title: titleOf(option) }))}
        page={page}
        onChange={(_, index) => choose(index)}
        animated={!isWeb()}
        tabWrapMarginRight={buttonWidth}
        tabBarBackgroundColor={tabBarBackgroundColor}
        showBottomIcon={showLineIcon}
        style={children ? globalStyles.flex : undefined}
      >
        {children}
      </Tabs>
    </View>
  );
}

const styles = ScaledStyleSheet.create({
  more: {
    ...globalStyles.center,
    position: "absolute",
    top: 0,
    right: 0,
    zIndex: 1,
    width: MORE_WIDTH,
    height: 44,
  },
  picture: { width: 20, height: 20 },
});
