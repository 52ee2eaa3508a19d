/*
 * Turns a press on the exchange button into an order paid with points. The returned function
 * checks the sign-in, then either orders at once or opens the address sheet, which runs the same
 * errand with an address. Success closes the sheet, leads to the records and has the balance
 * fetched anew.
 */
import type { Id } from "../../../core/beans";
import { type CloseOwn, showToast } from "../../../core/dialogs/dialogs";
import { orFound, orRenew } from "../../../core/http/lost/lostAnswers";
import { Refusal } from "../../../core/http/Refusal";
import { globalRouter } from "../../../core/router/RouterManager";
import { globalStore } from "../../../school/globalStore";
import { justMade } from "../../../school/justWritten";
import { readExistingOrder } from "../../../school/pay/payBeans";
import { tellBought } from "../../../school/pay/toOrder";
import { requireSignIn } from "../../../school/session/requireSignIn";
import { useAddressSheet } from "../../../ui/address/useAddressSheet";
import { useErrand } from "../../../ui/kit/useErrand";
import { IntegralApi, type ShopDetailBean } from "../IntegralApi";

/** Gives an item for the learner's points; what is sent by post asks for an address first. */
export function useExchange(item: ShopDetailBean): () => unknown {
  const exchange = useErrand(async (here, addressId?: Id, closeSheet?: CloseOwn) => {
    const finish = () => {
      here(() => {
        closeSheet?.();
        globalRouter.redirect("exchangeRecord");
      });
      // Nothing waits for the new balance, so an exchange counts as done even if that request
      // fails.
      tellBought(item.course_type, undefined);
      globalStore.personStore.getPoints();
    };
    const findNew = justMade();
    // If the answer is lost, the order is looked for by its price: 200 points match a
    // product_price of 20000.
    const exchanged = orFound(IntegralApi.exchange(item, addressId), async () => {
      const { list } = await IntegralApi.getIntegralOrder(1, 0);
      const price = item.exchange_price * 100;
      return findNew(list.filter(({ product_price }) => product_price === price));
    });
    const reply = await orRenew(exchanged, finish);
    // The reason may be wrapped in JSON; readExistingOrder gets the readable msg out of it.
    if (reply instanceof Refusal) throw new Refusal(readExistingOrder(reply).msg);
    showToast("兑换成功");
    finish();
  });
  const askAddress = useAddressSheet(exchange);
  return () => {
    if (!requireSignIn()) return undefined;
    return item.is_materials ? askAddress() : exchange();
  };
}
