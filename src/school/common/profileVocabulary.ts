import { YesOrNoEnum } from "./constants";

/** What the profile, the address book and the sign-in's form of personal details share. */

/** A shipping address. */
export class AddressItemBean {
  id = 0;
  uid = 0;
  user_name = "";
  mobile = "";
  zip_code = "";
  province_id = 0;
  province_name = "";
  city_id = 0;
  city_name = "";
  district_id = 0;
  district_name = "";
  address = "";
  is_default: number = YesOrNoEnum.NO;
}

export const SexKey = { MAN: 0, WOMAN: 1, SECRECY: 3 } as const;
export type SexKey = (typeof SexKey)[keyof typeof SexKey];

export const Sex: Record<number, string> = {
  [SexKey.MAN]: "男",
  [SexKey.WOMAN]: "女",
  [SexKey.SECRECY]: "保密",
};

/** The personal details have changed; data false. */
export const PersonalInfoKey = "personalInfo";
/** The learner's real name was submitted; data true. */
export const REAL_NAME_REFRESH = "REAL_NAME_REFRESH";
