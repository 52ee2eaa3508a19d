import { type Id, listOf, plainToClass } from "../../core/beans";
import { Http } from "../../core/http/Http";
import { path } from "../../core/http/path";
import { VipCoursesInfoBean, VipInfoBean, VipLevelItemBean } from "./vipVocabulary";

class VipCoursesReply {
  vipCourse = new VipCoursesInfoBean();
}

export const VipApi = {
  /** The learner's membership; an empty bean for who never had one. */
  getVipInfo: async () => plainToClass(VipInfoBean, await Http.get("api/app/vip/user_info")),

  /** What members get on papers (1), micro-lessons (2) or exams (3): a `VipPrivilegeType` value. */
  getVipType: async (kind: 1 | 2 | 3) =>
    Number(await Http.get(path`api/app/vip/getVipType/${kind}`, {}, { isForLearners: true })) || 0,

  getLevels: async () => listOf(VipLevelItemBean, await Http.get("api/app/vip/all_vip_info")),

  async getVipCourseInfo(levelId: Id) {
    const reply = await Http.get(path`api/app/vip/vip_info/${levelId}`);
    return plainToClass(VipCoursesReply, reply).vipCourse;
  },
};
