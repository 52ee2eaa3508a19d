import { listOf, plainToClass } from "../beans";
import { Http } from "../http/Http";
import {
  ClockInPosterBean,
  ClockInShareBean,
  ShareCodeBean,
  ShareContentBean,
  ShareTemplateBean,
} from "./shareBeans";

type Id = number | string;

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

/** Ids may come from links; each must stay one part of its path. */
const part = (value: Id) => encodeURIComponent(value);

/** What sharing asks of the school. A `source` of 1 is a share that earns the learner a commission. */
export const ShareApi = {
  contentShare: async (id: Id, source = 0, type = 0, url = "") =>
    plainToClass(
      ShareContentBean,
      await Http.get(`api/app/share/content/${part(id)}`, { source, type, url }),
    ),

  courseShare: async (id: Id, source = 0) =>
    plainToClass(ShareContentBean, await Http.get(`api/app/share/${part(id)}`, { source })),

  clockInShare: async (id: Id, source = 0) =>
    plainToClass(
      ShareContentBean,
      await Http.get(`api/app/clockIn/app/share/content/${part(id)}`, { source }),
    ),

  // Posters

  getShareTemplateList: async () =>
    listOf(ShareTemplateBean, await Http.get("api/app/shareTemplate/list")),

  loadShareTemplateCode: async (url = "") =>
    plainToClass(ShareCodeBean, await Http.post("api/app/getBase64", { url })),

  clockInPosters: async (id: Id) =>
    plainToClass(ClockInShareBean, await Http.get(`api/app/clockIn/share/poster/${part(id)}`)),

  clockInTakeInfo: async (id: Id) =>
    plainToClass(ClockInPosterBean, await Http.get(`/api/app/clockIn/take/info/${part(id)}`)),
};
