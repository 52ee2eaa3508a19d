import type { ComponentProps } from "react";
import type { Id } from "../../core/beans";
import { showAlert, showImageSelectModal } from "../../core/dialogs/dialogs";
import { errand } from "../../core/errand";
import { sendEvent } from "../../core/events/EventListenerHelper";
import { type ContractQuery, OrderApi } from "../../school/order/OrderApi";
import { OrderTypeEnum } from "../../school/order/orderVocabulary";
import { UPDATE_COURSE_STUDY_DETAIL } from "../../school/study/studyVocabulary";
import { ContractSignModal } from "./ContractSignModal";

/** Some courses and classes may be used only once the learner has signed a contract with the school. */

interface Signing {
  /** Names the order; `content_id` names the course or class itself. */
  order_id?: Id;
  content_id?: Id;
  /** An `OrderTypeEnum` value. */
  orderType: number;
  /** The learner says that everything is signed. */
  onDone?: () => void;
  /** The learner is back from signing, whatever was pressed. By default the study detail then shows the new state. */
  onClosed?: () => void;
}

const renewStudy = () => sendEvent(UPDATE_COURSE_STUDY_DETAIL, true);

const queryOf = ({ order_id, content_id = 0, orderType }: Signing): ContractQuery => ({
  ...(order_id === undefined ? { content_id } : { order_id }),
  content_type: orderType === OrderTypeEnum.CLASSES ? 2 : 1,
});

/** Has the learner sign. */
export const getSignContract = errand(async (here, signing: Signing) => {
  const list = await OrderApi.signContract(queryOf(signing));
  const { onDone: onDoneClick, onClosed = renewStudy } = signing;
  here(() => show({ list, isViewing: false, onDoneClick, onClosed }));
});

/** Shows the signed contracts of an order. */
export const showSignedContract = errand(async (here, signing: Signing) => {
  const list = await OrderApi.watchContract(queryOf(signing));
  here(() => show({ list, isViewing: true }));
});

function show(contracts: ComponentProps<typeof ContractSignModal>): void {
  if (contracts.list.length === 0) return;
  showImageSelectModal(<ContractSignModal {...contracts} />, {
    transparent: true,
    animationType: "slide-up",
    maskStyle: { backgroundColor: "rgba(0,0,0,0.5)" },
    style: { width: "100%" },
  });
}

const TO_SIGN = 0;
export const OTHERS_TO_SIGN = 2;

export const tellOthersToSign = () =>
  void showAlert(
    "检测到有其他参与方未签署，当前合同未生效。若您已签署，请耐心等待！",
    "电子合同签署提醒",
  );

interface Content {
  contract_sign: number;
  course_id: Id;
}

interface GateOptions {
  /** A class signs as a whole. */
  orderType?: number;
  class_id?: Id;
  /** Has the new state shown; by default by the study detail. */
  onSigned?: () => void;
}

/**
 * Whether a contract stands in the way. The learner is then told so, or asked to sign: a control that returns the promise
 * is busy until the contract is there.
 */
export function interceptContractSignAlertView(
  { contract_sign, course_id }: Content,
  { orderType = OrderTypeEnum.COURSE, class_id, onSigned }: GateOptions = {},
): Promise<void> | false {
  if (contract_sign === OTHERS_TO_SIGN) {
    tellOthersToSign();
    return Promise.resolve();
  }
  if (contract_sign !== TO_SIGN) return false;
  return getSignContract({ content_id: class_id || course_id, orderType, onClosed: onSigned });
}
