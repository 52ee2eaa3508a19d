import { globalStore } from "../../school/globalStore";

/** Whether a card shows the learner that they own its item; a visitor always sees what it costs. */
export const isOwned = (flag: number | undefined): boolean =>
  flag === 1 && globalStore.accountStore.isLogin;
