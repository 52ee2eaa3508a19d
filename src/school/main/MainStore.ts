import { format } from "../../core/dates/format";
import { NativeAction } from "../../core/host/NativeAction";
import { makeStore } from "../../core/makeStore";
import { deviceModel } from "../../core/platform/device";
import { isIOS, isWeb } from "../../core/platform/platform";
import { globalStore } from "../globalStore";
import { MainApi } from "./MainApi";
import { TabBarStyleEnum, type TabBean, TabWrapperBean } from "./mainVocabulary";

/** The tab bar as it was last loaded. A sign-out leaves it until the next load. */
export class MainStore {
  navList = new TabWrapperBean();
  private owner = "";
  private underWay?: { owner: string; tabs: Promise<TabWrapperBean> };

  constructor() {
    makeStore(this);
  }

  /** In a browser both the start and the tab host want the tabs, which are asked for once. */
  loadTabs(): Promise<TabWrapperBean> {
    const owner = globalStore.accountStore.getToken();
    if (this.underWay?.owner === owner) return this.underWay.tabs;
    const tabs = MainApi.getBottomNav();
    const own = { owner, tabs };
    this.underWay = own;
    const end = () => {
      if (this.underWay === own) this.underWay = undefined;
    };
    tabs.then(end, end);
    return tabs;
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
    const chosen = this.navList.style.findIndex(({ check }) => check === 1);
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
