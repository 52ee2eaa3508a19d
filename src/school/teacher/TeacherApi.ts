import { type Id, pageOf, plainToClass } from "../../core/beans";
import { Http } from "../../core/http/Http";
import { path } from "../../core/http/path";
import { CourseItemBean } from "../course/courseBeans";
import { ConsultBean, ExtraBean, readConsultPage } from "./consultBeans";
import { TeacherItemBean } from "./TeacherItemBean";
import { readHead, readReviews, TeacherDetailBean } from "./teacherBeans";

interface TeacherQuery {
  page: number;
  /** An attribute value, or several divided by commas; 0 for all. */
  attr_val_id?: Id;
  /** The floor of the home page whose teachers are listed. */
  recommend?: Id;
}

/** Teachers, and what learners ask them. */
export const TeacherApi = {
  getTeacherHeadInfo: async (id: Id) => readHead(await Http.get(path`api/app/teacher/${id}`), id),

  getTeacherDetailInfo: async (id: Id) =>
    plainToClass(TeacherDetailBean, await Http.get(path`api/app/teacher/info/${id}`)),

  getMainCourse: async (page: number, teacher_id: Id) =>
    pageOf(
      CourseItemBean,
      await Http.postToRead("api/app/teacher/mainCourse", { teacher_id, page }),
    ),

  /** The reviews of lesson hours come on one page, those of paid lessons on several. */
  getCommentList: async (teacher_id: Id, page = 1) =>
    readReviews(await Http.postToRead("api/app/teacher/comment", { teacher_id, page })),

  getTeacherList: async ({ page, attr_val_id, recommend }: TeacherQuery) =>
    pageOf(
      TeacherItemBean,
      await Http.get("api/app/teacher/search/attrs", {
        page,
        attr_val_id: attr_val_id || "",
        recommend: recommend || "",
      }),
    ),

  /** The learner's own questions; `is_recover` is "0" for all, "1" for those that wait, "2" for the answered. */
  getMyConsult: async (page: number, is_recover: string) =>
    pageOf(ConsultBean, await Http.get("api/app/user/myConsult", { page, is_recover })),

  getConsultTotal: async () =>
    plainToClass(ExtraBean, await Http.get("api/app/user/myConsultTotal")),

  /** What a teacher was asked; `is_my` "1" leaves the learner's own. */
  getTeacherConsult: async (page: number, teacher_id: Id, is_my: string) =>
    readConsultPage(await Http.get("api/app/teacher/consult/index", { teacher_id, page, is_my })),

  /** A question as it stands now. */
  async findConsult({ id, teacher_id }: ConsultBean): Promise<ConsultBean | undefined> {
    for (let page = 1; ; page++) {
      const { list, limit, total, last_page } = await TeacherApi.getTeacherConsult(
        page,
        teacher_id,
        "0",
      );
      const found = list.find((consult) => consult.id === id);
      // Some schools count the pages, others what they hold.
      const pages = last_page || (limit ? total / limit : 1);
      if (found || page >= pages) return found;
    }
  },

  /** Votes for a question, or takes the vote back. Both are the same request: a second one undoes the first, if that comes late. */
  updateUpvoteStatus: (id: Id, isUpvoted: boolean) =>
    Http.getToAdd("api/app/teacher/consult/upvoteStatus", { id }, { identity: [id, isUpvoted] }),

  deleteTeacherConsult: (id: Id) => Http.delete(path`api/app/teacher/consult/userDelete/${id}`),

  addTeacherConsult: (teacher_id: Id, title: string, details: string) =>
    Http.post("api/app/teacher/consult/addConsult", { teacher_id, title, details }),
};
