import { type Id, listOf, type PlainRecord, pageOf, plainToClass } from "../../core/beans";
import { Http } from "../../core/http/Http";
import { path } from "../../core/http/path";
import {
  ArrangeClassBean,
  ArrangeCommentBean,
  ArrangedLessonBean,
  ChatListBean,
  ContractOutlineBean,
  PackageContractBean,
  PackageTabBean,
  ScheduleTabBean,
} from "./scheduleBeans";

/** A lesson of the learner; `type` is that of `arrangeKind`. */
interface Seat {
  type: number;
  student_times_id: Id;
}

/** Lessons arranged out of lesson-hour packages: one to one, one to many and in classes. */
export const ScheduleApi = {
  getScheduleTab: async () =>
    plainToClass(ScheduleTabBean, await Http.get("api/app/arrange/contract/tab/show")),
  getCoursePackageTab: async () =>
    plainToClass(PackageTabBean, await Http.get("api/app/arrange/contract/type")),
  getArrangeClass: async () => listOf(ArrangeClassBean, await Http.get("api/app/arrange/class")),

  getArrangeList: async (query: PlainRecord = {}) =>
    pageOf(ArrangedLessonBean, await Http.get("api/app/arrange/list", query)),
  getArrangePeriods: async (query: PlainRecord = {}) =>
    pageOf(PackageContractBean, await Http.get("api/app/arrange/periods", query)),
  getContractItemChapters: async (contractId: Id) =>
    plainToClass(
      ContractOutlineBean,
      await Http.get(path`api/app/arrange/contractItem/chapters/${contractId}`),
    ),

  getCommentPeriods: async (seat: Seat) =>
    plainToClass(ArrangeCommentBean, await Http.get("api/app/arrange/evaluate", { ...seat })),
  commentPeriods: (comment: Seat & { s_remark: string }) =>
    Http.post("api/app/arrange/evaluate", comment),

  onLeave: (seat: Seat) => Http.post("api/app/arrange/leave", seat),

  getChatList: async (id: Id = 0, user_id: Id = 0) =>
    plainToClass(
      ChatListBean,
      await Http.get(path`api/app/arrange/chatList/${id}`, { id, user_id }),
    ),
  submitChatInfo: (
    id: Id,
    user_id: Id,
    chat_content = "",
    pictures: readonly { file_name: string; file_url: string }[] = [],
  ) =>
    Http.post(path`api/app/arrange/chatList/save/${id}`, {
      id,
      user_id,
      chat_content,
      img_url: JSON.stringify(pictures),
    }),
  delete: (recordId: Id) => Http.delete(path`api/app/arrange/chatList/delete/${recordId}`),
};
