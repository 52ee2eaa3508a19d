/**
 * Holds the delivery addresses of learners, keyed by id, with each region stored as both id and
 * name. The seed gives learner 1 two of them, of which just the first is the default.
 */
export interface Address {
  id: number;
  learner_id: number;
  user_name: string;
  mobile: string;
  zip_code: string;
  province_id: number;
  province_name: string;
  city_id: number;
  city_name: string;
  district_id: number;
  district_name: string;
  address: string;
  /** 1 yes, 2 no. */
  is_default: number;
}

/**
 * `Omit` works on types alone: an `Address` passed as this still carries its `learner_id` at run
 * time unless it is taken out.
 */
export type ShippingAddress = Omit<Address, "learner_id">;

export function addressData() {
  const addresses: Record<string, Address> = {
    1: {
      id: 1,
      learner_id: 1,
      user_name: "林小满",
      mobile: "13800000001",
      zip_code: "310051",
      province_id: 1,
      province_name: "浙江省",
      city_id: 2,
      city_name: "杭州市",
      district_id: 6,
      district_name: "滨江区",
      address: "江南大道 1088 号 6 幢 402 室",
      is_default: 1,
    },
    2: {
      id: 2,
      learner_id: 1,
      user_name: "林妈妈",
      mobile: "13900000023",
      zip_code: "315040",
      province_id: 1,
      province_name: "浙江省",
      city_id: 10,
      city_name: "宁波市",
      district_id: 15,
      district_name: "鄞州区",
      address: "百丈东路 32 弄 5 号",
      is_default: 2,
    },
  };
  return { addresses };
}
