import type { Id } from "../../core/beans";

declare module "../../core/router/routes" {
  interface Routes {
    /** `recommend` is a floor of the home page. */
    news: { recommend?: Id };
    newsDetail: { id: Id };
  }
}
