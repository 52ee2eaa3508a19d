import { isAppLink } from "../../core/host/appLinks";
import { openAppLink } from "../../core/host/openLink";
import { jumpToFileWebPage } from "../../school/study/jumpToFileWebPage";

const RUNS_AS_SCRIPT = /^(javascript|data):/i;

/** Opens what a text of the school links to, on a phone. */
export function followLink(link = "", title = ""): void {
  if (isAppLink(link)) void openAppLink(link);
  else if (link && !RUNS_AS_SCRIPT.test(link)) jumpToFileWebPage(link, title);
}
