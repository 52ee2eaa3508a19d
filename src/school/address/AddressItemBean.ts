import type { Id } from "../../core/beans";
import { YesOrNoEnum } from "../common/constants";

/** A learner picked an address in the address list; data its id. */
export const ChooseAddressEvent = "ChooseAddressEvent";
/** The address list reloads. */
export const AddressListRefresh = "addressListRefresh";

/** A shipping address. */
export class AddressItemBean {
  id = 0;
  user_name = "";
  mobile = "";
  province_id = 0;
  province_name = "";
  city_id = 0;
  city_name = "";
  district_id = 0;
  district_name = "";
  address = "";
  is_default: number = YesOrNoEnum.NO;
}

type Place = Pick<AddressItemBean, "province_name" | "city_name" | "district_name" | "address">;

export const fullAddress = ({ province_name, city_name, district_name, address }: Place): string =>
  province_name + city_name + district_name + address;

declare module "../../core/events/EventListenerHelper" {
  interface Events {
    [ChooseAddressEvent]: Id;
    [AddressListRefresh]: undefined;
  }
}
