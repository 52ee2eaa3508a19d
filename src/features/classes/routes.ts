/*
 * Merges the parameters of the class pages into the router's `Routes`.
 */
import type { Id } from "../../core/beans";

declare module "../../core/router/routes" {
  interface Routes {
    classes: { recommend?: Id };
    classesDetail: { id: Id; distribute_uid?: Id };
    classesSearch: object;
  }
}
