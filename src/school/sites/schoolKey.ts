import { NativeAction } from "../../core/host/NativeAction";
import { isWeb } from "../../core/platform/platform";
import { FIRST_REGISTER_APP } from "../../core/tasks";
import { SaveDataKey, SearchHistoryUtils } from "../common/storageKeys";
import { HttpUpdateUrl } from "./HttpUpdateUrl";

/** What the phone keeps for all schools together. */
const OF_THE_PHONE = new Set<string>([
  FIRST_REGISTER_APP,
  ...Object.values(SearchHistoryUtils),
  SaveDataKey.CALENDER_INDENTIFY,
  SaveDataKey.PERMISSION_JOIN_CALENDER,
]);

/** The open school, as keys name it. An app for one school has no need to. */
export const schoolName = (): string =>
  NativeAction.isSaasSchool() ? `${HttpUpdateUrl.getNativeBaseUrl()}_` : "";

/**
 * Where the phone keeps something: all that the app stores lies under the school that is open. A key that names its
 * school already stays as it is. Browsers keep the schools apart by themselves, by their addresses.
 */
export function schoolKey(key: string): string {
  const isPlaced = isWeb() || OF_THE_PHONE.has(key) || key.includes("://");
  return isPlaced ? key : schoolName() + key;
}
