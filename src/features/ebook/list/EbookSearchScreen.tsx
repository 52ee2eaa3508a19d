/*
 * Searches e-books by telling the shared search screen what is particular to them: the key of
 * their search history, their type, bean and card, and that no footer follows.
 */
import { SearchType } from "../../../school/common/constants";
import { EbookBean } from "../../../school/shop/shopBeans";
import EbookItem from "../../../ui/cards/EbookItem";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { SearchListScreen } from "../../../ui/search/SearchListScreen";

export default function EbookSearchScreen() {
  useNextScreens("eBooksDetail");
  return (
    <SearchListScreen
      searchHistorySaveKey="EBOOKHISTORYSEARCH"
      type={SearchType.EBOOK}
      bean={EbookBean}
      ItemView={EbookItem}
      isNeedSlogan={false}
    />
  );
}
