import {
  beanList,
  type Id,
  noFile,
  noId,
  numberOrNone,
  pageOf,
  plainToClass,
} from "../../core/beans";
import { Http } from "../../core/http/Http";
import { path } from "../../core/http/path";

/** What a lesson can be praised for. */
class MarkTagBean {
  id = noId();
  title = "";
}

class TeacherCommentBean {
  content = "";
}

/** A lesson with one teacher that the learner has booked. */
export class AppointmentRecordBean {
  id = noId();
  teacher_id = noId();
  course_time = "";
  avatar = noFile();
  nickname = "";
  /** In minutes. */
  chapter_time = 0;
  course_tips = "";
  /** 1 when there is a handout. */
  file_status = 0;
  file_url = noFile();
  file_name = "";
  preview_url = noFile();
  /** What the teacher says of the learner; empty without one. */
  comment_info = new TeacherCommentBean();
  teaching_assistant_id = noId();
  /** 1 when the assistant can be written to. */
  teaching_assistant_show = 0;
  teaching_assistant_link = "";
  /** In Unix seconds. */
  cancel_at = 0;

  /** The id of the learner's rating, none before there is one. */
  is_comment = numberOrNone();
  // Only `otoCommentInfo` brings the rest. The learner's own part of it is empty before there is a rating.
  teacher_name = "";
  grade = 0;
  content = "";
  tag = beanList(MarkTagBean);
}

/** The rating as the learner gave it; `tag_id` joins the ids of the tags with commas. */
export class GivenMarkBean {
  grade = 0;
  content = "";
  tag_id = "";
}

interface NewMark extends GivenMarkBean {
  teacher_id: Id;
  oto_course_id: Id;
  user_id: Id;
}

export const AppointmentRecordApi = {
  /** `type` is 1 for lessons to come, 2 for those held and 3 for cancelled ones. */
  getList: async (query: { page: number; limit: number; type: number }) =>
    pageOf(AppointmentRecordBean, await Http.postToRead("api/app/oto/myInviteCourse/index", query)),

  /** What the learner has to confirm before the lesson is cancelled. */
  askToCancel: async (id: Id) =>
    String((await Http.get(path`api/app/oto/cancelInvite/${id}/1`)) ?? ""),
  cancel: (id: Id) => Http.getToChange(path`api/app/oto/cancelInvite/${id}/0`),

  sendMark: (mark: NewMark) =>
    Http.postToChange("api/app/oto/comment/send", { comment_id: 0, ...mark }),
  /** The mark that the learner has given: the school takes and gives it on one path. */
  getMark: async (comment_id: Id) =>
    plainToClass(
      GivenMarkBean,
      await Http.postToRead("api/app/oto/comment/send", { comment_id, tag_id: "" }),
    ),

  /** A lesson with all that its rating needs; what is `known` of it the school may leave out. */
  otoCommentInfo: async (known: Pick<AppointmentRecordBean, "id">) =>
    plainToClass(
      AppointmentRecordBean,
      await Http.get(path`api/app/oto/comment/info/${known.id}`),
      known,
    ),
};
