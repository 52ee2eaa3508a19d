import { useRef } from "react";
import type { RefreshListHandle } from "../../../ui/list/RefreshListView";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { SearchScreen } from "../../../ui/search/SearchScreen";
import { MallTabsView } from "./MallTabsView";

/** Searches the mall by name. */
export default function IntegralSearchScreen() {
  const lists = useRef(new Map<number, RefreshListHandle>());
  useNextScreens("integralGoods", "IntegralCoupon");
  return (
    <SearchScreen
      searchHistorySaveKey="INTEGRALHISTORYSEARCH"
      inputPlaceHolder="搜索课程或实物商品"
      renderContentList={(searchText) => (
        <MallTabsView
          searchText={searchText}
          listRef={(kind) => (list) => {
            if (list) lists.current.set(kind, list);
            else lists.current.delete(kind);
          }}
        />
      )}
      onListRefresh={() => {
        for (const list of lists.current.values()) list.onRefresh();
      }}
    />
  );
}
