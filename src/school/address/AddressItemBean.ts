import { type Id, noId } from "../../core/beans";
import { YesOrNoEnum } from "../common/constants";

/** A learner picked an address in the address list; data its id. */
export const ChooseAddressEvent = "ChooseAddressEvent";
/** The address list reloads. */
export const AddressListRefresh = "addressListRefresh";

/** A shipping address. */
export class AddressItemBean {
  id = noId();
  user_name = "";
  mobile = "";
  province_id = noId();
  province_name = "";
  city_id = noId();
  city_name = "";
  district_id = noId();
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
