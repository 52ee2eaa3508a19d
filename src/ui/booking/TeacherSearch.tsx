/*
 * Shows a row of tabs above a list of teachers, where a press on a tab opens its panel in the
 * list's place. The caller owns the number of the open panel: it hears of a press through
 * `onActive` and passes the number back as `active`. Both buttons of a panel end in `decide`,
 * which drops the name search, applies the change, closes the panel and loads the list again. A
 * name that is written to the search store reloads the list, too.
 */
import { reaction } from "mobx";
import { observer } from "mobx-react-lite";
import { type ReactNode, useEffect, useRef } from "react";
import { Animated, ScrollView, View } from "react-native";
import type { Page } from "../../core/beans";
import { globalColors, globalStyles } from "../../core/style/colors";
import { formColumn } from "../../core/style/column";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import type { AppointmentStore } from "../../school/appointment/AppointmentStore";
import { Button } from "../kit/Button";
import { Text } from "../kit/Text";
import { Touchable } from "../kit/Touchable";
import { TriangleView } from "../kit/TriangleView";
import { useAnimated } from "../kit/useAnimated";
import { type RefreshListHandle, RefreshListView } from "../list/RefreshListView";
import { HomeLineSpace } from "../page/wrapWithSafe";

/** What a teacher is looked for by: a panel that covers the list while it is open. */
export interface SearchPanel {
  /**
   * Also the tab's React key, so titles must differ within one search.
   */
  title: string;
  /** The panel's tab has no arrow. */
  isPlain?: boolean;
  content: ReactNode;
  onReset: () => void;
  /**
   * May be left out if the content applies its choices by itself; the button still closes the
   * panel and reloads the list.
   */
  onConfirm?: () => void;
}

interface Props<Teacher> {
  panels: SearchPanel[];
  /** The panel that is open, from 1; 0 for none. */
  active: number;
  /**
   * Gets 0 when the open tab is pressed again, and after either button of a panel.
   */
  onActive: (active: number) => void;
  /** The colour of the titles whose panels are closed. */
  tabColor?: string;
  /** Holds the name to look for, which the search page writes. */
  search: AppointmentStore;
  onFetch: (page: number) => Promise<Page<Teacher>>;
  renderItem: (teacher: Teacher) => ReactNode;
  emptyText: string;
}

/** The teachers who take bookings, by time, kind and name. */
export function TeacherSearch<Teacher>({
  panels,
  active,
  onActive,
  tabColor = globalColors.supportColor,
  search,
  onFetch,
  renderItem,
  emptyText,
}: Props<Teacher>) {
  // The list stays mounted under an open panel, so this handle is there when `decide` asks for a
  // refresh before the panel has gone.
  const list = useRef<RefreshListHandle>(null);
  // The reaction doesn't run for a name that is already there on mounting, only for a change. An
  // emptied text is passed over, so clearing it in `decide` doesn't add a second refresh. The
  // effect returns the reaction's disposer, which ends it on unmounting or when the store is
  // replaced.
  useEffect(
    () =>
      reaction(
        () => search.searchText,
        (text) => text && list.current?.onRefresh(),
      ),
    [search],
  );

  // Numbers start at 1 and the array at 0: 2 gives `panels[1]`, and 0 looks up index -1, which is
  // undefined and means no panel.
  const panel = panels[active - 1];
  // The change comes before the refresh, which is meant to fetch by the new filters.
  const decide = (change?: () => void) => {
    search.resetSearchText();
    change?.();
    onActive(0);
    list.current?.onRefresh();
  };
  return (
    <View style={styles.page}>
      <View style={styles.tabs} role="tablist">
        {panels.map(({ title, isPlain }, index) => (
          <PanelTab
            key={title}
            title={title}
            isPlain={isPlain}
            isActive={index + 1 === active}
            color={index + 1 === active ? globalColors.mainColor : tabColor}
            onPress={() => onActive(index + 1 === active ? 0 : index + 1)}
          />
        ))}
      </View>
      {panel ? (
        <View style={styles.panel}>
          <ScrollView contentContainerStyle={styles.content}>{panel.content}</ScrollView>
          <View style={styles.buttons}>
            <Button style={styles.button} onPress={() => decide(panel.onReset)}>
              重置
            </Button>
            <Button type="primary" style={styles.button} onPress={() => decide(panel.onConfirm)}>
              确定
            </Button>
          </View>
          <HomeLineSpace />
        </View>
      ) : null}
      <Caption search={search} />
      <View style={panel ? styles.hidden : globalStyles.flex}>
        <RefreshListView
          ref={list}
          staysOnReturn
          onFetch={onFetch}
          placeHolderProps={{ emptyText }}
          renderItem={({ item }) => renderItem(item)}
        />
      </View>
    </View>
  );
}

/**
 * An observer of its own, because `TeacherSearch` is none: a new search text redraws just this
 * line.
 */
const Caption = observer(function Caption({ search }: { search: AppointmentStore }) {
  const { searchText } = search;
  return searchText ? <Text style={styles.caption}>"{searchText}"搜索结果</Text> : null;
});

interface TabProps {
  title: string;
  isPlain: boolean | undefined;
  isActive: boolean;
  color: string;
  onPress: () => void;
}

function PanelTab({ title, isPlain, isActive, color, onPress }: TabProps) {
  // Goes from 0 to 1 in 300 ms as the tab opens, so the arrow has turned 90 degrees half way.
  // Plain tabs run it unseen, since a hook can't be called on a condition.
  const turn = useAnimated(isActive ? 1 : 0, { duration: 300 });
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ["0deg", "180deg"] });
  return (
    <Touchable role="tab" aria-selected={isActive} style={styles.tab} onPress={onPress}>
      <Text style={[styles.title, { color }]}>{title}</Text>
      {isPlain ? null : (
        <Animated.View style={{ transform: [{ rotate }] }}>
          <TriangleView width={8} height={5} color={color} />
        </Animated.View>
      )}
    </Touchable>
  );
}

/**
 * `hidden` only takes the list out of the layout; removing the element instead would lose its
 * loaded rows and its handle.
 */
const styles = ScaledStyleSheet.create({
  page: { flex: 1, backgroundColor: globalColors.backgroundColor },
  tabs: { flexDirection: "row", height: 44, backgroundColor: "#fff" },
  tab: { ...globalStyles.rowCenter, flex: 1, gap: 5 },
  title: { fontSize: 14 },
  panel: { flex: 1, backgroundColor: "#fff" },
  content: { ...formColumn, padding: 15 },
  buttons: { ...formColumn, flexDirection: "row", gap: 15, padding: 15 },
  button: { flex: 1 },
  caption: { padding: 12, fontSize: 13, color: globalColors.contentColor },
  hidden: { display: "none" },
});
