/*
 * Turns the app's calls into calls of the native host's modules and evens out the differences
 * between iOS and Android. Most operations pass straight through; others choose a module by
 * platform, change the form of a record, or read the host's "1" as a yes. Where only one platform
 * has an operation, the other does nothing or gives a fixed answer without asking the host.
 * Opening a room also sends an event to the app before the host is called.
 */
import type { Id, PlainRecord } from "../beans";
import { sendEvent } from "../events/EventListenerHelper";
import { hostModules, type PlayerVersions } from "../platform/hostModules";
import { isAndroid, isIOS } from "../platform/platform";
import { safeAreaBottom } from "../platform/safeArea";
import { getBaseUrl } from "./baseUrl";
import { ENTER_LIVE_BACK_TEMPLATE, type ShareRecord, ShareType } from "./hostVocabulary";
import { payWithAlipay, payWithWeChat } from "./payments";
import { savePicture } from "./savePicture";
import { UrlHelper } from "./UrlHelper";

/**
 * The app's way to its native host: one operation for each thing that the host does. The twin for browsers has the
 * same operations; the types here hold for both.
 */

type Callback = (answer?: unknown) => void;

/**
 * Lets the host always get a function, also when the caller wants no answer.
 */
const noCallback: Callback = () => {};

/**
 * Looks the module up at each call, so loading this file doesn't ask for it yet.
 */
const app = () => hostModules.AppActionModule;

/** The Android host takes records as JSON text. */
const forHost = (record: object): object | string =>
  isAndroid() ? JSON.stringify(record) : record;

/**
 * Strict: the number 1 is a no. A question whose host may answer with a number needs `isYesText`.
 */
const isYes = (answer: unknown) => answer === "1";

/** For the questions that the host may also answer with a number. */
const isYesText = (answer: unknown) => String(answer) === "1";

/**
 * The browser's twin is typed by this object, so an operation that is added or changed here has to
 * be matched there.
 */
export const NativeAction = {
  // Addresses, identifiers and versions

  getBaseUrl,
  getImageSourceUrl: UrlHelper.getImageSourceUrl,
  // Nothing is put between the two parts, so the base address has to end in "/".
  getEbookDetailUrl: (): string => `${NativeAction.getBaseUrl()}book/read-book`,
  /** The address of the school-site directory, ending in "/". */
  getAppSwitchSchool: (): string => app().getSiteNetworkHost(),
  isSaasSchool: (): boolean => isYesText(app().isSaasSchool()),
  saveSwitchSchoolInfo: (site: string): void => app().saveSwitchSchoolInfo(site),
  // Despite its name, the host's `getSwitchSchoolId` is given the id here. Android isn't told.
  saveSwitchSchoolId(schoolId: string): void {
    if (isIOS()) app().getSwitchSchoolId(schoolId);
  },
  getDeviceId: (): string => app().getDeviceId(),
  getAppName: (): string => app().getAppName(),
  getVersionName: (): string => app().getVersionName(),
  getVersionCode: (): string => (isAndroid() ? app().getVersionCode() : ""),
  getWechatShareId: (): string => app().getWechatShareId(),
  getBuglyAppId: (): string => app().getBuglyAppId(),
  getWechatUniversallink: (): string => app().getWechatUniversallink(),
  getPlayDomianAppId: (): string => app().getPlayDomianAppId(),
  getSvlPlaySDKVersionInfo: (): PlayerVersions => app().getSvlPlaySDKVersion(),
  // Gives back the key itself, not a value found under it; the browser's twin uses a function of
  // its own.
  getQueryByKey: (key: string): string => key,
  isWeiXin: (): boolean => false,

  // Sign-in and review

  saveLoginInfo: (login: string): void => app().saveInfo(login),
  saveAppNativeUserInfo(login: string): void {
    if (isIOS()) app().saveAppNativeUserInfo(login);
  },
  nativeLogout: (): void => app().logout(),
  /** Resolves with the outside account, as a record or its JSON text; rejects when the learner cancels. */
  authorLogin: async (platform: number): Promise<unknown> => app().authorLogin(platform),
  exitAuthorLogin: (platform: number): void => app().deleteOauth(platform),
  // The platform is checked first, so on Android the answer is no and the host isn't called.
  isNeedAppleView: (): boolean => isIOS() && isYes(app().isNeedAppleView()),
  isNeedGuestView: (): boolean => isIOS() && isYes(app().isNeedGuestView()),
  checkAppPurchaseReceiptPay(): void {
    if (isIOS()) app().checkAppPurchaseReceiptPay();
  },
  /** False while the iOS build is in the store's review. */
  isAppCompareStatus: (): boolean => !isIOS() || isYes(app().appCompareStatus()),

  // Start-up and the blocking loading dialog

  nativeLinkToAppPage: (): void => app().nativeLinkToAppPage(),
  appLinkToMainSuccess: (): void => app().appLinkToMainSuccess(),
  appHavePreloaded(): void {
    if (isIOS()) app().appHavePreloaded();
  },
  showLoadingDialog: (): void => app().showLoadingDialog(),
  hideLoadingDialog: (): void => app().hideLoadingDialog(),

  // Rooms and players

  playSVLLiveOrPlayBackMedia(
    record: PlainRecord,
    room: { isLive: boolean; isSmallGroup: boolean; isSelling: boolean },
    callback: Callback = noCallback,
  ): void {
    // Has to go out before the host is called, so that listeners can act before the room opens.
    sendEvent(ENTER_LIVE_BACK_TEMPLATE);
    // The order of the checks matters: a small group that also sells opens `playOTOLive`. With
    // neither flag, `Number` lets `live_type` be 1 or "1" for `playOTOLive`; 0 or a missing value
    // gives `playScRoomLive`.
    const live = () => {
      if (room.isSmallGroup) return "playOTOLive";
      if (room.isSelling) return "playSVSellLive";
      return Number(record.live_type) === 1 ? "playOTOLive" : "playScRoomLive";
    };
    // `live` is only asked for a live room; a recording opens `playBackRoom` whatever the other
    // flags say.
    hostModules.liveModule[room.isLive ? live() : "playBackRoom"](forHost(record), callback);
  },
  // For a caller that needs no choice between kinds of live room: live is always `playOTOLive`. It
  // sends the same event first.
  playOTOLiveOrPlayBackMedia(
    record: object,
    isLive: boolean,
    callback: Callback = noCallback,
  ): void {
    sendEvent(ENTER_LIVE_BACK_TEMPLATE);
    if (isLive) hostModules.liveModule.playOTOLive(forHost(record), callback);
    else hostModules.liveModule.playBackRoom(forHost(record), callback);
  },
  // Opens no room, so unlike the two operations above it sends no event.
  playFullScreenVideo: (record: object, callback: Callback = noCallback): void =>
    hostModules.liveModule.playFullScreenVideo(forHost(record), callback),
  /** Sets the player's private domain; without one the build's own partner id is used. */
  initSdkDomain(domain: string): void {
    const own = domain || app().getPlayDomianAppId();
    // iOS takes the domain as text in its live module, Android within a record in the app module.
    // That record crosses as an object, not as JSON text.
    if (isIOS()) hostModules.liveModule.initSdkDomain(own);
    else app().initSvlSdk({ domain: own });
  },
  initSvlSdk: (record: object): void => app().initSvlSdk(record),
  configApprecordedResponseEvent: (mode: string): void =>
    app().configApprecordedResponseEvent(mode),
  closeFloatVideoPlayerView: (): void => app().closeFloatVideoPlayerView(),

  // Downloads and documents

  downloadSVLVideoOrPlayBackMedia: (item: object, room: object): void =>
    app().downloadVideoInfo(forHost(item), forHost(room)),
  downloadSVLFile: (file: object): void => app().downloadFileInfo(forHost(file)),
  downloadVideoCourseFile(file: object): void {
    if (isAndroid()) app().downloadVideoCourseFile(forHost(file));
  },
  configDownloadRequestToken(token: string): void {
    if (isIOS()) app().configDownloadRequestToken(token);
  },
  isValidateCompleteItemWithFileUrl: (url: string, materialId: string): boolean =>
    isYesText(app().isValidateCompleteItemWithFileUrl(url, materialId)),
  // The host's method is spelled `isValidateDownloaingItemWithFileUrl`; the name has to stay as
  // the native module has it.
  isValidateDowningItemWithFileUrl: (url: string, materialId: string): boolean =>
    isYesText(app().isValidateDownloaingItemWithFileUrl(url, materialId)),
  // The hosts' methods take different arguments: only Android gets the material's id. The answer
  // is passed on unchanged, so the caller has to check its form.
  getValidateDownloadingProgressWithUrl: (url: string, materialId: string): unknown =>
    isIOS()
      ? app().getValidateDownloadingProgressWithUrl(url)
      : app().getValidateDownloadingProgressWithUrl(url, materialId),
  // The host answers at once and may throw. A failure counts as "not downloaded", so a caller can
  // ask while drawing without catching anything.
  isValidateCompleteItemWithVideoId(videoId: Id, room: string): boolean {
    try {
      return isYesText(app().isValidateCompleteItemWithVideoId(videoId, room));
    } catch {
      return false;
    }
  },
  // Fails to a no in the same way as the question about complete downloads.
  isValidateDownloadingItemWithVideoId(videoId: Id, room: string): boolean {
    try {
      return isYesText(app().isValidateDownloadingItemWithVideoId(videoId, room));
    } catch {
      return false;
    }
  },
  // Not guarded like the yes/no questions above: an error of the host reaches the caller.
  getValidateDownloadingProgressWithVideoId: (videoId: Id, room: string): unknown =>
    app().getValidateDownloadingProgressWithVideoId(videoId, room),
  getValidateDownloadingItemWithVideoId: (videoId: Id, room: string): unknown =>
    app().getValidateDownloadingItemWithVideoId(videoId, room),
  /** Opens a page of the host; `path` is one of NATIVE_PATH. */
  toNativePage: (path: string, params: object = {}): void => app().toPage(path, params),
  // On Android this resolves without opening anything, so a resolved promise doesn't prove that a
  // preview was shown. On iOS a rejection of the host reaches the caller.
  async openDocumentPreview(path: string, title: string): Promise<void> {
    if (isIOS()) await app().openDocumentPreview(path, title);
  },
  async alertDocumentMenu(path: string, title: string): Promise<void> {
    if (isIOS()) await app().alertDocumentMenu(path, title);
  },
  toNativeAndroidEBook: (name: string, url: string, token: string, schoolId: string): void =>
    app().toNativeAndroidEBook(name, url, token, schoolId),
  openUrlInExternalBrowser(url: string): void {
    if (isAndroid()) app().openUrlInExternalBrowser(url);
  },

  // Sharing and payment

  shareUrl: (record: ShareRecord, callback: Callback = noCallback): void =>
    share({ ...record, shareType: ShareType.WEB }, callback),
  // `shareType` stands after the spread, here as in `shareUrl`, so it wins over one that the
  // record may carry.
  shareImage: (record: ShareRecord, callback: Callback = noCallback): void =>
    share({ ...record, shareType: ShareType.IMAGE }, callback),
  openWXMiniProgram: (id: string, path: string): void =>
    hostModules.WeChatModule.openWXMiniProgram(id, path),
  // Only iOS asks the host; on Android the app counts as installed.
  isWeChatAppInstalled: (): boolean => !isIOS() || isYes(app().isWeChatAppInstalled()),
  isQQAppInstalled: (): boolean => !isIOS() || isYes(app().isQQAppInstalled()),
  // One of the two apps is enough. On Android the first question already says yes, so the button
  // always shows.
  isShowShareButton: (): boolean =>
    NativeAction.isWeChatAppInstalled() || NativeAction.isQQAppInstalled(),
  /** Settles with a text for the learner, as `weChatPay` does. */
  aliPay: (order: string): Promise<string> => payWithAlipay(order),
  weChatPay: (params = ""): Promise<string> => payWithWeChat(params),
  /** Saves a picture to the photo album; only a browser uses the file's name. */
  saveToCameraRoll: (url: string, _fileName?: string): Promise<void> => savePicture(url),

  // The phone

  setBadgerNumber: (count: number): void => app().setBadgerNumber(count),
  setBadgerEnable: (enabled: boolean): void => app().setEnable(enabled),
  initProtectEye: (enabled: boolean): void => app().initProtectEye("#20c9ac54", enabled),
  switchEyeProtect: (enabled: boolean): void => app().switchEyeProtect(enabled),
  // This answer is the text "true" and not "1", so neither `isYes` nor `isYesText` would fit.
  getEyeProtect: (): boolean => app().getEyeProtect() === "true",
  getCacheSize: (): string => app().getCacheSize(),
  clearCache: (): void => app().clearCache(),
  goToAppScore: (): void => app().goToAppScore(),
  checkAppUpdate: (): void => app().checkAppUpdate(),
  // Null on Android, so a caller needs a fallback for the inset.
  getNativeSafeAreaInsets: (): { bottom: number } | null =>
    isIOS() ? app().getNativeSafeAreaInsets() : null,
  // Judged by the inset at the bottom and not by the model: 0 gives false, 34 gives true.
  isNativeIphoneX: (): boolean => isIOS() && safeAreaBottom() > 0,
};

/**
 * Both modules have a `share` with the same arguments. The record crosses as an object on either
 * platform, without `forHost`.
 */
function share(record: object, callback: Callback): void {
  const { AppShareModule, WeChatModule } = hostModules;
  (isIOS() ? AppShareModule : WeChatModule).share(record, callback);
}
