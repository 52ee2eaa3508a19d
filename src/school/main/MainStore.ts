import { makeAutoObservable, observableRef } from "mobx";
import { format } from "../../core/dates/format";
import { NativeAction } from "../../core/host/NativeAction";
import { deviceModel } from "../../core/platform/device";
import { isIOS, isWeb } from "../../core/platform/platform";
import { globalStore } from "../globalStore";
import { MainApi } from "./MainApi";
import { TabBarStyleEnum, type TabBean, TabWrapperBean } from "./mainVocabulary";

/** The tab bar as it was last loaded. A sign-out or another school leaves it until the next load. */
class MainStore {
  navList = new TabWrapperBean();
  private owner = "";

  constructor() {
    makeAutoObservable<this, "owner">(
      this,
      { navList: observableRef, owner: false },
      { autoBind: true },
    );
  }

  setNavList(navList: TabWrapperBean): void {
    this.navList = navList;
    this.owner = globalStore.accountStore.getToken();
  }

  /** The tab bar is that of whoever is signed in now. */
  isNavListOwn(): boolean {
    return this.isHasNavList() && this.owner === globalStore.accountStore.getToken();
  }

  getNavList(): TabBean[] {
    return this.navList.index;
  }

  isHasNavList(): boolean {
    return this.getNavList().length > 0;
  }

  getNavStyle(): TabBarStyleEnum {
    const chosen = this.navList.style.findIndex(({ check }) => Number(check) === 1);
    return chosen === -1 ? TabBarStyleEnum.TWO : (chosen as TabBarStyleEnum);
  }

  /** Tells the school once per start with which device and versions the app runs. */
  async requestRecordSDKData(): Promise<void> {
    if (isWeb()) return;
    try {
      await MainApi.appRecord({
        ...NativeAction.getSvlPlaySDKVersionInfo(),
        uid: globalStore.accountStore.user_id || "-",
        equipment_type: isIOS() ? "iOS" : "android",
        device_no: deviceModel() || "-",
        app_version: NativeAction.getAppName() + NativeAction.getVersionName(),
        start_time: format(new Date(), "yyyy-MM-dd hh:mm:ss"),
      });
    } catch {
      // Statistics only; nobody waits for them.
    }
  }
}

export const mainStore = new MainStore();
