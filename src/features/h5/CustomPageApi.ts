/*
 * Fetches a page by its id and passes its HTML through `UrlHelper.completeHtml`.
 */
import { plainToClass } from "../../core/beans";
import { UrlHelper } from "../../core/host/UrlHelper";
import { Http } from "../../core/http/Http";
import { path } from "../../core/http/path";

export class CustomPageBean {
  name = "";
  /** HTML. */
  content = "";
}

export const CustomPageApi = {
  async getPage(id: string): Promise<CustomPageBean> {
    const page = plainToClass(CustomPageBean, await Http.get(path`api/app/customPage/${id}`));
    // This changes the bean in place, so the result is still a CustomPageBean.
    return Object.assign(page, { content: UrlHelper.completeHtml(page.content) });
  },
};
