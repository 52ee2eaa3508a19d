import { listOf, readRecord } from "../../core/beans";
import { originOf } from "../../core/http/origins";
import { LruHistoryHelper } from "../../core/storage/LruHistoryHelper";
import { SearchHistoryUtils } from "../common/storageKeys";
import { HttpUpdateUrl, SchoolSiteBean } from "../sites/HttpUpdateUrl";
import { getBaseH5Url } from "./webAddress";

/** Without the scheme, in which the addresses of one school may differ. */
const hostOf = (address: string): string =>
  originOf(HttpUpdateUrl.getTempBaseUrl(address)).replace(/^\w+:\/\//, "");

/** The name of the school to which an address belongs, or its host; empty where that is the open school. */
export async function otherSchool(address: string): Promise<string> {
  const host = hostOf(address);
  const isOf = (own: string[]) => own.map(hostOf).includes(host);
  if (!host || isOf([HttpUpdateUrl.getNativeBaseUrl(), getBaseH5Url()])) return "";
  const visited = await LruHistoryHelper.getHistory(SearchHistoryUtils.SP_SCHOOL_HISTORY);
  const sites = listOf(SchoolSiteBean, visited.map(readRecord));
  const index = sites.findIndex(({ fqdn, h5, show_pc }) => isOf([fqdn, h5, show_pc]));
  // The newest is the open one.
  return index === 0 ? "" : sites[index]?.site_name || host;
}
