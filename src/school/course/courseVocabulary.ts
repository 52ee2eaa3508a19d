/** The states of courses and lessons, and the events that refresh course pages. */

/** The state of a live or face-to-face lesson (`play_type`). */
export const PlayStatus = {
  NOT_START: 0,
  UN_START: 1,
  LOADING: 2,
  END: 3,
  END_PLAY_BACK: 4,
  END_NOT_ALLOW_PLAY_BACK: 5,
} as const;
export type PlayStatus = (typeof PlayStatus)[keyof typeof PlayStatus];

export const LivePlayStatusText: Record<number, string> = {
  [PlayStatus.NOT_START]: "未开始",
  [PlayStatus.UN_START]: "未开始",
  [PlayStatus.LOADING]: "进行中",
  [PlayStatus.END]: "已结束",
  [PlayStatus.END_PLAY_BACK]: "回放",
  [PlayStatus.END_NOT_ALLOW_PLAY_BACK]: "已结束",
};

export const FaceStatusText: Record<number, string> = {
  [PlayStatus.UN_START]: "未开始",
  [PlayStatus.LOADING]: "开课中",
  [PlayStatus.END]: "已结束",
  [PlayStatus.END_PLAY_BACK]: "已结束",
  [PlayStatus.END_NOT_ALLOW_PLAY_BACK]: "已结束",
};

/** What the buy button of a course offers. */
export const CourseBuyStatus = {
  BUY: 0,
  CONTINUE_BUY: 1,
  SELL_OUT: 2,
  JOIN_STUDY: 3,
  GO_STUDY: 4,
  /** Enrolment in a face-to-face course is over. */
  TIME_END: 5,
  VIP_FREE: 6,
  NO_SINGLE_SALE: 7,
  NO_SINGLE_SALE_GROUP: 8,
} as const;
export type CourseBuyStatus = (typeof CourseBuyStatus)[keyof typeof CourseBuyStatus];

export const CourseBuyStatusText: Record<number, string> = {
  [CourseBuyStatus.BUY]: "立即报名",
  [CourseBuyStatus.CONTINUE_BUY]: "立即续报",
  [CourseBuyStatus.SELL_OUT]: "已售罄",
  [CourseBuyStatus.JOIN_STUDY]: "加入学习",
  [CourseBuyStatus.GO_STUDY]: "立即学习",
  [CourseBuyStatus.TIME_END]: "立即报名",
  [CourseBuyStatus.VIP_FREE]: "会员免费",
  [CourseBuyStatus.NO_SINGLE_SALE]: "已售罄",
  [CourseBuyStatus.NO_SINGLE_SALE_GROUP]: "已售罄",
};

/** How long a course may be studied after it was bought. */
export const CourseValidType = { FOREVER: 1, END_TIME: 2, DAYS: 3 } as const;
export type CourseValidType = (typeof CourseValidType)[keyof typeof CourseValidType];

/** On sale, taken off sale, not yet on sale. */
export const CourseDetailStatusEnum = { ONSHELVES: 1, OFFSHELVES: 2, TOSTAYON: 3 } as const;
export type CourseDetailStatusEnum =
  (typeof CourseDetailStatusEnum)[keyof typeof CourseDetailStatusEnum];

/** Whether a course that was taken off sale may still be studied by its owner (`is_go_to_study`). */
export const IsGoToStudyEnum = { NO: 0, YES: 1 } as const;
export type IsGoToStudyEnum = (typeof IsGoToStudyEnum)[keyof typeof IsGoToStudyEnum];

/** Whether the learner's access to a course still holds (`valid_status`). */
export const ValidStatusEnum = { NOTYETDUE: 1, OVERDUE: 2 } as const;
export type ValidStatusEnum = (typeof ValidStatusEnum)[keyof typeof ValidStatusEnum];

/** With how many learners the lessons of a lesson-hour package are held. */
export const ClassLiveStatus = { OTO_CLASS: 1, OTD_CLASS: 2, GROUP_CLASS: 3 } as const;
export type ClassLiveStatus = (typeof ClassLiveStatus)[keyof typeof ClassLiveStatus];

export const ClassLiveStatusText: Record<number, string> = {
  [ClassLiveStatus.OTO_CLASS]: "一对一",
  [ClassLiveStatus.OTD_CLASS]: "一对多",
  [ClassLiveStatus.GROUP_CLASS]: "班课",
};

/** Where the lessons of a lesson-hour package are held. */
export const TeachingType = { ON_LINE: 1, FACE: 2 } as const;
export type TeachingType = (typeof TeachingType)[keyof typeof TeachingType];

export const TeachingTypeText: Record<number, string> = {
  [TeachingType.ON_LINE]: "线上直播",
  [TeachingType.FACE]: "线下面授",
};

export const PackageCourseBuyState = { BUY: 1, HAS_BUY: 2, SELL_OUT: 3 } as const;
export type PackageCourseBuyState =
  (typeof PackageCourseBuyState)[keyof typeof PackageCourseBuyState];

export const PackageCourseBuyStateText: Record<number, string> = {
  [PackageCourseBuyState.BUY]: "立即报名",
  [PackageCourseBuyState.HAS_BUY]: "已报名",
  [PackageCourseBuyState.SELL_OUT]: "已售罄",
};

/** The course detail page reloads. */
export const COURSEDETAILKEY = "courseDetailKey";
/** The course lists among the tabs reload. */
export const COURSE_LIST_KEY = "COURSE_LIST_KEY";

declare module "../../core/events/EventListenerHelper" {
  interface Events {
    [COURSEDETAILKEY]: boolean | undefined;
    [COURSE_LIST_KEY]: boolean | undefined;
  }
}
