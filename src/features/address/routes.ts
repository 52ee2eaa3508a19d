import type { Id } from "../../core/beans";

declare module "../../core/router/routes" {
  interface Routes {
    /** For the address of a purchase: a tap on one goes back with it, as `ChooseAddressEvent`. */
    addressList: { from?: "study_card"; needback?: 1 };
    /** Without an id a new address; with an order's id the address to which that order is sent. */
    addressEdit: { id?: Id; orderId?: Id };
  }
}
