import {
  type Id,
  listOf,
  type PlainRecord,
  pageOf,
  plainToClass,
  readId,
  toRecord,
} from "../../core/beans";
import { Http } from "../../core/http/Http";
import type { HttpOptions } from "../../core/http/HttpClient";
import { path } from "../../core/http/path";
import {
  AreaBean,
  AttributeBean,
  GroupShareBean,
  type PlayBackProgress,
  SearchSuggestionBean,
  StoredFileBean,
  UploadedFileBean,
  UploadSignatureBean,
  WebRoomBean,
  WechatSignBean,
} from "./commonBeans";
import { UserInfoBean } from "./UserInfoBean";
import { withTextValues } from "./userAttributes";

/** The endpoints that no single feature owns. */

/** The room of a lesson; `type` is a `RoomTypeEnum` value. */
export interface RoomQuery {
  chapter_id: Id;
  periods_id: Id;
  type?: number;
  arrange_id?: Id;
  meeting_id?: Id;
}

/** A file as a browser gives it, or the record by which a phone names one. */
export type UploadFile = File | { uri: string; name: string; type: string };

const configAvailable = (name: string) => Http.get(`api/app/systemSet/available/${name}`);

export const CommonApi = {
  // Configuration and profile

  /** Takes the groups' names, separated by commas. */
  getConfigs: (groups: string) => Http.get(`api/app/config/${groups}`),
  configAvailable,
  oauthConfig: () => configAvailable("oauthConfig"),
  shareConfig: () => configAvailable("shareConfig"),

  getUserInfo: async (options?: HttpOptions) =>
    plainToClass(
      UserInfoBean,
      withTextValues(await Http.get("api/app/userInfo?", undefined, options)),
    ),

  /** `moduleType` is a `ModuleTypeEnum` value. */
  getAttrs: async (moduleType: number) =>
    listOf(AttributeBean, await Http.get(`api/app/attribute/${moduleType}`)),

  /** The areas in another one; 0 gives the provinces. */
  getArea: async (parentId: Id) =>
    listOf(AreaBean, await Http.get(path`api/app/sonArea/${parentId}`)),

  // SMS codes

  /** `extra` is the answer to a picture captcha. */
  sendSmsCode: (mobile: string, sms_type: string, extra: PlainRecord = {}) =>
    Http.postToChange("api/app/smsCode", { mobile, sms_type, ...extra }),
  sendChangeMobileSmsCode: () => Http.postToChange("api/app/user/changeMobile/code"),

  // Uploads. During a sign-in the options carry its pending token.

  async uploadImages(files: UploadFile[], options?: HttpOptions): Promise<UploadedFileBean[]> {
    if (files.length === 0) return [];
    const form = new FormData();
    for (const file of files) form.append("file[]", file as File);
    const request = Http.load("api/app/public/images").body(form).formData();
    return listOf(
      UploadedFileBean,
      await request.options({ showLoading: true, ...options }).post(),
    );
  },

  async uploadFile(file: UploadFile): Promise<UploadedFileBean> {
    const request = Http.load("api/app/public/file").body({ file }).formData();
    return plainToClass(UploadedFileBean, await request.options({ showLoading: true }).post());
  },

  getAppUploadSignNature: async (filename: string) =>
    plainToClass(UploadSignatureBean, await Http.get("api/app/upload/signature", { filename })),

  /** Sends a file straight to the storage host. */
  async postAppUploadFile(sign: UploadSignatureBean, file: UploadFile): Promise<StoredFileBean> {
    // The storage host wants the file last.
    const fields = {
      key: sign.dir,
      success_action_status: "200",
      OssAccessKeyId: sign.accessid,
      policy: sign.policy,
      signature: sign.signature,
      callback: sign.callback,
      file,
    };
    const request = Http.load(sign.host).body(fields).formData();
    return plainToClass(StoredFileBean, await request.options({ showLoading: true }).post());
  },

  // Search

  /** A page of what `type`, a `SearchType` value, names; its rows are read with that kind's bean. */
  getList: (page: number, type: number, keywords: string, courseType: Id = "") =>
    Http.get("/api/app/search", {
      type,
      // 0 is every kind.
      course_type: Number(courseType) ? courseType : undefined,
      keywords,
      page,
    }),

  async getSearchList(limit: number, page: number, keywords: string, course_type: Id = 1) {
    const query = { limit, page, course_type, keywords };
    return pageOf(SearchSuggestionBean, await Http.get("api/app/courseBasis", query));
  },

  async getSearchClassList(limit: number, page: number, keywords: string) {
    const query = { limit, page, keywords };
    return pageOf(SearchSuggestionBean, await Http.get("api/app/stateSchool/class/index", query));
  },

  // Favourites and comments

  /** Resolves to the favourite's id. `type` is 3 for a practice question, 7 for one of an exam. */
  AddCollect: async (question: { ques_id: Id; type: number }) =>
    readId(await Http.postToChange("api/app/collect", question)),
  cancelCollect: (id: Id, type: number) => Http.put(path`api/app/collect/cancel/${id}/${type}`),

  deleteComment: ({ type_name, id }: { type_name: string; id: Id }) =>
    Http.delete(path`/api/app/${type_name}/comment/${id}`),

  // Offers

  /** The poster that invites others to a group purchase. */
  groupShare: async (groupId: Id) =>
    plainToClass(GroupShareBean, await Http.get(path`api/app/spell/group/share/${groupId}`)),

  // Lessons and play

  /** Lessons and exams for the phone's calendar. */
  getLiveLessonCalendar: () => Http.get("api/app/appCalendar"),

  getAppStudentRoomCode: async ({ type = 1, ...room }: RoomQuery) =>
    toRecord(await Http.postToRead("api/app/appStudentRoomCode", { ...room, type })),

  /** The room of a one-to-one lesson, for the host. */
  getLiveRoomCode: async (id: Id) =>
    toRecord(await Http.get(path`api/app/oto/getLiveRoomCode/${id}/1`)),

  /** The same room, for a browser. */
  getWebLiveRoomCode: async (id: Id) =>
    plainToClass(WebRoomBean, await Http.get(path`api/app/oto/getLiveRoomCode/${id}/0`)),

  /** The room of a lesson, for a browser; refused while the learner may not enter. */
  async getPcRoomCode(courseId: Id, chapterId: Id, query: PlainRecord = {}) {
    const address = path`api/app/getPcRoomCode/course_id=${courseId}/chapter_id=${chapterId}`;
    return plainToClass(WebRoomBean, await Http.get(address, query));
  },

  getVideoParams: async (chapterId: Id, courseId: Id) =>
    toRecord(
      await Http.get(path`api/app/getPlayToken/chapter_id=${chapterId}/course_id=${courseId}`),
    ),

  /** Where the learner left a lesson, in seconds. */
  getStartTime: async (chapterId: Id) =>
    Number(await Http.get(path`api/app/video/time/${chapterId}`)) || 0,

  rememberVedioTime: (position: { chapter_id: Id; time: number; current_time: number }) =>
    Http.postToReport("api/app/remember/video/time", position),

  getAppCoursePlayBack: (progress: PlayBackProgress) =>
    Http.postToReport("api/app/course/playBack", progress),

  /** The signature with which the page of this address may set its card inside WeChat. */
  getWechatSign: async (url: string) =>
    plainToClass(WechatSignBean, await Http.postToRead("api/app/getWechatSign", { url })),
};
