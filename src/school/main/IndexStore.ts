import { makeAutoObservable, observableRef, reaction } from "mobx";
import { TaskTypeEnum, taskStartManager } from "../../core/tasks";
import { globalStore } from "../globalStore";
import { MainApi } from "./MainApi";
import type { BannerBean, HomeFloorBean } from "./mainBeans";
import { RouterTypeEnum } from "./mainVocabulary";

/** What the home page shares with the rest of the app. */
export class IndexStore {
  /** Unread messages of all kinds. */
  unReadMsgCount = 0;
  bannerData: BannerBean[] = [];
  /** The banner turns by itself. */
  isBannerAuto = true;
  /** The floors that have a tab. */
  homeListData: HomeFloorBean[] = [];
  private stopObserving = () => {};

  constructor() {
    makeAutoObservable<IndexStore, "stopObserving">(
      this,
      { bannerData: observableRef, homeListData: observableRef, stopObserving: false },
      { autoBind: true },
    );
    this.configUnReadMsg();
  }

  /** Whether the home page lets the learner pick a campus. */
  get showSchoolSelect(): boolean {
    return globalStore.configStore.isCrossSchoolBuy() || !globalStore.accountStore.isLogin;
  }

  /** The unread count follows the sign-in from the next start of the tasks on. */
  configUnReadMsg(): void {
    taskStartManager.addTask(() => {
      this.stopObserving();
      this.stopObserving = reaction(
        () => globalStore.accountStore.isLogin,
        (isLogin) => (isLogin ? this.loadUnRadMsg() : this.setUnReadMsgCount(0)),
        { fireImmediately: true },
      );
    }, TaskTypeEnum.INIT);
  }

  async loadUnRadMsg(): Promise<void> {
    if (!globalStore.accountStore.isLogin) return;
    try {
      const kinds = await MainApi.getUnReadMsgList();
      // The learner may have signed out meanwhile.
      if (!globalStore.accountStore.isLogin) return;
      this.setUnReadMsgCount(kinds.reduce((sum, { not_read }) => sum + Number(not_read), 0));
    } catch {
      // The last count stays.
    }
  }

  setUnReadMsgCount(count: number): void {
    this.unReadMsgCount = count;
  }

  setBannerData(banners: BannerBean[]): void {
    this.bannerData = banners;
  }

  setIsBannerAuto(isAuto: boolean): void {
    this.isBannerAuto = isAuto;
  }

  /** Keeps the floors that get a tab: neither empty ones nor books and clock-ins. */
  setHomeListData(floors: HomeFloorBean[]): void {
    this.homeListData = floors.filter(({ channel_info, list }) => {
      const type = Number(channel_info.type);
      if (type === RouterTypeEnum.BOOK || type === RouterTypeEnum.CLOCK_IN) return false;
      return list.length > 0 || type === RouterTypeEnum.ADVERTISING;
    });
  }
}
