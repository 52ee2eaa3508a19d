import { errand } from "../../../core/errand";
import { sendEvent } from "../../../core/events/EventListenerHelper";
import { routeTo } from "../../../core/router/RouterManager";
import { ShopTypeEnum } from "../../../school/order/orderVocabulary";
import { orderFree } from "../../../school/pay/orderFree";
import type { PaperPackageBean } from "../../../school/practise/practiseBeans";
import { showTypeEnum } from "../../../school/practise/practiseVocabulary";
import { requireSignIn } from "../../../school/session/requireSignIn";

/** A paper package has become the learner's: its page and the list reload. */
export const PaperDetailRefreshKey = "paperDetailRefreshKey";

declare module "../../../core/events/EventListenerHelper" {
  interface Events {
    [PaperDetailRefreshKey]: boolean | undefined;
  }
}

/** Whether the learner may practise its papers. */
export const isOpen = ({ show }: PaperPackageBean): boolean =>
  show.type === showTypeEnum.Deblocking || show.type === showTypeEnum.VipFree;

/** Whether it can be bought or unlocked, and the learner hasn't done so yet. */
export const isOnSale = ({ show }: PaperPackageBean): boolean => {
  const { UpPrice, Free, Price, VipPirce } = showTypeEnum;
  return [UpPrice, Free, Price, VipPirce].some((type) => type === show.type);
};

/** A free package is the learner's at once, any other goes to the checkout. */
export const unlock = errand(async (_here, { id, show }: PaperPackageBean) => {
  const type = ShopTypeEnum.PAPER_PACKAGE;
  if (!requireSignIn()) return;
  if (show.type !== showTypeEnum.Free) {
    routeTo("payConfirm", { id, type });
    return;
  }
  if (await orderFree({ shop_id: id, shop_type: type })) sendEvent(PaperDetailRefreshKey, true);
});
