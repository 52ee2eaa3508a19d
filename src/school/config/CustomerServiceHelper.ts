import { errand } from "../../core/errand";
import { openLink } from "../../core/host/openLink";
import { globalStore } from "../globalStore";

export const CustomerServiceHelper = {
  /** Opens the school's customer service. Entries to it show only while `isShowCustomService()` holds. */
  open: errand(async (here) => {
    const { configStore } = globalStore;
    await configStore.known();
    here(() => openLink(configStore.commonSetting().customer_service_link ?? ""));
  }),
};
