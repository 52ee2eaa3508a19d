/**
 * What the app asks the school at its start, beside the list of campuses. These questions are on their way before the app
 * itself can ask them, and its Apis take the answers: in a browser the page's head asks (`shell/pageHead.ts`), on a phone
 * the app does as soon as the campus is known (`shell/askForStart.ts`). What is added here is asked for by both.
 */

/** The groups of the school's settings. */
export const SETTINGS =
  "system_webConfig,project_common_setting,other_setting,point_info,common_setting,course_setting,app_download,community_setting,vip_setting";
/** Those that the reviewers of Apple's store see; the others have fixed values for them. */
export const REVIEW_SETTINGS = "system_webConfig,other_setting,point_info,app_download,vip_setting";

/** On every page. */
export const startQuestions = {
  settings: `api/app/config/${SETTINGS}`,
  signIns: "api/app/systemSet/available/oauthConfig",
  sharing: "api/app/systemSet/available/shareConfig",
  tabs: "api/app/nav/bottom",
};

/** For the home page. Others that are opened by a link have theirs in `shell/sharedPages.ts`. */
export const homeQuestions = {
  floors: "api/app/recommend/appIndex",
  entrances: "api/app/nav",
  banners: "api/app/banner?type=1",
  countdown: "api/app/config/down_setting",
};
