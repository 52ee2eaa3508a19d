/*
 * Joins the shared search page to the mall's tabs: SearchScreen hands over the text and a search
 * number, and MallTabsView asks the school with them.
 */
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { SearchScreen } from "../../../ui/search/SearchScreen";
import { MallTabsView } from "./MallTabsView";

/** Searches the mall by name. */
export default function IntegralSearchScreen() {
  useNextScreens("integralGoods", "IntegralCoupon");
  return (
    <SearchScreen
      searchHistorySaveKey="INTEGRALHISTORYSEARCH"
      inputPlaceHolder="搜索课程或实物商品"
      renderContentList={(searchText, search) => (
        <MallTabsView searchText={searchText} search={search} />
      )}
    />
  );
}
