import { type CloseOwn, showToast } from "../../../core/dialogs/dialogs";
import { orRenew } from "../../../core/http/lost/lostAnswers";
import { globalRouter } from "../../../core/router/RouterManager";
import { globalStore } from "../../../school/globalStore";
import { readExistingOrder } from "../../../school/pay/payBeans";
import { tellBought } from "../../../school/pay/toOrder";
import { requireSignIn } from "../../../school/session/requireSignIn";
import { useAddressSheet } from "../../../ui/address/useAddressSheet";
import { useErrand } from "../../../ui/kit/useErrand";
import { IntegralApi, type ShopDetailBean } from "../IntegralApi";

/** Gives an item for the learner's points; what is sent by post asks for an address first. */
export function useExchange(item: ShopDetailBean): () => unknown {
  const exchange = useErrand(async (here, addressId?: number, closeSheet?: CloseOwn) => {
    const finish = () => {
      here(() => {
        closeSheet?.();
        globalRouter.redirect("exchangeRecord");
      });
      tellBought(item.course_type, undefined);
      globalStore.personStore.getPoints();
    };
    const refusal = await orRenew(IntegralApi.exchange(item, addressId), finish);
    if (refusal) throw { ...refusal, msg: readExistingOrder(refusal).msg };
    showToast("兑换成功");
    finish();
  });
  const askAddress = useAddressSheet(exchange);
  return () => {
    if (!requireSignIn()) return undefined;
    return item.is_materials ? askAddress() : exchange();
  };
}
