import { showConfirm, whenFree } from "../../core/dialogs/dialogs";
import { globalRouter } from "../../core/router/RouterManager";
import { otherSchool } from "../../school/config/otherSchool";
import { forgetForm } from "../../school/login/afterLogin";
import { choosesSchool } from "../../school/sites/choosesSchool";
import { followCover } from "./followCover";

/**
 * Opens the page that a link or a push message names. `site` is an address of its school, where it names one: at another
 * school the same number is something else.
 */
export async function openFromOutside(open: () => void, site = ""): Promise<void> {
  const other = site && choosesSchool() ? await otherSchool(site) : "";
  if (other) return whenFree(() => tellOf(other));
  const uncover = followCover();
  open();
  uncover();
  forgetForm();
}

async function tellOf(school: string): Promise<void> {
  const message = `这个页面属于“${school}”，切换网校后请重新打开`;
  const isWanted = await showConfirm({ message, confirmText: "切换网校" });
  if (isWanted && globalRouter.getCurrentRoute()?.name !== "school")
    globalRouter.redirect("school", { showBack: true });
}
