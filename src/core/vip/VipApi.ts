/*
 * Fetches membership data over `Http` and turns each reply into beans before a caller sees it.
 */
import { listOf, plainToClass } from "../beans";
import { Http } from "../http/Http";
import { VipCoursesInfoBean, VipInfoBean, VipLevelItemBean } from "./vipVocabulary";

/**
 * The courses come under `vipCourse`; `getVipCourseInfo` unwraps them.
 */
class VipCoursesReply {
  vipCourse = new VipCoursesInfoBean();
}

export const VipApi = {
  /** The learner's membership; an empty bean for who never had one. */
  getVipInfo: async () => plainToClass(VipInfoBean, await Http.get("api/app/vip/user_info")),

  getLevels: async () => listOf(VipLevelItemBean, await Http.get("api/app/vip/all_vip_info")),

  async getVipCourseInfo(levelId: number | string) {
    // Encoding keeps a text id within one path segment: "a/b" becomes "a%2Fb".
    const reply = await Http.get(`api/app/vip/vip_info/${encodeURIComponent(levelId)}`);
    return plainToClass(VipCoursesReply, reply).vipCourse;
  },
};
