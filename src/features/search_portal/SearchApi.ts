import { pageOf } from "../../core/beans";
import { NativeAction } from "../../core/host/NativeAction";
import { Http } from "../../core/http/Http";
import { SchoolSiteBean } from "../../school/sites/HttpUpdateUrl";

/** The directory of school sites, and the sites themselves. */
export const SearchApi = {
  getSiteInfo: async (keywords: string, product_id: number, page: number) =>
    pageOf(
      SchoolSiteBean,
      await Http.get(`${NativeAction.getAppSwitchSchool()}api/app/saas/sites`, {
        page,
        product_id,
        keywords,
      }),
    ),

  /** What a site shows when the app starts with it. `site` is its base address. */
  getLaunchData: (site: string) => Http.get(`${site}api/app/startApp`, undefined, { schoolId: 0 }),
};
