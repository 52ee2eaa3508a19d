/*
 * Sets up the shared search screen for goods: the type it asks for, the bean and card for its
 * results, and the key for its search history.
 */
import { SearchType } from "../../../school/common/constants";
import { GoodsBean } from "../../../school/shop/shopBeans";
import GoodsItem from "../../../ui/cards/GoodsItem";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { SearchListScreen } from "../../../ui/search/SearchListScreen";

export default function GoodsSearchScreen() {
  useNextScreens("goodsDetail");
  return (
    <SearchListScreen
      searchHistorySaveKey="BOOKHISTORYSEARCH"
      type={SearchType.GOODS}
      bean={GoodsBean}
      ItemView={GoodsItem}
    />
  );
}
