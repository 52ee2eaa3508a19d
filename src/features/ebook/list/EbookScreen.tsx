import { View } from "react-native";
import { globalStyles } from "../../../core/style/colors";
import { itn } from "../../../core/text/dictionary";
import EbookItem from "../../../ui/cards/EbookItem";
import { FilteredList } from "../../../ui/catalogue/FilteredList";
import { shopFilter, shopOrders, shopQuery } from "../../../ui/catalogue/shopFilter";
import { HeaderView } from "../../../ui/page/HeaderView";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { wrapWithSafe } from "../../../ui/page/wrapWithSafe";
import { SearchHeadView } from "../../../ui/search/SearchHeadView";
import { EbookApi } from "../EbookApi";

const loadFilter = async () => {
  const title = itn("composite");
  const data = [{ id: "id", title }, ...shopOrders()];
  return shopFilter({ title, data, selectIndex: -1 }, await EbookApi.getEbooksClassify());
};

/** The e-books of the school. */
export default function EbookScreen() {
  useNextScreens("eBooksDetail", "eBooksSearch");
  return wrapWithSafe(
    <View style={globalStyles.flex}>
      <HeaderView title={itn("ebooks")} />
      <SearchHeadView url="eBooksSearch" placeholder={itn("printGoodsKeys")} />
      <FilteredList
        loadFilter={loadFilter}
        onFetch={({ page, ...choice }) => EbookApi.getEbookList({ page, ...shopQuery(choice) })}
        renderItem={(item) => <EbookItem data={item} />}
      />
    </View>,
  );
}
