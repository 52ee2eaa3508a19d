import type { Id } from "../../core/beans";

declare module "../../core/router/routes" {
  interface Routes {
    smallVideo: object;
    /** `vipType` is a `VipPrivilegeType` value. */
    lessonDetail: { id: Id; vipType?: Id };
  }
}
