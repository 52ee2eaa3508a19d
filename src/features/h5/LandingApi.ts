import { beanList, noFile, noId, plainToClass } from "../../core/beans";
import { Http } from "../../core/http/Http";
import { path } from "../../core/http/path";

export const LandingTypeEnum = { Mobile: 1, Input: 2, Textarea: 3 } as const;

export class LandingFieldBean {
  id = noId();
  /** One of `LandingTypeEnum`. */
  type = 0;
  title = "";
}

export class LandingPageBean {
  background_image = noFile();
  btn_title = "";
  /** What the form asks for. */
  land_page_attr = beanList(LandingFieldBean);
}

export const LandingApi = {
  getDetail: async (id: string) =>
    plainToClass(LandingPageBean, await Http.get(path`api/app/linkAttr/getLandPageDetail/${id}`)),

  addCount: (id: string, channel: string) =>
    Http.postToReport(path`api/app/linkAttr/setTotal/${id}/${channel}`),

  /** With another SMS code it is still the same form, so the code is no part of its identity. */
  submit: (answers: readonly { content: string }[], land_page_id: string, channel_id: string) =>
    Http.post(
      "api/app/linkAttr/add",
      { content: JSON.stringify(answers), land_page_id, channel_id },
      {},
      { identity: [land_page_id, ...answers.map(({ content }) => content)] },
    ),
};
