import { found } from "../../../core/beans";
import { globalRouter } from "../../../core/router/RouterManager";
import type { ScreenProps } from "../../../core/router/routeTable";
import { itn } from "../../../core/text/dictionary";
import { DetailOutline } from "../../../ui/offers/DetailOutline";
import { HeaderView } from "../../../ui/page/HeaderView";
import { useNextScreens } from "../../../ui/page/useNextScreens";
import { wrapWithBottomSafe } from "../../../ui/page/wrapWithSafe";
import { LoadedView } from "../../../ui/states/LoadedView";
import { IntegralApi } from "../IntegralApi";
import { IntegralGoodsPage } from "./IntegralGoodsPage";

/** A course or goods that points buy. */
export default function IntegralGoodsScreen(props: ScreenProps<"integralGoods">) {
  const { id = 0 } = globalRouter.getParams(props);
  useNextScreens("exchangeRecord");
  return wrapWithBottomSafe(
    <>
      <HeaderView title={itn("integralGoods")} />
      <LoadedView
        renewOn={["return"]}
        outline={DetailOutline}
        load={async () => found(await IntegralApi.getShopDetail(id))}
      >
        {(item) => <IntegralGoodsPage item={item} />}
      </LoadedView>
    </>,
  );
}
