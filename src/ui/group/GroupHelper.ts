import type { Id } from "../../core/beans";
import { showToast } from "../../core/dialogs/dialogs";
import { globalRouter } from "../../core/router/RouterManager";
import type { GroupBuyInfoBean } from "../../school/group/groupBeans";
import { GroupBuyStatus, GroupBuyStatusText } from "../../school/group/groupVocabulary";
import { OrderTypeEnum } from "../../school/order/orderVocabulary";
import { PayApi } from "../../school/pay/PayApi";
import { readExistingOrder } from "../../school/pay/payBeans";
import { requireSignIn } from "../../school/session/requireSignIn";

/** The toast can be read before the order opens. */
const READING_TIME = 1000;

export const GroupHelper = {
  groupBuyStatus: (group: GroupBuyInfoBean): GroupBuyStatus =>
    group.is_join_spell ? GroupBuyStatus.GROUP_INFO : GroupBuyStatus.GROUP_BUY,

  groupBuyText: (group: GroupBuyInfoBean): string =>
    GroupBuyStatusText[GroupHelper.groupBuyStatus(group)],

  /**
   * Asks whether the learner may open a group (0) or join one. False when an unpaid order stands in the way, to which
   * it leads, and for a learner who has left the page meanwhile; any other refusal rejects.
   */
  async CheckSpell({ spell_id, group_id = 0 }: { spell_id: Id; group_id?: Id }): Promise<boolean> {
    const isOnPage = globalRouter.followPage();
    const refusal = await PayApi.checkSpell(spell_id, group_id);
    if (!refusal) return isOnPage();
    const { msg, order_id } = readExistingOrder(refusal);
    if (!order_id) throw { ...refusal, msg };
    showToast(msg);
    setTimeout(() => {
      if (isOnPage()) {
        globalRouter.redirect("orderDetail", { order_id, order_type: OrderTypeEnum.GROUP });
      }
    }, READING_TIME);
    return false;
  },

  /** Leads to the learner's own group of this offer, or else to the order of a new one. */
  async openGroup(offer: GroupBuyInfoBean, item: { id: Id; type: number }): Promise<void> {
    if (!requireSignIn()) return;
    const { id: spell_id, group_id } = offer;
    if (offer.isJoinGroup()) globalRouter.push("groupDetail", { group_id });
    else if (await GroupHelper.CheckSpell({ spell_id, group_id })) {
      globalRouter.push("payConfirm", { ...item, spell_id, group_id: 0 });
    }
  },
};
