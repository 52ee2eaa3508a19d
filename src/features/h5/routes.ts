/*
 * Adds the parameters of two routes to the router's `Routes` interface by declaration merging.
 */
import type { Id } from "../../core/beans";

declare module "../../core/router/routes" {
  interface Routes {
    custom: { id: Id };
    landing: { id: Id; channel?: Id };
  }
}
