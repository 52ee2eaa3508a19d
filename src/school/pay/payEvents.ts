import type { Id } from "../../core/beans";

/** An order is paid; data `{ id }` of the order. */
export const PAY_END_EVENT = "PAY_END_EVENT";

declare module "../../core/events/EventListenerHelper" {
  interface Events {
    [PAY_END_EVENT]: { id?: Id } | undefined;
  }
}
