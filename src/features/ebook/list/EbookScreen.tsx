/*
 * Lists the school's e-books by class and order. The filter is loaded first, and each choice made
 * in it is turned by `shopQuery` into the fields that `getEbookList` sends along with the page.
 */
import { itn } from "../../../core/text/dictionary";
import EbookItem from "../../../ui/cards/EbookItem";
import { FilteredList } from "../../../ui/catalogue/FilteredList";
import { shopFilter, shopOrders, shopQuery } from "../../../ui/catalogue/shopFilter";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { SearchablePage } from "../../../ui/search/SearchablePage";
import { EbookApi } from "../EbookApi";

/**
 * Puts the order by `id` ahead of the shared ones. It is also what the first request asks for,
 * before anything is chosen.
 */
const loadFilter = async () => {
  const title = "综合";
  const data = [{ id: "id", title }, ...shopOrders()];
  return shopFilter({ title, data, selectIndex: -1 }, await EbookApi.getEbooksClassify());
};

/** The e-books of the school. */
export default function EbookScreen() {
  useNextScreens("eBooksDetail", "eBooksSearch");
  return (
    <SearchablePage url="eBooksSearch" placeholder={itn("printGoodsKeys")}>
      <FilteredList
        loadFilter={loadFilter}
        onFetch={({ page, ...choice }) => EbookApi.getEbookList({ page, ...shopQuery(choice) })}
        renderItem={(item) => <EbookItem data={item} />}
      />
    </SearchablePage>
  );
}
