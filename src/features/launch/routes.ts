/**
 * Adds the launch route, which takes no parameters, to the router's Routes.
 */
declare module "../../core/router/routes" {
  interface Routes {
    launch: object;
  }
}

/**
 * Makes this a module; without it the declaration above could not extend the router's own.
 */
export {};
