/*
 * Adds the library's routes and their parameters to the router's types.
 */
import type { Id } from "../../core/beans";

declare module "../../core/router/routes" {
  interface Routes {
    library: object;
    libraryDetail: { id: Id };
  }
}
