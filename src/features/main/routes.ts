/**
 * Adds this feature's screens and tabs to the router's types.
 */
declare module "../../core/router/routes" {
  interface Routes {
    home: { screen?: string; params?: RouteParams };
    miniProgram: object;
  }

  interface Tabs {
    index: RouteParams;
    person: RouteParams;
    url: RouteParams;
  }
}

/**
 * Keeps this file a module, so that the declaration above extends the router's types instead of
 * declaring a new module.
 */
export {};
