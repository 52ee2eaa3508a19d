import type { Id } from "../../core/beans";

declare module "../../core/router/routes" {
  interface Routes {
    group: object;
    /** `invite_uid` is who shared the invitation that led here. */
    groupDetail: { group_id: Id; invite_uid?: Id };
    groupUser: { id: Id };
    groupIntroduce: object;
  }
}
