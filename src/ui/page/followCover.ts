import { ModalManager } from "../../core/router/ModalManager";
import { globalRouter } from "../../core/router/RouterManager";
import { uncoverAll } from "../kit/layers";

/**
 * For moves that no press on the page asks for: a link, a push message, the browser's Forward. Call it before the move,
 * and what it returns after it. Otherwise dialogs of the old page would stay above the new one.
 */
export function followCover(): () => void {
  const page = globalRouter.getPageKey();
  const { key } = globalRouter.getCurrentRoute() ?? {};
  return () => {
    if (globalRouter.getCurrentRoute()?.key === key) return;
    ModalManager.closeAllOf(page);
    uncoverAll();
  };
}
