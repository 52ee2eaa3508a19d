import type { Id } from "../../core/beans";
import {
  addEventListener,
  type Subscription,
  sendEvent,
} from "../../core/events/EventListenerHelper";
import { SIGN_CONTRACT_ALERT } from "../../core/events/eventNames";

/** The order whose contract nobody has asked the learner for yet. */
let waiting: Id | undefined;

/** Has the learner asked for the e-contract of an order, once, by the page that opens now. */
export function alertContract(orderId: Id): void {
  waiting = orderId;
  sendEvent(SIGN_CONTRACT_ALERT, { id: orderId });
}

/** For pages that ask for it. An order may have been waiting since before the page stood. */
export function onContractAlert(ask: (orderId: Id) => void): Subscription {
  const take = () => {
    if (waiting === undefined) return;
    const orderId = waiting;
    waiting = undefined;
    ask(orderId);
  };
  take();
  return addEventListener(SIGN_CONTRACT_ALERT, take);
}
