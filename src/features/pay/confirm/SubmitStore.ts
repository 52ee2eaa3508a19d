import { type PlainRecord, readRecord } from "../../../core/beans";
import { showNoPromiseConfirm, showToast } from "../../../core/dialogs/dialogs";
import { errand, type Here } from "../../../core/errand";
import { Refusal } from "../../../core/http/Refusal";
import { isWeb } from "../../../core/platform/platform";
import { globalRouter } from "../../../core/router/RouterManager";
import { tabStorage } from "../../../core/storage/tabStorage";
import { refreshOrders } from "../../../school/order/orderBeans";
import { OrderTypeEnum, ShopTypeEnum } from "../../../school/order/orderVocabulary";
import { PayApi } from "../../../school/pay/PayApi";
import { OrderTypeReqEnum, type PayConfirmBean } from "../../../school/pay/PayConfirmBean";
import { type PlacedOrderBean, readExistingOrder } from "../../../school/pay/payBeans";
import { tellBought, toOrder } from "../../../school/pay/toOrder";
import { Toast } from "../../../ui/kit/Toast";
import type { ExamRoomStore } from "./examRoom/ExamRoomStore";
import type { PayConfirmStore } from "./PayConfirmStore";

const LEAVE_AFTER = 1000;

/** Who invited the learner to a group, where another page of the site has stored it in the browser. */
function invitationTo(groupId: string): PlainRecord {
  const { inviter_uid, from } = readRecord(isWeb() && tabStorage.get(groupId)) ?? {};
  return {
    ...(inviter_uid !== undefined && { inviter_uid }),
    ...(from !== undefined && { join_from: from }),
  };
}

function groupFields({ spell_id, group_id }: PayConfirmBean): PlainRecord {
  if (!spell_id) return {};
  const join_from = group_id ? 1 : 0;
  return { spell_id, group_id, join_from, ...invitationTo(String(group_id)) };
}

function packageFields({ isMultiItem, order_type, discountId, id }: PayConfirmBean): PlainRecord {
  if (!isMultiItem) return {};
  return {
    discount_id: discountId,
    package_id: order_type === OrderTypeReqEnum.CoursePackage ? id : "",
  };
}

function seatFields({
  isOffered,
  isJoining,
  isSeatPicked,
  place,
  seat,
}: ExamRoomStore): PlainRecord {
  if (!isOffered) return {};
  const { room_id = 0, seat_id = 0 } = (isSeatPicked && seat) || {};
  return {
    join_offline_test: isJoining ? 1 : 2,
    ...(place && { place_id: place.id }),
    room_id,
    seat_id,
  };
}

/** The `OrderTypeEnum` with which the page of a placed order is opened. */
function kindOf({ spell_id, type, order_type }: PayConfirmBean): number {
  if (spell_id) return OrderTypeEnum.GROUP;
  const kinds: Record<number, number> = {
    [ShopTypeEnum.OTO_CLASS]: OrderTypeEnum.OTO,
    [ShopTypeEnum.VIP]: OrderTypeEnum.VIP,
    [ShopTypeEnum.GOODS]: OrderTypeEnum.GOODS,
    [ShopTypeEnum.PERIODS_PACKAGE]: OrderTypeEnum.PERIODS_PACKAGE,
    [ShopTypeEnum.EBOOK]: OrderTypeEnum.EBOOK,
  };
  if (order_type === OrderTypeReqEnum.CoursePackage) return OrderTypeEnum.COURSE_PACKAGE;
  return kinds[type] ?? OrderTypeEnum.COURSE;
}

/** Places the order that the screen shows, once for any number of presses, and leads to its payment. */
export class SubmitStore {
  constructor(
    private readonly store: PayConfirmStore,
    private readonly chooseAddress: () => void,
  ) {}

  submit = errand(async (here) => {
    const { order, isWaiting, setPlacing } = this.store;
    if (isWaiting || !this.isComplete()) return;
    setPlacing(true);
    try {
      const reply = await PayApi.submitOrder(this.request());
      if (reply instanceof Refusal) await this.leadToExisting(reply, here);
      else if (!here(() => this.leadOn(order, reply))) tellPlaced(order, reply);
    } catch (failure) {
      // Without an answer the order may have been placed.
      if (!(failure instanceof Refusal)) refreshOrders();
      throw failure;
    } finally {
      setPlacing(false);
    }
  });

  /** Whether the order has all that it needs; otherwise the learner is told what is missing. */
  private isComplete(): boolean {
    const { examRoom, isAddressNeeded, delivery } = this.store;
    const { isOffered, isJoining, isSeatPicked, place, seat } = examRoom;
    if (isOffered && isJoining && !place) {
      showToast("请选择线下考试考点信息!");
      return false;
    }
    if (isAddressNeeded && !delivery.address) {
      showNoPromiseConfirm({
        title: "",
        message: "您还没有添加地址，请添加地址",
        confirmText: "添加",
        onConfirm: this.chooseAddress,
      });
      return false;
    }
    if (isOffered && isSeatPicked && place && !seat) {
      showToast("请选择线下考试座位信息!");
      return false;
    }
    return true;
  }

  private request(): PlainRecord {
    const { order, examRoom, isAddressNeeded, delivery } = this.store;
    const { order_type, shop_infos, is_limit_time, time_discount_id } = order;
    return {
      order_type,
      shop_infos,
      address_id: isAddressNeeded ? delivery.address?.id : 0,
      ...groupFields(order),
      ...packageFields(order),
      ...(is_limit_time === 1 && { time_discount_id }),
      ...seatFields(examRoom),
    };
  }

  /** The learner has such an order already. Its page replaces this one. */
  private async leadToExisting(refusal: Refusal, here: Here): Promise<void> {
    const { msg, order_id } = readExistingOrder(refusal);
    Toast.info(msg, 1);
    if (!order_id) return this.store.load();
    await new Promise((resolve) => setTimeout(resolve, LEAVE_AFTER));
    const order_type = kindOf(this.store.order);
    here(() => globalRouter.replace("orderDetail", { order_id, order_type }));
  }

  private leadOn({ id: shop_id, type, spell_id }: PayConfirmBean, reply: PlacedOrderBean): true {
    const { id: order_id, is_zero_buy, group_id } = reply;
    const { amountDue: expected } = this.store;
    if (!is_zero_buy && !order_id) {
      // The school hasn't said which order it is. The learner finds it there, and can pay it.
      globalRouter.replace("orderList");
    } else if (!is_zero_buy) {
      const isEntityPay = type === ShopTypeEnum.GOODS ? 1 : 0;
      globalRouter.replace("pay", { order_id, type, shop_id, ...reply, isEntityPay, expected });
    } else if (spell_id) {
      globalRouter.replace("groupDetail", { group_id });
    } else {
      toOrder(type, { order_id, ...reply, shop_id });
    }
    return true;
  }
}

/** The learner has left the page meanwhile: they find the order in their list. */
function tellPlaced(
  { type, spell_id }: PayConfirmBean,
  { id, is_zero_buy }: PlacedOrderBean,
): void {
  refreshOrders();
  if (is_zero_buy && !spell_id) tellBought(type, id);
}
