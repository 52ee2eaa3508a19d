/**
 * Adds the school route and its optional parameter to the router's types.
 */
declare module "../../core/router/routes" {
  interface Routes {
    school: { showBack?: boolean };
  }
}

/**
 * Makes this a module, so that the block above extends the existing types.
 */
export {};
