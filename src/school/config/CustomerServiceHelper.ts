import { openLink } from "../../core/host/openLink";
import { globalStore } from "../globalStore";

export const CustomerServiceHelper = {
  /** Opens the school's customer service. Entries to it show only while `isShowCustomService()` holds. */
  open: (): void => openLink(globalStore.configStore.commonSetting().customer_service_link ?? ""),
};
