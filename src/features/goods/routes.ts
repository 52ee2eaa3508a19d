import type { Id } from "../../core/beans";

declare module "../../core/router/routes" {
  interface Routes {
    /** `recommend` is a floor of the home page, `floor_id` one of its floors of books. */
    goods: { recommend?: Id; floor_id?: Id };
    goodsDetail: { id: Id; distribute_uid?: Id };
    goodsSearch: object;
    homeFloorDetail: { id: Id };
  }
}
