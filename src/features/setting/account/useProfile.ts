import { useEffect } from "react";
import type { UserInfoBean } from "../../../school/common/UserInfoBean";
import { globalStore } from "../../../school/globalStore";

/**
 * The learner's profile, for an observer. It is asked for anew when the page opens, so that the school also asks
 * whoever isn't signed in to do so.
 */
export function useProfile(): UserInfoBean {
  const { accountStore, learner } = globalStore;
  useEffect(() => {
    // The interceptors tell of a refusal, and without an answer the profile stays as it was.
    accountStore.renewUserInfo().catch(() => undefined);
  }, []);
  return learner.userInfo;
}
