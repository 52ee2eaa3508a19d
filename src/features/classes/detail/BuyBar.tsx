/*
 * Draws the bar at the foot of a class page and decides where its button leads. ClassesHelper
 * derives both the wording and the status from the same `info`, so what the button says and what
 * it does go together.
 */
import { showToast } from "../../../core/dialogs/dialogs";
import { routeTo } from "../../../core/router/RouterManager";
import { ClassesHelper } from "../../../school/classes/ClassesHelper";
import { ClassesBuyStatus } from "../../../school/classes/classesVocabulary";
import type { ShopDisCountBean } from "../../../school/course/offerBeans";
import { ShopTypeEnum } from "../../../school/order/orderVocabulary";
import { requireSignIn } from "../../../school/session/requireSignIn";
import { FlashSaleNumberView } from "../../../ui/offers/FlashSaleNumberView";
import { BottomBuyAction, NormalBottomAction } from "../../../ui/page/BottomBuyAction";
import type { ClassesDetailInfoBean } from "./classDetailBeans";

interface Props {
  info: ClassesDetailInfoBean;
  /**
   * Its id goes along to the payment page as `time_discount_id`.
   */
  sale: ShopDisCountBean;
}

/** What the learner can do with the class: buy it, ask for it, or study. */
export function BuyBar({ info, sale }: Props) {
  const { id, is_limit_time, min_class_id } = info;
  const status = ClassesHelper.normalBuyStatus(info);
  const press = () => {
    // Comes before the status, so a visitor is asked to sign in even where the class is sold out.
    if (!requireSignIn()) return;
    switch (status) {
      // The button already says that the places are gone, so a press does nothing more.
      case ClassesBuyStatus.SELL_OUT:
        return;
      case ClassesBuyStatus.GO_STUDY:
        // Who has just paid may not be in a study group yet.
        if (min_class_id) routeTo("myClassDetail", { id: min_class_id });
        else routeTo("myClasses");
        return;
      // This class isn't sold online: the learner is told to ask the customer service and stays on
      // the page.
      case ClassesBuyStatus.GO_USER:
        showToast("请联系客服购买");
        return;
      // Every other status leads to payment. Class 202 with sale 2 passes `id` 202,
      // `is_limit_time` 1 and `time_discount_id` 2.
      default:
        routeTo("payConfirm", {
          id,
          type: ShopTypeEnum.CLASSES,
          is_limit_time,
          time_discount_id: sale.id,
          isEntityGoods: false,
        });
    }
  };
  return (
    <>
      {info.isOnSale() && sale.id ? <FlashSaleNumberView data={sale} /> : null}
      <BottomBuyAction>
        <NormalBottomAction
          buyText={ClassesHelper.normalBuyText(info)}
          buyPress={press}
          slotOus={status === ClassesBuyStatus.SELL_OUT}
        />
      </BottomBuyAction>
    </>
  );
}
