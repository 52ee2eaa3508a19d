import { type ReactNode, useRef, useState } from "react";
import { View } from "react-native";
import { atMost } from "../../core/atMost";
import type { Page } from "../../core/beans";
import { globalStyles } from "../../core/style/colors";
import { ScaledStyleSheet } from "../../core/style/ScaledStyleSheet";
import { PAY_END_EVENT } from "../../school/pay/payEvents";
import { DropdownMenuWrapper } from "../filter/DropdownMenuWrapper";
import type { FilterTab, QueryParams } from "../filter/filterTabs";
import { RefreshListView } from "../list/RefreshListView";
import { useListChoice } from "../list/useListChoice";
import { OfCampus } from "./OfCampus";

interface Props<Item> {
  loadFilter: () => Promise<readonly FilterTab[]>;
  /** Without its filter there is no list. */
  needsFilter?: boolean;
  /** More tabs than this are folded into one. */
  tabLimit?: number;
  /** What `query` asks for: the page, and what is chosen in the filter. */
  onFetch: (query: QueryParams & { page: number }) => Promise<Page<Item>>;
  renderItem: (item: Item) => ReactNode;
}

/** How long (ms) the rows wait for a filter that they can stand without. */
const PATIENCE = 1000;

/** A list under the filter that the school has for it, whose place is kept until it comes. */
export const FilteredList = <Item,>(props: Props<Item>) => (
  <OfCampus>
    <List {...props} />
  </OfCampus>
);

function List<Item>({
  loadFilter,
  needsFilter = false,
  tabLimit,
  onFetch,
  renderItem,
}: Props<Item>) {
  const [filter, setFilter] = useState<readonly FilterTab[]>();
  const { list, choice, choose } = useListChoice<QueryParams>({});

  const asked = useRef<Promise<readonly FilterTab[]>>(undefined);
  const getPage = async (page: number) => {
    const rows = onFetch({ ...choice.current, page });
    if (filter || page > 1) return rows;
    const tabs = needsFilter ? loadFilter() : loadFilter().catch(() => []);
    asked.current = tabs;
    const inTime = needsFilter ? tabs : atMost(PATIENCE, tabs).catch(() => undefined);
    const [reply, known] = await Promise.all([rows, inTime]);
    const show = (filter: readonly FilterTab[]) => {
      if (asked.current === tabs) setFilter(filter);
    };
    if (known) show(known);
    // A late filter without tabs would give up its place, and the rows would jump.
    else void tabs.then((late) => late.length > 0 && show(late));
    return reply;
  };
  return (
    <DropdownMenuWrapper
      data={filter}
      tabLimit={tabLimit}
      onSelectCallBack={(_, params) => choose(params)}
    >
      <View style={globalStyles.flex}>
        {filter ? null : <View style={styles.place} />}
        <RefreshListView
          ref={list}
          staysOnReturn
          isOnWhite
          isOfLearner
          refreshKeys={PAY_END_EVENT}
          onFetch={getPage}
          renderItem={({ item }) => renderItem(item)}
        />
      </View>
    </DropdownMenuWrapper>
  );
}

const styles = ScaledStyleSheet.create({ place: { height: 40, backgroundColor: "#fff" } });
