import type { Id } from "../../core/beans";
import { showToast } from "../../core/dialogs/dialogs";
import { errand, type Here } from "../../core/errand";
import { Refusal } from "../../core/http/Refusal";
import { globalRouter, routeTo } from "../../core/router/RouterManager";
import type { GroupBuyInfoBean } from "../../school/group/groupBeans";
import { GroupBuyStatus, GroupBuyStatusText } from "../../school/group/groupVocabulary";
import { OrderTypeEnum } from "../../school/order/orderVocabulary";
import { PayApi } from "../../school/pay/PayApi";
import { readExistingOrder } from "../../school/pay/payBeans";
import { requireSignIn } from "../../school/session/requireSignIn";

/** How long (ms) the toast can be read before the order opens. */
const READING_TIME = 1000;

interface Item {
  id: Id;
  /** A `ShopTypeEnum` value. */
  type: number;
}

export const GroupHelper = {
  groupBuyStatus: (group: GroupBuyInfoBean): GroupBuyStatus =>
    group.is_join_spell ? GroupBuyStatus.GROUP_INFO : GroupBuyStatus.GROUP_BUY,

  groupBuyText: (group: GroupBuyInfoBean): string =>
    GroupBuyStatusText[GroupHelper.groupBuyStatus(group)],

  /**
   * Opens the checkout of a new group (0), or of one that the learner joins. Where the learner has an unpaid group
   * order, it opens that instead.
   */
  async order(here: Here, group: { spell_id: Id; group_id: Id }, item: Item): Promise<void> {
    const refusal = await PayApi.checkSpell(group.spell_id, group.group_id);
    if (!refusal) return here(() => globalRouter.redirect("payConfirm", { ...item, ...group }));
    const { msg, order_id } = readExistingOrder(refusal);
    if (!order_id) throw new Refusal(msg);
    showToast(msg);
    await new Promise((resolve) => setTimeout(resolve, READING_TIME));
    const order_type = OrderTypeEnum.GROUP;
    here(() => globalRouter.redirect("orderDetail", { order_id, order_type }));
  },

  /** Leads to the learner's own group of this offer, or else to the order of a new one. */
  openGroup: errand(async (here, offer: GroupBuyInfoBean, item: Item) => {
    if (!requireSignIn()) return;
    if (offer.isJoinGroup()) routeTo("groupDetail", { group_id: offer.group_id });
    else await GroupHelper.order(here, { spell_id: offer.id, group_id: 0 }, item);
  }),
};
