/** Where things stand in the device's storage. A key that one module alone uses is named there. */

/** The session: an AccountStore's `LoginRecord`. */
export const LOGIN = "login";
/** In the tab alone: whose session has ended on the page to which the sign-in leads. */
export const INTERRUPTED = "interrupted_learner";
/** The chosen campus, as `{ currentSchool }`. */
export const SCHOOL = "currentSchool";
export const CONFIG_SYSTEM_WEB_CONFIG = "system_webConfig";
export const APP_DOWNLOAD_INFO = "app_download_info";
export const APP_SHOW_COUPON = "app_show_coupon";

export const StorageKeyConstant = {
  /** The reply to the last sign-in. */
  LOGIN_INFO: "login_info",
  MSG_NOTICE: "msg_notice",
} as const;

export const SaveDataKey = {
  /** The app's calendar on the phone. */
  CALENDER_INDENTIFY: "CALENDER_INDENTIFY",
  /** What stands in it. */
  CALENDER_ITEM_INDENTIFYS: "CALENDER_ITEM_INDENTIFYS",
  PERMISSION_JOIN_CALENDER: "PERMISSION_JOIN_CALENDER",
  CALENDAR_ALERT: "calendar_alert",
} as const;

/** Histories of an app that serves many schools. */
export const SearchHistoryUtils = {
  /** The school sites that the learner chose, each as its JSON text. */
  SP_SCHOOL_HISTORY: "SP_SEARCH_RESULT",
  /** Holds true once a site was chosen. */
  SP_IS_SWITCH_SCHOOL: "sp_is_switch_school",
} as const;
