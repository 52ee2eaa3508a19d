import type { Id } from "../../core/beans";
import { WaitingEvent } from "../../core/WaitingEvent";
import type { OrderTypeEnum } from "./orderVocabulary";

/** The learner is to sign the e-contract of an order that is paid; the page of what was bought asks for it. */
export const contractAlert = new WaitingEvent<{ order_id: Id; orderType: OrderTypeEnum }>();
