/*
 * Turns the page on screen into a web address and asks the school for the share content of that
 * address. The request goes on as a promise, so the sheet opens after the answer.
 */
import type { Id } from "../../core/beans";
import { pathOf } from "../../core/router/linkPaths";
import { globalRouter } from "../../core/router/RouterManager";
import { RouteTable } from "../../core/router/routeTable";
import { getBaseH5Url } from "../../school/config/webAddress";
import { ShareApi } from "../../school/share/ShareApi";
import { showShareSheet } from "./showShareSheet";

export const ShareHelper = {
  /** Shares the page that is shown. `type` is one of `ShareContentType`. */
  async alertShareView(id: Id, needGenerating = false, source = 0, type = 0): Promise<void> {
    const { name = "", params } = globalRouter.getCurrentRoute() ?? {};
    // A route outside the table ends the call quietly, with no request and no sheet.
    if (!Object.hasOwn(RouteTable, name)) return;
    const site = getBaseH5Url().replace(/\/$/, "");
    const url = site + pathOf(name, params);
    await showShareSheet(
      ShareApi.contentShare(id, source, type, url).then((shared) => ({
        shareInfo: { ...shared, id, content: shared.detail },
        needGenerating,
      })),
    );
  },
};
