import { TabRouter } from "@react-navigation/native";
import { closesCover, restoreAddress } from "../../ui/kit/browserBack.web";

/** The browser's Back first closes what covers a tab, and only then leaves the tab. */
export const tabRouter: typeof TabRouter = (options) => {
  const router = TabRouter(options);
  return {
    ...router,
    getStateForAction(state, action, context) {
      if (action.type !== "GO_BACK" || !closesCover(document.body))
        return router.getStateForAction(state, action, context);
      restoreAddress();
      return state;
    },
  };
};
