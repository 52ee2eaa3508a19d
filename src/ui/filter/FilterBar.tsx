/*
 * Turns each tab record into a content object, and lets `DropdownMenu` ask these objects for
 * texts, arrows, positions and panels. When a content calls back, its tab's panel is toggled and
 * the selections of all tabs are reported with their merged parameters. The contents are rebuilt
 * whenever `tabs` is another array, so the caller should pass the same one between renders.
 */
import { type ReactNode, useMemo, useReducer, useRef } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import type { AbsContent } from "./AbsContent";
import { contentOf } from "./contentOf";
import { DropdownMenu, type DropdownMenuHandle } from "./DropdownMenu";
import type { FilterTab, QueryParams } from "./filterTabs";
import { MenuTabView } from "./MenuTabView";

/**
 * One entry for each tab, in tab order; its shape depends on the type of the tab.
 */
export type Selections = FilterTab["selectIndex"][];

interface Props {
  tabs: readonly FilterTab[];
  onSelectCallBack: (selections: Selections, params: QueryParams) => void;
  MenuTabStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The tabs of a filter, each with its panel. */
export function FilterBar({ tabs, onSelectCallBack, MenuTabStyle, children }: Props) {
  const menu = useRef<DropdownMenuHandle>(null);
  // The contents outlive a render, so they call through this ref; a function captured directly
  // would go on using an old `onSelectCallBack`.
  const report = useRef(() => {});
  const contents = useMemo(
    () =>
      tabs.map((tab, index) =>
        contentOf(tab, () => {
          menu.current?.openOrClosePanel(index);
          report.current();
        }),
      ),
    [tabs],
  );

  // The tabs tell what was last reported, not what is being tapped in a panel.
  const [reports, countReport] = useReducer((count: number) => count + 1, 0);
  // Choices change the records in place and leave `contents` the same array, so only the count
  // makes the texts be read again.
  const selectTexts = useMemo(
    () => contents.map((content) => content.selectText()),
    [contents, reports],
  );
  // Set anew on each render. Parameters are merged in tab order: where two tabs use the same key,
  // the later one wins.
  report.current = () => {
    countReport();
    onSelectCallBack(
      tabs.map(({ selectIndex }) => selectIndex),
      Object.assign({}, ...contents.map(paramsOf)),
    );
  };

  return (
    <DropdownMenu
      ref={menu}
      tabs={tabs}
      contentPositions={contents.map((content) => content.contentPosition())}
      renderTab={(index, isOpen, title) => (
        <MenuTabView
          title={title}
          isChecked={isOpen}
          selectedValue={selectTexts[index] ?? ""}
          arrowUiStatus={contents[index]?.arrowUiStatus()}
          sortStatus={tabs[index]?.selectIndex}
          style={MenuTabStyle}
        />
      )}
      renderContent={(index) => contents[index]?.createView()}
      onTabPressCallBack={(index) => contents[index]?.onTabPress(tabs)}
    >
      {children}
    </DropdownMenu>
  );
}

/**
 * A tab's own `queryParams` function replaces the content's parameters altogether; the two aren't
 * merged.
 */
const paramsOf = (content: AbsContent): QueryParams => {
  const { menuData } = content;
  return menuData.queryParams ? menuData.queryParams(menuData) : content.queryParams();
};
