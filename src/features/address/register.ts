/*
 * Registers the address list and the address form with their paths and titles, and imports each
 * screen only when its loader is called.
 */
import type { Feature } from "../../core/feature";
import { lazyScreen } from "../../ui/page/lazyScreen";
import { texts } from "./texts";

export const address = {
  routes: {
    addressList: {
      path: "address_list",
      title: texts.address,
      screen: lazyScreen(() => import("./AddressListScreen")),
    },
    addressEdit: {
      path: "address_edit",
      title: texts.addressEdit,
      screen: lazyScreen(() => import("./AddressEditScreen")),
    },
  },
  texts,
} satisfies Feature;
