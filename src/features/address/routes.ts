import type { Id } from "../../core/beans";

declare module "../../core/router/routes" {
  interface Routes {
    /** With either parameter a tap chooses the address: it goes back and sends `ChooseAddressEvent`. */
    addressList: { from?: "study_card"; needback?: 1 };
    /** Without an id a new address; with an order's id the address to which that order is sent. */
    addressEdit: { id?: Id; orderId?: Id };
  }
}
