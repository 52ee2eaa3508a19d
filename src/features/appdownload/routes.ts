/**
 * Adds `download` to the route types, without naming any parameters.
 */
declare module "../../core/router/routes" {
  interface Routes {
    download: object;
  }
}

/**
 * Makes this file a module, so that the declaration above extends the routes module instead of
 * declaring it afresh.
 */
export {};
