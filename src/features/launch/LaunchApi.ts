import { type Id, noFile, noId, plainToClass } from "../../core/beans";
import { Http } from "../../core/http/Http";
import { YesOrNoEnum } from "../../school/common/constants";

/** Where the advert leads. Any other number is a `BannerLinkTypeEnum` value plus one. */
export const LaunchLinkEnum = { NONE: 1, WEB: 2, CONTENT: 3, MINI_PROGRAM: 4 } as const;

/** The school's advert. Without a picture or film there is none. */
export class LaunchItemBean {
  id = noId();
  type: number = LaunchLinkEnum.NONE;
  /** 1 for a picture; anything else is a film. */
  up_type = 1;
  up_img = noFile();
  /** Seconds. */
  watch_time = 0;
  /** Whether the learner may skip it. */
  is_allow: number = YesOrNoEnum.NO;
  link = "";
  title = "";
  /** A `BannerLinkTypeEnum` value minus one. */
  content_type = 0;
  content_type_id = noId();
  app_id = "";
  app_secret = "";
}

export const LaunchApi = {
  getOpenUp: async () => plainToClass(LaunchItemBean, await Http.get("api/app/getOpenUp")),

  openUpClick: (id: Id) => Http.getToChange(`api/app/openUpClick/${id}`),
};
