/*
 * Shows one button whose text and action both follow from `is_buy`, so the two can't disagree. An
 * owner goes straight to the reader, and anybody else to the payment page with the id and the type
 * of the goods.
 */
import { routeTo } from "../../../core/router/RouterManager";
import { YesOrNoEnum } from "../../../school/common/constants";
import { ShopTypeEnum } from "../../../school/order/orderVocabulary";
import { requireSignIn } from "../../../school/session/requireSignIn";
import { BottomBuyAction, NormalBottomAction } from "../../../ui/page/BottomBuyAction";
import type { EbookDetailBean } from "../EbookApi";
import { openReader } from "../reader";

/** Sells an e-book once, and opens it from then on. */
export function EbookBuyBar({ book: { id, is_buy } }: { book: EbookDetailBean }) {
  const isOwn = is_buy === YesOrNoEnum.YES;
  const buy = () => {
    // A visitor is sent to sign in, and the purchase stops here until the button is pressed again.
    if (!requireSignIn()) return;
    routeTo("payConfirm", { id, type: ShopTypeEnum.EBOOK, isEntityGoods: true });
  };
  return (
    <BottomBuyAction isNeedCustomer={false}>
      <NormalBottomAction
        buyText={isOwn ? "立即阅读" : "立即购买"}
        buyPress={isOwn ? () => openReader(id) : buy}
      />
    </BottomBuyAction>
  );
}
