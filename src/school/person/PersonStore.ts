import { makeAutoObservable, observableRef, reaction } from "mobx";
import { showToast } from "../../core/dialogs/dialogs";
import { NATIVE_PATH } from "../../core/host/hostVocabulary";
import { NativeAction } from "../../core/host/NativeAction";
import { showFailure } from "../../core/http/showFailure";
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
import { MainApi } from "../main/MainApi";
import { SignBean, UserCenterBean } from "../main/mainBeans";
import { VipApi } from "../vip/VipApi";
import { VipInfoBean } from "../vip/vipVocabulary";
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

/** Shows an answer to the learner who has asked, and to nobody who is there when it comes late. */
async function take<Reply>(request: Promise<Reply>, show: (reply: Reply) => void): Promise<void> {
  const isStillSignedIn = globalStore.accountStore.followSession();
  const reply = await request;
  if (isStillSignedIn()) show(reply);
}

/** The personal centre: the learner's figures, menu and two switches. */
export class PersonStore {
  userCenter = new UserCenterBean();
  vipInfo = new VipInfoBean();
  /** The school has told whether the learner is a member. */
  isVipInfoKnown = false;
  sign = new SignBean();
  /** The balance of points that every page shows, once the school has told it. */
  points: number | undefined = undefined;
  /** Homework not yet handed in. */
  homeWorkNumber = 0;
  /** Lessons and exams are written into the phone's calendar. */
  msgNotice = false;
  eyeProtect = NativeAction.getEyeProtect();
  /** The menu, one list for each group. */
  useListData: UserItem[][] = [];
  entrance: Counter[] = [];
  private stopObserving = ignore;

  constructor() {
    makeAutoObservable<PersonStore, "stopObserving">(
      this,
      { useListData: observableRef, entrance: observableRef, stopObserving: false },
      { autoBind: true },
    );
    this.configInitTask();
  }

  /** The figures follow the sign-in from the next start of the tasks on. */
  configInitTask(): void {
    taskStartManager.addTask(() => {
      this.stopObserving();
      this.stopObserving = reaction(
        // An address opens the sign-in for who is signed in, too.
        () => [globalStore.accountStore.isLogin, globalStore.accountStore.token],
        ([isLogin]) => {
          this.forget();
          if (!isLogin) return;
          this.getPersonInfo(this.readMsgNotice, globalStore.accountStore.profile);
          this.getVipInfo();
        },
        { fireImmediately: true },
      );
    }, TaskTypeEnum.INIT);
  }

  private forget(): void {
    this.userCenter = new UserCenterBean();
    this.vipInfo = new VipInfoBean();
    this.isVipInfoKnown = false;
    this.sign = new SignBean();
    this.points = undefined;
    this.homeWorkNumber = 0;
  }

  /** The switch as the profile has it, or as it was last set on this device. */
  private async readMsgNotice(profile?: UserInfoBean): Promise<void> {
    const notice = profile?.id
      ? profile.is_msg_notice
      : await StorageHelper.get(StorageKeyConstant.MSG_NOTICE);
    this.setMsgNotice(Number(notice) === 1);
  }

  /** Builds the menu and the counters from what the school offers now. */
  init(): void {
    const items = getUserItemList().filter((item) => !item.hide && this.checkShow(item));
    this.useListData = [GroupKey.STUDY, GroupKey.WEALTH, GroupKey.OTHER].map((group) =>
      items.filter((item) => item.group === group),
    );
    const pointName = globalStore.configStore.configs.point_info?.point_name;
    this.entrance = ENTRANCE.filter(this.checkShow).map((counter) =>
      counter.route === "integral" && pointName
        ? { ...counter, name: `我的${pointName}` }
        : counter,
    );
  }

  checkShow({ nativeKey }: PersonEntry): boolean {
    return !nativeKey || globalStore.configStore.projectSetting()[nativeKey] === 1;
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
    take(MainApi.getUserCenterInfo(), this.setUserCenter).catch(ignore);
    this.getSignAndIntegral();
    take(MainApi.getHomeWorkNumber(), ({ no_submit_num }) =>
      this.setHomeWorkNumber(no_submit_num),
    ).catch(ignore);
  }

  getVipInfo(): void {
    this.loadVipInfo().catch(ignore);
  }

  /** Rejects when the school doesn't tell. */
  loadVipInfo(): Promise<void> {
    return take(VipApi.getVipInfo(), this.setVipInfo);
  }

  getSignAndIntegral(): void {
    take(MainApi.getSignAndIntegral(), this.setSign).catch(ignore);
  }

  /** Rejects when the school doesn't tell. */
  loadPoints(): Promise<void> {
    return take(MainApi.getIntegral(), ({ current }) => this.setPoints(current));
  }

  /** The figure of a counter. */
  getEntryCount(index: number): number | undefined {
    if (!globalStore.accountStore.isLogin) return 0;
    const { courses, oto, course_number, integral, practice } = this.userCenter;
    const thisWeek = isIOS() ? course_number : integral;
    return [courses, oto, thisWeek, this.points ?? 0, practice][index];
  }

  needCheckLogin({ route }: PersonEntry): boolean {
    return route !== "customerService" && route !== "school";
  }

  itemClick(entry: PersonEntry): void {
    if (this.needCheckLogin(entry) && !globalStore.accountStore.checkLogin()) return;
    switch (entry.route) {
      case "distribute":
        DistributeRouterHelper.enter().catch(showFailure);
        break;
      case NATIVE_PATH.DOWNLOAD_PATH:
        NativeAction.toNativePage(NATIVE_PATH.DOWNLOAD_PATH);
        break;
      case "customerService":
        CustomerServiceHelper.open();
        break;
      default:
        globalRouter.follow(entry.route, entry.params);
    }
  }

  switchProtectEye(isOn: boolean): void {
    this.eyeProtect = isOn;
    NativeAction.switchEyeProtect(isOn);
  }

  switchMsgNotice(isOn: boolean): void {
    const notice = isOn ? "1" : "0";
    this.msgNotice = isOn;
    MainApi.setMsgNotice(notice).catch(showFailure);
    StorageHelper.save(StorageKeyConstant.MSG_NOTICE, notice);
  }

  setMsgNotice(isOn: boolean): void {
    this.msgNotice = isOn;
  }

  setUserCenter(userCenter: UserCenterBean): void {
    this.userCenter = userCenter;
  }

  setSign(sign: SignBean): void {
    this.sign = sign;
    this.points = sign.total_integral;
  }

  setPoints(points: number): void {
    this.points = points;
  }

  setVipInfo(vipInfo: VipInfoBean): void {
    this.vipInfo = vipInfo;
    this.isVipInfoKnown = true;
  }

  setHomeWorkNumber(count: number): void {
    this.homeWorkNumber = count;
  }
}
