import { type ReactNode, useEffect, useRef, useState } from "react";
import type { Page } from "../../core/beans";
import { addEventListener, type EventName } from "../../core/events/EventListenerHelper";
import { PAY_END_EVENT } from "../../core/events/eventNames";
import { LoginEvent } from "../../school/login/loginVocabulary";
import { cardGround } from "../cards/CardFrame";
import { DropdownMenuWrapper } from "../filter/DropdownMenuWrapper";
import type { FilterTab, QueryParams } from "../filter/filterTabs";
import { type RefreshListHandle, RefreshListView } from "../list/RefreshListView";

interface Props<Item> {
  loadFilter: () => Promise<readonly FilterTab[]>;
  /** More tabs than this are folded into one. */
  tabLimit?: number;
  /** What `query` asks for: the page, and what is chosen in the filter. */
  onFetch: (query: QueryParams & { page: number }) => Promise<Page<Item>>;
  renderItem: (item: Item) => ReactNode;
  /** Loads the list anew. */
  refreshKey?: EventName;
}

/** A list under the filter that the school has for it. They come together: a late filter would push the rows down. */
export function FilteredList<Item>({
  loadFilter,
  tabLimit,
  onFetch,
  renderItem,
  refreshKey,
}: Props<Item>) {
  const [filter, setFilter] = useState<readonly FilterTab[]>();
  // The list asks anew in the same moment.
  const choice = useRef<QueryParams>({});
  const list = useRef<RefreshListHandle>(null);
  useEffect(() => {
    // Whoever has signed in may own some of the rows.
    const logins = addEventListener(LoginEvent.LoginSuccess, () =>
      list.current?.handlerScrollRefresh(),
    );
    return () => logins.remove();
  }, []);

  const getPage = async (page: number) => {
    const rows = onFetch({ ...choice.current, page });
    if (filter) return rows;
    const [reply, tabs] = await Promise.all([rows, loadFilter()]);
    setFilter((known) => known ?? tabs);
    return reply;
  };
  return (
    <DropdownMenuWrapper
      data={filter}
      tabLimit={tabLimit}
      onSelectCallBack={(_, params) => {
        choice.current = params;
        list.current?.onRefresh();
      }}
    >
      <RefreshListView
        ref={list}
        style={cardGround}
        refreshKeys={refreshKey ? [refreshKey, PAY_END_EVENT] : PAY_END_EVENT}
        onFetch={getPage}
        renderItem={({ item }) => renderItem(item)}
      />
    </DropdownMenuWrapper>
  );
}
