/*
 * Gives a browser page the same operations as the native bridge, so that callers needn't know
 * where they run. A few do real work: addresses come from the settings, WeChat is recognised by
 * the user agent, and pictures are saved by the page. The rest give fixed answers, do nothing, or
 * reject where a caller waits for a result that a browser can't give. The native bridge is
 * imported as a type only, so none of its code is loaded here.
 */
import { settings } from "../platform/settings";
import { getQueryByKey } from "../platform/webEnvironment";
import { getBaseUrl } from "./baseUrl";
import type { NativeAction as HostAction } from "./NativeAction";
import { savePicture } from "./savePicture";
import { UrlHelper } from "./UrlHelper";

/**
 * The bridge in a browser, which has no host: the page, the build's settings or the school's configuration answer.
 * HTTP calls go through here, so this file imports none of them.
 */

const nothing = () => {};
/**
 * For operations whose callers may await or chain the result, which `nothing` wouldn't allow.
 */
const nothingLater = async () => {};
const emptyText = () => "";
const yes = () => true;
const no = () => false;
/**
 * A function, so each call makes its own rejection and none exists before somebody pays. It
 * rejects with a plain text for the learner, not with an `Error`.
 */
const cannotPay = () => Promise.reject("支付失败");

/**
 * The type makes a missing operation a compile error. Those set to `nothing` also ignore a
 * callback, so a caller mustn't wait for one to be called.
 */
export const NativeAction: typeof HostAction = {
  getBaseUrl,
  getImageSourceUrl: UrlHelper.getImageSourceUrl,
  getEbookDetailUrl: () => `${getBaseUrl()}book/read-book`,
  // Without a directory address in the settings, the school's own base address serves.
  getAppSwitchSchool: () => settings.siteDirectoryUrl || getBaseUrl(),
  isSaasSchool: () => settings.isSaasSchool,
  getQueryByKey,
  // Read anew at each call and without regard to case: "MicroMessenger/8.0" matches.
  isWeiXin: () => /micromessenger/i.test(window.navigator.userAgent),
  saveToCameraRoll: savePicture,

  getDeviceId: emptyText,
  getAppName: emptyText,
  getVersionName: () => "6.6.1",
  getVersionCode: emptyText,
  getSvlPlaySDKVersionInfo: () => ({ replay: "0.0.8", on_demand_ui: "0.0.8", live_ui: "0.0.8" }),
  getWechatShareId: emptyText,
  getBuglyAppId: emptyText,
  getWechatUniversallink: emptyText,
  getPlayDomianAppId: emptyText,

  isAppCompareStatus: yes,
  isShowShareButton: yes,
  isWeChatAppInstalled: yes,
  isQQAppInstalled: yes,
  isNeedAppleView: no,
  isNeedGuestView: no,
  isNativeIphoneX: no,
  getEyeProtect: no,
  // The same answer as on Android, so callers already have to cope with it.
  getNativeSafeAreaInsets: () => null,

  isValidateCompleteItemWithFileUrl: no,
  isValidateDowningItemWithFileUrl: no,
  isValidateCompleteItemWithVideoId: no,
  isValidateDownloadingItemWithVideoId: no,
  // A text and not a number, here and in the two below.
  getValidateDownloadingProgressWithUrl: () => "0",
  getValidateDownloadingProgressWithVideoId: () => "0",
  getValidateDownloadingItemWithVideoId: () => "0",

  // Rejects instead of doing nothing, so that a caller who awaits an account ends in its failure
  // branch.
  authorLogin: () => Promise.reject(new Error("A browser signs in through a page of its own")),
  aliPay: cannotPay,
  weChatPay: cannotPay,

  saveSwitchSchoolInfo: nothing,
  saveSwitchSchoolId: nothing,
  saveLoginInfo: nothing,
  saveAppNativeUserInfo: nothing,
  nativeLogout: nothing,
  exitAuthorLogin: nothing,
  checkAppPurchaseReceiptPay: nothing,
  nativeLinkToAppPage: nothing,
  appLinkToMainSuccess: nothing,
  appHavePreloaded: nothing,
  showLoadingDialog: nothing,
  hideLoadingDialog: nothing,
  playSVLLiveOrPlayBackMedia: nothing,
  playOTOLiveOrPlayBackMedia: nothing,
  playFullScreenVideo: nothing,
  initSdkDomain: nothing,
  initSvlSdk: nothing,
  configApprecordedResponseEvent: nothing,
  closeFloatVideoPlayerView: nothing,
  downloadSVLVideoOrPlayBackMedia: nothing,
  downloadSVLFile: nothing,
  downloadVideoCourseFile: nothing,
  configDownloadRequestToken: nothing,
  toNativePage: nothing,
  openDocumentPreview: nothingLater,
  alertDocumentMenu: nothingLater,
  toNativeAndroidEBook: nothing,
  openUrlInExternalBrowser: nothing,
  shareUrl: nothing,
  shareImage: nothing,
  openWXMiniProgram: nothing,
  setBadgerNumber: nothing,
  setBadgerEnable: nothing,
  initProtectEye: nothing,
  switchEyeProtect: nothing,
  getCacheSize: emptyText,
  clearCache: nothing,
  goToAppScore: nothing,
  checkAppUpdate: nothing,
};
