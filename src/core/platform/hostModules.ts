/*
 * Describes to TypeScript what the native side offers and gives typed access to it through one
 * object. The interfaces are promises only: nothing compares them with the host at run time, so a
 * changed name or argument shows first when the method is called. Answers come in three ways:
 * returned at once, through a callback or through a promise. Where an answer is `unknown`, the
 * caller has to check or convert it.
 */
import { NativeModules } from "react-native";
import type { Id } from "../beans";

/**
 * The native host's modules. Those without a promise answer synchronously. Only the bridge calls them; a module is
 * looked up when it is called, since the host may offer it later than this file loads.
 */

/** A record, or its JSON text where the Android host takes it so. */
type HostRecord = object | string;
/**
 * The answer may be missing altogether, so a callback must cope with undefined.
 */
type HostCallback = (answer?: unknown) => void;

/** What a module of iOS offers that sends events. */
interface Sender {
  /**
   * React Native's event emitter calls these two on a module to keep count of its listeners.
   */
  addListener?(name: string): void;
  removeListeners?(count: number): void;
}

/**
 * The play methods report back through their callback, so awaiting one waits for nothing.
 */
interface RoomPlayers extends Sender {
  playOTOLive(record: HostRecord, callback: HostCallback): void;
  playSVSellLive(record: HostRecord, callback: HostCallback): void;
  playScRoomLive(record: HostRecord, callback: HostCallback): void;
  playBackRoom(record: HostRecord, callback: HostCallback): void;
  playFullScreenVideo(record: HostRecord, callback: HostCallback): void;
  initSdkDomain(domain: string): void;
}

/**
 * The start record sent to the school has fields of these same three names.
 */
export interface PlayerVersions {
  replay: string;
  on_demand_ui: string;
  live_ui: string;
}

/**
 * A method that returns a value here holds up JavaScript until the host has answered, so slow work
 * doesn't belong in it.
 */
interface AppActions extends Sender {
  getAppNetworkHost(): string;
  getSiteNetworkHost(): string;
  isSaasSchool(): unknown;
  saveSwitchSchoolInfo(site: string): void;
  getSwitchSchoolId(schoolId: string): void;
  getDeviceId(): string;
  getAppName(): string;
  getVersionName(): string;
  getVersionCode(): string;
  getWechatShareId(): string;
  getBuglyAppId(): string;
  getWechatUniversallink(): string;
  getPlayDomianAppId(): string;
  getSvlPlaySDKVersion(): PlayerVersions;

  /**
   * Takes JSON text, not a record: the sign-in test for iOS parses this argument and finds
   * `isVisitorLogin` in it.
   */
  saveInfo(login: string): void;
  saveAppNativeUserInfo(login: string): void;
  logout(): void;
  /**
   * Gives a promise, unlike its neighbours, so its answer must be awaited and a rejection handled.
   */
  authorLogin(platform: number): Promise<unknown>;
  deleteOauth(platform: number): void;
  isNeedAppleView(): unknown;
  isNeedGuestView(): unknown;
  checkAppPurchaseReceiptPay(): void;
  appCompareStatus(): unknown;

  nativeLinkToAppPage(): void;
  appLinkToMainSuccess(): void;
  appHavePreloaded(): void;
  showLoadingDialog(): void;
  hideLoadingDialog(): void;

  initSvlSdk(record: object): void;
  configApprecordedResponseEvent(mode: string): void;
  closeFloatVideoPlayerView(): void;

  /**
   * Here `room` may be a record or text, but the queries by video id below take it as text only.
   */
  downloadVideoInfo(item: HostRecord, room: HostRecord): void;
  downloadFileInfo(file: HostRecord): void;
  downloadVideoCourseFile(file: HostRecord): void;
  configDownloadRequestToken(token: string): void;
  isValidateCompleteItemWithFileUrl(url: string, materialId: string): unknown;
  isValidateDownloaingItemWithFileUrl(url: string, materialId: string): unknown;
  /**
   * The material's id may be left out here, while the two checks by address above require it.
   */
  getValidateDownloadingProgressWithUrl(url: string, materialId?: string): unknown;
  isValidateCompleteItemWithVideoId(videoId: Id, room: string): unknown;
  isValidateDownloadingItemWithVideoId(videoId: Id, room: string): unknown;
  getValidateDownloadingProgressWithVideoId(videoId: Id, room: string): unknown;
  getValidateDownloadingItemWithVideoId(videoId: Id, room: string): unknown;
  toPage(path: string, params: object): void;
  openDocumentPreview(path: string, title: string): Promise<unknown>;
  alertDocumentMenu(path: string, title: string): Promise<unknown>;
  toNativeAndroidEBook(name: string, url: string, token: string, schoolId: string): void;
  openUrlInExternalBrowser(url: string): void;

  isWeChatAppInstalled(): unknown;
  isQQAppInstalled(): unknown;

  setBadgerNumber(count: number): void;
  setEnable(enabled: boolean): void;
  initProtectEye(color: string, enabled: boolean): void;
  switchEyeProtect(enabled: boolean): void;
  getEyeProtect(): unknown;
  getCacheSize(): string;
  clearCache(): void;
  goToAppScore(): void;
  checkAppUpdate(): void;
  /**
   * Null is a possible answer, so read `bottom` only after checking for it.
   */
  getNativeSafeAreaInsets(): { bottom: number } | null;
}

/**
 * Common to two modules, so a caller can share through either with the same record and callback.
 */
interface Sharing {
  share(record: object, callback: HostCallback): void;
}

/**
 * Each key must match the name under which the native side registers its module; under another
 * name the lookup finds nothing.
 */
export interface HostModules {
  AppActionModule: AppActions;
  liveModule: RoomPlayers;
  WeChatModule: Sharing & { openWXMiniProgram(id: string, path: string): void };
  AppShareModule: Sharing;
  AliPayModule: { pay(order: string, option: boolean): Promise<unknown> };
  CrashReportModule: { startWithAppId(appId: string): void };
  /** The WeChat SDK, as the host links it. */
  WeChat: {
    /**
     * The universal link matters to WeChat's SDK on iOS and can be left out elsewhere.
     */
    registerApp(appId: string, universalLink?: string): void;
    pay(params: object): Promise<unknown>;
  };
}

/**
 * The cast checks nothing: a module that this host lacks is undefined, and calling a method on it
 * throws.
 */
export const hostModules = NativeModules as HostModules;
