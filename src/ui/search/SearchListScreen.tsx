/*
 * Joins the search page to the usual result list: props that describe the results go to the list,
 * the rest to the page.
 */
import type { ComponentProps } from "react";
import { SearchListView } from "./SearchListView";
import { SearchScreen } from "./SearchScreen";

/**
 * `searchText` is left out because the page supplies it with each search.
 */
type Results<Bean extends object> = Omit<ComponentProps<typeof SearchListView<Bean>>, "searchText">;
type Settings = Omit<ComponentProps<typeof SearchScreen>, "renderContentList" | "onSearch">;

/** A search page with the usual results. */
export function SearchListScreen<Bean extends object>({
  type,
  courseType,
  bean,
  ItemView,
  ...settings
}: Results<Bean> & Settings) {
  return (
    <SearchScreen
      {...settings}
      renderContentList={(searchText, search) => (
        <SearchListView key={search} {...{ searchText, type, courseType, bean, ItemView }} />
      )}
    />
  );
}
