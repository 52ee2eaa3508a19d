import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useRef } from "react";
import type { UserInfoBean } from "../../../school/common/UserInfoBean";
import { globalStore } from "../../../school/globalStore";

/**
 * The learner's profile, for an observer. It is asked for anew whenever the page comes into view, and when it opens
 * the school so asks whoever isn't signed in to do that, once.
 */
export function useProfile(): UserInfoBean {
  const isOpen = useRef(false);
  useFocusEffect(
    useCallback(() => {
      const { accountStore } = globalStore;
      // The interceptors tell of a refusal, and without an answer the profile stays as it was.
      if (!isOpen.current || accountStore.isLogin)
        accountStore.renewUserInfo().catch(() => undefined);
      isOpen.current = true;
    }, []),
  );
  return globalStore.learner.userInfo;
}
