/**
 * Adds the campus route's optional parameters to the router's typed `Routes`.
 */
declare module "../../core/router/routes" {
  interface Routes {
    campus: { source?: "register"; bindBean?: object };
  }
}

/**
 * Makes the file a module, so that the declaration above extends the router's.
 */
export {};
