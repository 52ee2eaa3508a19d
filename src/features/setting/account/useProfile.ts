import { useRef } from "react";
import type { UserInfoBean } from "../../../school/common/UserInfoBean";
import { globalStore } from "../../../school/globalStore";
import { useInView } from "../../../ui/kit/useInView";

/**
 * The learner's profile, for an observer. It is loaded anew whenever the page comes into view. A visitor is led to the
 * sign-in by the first of these requests, and only by that.
 */
export function useProfile(): UserInfoBean {
  const isOpen = useRef(false);
  useInView(() => {
    const { accountStore } = globalStore;
    // A refusal is told by the interceptors, and without an answer the profile stays as it was.
    if (!isOpen.current || accountStore.isLogin)
      accountStore.renewUserInfo().catch(() => undefined);
    isOpen.current = true;
  });
  return globalStore.learner.userInfo;
}
