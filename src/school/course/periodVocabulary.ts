/**
 * The kinds of lessons and of courses. They share their numbers: 3 is a small class as a lesson, and a public course as
 * a course. They are enums so that the compiler refuses one in place of the other.
 */

/** The kind of a lesson (`periods_type`); some course records carry it in `course_type` too. */
export enum PeriodTypeEnum {
  ALL = 0,
  OTO_CLASS = 1,
  BIG_CLASS = 2,
  SMALL_CLASS = 3,
  PUBLIC_CLASS = 4,
  VIDEO_CLASS = 5,
  FACE_CLASS = 7,
  AUDIO_CLASS = 8,
  SYSTEM_CLASS = 9,
  PICTURE_CLASS = 10,
  VIP_CLASS = 11,
  GROUP_CLASS = 15,
  DOUBLE_TEACHER_CLASS = 16,
  MULTIPLE_CLASS = 22,
}

export const PeriodType: Record<number, string> = {
  [PeriodTypeEnum.ALL]: "全部",
  [PeriodTypeEnum.OTO_CLASS]: "计费约课",
  [PeriodTypeEnum.BIG_CLASS]: "直播课",
  [PeriodTypeEnum.SMALL_CLASS]: "直播课",
  [PeriodTypeEnum.PUBLIC_CLASS]: "直播课",
  [PeriodTypeEnum.VIDEO_CLASS]: "点播课",
  [PeriodTypeEnum.FACE_CLASS]: "面授课",
  [PeriodTypeEnum.AUDIO_CLASS]: "点播课",
  [PeriodTypeEnum.SYSTEM_CLASS]: "系统课",
  [PeriodTypeEnum.PICTURE_CLASS]: "图文课",
  [PeriodTypeEnum.VIP_CLASS]: "会员课",
  [PeriodTypeEnum.GROUP_CLASS]: "分组课",
  [PeriodTypeEnum.DOUBLE_TEACHER_CLASS]: "线上双师课",
  [PeriodTypeEnum.MULTIPLE_CLASS]: "综合课",
};

/** The kind of a course, as the catalogue, the search and the home page use it. */
export enum NewCourseTypeEnum {
  ALL = 0,
  COMMON_COURSE = 1,
  CLASS_COURSE = 2,
  PUBLIC_COURSE = 3,
  BILLING_COURSE = 4,
  EBOOK_TYPE = 22,
}
