import { showToast } from "../../core/dialogs/dialogs";
import { errand } from "../../core/errand";
import { NativeAction } from "../../core/host/NativeAction";
import { ReadMapConst, readMapManager } from "../../core/router/ReadMapManager";
import { globalRouter } from "../../core/router/RouterManager";
import { LruHistoryHelper } from "../../core/storage/LruHistoryHelper";
import { TaskTypeEnum, taskStartManager } from "../../core/tasks";
import { checkEmpty } from "../../core/text/checkEmpty";
import { SearchHistoryUtils } from "../../school/common/storageKeys";
import { globalStore } from "../../school/globalStore";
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
  const { accountStore, campusStore } = globalStore;
  const text = JSON.stringify(site);
  void LruHistoryHelper.saveHistory(SP_SCHOOL_HISTORY, text, MAX_SITES);
  NativeAction.saveSwitchSchoolInfo(text);
  // Nothing may be awaited between these lines: a request would take the learner's token to the other school.
  HttpUpdateUrl.setBaseUrl(site.fqdn);
  campusStore.leaveSchool();
  if (accountStore.isLogin) accountStore.loginOut(true);
  await LruHistoryHelper.saveHistory(SP_IS_SWITCH_SCHOOL, true);
}

/** Runs the app's start again, with the first screen that the school wants. */
function restartWith(site: SchoolSiteBean, first: "home" | "launch"): void {
  const { accountStore, configStore, personStore, indexStore, campusStore } = globalStore;
  accountStore.configTokenTask();
  configStore.configCommonTask();
  personStore.configInitTask();
  indexStore.configUnReadMsg();
  campusStore.configCampusTask();
  taskStartManager.addTask(() => {
    readMapManager.set(ReadMapConst.SWITCH_SCHOOL_ENABLE, false);
    globalRouter.popToRoot(first === "home" ? "index" : first);
    globalRouter.replace(first, { ...site });
    NativeAction.hideLoadingDialog();
  }, TaskTypeEnum.LAST);
  void taskStartManager.start();
  void HttpUpdateUrl.getSaasBaseInfo();
}
