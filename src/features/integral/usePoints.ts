import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { globalStore } from "../../school/globalStore";

/** The learner's balance, asked for anew whenever the page is shown. Call it under `observer`. */
export function usePoints(): number | undefined {
  const { accountStore, personStore } = globalStore;
  const { isLogin } = accountStore;
  useFocusEffect(
    useCallback(() => {
      if (isLogin) personStore.getPoints();
    }, [isLogin, personStore]),
  );
  return globalStore.learner.points;
}
