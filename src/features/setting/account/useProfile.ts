import { useRef } from "react";
import type { UserInfoBean } from "../../../school/common/UserInfoBean";
import { globalStore } from "../../../school/globalStore";
import { useInView } from "../../../ui/kit/useInView";

/**
 * The learner's profile, for an observer. It is asked for anew whenever the page comes into view, and when it opens
 * the school so asks whoever isn't signed in to do that, once.
 */
export function useProfile(): UserInfoBean {
  const isOpen = useRef(false);
  useInView(() => {
    const { accountStore } = globalStore;
    // The interceptors tell of a refusal, and without an answer the profile stays as it was.
    if (!isOpen.current || accountStore.isLogin)
      accountStore.renewUserInfo().catch(() => undefined);
    isOpen.current = true;
  });
  return globalStore.learner.userInfo;
}
