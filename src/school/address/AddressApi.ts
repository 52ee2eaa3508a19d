/*
 * Reads and writes shipping addresses over HTTP. The reads turn replies into `AddressItemBean`
 * records, while the writes hand back whatever `Http` returns.
 */
import { type Id, listOf, recordOf } from "../../core/beans";
import { Http } from "../../core/http/Http";
import type { HttpOptions } from "../../core/http/HttpClient";
import { path } from "../../core/http/path";
import { AddressItemBean } from "./AddressItemBean";

/** What the address form sends. */
export type AddressForm = Pick<
  AddressItemBean,
  "user_name" | "mobile" | "address" | "province_id" | "city_id" | "district_id" | "is_default"
>;

export const AddressApi = {
  getList: async () => listOf(AddressItemBean, await Http.get("api/app/address")),

  // `id` goes to `recordOf` beside the reply, as the value already known. The `undefined` only
  // fills the second argument of `Http.get`, so that `options` lands in the third.
  getDetail: async (id: Id, options?: HttpOptions) =>
    recordOf(AddressItemBean, await Http.get(path`api/app/address/${id}`, undefined, options), {
      id,
    }),

  addAddress: (address: AddressForm) => Http.post("api/app/address", address),

  editAddress: (id: Id, address: AddressForm) => Http.put(path`api/app/address/${id}`, address),

  /** Sends a placed order elsewhere. */
  reviseAddress: (orderId: Id, address: AddressForm) =>
    Http.put(path`api/app/myOrder/address/modify/${orderId}`, address),
};
