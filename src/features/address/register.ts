import type { Feature } from "../../core/feature";
import { NotBuiltScreen } from "../../ui/page/NotBuiltScreen";
import { texts } from "./texts";

export const address = {
  routes: {
    addressList: { path: "address_list", title: "收货地址", screen: NotBuiltScreen },
    addressEdit: { path: "address_edit", title: "编辑收货地址", screen: NotBuiltScreen },
  },
  texts,
} satisfies Feature;
