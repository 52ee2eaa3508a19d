import { toRecord } from "../../core/beans";
import type { PictureKey } from "../../core/pictures/images";
import { globalStore } from "../globalStore";
import { ShopType } from "../order/orderVocabulary";
import {
  ClassLiveStatusText,
  CourseDetailStatusEnum,
  PlayStatus,
  ValidStatusEnum,
} from "./courseVocabulary";
import { NewCourseTypeEnum, PeriodTypeEnum } from "./periodVocabulary";

/** Questions about the kind and state of a course or lesson, and the labels that follow from them. */

const LIVE: number[] = [
  PeriodTypeEnum.BIG_CLASS,
  PeriodTypeEnum.SMALL_CLASS,
  PeriodTypeEnum.PUBLIC_CLASS,
  PeriodTypeEnum.OTO_CLASS,
  PeriodTypeEnum.GROUP_CLASS,
  PeriodTypeEnum.MULTIPLE_CLASS,
];

export const isLive = (type: PeriodTypeEnum) => LIVE.includes(type);
export const isFace = (type: PeriodTypeEnum) => type === PeriodTypeEnum.FACE_CLASS;
export const isVideo = (type: PeriodTypeEnum) => type === PeriodTypeEnum.VIDEO_CLASS;
export const isAudio = (type: PeriodTypeEnum) => type === PeriodTypeEnum.AUDIO_CLASS;
export const isImgTxt = (type: PeriodTypeEnum) => type === PeriodTypeEnum.PICTURE_CLASS;
export const isPublic = (type: PeriodTypeEnum) => type === PeriodTypeEnum.PUBLIC_CLASS;
export const isOto = (type: PeriodTypeEnum) => type === PeriodTypeEnum.OTO_CLASS;
export const isSmallGroup = (type: PeriodTypeEnum) =>
  isOto(type) || type === PeriodTypeEnum.SMALL_CLASS;
export const isDoubleTeacher = (type: PeriodTypeEnum) =>
  type === PeriodTypeEnum.DOUBLE_TEACHER_CLASS;
export const isMultipleCourse = (type: PeriodTypeEnum) => type === PeriodTypeEnum.MULTIPLE_CLASS;

export const isClassCourse = (type: NewCourseTypeEnum) => type === NewCourseTypeEnum.CLASS_COURSE;
export const isPublicCourse = (type: NewCourseTypeEnum) => type === NewCourseTypeEnum.PUBLIC_COURSE;

export const isStudyPlayBackEnd = (status: number) => status === PlayStatus.END_PLAY_BACK;
export const showStudyPlayBackView = (status: number) =>
  status >= PlayStatus.END && status <= PlayStatus.END_NOT_ALLOW_PLAY_BACK;

/** Takes the `valid_status` of a course that the learner owns. */
export const haveExpriateStudyCourse = (validStatus: number) =>
  validStatus === ValidStatusEnum.OVERDUE;

/** Takes `type`, `class_type` and `class_name` of an entry of the study calendar. */
export const isClassGroundFace = (
  type: number | null | undefined,
  classType: number,
  className: string,
) => Boolean((type && type !== 3 && classType === 2) || className);

export const getClassPackageTypeName = (type: number) => ClassLiveStatusText[type];

type Badge = [title: string, icon: PictureKey];

const NOT_STARTED: Badge = ["未开始", "module_study_ic_course_status_unstart"];
const ENDED: Badge = ["已结束", "module_study_ic_course_status_end"];

const LIVE_BADGES: Record<number, Badge> = {
  [PlayStatus.UN_START]: NOT_STARTED,
  [PlayStatus.LOADING]: ["直播中", "module_study_ic_course_live_loading"],
  [PlayStatus.END]: ENDED,
  [PlayStatus.END_PLAY_BACK]: ["回放", "module_study_play_back_icon"],
  [PlayStatus.END_NOT_ALLOW_PLAY_BACK]: ENDED,
};

const FACE_BADGES: Record<number, Badge> = {
  [PlayStatus.UN_START]: NOT_STARTED,
  [PlayStatus.LOADING]: ["开课中", "module_study_ic_course_live_loading"],
  [PlayStatus.END]: ENDED,
  [PlayStatus.END_PLAY_BACK]: ENDED,
  [PlayStatus.END_NOT_ALLOW_PLAY_BACK]: ENDED,
};

function badge(periodsType: number, playType: number): Badge | undefined {
  if (isLive(periodsType)) return LIVE_BADGES[playType];
  return isFace(periodsType) ? FACE_BADGES[playType] : undefined;
}

/** The state of a lesson as its row shows it; empty for a lesson without a badge. */
export const getPlayTypeTitle = (periodsType: number, playType: number): string =>
  badge(periodsType, playType)?.[0] ?? "";

export const getPlayTypeIcon = (periodsType: number, playType: number): PictureKey | undefined =>
  badge(periodsType, playType)?.[1];

/** How many people, as cards show it: "9999人", "1.2万人+". */
export function getPersonNumber(count: number): string {
  if (count < 10000) return `${count}人`;
  return `${(count / 10000).toFixed(1).replace(".0", "")}万人+`;
}

/** The kinds of courses that the school has switched on, under the school's names for them. */
export function OpenCourseType(): { id: number; text: string }[] {
  const { course_open, course_name } = globalStore.configStore.commonSetting();
  const names = toRecord(course_name);
  return Object.entries(toRecord(course_open))
    .filter(([, isOpen]) => isOpen === 1)
    .map(([type]) => ({
      id: Number(type),
      text: String(names[type] || ShopType[Number(type)] || ""),
    }));
}

/** What was taken off sale, or isn't on sale yet. */
export const isOffSale = (status: number): boolean =>
  status === CourseDetailStatusEnum.OFFSHELVES || status === CourseDetailStatusEnum.TOSTAYON;
