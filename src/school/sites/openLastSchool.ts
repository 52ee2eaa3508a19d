import { moveToPlace } from "../../core/storage/StorageHelper";
import { LOGIN, SaveDataKey, SCHOOL, StorageKeyConstant } from "../common/storageKeys";
import { HttpUpdateUrl } from "./HttpUpdateUrl";

/** Earlier versions kept one of each for all schools: that of the last one. */
const ONCE_SHARED = [
  LOGIN,
  StorageKeyConstant.LOGIN_INFO,
  SCHOOL,
  SaveDataKey.CALENDER_ITEM_INDENTIFYS,
];

/** For the start of an app that serves many schools. It comes first, since even the session lies under its school. */
export async function openLastSchool(): Promise<void> {
  await HttpUpdateUrl.getSaasBaseInfo();
  await Promise.all(ONCE_SHARED.map(moveToPlace));
}
