import { plainToClass, readRecord } from "../../core/beans";
import { NativeAction } from "../../core/host/NativeAction";
import { LruHistoryHelper } from "../../core/storage/LruHistoryHelper";
import { SearchHistoryUtils } from "../common/storageKeys";

const DEFAULT_SITE_NAME = "SorvaluneSaas网校";

/** One of the schools that an app for many can show. */
export class SchoolSiteBean {
  site_name = "";
  logo = "";
  /** The API's host, with or without a scheme. */
  fqdn = "";
  /** The address as learners know it. */
  show_pc = "";
  /** Where the school's web build is. */
  h5 = "";
}

/** Where the server is, and under which name the school shows itself. */
export const HttpUpdateUrl = {
  baseUrl: "",
  baseAppSiteName: DEFAULT_SITE_NAME,
  baseAppLogo: "",
  /** Where the school's web build is, ending in "/"; empty where the directory of schools doesn't tell. */
  baseH5Url: "",

  /** The API's base address, ending in "/". */
  getNativeBaseUrl(): string {
    HttpUpdateUrl.baseUrl ||= NativeAction.getBaseUrl();
    return HttpUpdateUrl.baseUrl;
  },

  setBaseUrl(site: string): void {
    HttpUpdateUrl.baseUrl = HttpUpdateUrl.getTempBaseUrl(site) || HttpUpdateUrl.baseUrl;
  },

  /** The base address of a site, without moving there. */
  getTempBaseUrl(site: string): string {
    if (!site) return "";
    const url = /^https?:\/\//.test(site) ? site : `https://${site}`;
    return url.endsWith("/") ? url : `${url}/`;
  },

  /** Opens the site that the learner chose last. */
  async getSaasBaseInfo(): Promise<void> {
    const [newest] = await LruHistoryHelper.getHistory(SearchHistoryUtils.SP_SCHOOL_HISTORY);
    HttpUpdateUrl.open(plainToClass(SchoolSiteBean, readRecord(newest)));
    // The app may have been closed before the host heard of that choice, too.
    const isTold = HttpUpdateUrl.getNativeBaseUrl() === NativeAction.getBaseUrl();
    if (!isTold) NativeAction.saveSwitchSchoolInfo(String(newest));
  },

  open({ fqdn, site_name, logo, h5 }: SchoolSiteBean): void {
    HttpUpdateUrl.setBaseUrl(fqdn);
    HttpUpdateUrl.baseAppSiteName = site_name || DEFAULT_SITE_NAME;
    HttpUpdateUrl.baseAppLogo = logo;
    HttpUpdateUrl.baseH5Url = HttpUpdateUrl.getTempBaseUrl(h5);
  },
};
