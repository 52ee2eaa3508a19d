import { type ComponentProps, useRef } from "react";
import type { RefreshListHandle } from "../list/RefreshListView";
import { SearchListView } from "./SearchListView";
import { SearchScreen } from "./SearchScreen";

type Results<Bean extends object> = Omit<
  ComponentProps<typeof SearchListView<Bean>>,
  "ref" | "searchText"
>;
type Settings = Omit<
  ComponentProps<typeof SearchScreen>,
  "renderContentList" | "onListRefresh" | "onSearch"
>;

/** A search page with the usual results. */
export function SearchListScreen<Bean extends object>({
  type,
  courseType,
  bean,
  ItemView,
  ...settings
}: Results<Bean> & Settings) {
  const list = useRef<RefreshListHandle>(null);
  return (
    <SearchScreen
      {...settings}
      renderContentList={(searchText) => (
        <SearchListView ref={list} {...{ searchText, type, courseType, bean, ItemView }} />
      )}
      onListRefresh={() => list.current?.onRefresh()}
    />
  );
}
