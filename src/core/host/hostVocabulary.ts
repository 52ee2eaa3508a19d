/** The words that the app and its native host share. */

/** Pages of the host. */
export const NATIVE_PATH = {
  DOWNLOAD_PATH: "download/my_downloaded",
  GOLD_PATH: "gold/my_gold",
  LIBRARY_DETAIL_PATH: "library/detail",
  /** Takes `uri` and, optionally, `title`. */
  PREVIEW_DETAIL_PATH: "preview/detail",
} as const;

export const DOWNLOAD_ROOM_TYPE = {
  SMALL_ROOM_DOWNLOAD: "SmallDownload",
  BIG_ROOM_DOWNLOAD: "BigDownload",
  NORMAL_ROOM_DOWNLOAD: "NormalDownload",
} as const;

export const DOWNLOAD_FILE_TYPE = {
  /** Lesson videos and playbacks. */
  SVL_COURSEPLAYBACK_FILE: "SVLCommonFile",
  /** Material of lesson-hour packages and of the schedule. */
  SVL_COURSE_PACKAGE_FILE: "SVLCoursePackageFile",
  /** Courseware of a class. */
  SVL_CLASSWARE_FILE: "SVLClassWareFile",
  /** Handouts of one-to-one lessons. */
  SVL_OTO_COURSEWARE_FILE: "SVLOTOCourseWareFile",
  /** Attachments of video courses. */
  SVL_VIDEO_COURSE_FILE: "SvlVideoCourseFile",
} as const;

/** The keys of a video download; the host's download events carry them too. */
export const DOWNLOAD_USER_INFO = {
  SVL_COURSE_ID: "SVLCourseID",
  SVL_COURSE_TITLE: "SVLCourseTitle",
  SVL_COURSE_CHAPTER_TITLE: "SVLCourseChapterTitle",
  SVL_COURSE_CLASSIFY_TITLE: "SVLCourseClassifyTitle",
  SVL_COURSE_PERIOD_TITLE: "SVLCoursePeriodTitle",
  SVL_COURSE_TYPE: "SVLCourseType",
  SVL_CHAPTER_ID: "SVLChapterId",
  SVL_COURSE_PERIOD_ID: "SVLPeriodId",
  SVL_DOWNLOAD_VIDEO_ID: "SVLDownloadVideoId",
  SVL_ROOM_TYPE: "SVLRoomType",
  SVL_COURSE_VALIABLE_TIME: "SVLCourseValiabeTime",
  SVL_COURSE_COVER: "SVLCourseCover",
  SVL_COURSEPACKAGE_FILE_NAME: "SVLCoursePackageFileName",
  SVL_FILE_CLASSIFY: "SVLFileClassify",
} as const;

/** Where something is shared to; the first and third are also the platforms of an outside sign-in. */
export const SharePlatForm = {
  WX: 0,
  WX_CIRCLE: 1,
  QQ: 2,
  QZONE: 3,
  GENERATE: 4,
  LINK: 5,
} as const;
export type SharePlatForm = (typeof SharePlatForm)[keyof typeof SharePlatForm];

export const ShareStatus = { SUCCESS: 1, CANCEL: 2, ERROR: 3 } as const;

export const ShareType = { WEB: 0, IMAGE: 1 } as const;

export interface ShareRecord {
  scene: SharePlatForm;
  title: string;
  desc: string;
  url: string;
  thumbImage: string;
  /** The picture itself, when a picture is shared. */
  image?: string;
}

/** Events of the Android host's player. */
export const AndroidVideoUtil = {
  KEY_LANDSCAPE_SCREEN: "key_landscape_screen",
  KEY_PLAYER_STATUS_CHANGE: "key_player_status_change",
  KEY_PLAYER_PROGRESS_CHANGE: "key_player_progress_change",
  KEY_PLAYER_LOCK_SCREEN: "key_player_lock_screen",
  KEY_PLAYER_CLOSE_WINDOW: "key_player_close_window",
  KEY_PLAYER_STATUS_VIDEO: "key_player_status_video",
  KEY_FACE_CERTIFICATION_RESULT: "key_face_certification_result",
  KEY_PLAYER_CLOSE_VIDEO: "key_player_close_video",
} as const;

/** The card that WeChat shows for a forwarded page of the web build. */
export const ShareWxType = {
  /** The site's own title, text and logo. */
  NORMAL: 1,
  SPECIFY: 2,
} as const;

export interface ShareWxCard {
  share_type: (typeof ShareWxType)[keyof typeof ShareWxType];
  web_title?: string;
  web_description?: string;
  mobile_logo?: string;
}

/** Events that the native host emits. */
export const UploadRecordConsts = {
  FLOAT_PLAY_STATUS: "floatVideoPlayStatus",
  FLOAT_PLAY_PROGRESS: "floatVideoPlayProgress",
  PUSH_MESSAGE_ROUTER: "pushMessageRouter",
  PLAY_BACK_PROGRESS: "playBackProgress",
} as const;

/** A live or playback room is about to open. */
export const ENTER_LIVE_BACK_TEMPLATE = "enter_live_back_template";

declare module "../events/EventListenerHelper" {
  interface Events {
    [ENTER_LIVE_BACK_TEMPLATE]: undefined;
  }
}
