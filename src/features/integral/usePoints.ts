import { globalStore } from "../../school/globalStore";
import { useInView } from "../../ui/kit/useInView";

/** The learner's balance, asked for anew whenever the page is shown. Call it under `observer`. */
export function usePoints(): number | undefined {
  const { accountStore, personStore } = globalStore;
  const { isLogin } = accountStore;
  useInView(() => {
    if (isLogin) personStore.getPoints();
  }, [isLogin, personStore]);
  return globalStore.learner.points;
}
