import { timeManager } from "../../core/dates/timeManager";
import { showToast } from "../../core/dialogs/dialogs";
import { errand } from "../../core/errand";
import { NativeAction } from "../../core/host/NativeAction";
import { ReadMapConst, readMapManager } from "../../core/router/ReadMapManager";
import { globalRouter } from "../../core/router/RouterManager";
import { LruHistoryHelper } from "../../core/storage/LruHistoryHelper";
import { TaskTypeEnum, taskStartManager } from "../../core/tasks";
import { checkEmpty } from "../../core/text/checkEmpty";
import { SearchHistoryUtils } from "../../school/common/storageKeys";
import { globalStore, setGlobalStore } from "../../school/globalStore";
import { RootStore } from "../../school/RootStore";
import { HttpUpdateUrl, type SchoolSiteBean } from "../../school/sites/HttpUpdateUrl";
import { SearchApi } from "./SearchApi";

const MAX_SITES = 3;

/** Moves the whole app to another school. One that can't be reached leaves everything as it is. */
export const toSelectPortal = errand(async (here, site: SchoolSiteBean) => {
  NativeAction.showLoadingDialog();
  let launchData: unknown;
  try {
    launchData = await SearchApi.getLaunchData(HttpUpdateUrl.getTempBaseUrl(site.fqdn));
  } catch {
    showToast("加载配置失败,请重新选择");
    NativeAction.hideLoadingDialog();
    return;
  }
  const move = here(() => moveTo(site));
  if (!move) return NativeAction.hideLoadingDialog();
  await move;
  restartWith(site, checkEmpty(launchData) ? "home" : "launch");
});

async function moveTo(site: SchoolSiteBean): Promise<void> {
  const { SP_SCHOOL_HISTORY, SP_IS_SWITCH_SCHOOL } = SearchHistoryUtils;
  const { accountStore } = globalStore;
  // First, and to its end: it is the school left behind that forgets them.
  if (accountStore.isLogin) await accountStore.loginOut(true);
  const text = JSON.stringify(site);
  await LruHistoryHelper.saveHistory(SP_SCHOOL_HISTORY, text, MAX_SITES);
  await LruHistoryHelper.saveHistory(SP_IS_SWITCH_SCHOOL, true);
  // Nothing may be awaited between these lines, or one school's stores would ask the other.
  NativeAction.saveSwitchSchoolInfo(text);
  // The campus of the last school, which the host would name to this one.
  NativeAction.saveSwitchSchoolId("0");
  HttpUpdateUrl.open(site);
  timeManager.forget();
  taskStartManager.initTasks();
  setGlobalStore(new RootStore());
}

/** Runs the start of the new school's stores, with the first screen that it wants. */
function restartWith(site: SchoolSiteBean, first: "home" | "launch"): void {
  taskStartManager.addTask(() => {
    readMapManager.set(ReadMapConst.SWITCH_SCHOOL_ENABLE, false);
    globalRouter.popToRoot(first === "home" ? "index" : first);
    globalRouter.replace(first, { ...site });
    NativeAction.hideLoadingDialog();
  }, TaskTypeEnum.LAST);
  void taskStartManager.start();
}
