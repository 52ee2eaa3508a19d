/*
 * Asks the school about arranged lessons and turns its replies into beans, so that callers don't
 * handle raw records. Most calls are one request and one conversion; the messages about a lesson
 * also need their fields renamed, on the way in and on the way out.
 */
import {
  type Id,
  isRecord,
  listOf,
  type PlainRecord,
  pageOf,
  plainToClass,
  toRecord,
} from "../../core/beans";
import { Http } from "../../core/http/Http";
import { path } from "../../core/http/path";
import {
  type CommunicateDraft,
  CommunicateInfoBean,
  CommunicateRecordBean,
  type Communication,
  type SentFile,
} from "../appointment/CommunicateApi";
import { ArrangedLessonBean } from "./ArrangedLessonBean";
import {
  ArrangeClassBean,
  ArrangeCommentBean,
  ChatFileBean,
  ContractOutlineBean,
  PackageContractBean,
  PackageTabBean,
  ScheduleTabBean,
} from "./scheduleBeans";

/** The learner's place in a lesson; `type` is that of `arrangeKind`. */
export interface Seat {
  type: Id;
  student_times_id: Id;
}

/**
 * The school's `file_name` and `file_url` become `name` and `path`; `submitChatInfo` turns them
 * back.
 */
const filesOf = (list: unknown): SentFile[] =>
  listOf(ChatFileBean, list).map(({ file_name: name, file_url: path }) => ({ name, path }));

/**
 * The three fields are assigned after the conversion, so they replace whatever it left under the
 * same names. A message without text gets "" rather than "null" or "undefined".
 */
const readRecord = (value: PlainRecord): CommunicateRecordBean =>
  Object.assign(plainToClass(CommunicateRecordBean, value), {
    content: String(value.chat_content ?? ""),
    pictures: filesOf(value.img_url),
    files: filesOf(value.file),
  });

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
  // Goes to the address that `getCommentPeriods` reads, but carries the learner's remark alone;
  // the teacher's is only read here.
  commentPeriods: (comment: Seat & { s_remark: string }) =>
    Http.postToChange("api/app/arrange/evaluate", comment),

  // `askForLeave` waits for this before it reports success, so a refusal has to reach it as a
  // rejection.
  onLeave: (seat: Seat) => Http.postToChange("api/app/arrange/leave", seat),

  // The id goes into both the path and the query. If `communicate` is no array there are no
  // records, and entries that aren't records are dropped before `readRecord` reads their fields.
  async getChatList(id: Id = 0, user_id: Id = 0): Promise<Communication> {
    const reply = toRecord(await Http.get(path`api/app/arrange/chatList/${id}`, { id, user_id }));
    const { communicate } = reply;
    return {
      base_info: plainToClass(CommunicateInfoBean, reply.base_info),
      records: Array.isArray(communicate) ? communicate.filter(isRecord).map(readRecord) : [],
    };
  },
  // The pictures travel as JSON text within the body: one named a.png at /u/a.png is sent as
  // [{"file_name":"a.png","file_url":"/u/a.png"}], and no pictures as [].
  submitChatInfo: (id: Id, user_id: Id, { text, images }: CommunicateDraft) =>
    Http.post(path`api/app/arrange/chatList/save/${id}`, {
      id,
      user_id,
      chat_content: text,
      img_url: JSON.stringify(
        images.map(({ name: file_name, path: file_url }) => ({ file_name, file_url })),
      ),
    }),
  // Takes the id of a single message, not that of the lesson as the two calls above do.
  delete: (recordId: Id) => Http.delete(path`api/app/arrange/chatList/delete/${recordId}`),
};
