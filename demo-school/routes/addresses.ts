/*
 * Keeps the learner's address book and lets the address of an order be changed before shipping.
 * fields checks and builds the common part for both, defaultOr settles which address is the
 * default, and own limits access to the caller's addresses. One GET route serves both kinds and
 * tells them apart by the size of the id.
 */
import {
  type Call,
  find,
  forLearners,
  get,
  insert,
  int,
  ownedBy,
  post,
  put,
  refuse,
  signedIn,
  text,
} from "../router.ts";
import { orderOf } from "../sales/orders.ts";

const YES = 1;

function fields({ data, body }: Call) {
  const area = (field: string) => find(data.areas, body[field], "所在地区");
  const [province, city] = [area("province_id"), area("city_id")];
  // A city with no areas below it needs no district; 0 and an empty name are stored then.
  const hasDistricts = Object.values(data.areas).some(({ parent_id }) => parent_id === city.id);
  const district = hasDistricts ? area("district_id") : undefined;
  return {
    user_name: text(body.user_name) || refuse("请填写收货人"),
    mobile: /^1\d{10}$/.test(text(body.mobile)) ? text(body.mobile) : refuse("手机号格式不正确"),
    zip_code: "",
    province_id: province.id,
    province_name: province.area_name,
    city_id: city.id,
    city_name: city.area_name,
    district_id: district?.id ?? 0,
    district_name: district?.area_name ?? "",
    address: text(body.address) || refuse("请填写详细地址"),
  };
}

/** A learner has at most one default address, which is the first one until another is chosen. */
function defaultOr(call: Call, id = 0): number {
  const owned = ownedBy(signedIn(call), call.data.addresses);
  // Reads as `(id || owned.length) ? 2 : YES`: without a request for it, only a new address with
  // none beside it becomes the default.
  if (int(call.body.is_default) !== YES) return id || owned.length ? 2 : YES;
  for (const other of owned) if (other.id !== id) other.is_default = 2;
  return YES;
}

/** The address of an order that was changed is no longer one of the learner's, and has an id of its own. */
const ORDER_ADDRESS = 100_000;

function own(call: Call) {
  const address = find(call.data.addresses, call.params.id, "地址");
  return address.learner_id === signedIn(call).id ? address : refuse("地址不存在或已删除");
}

export const addressRoutes = forLearners([
  get("api/app/address", (call) => ownedBy(signedIn(call), call.data.addresses)),
  get("api/app/address/:id", (call) => {
    // 100007 means the address of order 7. Anything up to 100000 is looked up in the address book.
    const order = int(call.params.id) - ORDER_ADDRESS;
    return order > 0 ? orderOf(call, order).address : own(call);
  }),
  post("api/app/address", (call) => {
    // fields comes before defaultOr, so refused input leaves the other defaults untouched.
    // defaultOr in turn runs before the record is inserted and counts only the older addresses.
    const [learner_id, address] = [signedIn(call).id, fields(call)];
    return insert(call.data.addresses, { learner_id, ...address, is_default: defaultOr(call) });
  }),
  put("api/app/address/:id", (call) => {
    const address = own(call);
    Object.assign(address, fields(call));
    address.is_default = defaultOr(call, address.id);
  }),
  put("api/app/myOrder/address/modify/:order", (call) => {
    const order = orderOf(call, call.params.order);
    if (!order.address || order.ship_status !== 1) refuse("商品已发货，无法修改地址");
    Object.assign(order.address ?? {}, fields(call), { id: ORDER_ADDRESS + order.id });
  }),
]);
