import { beanList, type Id, listOf, noId, pageOf, recordOf } from "../../core/beans";
import { Http } from "../../core/http/Http";
import { path } from "../../core/http/path";
import { checkEmpty } from "../../core/text/checkEmpty";
import { MicroLessonBean } from "../../school/course/courseBeans";
import { MemberPriceBean, VipPrivilegeType } from "../../school/vip/vipVocabulary";

/** A knowledge point with those below it. */
export class MicroPointBean {
  id = noId();
  name = "";
  children: MicroPointBean[] = beanList(MicroPointBean);
}

export class MicroLessonDetailBean extends MicroLessonBean {
  /** 1 for a member, who pays the member price. */
  is_vip = 0;
  /** 1 when the learner may watch without buying. */
  is_play = 0;
  /** Free views left. */
  surplus_count = 0;
  course_details = "";
  /** A list of points, or the path to one as "a/b/c". */
  points: unknown = null;
  vip_set = beanList(MemberPriceBean);
  recommend = beanList(MicroLessonBean);
}

const MICRO_LESSONS = 2;

export const SmallLessonsApi = {
  getSmallCourseData: async (page: number, point_id: Id) =>
    pageOf(MicroLessonBean, await Http.get("api/app/smallCourse/index", { page, point_id })),

  getSmallCourseDetail: async (id: Id) =>
    recordOf(MicroLessonDetailBean, await Http.get(path`api/app/smallCourse/info/${id}`), { id }),

  /** What members get on micro-lessons. Where the school doesn't say, they watch them free. */
  async getVipType(): Promise<number> {
    const address = path`api/app/vip/getVipType/${MICRO_LESSONS}`;
    const reply = await Http.get(address, {}, { isForLearners: true }).catch(() => null);
    return checkEmpty(reply) ? VipPrivilegeType.QUESTION : Number(reply);
  },

  getSmallPoint: async () =>
    listOf(MicroPointBean, await Http.get("api/app/smallCourse/smallPoint")),
};
