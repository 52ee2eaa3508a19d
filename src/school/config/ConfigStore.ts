import { when } from "mobx";
import { aMomentOrFailure } from "../../core/aMoment";
import { onlyNewest } from "../../core/answersInOrder";
import { type PlainRecord, plainToClass, toRecord } from "../../core/beans";
import { format } from "../../core/dates/format";
import { showToast } from "../../core/dialogs/dialogs";
import { NativeAction } from "../../core/host/NativeAction";
import { askTwice } from "../../core/http/askTwice";
import { followSchool } from "../../core/http/httpHooks";
import { makeStore } from "../../core/makeStore";
import { isWeb } from "../../core/platform/platform";
import { StorageHelper } from "../../core/storage/StorageHelper";
import { TaskTypeEnum, taskStartManager } from "../../core/tasks";
import { checkEmpty } from "../../core/text/checkEmpty";
import { CommonApi } from "../common/CommonApi";
import { APP_DOWNLOAD_INFO, CONFIG_SYSTEM_WEB_CONFIG } from "../common/storageKeys";
import { globalStore } from "../globalStore";
import type { TabBean, TabWrapperBean } from "../main/mainVocabulary";
import { RouterMappingHelper } from "../navigation/RouterMappingHelper";
import { renameShopTypes } from "../order/orderVocabulary";
import { REVIEW_SETTINGS, SETTINGS } from "../startQuestions";
import {
  AppDownloadInfoBean,
  type Configs,
  OauthConfigBean,
  REVIEW_CONFIGS,
  readConfigs,
  ShareAvailableBean,
} from "./configBeans";
import { setPageIcon } from "./pageIcon";

/** The groups that this app asks for. */
export const configGroups = (): string =>
  NativeAction.isAppCompareStatus() ? SETTINGS : REVIEW_SETTINGS;

/** How long (ms) a press waits for the settings: as long as for any other answer. */
const PATIENCE = 15_000;

const today = () => format(new Date(), "yyyy/MM/dd");

/**
 * The school's configuration. `configs` holds its groups; a group or field that the school doesn't send is absent.
 */
export class ConfigStore {
  configs: Configs = {};
  oauthConfig = new OauthConfigBean();
  shareConfig = new ShareAvailableBean();
  /** The tabs of the web build, each with the route that its address names. */
  tabBarData: (TabBean & { path: string })[] = [];
  appDownloadInfo = new AppDownloadInfoBean();
  /** The groups are on their way. */
  private isAwaited = false;
  private loads = 0;
  private readonly ask = onlyNewest();

  constructor() {
    makeStore(this);
    this.configCommonTask();
    renameShopTypes({});
  }

  configCommonTask(): void {
    taskStartManager.addTask(this.load, TaskTypeEnum.NORMAL);
  }

  /** Nothing changes when an answer fails. One that comes later than the others is taken over then. */
  async load(isRepeat = false): Promise<void> {
    const steps: (() => void)[] = [];
    let isLate = false;
    const isNewest = this.ask();
    const isSameSchool = followSchool();
    this.begin();
    const take = async <Answer>(ask: () => Promise<Answer>, set: (answer: Answer) => void) => {
      // For one lost answer half of the app's entries would be missing.
      const answer = await askTwice(ask);
      if (!isNewest()) return;
      if (isLate) set(answer);
      else steps.push(() => set(answer));
    };
    const giveUp = () => {
      if (isNewest()) this.giveUp();
    };
    const groups = take(() => CommonApi.getConfigs(configGroups()), this.setConfigs);
    groups.catch(giveUp);
    const answers = [
      groups,
      take(CommonApi.oauthConfig, this.setOAutoConfig),
      take(CommonApi.shareConfig, this.setShareConfig),
      ...(isWeb() ? [take(globalStore.mainStore.loadTabs, this.setTabs)] : []),
    ];
    const all = Promise.all(answers);
    all.catch(() => isRepeat || !isSameSchool() || showToast("网络加载中..."));
    try {
      await Promise.race(answers);
      await aMomentOrFailure(all);
    } catch {
      return giveUp();
    }
    isLate = true;
    for (const step of steps) step();
    const info = await StorageHelper.get(APP_DOWNLOAD_INFO);
    if (info) this.setAppDownloadInfo(plainToClass(AppDownloadInfoBean, info));
  }

  /**
   * Asks again, on every new page, for settings and a campus that didn't come at the start. No learner has asked for
   * it, so a failure isn't told; in an app for many schools it fails until one is chosen.
   */
  async loadMissing(): Promise<void> {
    if (this.isAwaited || !checkEmpty(this.configs)) return;
    await Promise.all([globalStore.campusStore.task(), this.load(true)]);
  }

  /**
   * Waits until the settings have come or failed. Only for a press whose result depends on them: a component reads them
   * inside an observer instead, and changes when they come.
   */
  async known(): Promise<void> {
    await when(() => !this.isAwaited, { timeout: PATIENCE }).catch(() => {});
  }

  private begin(): void {
    this.isAwaited = true;
    this.loads++;
  }

  private giveUp(): void {
    this.isAwaited = false;
  }

  /**
   * True until the first settings come, which is later than the page. The page then shows what most schools offer,
   * since a button that is added later would push another one under the finger. Apple's reviewers mustn't see all of
   * that.
   */
  get isDue(): boolean {
    return this.isAwaited && this.loads === 1 && NativeAction.isAppCompareStatus();
  }

  setConfigs(answer: unknown): void {
    this.isAwaited = false;
    const isInReview = !NativeAction.isAppCompareStatus();
    this.configs = { ...readConfigs(answer), ...(isInReview ? REVIEW_CONFIGS : {}) };
    const { system_webConfig = {}, common_setting } = this.configs;
    StorageHelper.save(CONFIG_SYSTEM_WEB_CONFIG, system_webConfig);
    if (system_webConfig.web_ico) void setPageIcon(system_webConfig.web_ico);
    renameShopTypes(toRecord(common_setting?.course_name));
  }

  setOAutoConfig(answer: unknown): void {
    this.oauthConfig = plainToClass(OauthConfigBean, answer);
  }

  setShareConfig(answer: unknown): void {
    this.shareConfig = plainToClass(ShareAvailableBean, answer);
  }

  private setTabs(tabs: TabWrapperBean): void {
    this.setTabBarData(tabs.index);
    globalStore.mainStore.setNavList(tabs);
  }

  setTabBarData(tabs: TabBean[]): void {
    this.tabBarData = tabs.map((tab) => ({
      ...tab,
      path: RouterMappingHelper.getRouterByUrl(tab.url.split("?")[0] ?? ""),
    }));
  }

  setAppDownloadInfo(info: AppDownloadInfoBean): void {
    this.appDownloadInfo = info;
  }

  /** Whether the school offers a feature: "class", "coupon", "grade" … */
  getSwitch(name: string): boolean {
    if (this.isDue) return true;
    const settings = this.projectSetting();
    switch (name) {
      case "grade":
      case "classify":
        return settings[`switch_sch_attr_${name}`] === 1;
      case "contract":
        return settings.switch_contract_schedule === 1;
      case "offline":
        return settings.switch_offline_attend_mode === 1;
      default:
        return settings[`switch_${name}_module`] === 1;
    }
  }

  projectSetting(): PlainRecord {
    return this.configs.project_common_setting ?? {};
  }

  commonSetting(): NonNullable<Configs["common_setting"]> {
    return this.configs.common_setting ?? {};
  }

  loginLogo(): string {
    return this.configs.system_webConfig?.mobile_login_logo ?? "";
  }

  isShowCustomService(): boolean {
    return this.isDue || Boolean(this.commonSetting().customer_service_link);
  }

  isShowRegister(): boolean {
    return this.isDue || this.commonSetting().allow_student_register === 1;
  }

  isShowQqLogin(): boolean {
    return (
      this.oauthConfig.isQqAvailable() &&
      this.commonSetting().is_force_bind_wx === 0 &&
      NativeAction.isQQAppInstalled()
    );
  }

  isShowWeChatLogin(): boolean {
    return this.oauthConfig.isWeChatAvailable() && NativeAction.isWeChatAppInstalled();
  }

  /** A picture code must be entered before an SMS code is sent. */
  isShowSendSmsVerify(): boolean {
    return this.commonSetting().is_send_sms === 1;
  }

  /** The poster of the school's official account is shown after a purchase. */
  isShowMpSwitch(): boolean {
    return this.oauthConfig.isMpSwitch();
  }

  get_mp_poster(): string {
    return this.oauthConfig.mpPoster();
  }

  isShowAppDownload(): boolean {
    return this.configs.app_download?.h5_banner_open === 1 && this.appDownloadInfo.date !== today();
  }

  /** Keeps the download banner away for the rest of the day. */
  closeAppDownload(): void {
    this.appDownloadInfo = { date: today() };
    StorageHelper.save(APP_DOWNLOAD_INFO, this.appDownloadInfo);
  }

  isCrossSchoolBuy(): boolean {
    return this.commonSetting().is_cross_school_buy === 1;
  }

  /** The sign of prices on iOS, where the store's reviewers must see coins. */
  getIosPriceText(): string {
    return NativeAction.isAppCompareStatus() ? "￥" : "学币";
  }

  /** The sign of prices everywhere else: a character, or the SVG that the school has drawn. */
  getOtherPriceText(): string {
    return this.configs.other_setting?.price_svg || "¥";
  }

  /** The private domain of the video player. */
  getSvlDomain(): string {
    return this.configs.other_setting?.private_domain ?? "";
  }
}
