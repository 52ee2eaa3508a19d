/*
 * Reports the press to the school and opens the target of the advert. The two numberings an advert
 * can use are first brought to one banner type, which then picks a detail page, the web page, the
 * library or a toast. Pages opened here carry `jumpToHome`, while a mini program, which opens
 * outside the app, sends the launch event instead.
 */
import { showToast } from "../../core/dialogs/dialogs";
import { sendEvent } from "../../core/events/EventListenerHelper";
import { NativeAction } from "../../core/host/NativeAction";
import { routeTo } from "../../core/router/RouterManager";
import { globalStore } from "../../school/globalStore";
import { BannerLinkTypeEnum } from "../../school/navigation/bannerVocabulary";
import { APP_LAUNCH_ACTION } from "../../ui/page/HeaderView";
import { LaunchApi, type LaunchItemBean, LaunchLinkEnum } from "./LaunchApi";

/** Leaving such a page leads on to home. */
const jumpToHome = "1";

/**
 * Banner types with a detail page that needs nothing but an id; the others are handled one by one
 * below.
 */
const DETAILS: Record<
  number,
  | "courseDetail"
  | "classesDetail"
  | "practiseExamDetail"
  | "newsDetail"
  | "goodsDetail"
  | "practisePaperDetail"
  | undefined
> = {
  [BannerLinkTypeEnum.COURSE]: "courseDetail",
  [BannerLinkTypeEnum.CLASS]: "classesDetail",
  [BannerLinkTypeEnum.EXAM]: "practiseExamDetail",
  [BannerLinkTypeEnum.NEWS]: "newsDetail",
  [BannerLinkTypeEnum.GOODS]: "goodsDetail",
  [BannerLinkTypeEnum.PAPER]: "practisePaperDetail",
};

/** Opens what the advert is for. */
export function linkToMorePage(advert: LaunchItemBean): void {
  const { type, content_type, content_type_id: id } = advert;
  // Not waited for, and its failure is dropped, so that counting the press can't hold up the page.
  LaunchApi.openUpClick(advert.id).catch(() => {});
  if (type === LaunchLinkEnum.MINI_PROGRAM) {
    NativeAction.openWXMiniProgram(advert.app_id, advert.app_secret);
    // No page of the app covers the launch screen now, so nothing would be left later to lead
    // home.
    sendEvent(APP_LAUNCH_ACTION);
    return;
  }
  // Both ways meet in one numbering: type 2 gives 1, a link, and so does content type 0, while
  // content type 1 gives 2, a course. Types 3 and 4 have meanings of their own, so banner types 2
  // and 3 can be reached only through `content_type`.
  const kind = type === LaunchLinkEnum.CONTENT ? content_type + 1 : type - 1;
  const detail = DETAILS[kind];
  if (detail) {
    routeTo(detail, { id, jumpToHome, share_source: "1" });
  } else if (kind === BannerLinkTypeEnum.LINK) {
    routeTo("web", { uri: advert.link, title: advert.title, jumpToHome });
  } else if (kind === BannerLinkTypeEnum.LIBRARY) {
    // The library opens only for a learner who is signed in.
    if (globalStore.accountStore.checkLogin()) routeTo("libraryDetail", { id, jumpToHome });
  } else if (kind === BannerLinkTypeEnum.VIDEO) {
    showToast("微课模块,开发中");
  }
}
