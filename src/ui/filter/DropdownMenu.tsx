/*
 * Draws a row of tabs and lays the panel of the active one over the children. One state holds the
 * active index and whether its panel is open, and presses, the panel's closing and calls through
 * the ref all change it in `openOrClosePanel`. What tabs and panels look like is left to the
 * render callbacks. The panel stays rendered as long as `useAppearance` says it is mounted, which
 * is asked separately from being open.
 */
import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { Touchable } from "../kit/Touchable";
import { useAppearance } from "../kit/useAppearance";
import { FilterPanel, type PanelPosition } from "./FilterPanel";
import type { FilterTab } from "./filterTabs";

export interface DropdownMenuHandle {
  /**
   * Toggles like a press, but passes by the double tap guard and doesn't call
   * `onTabPressCallBack`.
   */
  openOrClosePanel: (index: number) => void;
}

interface Props {
  tabs: readonly { title: string; tabType?: FilterTab["tabType"] }[];
  renderTab: (index: number, isOpen: boolean, title: string) => ReactNode;
  /** The panel of a tab, if it has one. */
  renderContent: (index: number, title: string) => ReactNode;
  onTabPressCallBack?: (index: number) => void;
  contentPositions?: readonly PanelPosition[];
  tabTouchStyle?: StyleProp<ViewStyle>;
  /** What the panels cover. */
  children?: ReactNode;
  ref?: Ref<DropdownMenuHandle>;
}

/** The second tap of a double tap would close the panel again. */
const GUARD = 310;

/** A row of tabs that open panels over what stands below. */
export function DropdownMenu({
  tabs,
  renderTab,
  renderContent,
  onTabPressCallBack,
  contentPositions = [],
  tabTouchStyle,
  children,
  ref,
}: Props) {
  // The index outlives closing, so the panel can still be rendered while `isMounted` holds; -1
  // means no tab was opened yet.
  const [{ index: active, isOpen }, setPanel] = useState({ index: -1, isOpen: false });
  const { isMounted, progress } = useAppearance(isOpen, 300);
  // A ref, as noting the time of a press needs no new render.
  const lastPress = useRef(0);

  const openOrClosePanel = (index: number) => {
    // A "sort" tab never opens a panel or closes another's; its press still reaches
    // `onTabPressCallBack`.
    if (tabs[index]?.tabType === "sort") return;
    // The same tab toggles, another one opens at once: from tab 0 open, a press on 0 closes it and
    // a press on 1 gives tab 1 open. `onClose` relies on this by passing the active index.
    setPanel((panel) => ({ index, isOpen: panel.index !== index || !panel.isOpen }));
  };
  useImperativeHandle(ref, () => ({ openOrClosePanel }));

  const press = (index: number) => {
    const now = Date.now();
    const isDouble = now - lastPress.current < GUARD;
    // Noted for ignored presses too, so quick taps stay ignored until there is a pause of 310 ms.
    // The guard spans all tabs: a press on tab 1 within 100 ms of one on tab 0 is dropped.
    lastPress.current = now;
    if (isDouble) return;
    openOrClosePanel(index);
    onTabPressCallBack?.(index);
  };

  // `renderContent` may give null for a tab without a panel; then nothing covers the children, and
  // they aren't hidden from screen readers.
  const panel = isMounted ? renderContent(active, tabs[active]?.title ?? "") : null;
  return (
    <View style={styles.menu}>
      {tabs.length > 0 ? (
        <View style={styles.row}>
          {tabs.map(({ title, tabType }, index) => {
            const isActive = isOpen && index === active;
            // Only these tabs announce `aria-expanded`; on "sort" and "normal" ones it stays
            // undefined.
            const opensPanel = tabType !== "sort" && tabType !== "normal";
            return (
              <Touchable
                // biome-ignore lint/suspicious/noArrayIndexKey: a tab is known by its place
                key={index}
                onPress={() => press(index)}
                aria-expanded={opensPanel ? isActive : undefined}
                style={[styles.tab, tabTouchStyle]}
              >
                {renderTab(index, isActive, title)}
              </Touchable>
            );
          })}
        </View>
      ) : null}
      <View style={styles.menu}>
        <View style={styles.menu} aria-hidden={isOpen && Boolean(panel)}>
          {children}
        </View>
        {panel ? (
          <FilterPanel
            key={active}
            name={tabs[active]?.title ?? ""}
            position={contentPositions[active] ?? "top"}
            progress={progress}
            isOpen={isOpen}
            onClose={() => openOrClosePanel(active)}
          >
            {panel}
          </FilterPanel>
        ) : null}
      </View>
    </View>
  );
}

const styles = {
  ...StyleSheet.create({ menu: { flex: 1 } }),
  ...ScaledStyleSheet.create({
    row: { flexDirection: "row", height: 40, backgroundColor: "#fff" },
    tab: { flex: 1, alignItems: "center" },
  }),
};
