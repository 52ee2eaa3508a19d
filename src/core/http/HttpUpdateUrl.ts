import { plainToClass, readRecord } from "../beans";
import { NativeAction } from "../host/NativeAction";
import { SearchHistoryUtils } from "../storage/keys";
import { LruHistoryHelper } from "../storage/LruHistoryHelper";

const DEFAULT_SITE_NAME = "SorvaluneSaas网校";

/** What is read here of a site in an app that serves many schools. */
class SchoolSite {
  /** The API's host, with or without a scheme. */
  fqdn = "";
  site_name = "";
  logo = "";
}

/** Where the server is, and under which name the school shows itself. */
export const HttpUpdateUrl = {
  baseUrl: "",
  baseAppSiteName: DEFAULT_SITE_NAME,
  baseAppLogo: "",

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

  /** Moves to the site that the learner chose last. */
  async getSaasBaseInfo(): Promise<void> {
    const [newest] = await LruHistoryHelper.getHistory(SearchHistoryUtils.SP_SCHOOL_HISTORY);
    const { fqdn, site_name, logo } = plainToClass(SchoolSite, readRecord(newest));
    HttpUpdateUrl.setBaseUrl(fqdn);
    HttpUpdateUrl.baseAppSiteName = site_name || DEFAULT_SITE_NAME;
    HttpUpdateUrl.baseAppLogo = logo;
  },
};
