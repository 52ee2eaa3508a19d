/*
 * Renders the bottom of a goods page: notices first, then one of two button bars. The group
 * context decides which bar appears: one with a button for buying alone and one for the group, or
 * a plain bar with a single button. Both bars share the handler for buying alone, which leads to
 * the payment screen. The stock of the goods governs buying alone and the places of the offer
 * govern the group button, so one can be closed while the other is open.
 */
import { useContext } from "react";
import { routeTo } from "../../../core/router/RouterManager";
import { GroupBuyStatus, GroupBuyStatusText } from "../../../school/group/groupVocabulary";
import { ShopTypeEnum } from "../../../school/order/orderVocabulary";
import { requireSignIn } from "../../../school/session/requireSignIn";
import { GroupBuyBottomAction } from "../../../ui/group/GroupBuyBottomAction";
import { GroupBuyHint } from "../../../ui/group/GroupBuyHint";
import { GroupContextContext } from "../../../ui/group/GroupContext";
import { GroupHelper } from "../../../ui/group/GroupHelper";
import { BottomBuyAction, NormalBottomAction } from "../../../ui/page/BottomBuyAction";
import { BottomHint } from "../../../ui/page/BottomHint";
import type { GoodsDetailBean } from "../GoodsApi";

const type = ShopTypeEnum.GOODS;

/** Buys goods alone or in a group, and says what is sold out. */
export function GoodsBuyBar({ goods }: { goods: GoodsDetailBean }) {
  // The offer counts its own places: with stock 5 and sales_num 5 the group button closes, unless
  // isJoinGroup() says that the learner already belongs to a group.
  const { isShowGroup, spellGroupData: offer } = useContext(GroupContextContext);
  const { id } = goods;
  const hasStock = goods.isHasStock();

  const buyAlone = () => {
    // Signing in is asked for before the stock is looked at, so a visitor gets to the login screen
    // even when nothing is left.
    if (!requireSignIn() || !hasStock) return;
    routeTo("payConfirm", { id, type, isEntityGoods: true });
  };
  return (
    <>
      <BottomHint isShow={!hasStock} text="商品已售罄" />
      <GroupBuyHint isGoodsPage />
      <BottomBuyAction isNeedCustomer={false}>
        {isShowGroup ? (
          <GroupBuyBottomAction
            isGoodsPage
            singleBuyEnable={hasStock}
            singleBuyText={GroupBuyStatusText[GroupBuyStatus.SINGLE_BUY]}
            singleBuyPress={buyAlone}
            groupBuyEnable={offer.stock !== offer.sales_num || offer.isJoinGroup()}
            groupBuyText={GroupHelper.groupBuyText(offer)}
            groupBuyPress={() => GroupHelper.openGroup(offer, { id, type })}
          />
        ) : (
          <NormalBottomAction buyText="立即购买" buyPress={buyAlone} slotOus={!hasStock} />
        )}
      </BottomBuyAction>
    </>
  );
}
