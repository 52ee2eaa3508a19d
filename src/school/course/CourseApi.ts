/*
 * Fetches the catalogue from the school's API and turns loose JSON into beans, so that callers can
 * rely on defaults and on the beans' methods. Each method makes a single request and keeps nothing
 * between calls. Paged replies go through pageOf, plain lists through listOf, and single records
 * through recordOf, which also receives the id that was asked for. An id that is part of an
 * address passes through the `path` tag, while other parameters travel as query or body.
 */
import {
  type Id,
  isRecord,
  listOf,
  type PlainRecord,
  pageOf,
  plainToClass,
  recordOf,
  toRecord,
} from "../../core/beans";
import { Http } from "../../core/http/Http";
import { path } from "../../core/http/path";
import { CommentBean } from "../common/CommentBean";
import { GroupBuyInfoBean } from "../group/groupBeans";
import { CertificateBean } from "./CertificateBean";
import { CourseInfoBean } from "./CourseInfoBean";
import { ClassPackageBean, CourseItemBean, CoursePackageBean } from "./courseBeans";
import {
  ClassifyBean,
  ClassPackageDetailBean,
  type ClassPackageFilter,
  CourseDetailResponse,
  DiscountBean,
  DiscountDetailBean,
  GradeBean,
  PackageCourseDetailBean,
  ShopDisCountBean,
  SubjectBean,
} from "./offerBeans";
import { ChapterBean, type Outline, PeriodBean } from "./outlineBeans";

/** The catalogue: courses, packages, and what they cost together. */
export const CourseApi = {
  // Courses

  getCourseList: async (query: PlainRecord = {}) =>
    pageOf(CourseItemBean, await Http.get("api/app/courseBasis", query)),

  async courseDetail(id: Id): Promise<CourseDetailResponse> {
    const reply = toRecord(await Http.get(path`api/app/courseInfo/basis_id=${id}`));
    // The nested `info` is converted on its own, with the requested id at hand, and Object.assign
    // then puts it over whatever plainToClass left in that field. Callers can therefore use
    // methods such as isStudyEnable on it.
    const info = recordOf(CourseInfoBean, reply.info, { id });
    return Object.assign(plainToClass(CourseDetailResponse, reply), { info });
  },

  async courseChapter(id: Id): Promise<Outline> {
    const reply = await Http.postToRead("api/app/courseChapter", { id });
    // The same endpoint answers with chapters or with bare lessons, and the first row decides for
    // the whole list. [{ id: 1, child: [] }] gives one chapter and no periods, since the key alone
    // counts; [{ id: 1 }] gives one period and no chapters. An empty reply is treated as lessons,
    // so one of the two lists is empty in every case.
    const hasChapters = Array.isArray(reply) && isRecord(reply[0]) && "child" in reply[0];
    return {
      chapters: hasChapters ? listOf(ChapterBean, reply) : [],
      periods: hasChapters ? [] : listOf(PeriodBean, reply),
    };
  },

  courseComment: async (id: Id, page: number) =>
    pageOf(CommentBean, await Http.postToRead("api/app/courseComment", { id, page })),

  getCourseCertificate: async (id: Id) =>
    listOf(
      CertificateBean,
      await Http.get(path`api/app/cert/course/${id}`, {}, { isForLearners: true }),
    ),

  // Offers

  spellGroupInfo: async (id: Id) =>
    plainToClass(GroupBuyInfoBean, await Http.get(path`api/app/spellGroupInfo/${id}/course`)),

  /** The flash sale of a course (1) or a class (2). */
  getShopDisCount: async (shop_type: "1" | "2", id: Id) =>
    plainToClass(
      ShopDisCountBean,
      await Http.get("api/app/discountActivity/getShopDisCount", {
        shop_type,
        shop_id: String(id),
      }),
    ),

  /** The joint enrolments that a course takes part in. */
  unionDiscount: async (course_basis_id: Id) =>
    listOf(DiscountBean, await Http.get("api/app/discount/course/discounts/", { course_basis_id })),

  /** The courses of a joint enrolment. */
  discountDetail: async (id: Id, course_basis_id: Id) =>
    listOf(
      DiscountDetailBean,
      await Http.get(path`api/app/discount/course/discounts/${id}`, { course_basis_id }),
    ),

  // Packages of courses

  coursePackageList: async (courseId: Id) =>
    listOf(CoursePackageBean, await Http.get(path`api/app/packageCourse/info/${courseId}`)),

  packageCourseClassify: async () =>
    listOf(ClassifyBean, await Http.get("api/app/packageCourseClassify/index")),

  coursePackageFilterList: async (query: PlainRecord = {}) =>
    pageOf(CoursePackageBean, await Http.get("api/app/packageCourse", query)),

  packageCourseDetail: async (id: Id) =>
    recordOf(PackageCourseDetailBean, await Http.get(path`api/app/packageCourse/${id}`), { id }),

  // Packages of lesson hours

  async classPackFilter(): Promise<ClassPackageFilter> {
    const { courseClassify, grades, subjects } = toRecord(
      await Http.get("api/app/classpack/screen"),
    );
    // A filter that the reply lacks gets no key at all, rather than an empty list. An empty array
    // is truthy, so it does keep its key.
    return {
      ...(courseClassify ? { courseClassify: listOf(ClassifyBean, courseClassify) } : {}),
      ...(grades ? { grades: listOf(GradeBean, grades) } : {}),
      ...(subjects ? { subjects: listOf(SubjectBean, subjects) } : {}),
    };
  },

  classPackageList: async (query: PlainRecord = {}) =>
    pageOf(ClassPackageBean, await Http.get("api/app/classpack/packlist/index", query)),

  classPackageDetail: async (id: Id) =>
    recordOf(ClassPackageDetailBean, await Http.get(path`api/app/classpack/packdetail/${id}`), {
      id,
    }),

  /** The agreement that a buyer accepts, as HTML. */
  async getPackageTreatyContent(): Promise<string> {
    const reply = await Http.get("/api/app/config/class_pack_contract");
    // A missing or null text becomes "", so the result can be shown without a check.
    return String(toRecord(reply).class_pack_contract ?? "");
  },

  /** Whether buyers must accept it. */
  async getPackageOpen(): Promise<boolean> {
    const reply = await Http.get("/api/app/config/class_pack_open");
    // Comparing as text accepts both 1 and "1". A missing setting turns into "undefined" and so
    // counts as not required.
    return String(toRecord(reply).class_pack_open) === "1";
  },

  /** The address behind a short link. */
  async getShortUrl(code: string): Promise<string> {
    // Gives "" when the reply names no address, so callers have to check before they open it.
    return String(toRecord(await Http.get(path`api/app/short/${code}`)).origin_url ?? "");
  },
};
