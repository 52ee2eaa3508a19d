import { reaction } from "mobx";
import { answersInOrder, dropEarlier } from "../../core/answersInOrder";
import { showToast } from "../../core/dialogs/dialogs";
import { errand } from "../../core/errand";
import { NATIVE_PATH } from "../../core/host/hostVocabulary";
import { NativeAction } from "../../core/host/NativeAction";
import { askTwiceForLearner } from "../../core/http/askTwice";
import { orFound } from "../../core/http/lost/lostAnswers";
import { makeStore } from "../../core/makeStore";
import { isIOS } from "../../core/platform/platform";
import { globalRouter } from "../../core/router/RouterManager";
import { StorageHelper } from "../../core/storage/StorageHelper";
import { TaskTypeEnum, taskStartManager } from "../../core/tasks";
import { CommonApi } from "../common/CommonApi";
import { StorageKeyConstant } from "../common/storageKeys";
import type { UserInfoBean } from "../common/UserInfoBean";
import { CustomerServiceHelper } from "../config/CustomerServiceHelper";
import { DistributeRouterHelper } from "../distribute/DistributeRouterHelper";
import { globalStore } from "../globalStore";
import { START_TIME } from "../main/IndexStore";
import { MainApi } from "../main/MainApi";
import { VipApi } from "../vip/VipApi";
import {
  type Counter,
  ENTRANCE,
  GroupKey,
  getUserItemList,
  type PersonEntry,
  type UserItem,
} from "./userItems";

/** A failed load leaves what was shown. */
const ignore = () => {};

const JUST_NOW = 1000;

/** Loads the learner's figures, and holds the menu of the personal centre with its two switches. */
export class PersonStore {
  /** Lessons and exams are written into the phone's calendar. */
  msgNotice = false;
  eyeProtect = NativeAction.getEyeProtect();
  private stopObserving = ignore;
  /** When (ms) a sign-in, or the start, has asked for everything. */
  private loadedAt = Number.NEGATIVE_INFINITY;
  /** The membership that is being asked for, or has just been told. */
  private vipAnswer?: Promise<void>;
  /** The switch may be pressed while the profile is on its way. */
  private readonly askNotice = answersInOrder();

  constructor() {
    makeStore(this);
    this.configInitTask();
  }

  /** Once the start-up tasks run, each sign-in loads the figures. */
  configInitTask(): void {
    taskStartManager.addTask(() => {
      this.stopObserving();
      this.stopObserving = reaction(
        // Also the token, since an address can open the sign-in for somebody who is signed in already.
        () => [globalStore.accountStore.isLogin, globalStore.accountStore.token],
        ([isLogin]) => {
          if (!isLogin) return;
          this.loadedAt = performance.now();
          const isNews = this.askNotice();
          this.getPersonInfo(async (profile) => {
            const notice = await readMsgNotice(profile);
            if (isNews()) this.setMsgNotice(notice);
          }, globalStore.accountStore.profile);
          this.getVipInfo();
        },
        { fireImmediately: true },
      );
    }, TaskTypeEnum.INIT);
  }

  /** The menu, one list for each group. The school's settings decide what is in it, and may come late. */
  get useListData(): UserItem[][] {
    const items = getUserItemList().filter((item) => !item.hide && this.checkShow(item));
    return [GroupKey.STUDY, GroupKey.WEALTH, GroupKey.OTHER].map((group) =>
      items.filter((item) => item.group === group),
    );
  }

  /** The counters across the top. */
  get entrance(): Counter[] {
    const pointName = globalStore.configStore.configs.point_info?.point_name;
    return ENTRANCE.filter(this.checkShow).map((counter) =>
      counter.route === "integral" && pointName
        ? { ...counter, name: `我的${pointName}` }
        : counter,
    );
  }

  /** Most schools have most entries, which needn't move when the settings come late. */
  checkShow({ nativeKey }: PersonEntry): boolean {
    const { configStore } = globalStore;
    return !nativeKey || configStore.isDue || configStore.projectSetting()[nativeKey] === 1;
  }

  /** Reloads everything that a signed-in learner sees; `callback` gets the profile, or nothing when it failed. */
  getPersonInfo(
    callback: (profile?: UserInfoBean) => void = ignore,
    request?: Promise<UserInfoBean>,
  ): void {
    if (!globalStore.accountStore.isLogin) return;
    (request ?? CommonApi.getUserInfo()).then(
      (profile) => {
        if (profile.first_login === 1) showToast("请前往个人中心设置密码");
        callback(profile);
      },
      () => callback(),
    );
    const { learner } = globalStore;
    const counters = askTwiceForLearner(MainApi.getUserCenterInfo);
    learner.renew("userCenter", counters).catch(ignore);
    this.getSignAndIntegral();
    const homework = MainApi.getHomeWorkNumber().then(({ no_submit_num }) => no_submit_num);
    learner.renew("homeWorkNumber", homework).catch(ignore);
  }

  /** The learner comes to their own page. For the first time the start or a sign-in may have asked for everything. */
  comeBack(): void {
    const isLoaded = performance.now() - this.loadedAt < START_TIME;
    this.loadedAt = Number.NEGATIVE_INFINITY;
    if (isLoaded) return;
    const { accountStore } = globalStore;
    void accountStore.loadUseInfo();
    this.getPersonInfo(undefined, accountStore.profile);
  }

  /** For a purchase or a sign-in, after which any earlier answer is out of date. */
  getVipInfo(): void {
    this.askVipInfo().catch(ignore);
  }

  /** For a page that shows the membership. The start may have asked for it a moment ago. Rejects without an answer. */
  loadVipInfo(): Promise<void> {
    return this.vipAnswer ?? this.askVipInfo();
  }

  private askVipInfo(): Promise<void> {
    const answer = globalStore.learner.renew("vipInfo", VipApi.getVipInfo());
    const forget = () => {
      if (this.vipAnswer === answer) this.vipAnswer = undefined;
    };
    answer.then(() => setTimeout(forget, JUST_NOW), forget);
    this.vipAnswer = answer;
    return answer;
  }

  getSignAndIntegral(): void {
    const { learner } = globalStore;
    const answer = askTwiceForLearner(MainApi.getSignAndIntegral);
    learner.renew("sign", answer).catch(ignore);
    const points = answer.then(({ total_integral }) => total_integral);
    learner.renew("points", points).catch(ignore);
  }

  getPoints(): void {
    this.loadPoints().catch(ignore);
  }

  /** Rejects when the school doesn't tell. */
  async loadPoints(): Promise<void> {
    const points = MainApi.getIntegral().then(({ current }) => current);
    await globalStore.learner.renew("points", points);
  }

  /** The figure of a counter; nothing while the school hasn't told. */
  getEntryCount(index: number): number | undefined {
    if (!globalStore.accountStore.isLogin) return 0;
    const { userCenter, points } = globalStore.learner;
    const thisWeek = isIOS() ? userCenter?.course_number : userCenter?.integral;
    return [userCenter?.courses, userCenter?.oto, thisWeek, points, userCenter?.practice][index];
  }

  needCheckLogin({ route }: PersonEntry): boolean {
    return route !== "customerService" && route !== "school";
  }

  /** Gives the promise of what takes its time, for the control to show. */
  itemClick(entry: PersonEntry): Promise<void> | undefined {
    if (this.needCheckLogin(entry) && !globalStore.accountStore.checkLogin()) return undefined;
    switch (entry.route) {
      case "distribute":
        return DistributeRouterHelper.enter();
      case NATIVE_PATH.DOWNLOAD_PATH:
        NativeAction.toNativePage(NATIVE_PATH.DOWNLOAD_PATH);
        break;
      case "customerService":
        return CustomerServiceHelper.open();
      default:
        globalRouter.follow(entry.route, entry.params);
    }
    return undefined;
  }

  switchProtectEye(isOn: boolean): void {
    this.eyeProtect = isOn;
    NativeAction.switchEyeProtect(isOn);
  }

  switchMsgNotice = errand(async (_, isOn: boolean) => {
    const notice = isOn ? "1" : "0";
    // The profile of before the press may still be on its way.
    dropEarlier(this.askNotice);
    this.setMsgNotice(isOn);
    try {
      await orFound(MainApi.setMsgNotice(notice), async () => {
        const { is_msg_notice } = await CommonApi.getUserInfo();
        return String(is_msg_notice) === notice;
      });
    } catch (failure) {
      this.setMsgNotice(!isOn);
      throw failure;
    }
    StorageHelper.save(StorageKeyConstant.MSG_NOTICE, notice);
  });

  setMsgNotice(isOn: boolean): void {
    this.msgNotice = isOn;
  }
}

/** The switch as the profile has it, or as it was last set on this device. */
async function readMsgNotice(profile?: UserInfoBean): Promise<boolean> {
  const notice = profile?.id
    ? profile.is_msg_notice
    : await StorageHelper.get(StorageKeyConstant.MSG_NOTICE);
  return Number(notice) === 1;
}
