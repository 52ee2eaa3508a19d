import type { PictureKey } from "../../core/pictures/images";
import { type VipLevelItemBean, VipPrivilegeType } from "../../school/vip/vipVocabulary";

/** A privilege that a level grants. One that the app doesn't know has an empty text. */
export interface Privilege {
  key: string;
  icon?: PictureKey;
  text: string;
  /** "8.5折" where it is a discount. */
  badge: string;
}

/** Picture and text, and the text for a privilege that is a discount. */
const KNOWN: Record<string, [icon: PictureKey, text: string, discounted?: string] | undefined> = {
  vip_key_package_discount: ["module_vip_ic_rights_package", "真题套卷无限畅刷", "会员专享套卷"],
  vip_key_random_exercises: ["module_vip_ic_rights_random", "AI刷题无限畅刷"],
  vip_key_free_combine: ["module_vip_ic_rights_freedom", "AI组卷无限畅刷"],
  vip_key_special_exercises: ["module_vip_ic_rights_special", "分阶刷题无限畅刷"],
  vip_key_error_collect: ["module_vip_ic_rights_wrong", "错题集无限畅刷"],
  vip_key_course_discount: ["module_vip_ic_rights_course", "会员专享课程"],
  vip_key_video_course: ["module_vip_ic_right_course", "会员专享微课畅享", "会员专享微课"],
  vip_key_exam_discount: ["module_vip_ic_right_exam", "会员专享考试畅刷", "会员专享考试"],
};

function getPrivilegeInfo(key: string, mode: number, discount: number | string): Privilege {
  const [icon, text = "", discounted] = KNOWN[key] ?? [];
  if (mode !== VipPrivilegeType.DISCOUNT || !discounted) return { key, icon, text, badge: "" };
  const badge = `${discount}折`;
  return { key, icon, text: discounted + badge, badge };
}

/** What a membership level offers, in the school's order. */
export const privilegesOf = ({ attr_data }: VipLevelItemBean): Privilege[] =>
  Object.entries(attr_data).flatMap(([key, { switch: mode, discount }]) =>
    mode === VipPrivilegeType.NONE ? [] : getPrivilegeInfo(key, mode, discount),
  );
