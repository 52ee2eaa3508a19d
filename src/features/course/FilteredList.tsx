import { type ReactNode, useRef, useState } from "react";
import type { Page, PlainRecord } from "../../core/beans";
import type { EventName } from "../../core/events/EventListenerHelper";
import { PAY_END_EVENT } from "../../core/events/eventNames";
import { DropdownMenuWrapper } from "../../ui/filter/DropdownMenuWrapper";
import type { FilterTab, QueryParams } from "../../ui/filter/filterTabs";
import { type RefreshListHandle, RefreshListView } from "../../ui/list/RefreshListView";
import { LoadDataContainerView } from "../../ui/states/LoadDataContainerView";

interface Props<Item> {
  loadFilter: () => Promise<FilterTab[]>;
  /** More tabs than this are folded into one. */
  tabLimit?: number;
  /** What `query` asks for: the page, and what is chosen in the filter. */
  onFetch: (query: PlainRecord) => Promise<Page<Item>>;
  renderItem: (item: Item) => ReactNode;
  /** Loads the list anew. */
  refreshKey?: EventName;
}

/** A list under the filter that the school has for it. */
export function FilteredList<Item>({
  loadFilter,
  tabLimit,
  onFetch,
  renderItem,
  refreshKey,
}: Props<Item>) {
  const [filter, setFilter] = useState<FilterTab[]>();
  const choice = useRef<QueryParams>({});
  const list = useRef<RefreshListHandle>(null);
  /** Comes with the filter, which the list waits for. */
  const firstPage = useRef<Promise<Page<Item>>>(undefined);

  const load = async () => {
    // After a sign-in the filter stays as it was left, and the rows follow in their places.
    if (filter) {
      list.current?.handlerScrollRefresh();
      return filter;
    }
    firstPage.current = onFetch({ page: 1 });
    firstPage.current.catch(() => undefined);
    return loadFilter();
  };
  const fetchPage = (page: number) => {
    const first = firstPage.current;
    firstPage.current = undefined;
    return (page === 1 && first) || onFetch({ page, ...choice.current });
  };
  return (
    <LoadDataContainerView onFetch={load} onLoadSuccess={(tabs) => setFilter(tabs)}>
      <DropdownMenuWrapper
        data={filter}
        tabLimit={tabLimit}
        onSelectCallBack={(_, params) => {
          choice.current = params;
          list.current?.handlerScrollRefresh();
        }}
      >
        <RefreshListView
          ref={list}
          refreshKeys={refreshKey ? [refreshKey, PAY_END_EVENT] : PAY_END_EVENT}
          onFetch={fetchPage}
          renderItem={({ item }) => renderItem(item)}
        />
      </DropdownMenuWrapper>
    </LoadDataContainerView>
  );
}
