/*
 * Lists goods with a filter for order and class. loadFilter prepares the choices, FilteredList
 * hands page and choice to onFetch, and shopQuery turns the choice into request values. The floor
 * and recommend parameters of the route are added to each request, so they hold whatever is
 * chosen.
 */
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { itn } from "../../../core/text/dictionary";
import GoodsItem from "../../../ui/cards/GoodsItem";
import { FilteredList } from "../../../ui/catalogue/FilteredList";
import { shopFilter, shopOrders, shopQuery } from "../../../ui/catalogue/shopFilter";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { SearchablePage } from "../../../ui/search/SearchablePage";
import { GoodsApi } from "../GoodsApi";

const loadFilter = async () => {
  const order = { title: "排序", data: shopOrders(), selectIndex: 0 };
  // A failure here rejects the whole filter, the orders included; the goods are fetched separately
  // and still appear.
  return shopFilter(order, await GoodsApi.getGoodsClassify());
};

/** Everything that the school sends by post. */
export default function GoodsScreen(props: ScreenProps<"goods">) {
  // Missing parameters become empty text, so both keys are still part of the request.
  const { recommend = "", floor_id = "" } = globalRouter.getParams(props);
  useNextScreens("goodsDetail", "goodsSearch");
  return (
    <SearchablePage url="goodsSearch" placeholder={itn("printGoodsKeys")}>
      <FilteredList
        loadFilter={loadFilter}
        onFetch={({ page, ...choice }) =>
          GoodsApi.getGoodsList({ page, ...shopQuery(choice), recommend, floor_id })
        }
        renderItem={(item) => <GoodsItem data={item} />}
      />
    </SearchablePage>
  );
}
