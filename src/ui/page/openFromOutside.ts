import { showConfirm } from "../../core/dialogs/dialogs";
import { stayHere } from "../../core/errand";
import { ModalManager } from "../../core/router/ModalManager";
import { globalRouter } from "../../core/router/RouterManager";
import { otherSchool } from "../../school/config/otherSchool";
import { forgetForm } from "../../school/login/afterLogin";
import { choosesSchool } from "../../school/sites/choosesSchool";
import { HttpUpdateUrl } from "../../school/sites/HttpUpdateUrl";
import { followCover } from "./followCover";

/**
 * Opens the page that a link or a push message names. `site` is an address of its school, where it names one: at another
 * school the same number is something else.
 */
export async function openFromOutside(open: () => void, site = ""): Promise<void> {
  const here = stayHere();
  const other = site && choosesSchool() ? await otherSchool(site) : "";
  if (other) return here(() => tellOf(other));
  // Before the first choice there is no school that could show it.
  if (!HttpUpdateUrl.getNativeBaseUrl()) return;
  const uncover = followCover();
  open();
  uncover();
  forgetForm();
}

async function tellOf(school: string): Promise<void> {
  // A link that is tapped twice asks once.
  ModalManager.closeAllOf(globalRouter.getPageKey());
  const message = `这个页面属于${school}，请切换网校后重新打开`;
  const isWanted = await showConfirm({ message, confirmText: "切换网校" });
  if (isWanted && globalRouter.getCurrentRoute()?.name !== "school")
    globalRouter.redirect("school", { showBack: true });
}
