/*
 * Fetches what a share shows and the parts from which a poster is made. Each method waits for the
 * server's answer and turns it into a bean, so callers get typed fields; a rejected request passes
 * on to them, as nothing here catches it.
 */
import { type Id, listOf, plainToClass } from "../../core/beans";
import { Http } from "../../core/http/Http";
import { path } from "../../core/http/path";
import {
  ClockInPosterBean,
  ClockInShareBean,
  ShareCodeBean,
  ShareContentBean,
  ShareTemplateBean,
} from "./shareBeans";

/** What `contentShare` shares. */
export const ShareContentType = {
  GOODS: 1,
  DOCUMENT: 2,
  NEWS: 3,
  POST: 4,
  TEACHER: 5,
  CLASS_PACKAGE: 6,
  PACKAGE_COURSE: 7,
  CLASS: 9,
  LESSON: 10,
} as const;

/** What sharing asks of the school. A `source` of 1 is a share that earns the learner a commission. */
export const ShareApi = {
  // `type` takes a value of `ShareContentType`; left out, it is sent as 0, which is none of them.
  contentShare: async (id: Id, source = 0, type = 0, url = "") =>
    plainToClass(
      ShareContentBean,
      await Http.get(path`api/app/share/content/${id}`, { source, type, url }),
    ),

  courseShare: async (id: Id, source = 0) =>
    plainToClass(ShareContentBean, await Http.get(path`api/app/share/${id}`, { source })),

  clockInShare: async (id: Id, source = 0) =>
    plainToClass(
      ShareContentBean,
      await Http.get(path`api/app/clockIn/app/share/content/${id}`, { source }),
    ),

  // Posters

  getShareTemplateList: async () =>
    listOf(ShareTemplateBean, await Http.get("api/app/shareTemplate/list")),

  loadShareTemplateCode: async (url = "") =>
    plainToClass(ShareCodeBean, await Http.postToRead("api/app/getBase64", { url })),

  clockInPosters: async (id: Id) =>
    plainToClass(ClockInShareBean, await Http.get(path`api/app/clockIn/share/poster/${id}`)),

  // The page card of a challenge reads a title and picture from this endpoint; the bean here
  // declares only `poster_img`.
  clockInTakeInfo: async (id: Id) =>
    plainToClass(ClockInPosterBean, await Http.get(path`/api/app/clockIn/take/info/${id}`)),
};
