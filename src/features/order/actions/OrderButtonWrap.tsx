/*
 * Draws the buttons of an order and runs what they stand for. `actionsOf` decides which actions
 * there are and in which order; `run` gives each its handler, `labelOf` its words and `isLight`
 * its look. Some handlers only open a page or a sheet, while cancelling and confirming receipt go
 * through `change`, which asks first and then lets the owner reload by `onRefresh`. The bar never
 * alters `data`; the one thing it remembers itself is that a contract was reported as signed.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import type { Id } from "../../../core/beans";
import { MIDDLE, showConfirm, showModal } from "../../../core/dialogs/dialogs";
import { sendEvent } from "../../../core/events/EventListenerHelper";
import { orRenew } from "../../../core/http/lost/lostAnswers";
import { OUTDATED } from "../../../core/http/showFailure";
import { routeTo } from "../../../core/router/RouterManager";
import { globalColors, globalStyles } from "../../../core/style/colors";
import { ScaledStyleSheet } from "../../../core/style/ScaledStyleSheet";
import { CustomerServiceHelper } from "../../../school/config/CustomerServiceHelper";
import { globalStore } from "../../../school/globalStore";
import { OrderApi } from "../../../school/order/OrderApi";
import { ORDER_LIST_REFRESH, type OrderBean } from "../../../school/order/orderBeans";
import { orderKindOf } from "../../../school/order/orderKindOf";
import {
  OrderTypeEnum,
  OrderTypeRespEnum,
  ShopTypeEnum,
  SignStatusEnum,
} from "../../../school/order/orderVocabulary";
import { AppointmentMarkItem } from "../../../ui/comment/AppointmentMarkItem";
import { GroupShareView } from "../../../ui/group/GroupShareView";
import { Button } from "../../../ui/kit/Button";
import { Text } from "../../../ui/kit/Text";
import { useErrand } from "../../../ui/kit/useErrand";
import {
  getSignContract,
  OTHERS_TO_SIGN,
  showSignedContract,
  tellOthersToSign,
} from "../../../ui/order/contracts";
import { actionsOf, type OrderAction } from "./orderActions";

interface Props {
  data: OrderBean;
  /** The order has changed. */
  onRefresh: () => void;
  /**
   * Adds a tag on the left, and keeps the bar on screen even if there are no actions.
   */
  showDepositRefund?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * `contract` is left out because its words depend on the state of the signing, which `labelOf`
 * looks at.
 */
const LABELS: Record<Exclude<OrderAction, "contract">, string> = {
  refundRecord: "退款记录",
  service: "联系客服",
  groupDetail: "拼团详情",
  inviteToGroup: "邀请参团",
  confirmShip: "确认收货",
  refundAgain: "重新退款",
  refund: "申请退款",
  rated: "已评价",
  rate: "去评价",
  cancel: "取消订单",
  pay: "立即支付",
  changeAddress: "修改地址",
};

/**
 * Three buttons keep their normal padding; from the fourth on they all get the tighter one.
 */
const FEW = 3;

/** What a learner can do with an order. */
export const OrderButtonWrap = observer(function OrderButtonWrap({
  data: order,
  onRefresh,
  showDepositRefund = false,
  style,
}: Props) {
  // Holds the order object and not a flag. As soon as `data` is another object the comparison
  // below fails, so the note lapses without being reset.
  const [signed, setSigned] = useState<typeof order>();
  // What the school says now comes before what was pressed.
  const hasSigned = signed === order;
  // If the learner says no, nothing is sent. If the request ends in an error that `orRenew` passes
  // on, `onRefresh` is not reached.
  const change = useErrand(async (_, message: string, request: (id: Id) => Promise<unknown>) => {
    if (!(await showConfirm({ message }))) return;
    await orRenew(request(order.id));
    onRefresh();
  });
  // Derived from the order, so the kind under which a page was opened has no say in the buttons.
  const orderType = orderKindOf(order);
  const actions = actionsOf(order, {
    orderType,
    hasService: globalStore.configStore.isShowCustomService(),
  });
  // Must stay below the hooks, since React needs the same hook calls on every render.
  if (actions.length === 0 && !showDepositRefund) return null;

  const { id, sign_status } = order;
  const isToSign = sign_status === SignStatusEnum.UN_SIGN;

  // A course package is told by the `order_type` of the order and is tested first, a periods
  // package by its `shop_type`. Everything else goes to the common page, with the same params.
  const openRefund = () => {
    const params = { order_id: id, order_type: orderType };
    if (order.order_type === OrderTypeRespEnum.COURSE_PACKAGE)
      routeTo("orderCoursePackageRefund", params);
    else if (order.shop_type === ShopTypeEnum.PERIODS_PACKAGE)
      routeTo("orderPeriodPackageRefund", params);
    else routeTo("orderRefund", params);
  };

  // The order of the cases matters. A contract that waits for others only brings a message, and
  // one that isn't waiting for a signature is shown. Only then does `hasSigned` count: the second
  // press reloads instead of opening the sheet again.
  const openContract = () => {
    // A class that was bought in a group is an order of groups, but its contract is that of a class.
    const isClass = order.items[0]?.shop_type === ShopTypeEnum.CLASSES;
    const contract = { order_id: id, orderType: isClass ? OrderTypeEnum.CLASSES : orderType };
    if (sign_status === OTHERS_TO_SIGN) tellOthersToSign();
    else if (!isToSign) return showSignedContract(contract);
    else if (hasSigned) onRefresh();
    else {
      // Tells `onClosed` whether `onDone` came first, so that a sheet closed after signing doesn't
      // send `OUTDATED` as well.
      let isDone = false;
      const onDone = () => {
        isDone = true;
        // This is the order for which the sheet was opened. If newer data has taken its place
        // meanwhile, `hasSigned` stays false and the newer data counts.
        setSigned(order);
        sendEvent(ORDER_LIST_REFRESH);
      };
      // They may have signed without saying so. In a list they keep their place.
      const onClosed = () => void (isDone || sendEvent(OUTDATED));
      return getSignContract({ ...contract, onDone, onClosed });
    }
  };

  // The full record makes the compiler ask for a handler whenever `OrderAction` grows.
  const run: Record<OrderAction, () => unknown> = {
    refundRecord: () => routeTo("orderRefundRecord", { order_number: order.order_number }),
    service: CustomerServiceHelper.open,
    groupDetail: () => routeTo("groupDetail", { group_id: order.group_id }),
    inviteToGroup: () => showModal(<GroupShareView group_id={order.group_id} />),
    confirmShip: () => change("请收到货物后再点击确认收货，确认收货么？", OrderApi.confirmShip),
    refundAgain: openRefund,
    refund: openRefund,
    // Drawn as text and not as a button, so this is there only to complete the record.
    rated: () => {},
    rate: () => rate(order, onRefresh),
    cancel: () => change("确定要取消订单么？", OrderApi.cancelOrder),
    // The first item alone decides `isEntityPay`; an order without items gives 0.
    pay: () =>
      routeTo("pay", {
        order_id: id,
        type: order.shop_type,
        isEntityPay: order.items[0]?.shop_type === ShopTypeEnum.GOODS ? 1 : 0,
      }),
    // Two ids go along: `id` is the address, `orderId` the order it belongs to.
    changeAddress: () => routeTo("addressEdit", { id: order.address_id, orderId: id }),
    contract: openContract,
  };

  // `hasSigned` is asked before `isToSign`, because the order at hand still says `UN_SIGN` until
  // it is reloaded.
  const labelOf = (action: OrderAction) => {
    if (action !== "contract") return LABELS[action];
    if (hasSigned) return "已签署请点击刷新";
    return isToSign ? "待签署合同" : "查看合同";
  };
  // A contract that is only there to be read keeps the default look.
  const isLight = (action: OrderAction) =>
    action === "pay" || action === "changeAddress" || (action === "contract" && isToSign);

  return (
    <View style={[styles.bar, style]}>
      {showDepositRefund ? <Text style={styles.tag}>押金已退款</Text> : null}
      {actions.map((action) =>
        action === "rated" ? (
          <Text key={action} style={styles.text}>
            {LABELS.rated}
          </Text>
        ) : (
          <Button
            key={action}
            size="small"
            type={isLight(action) ? "ghost" : undefined}
            style={[styles.button, actions.length > FEW && styles.tight]}
            onPress={run[action]}
          >
            {labelOf(action)}
          </Button>
        ),
      )}
    </View>
  );
});

/**
 * The sheet gets `shop_ids` as its `id`, not the id of the order, which is named by
 * `order_number`.
 */
function rate({ shop_ids, order_number }: OrderBean, onRefresh: () => void): void {
  showModal(
    <AppointmentMarkItem orderMark data={{ id: shop_ids, order_number }} renew={onRefresh} />,
    { ...MIDDLE, label: "评价" },
  );
}

const styles = ScaledStyleSheet.create({
  bar: {
    ...globalStyles.rowItemCenter,
    flexWrap: "wrap",
    justifyContent: "flex-end",
    gap: 8,
    paddingVertical: 10,
    paddingHorizontal: 15,
    borderTopWidth: 1,
    borderTopColor: "#f0f0f0",
  },
  tag: {
    marginRight: "auto",
    paddingHorizontal: 6,
    borderRadius: 3,
    fontSize: 12,
    lineHeight: 20,
    color: globalColors.quietColor,
    backgroundColor: globalColors.backgroundColor,
  },
  text: { fontSize: 12, color: globalColors.quietColor },
  button: { height: 30, borderRadius: 15 },
  tight: { paddingHorizontal: 10 },
});
