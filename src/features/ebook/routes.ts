import type { Id } from "../../core/beans";

declare module "../../core/router/routes" {
  interface Routes {
    /** `recommend` is a floor of the home page. */
    ebook: { recommend?: Id };
    eBooksDetail: { id: Id; distribute_uid?: Id };
    eBooksSearch: object;
    my_ebook: object;
  }
}
